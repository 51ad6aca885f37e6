import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import type { ChatMsg } from '../../../model/social/ChatMsg';
import { ChannelPage } from './ChannelPage';
import { fillMessage, type MessageItem, measureMessage } from './messageRow';
import { sendTyped } from './sendTyped';

/** A channel in which the player may write. */
export abstract class OpenChannelPage extends ChannelPage {
  protected readonly prefabs = ['prefab_socialize_world_dialog', 'prefab_socialize_dialog_node'];

  protected override build(template: Prefab): void {
    super.build(template);
    this.onTap('input/btn_send', this.clickSend);
  }

  protected measure(message: ChatMsg): MessageItem {
    return measureMessage(this.part('input'), message);
  }

  protected fill(row: Node, item: MessageItem): void {
    fillMessage(this.host, row, item);
  }

  private clickSend(): void {
    sendTyped(this.host, this.part('input'), this.channel.type);
  }
}

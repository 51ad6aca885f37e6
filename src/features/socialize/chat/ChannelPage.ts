import { ChatLog } from '../../../common/chat/ChatLog';
import { core } from '../../../core/core';
import type { EventName } from '../../../core/events/EventArguments';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import type { ChatMsg } from '../../../model/social/ChatMsg';
import type { ChatType } from '../../../names/society/chat';
import { SocializePage } from '../SocializePage';
import type { MessageItem } from './messageRow';

/** A tab with the messages of one channel. It goes on appending while it is hidden. */
export abstract class ChannelPage extends SocializePage {
  /** Which messages, the event that tells of a new one, and the path of their list. */
  protected abstract readonly channel: { type: ChatType; event: EventName; list: string };
  private log!: ChatLog<ChatMsg>;
  private shown?: readonly ChatMsg[];

  protected build(template: Prefab): void {
    this.log = new ChatLog(this.part(this.channel.list), {
      template,
      measure: message => this.measure(message),
      fill: (row, item) => this.fill(row, item),
    });
    this.addNewMsg();
    core.message.on(this.channel.event, this.addNewMsg, this);
  }

  protected abstract measure(message: ChatMsg): MessageItem;

  protected abstract fill(row: Node, item: MessageItem): void;

  private get messages(): ChatMsg[] {
    return this.host.social.getTypeMsgs(this.channel.type);
  }

  private addNewMsg(): void {
    if (this.messages === this.shown) return this.log.catchUp(this.messages);
    this.shown = this.messages;
    this.log.show(this.messages);
  }
}

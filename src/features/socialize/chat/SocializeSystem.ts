import { measureText } from '../../../common/chat/measureText';
import { getText } from '../../../core/text/LanguageMgr';
import type { Node } from '../../../engine/scene/Node';
import type { ChatMsg } from '../../../model/social/ChatMsg';
import { Events } from '../../../names/Events';
import { ChatType } from '../../../names/society/chat';
import { ChannelPage } from './ChannelPage';
import { fillBubble, type MessageItem } from './messageRow';

const ROW_HEIGHT = 100;

/** What the game itself announces. Only the server writes here, and it may use markup. */
export class SocializeSystem extends ChannelPage {
  protected readonly prefabs = ['prefab_socialize_system', 'prefab_socialize_system_node'];
  protected readonly channel = { type: ChatType.system, event: Events.Event_SocialGetNewSystemMsg, list: 'list_view' };

  protected measure(message: ChatMsg): MessageItem {
    return measureText(this.node, getText('text00014', message.msg), message);
  }

  protected fill(row: Node, item: MessageItem): void {
    fillBubble(this.host, row.find('left')!, item, ROW_HEIGHT);
  }
}

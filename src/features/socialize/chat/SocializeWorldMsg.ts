import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { ChatMsg } from '../../../model/social/ChatMsg';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { ChatType } from '../../../names/society/chat';
import { BUBBLE_WIDTH, type MessageItem } from './messageRow';
import { OpenChannelPage } from './OpenChannelPage';
import { fillShare, shareHeight } from './shareCards';

/** The world channel: messages, words of the staff, and shared things. */
export class SocializeWorldMsg extends OpenChannelPage {
  protected readonly channel = {
    type: ChatType.local,
    event: Events.Event_SocialGetNewLocalMsg,
    list: 'input/list_view',
  };

  protected override measure(message: ChatMsg): MessageItem {
    const y = shareHeight(message);
    return y ? { content: '', data: message, x: BUBBLE_WIDTH, y } : super.measure(message);
  }

  protected override fill(row: Node, item: MessageItem): void {
    super.fill(row, item);
    const { roleType, badge } = item.data;
    const isStaff = roleType === 'official';
    const frame = isStaff ? `texture/team/${badge}/spriteFrame` : 'texture/headframe/sprite_headframe1/spriteFrame';
    setShown(row.find('headframe/sprite_team'), !isStaff);
    setShown(row.find('left/sprite_tag_gm'), isStaff);
    this.host.setSpriteNode(row.find('headframe/sprite_bg'), frame, GameModule.Common, false);
    fillShare(this.host, row.find('share')!, item.data);
  }
}

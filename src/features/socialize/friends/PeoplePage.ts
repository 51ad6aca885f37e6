import { ChatLog } from '../../../common/chat/ChatLog';
import { core } from '../../../core/core';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import type { ChatPartner } from '../../../model/records/society/FriendEntry';
import type { ChatMsg } from '../../../model/social/ChatMsg';
import type { SocialPlayer } from '../../../model/social/SocialPlayer';
import { Events } from '../../../names/Events';
import { ChatType } from '../../../names/society/chat';
import { TableView2 } from '../../../widgets/tables/TableView2';
import { fillMessage, measureMessage, showBadge } from '../chat/messageRow';
import { sendTyped } from '../chat/sendTyped';
import { SocializePage } from '../SocializePage';

/** A list of people, and in its place the conversation with one of them. */
export abstract class PeoplePage extends SocializePage<[withConversation?: boolean, player?: ChatPartner]> {
  protected table!: TableView2;
  private log!: ChatLog<ChatMsg>;
  /** Whom the open conversation is with. His record may be made anew meanwhile, as when he becomes a friend. */
  private partnerId?: string;

  protected build(rowTemplate: Prefab, template: Prefab): void {
    const input = this.part('msg/input');
    this.table = this.part('list/table_view').get(TableView2)!;
    this.table.init(0, rowTemplate, (row, index) => this.showRow(row, this.people[index]));
    this.log = new ChatLog(this.part('msg/input/list_view'), {
      template,
      measure: message => measureMessage(input, message),
      fill: (row, item) => fillMessage(this.host, row, item),
    });
    this.onTap('msg/btn_back', this.changeList);
    this.onTap('msg/input/btn_send', () => sendTyped(this.host, input, ChatType.privat, this.partnerId));
    core.message.on(Events.Event_SocialGetNewFriendMsg, this.getNewMsg, this);
    core.message.on(Events.Event_SocialGetNewStrangerMsg, this.getNewMsg, this);
    core.message.on(Events.Event_SocialUpdateFriendList, this.updateView, this);
  }

  protected override onOpen(withConversation?: boolean, player?: ChatPartner): void {
    const record = withConversation && player && this.recordOf(player);
    if (record) this.changeMsg(record);
    else this.changeList();
    this.updateView();
  }

  protected updateView(): void {
    this.table.reload(this.people.length);
    this.setShown('list/table_view/empty', this.people.length === 0);
  }

  protected abstract get people(): readonly SocialPlayer[];

  protected abstract recordOf(player: ChatPartner): SocialPlayer | undefined;

  /** What a row shows besides name, badge and last message. */
  protected abstract fillRow(row: Node, player: SocialPlayer): void;

  private get playerData(): SocialPlayer | undefined {
    const { friend, stranger } = this.host.social;
    return this.partnerId === undefined ? undefined : (friend.get(this.partnerId) ?? stranger.get(this.partnerId));
  }

  private showRow(row: Node, player?: SocialPlayer): void {
    row.active = player !== undefined;
    if (!player) return;
    setLabel(row.find('label_name'), player.name);
    setLabel(row.find('label_info'), player.msgs.at(-1)?.msg ?? '');
    setShown(row.find('sprite_tip'), player.hasNewMessage);
    showBadge(row, player);
    this.host.onClickNode(row.find('headframe'), () => this.host.ctrl.gotoDetail(player));
    this.host.onClickNode(row.find('sprite_bg'), () => this.changeMsg(player));
    this.fillRow(row, player);
  }

  private changeMsg(player: SocialPlayer): void {
    this.showConversation(player.playerId);
    setLabel(this.part('msg/label_name'), player.name);
    this.log.show(player.msgs);
    this.markRead(player);
    this.table.refresh_all();
  }

  private changeList(): void {
    this.showConversation(undefined);
  }

  private showConversation(partnerId?: string): void {
    this.partnerId = partnerId;
    this.setShown('list', partnerId === undefined);
    this.setShown('msg', partnerId !== undefined);
  }

  private getNewMsg(): void {
    const { playerData } = this;
    if (playerData) {
      this.log.catchUp(playerData.msgs);
      this.markRead(playerData);
    }
    this.table.refresh_all();
  }

  private markRead({ playerId }: SocialPlayer): void {
    const { social } = this.host;
    if (social.isFriend(playerId)) social.recordLastFriendMsg(playerId);
    else social.recordLastStrangerMsg(playerId);
  }
}

import { seenFirst } from '../../../common/screen/secondTap';
import { core } from '../../../core/core';
import { setLabel } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { EditBox } from '../../../engine/widgets/EditBox';
import type { FriendEntry, FriendPush } from '../../../model/records/society/FriendEntry';
import { Events } from '../../../names/Events';
import { sendable } from '../../../net/frame/argumentText';
import { Actions, Network } from '../../../net/Network';
import { Factory } from '../../../widgets/cards/Factory';
import { TableView2 } from '../../../widgets/tables/TableView2';
import { SocializeWindow } from '../SocializePage';

/** Who has asked to be a friend, and a search by name. */
export class SocializeSearch extends SocializeWindow {
  protected readonly prefabs = ['prefab_socialize_friend_add', 'prefab_socialize_friend_add_node'];
  private table!: TableView2;

  protected build(template: Prefab): void {
    const { ctrl } = this.host;
    this.table = this.part('window/table_view').get(TableView2)!;
    this.table.init(0, template, (row, index) => this.fillRow(row, this.applicants[index]));
    this.onTap('window/btn_search', this.clickSearch);
    this.onTap('window/btn_refuse', () => ctrl.refuseAll(() => ctrl.getFriendApplyData(() => this.updateView())));
    core.message.on(Events.Event_Friend, this.onNews, this);
  }

  protected override onOpen(): void {
    this.updateView();
  }

  /** Somebody asks while the window is open, or an applicant has become a friend by a way of his own. */
  private onNews(_event: string, { friend, apply, info }: FriendPush): void {
    if (!this.node.active) return;
    // The user's taps don't wait for the new list, which comes as a push.
    if (friend) Network.Instance.sendWithoutModal(Actions.FriendGetApplyList);
    const isFriend = ({ playerId }: FriendEntry) => info?.info.some(one => one.playerId === playerId);
    const hasBefriended = this.applicants.some(isFriend);
    if (hasBefriended) this.host.model.applyData = { info: this.applicants.filter(one => !isFriend(one)) };
    if (apply || hasBefriended) this.updateView();
  }

  private get applicants(): FriendEntry[] {
    return this.host.model.applyData.info;
  }

  private updateView(): void {
    this.table.reload(this.applicants.length);
    this.setShown('window/table_view/empty', this.applicants.length === 0);
  }

  private fillRow(row: Node, applicant?: FriendEntry): void {
    row.active = applicant !== undefined;
    if (!applicant) return;
    const { host } = this;
    // The next person who has asked moves to where the last one was.
    const answered = () =>
      host.ctrl.getFriendApplyData(
        seenFirst(() => {
          this.updateView();
          host.refreshFriend();
        }),
      );
    Factory.Instance.createBadgeNodeByStr(applicant.role, row.find('headframe/sprite_team')!, 1);
    setLabel(row.find('label_name'), applicant.name);
    setLabel(row.find('label_power'), applicant.combatPower);
    host.onClickNode(row.find('btn_refuse'), () => host.ctrl.refuseFriend(applicant, answered));
    host.onClickNode(row.find('btn_accept'), () => host.ctrl.acceptFriend(applicant, answered));
  }

  private clickSearch(): void {
    const { text } = this.part('window/edit_box').get(EditBox)!;
    if (text) this.host.ctrl.searchUser(sendable(text));
  }
}

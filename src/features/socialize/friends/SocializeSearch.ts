import { seenFirst } from '../../../common/screen/secondTap';
import { setLabel } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { EditBox } from '../../../engine/widgets/EditBox';
import type { FriendEntry } from '../../../model/records/society/FriendEntry';
import { sendable } from '../../../net/frame/argumentText';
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
  }

  protected override onOpen(): void {
    this.updateView();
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

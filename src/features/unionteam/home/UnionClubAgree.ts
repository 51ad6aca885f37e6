import { GotoUtil } from '../../../common/goto/GotoUtil';
import { RecordList } from '../../../common/screen/RecordList';
import { seenFirst } from '../../../common/screen/secondTap';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { setLabel } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { Actions, Network } from '../../../net/Network';
import { showHead } from '../parts';
import type { Applicant } from '../records';
import type { ClubHome } from './UnionClubCtrl';

const EVERYBODY = 0;

/** Who has asked to join. */
export class UnionClubAgree extends WindowDialog {
  declare args: [home?: ClubHome];
  private list!: RecordList<Applicant>;

  protected onOpen(): void {
    this.list = new RecordList(this, 'window/table', 'node/prefab_agreeNode', (row, applicant) =>
      this.fillRow(row, applicant),
    );
    this.onClickNode('window/btnRefuse', () => Network.Instance.send(Actions.ClubRefuseApply, this.decided, EVERYBODY));
    this.fetch();
  }

  private fetch(then?: () => void): void {
    Network.Instance.send(Actions.ClubgetApplyList, ({ data }) => {
      then?.();
      if (!this.markClose) this.list.show(data.list);
    });
  }

  /** The next applicant moves to where the last one was. */
  private readonly decided = () => this.fetch(seenFirst(() => this.args[0]?.refresh()));

  private fillRow(row: Node, { playerId, playerName, role, battlePoint }: Applicant): void {
    showHead(row.find('head'), role);
    setLabel(row.find('name'), playerName);
    setLabel(row.find('power'), battlePoint);
    this.onClickNode(row.find('head'), () => GotoUtil.Instance.gotoPlayerDetail(playerId));
    this.onClickNode(row.find('btnAccept'), () =>
      Network.Instance.send(Actions.ClubAcceptApply, this.decided, playerId),
    );
    this.onClickNode(row.find('btnRefuse'), () =>
      Network.Instance.send(Actions.ClubRefuseApply, this.decided, playerId),
    );
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'unionteam:view/prefab_agree': UnionClubAgree['args'];
  }
}
registerComponent('UnionClubAgree', UnionClubAgree);

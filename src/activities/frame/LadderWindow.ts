import { fillTaskRow, hasClaimable, sortByState } from '../../common/claim/taskRow';
import { type CellPrefab, RecordList } from '../../common/screen/RecordList';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { RechargeLadder } from '../../model/records/activities/ActivityRows';
import { GotoType } from '../../names/GotoType';
import { TaskState } from '../../names/TaskState';
import { ActivityWindow } from './ActivityWindow';

type Rung = RechargeLadder['eventRechargeList'][number];

/** Goals for the money paid while an activity runs; one that is not yet met leads to the shop's packs. */
export abstract class LadderWindow<Info extends RechargeLadder = RechargeLadder> extends ActivityWindow<Info> {
  protected abstract readonly cell: CellPrefab;
  private goals!: RecordList<Rung>;

  protected onOpen(): void {
    this.goals = new RecordList(this, 'window/tableview', this.cell, (row, goal) => this.fillGoal(row, goal));
  }

  protected draw({ eventRechargeList }: RechargeLadder): void {
    this.goals.show(sortByState(eventRechargeList));
  }

  protected override hasTip({ eventRechargeList }: RechargeLadder): boolean {
    return hasClaimable(eventRechargeList);
  }

  protected fillGoal(row: Node, goal: Rung): void {
    const request = { curr: this.info?.rechargeNum ?? 0, target: goal.request };
    const shop = { gotoStr: 'ShopPack', gotoType: GotoType.screen };
    fillTaskRow(row, { ...goal, ...shop, request }, () => this.claim('', { order: 'popupFirst' }));
    setLabel(row.find('slider/label_progress'), getText('text00217', request.curr, request.target));
    setShown(row.find('slider'), goal.state !== TaskState.claimed);
  }
}

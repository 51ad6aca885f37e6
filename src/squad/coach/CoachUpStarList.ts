import { MaterialPicker } from '../../common/growth/MaterialPicker';
import { registerComponent } from '../../engine/scene/registry';
import type { CoachRecord } from '../../model/records/squad/CoachRecord';
import type { CoachDetail } from './CoachDetail';

/** The copies of a coach, from which the price of his next star is chosen. */
export class CoachUpStarList extends MaterialPicker<CoachRecord> {
  declare args: [detail: CoachDetail];

  protected onOpen(): void {
    this.offer(this.args[0].model.choice, 0);
  }

  protected override onChange(): void {
    const [detail] = this.args;
    if (!detail.markClose) detail.updateUpStarBtn();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'coachplayer:prefab_upStarList': CoachUpStarList['args'];
  }
}
registerComponent('CoachUpStarList', CoachUpStarList);

import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { openMemberDetail } from '../../widgets/cards/detailDialogs';
import { offerFestival } from '../frame/festivalList';
import { LadderWindow } from '../frame/LadderWindow';
import { holiday } from './holiday';
import type { NewYearLadder } from './records';

const FESTIVAL = [ActivityId.yuandan_login, ActivityId.yuandan_gift];

/** The recharge ladder of the new year. */
export class YuanDanCharge extends LadderWindow<NewYearLadder> {
  protected readonly settings = holiday(ActivityId.yuandan_charge);
  protected readonly cell = 'charge/prefab_yuandan_accumulatecharge_node';

  protected override onOpen(): void {
    super.onOpen();
    offerFestival(this, 'window/btn_more', FESTIVAL, this.settings.id);
    this.onClickNode('window/btn_detail', () => openMemberDetail({ memberId: this.info?.memberId }));
  }
}

registerComponent('YuanDanCharge', YuanDanCharge);

import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import { GameConst } from '../../model/const/GameConst';
import { branchGuide, hasAlternativeGuide } from '../../model/guides';
import type { ActivityRecord } from '../../model/records/activities/ActivityRecord';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import { AutoOpenActivity } from './AutoOpenActivity';

/** The sign-in. The alternative tutorial waits for its window, which it therefore opens itself. */
export class SignActivity extends AutoOpenActivity {
  constructor() {
    super('Activity_Sign_Daily_', 'Activity_Sign_Life_');
  }

  /** Not whenever it is marked as opened: while another lesson goes first, it would come back at each close. */
  override setData(record: ActivityRecord): void {
    super.setData(record);
    const isAwaited = () => hasAlternativeGuide() && !branchGuide.checkGuideDown(GameConst.guide_branch_sign);
    if (!isAwaited()) return;
    const open = () => (isAwaited() ? gcore.uiMgr.openUI('prefab_sign', GameModule.Activity_Sign) : null);
    popMgr.Instance.addPopup(popType.ActivitySign, popWeight.ActivitySign, open);
  }
}

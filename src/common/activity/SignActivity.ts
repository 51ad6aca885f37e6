import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import { GameConst } from '../../model/const/GameConst';
import { branchGuide, hasAlternativeGuide } from '../../model/guides';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import { AutoOpenActivity } from './AutoOpenActivity';

/** The sign-in. The alternative tutorial waits for its window, which it therefore opens itself. */
export class SignActivity extends AutoOpenActivity {
  constructor() {
    super('Activity_Sign_Daily_', 'Activity_Sign_Life_');
  }

  protected override onSetData(): void {
    super.onSetData();
    const isAwaited = () => hasAlternativeGuide() && !branchGuide.checkGuideDown(GameConst.guide_branch_sign);
    if (!isAwaited()) return;
    const open = () => (isAwaited() ? gcore.uiMgr.openUI('prefab_sign', GameModule.Activity_Sign) : null);
    popMgr.Instance.addPopup(popType.ActivitySign, popWeight.ActivitySign, open);
  }
}

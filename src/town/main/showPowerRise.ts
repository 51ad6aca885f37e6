import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';

const LOOK_EVERY = 0.1;
const MOST_LOOKS = 20;

const answer = () => finishGuideAction(GameConst.MainView_Func_BattleUp_Show_Finish);

/** Waits a while for a rise of strength, of one player or of the team, and shows it. The tutorial is answered either way. */
export function showPowerRise(main: BaseView, isSingle: boolean, looksLeft = MOST_LOOKS): void {
  main.delayTask(() => {
    const user = User.Instance;
    const rise = isSingle ? user.SinbattleUpdateInfo : user.battleUpdateInfo;
    if (!rise || rise.addBattle <= 0) return looksLeft > 1 ? showPowerRise(main, isSingle, looksLeft - 1) : answer();
    user.lvUpdateInfo = undefined;
    user.SinbattleUpdateInfo = undefined;
    user.battleUpdateInfo = undefined;
    void gcore.uiMgr.openUI(
      'prefab_teamBattleUp_popWindow',
      GameModule.Common,
      null,
      rise.oldBattle,
      rise.addBattle,
      answer,
    );
  }, LOOK_EVERY);
}

import { AnimUtil } from '../../common/ui/AnimUtil';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { GameConst } from '../../model/const/GameConst';
import { ShowFuncConst } from '../../model/const/ShowFuncConst';
import { triggerGuide } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import { currentTab } from '../../model/pushes/whereabouts';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import type { FuncId } from '../../names/FuncId';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { Actions, Network } from '../../net/Network';
import { isBrazil } from './CityConst';

/** Announces a function that has opened: at once in the town, else when the player is back there. */
export function checkFuncOpen(_event: string, id: FuncId): void {
  if (!ShowFuncConst.isShowFunc(id)) return;
  const waiting = User.Instance.recordFuncOpenIdMap;
  if (currentTab() !== TopNavModule.Shequ) {
    Logger.info('社区外先记录，回到社区再功能开放');
    waiting.set(id, id);
    return;
  }
  Logger.info('社区内提示功能开放');
  gcore.uiMgr.topNav?.unlockBisai();
  waiting.delete(id);
  AnimUtil.showOpenFunc(id);
}

/** Starts the tutorials of the journey to the second town, when their time has come. */
export function checkGuide(): void {
  if (isBrazil() && !branchGuide.checkGuideDown(GameConst.guide_branch_gotoBrazil_ship))
    triggerGuide(Events.Event_Guide_Trigger_GotoBrazilShip_trigger);
  if (branchGuide.checkGuideDown(GameConst.guide_branch_gotoBrazil)) return;
  Network.Instance.send(Actions.PlayerGetViewDlcState, ({ data }) => {
    if ((data.dlcStateArr?.[0] ?? 0) > 0) triggerGuide(Events.Event_Guide_Trigger_GotoBrazil_trigger);
  });
}

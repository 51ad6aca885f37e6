import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { SubscribeType } from '../../names/hosts/host';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { askThen } from '../tips/askThen';
import { CommonUtil } from '../ui/CommonUtil';

function goForEnergy(): void {
  CommonUtil.clickFuncBtn(FuncId.DailyShop, () => {
    gcore.uiMgr.closeAllDialog();
    void gcore.uiMgr.openPanel('Shop', GameModule.Shop);
  });
  SdkManager.Instance.subscribe(SubscribeType.Energy);
}

/** Acts when the player has so much energy; else he is offered the way to more. */
export function withEnergy(cost: number, action: () => void): void {
  if (User.Instance.energy >= cost) action();
  else askThen(getText('text01242'), goForEnergy);
}

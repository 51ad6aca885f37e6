import { GotoUtil } from '../../common/goto/GotoUtil';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import type { BaseView } from '../../core/view/BaseView';
import type { GotoEntry } from '../../model/records/GotoEntry';
import { GameModule } from '../../names/GameModule';
import { GotoType } from '../../names/GotoType';
import { DouyinFeedContentId } from '../../names/hosts/host';
import { SceneType } from '../../names/town';
import { UI } from '../../names/UI';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';

const READY_AFTER = 3;

const jumps: [notice: keyof typeof DouyinFeedContentId, entry: GotoEntry][] = [
  ['HefanMax', { gotoStr: 'shequ:GetFood', gotoType: GotoType.place }],
  ['MangheMax', { gotoStr: 'shequ:StructureFanShop', gotoType: GotoType.place }],
  ['DayBattleNumMax', { gotoStr: 'Match', gotoType: GotoType.screen }],
  ['FreeDrawNumMax', { gotoStr: 'Drop', gotoType: GotoType.screen }],
  ['LimitPowerArrive', { gotoStr: 'Supply', gotoType: GotoType.screen }],
  ['CoachFree', { gotoStr: 'EventCoach', gotoType: GotoType.screen }],
];

/** The game was started from a notice in the host's feed. */
export const isFromFeedAd = (): boolean =>
  Config.Instance.platform === Platform.Douyin && !!SdkManager.Instance.sdk?.isFromFeedAd;

/** Takes the player to what the notice has promised, and tells the host when he is there. */
export function douyinFeedCheckSwitchScene(main: BaseView): void {
  const { sdk } = SdkManager.Instance;
  const id = sdk.feedContentId;
  if (!sdk.isFromFeedAd || !id) return;
  const report = () => sdk.reportSceneReady(id);
  Logger.info('[feed] content id:{}', id);
  SdkManager.Instance.tempReportLog(id);
  gcore.uiMgr.closeAllDialog();
  if (id === DouyinFeedContentId.CoffeeHouseOpen) return enterCoffeeHouse(main, report);
  const entry = jumps.find(([notice]) => DouyinFeedContentId[notice] === id)?.[1];
  if (!entry) return;
  GotoUtil.Instance.simGoTo(entry, () => {
    Logger.info('[feed] arrived:{}', id);
    main.delayTask(report, READY_AFTER);
  });
}

export function enterCoffeeHouse(main: BaseView, onOpened?: () => void): void {
  const open = ({ data }: { data: unknown }) =>
    void gcore.uiMgr.openUI(UI.scene, GameModule.Scene, onOpened, SceneType.coffee, null, data);
  Network.Instance.safeSend(Actions.CoffeeEnterRoom, main.whileOpen(open), '');
}

import { anyDot, countOf } from '../../common/bars/dots';
import { PreloadManager } from '../../common/preload/PreloadManager';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { gcore } from '../../core/gcore';
import type { ArgsOf } from '../../core/view/Views';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import type { MatchView } from './MatchView';

/** Seconds in which a second tap opens no second market. */
const MARKET_GUARD = 1;

const open = <Path extends string, Module extends string>(path: Path, module: Module, ...args: ArgsOf<Module, Path>) =>
  void gcore.uiMgr.openUI(path, module, null, ...args);

/** The row of buttons at the foot of the league. */
export class LeagueMenu {
  private gotoMarket = false;

  constructor(private readonly view: MatchView) {
    const onClick = (name: string, handler: () => void) => view.onClickNode(`main/bottom/${name}`, handler);
    onClick('btn_market', () => CommonUtil.clickFuncBtn(FuncId.Market, () => this.openMarket()));
    onClick('btn_sale', () => CommonUtil.clickFuncBtn(FuncId.Jiaoyi, this.openSale));
    onClick('btn_cangpin', () => open('prefab_cangPinDetail', GameModule.CangPin));
    onClick('btn_miji', () => open('prefab_coach_miji', GameModule.Match));
    onClick('btn_result', () => open('prefab_matchResult', GameModule.Match));
  }

  readonly openSale = (): void => open('prefab_marketSale', GameModule.Market, this.view);

  showLocks(): void {
    const { view } = this;
    const { isFuncOpen } = User.Instance;
    view.findComponent('main/bottom/btn_market/icon', Sprite)!.gray = !isFuncOpen(FuncId.Market);
    view.findComponent('main/bottom/btn_sale/icon', Sprite)!.gray = !isFuncOpen(FuncId.Jiaoyi);
    view.setShown('main/bottom/btn_cangpin', isFuncOpen(FuncId.Collect));
    view.setShown('main/bottom/btn_miji', isFuncOpen(FuncId.CoachMiji));
    PreloadManager.Instance.loadChildGameModuleWithFuncId(GameModule.Market, FuncId.Market);
  }

  showDots(): void {
    this.view.setShown('main/bottom/btn_sale/tip', anyDot('sell.hasSell'));
    this.view.setShown('main/bottom/btn_market/tip', anyDot('leagueMarket.marketRefreshTips'));
    this.view.setShown('main/bottom/btn_cangpin/tip', countOf('collection.tab') > 1);
  }

  private openMarket(): void {
    if (this.gotoMarket) return;
    this.gotoMarket = true;
    this.view.delayTask(() => open('prefab_marketView', GameModule.Market), 0.03);
    this.view.delayTask(() => {
      this.gotoMarket = false;
    }, MARKET_GUARD);
  }
}

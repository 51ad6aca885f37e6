import { gcore } from '../../core/gcore';
import { setShown } from '../../core/view/widgets';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import type { TopRes } from '../../names/screens/topBar';
import { goToScreen } from '../goto/goToScreen';
import { BaseResources } from './BaseResources';

/** Bought on the recharge screen, once that is open. */
class ResourcesForSale extends BaseResources {
  override checkOpenFunc(): void {
    if (User.Instance.isFuncOpen(FuncId.Pay)) this.showBtn();
    else this.hideBtn();
  }

  protected override onInit(): void {
    this.checkOpenFunc();
  }

  protected override clickAdd(): void {
    goToScreen('Pay');
  }
}

/** When no more league matches can be saved up, a hint leads to the league, or tells what opens it. */
class ResourcesLeague extends BaseResources {
  override updateNum(): void {
    super.updateNum();
    const { leagueTimes, leagueMaxTimes } = User.Instance;
    setShown(this.node.find('tip'), leagueTimes >= leagueMaxTimes);
  }

  override destroy(): void {
    setShown(this.node.find('tip'), false);
  }

  protected override onInit(): void {
    this.root.onClickNode(this.node.find('tip/btn_goto'), () => goToScreen('Match'));
  }
}

/** Explains what the plaza's chests still give today. */
class ResourcesFifaContribution extends BaseResources {
  protected override onInit(): void {
    setShown(this.node.find('btn_tip'), Boolean(User.Instance.fifaChestPoint));
  }

  protected override clickshowtip(): void {
    void gcore.uiMgr.openCommUI('topui/prefab_res_tip', null, this.type);
  }
}

/** The currencies that are more than an icon and a number. */
export const counters: Partial<Record<TopRes, typeof BaseResources>> = {
  diam: ResourcesForSale,
  paypoint: ResourcesForSale,
  league: ResourcesLeague,
  fifaContribution: ResourcesFifaContribution,
};

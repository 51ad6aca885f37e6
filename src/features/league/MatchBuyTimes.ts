import { WindowDialog } from '../../common/screen/WindowDialog';
import { CountChooser } from '../../common/shop/CountChooser';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { Actions, Network } from '../../net/Network';
import { advertBelow } from '../../platform/advert/AdvertCompt';
import type { MatchView } from './MatchView';
import type { LeagueRecord } from './records';

/** Buys fight times for diamonds, or gives one for an advert. */
export class MatchBuyTimes extends WindowDialog {
  declare args: [info: LeagueRecord, league: MatchView];

  protected onOpen(): void {
    const [{ buyTimes, maxBuyTimes }, league] = this.args;
    const chooser = new CountChooser(this, 'window/slider', count => this.showCost(count));
    chooser.set(1, maxBuyTimes - buyTimes);
    this.setLabel('window/label_maxNum', getText('text00535', buyTimes, maxBuyTimes));
    this.onClickNode('window/buy/btn_buy', () => this.buy(chooser.count));

    const advert = advertBelow(this.node);
    const watched = () => {
      advert?.resumeShowAdNode();
      league.refreshUI();
    };
    advert?.checkAdShow(0, this.whileOpen(watched));
  }

  private showCost(count: number): void {
    const [{ buyCost }] = this.args;
    const isShort = User.Instance.diam < buyCost;
    const text = isShort ? getText('text00532', buyCost) : getText('text00533', buyCost * count);
    this.setRichText('window/cost/rich_cost', text);
  }

  private buy(targetNum: number): void {
    const [, league] = this.args;
    if (targetNum === 0) return toast('text00538');
    const bought = () => {
      if (!this.markClose) this.handleClose();
      league.refreshUI();
    };
    Network.Instance.send(Actions.BuyLeagueTimes, bought, targetNum);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'match:prefab_matchBuyTimes': MatchBuyTimes['args'];
  }
}
registerComponent('LeagueMatchBuyTimesView', MatchBuyTimes);

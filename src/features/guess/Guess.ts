import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { registerComponent } from '../../engine/scene/registry';
import { GuessData } from './GuessData';
import { GuessMatch } from './GuessMatch';
import { GuessRank } from './GuessRank';
import { GuessShop } from './GuessShop';
import type { QuizInfo } from './records';
import { GuessCaipiao } from './tickets/GuessCaipiao';

type TabName = 'btn_match' | 'btn_guess' | 'btn_shop' | 'btn_rank';

/** The football quiz: matches to pick, the user's tickets, the shop and the ranking. */
export class Guess extends WindowDialog {
  declare args: [QuizInfo];
  protected override readonly settings = { grows: true };
  data!: GuessData;
  private tabs!: TabHost<TabName>;

  /** Fetches the matches and the balances anew. */
  refreshRes(done?: () => void): void {
    this.data.refresData(
      this.whileOpen(() => {
        this.updateRes();
        done?.();
      }),
    );
  }

  showCaipiaoTip(): void {
    this.tabs.setDot('btn_guess', true);
  }

  protected onOpen(): void {
    this.data = new GuessData(this.args[0]);
    this.tabs = this.makeTabs();
    this.onClickNode('window/btn_help', () => this.setShown('help', true));
    this.onClickNode('help/window/sprite_btn', () => this.setShown('help', false));
    this.updateRes();
    this.tabs.select('btn_match');
  }

  private makeTabs(): TabHost<TabName> {
    const { data } = this;
    const [match, caipiao] = [new GuessMatch(this), new GuessCaipiao(this)];
    const [shop, rank] = [new GuessShop(this), new GuessRank(this)];
    const showHelp = (isShown: boolean) => this.setShown('window/btn_help', isShown);
    return new TabHost<TabName>(this, 'window/menu', {
      btn_match: {
        page: 'window/match',
        onEnter: () => {
          showHelp(true);
          match.updateView();
        },
      },
      btn_guess: {
        page: 'window/guess',
        fetch: ready => data.refreshCaipiao(() => ready(() => caipiao.openList())),
        onEnter: () => {
          showHelp(true);
          this.tabs.setDot('btn_guess', false);
        },
      },
      btn_shop: {
        page: 'window/shop',
        fetch: ready => data.refreshShopData(() => ready(() => shop.updateView())),
        onEnter: () => {
          showHelp(false);
          this.setShown('window/res1', false);
        },
        onLeave: () => this.setShown('window/res1', true),
      },
      btn_rank: {
        page: 'window/rank',
        fetch: ready => data.refreshRankData(() => ready(() => rank.updateView())),
        onEnter: () => showHelp(false),
      },
    });
  }

  private updateRes(): void {
    this.setLabel('window/res1/label_num', this.data.data.quizPoints1);
    this.setLabel('window/res2/label_num', this.data.data.quizPoints2);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'guess:prefab_guess': Guess['args'];
  }
}
registerComponent('Guess', Guess);

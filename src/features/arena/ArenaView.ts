import { BattleManager } from '../../common/battle/BattleManager';
import { MatchList } from '../../common/rank/MatchList';
import { RankList } from '../../common/rank/RankList';
import { FullPanel } from '../../common/screen/FullPanel';
import { TabHost } from '../../common/screen/TabHost';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import type { MatchEnd } from '../../model/records/match/MatchResult';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { Factory } from '../../widgets/cards/Factory';
import { CompetitorView } from './CompetitorView';
import { clubLine, fightLine } from './lines';
import { COMMON, pagePath } from './paths';
import type { ArenaInfo } from './records';
import { ShopArenaView } from './ShopArenaView';

const SHOP_TAB = 2;
/** Asks for the line-up without an opponent. */
const NO_OPPONENT = 1;

/** The arena: the user's rank and its reward, over the tabs of opponents, shop, ranking and past fights. */
export class ArenaView extends FullPanel {
  declare args: [onShown?: (() => void) | null, tab?: number | string | null];
  protected readonly settings = {
    name: 'ArenaView',
    layout: TopUILayout.arena,
  };
  private competitors!: CompetitorView;
  private fights!: MatchList;

  readonly getArenaData = (then?: () => void): void =>
    Network.Instance.send(
      Actions.GetArenaInfo,
      this.whileOpen(({ data }) => {
        this.showCommon(data);
        this.competitors.updateUI(data);
        then?.();
      }),
    );

  /** `onDrawn` comes before the new opponents show. */
  reFreshCompetitor(onDrawn?: () => void): void {
    Network.Instance.send(Actions.RefreshArenaOpponent, () => {
      this.getArenaData();
      onDrawn?.();
    });
  }

  protected onOpen(): void {
    const [onShown, tab] = this.args;
    this.competitors = new CompetitorView(this);
    const tabs = this.makeTabs();
    this.onClickNode(`${COMMON}/btnFormat`, () => BattleManager.Instance.enterArenaFormation(NO_OPPONENT));
    User.Instance.removeTipsMap('arenaFight');
    core.message.on(Events.Event_AreanBattle_End, (_event, end) => this.endBattle(end), this);
    // A match that is left without its result ends like a stage.
    core.message.on(Events.Event_Battle_End, () => this.endBattle({}), this);
    this.getArenaData(() => {
      tabs.select(Number(tab) === SHOP_TAB ? 'btn_reward' : 'btn_league');
      onShown?.();
      this.addOnceTask(() => triggerGuide(Events.Event_Guide_Trigger_EnterBisai));
    });
  }

  protected override argsOnReturn(): unknown[] {
    return [undefined, this.args[1]];
  }

  private makeTabs() {
    const shop = new ShopArenaView(this);
    const ranks = new RankList(this, { table: `${pagePath('rank')}/ItemList`, cell: 'ListNode/prefab_rankNode' });
    this.fights = new MatchList(this, `${pagePath('record')}/ItemList`);
    return new TabHost(this, 'sprite_bottom_bg', {
      btn_league: { page: pagePath('competitor') },
      btn_reward: { page: pagePath('shop'), once: true, fetch: ready => shop.fetch(ready) },
      btn_rank: {
        page: pagePath('rank'),
        once: true,
        fetch: ready =>
          Network.Instance.send(Actions.GetArenaRankInfo, ({ data }) =>
            ready(() =>
              ranks.show(data.ranks.map(club => ({ ...clubLine(club), rank: club.rank, rewards: club.rankReward }))),
            ),
          ),
      },
      btn_record: { page: pagePath('record'), once: true, fetch: ready => this.fetchFights(ready) },
    });
  }

  private fetchFights(ready = this.whileOpen((show: () => void) => show())): void {
    Network.Instance.send(Actions.GetArenaFightRecord, ({ data }) =>
      ready(() => this.fights.show(data.records.map(fightLine))),
    );
  }

  private showCommon({ rank, reward, rewardCD }: ArenaInfo): void {
    const { badage, badageStar, playerName, playerBattlePoint } = User.Instance;
    Factory.Instance.createBadgeNode({ pic: badage, star: badageStar }, this.getNode(`${COMMON}/info/sprite_Head`)!);
    this.setLabel(`${COMMON}/label_rank`, getText('text00356', rank));
    this.setLabel(`${COMMON}/info/label_teamName`, playerName);
    this.setLabel(`${COMMON}/info/label_power`, getText('text00361', playerBattlePoint));
    for (const [index, { pic, num }] of reward.slice(0, 2).entries())
      this.setRichText(`${COMMON}/txt_reward${index + 1}`, getText('text00357', pic, num));
    const timeText = (left: number) => getText('text00358', Tool.msTurnToHMS(left));
    this.countDown(`${COMMON}/sprite_time_bg/label_reward_time`, rewardCD, timeText);
  }

  private endBattle({ leagueResult }: MatchEnd): void {
    this.fetchFights();
    this.reFreshCompetitor(() => gcore.uiMgr.showDropReward(leagueResult?.reward));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'arena:prefab_arenaView': ArenaView['args'];
  }
}
registerComponent('ArenaView', ArenaView);

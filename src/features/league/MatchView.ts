import { anyDot } from '../../common/bars/dots';
import { FullPanel } from '../../common/screen/FullPanel';
import { currencyPicture } from '../../common/shop/prices';
import { TipManager } from '../../common/tips/TipManager';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { pad2 } from '../../core/util/texts/durationTexts';
import type { ArgsOf } from '../../core/view/Views';
import { registerComponent } from '../../engine/scene/registry';
import { LeagueConst } from '../../model/const/display/LeagueConst';
import { triggerGuide } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import type { LeaguePromotion } from '../../model/records/competitions/LeaguePromotion';
import type { MatchEnd } from '../../model/records/match/MatchResult';
import { User } from '../../model/User';
import { ROUNDS, SeasonState } from '../../names/competitions/league';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { challenge } from './challenge';
import { LeagueMenu } from './LeagueMenu';
import type { LeagueRecord } from './records';
import { showEffect, showFixtureSide, showTable } from './standingViews';

const CHALLENGE = 'main/top/btn_challenge';
/** From this round on, a host that has subscriptions offers them after a match. */
const SUBSCRIPTION_ROUND = 3;

/** The league: the next fixture, the table, and the ways to all that belongs to it. */
export class MatchView extends FullPanel {
  declare args: [result?: MatchEnd | null];
  protected readonly settings = {
    name: 'LeagueMatch',
    layout: TopUILayout.dsls,
  };
  private menu!: LeagueMenu;
  /** Of the match just played, until its rewards have been shown. */
  private matchResultData?: MatchEnd | null;

  readonly refreshUI = (): void =>
    Network.Instance.send(
      Actions.LeagueInfo,
      this.whileOpen(({ data }) => this.take(data)),
    );

  updateSellTip(): void {
    this.menu.showDots();
  }

  protected onOpen(): void {
    const { dlcVersion } = User.Instance;
    [this.matchResultData] = this.args;
    this.menu = new LeagueMenu(this);
    this.menu.showDots();
    this.refreshUI();
    if (dlcVersion > 0)
      this.setSpriteNode(
        'main/top/sprite_matchview_bg',
        `textures/dlc${dlcVersion}/sprite_bg`,
        GameModule.Match,
        false,
      );
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateSellTip, this);
  }

  protected override onLeave(): void {
    core.message.dispatchEvent(Events.Event_ResetTopNav);
  }

  protected override argsOnReturn(): unknown[] {
    return [];
  }

  private take(info: LeagueRecord): void {
    this.setShown('main', info.state === SeasonState.running);
    if (info.state === SeasonState.running) {
      this.showSeason(info);
      return this.showNews(info);
    }
    // The news lie over this window, however long it takes to load.
    const prefab = info.state === SeasonState.toBegin ? 'prefab_matchBegin' : 'prefab_matchReport';
    void gcore.uiMgr.openUI(prefab, GameModule.Match, null, this).then(this.whileOpen(() => this.showNews(info)));
  }

  private showSeason(info: LeagueRecord): void {
    const { season, currRound, lv, reward, attTeam, defTeam } = info;
    this.menu.showLocks();
    this.setLabel('main/top/label_match_index', getText('text00836', season, pad2(currRound)));
    this.setLabel('main/top/label_match_left', getText('text00837', ROUNDS + 1 - currRound));
    this.setLabel('main/top/label_match_type', LeagueConst.getLeague(lv).name);
    this.setLabel('main/top/label_benefit', getText('text00839', reward[1].num));
    this.setSpriteNode('main/top/sprite_reward', currencyPicture(reward[1].pic), GameModule.Common, false);
    showEffect(this.getNode('main/top/sprite_affect')!, Number(info.transportEffect[0]));
    if (attTeam) showFixtureSide(this.getNode('main/top/team_left')!, attTeam);
    if (defTeam) showFixtureSide(this.getNode('main/top/team_right')!, defTeam);
    this.showFightTimes(info);
    this.showRest(info.cd);
    showTable(this.getNode('main/middle/grid/rankGroup/view/content')!.children, info.teamRankList);
    core.message.dispatchEvent(Events.Event_EnterMatch);
    this.delayTask(() => triggerGuide(Events.Event_Guide_Trigger_EnterLeague, User.Instance.getTaskId()), 0.1);
  }

  private showFightTimes(info: LeagueRecord): void {
    const { fightTimes, maxFightTimes, leftMilSec } = info;
    const isFull = fightTimes >= maxFightTimes;
    const recovery = (left: number) => (isFull ? getText('text00843') : getText('text00844', Tool.msTurnToHMS(left)));
    this.setLabel('main/top/label_canChallenge', getText('text00838', fightTimes));
    this.countDown('main/top/label_add_time', isFull ? 0 : leftMilSec, recovery, this.refreshUI);
    this.setShown(CHALLENGE, fightTimes > 0);
    this.setShown('main/top/btn_buy', fightTimes <= 0);
    this.onClickNode(CHALLENGE, () => this.pressChallenge(info));
    this.onClickNode('main/top/btn_buy', () => this.openDialog('prefab_matchBuyTimes', info, this));
  }

  private showRest(cd: number): void {
    const text = (left: number) => (left > 0 ? getText('text00842', Tool.ms2HMS(left)) : getText('text00463'));
    this.countDown(`${CHALLENGE}/label`, cd, text, () => this.activeBtn(CHALLENGE));
    if (cd <= 0) return this.activeBtn(CHALLENGE);
    this.banBtn(CHALLENGE);
    User.Instance.setLeagueCd(cd);
  }

  private pressChallenge(info: LeagueRecord): void {
    if (anyDot('sell.hasSell'))
      return TipManager.Instance.showWindow(getText('text01514'), getText('text01790'), null, this.menu.openSale);
    challenge(info);
    this.refreshUI();
  }

  /** A promotion first, then the rewards of the match. */
  private showNews({ currRound }: LeagueRecord): void {
    const user = User.Instance;
    const result = this.matchResultData;
    const promotion = user.recordMatchUpInfo as LeaguePromotion | undefined;
    const showRewards = () => result && gcore.uiMgr.showDropReward(result.leagueResult?.reward, () => goOn(currRound));
    this.matchResultData = undefined;
    if (!promotion || !(promotion.leagueLv > promotion.oldLeagueLv)) return void showRewards();
    user.recordMatchUpInfo = undefined;
    this.openDialog('prefab_matchLvUp_popWindow', promotion, showRewards);
  }

  private openDialog<Path extends string>(path: Path, ...args: ArgsOf<typeof GameModule.Match, Path>): void {
    void gcore.uiMgr.openUI(path, GameModule.Match, null, ...args);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'match:match': MatchView['args'];
  }
}
registerComponent('LeagueMatchView', MatchView);

function goOn(round: number): void {
  core.message.dispatchEvent(Events.Event_ExitGetMatchReward);
  branchGuide.checkNeedBattleEndBackMain();
  const canSubscribe =
    Config.Instance.platform === Platform.Wechat && !SdkManager.Instance.subcribeData.hasSubscribeViewPos;
  if (round >= SUBSCRIPTION_ROUND && canSubscribe)
    void gcore.uiMgr.openUI('prefab_subscribe', GameModule.Wechatoperations);
}

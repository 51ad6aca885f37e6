import { ActivityManager } from '../../common/activity/ActivityManager';
import { anyDot, anyRecord, countOf } from '../../common/bars/dots';
import { TipManager } from '../../common/tips/TipManager';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { gcore } from '../../core/gcore';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { UI } from '../../names/UI';

/** A competition's button on the hub. */
export interface Entry {
  path: string;
  gate: FuncId;
  /** Fetched ahead when its page shows. */
  preloads: GameModule[];
  hasDot(): boolean;
}

/** One whose press needs nothing from the server. */
interface PlainEntry extends Entry {
  open(): void;
}

const hasActivityDot = (...ids: ActivityId[]) => ids.some(id => ActivityManager.Instance.getActivityTip(id));

const plain = (path: string, gate: FuncId, [prefab, module]: [string, GameModule], hasDot: () => boolean) => ({
  path: `pages/${path}`,
  gate,
  preloads: [module],
  hasDot,
  open: () => CommonUtil.clickFuncBtn(gate, () => void gcore.uiMgr.openPanel(prefab, module)),
});

function hasLeagueDot(): boolean {
  const { leagueTimes, leagueCd } = User.Instance;
  const canPlay = leagueTimes > 0 && leagueCd === 0;
  return canPlay || countOf('collection.tab') > 1 || anyDot('sell.hasSell', 'leagueMarket.marketRefreshTips');
}

function openTeamBattle(): void {
  if (User.Instance.isFuncOpen(FuncId.TeamBattle)) void gcore.uiMgr.openPanel(UI.teambattle, GameModule.TeamBattle);
  else gcore.uiMgr.toast(TipManager.Instance.getFuncOpenIntro(FuncId.TeamBattle));
}

export const plainEntries = {
  league: { ...plain('page1/btnMatch', FuncId.League, [UI.match, GameModule.Match], hasLeagueDot), preloads: [] },
  arena: plain('page1/btnArena', FuncId.Arena, ['prefab_arenaView', GameModule.Arena], () =>
    anyDot('arenaFight.times'),
  ),
  challenge: plain(
    'page1/btnChallenge',
    FuncId.WeekChallenge,
    ['prefab_challengeEnter', GameModule.BiSaiChallenge],
    () => anyDot('weekPower') || hasActivityDot(ActivityId.ChallengePass),
  ),
  ranked: plain(
    'page1/btnRank',
    FuncId.MatchRank,
    ['prefab_rankMain', GameModule.MatchRank],
    () =>
      anyDot('fifaArena.rankTaskTips', 'fifaArena.dailyTaskTips') ||
      hasActivityDot(ActivityId.RankPass, ActivityId.RankPassMix),
  ),
  team: {
    ...plain('page2/btnTeam', FuncId.TeamBattle, [UI.teambattle, GameModule.TeamBattle], () => anyDot('fcMatch')),
    open: openTeamBattle,
  },
  matchmaking: plain(
    'page2/btn_pipei',
    FuncId.Pipei,
    ['prefab_pipei', GameModule.Pipei],
    () =>
      anyDot('kfPvp.rankTaskTips', 'kfPvp.dailyTaskTips', 'kfPvp.chestTips') ||
      User.Instance.getFuncDailyTip(FuncId.Pipei),
  ),
} satisfies Record<string, PlainEntry>;

export const hotEntry: Entry = {
  path: 'pages/page1/btnHot',
  gate: FuncId.Hot,
  preloads: [GameModule.Hot],
  hasDot: () => anyDot('clubArmy'),
};

const SIGN_UP = 1;
const awaitsSignUp = (key: string) => countOf(`${key}.step`) === SIGN_UP && !anyDot(`${key}.hasSignUp`);

export const clubLeagueEntry: Entry = {
  path: 'pages/page2/btn_kfmatch',
  gate: FuncId.kfMatch,
  preloads: [GameModule.KF_Match_Enter, GameModule.KF_Match_Match],
  hasDot: () => awaitsSignUp('clubLeague') || anyDot('clubLeagueGuwu', 'clubLeagueFormation'),
};

/** The modules whose names begin so. */
const family = (prefix: string) =>
  Object.entries(GameModule).flatMap(([name, module]) => (name.startsWith(prefix) ? [module] : []));

export const cupEntry: Entry = {
  path: 'pages/page2/btn_supercup',
  gate: FuncId.SPCup,
  preloads: family('SPCup_'),
  hasDot: () => anyRecord('playerCupGuessReward') || anyDot('playerCupFormation') || awaitsSignUp('playerCup'),
};

export const worldEntry: Entry = {
  path: 'pages/page2/btn_worldcup',
  gate: FuncId.WorldCup,
  preloads: family('WorldCup_'),
  hasDot: () =>
    (anyDot('worldCup.canSignUp') && !anyDot('worldCup.hasSignUp')) ||
    anyRecord('worldCupGuessReward') ||
    anyDot('worldCupFormation'),
};

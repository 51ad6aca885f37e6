import type { LiveSettings } from '../../common/tournament/settings';
import { getText } from '../../core/text/LanguageMgr';
import type { Generation } from '../../model/records/zone';
import { FINALS, LEVELS_A_TIER } from '../../names/competitions/cup';
import { BattleType } from '../../names/match/battle';
import { Actions } from '../../net/Network';
import type { LeagueMatch, Level } from './records';

const shared = { closeMessage: 'kfMatchPrepareClose', formationTip: 'clubLeagueFormation' } as const;

/** What the two generations of the club league ask with. `suffix` ends the names of their prefabs. */
export const generations = {
  1: {
    suffix: '',
    info: Actions.KFMatchGetInfo,
    signUp: Actions.KFMatchSignUp,
    matchInfo: Actions.KFMatchGetMatchInfo,
    schedule: Actions.KFMatchGetMatchSchedule,
    table: Actions.ClmGetScoreRankInfo,
    results: Actions.ClGetTeamResultInfo,
    rewards: Actions.ClGetLeagueRewardInfo,
    live: {
      ...shared,
      join: Actions.KFMatchJoin,
      leave: Actions.KFMatchLeave,
      matchType: BattleType.KFMatch,
      create: 'createKFMatch',
      lineup: [54],
    } satisfies LiveSettings,
  },
  2: {
    suffix: '2',
    info: Actions.KKFMatchGetInfo,
    signUp: Actions.KKFMatchSignUp,
    matchInfo: Actions.KKFMatchGetMatchInfo,
    schedule: Actions.KKFMatchGetMatchSchedule,
    table: Actions.KlmGetScoreRankInfo,
    results: Actions.KlGetTeamResultInfo,
    rewards: Actions.KlGetLeagueRewardInfo,
    live: {
      ...shared,
      join: Actions.KKFMatchJoin,
      leave: Actions.KKFMatchLeave,
      matchType: BattleType.KFMatch2,
      create: 'createKFMatch2',
      lineup: [64],
    } satisfies LiveSettings,
  },
};

/** Empty for a level that is none. The second generation counts the levels of each tier from 1. */
export function levelName(generation: Generation, { leagueLv, leagueGroupLv = 0 }: Level): string {
  const tier = Math.min(3, generation === 1 ? leagueLv : leagueGroupLv);
  if (!(tier >= 1)) return '';
  if (generation === 1) return getText(['text00745', 'text00746', 'text00747'][tier - 1], leagueLv - 2);
  return getText(['text01955', 'text01956', 'text00747'][tier - 1], leagueLv - (tier - 1) * LEVELS_A_TIER);
}

/** The heading of a match: stage or season, match day and level. */
export function roundLine(generation: Generation, match: LeagueMatch, season?: number): string {
  const level = levelName(generation, match);
  if (generation === 1 && match.matchRound === FINALS) return getText('text00753', match.round, level);
  return getText('text00754', generation === 1 ? match.matchRound : season, match.round, level);
}

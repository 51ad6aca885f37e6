import type { LiveSettings } from '../../common/tournament/settings';
import { gcore } from '../../core/gcore';
import type { Generation } from '../../model/records/zone';
import { CupType } from '../../names/competitions/cup';
import type { Stage } from '../../names/competitions/tournament';
import { GameModule } from '../../names/GameModule';
import { BattleType } from '../../names/match/battle';
import { ChatType } from '../../names/society/chat';
import { Actions } from '../../net/Network';

const shared = {
  join: Actions.SPCupMatchJoin,
  leave: Actions.SPCupMatchLeave,
  closeMessage: 'SPCupClose',
  formationTip: 'playerCupFormation',
} as const;

/** What the two generations of the cup ask with. `suffix` ends the names of their prefabs. */
export const generations = {
  1: {
    suffix: '',
    page: 'prefab_spcup_cup',
    info: Actions.SPCupGetInfo,
    signUp: Actions.SPCupSignUp,
    qualifiers: Actions.SPCupGetQualifyInfo,
    finalRanks: Actions.SPCupGetQualifyFinalRank,
    qualifierLineup: 'spcup_ruwei' as const,
    results: Actions.SPCupGetResultInfo,
    rewards: Actions.SPCupGetRewardInfo,
    progress: Actions.SPCupGetMInfo,
    cheer: Actions.SPCupGuwu,
    groups: {
      fetch: Actions.SPCupGetMatchInfo,
      standings: Actions.SPCupGetScoreRankInfo,
      kind: BattleType.SPCup_xiaozu,
    },
    groupSchedule: Actions.SPCupGetMatchSchedule,
    schedules: { [CupType.champion]: Actions.SPCupGetCSchedule, [CupType.union]: Actions.SPCupGetASchedule },
    brackets: { [CupType.champion]: Actions.SPCupGetCFinalInfo, [CupType.union]: Actions.SPCupGetAFinalInfo },
    bets: {
      fetch: Actions.SPCupGetGuessInfo,
      poll: Actions.SPCupRefreshGuessInfo,
      join: Actions.SPCupJingcaiJoinGroup,
      leave: Actions.SPCupJingcaiLeaveGroup,
      formation: Actions.SPCupGetGuessFormation,
      stake: Actions.SPCupGuess,
      claim: Actions.SPCupGetGuessPoint2,
    },
    betRecords: Actions.SPCupGetGuessRecord,
    chatType: ChatType.spCup_jingcai,
    live: {
      ...shared,
      matchType: BattleType.SPCup_taotai,
      create: 'createSPCupMatch',
      lineup: [58, 14],
    } satisfies LiveSettings,
  },
  2: {
    suffix: '2',
    page: 'cup2/prefab_spcup_cup2',
    info: Actions.SSPCupGetInfo,
    signUp: Actions.SSPCupSignUp,
    qualifiers: Actions.SSPCupGetQualifyInfo,
    finalRanks: Actions.SSPCupGetQualifyFinalRank,
    qualifierLineup: 'spcup_ruwei2' as const,
    results: Actions.SSPCupGetResultInfo,
    rewards: Actions.SSPCupGetRewardInfo,
    progress: Actions.SSPCupGetMInfo,
    cheer: Actions.SSPCupGuwu,
    groups: {
      fetch: Actions.SSPCupGetMatchInfo,
      standings: Actions.SSPCupGetScoreRankInfo,
      kind: BattleType.SPCup_xiaozu2,
    },
    groupSchedule: Actions.SSPCupGetMatchSchedule,
    schedules: { [CupType.champion]: Actions.SSPCupGetCSchedule, [CupType.union]: Actions.SSPCupGetASchedule },
    brackets: { [CupType.champion]: Actions.SSPCupGetCFinalInfo, [CupType.union]: Actions.SSPCupGetAFinalInfo },
    bets: {
      fetch: Actions.SSPCupGetGuessInfo,
      poll: Actions.SSPCupRefreshGuessInfo,
      join: Actions.SSPCupJingcaiJoinGroup,
      leave: Actions.SSPCupJingcaiLeaveGroup,
      formation: Actions.SSPCupGetGuessFormation,
      stake: Actions.SSPCupGuess,
      claim: Actions.SSPCupGetGuessPoint2,
    },
    betRecords: Actions.SSPCupGetGuessRecord,
    chatType: ChatType.spCup_jingcai2,
    live: {
      ...shared,
      matchType: BattleType.SPCup_taotai2,
      create: 'createSPCupMatch2',
      lineup: [68, 22],
    } satisfies LiveSettings,
  },
};

/** What a schedule is opened with. */
export interface ScheduleArgument {
  cupType: CupType;
  stage: Stage;
  matchId: number;
}

export function openSchedule(generation: Generation, argument: ScheduleArgument): void {
  void gcore.uiMgr.openUI(
    `prefab_saicheng${generations[generation].suffix}`,
    GameModule.SPCup_MatchInfo,
    null,
    argument,
  );
}

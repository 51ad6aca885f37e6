import type { BattleManager } from '../../common/battle/BattleManager';
import type { MatchEnd, MatchResult } from '../../model/records/match/MatchResult';
import { BattleType } from '../../names/match/battle';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Actions } from '../../net/Network';

/** What a match that was played to its end hands back. */
export interface Handover {
  end: MatchEnd;
  result: MatchResult;
  gotoStr?: string;
}

/** How a kind of match gives the screen back. */
interface Exit {
  /** From its result screen. */
  quit?: (manager: BattleManager, handover: Handover) => void;
  /** Without a result. Kinds that have no way of their own end like a stage that was given up. */
  abandon?: (manager: BattleManager) => void;
  /** Tells its server that the user has gone before the end. */
  leave?: ActionRecord;
}

type LiveEnd = `end${'KFMatch' | 'Pipei' | `${'SPCup' | 'WorldCup'}${'Xiaozu' | 'Taotai'}`}Battle`;

const live = (end: LiveEnd, leave?: ActionRecord): Exit => ({
  quit: (manager, { result }) => manager[end](result),
  abandon: manager => manager[end](null),
  leave,
});

const STAGE: Exit = { quit: (manager, { end, gotoStr }) => manager.endBattle(end, gotoStr) };
const CUP_QUALIFIER: Exit = { abandon: manager => manager.endSPCupRuweiBattle() };
const CUP_GROUP = live('endSPCupXiaozuBattle', Actions.SPCupMatchLeave);
const CUP_KNOCKOUT = live('endSPCupTaotaiBattle', Actions.SPCupMatchLeave);

const EXITS: Partial<Record<BattleType, Exit>> = {
  [BattleType.instance]: STAGE,
  [BattleType.tiaozhan]: STAGE,
  [BattleType.league]: { quit: (manager, { end, gotoStr }) => manager.endLeagueBattle(end, gotoStr) },
  [BattleType.arena]: { quit: (manager, { end }) => manager.endAreanBattle(end) },
  [BattleType.tanhe]: { quit: (manager, { end }) => manager.endTanheBattle(end) },
  [BattleType.team]: { quit: (manager, { result }) => manager.endTeamBattle(result) },
  [BattleType.hot]: { quit: (manager, { result }) => manager.endHotBattle(result) },
  [BattleType.pipei]: live('endPipeiBattle'),
  [BattleType.kfMatch]: live('endKFMatchBattle', Actions.KFMatchLeave),
  [BattleType.kfMatch2]: live('endKFMatchBattle', Actions.KKFMatchLeave),
  [BattleType.spcup_ruwei]: CUP_QUALIFIER,
  [BattleType.spcup_ruwei2]: CUP_QUALIFIER,
  [BattleType.spcup_xiaozu]: CUP_GROUP,
  [BattleType.spcup_xiaozu2]: CUP_GROUP,
  [BattleType.spcup_taotai]: CUP_KNOCKOUT,
  [BattleType.spcup_taotai2]: CUP_KNOCKOUT,
  [BattleType.worldcup_ruwei]: { abandon: manager => manager.endWorldCupRuweiBattle() },
  [BattleType.worldcup_xiaozu]: live('endWorldCupXiaozuBattle', Actions.WorldMatchLeave),
  [BattleType.worldcup_taotai]: live('endWorldCupTaotaiBattle', Actions.WorldMatchLeave),
};

/** The ways out of a kind of match. */
export const exitOf = (kind: BattleType): Exit => EXITS[kind] ?? {};

import type { SavedLineup } from '../../model/records/squad/lineupReplies';
import { BattleType } from '../../names/match/battle';
import type { EditorMode } from '../../names/squad/lineup';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Actions } from '../../net/Network';
import type { ActionAnswering } from '../../net/Replies';

/** A kind of match that servers start by themselves: its line-ups have to be committed. */
export interface CrossServerKind {
  save: ActionAnswering<SavedLineup>;
  saveHalf: ActionRecord<string, 'id={}'>;
  /** The red dot that warns of a sent-off player in the line-up. */
  tip?: string;
}

const clubLeague = { tip: 'clubLeagueFormation' };
const cup = { save: Actions.SPCupSaveFormation, saveHalf: Actions.SPCupSaveHalfFormation, tip: 'playerCupFormation' };
const cup2 = { ...cup, save: Actions.SSPCupSaveFormation, saveHalf: Actions.SSPCupSaveHalfFormation };
const worldCup = {
  save: Actions.WorldCupSaveFormation,
  saveHalf: Actions.WorldCupSaveHalfFormation,
  tip: 'worldCupFormation',
};

export const CROSS_SERVER: Partial<Record<BattleType, CrossServerKind>> = {
  [BattleType.KFMatch]: {
    ...clubLeague,
    save: Actions.KFMatchSaveFormation,
    saveHalf: Actions.KFMatchSaveHalfFormation,
  },
  [BattleType.KFMatch2]: {
    ...clubLeague,
    save: Actions.KKFMatchSaveFormation,
    saveHalf: Actions.KKFMatchSaveHalfFormation,
  },
  [BattleType.Pipei]: { save: Actions.KFPvpSaveFormation, saveHalf: Actions.KFPvpSaveHalfFormation },
  [BattleType.SPCup_xiaozu]: cup,
  [BattleType.SPCup_taotai]: cup,
  [BattleType.SPCup_xiaozu2]: cup2,
  [BattleType.SPCup_taotai2]: cup2,
  [BattleType.WorldCup_xiaozu]: worldCup,
  [BattleType.WorldCup_taotai]: worldCup,
};

/** What commits the auto-played line-ups. */
export const SAVE_BY_MODE: Partial<Record<EditorMode, ActionAnswering<SavedLineup>>> = {
  matchrank: Actions.FifaArenaFormationSave,
  spcup_ruwei: Actions.SPCupSaveQualifyFormation,
  spcup_ruwei2: Actions.SSPCupSaveQualifyFormation,
  worldcup_ruwei: Actions.WorldCupSaveQualifyFormation,
};

/** Kinds in which replacing a player leads to no offer of exchanging levels. */
export const WITHOUT_EXCHANGE: readonly (BattleType | undefined)[] = [
  BattleType.Team,
  BattleType.Hot,
  BattleType.KFMatch,
  BattleType.KFMatch2,
  BattleType.SPCup_xiaozu,
  BattleType.SPCup_taotai,
  BattleType.SPCup_xiaozu2,
  BattleType.SPCup_taotai2,
  BattleType.WorldCup_xiaozu,
  BattleType.WorldCup_taotai,
];

/** Kinds that are only looked at, for a bet. */
export const PREDICTIONS: readonly (BattleType | undefined)[] = [BattleType.Guess_SPCup, BattleType.Guess_WorldCup];

import type { Events } from '../../../names/Events';
import type { EditorMessage } from '../../../names/squad/lineup';
import type { RewardRecord } from '../RewardRecord';
import type { CoachGroupRecord, CoachRecord } from './CoachRecord';
import type { FormationRecord, SubstituteEntry } from './FormationRecord';

/** The answer to committing a line-up. With `succ` 0 it was not taken, and `msg` says why. */
export interface SavedLineup {
  succ: number;
  msg?: string;
}

/** One of the two users of a team battle. */
export interface PairPlayer {
  playerId: string;
  isHost: boolean;
  isReady: boolean;
}

/** What the line-up editor reads of the pair of a team battle. */
export interface PairRecord {
  players: PairPlayer[];
  /** With 1 the host plays in front, else at the back. */
  formationMode: number;
  /** Milliseconds left for getting ready. */
  cd?: number;
  close?: false;
}

declare module '../../../net/Replies' {
  interface Replies {
    'formation@getFormationInfo': FormationRecord;
    'formation@changeMember': FormationRecord;
    'formation@oneKeyChange': FormationRecord;
    'formation@changeFormation': FormationRecord;
    'formation@getSubMembers': { subMember: SubstituteEntry[] };
    'member@exchangeMember': { reward?: RewardRecord[] };
    'coachGroup@getInfo': { list: CoachGroupRecord[] };
    'coachGroup@getSubCoaches': { subCoaches: CoachRecord[] };

    'fifaArena@saveFormation': SavedLineup;
    'cupMatch@saveQualifyFormation': SavedLineup;
    'cup2Match@saveQualifyFormation': SavedLineup;
    'worldCup@saveQualifyFormation': SavedLineup;
    'cl@saveFormation': SavedLineup;
    'kl@saveFormation': SavedLineup;
    'cupMatch@saveFormation': SavedLineup;
    'cup2Match@saveFormation': SavedLineup;
    'worldCup@saveFormation': SavedLineup;
    'kfpvp@saveFormation': SavedLineup;
  }
}

declare module '../../../core/events/EventArguments' {
  interface EventArguments {
    [Events.Event_EmbattleView_Func]: EditorMessage;
    [Events.Event_Formation_TeamBattle_Refresh]: PairRecord | { close: true };
  }
}

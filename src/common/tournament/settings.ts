import type {
  BetRecords,
  BracketReply,
  Grouped,
  GroupMatch,
  GuessPoll,
  GuessRecord,
  Standings,
  TournamentMatch,
  TournamentTeam,
} from '../../model/records/competitions/tournament';
import type { FormationRecord } from '../../model/records/squad/FormationRecord';
import type { BracketPageNo, Stage } from '../../names/competitions/tournament';
import type { Events } from '../../names/Events';
import type { BattleType } from '../../names/match/battle';
import type { ChatType } from '../../names/society/chat';
import type { EditorMessage } from '../../names/squad/lineup';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import type { ArgumentValue } from '../../net/frame/argumentText';
import type { ActionAnswering } from '../../net/Replies';

type EventsLike<Name extends string> = Extract<(typeof Events)[keyof typeof Events], Name>;

/** What tells that a live match has ended, or was left. */
type EndEvent = EventsLike<`Event_${'KFMatch' | `${string}Cup${string}`}Battle_End`>;

/** How the live matches of a competition are reached. */
export interface LiveSettings {
  join: ActionRecord;
  leave: ActionRecord;
  /** Sent with the join. */
  matchType: BattleType;
  /** The operation of `BattleManager` that opens the match. */
  create: 'createKFMatch' | 'createKFMatch2' | 'createSPCupMatch' | 'createSPCupMatch2' | 'createWorldCupMatch';
  lineup: [type: number, args?: number];
  /** Closes the line-up editor. */
  closeMessage: EditorMessage;
  /** Key of the red dot that warns of a suspended player. */
  formationTip: string;
}

export interface GroupSettings {
  count: number;
  fetch: ActionAnswering<GroupMatch & Grouped>;
  standings: ActionAnswering<Standings>;
  kind: BattleType;
  endEvent: EndEvent;
  /** Key of the text that takes the match day. */
  roundText: string;
  /** Of the rows that are not the user's. */
  rowColor?: string;
  /** A picture of the page's module, in place of the usual one. */
  background?: string;
}

export interface BracketSettings {
  fetch: ActionAnswering<BracketReply>;
  endEvent: EndEvent;
  firstPage: BracketPageNo;
  /** The module that has the pictures of the first three places. */
  placePictures: string;
  /** Of the page while its bracket shows, in place of the cup's. */
  title?: string;
  background?: string;
  /** Ends the names of the two halves' prefabs. */
  halvesSuffix?: string;
  /** The second line of a team in the halves, where it is not its server. */
  halfLine?(team: TournamentTeam, page: BracketPageNo): string;
}

export interface BetSettings {
  /** These take `values` first. */
  fetch: ActionAnswering<GuessRecord>;
  poll: ActionAnswering<GuessPoll>;
  join: ActionRecord;
  leave: ActionRecord;
  formation: ActionAnswering<FormationRecord>;
  values: ArgumentValue[];
  /** These go to the game server, and take `gameValues` before the match's id. */
  stake: ActionRecord;
  claim: ActionRecord;
  gameValues: ArgumentValue[];
  /** Tells that the step has changed. */
  push: ActionRecord;
  formationKind: BattleType;
  /** Has the user's tickets, and is kept current. */
  purse: { guessPoint: number };
  ticketEvent: EventsLike<`${string}_RefreshGuessPoint`>;
  /** Key of the red dot of the reward, and whether its record means this cup. */
  rewardTip: string;
  hasReward(tip: Record<string, unknown>): boolean;
  openRecords(): void;
  chat: {
    type: ChatType;
    fetch: ActionRecord<'matchChat@getInfo'>;
    send: ActionRecord;
    event: EventsLike<`Event_SocialGetNew${string}JingcaiMsg`>;
    /** In the page's module. */
    row: string;
    /** Its lines are bold and outlined. */
    isBold?: boolean;
  };
}

/** All that sets one cup's page apart from another's. */
export interface CupSettings {
  live: LiveSettings;
  title: string;
  /** The edition: first value of the requests of groups and bracket. */
  matchId: ArgumentValue;
  /** Begins the names of the prefabs of the page's parts. */
  prefab: string;
  /** Absent for a cup that has none. */
  groups?: GroupSettings;
  /** The user has a group in it. */
  isInGroups: boolean;
  firstStage: Stage;
  bracket: BracketSettings;
  bets: BetSettings;
  openRoom(myMatch: TournamentMatch, stage: Stage): void;
  openSchedule(stage: Stage): void;
}

/** What a dialog of bets asks for. */
export interface BetRecordSettings {
  fetch: ActionAnswering<BetRecords>;
  values: ArgumentValue[];
}

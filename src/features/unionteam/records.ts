import type { RewardRecord } from '../../model/records/RewardRecord';
import type { ClubMember, ClubPerson, ClubSummary } from '../../model/records/society/ClubInfo';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import type { TaskRecord } from '../../model/records/TaskRecord';
import type { ClubEvent } from '../../names/society/club';

/** A club in the list of those to join. */
export interface ClubOffer extends Omit<ClubSummary, 'rank' | 'activePoint'> {
  hasApply: boolean;
}

export interface CreateInfo {
  /** The VIP level that a founder needs. */
  vipLv: number;
  /** The flags, and how many clubs have each. */
  picList: { pic: string; num: number }[];
}

/** `id` is that of the invitation. */
export interface ClubInvitation extends Omit<ClubSummary, 'rank' | 'activePoint' | 'autoJoinFlag' | 'joinCondition'> {
  invitePlayer: Pick<ClubPerson, 'playerName'>;
}

/** Somebody who could be invited. Both fields are 1 for yes. */
export type Applicant = Pick<ClubPerson, 'playerId' | 'playerName' | 'role' | 'battlePoint'>;

export interface Candidate extends Omit<ClubPerson, 'vipLv' | 'serverName'> {
  onlineState: number;
  inviteFlag: number;
}

/** A club as a player sees it who is no member. */
export type ForeignClub = Omit<ClubSummary, 'memberNum' | 'memberMaxNum' | 'autoJoinFlag' | 'joinCondition'> & {
  memberList: (ClubPerson & Pick<ClubMember, 'pos'>)[];
};

export interface LogEntry {
  /** Milliseconds. */
  time: number;
  type: ClubEvent;
  param: string;
}

export interface RankedClub extends Pick<ClubSummary, 'rank' | 'name' | 'lv' | 'pic' | 'battlePoint'> {
  /** Not of the player's own. */
  clubId?: number;
  armyPoint: number;
}

/** A player whom a member lends. */
export interface RentEntry extends CardRecord {
  rentId: number;
  playerId: string;
  playerName: string;
  /** 1 once he is rented, by `rentPlayerId`. */
  state: number;
  rentPlayerId?: string | null;
  canReplace: boolean;
}

export interface RentInfo {
  list: RentEntry[];
  /** Places, by position. */
  limitInfo: number[];
  /** How many players a member may put up. */
  maxRentNum: number;
  rentUseTimes?: (number | null)[] | null;
  rentReward: RewardRecord[];
  rentRewardNum: number;
  rentRewardMaxNum: number;
}

declare module '../../net/Replies' {
  interface Replies {
    'club@getClubInfo': ForeignClub;
    'club@getClubList': { list: ClubOffer[] };
    'club@getCreateInfo': CreateInfo;
    /** Above 0 when a club was found. */
    'club@quickJoin': { clubId: number };
    'club@getRandomName': { playerName: string };
    'club@getApplyList': { list: Applicant[] };
    'club@getRecommendList': { recommendList: Candidate[] };
    'club@getInviteList': { inviteList: ClubInvitation[] };
    'club@getLog': { list: LogEntry[] };
    'club@getTaskInfo': { taskList: TaskRecord[] };
    /** A rank of -1, and nothing else, for a player without a club. */
    'club@getRankInfo': { clubList: RankedClub[]; MyRank?: RankedClub | { rank: number } | null };
    'clubRent@getInfo': RentInfo;
  }
}

import type { Timed } from '../../model/records/activities/ActivityRows';
import type { PackRecord } from '../../model/records/money/PackRecord';
import type { PayInfo } from '../../model/records/money/PayInfo';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import type { ShooterKind } from '../../names/activities/penalty';

export interface Shooter {
  id: number;
  pic: string;
  /** The skin that he wears. */
  avatar?: string | null;
  name: string;
  greatMemberName?: string;
}

interface CandidateBase {
  name: string;
  pic: string;
  star: number;
  /** 1 when he may shoot; else he may from `needLv` on. */
  penaltyState: number;
  needLv: number;
}

export interface PlayerCandidate extends CandidateBase, Omit<PlayerRecord, keyof CandidateBase> {
  penaltyMemberType: ShooterKind.role;
  memberId: number;
  quality: number;
  memberLv: number;
  process: number;
  maxProcess: number;
}

export interface GreatCandidate extends CandidateBase {
  penaltyMemberType: ShooterKind.mingrentang;
  greatMemberId: number;
  type: number;
  maxStar: number;
  ownedPiece: number;
  /** Needed for the next star. */
  piece: number;
}

export type Candidate = PlayerCandidate | GreatCandidate;

export interface PrivilegeCard {
  /** 1 once it is bought. */
  state: number;
  payInfo: PayInfo;
  cost: number;
  buyReward: RewardRecord[];
  intro: string;
}

/** `intro` has up to two texts, joined by ";". */
export interface PenaltyLevel {
  lv: number;
  intro: string;
}

export interface PenaltyInfo extends Timed {
  /** The shooter, once there is one. */
  reward?: Shooter[] | null;
  penaltyMemberType: ShooterKind;
  process: number;
  maxProcess: number;
  greatMemberPieceNum: number;
  greatMemberUnlockLv: number;
  memberList: Candidate[];
  lv: number;
  maxLv: number;
  exp: number;
  maxExp: number;
  lvInfo: PenaltyLevel[];
  battleTimes: number;
  freeBattleTimes: number;
  skillTimes: number;
  /** Misses in a row, and how many of them earn a use of the skill. */
  missScore: number;
  maxMissScore: number;
  /** Four single packs, then the one that holds them all. */
  packList: PackRecord[];
  cardInfo?: PrivilegeCard | null;
  cardInfo2?: PrivilegeCard | null;
}

export interface KickReply {
  win: boolean;
  addExp?: number | null;
  reward: RewardRecord[];
  lv: number;
  newLvInfo?: { intro: string; processReward?: PlayerRecord[] | null } | null;
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.DianQiu]: PenaltyInfo;
  }
}

import type { BattleType } from '../../../names/match/battle';
import type { Attrs } from '../../../names/squad/attrs';
import type { Foot, MemberPosType, Slot } from '../../../names/squad/member';
import type { CardIdentity } from './CardRecord';

/** A player in a line-up. */
export interface LineupEntry extends CardIdentity, Slot {
  lv: number;
  type: MemberPosType;
  attrs: Attrs;
  /** Stamina while a match runs; it may be above `attrs.hp`. */
  matchHp?: number;
  /** 1 booked, 2 sent off. */
  yellowCardNum: number;
  /** Form from 1 (poor) to 4 (good); 0 for none. */
  mStatus?: number;
  canUpLv: boolean;
  rightLine: boolean;
  rightFoot: boolean;
  /** Without `id` he has no number. `action` is the number, with "_" and the branch on a legend. */
  numberSkill: { id?: number; legend?: number; action?: string };
  videoSkill: { name?: string };
  greatMemberSkill: { name?: string };
  /** His headline attribute and a tenth of its value: "kick|7". */
  analyze2: string;
  /** A few words on his skill. */
  analyze4: string;
  /** A rented copy. */
  isImage: boolean;
}

/** A candidate for one slot. */
export interface SubstituteEntry extends Omit<CardIdentity, 'memberId'> {
  /** Id in the catalogue. */
  id: number;
  lv: number;
  type: MemberPosType;
  line: number;
  battlePoint: number;
  analyze2: string;
  foot: Foot;
  isImage: boolean;
  /** 2: the rented copy cannot play. */
  imageState?: number;
  yellowCarNum: number;
  /** Matches that he still sits out. */
  forbidNum: number;
  mStatus?: number;
}

/** A coach beside a line-up. */
export interface LineupCoach {
  /** His slot in the coach group, from 0. */
  index: number;
  quality: number;
  pic: string;
  sp: number;
  lv: number;
  star: number;
}

/** One side of a formation record. */
export interface TeamRecord {
  /** 1 on the user's side. */
  isSelf: number;
  name: string;
  /** Role string of the badge, or "cnt_" and a country. */
  pic: string;
  /** Set by the client for sides of the world event. */
  countryPic?: string;
  /** Slots of the lines 1, 2, ... joined by "-". */
  formationName: string;
  /** Columns of each line joined by ",", lines from 0 joined by ";". Empty: no fixed slots. */
  formationEffect: string;
  members: LineupEntry[];
  coachList: LineupCoach[];
  /** Choices of an auto-played line-up: that of the attack, "," and that of the goalkeeper. */
  aiParam?: string;
  changeTimes: number;
  maxChangeTimes: number;
  /** From 0 to 1. */
  controlRate: number;
  dangrousAttack: number;
  /** By form from 1 to 4: the fraction by which attributes change. */
  mStatusRatio: number[];
}

/** A formation that can be chosen, under the id of the coach who brings it. */
export interface FormationCoach {
  coachId: number;
  have: boolean;
  unlockLv: number;
  coachSkillList: { formationId: number; skillName: string }[];
}

/** The answer to whatever fetches or changes a line-up. */
export interface FormationRecord {
  /** Set by the client, as `armyId` and `arenaId` are. */
  battleType?: BattleType;
  armyId?: number;
  arenaId?: number;
  /** Campaign stages: 1 attack drill, 2 defence drill, 3 and 4 full matches. */
  attType?: number;
  formationId: number;
  /** When not 0, the formation for which substitutes are asked. */
  lastFormationId?: number;
  /** With `args`, the key of the line-up. */
  type: number;
  args: string | number;
  myCoachs: FormationCoach[];
  attTeam: TeamRecord;
  defTeam: TeamRecord;
}

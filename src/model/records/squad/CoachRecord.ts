import type { Attrs } from '../../../names/squad/attrs';
import type { RewardRecord } from '../RewardRecord';

/** A skill of a coach. */
export interface CoachSkillRecord {
  skillType: number;
  skillName: string;
  skillLv: number;
  /** 0 while it is locked. Those of the coach event's candidates may come without it. */
  unlockSkill?: number;
  unlockQuality: number;
  unlockStar: number;
  pic: string;
  intro: string;
  introNext?: string;
  nextQuality?: number;
  nextStar?: number;
}

/** An entry of the list of coaches. */
export interface CoachRecord {
  /** Id of the owned coach; 0 on those of the catalogue. */
  id: number;
  coachId: number;
  name: string;
  pic: string;
  quality: number;
  sp: number;
  star: number;
  lv: number;
  /** 1 attack, 2 balance, 3 defence. */
  style: number;
  /** Code of his continent. */
  country: string;
  overlapNum: number;
  /** His slot in the coach group; -1 outside of it. */
  coachGroupIndex: number;
}

/** What the coach dialog shows of any coach. */
export interface CoachView extends Omit<CoachRecord, 'overlapNum'> {
  attrs: Attrs;
  skillInfo: CoachSkillRecord[];
}

/** The answer to "coach@getInfo". */
export interface CoachDetailRecord extends CoachView {
  /** The same as `quality`. */
  currQuality?: number;
  maxLv: number;
  /** The level that the next press reaches. */
  targetUpLv: number;
  /** Present when it blocks the next level. */
  upLvLimit?: number;
  /** Present when the next level waits for these stars. */
  upLvLimitStar?: number;
  upLvCost: RewardRecord[];
  /** `memberType` is the `coachId` of the copies that are asked for. Empty at the last step. */
  upStarCost: { memberType: number; quality: number; num: number; star: number }[];
  nextStarQuality: number;
  canUpStar: boolean;
}

/** A slot of the coach group; an empty one has no `id`. */
export interface CoachSlot extends Partial<CoachView> {
  /** 0 locked until `lvLimit`, 1 open. */
  state: number;
  lvLimit: number;
}

/** The staff of three coaches, and the percent that it adds to every player. */
export interface CoachGroupRecord {
  id: number;
  coachList: CoachSlot[];
  attrs: Attrs;
}

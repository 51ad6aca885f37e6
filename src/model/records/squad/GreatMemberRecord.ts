import type { Price } from '../RewardRecord';
import type { CardRecord } from './CardRecord';

/** A skill of a great member. */
export interface GreatSkill {
  skillId: number;
  name: string;
  pic: string;
  lv: number;
  /** The star that unlocks it. */
  needStar: number;
  /** 1 is played in matches; others work by themselves. */
  type: number;
  /** 1 when it acts in one half only: `param` says in which, and is 1 when empty. */
  paramType: number;
  param?: number | string;
  lvInfo: { lv: number; needStar: number; intro: string }[];
}

/** A legend of the hall of fame, owned or not. */
export interface GreatMemberRecord {
  greatMemberId: number;
  name: string;
  pic: string;
  /** His position. */
  type: number;
  quality: number;
  star: number;
  maxStar: number;
  /** Pieces that his next step takes. */
  piece: number;
  ownedPiece?: number;
  hasTips: boolean;
  /** The card that he is tied to; 0 for none. */
  equipMemberId: number;
  memberInfo?: CardRecord;
  effectIntro1: string;
  skillInfo: GreatSkill[];
  /** He has traits. */
  openFeature: boolean;
  featureIntro1: string;
  featureIntro2: string;
  /** Refining waits for the skill `refinedName` to reach `refinedSkillLv`. */
  canRefined: boolean;
  refinedName: string;
  refinedSkillLv: number;
  /** What the last refining has brought, until it replaces the traits. */
  refinedIntro1?: string;
  refinedIntro2?: string;
  refinedRange: { minRefinedIntro: string; maxRefinedIntro: string }[];
  itemCost: Omit<Price, 'pic'>;
  /** What a refining takes when stones are short. */
  diamCost: Price;
}

/** The answer to combining a great member, or to a star-up. */
export interface GreatMemberStep {
  afterStar: number;
  effectIntro: string;
  /** Each skill at its present level, with the star that this level needs. */
  skillInfo: { needStar: number; lv: number; name: string; skillIntro: string }[];
}

declare module '../../../net/Replies' {
  interface Replies {
    'greatMember@getInfo': { greatMemberInfo: GreatMemberRecord[] };
    'greatMember@getOneInfo': GreatMemberRecord;
    'greatMember@mergeSkill': GreatMemberStep;
    'greatMember@upStar': GreatMemberStep;
    'greatMember@getBookMarkNum': { bookmarkCost: Omit<Price, 'pic'> };
  }
}

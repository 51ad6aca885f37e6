import type { CardIdentity } from '../../../src/model/records/squad/CardRecord';
import type { Attrs } from '../../../src/names/squad/attrs';
import type { Foot, MemberPosType, Slot } from '../../../src/names/squad/member';

/** A player as he takes the field. `playerMemberId` tells him from his team-mates, not from his opponents. */
export interface TeamMember extends CardIdentity, Slot {
  /** Portrait key of the worn skin; empty for none. */
  avatar: string;
  lv: number;
  /** Level of his skills, which rises with his breaks. */
  skillLv: number;
  type: MemberPosType;
  /** Forwards: 1 shoots, 2 heads. */
  attType: number;
  foot: Foot;
  /** With every bonus, less what a wrong line or side costs him. */
  attrs: Attrs;
  battlePoint: number;
  /** Cards that he brings along: 1 booked, 2 sent off. */
  yellowCardNum: number;
  /** Form from 1 (poor) to 4 (good), in competitions that have it. */
  mStatus?: number;
  /** Ids of his own skills that the competition does not allow. */
  barredSkills?: number[];
  /** A rented copy. */
  isImage?: boolean;
  /** The jersey number that he wears, and the branch of its legend. */
  numberSkill?: { skillId: number; number: number; star: number; branch?: number };
  /** The suit of which he wears all three pieces, with the level of its skill. */
  suit?: { suitId: number; lv: number };
  videoSkill?: { id: number; name: string; star: number };
  /** His partner from the hall of fame. With `half`, the skill acts in that half only. */
  greatMember?: { id: number; name: string; pic: string; skillName: string; half?: number };
}

/** A coach of the coach group. */
export interface TeamCoach {
  coachId: number;
  /** His slot, from 0. */
  index: number;
  name: string;
  pic: string;
  quality: number;
  sp: number;
  lv: number;
  star: number;
}

/** What a competition gives to whoever plays for a side, or takes from him: substitutes, too. Plain data. */
export interface Terms {
  /** Players have good and poor days, which follow from this text and from who they are. */
  formSeed?: string;
  /** The factor of each attribute. */
  lift?: Attrs;
  /** Ids of players' own skills. */
  barredSkills?: number[];
  /** The `skillId` of jersey numbers. */
  barredNumbers?: number[];
}

/** One side of a match, whether a user's, a bot's or a stage's. A copy: changing it changes nobody's squad. */
export interface Team {
  /** Player id of its manager; empty for a stage's. */
  id: string;
  name: string;
  /** Role string. */
  badge: string;
  /** Key of its kit. */
  clothes: string;
  /** Avatar string of its manager; empty for a stage's. */
  avatar: string;
  formationId: number;
  members: TeamMember[];
  coaches: TeamCoach[];
  /** Choices when it plays by itself: that of the attack, "," and that of the goalkeeper, each 1 or 2. */
  aiParam: string;
  /** Those of its competition. Its members are as they play on them; see `teamOn`. */
  terms?: Terms;
  /** The server manages it during a match: it makes substitutions, and chases a deficit. */
  isManaged?: boolean;
  battlePoint: number;
}

/** The battle points of a team of these players. */
export const strengthOf = (members: readonly TeamMember[]): number =>
  members.reduce((sum, { battlePoint }) => sum + battlePoint, 0);

/** How many players a side may replace in a match. */
export const MAX_SUBSTITUTIONS = 3;

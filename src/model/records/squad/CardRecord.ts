import type { Attrs } from '../../../names/squad/attrs';
import type { Foot, MemberPosType } from '../../../names/squad/member';
import type { RewardRecord } from '../RewardRecord';
import type { EquipSlot } from './EquipRecord';
import type { NumberSkillRecord } from './NumberSkillRecord';

/** What all records of a football player's card have. */
export interface CardIdentity {
  /** Id of the owned card; 0 on cards of the catalogue. */
  playerMemberId: number;
  /** Id in the catalogue, shared by all copies. */
  memberId: number;
  name: string;
  /** Key of his portraits. */
  pic: string;
  quality: number;
  /** 1 on special cards. */
  sp: number;
  star: number;
}

/** An entry of the roster. */
export interface CardRecord extends CardIdentity {
  /** Portrait key of the worn skin; empty for none. */
  avatar: string;
  memberLv: number;
  memberType: MemberPosType;
  /** Forwards: 1 shoots, 2 heads. */
  attType?: number;
  battlePoint: number;
  /** 1 for a starter. */
  group: number;
  /** The post that he holds; 0 for none. */
  appointType: number;
  /** In the roster's list: the percent that he would bring to each post. */
  appointEffectInfo?: { type: number; effect: number }[];
  /** Identical copies that this entry stands for. */
  overlapNum: number;
  foot: Foot;
  /** Id of the worn number skill; 0 for none. */
  numberSkill: number;
  /** Both 0 on cards that cannot grow by stars. */
  maxStar: number;
  maxQuality: number;
  /** Id of the great member tied to him; 0 for none. */
  greatMember: number;
}

/** As the roster's own list has it. */
export interface RosterEntry extends CardRecord {
  /** What star-ups have made of his quality. */
  currQuality: number;
}

/** The answer to "member@getList". */
export interface Roster {
  memberList: RosterEntry[];
  limitNumberSkillLv: number;
}

/** A skill of a card. */
export interface CardSkill {
  /** 11 is the special skill. */
  skillType: number;
  skillName: string;
  skillLv: number;
  skillMaxLv: number;
  unlockSkill: number;
  pic: string;
  intro: string;
  /** Empty at the last level. */
  introNext?: string;
}

/** What the card dialog shows of any card, also of the catalogue's and of other managers'. */
export interface CardView extends CardRecord {
  /** Forwards: 1 shoots, 2 heads. */
  pioneerType: number;
  breakNum: number;
  attrs: Attrs;
  mainAttrs: Attrs;
  skillInfo: CardSkill[];
  /** The levels that open the skills, in their order, joined by ",". */
  skillUnlockLv: string;
}

/** What the next level and the next break of a card take. */
export interface CardLevelInfo {
  /** The level that the owned experience reaches. */
  targetUpLv: number;
  upLvCost: RewardRecord[];
  upNextLvCost: RewardRecord[];
  nextBreakLv: number;
  nextBreakLvCost: RewardRecord[];
  memberMaxLv: number;
  /** His quality in the catalogue. */
  npcQuality: number;
  leagueLv: number;
  upNextLeagueLv: number;
  /** -1 when no break is left. */
  nextBreakLeagueLv: number;
}

/** What a card wears. */
export interface CardOutfit {
  equipLimitLv: number;
  /** Always three, by slot. */
  equipInfo: EquipSlot[];
  limitNumberSkillLv: number;
  canWearNumberSkill: boolean;
  numSkillInfo?: NumberSkillRecord & { star: number };
}

import type { BattleLine, SkillType } from '../../../names/match/BattleConst';

/** A skill that a hall-of-fame partner brings along. */
export interface LinkSkillRecord {
  /** Frames name the skill by it, as `skillId`. */
  id: number;
  /** The skill's code. */
  action: string;
  name: string;
  /** Key of its icon. */
  pic: string;
}

/** A skill of a member. */
export interface SkillRecord extends LinkSkillRecord {
  type: SkillType;
  /** Parameters: "key=value&key=value". */
  effect?: string;
}

/** The hall-of-fame partner of a member. */
export interface LinkPlayer {
  name: string;
  pic: string;
  skin: string;
  skills: LinkSkillRecord[];
}

/** A place in the formation. */
export interface LineInfo {
  line: BattleLine;
  /** The row of the pitch, 0 to 17. A keeper stands in row 9, or not at all. */
  x: number;
}

/** One player of a match. */
export interface MemberRecord extends LineInfo {
  /** Unique in the match, over both teams. */
  id: number;
  name: string;
  skin: string;
  /** Key of his figure and portraits. */
  pic: string;
  /** A costume; its portraits take the place of his own. */
  avatar?: string;
  /** At the start; also his maximum until a frame says otherwise. */
  hp: number;
  realStar: number;
  /** With two he is sent off. */
  yellowCardNum: number;
  att: number;
  def: number;
  keep: number;
  resist: number;
  intercept: number;
  kick: number;
  ability: number;
  quality: number;
  endure?: number;
  pass?: number;
  passType?: number | string;
  resistX?: number | string;
  /** One of each `SkillType` at most. */
  skills: SkillRecord[];
  linkPlayer?: LinkPlayer;
  /** His side's `clothes`; the client writes it. */
  cloth?: string;
}

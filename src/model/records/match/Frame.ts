import type { AttSide, Buff, PanelType, PassType } from '../../../names/match/BattleConst';
import type { Choice } from '../../../names/match/battle';
import type { LineUps, MatchId, TurnEntry } from './MatchRecord';
import type { LineInfo } from './MemberRecord';
import type { SkillEntry } from './SkillEntry';

/** Servers say yes with true or 1. */
export type Flag = boolean | number;

/** Hit points that a player gets back. */
export interface Recovery {
  id: number;
  hp: number;
}

/** One side's options before a shot. */
export interface SidePanel {
  /** 0 no skill, 2 ready, 3 used, 12 not with this kind of ball, 16 forbidden. */
  skillState: number;
  /** Bonus of the left option: a fraction. */
  l_value: number;
  /** Bonus of the right option. */
  r_value: number;
  /** A partner's skill is on offer. */
  linkSkillId?: number;
  linkSkillState?: number;
}

/** What the choice panel and the duel marks show. Chances are fractions. */
export interface PanelInfo {
  panelType: PanelType;
  attPanel: SidePanel;
  defPanel: SidePanel;
  shootValue: number;
  /** What the markers take off the shot. */
  defValue: number;
  keeperValue: number;
  /** The lowest strength that is shown. */
  minValue: number;
  shootProb: number;
  defProb: number;
  /** How many markers weaken the shot. */
  defNum: number;
  /** "kick=20&kicke=0.05": `kick` and `resist` add to the strength, `kicke` to the chance. */
  shootEffect: string;
}

/** A duel between the player on the ball and his markers. What is absent counts as 0. */
export interface Duel {
  /** What he deals to the first marker. */
  attDam?: number;
  /** What he takes from the first marker, the second, and one who helps. */
  defDam?: number;
  def2Dam?: number;
  assitorDam?: number;
  /** He has lost the ball. */
  attDead?: Flag;
}

/** A shot on goal. */
export interface ShootRecord {
  /** One of `ShotCode`; 7, 11, 12 and 17 are saves, too. */
  result: number;
  /** What the keeper takes. */
  shootDam: number;
  recoverInfo?: Recovery | Recovery[];
  panelInfo?: PanelInfo;
  /** "kick=30": what the shooter's option has added. */
  attOptEffect?: string;
}

/** What may follow a pass; a pass across the pitch lifts it to its frame. */
export interface PassSequel {
  /** The player who intercepts. */
  intercept?: number;
  skillResult?: { result: number; dam?: number; shensuResult?: number };
  shoot?: ShootRecord;
  /** In a frame its pass; in a pass the next one of the same attack. */
  pass?: PassRecord;
  panelInfo?: PanelInfo;
}

/** A pass. Its duel is the receiver's, after the ball has come. */
export interface PassRecord extends Duel, PassSequel {
  passType?: PassType;
  toPlayer?: number;
  succ?: Flag;
}

/** What lies on a player in a round. */
export interface BuffEntry {
  key: Buff;
}

/** A player as a round finds him. */
export interface PlayerEntry {
  id: number;
  hp: number;
  maxHP: number;
  lineInfo?: LineInfo;
  /** Who marks him. A marker belongs to one attacker. */
  resists?: number[];
  /** He keeps exactly these. */
  buff?: BuffEntry[];
  /** The first of these is stunned. */
  xuanyun?: number[];
}

/** What helps a whole side. */
export interface TeamBuff {
  pic: string;
  ratio: number;
}

/** The skills that act in a frame. Flows take out what they have played. */
export interface FrameSkills {
  /** Active, combination, partner and skin skills. */
  skills: SkillEntry[];
  numSkills: SkillEntry[];
  coachSkills: SkillEntry[];
  equipSkills: SkillEntry[];
  videoSkills: SkillEntry[];
}

/** One piece of a match: the opening of a round, its passes and duels, or its shot. */
export interface Frame extends FrameSkills, Duel, PassSequel {
  matchId: MatchId;
  /** The number that it was asked for with. */
  frameNum: number;
  /** The server has revised the list of rounds. */
  matchTurns?: { turns: TurnEntry[] };

  // The opening of a round
  attSide?: AttSide;
  ballOwner?: number;
  attPlayers?: PlayerEntry[];
  defPlayers?: PlayerEntry[];
  /** Substitutions that nobody has asked for. */
  autoChangeInfo?: LineUps;
  hostBuffList?: TeamBuff[];
  guestBuffList?: TeamBuff[];
  /** In a shoot-out: who stands in the goal. */
  keeper?: number;

  // A pass that has become a shot
  toPlayer?: number;
  passType?: PassType;

  // A shot
  attOpt?: Choice;
  defOpt?: Choice;
  /** 1: the shoot-out is decided. */
  spotOver?: number;

  // Set pieces
  kickId?: number;
  /** The wall, in its order. */
  renqiangIds?: number[];
  /** The attackers in the box, with their markers. */
  attacks?: { id: number; resists?: number[] }[];
  attPanel?: SidePanel;
  defPanel?: SidePanel;
  /** 1 past the wall, 2 blocked. */
  freeKickResult?: number;
  cornerKickId?: number;
}

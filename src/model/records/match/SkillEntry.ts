import type { BattleLine } from '../../../names/match/BattleConst';
import type { Flag, Recovery } from './Frame';
import type { MemberRecord } from './MemberRecord';

/** A shot after a save, and what the keeper takes from it. */
export interface Rebound {
  shootId: number;
  dam: number;
}

/**
 * A skill that acts in a frame. Active, number, combination and partner skills are named by `skillId`, among the skills of
 * the player; equipment, video, skin and coach skills by `action`. All further fields belong to single skills.
 */
export interface SkillEntry {
  /** The player, or the coach. */
  id: number;
  skillId?: number;
  action?: string;
  name?: string;
  pic?: string;
  intro?: string;
  /** "key=value&key=value". */
  effect?: string;

  // Whom it concerns
  targetId?: number;
  defId?: number;
  toId?: number;
  ballOwner?: number;
  attMiddleId?: number;
  /** The attacker whom the holder runs to mark. */
  defPlayer?: number;
  /** Who takes the penalty that it has won. */
  spotKickId?: number;

  // What it does
  dam?: number;
  skillDam?: number;
  guishaoDam?: number;
  /** Whether its blow has brought the player on the ball down. */
  attDead?: Flag;
  resist?: number;
  /** Changes of the chance to hit, as fractions. */
  kicke?: number;
  reducePassDamValue?: number;
  /** What a curled shot takes over into its strength. */
  transfer?: { kick: number };
  recoverHp?: number;
  recoverHP?: number;
  recoverInfo?: Recovery[];
  recoverList?: Recovery[];
  recoverKeeperHp?: number;
  /** What each marker takes. */
  attDams?: { id: number; dam: number }[];
  /** What a transformation costs its holder. */
  yuanShenDam?: number;
  clonePlayer?: MemberRecord;
  /** `result` is 1 when the last rebound scores, else 2. */
  busheInfo?: { result: number; bushe1: Rebound; bushe2?: Rebound };
  triggerIntercept?: Flag;
  /** Each a player and the cards that he has now. */
  yellowCard?: [id: number, cards: number][];
  result?: number;
  /** An appeal: 1 granted, 0 turned down. */
  shensuResult?: number;

  // What the client notes on it
  played?: boolean;
  isGaokong?: boolean;
  skillName?: string;
  /** A throw-in: the thrower's line, and whether the ball has left at the upper side. */
  line?: BattleLine;
  isUpField?: boolean;
}

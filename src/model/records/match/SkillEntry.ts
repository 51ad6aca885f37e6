import type { BattleLine } from '../../../names/BattleConst';
import type { Flag, Recovery } from './Frame';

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
  /** Who takes the penalty that it has won. */
  spotKickId?: number;

  // What it does
  dam?: number;
  skillDam?: number;
  guishaoDam?: number;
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

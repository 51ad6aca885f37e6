/** How strong a skill is. Chances are added as they stand; the other parts are shares of the holder's stamina. */
export interface SkillEffect {
  /** Strength of a shot with the foot, and of one out of the air. */
  kick?: number;
  resist?: number;
  /** Added to the chance that the shot is on target. */
  kicke?: number;
  /** Taken off that chance. */
  weaken?: number;
  /** Taken off the strength of a shot. */
  keep?: number;
  /** Stamina that somebody gets back. */
  hp?: number;
  /** What an opponent loses. */
  dam?: number;
  /** The share of a duel's damage that the player on the ball is spared. */
  guard?: number;
}

/**
 * `lines` are the positions that can use it, a digit each. Each "{}" of `intro` takes the next part of the effect; where
 * that is a share of stamina, the words say so.
 */
export type SkillRow = [name: string, lines: string, icon: string, effect: SkillEffect, intro: string];

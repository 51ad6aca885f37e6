import type { PointData } from '../../engine/pixi';
import { Anim } from '../../names/match/Anim';
import { Directional } from '../../names/match/BattleConst';
import type { BaseSkill } from '../skills/BaseSkill';

/** An argument that callers may leave out, also in the middle of the list. */
export type Maybe<T> = T | null | undefined;
/** What is done at the end of a motion, if anything. */
export type Action = Maybe<() => void>;

const NOWHERE: PointData = { x: 0, y: 0 };

/**
 * Carries the arguments of an order to the state that it begins. Every order writes all the fields that its state reads,
 * and the state reads them as it is entered. Targets are columns (x) and rows (y); times are seconds of match time.
 */
export class ActorBlackBoard {
  idleAnim: string = Anim.idle;

  // A player's run. `moveDetailPos`, in pixels, takes the place of the target.
  moveTargetX = 0;
  moveTargetY = 0;
  moveDetailPos?: PointData;
  moveDuration = 0;
  moveAnim: Maybe<string>;
  moveLoop: Maybe<boolean>;
  moveEndActon: Action;
  moveChangeScale = false;

  // His kick
  shootAnim = '';
  shootLoop = false;
  shootSequence = '';
  shootAction: Action;

  // His skill
  skillAnim: Maybe<string>;
  skillAnimLoop: Maybe<boolean>;
  skill: Maybe<BaseSkill>;
  skillSequence = '';
  skillEndAnim: Maybe<string>;
  skillEndAction: Action;

  // The ball, kicked
  shoottedTargetX = 0;
  shoottedTargetY = 0;
  shoottedDuration = 0;
  shoottedPower = 0;
  shooteedDir = Directional.right;
  shoottedEndAction: Action;
  /** It starts where it is, not at its owner's foot. */
  ballDontSetPosition: Maybe<boolean>;

  // Kicked with a bend: offsets from its start
  bezier_x1 = 0;
  bezier_x2 = 0;
  bezier_y1 = 0;
  bezier_y2 = 0;

  // Its height on the way, in pixels
  ballFlyRiseTime: Maybe<number>;
  ballFlyRiseY: Maybe<number>;
  ballFlyFallTime: Maybe<number>;
  ballFlyFallY: Maybe<number>;

  // Rolling on from where it is
  ballMoveTargetX = 0;
  ballMoveTargetY = 0;
  ballMoveEndPos = NOWHERE;
  ballMoveDuration = 0;
  ballMovePower = 0;
  ballMoveDir = Directional.right;
  ballMoveEndAction: Action;

  // On a curve between two points
  ballCurveStartPos = NOWHERE;
  ballCurveEndPos = NOWHERE;
  ballCurveCP: Maybe<PointData>;
  /** Without a control point: how far above the end, halfway along, it lies. */
  ballCurveCPY = 0;
  ballCurveDuration = 0;
  ballCurveEndFunction: Action;

  /** Forgets the orders of a round. */
  reset(): void {
    Object.assign(this, new ActorBlackBoard());
  }
}

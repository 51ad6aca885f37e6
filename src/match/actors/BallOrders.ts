import type { PointData } from '../../engine/pixi';
import { BattleTeam, Directional, FSMState } from '../../names/match/BattleConst';
import { BattleUtils } from '../rules/BattleUtils';
import type { Action, Maybe } from './ActorBlackBoard';
import type { FootBallActor } from './FootBallActor';
import type { PlayerActor } from './PlayerActor';

/** The ball's height on its way, in pixels: up to `riseY`, then down to `fallY`. Either part may be left out. */
export type Arc = [riseTime?: Maybe<number>, riseY?: Maybe<number>, fallTime?: Maybe<number>, fallY?: Maybe<number>];

/** How a pass goes. `dx` columns are added to its target, in the direction of the kicker's attack. */
type Pass = [power: number, duration: number, dx: number, onEnd?: Action, dontSetPosition?: Maybe<boolean>];

/** How far before the receiver a throw-in lands. */
const THROW_AHEAD = 30;

/** The ways in which flows move the ball. `power` is its spin in degrees a second; targets are columns and rows. */
export class BallOrders {
  constructor(private readonly ball: FootBallActor) {}

  /** From its owner's foot, unless `dontSetPosition`. */
  readonly shootted = (
    power: number,
    duration: number,
    dir: Directional,
    targetX: number,
    targetY: number,
    onEnd?: Action,
    ...[riseTime, riseY, fallTime, fallY, dontSetPosition]: [...Arc, dontSetPosition?: Maybe<boolean>]
  ): void => {
    this.ball.blackBoard.shoottedPower = power;
    this.ball.blackBoard.ballDontSetPosition = dontSetPosition;
    this.setArc(riseTime, riseY, fallTime, fallY);
    this.kick(FSMState.shootted, duration, dir, targetX, targetY, onEnd);
  };

  readonly shootPass = (
    passer: PlayerActor,
    receiver: PlayerActor,
    ...[power, duration, dx, onEnd, stay]: Pass
  ): void => {
    const dir = passer.team === BattleTeam.right ? Directional.left : Directional.right;
    const column = receiver.getLogicX() + dx * passer.forward;
    this.shootted(power, duration, dir, column, receiver.getLogicY(), onEnd, null, null, null, null, stay);
  };

  readonly shootForward = (kicker: PlayerActor, ...pass: Pass): void => this.shootPass(kicker, kicker, ...pass);

  /** From its owner's foot, with a bend. */
  readonly bezierMove = (
    x1: number,
    x2: number,
    y1: number,
    y2: number,
    targetX: number,
    targetY: number,
    dir: Directional,
    duration: number,
    onEnd?: Action,
  ): void => {
    const { blackBoard } = this.ball;
    blackBoard.bezier_x1 = x1;
    blackBoard.bezier_x2 = x2;
    blackBoard.bezier_y1 = y1;
    blackBoard.bezier_y2 = y2;
    this.kick(FSMState.ball_bezier, duration, dir, targetX, targetY, onEnd);
  };

  /** On from where it is. A ball that a player holds has to be taken from him first. */
  readonly ballMove = (
    power: number,
    duration: number,
    dir: Directional,
    targetX: number,
    targetY: number,
    onEnd?: Action,
    ...arc: Arc
  ): void => {
    this.ball.blackBoard.ballMoveTargetX = targetX;
    this.ball.blackBoard.ballMoveTargetY = targetY;
    this.roll(FSMState.ball_move, power, duration, dir, onEnd, arc);
  };

  /** The same to a point in pixels. */
  readonly ballMoveWorldPos = (
    power: number,
    duration: number,
    dir: Directional,
    { x, y }: PointData,
    onEnd?: Action,
    ...arc: Arc
  ): void => {
    this.ball.blackBoard.ballMoveEndPos = { x, y };
    this.roll(FSMState.ball_move_worldpos, power, duration, dir, onEnd, arc);
  };

  /** Between two points in pixels. */
  readonly curve = (
    startPos: PointData,
    endPos: PointData,
    duration: number,
    controlY: number,
    onEnd?: Action,
    controlPoint?: Maybe<PointData>,
  ): void => {
    const { blackBoard } = this.ball;
    blackBoard.ballCurveStartPos = { x: startPos.x, y: startPos.y };
    blackBoard.ballCurveEndPos = { x: endPos.x, y: endPos.y };
    blackBoard.ballCurveDuration = duration;
    blackBoard.ballCurveCPY = controlY;
    blackBoard.ballCurveEndFunction = onEnd;
    blackBoard.ballCurveCP = controlPoint;
    this.ball.changeState(FSMState.ball_curve);
  };

  readonly throw = (
    power: number,
    duration: number,
    thrower: PlayerActor,
    receiver: PlayerActor,
    startHeight: number,
    endHeight: number,
    onEnd?: Action,
    extraX = 0,
  ): void => {
    const dir = thrower.node.x > receiver.node.x ? Directional.right : Directional.left;
    const column = receiver.getLogicX() + ((THROW_AHEAD + extraX) * receiver.forward) / BattleUtils.node_width;
    this.ball.flyCom.set(startHeight);
    this.ballMove(power, duration, dir, column, receiver.getLogicY(), onEnd, null, null, duration, endHeight);
  };

  private kick(state: FSMState, duration: number, dir: Directional, x: number, y: number, onEnd: Action): void {
    const { blackBoard } = this.ball;
    blackBoard.shoottedDuration = duration;
    blackBoard.shooteedDir = dir;
    blackBoard.shoottedTargetX = x;
    blackBoard.shoottedTargetY = y;
    blackBoard.shoottedEndAction = onEnd;
    this.ball.changeState(state);
  }

  private roll(state: FSMState, power: number, duration: number, dir: Directional, onEnd: Action, arc: Arc): void {
    const { blackBoard } = this.ball;
    blackBoard.ballMovePower = power;
    blackBoard.ballMoveDuration = duration;
    blackBoard.ballMoveDir = dir;
    blackBoard.ballMoveEndAction = onEnd;
    this.setArc(...arc);
    this.ball.changeState(state);
  }

  private setArc(...arc: Arc): void {
    const { blackBoard } = this.ball;
    [blackBoard.ballFlyRiseTime, blackBoard.ballFlyRiseY, blackBoard.ballFlyFallTime, blackBoard.ballFlyFallY] = arc;
  }
}

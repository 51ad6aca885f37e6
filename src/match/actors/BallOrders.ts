import { BattleTeam, Directional, FSMState } from '../../names/match/BattleConst';
import { BattleUtils } from '../rules/BattleUtils';
import type { FootBallActor } from './FootBallActor';
import type { Action, Bend, Bow, Kick, Order, Pass, Roll } from './orders';
import type { PlayerActor } from './PlayerActor';
import { BallBezierMoveState } from './states/BallBezierMoveState';
import { BallCurveMoveState } from './states/BallCurveMoveState';
import { BallMoveState } from './states/BallMoveState';
import { BallMoveWorldPosState } from './states/BallMoveWorldPosState';
import { BallShottedState } from './states/BallShottedState';

/** How far before the receiver a throw-in lands. */
const THROW_AHEAD = 30;

/** The ways in which flows move the ball. `then` comes when it has arrived. */
export class BallOrders {
  constructor(private readonly ball: FootBallActor) {}

  /** From its owner's foot, unless it is played from where it is. */
  readonly shootted = (kick: Kick, then?: Action): Order =>
    this.ball.changeState(FSMState.shootted, new BallShottedState(this.ball, kick, then));

  readonly shootPass = (passer: PlayerActor, receiver: PlayerActor, { ahead, ...pass }: Pass, then?: Action): Order => {
    const dir = passer.team === BattleTeam.right ? Directional.left : Directional.right;
    const column = receiver.getLogicX() + ahead * passer.forward;
    return this.shootted({ ...pass, dir, to: [column, receiver.getLogicY()] }, then);
  };

  readonly shootForward = (kicker: PlayerActor, pass: Pass, then?: Action): Order =>
    this.shootPass(kicker, kicker, pass, then);

  /** From its owner's foot, with a bend. */
  readonly bezierMove = (bend: Bend, then?: Action): Order =>
    this.ball.changeState(FSMState.ball_bezier, new BallBezierMoveState(this.ball, bend, then));

  /** On from where it is. A ball that a player holds has to be taken from him first. */
  readonly ballMove = (kick: Kick, then?: Action): Order => {
    const to = BattleUtils.converLogicPos2WorldPos(kick.to[1], kick.to[0]);
    return this.ball.changeState(FSMState.ball_move, new BallMoveState(this.ball, { ...kick, to }, then));
  };

  /** The same to a point in pixels. */
  readonly ballMoveWorldPos = (roll: Roll, then?: Action): Order => {
    const { x, y } = roll.to;
    const state = new BallMoveWorldPosState(this.ball, { ...roll, to: { x, y } }, then);
    return this.ball.changeState(FSMState.ball_move_worldpos, state);
  };

  readonly curve = ({ from, to, ...bow }: Bow, then?: Action): Order => {
    const ends = { from: { x: from.x, y: from.y }, to: { x: to.x, y: to.y } };
    return this.ball.changeState(FSMState.ball_curve, new BallCurveMoveState(this.ball, { ...ends, ...bow }, then));
  };

  /** From the thrower's hands, at a height, to a height before his receiver. */
  readonly throw = (
    thrower: PlayerActor,
    receiver: PlayerActor,
    { seconds, from, to }: { seconds: number; from: number; to: number },
    then?: Action,
  ): Order => {
    const dir = thrower.node.x > receiver.node.x ? Directional.right : Directional.left;
    const column = receiver.getLogicX() + (THROW_AHEAD * receiver.forward) / BattleUtils.node_width;
    this.ball.flyCom.set(from);
    return this.ballMove({ seconds, dir, to: [column, receiver.getLogicY()], arc: [null, null, seconds, to] }, then);
  };
}

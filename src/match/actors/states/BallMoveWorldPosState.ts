import { BallMoveState } from './BallMoveState';

/** The ball goes on to a point in pixels. */
export class BallMoveWorldPosState extends BallMoveState {}

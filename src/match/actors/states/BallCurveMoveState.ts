import { Tool } from '../../../core/util/Tool';
import { CurvedFlight } from './CurvedFlight';

/** The ball flies on a bow between two points. */
export class BallCurveMoveState extends CurvedFlight {
  override enter(): void {
    const ball = this.actor;
    const order = ball.blackBoard;
    const { ballCurveStartPos: start, ballCurveEndPos: end } = order;
    const control = order.ballCurveCP ?? { x: (start.x + end.x) / 2, y: end.y + order.ballCurveCPY };
    const place = { x: 0, y: 0 };
    const onUpdate = (ratio: number) => {
      Tool.curve(ratio, start, control, end, place);
      ball.setPosition(place);
    };
    ball.resetParent2();
    this.fly(order.ballCurveDuration, { onUpdate }, order.ballCurveEndFunction);
  }
}

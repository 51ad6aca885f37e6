import { directionOf } from '../../turns/sides';
import { SkillFlow } from '../SkillFlow';
import { cellOf } from '../shared/kicks';

/** A back's skill against a forward: around his duel, or, when the shot's frame brings it, under a high ball. */
export abstract class BoxSkillFlow extends SkillFlow {
  protected get isGaokong(): boolean {
    return this.frame !== this.board.passEvent;
  }

  /** The high ball that nobody goes for comes down where the back stands. */
  protected dropBall(): void {
    const { ball, carrier, holder } = this;
    ball.resetParent2();
    ball.ballMove({ to: cellOf(holder), seconds: 0.6, dir: directionOf(carrier), arc: [0, 135, 0.5, 0] });
  }
}

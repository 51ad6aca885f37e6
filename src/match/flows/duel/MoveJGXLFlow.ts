import { Anim } from '../../../names/match/Anim';
import { BaseFlow } from '../BaseFlow';
import { cellOf } from '../shared/kicks';

/** He runs so many columns, and no nearer to either goal than these. */
const RUN = { columns: 5, seconds: 1.5, least: 7, most: 33 };

/** A forward whom nobody marks runs at the goal. The picture then holds for the choice. */
export class MoveJGXLFlow extends BaseFlow {
  protected onPlay(): void {
    const shooter = this.board.ballOwner!;
    const [x, y] = cellOf(shooter);
    const column = shooter.forward > 0 ? Math.min(x + RUN.columns, RUN.most) : Math.max(x - RUN.columns, RUN.least);
    this.board.shootter = shooter;
    shooter.move(column, y, { seconds: RUN.seconds, anim: Anim.move1 }, () => {
      this.battle.field.pause();
      this.finish();
    });
  }
}

/*
 * Plays a lofted pass between forwards, once checkIntercept has found no interception. The
 * receiver and his markers move while the passer kicks, and the ball then flies to a cell beside
 * the receiver. A heading defender or another flow may take over during the flight; otherwise the
 * landing leads to a new choice.
 */
import { Anim } from '../../../names/match/Anim';
import { NumberSkill } from '../../../names/match/skills';
import { BattleUtils } from '../../rules/BattleUtils';
import { directionOf } from '../../turns/sides';
import { type Cell, cellOf, Kick } from '../shared/kicks';
import { headClear } from '../shared/steals';
import { SquarePassFlow } from './SquarePassFlow';

/** A forward lifts the ball across to another, and the choice comes anew. */
export class Line4GaokongHorizontalPassFlow extends SquarePassFlow {
  protected onPlay(): void {
    this.checkIntercept(() => this.playInternal());
  }

  /** The cell so many columns before the receiver, and rows towards the passer. */
  private beside(columns: number, rows: number): Cell {
    const { passer, receiver } = this;
    const [x, y] = cellOf(receiver);
    // With forward 1 and a receiver at [30, 8] whose node lies higher in y than the passer's,
    // beside(0.3, 1) gives [30.3, 7].
    return [x + columns * passer.forward, receiver.node.y > passer.node.y ? y - rows : y + rows];
  }

  private playInternal(): void {
    const { receiver: getter } = this;
    // Worked out before the receiver moves, because beside reads his current cell. The ball comes
    // down one row nearer the passer than the spot he runs to.
    const landing = this.beside(0.3, 1);
    getter.move(...this.beside(0.3, 0), { seconds: 0.7, anim: Anim.move1 });
    for (const marker of getter.resists)
      marker.moveForward(0.3, { seconds: 0.7, anim: Anim.move1 }, () => {
        marker.lookAt(getter);
        marker.idle(Anim.defend3);
        marker.playDefend4(0);
      });
    this.passer.shoot(Anim.short_pass1, Kick.short, () => this.lift(landing));
  }

  private lift([column, row]: Cell): void {
    const { board, receiver: getter } = this;
    const isHeaded = this.checkTQJW();
    // Takes the row first, unlike a Cell. TTZDFlow reads this position to choose its airborne
    // branch, so it is stored before line4HorizontalPass runs.
    board.gaokongBallPos = BattleUtils.converLogicPos2WorldPos(row, column);
    const isTaken = this.line4HorizontalPass(getter, board.currEvent);
    const land = () => {
      board.ballOwner = getter;
      if (!isHeaded && !isTaken) this.toChoice();
    };
    this.ball.shootted(
      { to: [column, row], seconds: 0.6, dir: directionOf(this.passer), arc: [0, 20, 0.8, 100] },
      land,
    );
  }

  /** Lets a defender head the ball away, if the frame says so. */
  private checkTQJW(): boolean {
    const entry = this.getNumberSkillData(NumberSkill.tqjw, this.frame.numSkills);
    // A missing entry fails this test too, as undefined never equals the receiver's id.
    if (entry?.ballOwner !== this.receiver.data.id) return false;
    const defender = this.actorOf(entry);
    this.cutIn(defender, () => headClear(this, defender, this.beside(0.4, 1.1), 0.65));
    return true;
  }
}

import type { Frame } from '../../../model/records/match/Frame';
import { isGoal, shootResultOf } from '../../turns/shotResults';
import { BaseStep } from '../BaseStep';

/** A play that interrupts the round. The pitch is set for it behind a cover. */
export abstract class SetPieceStep extends BaseStep {
  /** For those that the server opens like a round of their own: its opening, then the frame that places the players. */
  protected fetchSetPiece(onFrames: (opening: Frame, update: Frame) => void): void {
    this.board.addRound();
    this.fetchOpening(opening => {
      this.board.addFrameNum();
      this.fetch(update => onFrames(opening, update));
    });
  }

  protected behindCover(arrange: () => void, onGone: () => void): void {
    const { view } = this.battle;
    view.showInterlude(() => {
      view.qte.close();
      arrange();
    }, onGone);
  }

  /** Sends the choice for a penalty or a free kick, and counts its goal. */
  protected fetchKick(onFrame: (frame: Frame) => void): void {
    const { board } = this;
    this.fetchShot(frame => {
      board.shoot_result = shootResultOf(frame.shoot?.result);
      if (board.ballOwner && isGoal(board.shoot_result)) board.addGoal(board.ballOwner.team);
      // A tip or a cut-in may have left the match standing.
      this.battle.resume();
      onFrame(frame);
    });
  }

  protected readonly endKick = this.whileCurrent(() => {
    this.board.shootResult = undefined;
    this.turn.endAttack('frame');
  });
}

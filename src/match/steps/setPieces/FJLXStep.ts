import { AttSide } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { LinkSkill } from '../../../names/match/skills';
import { SetPieceStep } from './SetPieceStep';

/** The long ball as it comes down in the right half, and the keeper who has come out for it. */
const LONG_BALL = { x: 180, height: 300, angle: -20 };
const KEEPER = { x: 443, y: -22 };

/** The counter-attack that a partner's long ball starts. */
export class FJLXStep extends SetPieceStep {
  protected onExcute(): void {
    const { board } = this;
    this.fetchSetPiece((opening, update) => {
      board.data_round = opening;
      board.data_update = update;
      board.reviseTurns(update);
      board.attSide = board.attSide === AttSide.left ? AttSide.right : AttSide.left;
      this.behindCover(
        () => this.arrange(),
        () => this.battle.workflow.playLinkSkillFlow(LinkSkill.fjlx_counter),
      );
    });
  }

  private arrange(): void {
    const { field, view } = this.battle;
    const { ball, leftGoalKeeper, rightGoalKeeper } = field;
    const side = this.board.attSide === AttSide.left ? 1 : -1;
    field.changeRound();
    view.camera.resume();
    for (const player of [...field.left.values(), ...field.right.values()]) player.outScreen();
    leftGoalKeeper?.initPosition();
    rightGoalKeeper?.initPosition();
    (side > 0 ? rightGoalKeeper : leftGoalKeeper)?.setPosition({ x: side * KEEPER.x, y: KEEPER.y });
    ball.setPosition({ x: side * LONG_BALL.x, y: 0 });
    ball.playEffect(Effect.ball_fjlx, { angle: side * LONG_BALL.angle });
    ball.setBallPos({ x: 0, y: LONG_BALL.height });
  }
}

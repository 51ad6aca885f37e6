/*
 * Finishes a counter-attack with one long ball at the goal. onPlay takes the side's values from
 * SIDES and the outcome from the current event, then starts keeper and ball together; the ball's
 * landing leads to end, which resets the round's state on the board and closes the attack.
 */
import { MusicRes } from '../../../names/MusicRes';
import { Anim } from '../../../names/match/Anim';
import { AttSide, BattleTeam, Directional, RoundType } from '../../../names/match/BattleConst';
import { ShotCode } from '../../../names/match/battle';
import { BaseFlow } from '../BaseFlow';

/** What differs with the side that attacks. */
const SIDES = {
  [AttSide.left]: { team: BattleTeam.left, keeperX: 700, column: 51, spin: Directional.left },
  [AttSide.right]: { team: BattleTeam.right, keeperX: -700, column: -10, spin: Directional.right },
};
const GOAL = { row: 7, height: 0 };
const MISS = { row: 9, height: 150 };

/** A partner's long ball comes down on a goal that the keeper runs back to. It ends the attack. */
export class FJLXCounterFlow extends BaseFlow {
  protected onPlay(): void {
    const { board, battle } = this;
    const { field } = battle;
    const { team, keeperX, column, spin } = SIDES[board.attSide];
    // The goal under attack is the one opposite the attacking team.
    const [keeper, door] =
      team === BattleTeam.left ? [field.rightGoalKeeper, field.rightDoor] : [field.leftGoalKeeper, field.leftDoor];
    // A missing event or shot counts as a miss.
    const scores = board.currEvent?.shoot?.result === ShotCode.openGoal;
    const { row, height } = scores ? GOAL : MISS;
    const land = () => {
      battle.view.battleInfo.updateView();
      keeper.idle(scores ? Anim.lose : Anim.idle);
      this.end();
    };
    // The keeper is back after 0.9 seconds, just before the ball lands at 1.
    keeper.moveDetailPos({ x: keeperX, y: -22 }, { seconds: 0.9, anim: Anim.break_through });
    this.ball.shootted({ to: [column, row], seconds: 1, dir: spin, arc: [0, 0, 1, height], fromHere: true }, land);
    if (!scores) return;
    // The score changes now, but the display is updated only when the ball lands.
    board.addGoal(team);
    this.wait(0.9, () => {
      door.play(Anim.door_fire, false);
      this.sound(MusicRes.MatchGoal);
    });
  }

  private end(): void {
    const { board } = this;
    board.round_type = RoundType.none;
    board.ksfj_round = false;
    this.wait(0.5, () => {
      board.shootResult = undefined;
      this.endAttack('frame');
    });
  }
}

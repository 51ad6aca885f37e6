/*
 * Plays a pass that is lost to offside: the defender's back line steps up, the receiver runs on,
 * the ball is kicked towards him, and after one second the referee is called. It works on the
 * ball, board and waits of the flow that calls it and does not finish that flow itself.
 */
import { Anim } from '../../../names/match/Anim';
import { BattleLine, BattleTeam, PassType, RefereeType } from '../../../names/match/BattleConst';
import { directionOf } from '../../turns/sides';
import type { AnyFlow } from '../BaseFlow';
import { cellOf } from '../shared/kicks';
import { passKick } from '../shared/passKick';
import type { Steal } from '../shared/steals';

/** Columns by which the back line steps up. */
const STEP_UP = 6;

/** The defender's whole line steps up, and the pass finds its man offside. The referee ends the attack. */
export function playHCZHG(flow: AnyFlow, { passer, receiver, defender }: Steal): void {
  const { ball, board } = flow;
  const { left_line, right_line } = flow.battle.field;
  // The line is picked by the defender's team. If it has no backs the list is empty, and the pass
  // and the referee's call go on without them.
  for (const back of (defender.team === BattleTeam.left ? left_line : right_line).get(BattleLine.back) ?? []) {
    const [column, row] = cellOf(back);
    back.move(column + STEP_UP * back.forward, row, { seconds: 1, anim: Anim.break_through }, () =>
      back.idle(Anim.idle),
    );
  }

  const [x, y] = cellOf(receiver);
  const [dir, forward] = [directionOf(receiver), receiver.forward];
  // The ball is aimed further on than the receiver runs: from column 20 with `forward` at 1, he
  // goes to 21 and the ball to 21.6.
  const lead = x + 1.6 * forward;
  const receive = () => {
    receiver.getBall(ball);
    board.shootter = receiver;
  };
  receiver.move(x + forward, y, { seconds: 1, anim: Anim.move1 }, () => receiver.idle(Anim.idle));
  // Only the ground pass ends with the receiver getting the ball and becoming the shooter; the
  // high ball has no landing callback. The referee's call does not wait for either.
  if (board.passType === PassType.floor)
    passKick(flow, passer, Anim.short_pass1, () => ball.shootted({ to: [lead, y], seconds: 0.6, dir }, receive));
  else
    passKick(flow, passer, Anim.shoot, () =>
      ball.shootted({ to: [lead, y], seconds: 0.8, dir, arc: [0.4, 100, 0.4, 0] }),
    );
  flow.wait(1, () => flow.callReferee(RefereeType.yuewei));
}

import { Anim } from '../../../names/match/Anim';
import { BallEffectType } from '../../../names/match/BattleConst';
import type { Kick } from '../../actors/orders';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BattleUtils } from '../../rules/BattleUtils';
import { directionOf } from '../../turns/sides';
import type { AnyFlow } from '../BaseFlow';
import { type Cell, cellOf } from './kicks';
import { passKick } from './passKick';
import { sendToBall } from './sendToBall';

/** A pass, and the defender who gets to it first. */
export interface Steal {
  passer: PlayerActor;
  receiver: PlayerActor;
  defender: PlayerActor;
}

/** The ball is a plain ball again, and the camera does not follow it out of the play. */
function strip({ ball, battle }: AnyFlow): void {
  ball.endEffect(BallEffectType.front);
  ball.endEffect(BallEffectType.back);
  ball.show();
  battle.view.camera.pause();
}

const clear = (flow: AnyFlow, kick: Kick) =>
  flow.endsWith(
    flow.ball.ballMove(kick, () => flow.endAttack('frame')),
    'frame',
  );

/** A ground pass is cut out and hoofed away. It ends the attack. */
export function playJZYP(flow: AnyFlow, { passer, receiver, defender }: Steal): void {
  const [x, y] = cellOf(receiver);
  const dir = directionOf(receiver);
  receiver.move(x + receiver.forward, y, { seconds: 1, anim: Anim.move1 }, () => receiver.idle(Anim.idle));
  sendToBall(flow, defender, BattleUtils.converLogicPos2WorldPos(y, x), 0.9, () => {
    defender.playAnim(Anim.loot, false);
    strip(flow);
    flow.wait(0.5, () => flow.tips.handleNumber6());
    clear(flow, { to: [x, y + 2], seconds: 1, dir, arc: [1.2, 1000] });
  });
  passKick(flow, passer, Anim.short_pass1, () => flow.ball.shootted({ to: [x, y], seconds: 0.5, dir }));
}

/** A defender runs to where a high ball comes down, and heads it back up the pitch. It ends the attack. */
export function headClear(flow: AnyFlow, defender: PlayerActor, [x, y]: Cell, seconds: number): void {
  const head = () => {
    strip(flow);
    flow.wait(0.4, () => flow.tips.handleNumber5());
    const column = x + 10 * defender.forward;
    clear(flow, { to: [column, y + 2], seconds: 0.8, dir: directionOf(defender), arc: [0.8, 120] });
  };
  sendToBall(flow, defender, BattleUtils.converLogicPos2WorldPos(y, x), seconds, () => {
    defender.playAnim(Anim.jump_heading_defend, false);
    flow.wait(0.1, head);
  });
}

/** A high pass to the shooter is headed clear. */
export function playTQJW(flow: AnyFlow, { passer, receiver, defender }: Steal): void {
  const [x, y] = cellOf(receiver);
  const dir = directionOf(receiver);
  receiver.move(x + 1.3 * receiver.forward, y, { seconds: 1, anim: Anim.move1 }, () => receiver.idle(Anim.idle));
  headClear(flow, defender, [x, y], 0.83);
  passKick(flow, passer, Anim.shoot, () =>
    flow.ball.shootted({ to: [x, y], seconds: 0.5, dir, arc: [0.3, 120, 0.2, 60] }),
  );
}

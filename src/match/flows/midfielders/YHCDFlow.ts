/*
 * Plays a high pass that ends among the receiver's markers and makes him the ball's owner and next
 * shooter. playSkill sends the receiver, his markers and the ball off on separate timers towards
 * one landing cell; the ball's arrival alone leads on to goOff, which floors the markers and
 * finishes the flow.
 */
import { Anim } from '../../../names/match/Anim';
import { BallEffectType } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import type { Arc } from '../../actors/orders';
import type { PlayerActor } from '../../actors/PlayerActor';
import { BattleUtils } from '../../rules/BattleUtils';
import { directionOf } from '../../turns/sides';
import { SkillFlow } from '../SkillFlow';
import { floorMarkers } from '../shared/blows';
import { cellOf } from '../shared/kicks';
import { beside } from '../shared/places';

const LOB = { after: 1.35, seconds: 1.2, height: 200 };
const LOFT: Arc = [0.7, 220, 0.3, 120];

/** A high ball goes off like a firecracker among the receiver's markers. */
export class YHCDFlow extends SkillFlow {
  protected readonly code = Skill.yhcd;

  protected playSkill(): void {
    const { carrier: passer, ball, board } = this;
    // The board must already name the receiver, as there is no fallback.
    const getter = board.pass_to_actor!;
    const [x, row] = cellOf(getter);
    // The ball comes down one column ahead of him: from column 20 with a forward of 1, that is 21.
    const column = x + passer.forward;
    // This call takes the row first, while cells and moves take the column first.
    const landing = BattleUtils.converLogicPos2WorldPos(row, column);
    passer.stopMove();
    passer.playAnim(Anim.skill_xingshi, false);
    passer.lookAt(getter);
    getter.move(column, row, { seconds: 2, anim: Anim.move1 });
    for (const [slot, marker] of getter.resists.entries())
      marker.moveDetailPos(
        BattleUtils.getDefPos(landing, slot, board.attSide),
        { seconds: 1.2, anim: Anim.move1 },
        () => {
          marker.lookAt(getter);
          marker.idle(Anim.defend3);
          marker.playDefend4(0);
        },
      );
    // Leaving at 1.35 seconds and flying for 1.2, the ball lands at 2.55, after the markers (1.2)
    // and the receiver (2) are in place.
    this.wait(LOB.after, () => {
      ball.playEffect(Effect.skill_yhcd, { anim: 'idle1' });
      ball.flyCom.set(LOB.height);
      ball.shootted({ to: [column, row], seconds: LOB.seconds, dir: directionOf(passer), arc: LOFT }, () =>
        this.goOff(getter),
      );
    });
  }

  private goOff(getter: PlayerActor): void {
    const { ball, board } = this;
    this.playEffect(Effect.skill_yhcd, 1, { at: beside(ball, 0, 100), anim: 'idle2', loop: true, scale: 1.5 });
    ball.endEffect(BallEffectType.front);
    ball.show();
    floorMarkers(getter);
    // The board changes hands only after the burst has been seen, just before the flow finishes.
    this.wait(0.6, () => {
      board.ballOwner = getter;
      board.shootter = getter;
      this.finish();
    });
  }
}

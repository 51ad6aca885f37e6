/*
 * Plays the pass from the skill's own view up to the choice that follows. The passer and the frame
 * come from the board, the receiving forward is looked up, and the pass type picks a high or a
 * ground ball. Both ways put his markers out of play with the controlled buff, make him ball owner
 * and shooter through handTo, and end in choose. After a high ball the buff is lifted again here;
 * after a ground ball it is left on.
 */
import type { Frame } from '../../../model/records/match/Frame';
import { Anim } from '../../../names/match/Anim';
import { BattleLine, Buff, PassType } from '../../../names/match/BattleConst';
import type { Arc } from '../../actors/orders';
import type { PlayerActor } from '../../actors/PlayerActor';
import { notePanel } from '../../turns/duels';
import { directionOf, keeperFacing } from '../../turns/sides';
import { BaseFlow } from '../BaseFlow';
import { cellOf, Kick } from '../shared/kicks';

const HIGH_BALL = 1.2;
const LOFT: Arc = [0.8, 170, 0.2, 150];
/** How the forward goes for a ball on the ground. */
const SPRINT = { columns: 3, run: { seconds: 0.75, anim: Anim.break_through } };

/** A midfielder's surprise pass, which leaves the forward's markers on the ground. The choice follows. */
export class CQBY2Flow extends BaseFlow {
  private passer!: PlayerActor;
  private frame!: Frame;

  protected onPlay(): void {
    const { board } = this;
    this.passer = board.ballOwner!;
    this.frame = board.currEvent!;
    this.battle.view.showCQNumberSkill(this.passer, () => {
      board.doorKeeper = keeperFacing(this.passer);
      if (this.frame.passType === PassType.overHead) this.pass_overHead(this.findGetter());
      else this.pass_floor(this.findGetter());
    });
  }

  /** The first forward along the passes. */
  private findGetter(): PlayerActor {
    const { field } = this.battle;
    // The walk begins at the frame's nested pass, so the frame's own `toPlayer` is not tested for
    // being a forward. He is the fallback when no later receiver is one, and the passer stands in
    // if he is not on the field either.
    for (let { pass } = this.frame; pass; pass = pass.pass) {
      const receiver = field.getActor(pass.toPlayer);
      if (receiver?.data.line === BattleLine.foward) return receiver;
    }
    return field.getActor(this.frame.toPlayer) ?? this.passer;
  }

  private pass_overHead(getter: PlayerActor): void {
    const { passer } = this;
    const [x, row] = cellOf(getter);
    // With `forward` at 1, a forward in column 20 runs to 22.5. He and the ball share the target
    // and the 1.2 seconds, but the ball leaves 0.3 seconds later, so he is there before it.
    const column = x + 2.5 * passer.forward;
    const land = () => {
      this.handTo(getter);
      this.choose();
    };
    passer.playAnim(Anim.shoot, false);
    getter.move(column, row, { seconds: HIGH_BALL, anim: Anim.break_through });
    passer.lookAt(getter);
    for (const marker of getter.resists) this.knockBack(marker);
    this.wait(0.3, () =>
      this.ball.shootted({ to: [column, row], seconds: HIGH_BALL, dir: directionOf(passer), arc: LOFT }, land),
    );
  }

  private knockBack(marker: PlayerActor): void {
    // The fall lasts as long as the ball's flight. The buff comes off first and the way back is
    // ordered 0.03 seconds later; the marker then regains 1.5 of his 2 columns in 3 seconds.
    marker.moveForward(2, { seconds: HIGH_BALL, anim: Anim.fall_down1 }, () => {
      marker.removeBuff(Buff.controlled);
      this.wait(0.03, () => marker.moveBack(1.5, { seconds: 3, anim: Anim.break_through }));
    });
    // Only now: who is held takes no orders.
    marker.addBuff(Buff.controlled);
  }

  private pass_floor(getter: PlayerActor): void {
    const { passer, ball } = this;
    for (const runner of [getter, ...getter.resists]) runner.moveForward(SPRINT.columns, SPRINT.run);
    passer.shoot(Anim.short_pass1, Kick.normal, () => {
      passer.idle(Anim.idle);
      this.handTo(getter);
      ball.shootPass(passer, getter, { seconds: 0.4, ahead: 1.6, fromHere: true }, () => getter.getBall(ball));
    });
    // Counted from the start of the run, not from the kick. The markers run for 0.75 seconds and
    // go down at 0.8, so the run is over before they fall and are held.
    this.wait(0.8, () => {
      for (const marker of getter.resists) {
        marker.playFallDown();
        marker.addBuff(Buff.controlled);
      }
      this.choose();
    });
  }

  private handTo(getter: PlayerActor): void {
    this.board.ballOwner = getter;
    this.board.shootter = getter;
  }

  private choose(): void {
    const { passEvent } = this.board;
    // The panel is noted only if the board's pass event leads to no further pass; the choice opens
    // in either case.
    if (passEvent && !passEvent.pass) notePanel(this.battle, passEvent);
    this.toChoice();
  }
}

import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { HoldingBuff } from './HoldingBuff';

/** Pixels towards the head of one who has fallen on his back, and above it. */
const STARS = { behind: 55, y: 30 };

/** He lies there and sees stars, for as long as the server says. */
export class BuffXuanyun extends HoldingBuff {
  protected override onInit(): void {
    super.onInit();
    const place = { x: -STARS.behind * this.actor.forward, y: STARS.y };
    this.fall(() => this.getEffect(Effect.skill_mzz, 'idle2', place, 0.7));
  }

  protected override onChangeRound(): void {
    this.fall();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    // The round that no longer lists it has begun with him on the ground.
    if (this.actor.anim.curAnim === Anim.fall_down2) this.actor.idle(Anim.idle);
  }

  private fall(then?: () => void): void {
    this.battle.task.delayTask(() => {
      if (!this.isOn) return;
      this.actor.idle(Anim.fall_down2);
      then?.();
    }, 0.1);
  }
}

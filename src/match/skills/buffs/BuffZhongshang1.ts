import { Effect } from '../../../names/match/Effect';
import { BaseBuff } from '../BaseBuff';

const OVER_HEAD = { x: 0, y: 120 };

/** He is badly hurt, in this round and the next. */
export class BuffZhongshang1 extends BaseBuff {
  protected roundsLeft = 2;

  protected override onInit(): void {
    this.getEffect(Effect.skill_xfdtt, 'idle', OVER_HEAD);
  }

  protected override onChangeRound(): void {
    if (--this.roundsLeft === 0) this.removeSelf();
  }
}

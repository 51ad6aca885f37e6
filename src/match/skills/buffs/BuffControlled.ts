import { HoldingBuff } from './HoldingBuff';

/** He stays where he is until the round is over. */
export class BuffControlled extends HoldingBuff {
  protected override onChangeRound(): void {
    this.removeSelf();
  }
}

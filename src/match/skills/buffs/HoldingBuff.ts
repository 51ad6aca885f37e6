import { PlayerState } from '../../../names/match/BattleConst';
import { BaseBuff } from '../BaseBuff';

/** A buff under which a player takes no orders. He is free when the last of its kind has gone. */
export abstract class HoldingBuff extends BaseBuff {
  protected override onInit(): void {
    this.actor.setPlayerState(PlayerState.controlled);
  }

  protected override onDestroy(): void {
    const { actor } = this;
    if (!actor.buffList.some(buff => buff instanceof HoldingBuff)) actor.setPlayerState(PlayerState.none);
  }
}

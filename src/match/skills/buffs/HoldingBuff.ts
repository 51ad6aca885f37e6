import { PlayerState } from '../../../names/match/BattleConst';
import { BaseBuff } from '../BaseBuff';

/** A buff under which a player takes no orders. He is free when the last of its kind has gone. */
export abstract class HoldingBuff extends BaseBuff {
  override readonly holds = true;

  protected override onInit(): void {
    this.actor.setPlayerState(PlayerState.controlled);
  }

  protected override onDestroy(): void {
    this.actor.letGo();
  }
}

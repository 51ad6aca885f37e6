import type { Status } from '../../../names/match/BattleConst';
import { BaseBuff } from '../BaseBuff';

/** A buff that shows as an icon beside the player. */
export abstract class IconBuff extends BaseBuff {
  protected abstract readonly icon: Status;

  protected override onInit(): void {
    this.actor.status.add(this.icon);
  }

  protected override onDestroy(): void {
    this.actor.status.remove(this.icon);
  }
}

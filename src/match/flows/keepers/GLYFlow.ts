import { Anim } from '../../../names/match/Anim';
import { PassType, PlayerState } from '../../../names/match/BattleConst';
import { KeeperFlow } from './KeeperFlow';

const FALL_BACK = 0.5;
const ROAR = 1;

/** The keeper calls the shooter's markers back, and they roar together. Under a high ball they are there already. */
export class GLYFlow extends KeeperFlow {
  protected onPlay(): void {
    const { keeper, shooter } = this;
    const markers = shooter.resists.filter(({ state }) => state !== PlayerState.controlled);
    const roar = () => {
      for (const player of [keeper, ...markers]) player.playAnim(Anim.skill_gly, false);
      this.wait(ROAR, () => this.finish());
    };
    if (this.board.passType === PassType.overHead) return roar();
    for (const marker of markers) {
      const slot = shooter.resists.indexOf(marker);
      marker.lookAt(keeper);
      marker.moveTargetDefPos(shooter, slot, 1, { seconds: 0.48, anim: Anim.break_through }, () =>
        marker.lookAt(shooter),
      );
    }
    this.wait(FALL_BACK, roar);
  }
}

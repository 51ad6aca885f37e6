import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { KeeperFlow } from './KeeperFlow';

/** How a keeper in the dragon's costume gathers his strength. */
export class LSSHSFJMS extends KeeperFlow {
  protected onPlay(): void {
    const { keeper } = this;
    keeper.playAnim(Anim.skill_lsshs_fjms, false);
    this.atKeeper(Effect.skill_lsshs_fjms, 'idle1', effect =>
      this.wait(2, () => {
        keeper.playAnim(Anim.idle, true);
        effect.release();
        this.finish();
      }),
    );
  }
}

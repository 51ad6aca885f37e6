import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { KeeperFlow } from './KeeperFlow';

const DANCE = 1.7;

/** A dancer takes the keeper's place, and the shooter has eyes for nothing else. */
export class BSTNLFlow extends KeeperFlow {
  protected onPlay(): void {
    const { keeper } = this;
    this.atKeeper(Effect.skill_voridudi, 'idle', effect => effect.releaseAfter(DANCE + 0.5));
    keeper.hideBody();
    this.shooter.idle(Anim.skill_sys);
    this.wait(DANCE, () => {
      keeper.showBody();
      this.finish();
    });
  }
}

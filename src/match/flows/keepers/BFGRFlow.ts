import { Anim } from '../../../names/match/Anim';
import { Effect, EffectAnim } from '../../../names/match/Effect';
import { KeeperFlow } from './KeeperFlow';

const SPELL = 3.3;

/** The keeper calls up a frost around his goal. */
export class BFGRFlow extends KeeperFlow {
  protected onPlay(): void {
    this.keeper.playAnim(Anim.skill_bfgr, false);
    this.atKeeper(Effect.skill_bfgr, EffectAnim.bfgr_back, effect => {
      this.battle.addChildByPath(effect.node, 'bg');
      effect.releaseAfter(SPELL);
    });
    this.atKeeper(Effect.skill_bfgr, EffectAnim.bfgr_front, effect => effect.releaseAfter(SPELL));
    this.wait(SPELL, () => this.finish());
  }
}

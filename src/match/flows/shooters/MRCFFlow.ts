import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { Costume, Skill } from '../../../names/match/skills';
import { floorMarkers } from '../shared/blows';
import { HeldEffect } from '../shared/HeldEffect';
import { ShooterFlow } from './ShooterFlow';

/** The beast that he charges as, and how far behind him it stands. */
const USUAL = { key: Effect.skill_mrcf, behind: 0, size: 1 };
const ENLARGED = { key: Effect.skill_mrcf2, behind: 100, size: 1.25 };

/** The shooter charges through his markers. His shot follows. */
export class MRCFFlow extends ShooterFlow {
  protected readonly code = Skill.mrcf;

  protected playSkill(): void {
    const { holder: shooter } = this;
    const { key, behind, size } = shooter.data.avatar === Costume.mrcf ? ENLARGED : USUAL;
    HeldEffect.take(this, key, 'idle2', false, effect => {
      effect.node.parent = shooter.node;
      effect.node.setPosition(-behind * shooter.forward, 15);
      effect.node.setScale(size * shooter.forward, size);
      this.wait(0.15, () => this.charge(effect));
      this.wait(0.3, () => floorMarkers(shooter));
    });
  }

  private charge(effect: HeldEffect): void {
    effect.play('idle1', true);
    this.holder.moveForward(1, { seconds: 0.3, anim: Anim.break_through }, () => {
      effect.play('idle3');
      effect.releaseAfter(0.5);
      this.finish();
    });
  }
}

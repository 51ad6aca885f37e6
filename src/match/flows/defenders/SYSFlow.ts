import { Anim } from '../../../names/match/Anim';
import { Effect } from '../../../names/match/Effect';
import { Skill } from '../../../names/match/skills';
import { beside } from '../shared/places';
import { BoxSkillFlow } from './BoxSkillFlow';

const SIZE = 0.85;
const SPELL = 1;

/** A back turns the shooter's head. */
export class SYSFlow extends BoxSkillFlow {
  protected readonly code = Skill.sys;

  protected playSkill(): void {
    const { carrier } = this;
    const { forward } = this.holder;
    this.banner(this.skillData, () => {
      const at = beside(carrier, -100 * forward, 0);
      this.playEffect(Effect.skill_sys, SPELL, { at, anim: 'idle', scale: { x: SIZE * forward, y: SIZE } });
      carrier.idle(Anim.skill_sys);
      this.wait(SPELL, () => this.finish());
    });
  }
}

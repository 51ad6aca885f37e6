import { VSkillCommon } from './VSkillCommon';

/** The keeper starts a counter-attack from his catch. */
export class VSkillSPQFJ extends VSkillCommon {
  protected override act(): void {
    this.battle.workflow.playSPQFJ();
  }
}

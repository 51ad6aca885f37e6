import type { Frame } from '../../../model/records/match/Frame';
import { SkillFlow } from '../SkillFlow';

/** A skill that the shooter has chosen at the panel. */
export abstract class ShooterFlow extends SkillFlow {
  protected override get frames(): (Frame | undefined)[] {
    return [this.board.shootResult];
  }
}

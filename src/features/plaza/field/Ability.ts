import type { Node } from '../../../engine/scene/Node';
import type { Building } from './Building';
import type { SharedField } from './SharedField';

/** What a building does when the user comes near it (`PreTrigger`) or steps into it (`Trigger`). */
export class Ability<Field extends SharedField = SharedField> {
  /** The building's node. */
  protected readonly node: Node;

  constructor(
    protected readonly field: Field,
    protected readonly building: Building,
  ) {
    this.node = building.node;
  }

  init(): void {}

  excuteTrigger(): void {}

  excuteLeaveTrigger(): void {}

  excutePreTrigger(): void {}

  excuteLeavePreTrigger(): void {}

  /** At every logic step. */
  update(_dt: number): void {}
}

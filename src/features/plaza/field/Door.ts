import { Ability } from './Ability';
import type { SharedField } from './SharedField';

/** A place at which something opens for the user, who stops there. */
export abstract class Door<Field extends SharedField = SharedField> extends Ability<Field> {
  protected abstract enter(): void;

  override excuteTrigger(): void {
    this.field.joystick.letGo();
    this.enter();
  }
}

import { gcore } from '../../../core/gcore';
import { setShown } from '../../../core/view/widgets';
import { User } from '../../../model/User';
import type { FuncId } from '../../../names/FuncId';
import { Ability } from '../field/Ability';
import type { UnionField } from '../street/UnionField';

/** A door into a function. While that is closed, it wears a sign and says when it opens. */
export abstract class GatedDoor extends Ability<UnionField> {
  protected abstract readonly func: FuncId;

  protected abstract enter(): void;

  override init(): void {
    setShown(this.node.find('sprite_close'), !this.isOpen);
  }

  override excuteTrigger(): void {
    if (this.isOpen) this.enter();
    else gcore.uiMgr.toast(this.openIntro);
  }

  protected get isOpen(): boolean {
    return User.Instance.isFuncOpen(this.func);
  }

  protected get openIntro(): string {
    return User.Instance.getFuncData(this.func)?.openIntro ?? '';
  }
}

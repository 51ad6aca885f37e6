import { gcore } from '../../../core/gcore';
import { setShown } from '../../../core/view/widgets';
import { User } from '../../../model/User';
import type { FuncId } from '../../../names/FuncId';
import { Door } from '../field/Door';
import type { UnionField } from '../street/UnionField';

/** A door into a function. While that is closed, it wears a sign and says when it opens. */
export abstract class GatedDoor extends Door<UnionField> {
  protected abstract readonly func: FuncId;

  override init(): void {
    setShown(this.node.find('sprite_close'), !this.isOpen);
  }

  override excuteTrigger(): void {
    if (this.isOpen) super.excuteTrigger();
    else gcore.uiMgr.toast(this.openIntro);
  }

  protected get isOpen(): boolean {
    return User.Instance.isFuncOpen(this.func);
  }

  protected get openIntro(): string {
    return User.Instance.getFuncData(this.func)?.openIntro ?? '';
  }
}

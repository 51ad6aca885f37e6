import type { ModalRequest } from '../../services/ModalRequest';
import { BaseView } from '../BaseView';

/** What the view that watches running requests is told. */
export class BaseModal extends BaseView {
  onEnter(_info: ModalRequest): void {}

  onExit(_requestId: number): void {}

  reset(): void {}

  /** Whether another request may be sent now. */
  canEnter(): boolean {
    return true;
  }
}

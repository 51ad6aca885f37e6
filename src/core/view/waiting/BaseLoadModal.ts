import { BaseView } from '../BaseView';

/** What the view that covers loading screens is told: the prefab path of each, before and after. */
export class BaseLoadModal extends BaseView {
  onEnter(_key: string): void {}

  onExit(_key: string): void {}

  reset(): void {}
}

import { BaseView } from './BaseView';

/** A view that another one has opened and holds. */
export class BaseSubView extends BaseView {
  parent?: BaseView;

  setParent(view: BaseView): void {
    this.parent = view;
  }

  override close(): void {
    if (this.markClose) return;
    super.close();
    if (!this.parent) return;
    this.node.parent = null;
    this.parent.onSubViewClose(this);
  }
}

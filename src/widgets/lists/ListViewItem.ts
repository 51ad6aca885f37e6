import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

/** Base of cells that know which item they show. */
export class ListViewItem extends Component {
  itemId = 0;

  initData(id: number, data: unknown): void {
    this.itemId = id;
    this.init(id, data);
  }

  /** For subclasses. */
  protected init(_id: number, _data: unknown): void {}
}

registerComponent('ListViewItem', ListViewItem);

import { registerComponent } from '../../engine/scene/registry';
import { TableView3Item } from './TableView3Item';

/** The cell of a table with cells of several kinds. */
export class DynamicTableViewItem extends TableView3Item {
  /** A cell serves only entries of the type that it was made for. */
  type = '';
}

registerComponent('DynamicTableViewItem', DynamicTableViewItem);

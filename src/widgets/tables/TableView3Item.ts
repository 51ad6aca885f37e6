import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

/** Marks a table's cell with the entry that it shows. */
export class TableView3Item extends Component {
  /** -1 while the cell waits for its next entry. */
  index = -1;
}

registerComponent('TableView3Item', TableView3Item);

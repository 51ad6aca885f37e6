import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

/**
 * Prefabs of cells may name it. It has nothing to do: the renderer draws the parts of many cells in one call without an
 * order of their own.
 */
export class TableItemSorting2d extends Component {
  isLabelSortTop = false;
}

registerComponent('TableItemSorting2d', TableItemSorting2d);

import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

/** By which the town stacks the nodes of a layer: those with a higher number are drawn over the others. */
export class SortIndex extends Component {
  index = 1;
}

registerComponent('SortIndex', SortIndex);

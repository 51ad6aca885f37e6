import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

/** On the root of a prefab that a `LoopList` shows. Each such prefab derives its own. */
export class ShowNode extends Component {
  initShow(_entry: unknown): void {}
}

registerComponent('ShowNode', ShowNode);

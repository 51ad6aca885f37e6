import type { TouchEvent } from '../input/TouchEvent';
import { Component } from '../scene/Component';
import { registerComponent } from '../scene/registry';

/** While it is enabled, no touch on its node reaches what lies beneath or the node's parents. */
export class InputBlocker extends Component {
  override onEnable(): void {
    const block = (touch: TouchEvent) => {
      touch.stopped = true;
    };
    this.node.on('touchStart', block, this);
    this.node.on('touchMove', block, this);
    this.node.on('touchEnd', block, this);
  }

  override onDisable(): void {
    this.node.offOwner(this);
  }
}

registerComponent('InputBlocker', InputBlocker);

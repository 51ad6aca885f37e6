import { Emitter } from '../scene/Emitter';
import type { Node } from '../scene/Node';
import { registerComponent } from '../scene/registry';
import { Button } from './Button';
import { ToggleGroup } from './ToggleGroup';

/** A button that is on or off. Below a node with a `ToggleGroup`, checking one switches the others off. */
export class Toggle extends Button {
  /** The player has switched it. Setting `checked` in code fires nothing. */
  readonly events = new Emitter<{ changed: [checked: boolean] }>();

  private _checked = false;
  private _mark: Node | null = null;

  get checked(): boolean {
    return this._checked;
  }

  set checked(value: boolean) {
    this._checked = value;
    if (this._mark) this._mark.active = value;
    if (value) for (const other of this.others()) if (other.checked) other.checked = false;
  }

  /** Shown while checked. */
  get mark(): Node | null {
    return this._mark;
  }

  set mark(value: Node | null) {
    this._mark = value;
    if (value) value.active = this._checked;
  }

  clicked(): void {
    const group = this.group();
    if (this._checked && group && !group.allowNone) return;
    const before = this.others().filter(other => other.checked);
    this.checked = !this._checked;
    // Everything is set before anybody hears of it.
    for (const other of before) if (!other.checked) other.events.emit('changed', false);
    this.events.emit('changed', this._checked);
    group?.events.emit('changed', this._checked ? this : null);
  }

  private group(): ToggleGroup | undefined {
    return this.node.parent?.get(ToggleGroup);
  }

  private others(): Toggle[] {
    if (!this.group()) return [];
    const toggles = this.node.parent!.children.map(child => child.get(Toggle));
    return toggles.filter(toggle => toggle !== undefined && toggle !== this) as Toggle[];
  }
}

registerComponent('Toggle', Toggle);

import { Component } from '../scene/Component';
import { Emitter } from '../scene/Emitter';
import { registerComponent } from '../scene/registry';
import type { Toggle } from './Toggle';

/** On the parent of toggles: at most one of them is checked. */
export class ToggleGroup extends Component {
  /** Whether a tap may switch off the checked one. */
  allowNone = false;
  /** The player has chosen: the toggle that is checked now, or null. */
  readonly events = new Emitter<{ changed: [chosen: Toggle | null] }>();
}

registerComponent('ToggleGroup', ToggleGroup);

import { type ClickButton, joinClicks } from '../input/clicks';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { registerComponent } from '../scene/registry';
import { PressScale } from './PressScale';

/**
 * Shows that its node is pressed and decides whether it may be. Handlers are given with `onClick`. A button that is not
 * `interactable` swallows its touches; one that is not `enabled` takes none, and what lies beneath gets them.
 */
export class Button extends Component implements ClickButton {
  interactable = true;
  press: 'scale' | 'none' = 'scale';
  /** What grows under the finger: the node itself when null. */
  pressTarget: Node | null = null;

  private scale: PressScale | null = null;
  private joined = false;

  override get enabled(): boolean {
    return super.enabled;
  }

  override set enabled(value: boolean) {
    super.enabled = value;
    if (this.joined) joinClicks(this.node, this);
  }

  override onLoad(): void {
    this.joined = true;
    joinClicks(this.node, this);
  }

  override onDisable(): void {
    this.scale?.reset();
  }

  override onDestroy(): void {
    if (this.joined) joinClicks(this.node, null);
  }

  showPressed(pressed: boolean): void {
    if (this.press === 'none' && !this.scale) return;
    const node = this.pressTarget ?? this.node;
    if (this.scale?.node !== node) {
      this.scale?.reset();
      this.scale = new PressScale(node);
    }
    this.scale.show(pressed);
  }
}

registerComponent('Button', Button);

import { guarded } from '../errors';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import type { NodeDrawing } from './batch/NodeView';
import type { Part } from './batch/Part';

const waiting = new Set<Drawing>();

/**
 * Makes up to date what is drawn of the changed components in the scene. Called before each frame is drawn. What stands in a
 * hidden world waits until that is seen.
 */
export function redrawChanged(isSeen: (node: Node) => boolean = () => true): void {
  const changed = [...waiting].filter(drawing => isSeen(drawing.node));
  for (const drawing of changed) {
    waiting.delete(drawing);
    guarded(`drawing of ${drawing.registeredName}`, () => drawing.refreshParts());
  }
}

/** Base of the components that draw on their node. The drawing is made only when it is about to be seen. */
export abstract class Drawing extends Component implements NodeDrawing {
  parts: readonly Part[] = [];
  private changed = true;

  /** Sets `parts` and all that is in them. */
  protected abstract redraw(): void;

  get visible(): boolean {
    return this.enabled;
  }

  /** To be called after each change of what is seen. */
  protected invalidate(): void {
    if (this.changed) return;
    this.changed = true;
    if (this.enabled && this.node.activeInHierarchy) waiting.add(this);
  }

  refreshParts(): void {
    this.changed = false;
    this.redraw();
    this.node.view.repaint();
  }

  nodeResized(): void {
    this.invalidate();
  }

  override attachTo(node: Node): void {
    super.attachTo(node);
    node.view.addDrawing(this);
  }

  override onEnable(): void {
    // Outside of the scene nobody has told it that what it shows was released.
    if (this.changed || this.parts.some(part => part.texture.destroyed)) waiting.add(this);
    this.node.view.restructure();
  }

  override onDisable(): void {
    waiting.delete(this);
    this.node.view.restructure();
  }

  override onDestroy(): void {
    this.node.view.removeDrawing(this);
  }
}

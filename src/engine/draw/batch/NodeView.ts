import { Container, type InstructionSet, type Renderer, type RenderLayer } from '../../pixi';
import type { Part } from './Part';

/** What a component draws on its own node, under the node's children. */
export interface NodeDrawing {
  readonly visible: boolean;
  readonly parts: readonly Part[];
  /** The node's size or anchor has changed. */
  nodeResized(): void;
}

export const NODE_PIPE = 'node';

/**
 * The container of a node. It draws the node's pictures and texts itself, so that most nodes need no second container,
 * and their colours stay away from the children.
 */
export class NodeView extends Container {
  /** Names the pipe that draws it; empty while the node draws nothing itself. */
  override renderPipeId = '';
  drawings: NodeDrawing[] | null = null;
  /** The parts that stand in the batch, in their order. */
  placed: Part[] = [];

  addDrawing(drawing: NodeDrawing): void {
    this.drawings ??= [];
    this.drawings.push(drawing);
    this.renderPipeId = NODE_PIPE;
    this.restructure();
  }

  removeDrawing(drawing: NodeDrawing): void {
    const at = this.drawings?.indexOf(drawing) ?? -1;
    if (at < 0) return;
    this.drawings!.splice(at, 1);
    this.restructure();
  }

  nodeResized(): void {
    if (this.drawings) for (const drawing of this.drawings) drawing.nodeResized();
  }

  /** What is drawn has changed: parts come, go, or are shown and hidden. */
  restructure(): void {
    const group = this.renderGroup ?? this.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }

  /** Parts look different. The renderer finds out by itself when they need new places in the batch. */
  repaint(): void {
    if (this.didViewUpdate) return;
    this.didViewUpdate = true;
    (this.renderGroup ?? this.parentRenderGroup)?.onChildViewUpdate(this);
  }

  /** The library's own way would take the transform with it, which late callbacks of the game still read and write. */
  override destroy(): void {
    this.renderGroup?.destroy();
    this.renderGroup = null!;
  }

  override collectRenderablesSimple(set: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    if (this.drawings) {
      renderer.renderPipes[NODE_PIPE].addRenderable(this, set);
      this.didViewUpdate = false;
    }
    for (const child of this.children) child.collectRenderables(set, renderer, layer);
  }
}

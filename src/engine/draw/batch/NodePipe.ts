import { ExtensionType, type InstructionSet, type Renderer, type RenderPipe } from '../../pixi';
import { NODE_PIPE, type NodeView } from './NodeView';
import type { Part } from './Part';

declare global {
  namespace PixiMixins {
    interface RendererPipes {
      [NODE_PIPE]: NodePipe;
    }
  }
}

/** Puts the parts of nodes into the renderer's shared batch and keeps them up to date there. */
export class NodePipe implements RenderPipe<NodeView> {
  static extension = { type: [ExtensionType.WebGLPipes, ExtensionType.WebGPUPipes], name: NODE_PIPE };

  constructor(private readonly renderer: Renderer) {}

  addRenderable(view: NodeView, set: InstructionSet): void {
    view.placed = [];
    eachVisiblePart(view, part => {
      view.placed.push(part);
      part.placed();
      this.renderer.renderPipes.batch.addToBatch(part, set);
    });
  }

  /** Called for each node that moves, a thousand times a frame. */
  updateRenderable(view: NodeView): void {
    for (const part of view.placed) if (!part.texture.destroyed) part._batcher.updateElement(part);
  }

  /** True when the batch has to be made anew. */
  validateRenderable(view: NodeView): boolean {
    if (view.globalDisplayStatus < 7) return false;
    let count = 0;
    let fits = true;
    eachVisiblePart(view, part => {
      fits &&= part === view.placed[count++] && part.fits && part._batcher.checkAndUpdateTexture(part, part.texture);
    });
    return !fits || count !== view.placed.length;
  }

  destroy(): void {}
}

/** Pictures that were released are passed over. */
function eachVisiblePart(view: NodeView, visit: (part: Part) => void): void {
  for (const drawing of view.drawings!) {
    if (!drawing.visible) continue;
    for (const part of drawing.parts) if (!part.texture.destroyed) visit(part);
  }
}

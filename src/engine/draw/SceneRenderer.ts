import { Container, ExtensionType, extensions, Matrix, RenderTexture, type WebGLRenderer } from '../pixi';
import { director } from '../scene/Director';
import type { Node } from '../scene/Node';
import { screen } from '../scene/Screen';
import { MultTexturesBatcher } from './batch/MultTexturesBatcher';
import { NodePipe } from './batch/NodePipe';
import { MULT_TEXTURES } from './batch/TextureSlots';
import { type View, visibleWorlds, worldOf } from './cameras';
import { redrawChanged } from './Drawing';
import type { Photo, PhotoArea } from './photos';
import { texturesWereReleased } from './sprite/textures';
import { glyphAtlas } from './text/GlyphAtlas';
import { glyphUploader } from './text/GlyphPage';

// A renderer takes the pipes, batchers and uploaders that are known when it starts.
extensions.add(NodePipe, { type: ExtensionType.Batcher, name: MULT_TEXTURES, ref: MultTexturesBatcher }, glyphUploader);

/** Draws the scene: each visible world through its camera, from the lowest order to the highest. */
export class SceneRenderer {
  private readonly transform = new Matrix();
  private readonly nothing = new Container();

  constructor(private readonly renderer: WebGLRenderer) {}

  draw(): void {
    if (glyphAtlas.renew()) director.scene.walk(node => node.view.nodeResized());
    const seen = visibleWorlds();
    const worlds = new Set<Node | null>(seen.map(({ world }) => world));
    redrawChanged(node => worlds.has(worldOf(node)));
    glyphAtlas.upload();
    // Hidden worlds, too: they come back.
    if (texturesWereReleased()) for (const world of director.scene.children) world.view.restructure();
    if (!seen.length) this.renderer.render(this.nothing);
    seen.forEach(({ world, view }, at) => {
      world.view.updateLocalTransform();
      const transform = viewMatrix(view, this.transform).append(world.view.localTransform);
      this.renderer.render({ container: world.view, transform, clear: at === 0 });
    });
  }

  /** Draws the worlds of a view into a texture of the area's size, and reads that. */
  photograph(view: View, { x, y, width, height }: PhotoArea): Photo {
    const worlds = director.scene.children.filter(world => world.active && world.layer & view.mask);
    const target = RenderTexture.create({ width, height, resolution: 1 });
    redrawChanged(node => worlds.some(world => world === worldOf(node)));
    glyphAtlas.upload();
    for (const [at, world] of worlds.entries()) {
      world.view.updateLocalTransform();
      const transform = this.transform.set(1, 0, 0, -1, -x, y + height).append(world.view.localTransform);
      this.renderer.render({ container: world.view, transform, target, clear: at === 0 });
    }
    const pixels = new Uint8ClampedArray(this.renderer.texture.getPixels(target).pixels);
    target.destroy(true);
    return { width, height, pixels };
  }
}

/** From a world, y upwards, to the canvas in CSS pixels, y downwards. This is where everything is flipped, once. */
function viewMatrix(view: View, matrix: Matrix): Matrix {
  const { center, zoom } = view;
  const scale = zoom * screen.scale;
  const { width, height } = screen.window;
  return matrix.set(scale, 0, 0, -scale, width / 2 - center.x * scale, height / 2 + center.y * scale);
}

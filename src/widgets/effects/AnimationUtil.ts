import type { ResLoader } from '../../core/assets/ResLoader';
import type { Picture } from '../../engine/assets/Picture';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { flipBook } from '../../engine/motion/clip/Clip';
import { ClipPlayer } from '../../engine/motion/clip/ClipPlayer';
import type { Node } from '../../engine/scene/Node';

const CLIP = 'sprite_atlas';

export class AnimationUtil {
  /** Plays the pictures that an atlas lists, in their order and without end, on the node. */
  static createSpriteAtlasAnimation(
    atlas: string,
    module: string,
    perSecond: number,
    node: Node,
    loader: ResLoader,
  ): void {
    loader.loadAsset(
      atlas,
      module,
      'json',
      async list => {
        const paths = list.value as string[];
        const pictures = await Promise.all(paths.map(path => load(loader, path, module, node)));
        if (node.isValid) play(node, pictures, perSecond);
      },
      node,
    );
  }
}

const load = (loader: ResLoader, path: string, module: string, node: Node): Promise<Picture | null> =>
  new Promise(resolve => loader.loadTex2D(path, module, resolve, node, () => resolve(null)));

function play(node: Node, pictures: (Picture | null)[], perSecond: number): void {
  if (!node.get(Sprite)) node.add(Sprite, { sizeFrom: 'picture' });
  const player = node.getOrAdd(ClipPlayer);
  player.addClip(
    flipBook(
      CLIP,
      pictures.filter(picture => picture !== null),
      perSecond,
    ),
  );
  player.play(CLIP);
}

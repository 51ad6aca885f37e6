import { cancelOrder } from '../../core/assets/ResLoader';
import type { BaseNode } from '../../core/view/BaseNode';
import type { MaybeNode } from '../../core/view/widgets';
import type { Picture } from '../../engine/assets/Picture';
import { Sprite } from '../../engine/draw/sprite/Sprite';

/** What sprites showed before a card was filled for the first time. */
const ownPictures = new WeakMap<Sprite, Picture | null>();

/**
 * Changes the picture of a sprite that is always shown. Until the new one is there, and when it can't be had, the sprite
 * shows what its prefab gave it: never the picture of an earlier record.
 */
export function changePicture(
  cards: BaseNode,
  sprite: Sprite | undefined,
  path: string,
  module: string,
  done?: () => void,
): void {
  if (!sprite?.isValid) return;
  if (!ownPictures.has(sprite)) ownPictures.set(sprite, sprite.picture);
  let arrived = false;
  cards.resLoader.loadSpriteFrame(
    path,
    module,
    picture => {
      arrived = true;
      sprite.picture = picture;
      done?.();
    },
    sprite,
  );
  if (!arrived) sprite.picture = ownPictures.get(sprite)!;
}

/** Takes an earlier record's picture away; the prefab's own one comes back. */
export function resetPicture(sprite: Sprite | undefined): void {
  if (!sprite) return;
  cancelOrder(sprite);
  const own = ownPictures.get(sprite);
  if (own !== undefined) sprite.picture = own;
}

/** Hides a part of a card, with a picture that may still be on its way. */
export function hide(node: MaybeNode): void {
  if (!node) return;
  node.active = false;
  const sprite = node.get(Sprite);
  if (sprite) cancelOrder(sprite);
}

/** Shows a part with its picture, or hides it when there is none for the record. */
export function showOrHide(cards: BaseNode, node: MaybeNode, path: string | false | undefined, module: string): void {
  if (path) cards.setSpriteFrame(node, path, module);
  else hide(node);
}

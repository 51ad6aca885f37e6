import { cancelOrder } from '../../core/assets/ResLoader';
import type { BaseNode } from '../../core/view/BaseNode';
import type { MaybeNode } from '../../core/view/widgets';
import type { Picture } from '../../engine/assets/Picture';
import { Sprite } from '../../engine/draw/sprite/Sprite';

interface Filled {
  /** What the sprite showed before a card was filled for the first time. */
  own: Picture | null;
  /** Path of the picture that it shows or waits for. */
  wanted?: string;
}

const filled = new WeakMap<Sprite, Filled>();

/**
 * Changes the picture of a sprite that is always shown. Until the new one is there it is empty: never does it show the
 * picture of an earlier record. When the new one can't be had, the prefab's own one comes back.
 */
export function changePicture(
  cards: BaseNode,
  sprite: Sprite | undefined,
  path: string,
  module: string,
  done?: () => void,
): void {
  if (!sprite?.isValid) return;
  const state = filled.get(sprite) ?? { own: sprite.picture };
  filled.set(sprite, state);
  state.wanted = path;
  let isHere = false;
  const show = (picture: Picture) => {
    isHere = true;
    sprite.picture = picture;
    done?.();
  };
  const fail = () => {
    if (sprite.isValid && state.wanted === path && !sprite.picture) sprite.picture = state.own;
  };
  cards.resLoader.loadSpriteFrame(path, module, show, sprite, fail);
  if (!isHere) sprite.picture = null;
}

/** Takes an earlier record's picture away; the prefab's own one comes back. */
export function resetPicture(sprite: Sprite | undefined): void {
  const state = sprite && filled.get(sprite);
  if (!state) return;
  cancelOrder(sprite);
  state.wanted = undefined;
  sprite.picture = state.own;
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

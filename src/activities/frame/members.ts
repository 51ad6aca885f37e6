import type { BaseView } from '../../core/view/BaseView';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { halfPortrait } from '../../widgets/cards/playerPictures';

/** Shows a player in a `memberSlot` of the kit, or on any node with a portrait. */
export function showPortrait(view: BaseView, node: Node | undefined, pic: string, tint = '#ffffff'): void {
  const portrait = node?.get(Sprite);
  if (!portrait) return;
  portrait.color = tint;
  view.setSpriteFrame(portrait, ...halfPortrait(pic));
}

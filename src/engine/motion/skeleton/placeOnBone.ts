import type { Matrix } from '../../pixi';
import type { Node } from '../../scene/Node';

/** Puts a node, wherever it hangs, at a bone's place and turns it like the bone. Its own scale stays. */
export function placeOnBone(follower: Node, skeleton: Node, bone: Matrix): void {
  const place = skeleton.worldMatrix().append(bone);
  if (follower.parent) place.prepend(follower.parent.worldMatrix().invert());
  follower.setPosition(place.tx, place.ty);
  // On a mirrored figure it leans the other way; it does not stand on its head.
  const side = place.a * place.d < place.b * place.c ? -1 : 1;
  follower.angle = (Math.atan2(side * place.b, side * place.a) * 180) / Math.PI;
}

import type { Matrix } from '../../pixi';
import type { Node } from '../../scene/Node';

/** Puts a node, wherever it hangs, at a bone's place and turns it like the bone. Its own scale stays. */
export function placeOnBone(follower: Node, skeleton: Node, bone: Matrix): void {
  const place = skeleton.worldMatrix().append(bone);
  if (follower.parent) place.prepend(follower.parent.worldMatrix().invert());
  follower.setPosition(place.tx, place.ty);
  follower.angle = (Math.atan2(place.b, place.a) * 180) / Math.PI;
}

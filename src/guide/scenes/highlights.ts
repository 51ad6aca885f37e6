import { guideWidgets } from '../../common/guide/guideWidgets';
import type { FrameValue } from '../../common/guide/lightFrame';
import type { MaybeNode } from '../../core/view/widgets';
import { director } from '../../engine/scene/Director';
import { middleOf } from '../engine/stepParts';
import type { Scene } from './Scene';

/** Seconds that a screen may take to answer a tap, before a lesson goes on without it. */
const PATIENCE = 8;
const LOOK_EVERY = 0.1;

export const find = (path: string): MaybeNode => director.scene.find(path);

export const orPatience = (scene: Scene, event: Promise<void>): Promise<void> =>
  Promise.race([event, scene.delay(PATIENCE)]);

/** Until the player has pressed it; at once where it is missing. */
export function press(scene: Scene, target: MaybeNode, size?: FrameValue): Promise<unknown> {
  const { light } = guideWidgets;
  light.showLight(target, size, target && middleOf(target));
  return scene.wait<unknown>(done => light.insistOn(target, done));
}

/** Nothing when it has not come to show. */
export async function shown(scene: Scene, path: string): Promise<MaybeNode> {
  for (let left = PATIENCE; left > 0 && !find(path)?.activeInHierarchy; left -= LOOK_EVERY)
    await scene.delay(LOOK_EVERY);
  return find(path)?.activeInHierarchy ? find(path) : undefined;
}

import { setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';

/** Fills the bar of a building at which one waits, from 0 to 1. Without a share it is hidden. */
export function showFill(building: Node, share?: number): void {
  setShown(building.find('slider'), share !== undefined);
  building.find('slider/progress')!.get(Sprite)!.fillRange = Math.min(1, share ?? 0);
}

import { isBrazil, isGuideType1 } from './CityConst';
import type { CityView } from './CityView';

/** One of the streets that the town can be. */
export interface Street {
  canvas: string;
  /** Half its width. */
  limit: number;
  /** Where it ends for walkers, on the right. */
  wallX: number;
}

const HOME: Street = { canvas: 'city/prefab_city_canvas', limit: 3497, wallX: 3450 };
const GUIDE_TYPE_1: Street = { ...HOME, canvas: 'city/prefab_city_guidetype1_canvas' };
const BRAZIL: Street = { canvas: 'city/prefab_brazil_canvas', limit: 3897, wallX: 3750 };

export function streetOfPlayer(): Street {
  if (isBrazil()) return BRAZIL;
  return isGuideType1() ? GUIDE_TYPE_1 : HOME;
}

/** Adds what moves behind or before every street: over the canvas's own pictures, and under all that others bring. */
export function addScenery(town: CityView, layer: 'back' | 'front', onReady: () => void): void {
  const index = town.layer(layer).children.length;
  town.spawn(`city/${layer}/prefab_city_${layer}_entity`, layer, undefined, entity => {
    entity.siblingIndex = index;
    onReady();
  });
}

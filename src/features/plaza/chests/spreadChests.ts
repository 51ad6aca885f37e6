import { RandomUtil } from '../../../core/util/RandomUtil';
import type { PointData } from '../../../engine/pixi';
import { tenthsBetween } from '../field/chance';
import type { ChestLot } from '../records';

/** The stretch of the street in which chests lie. */
const BORDER = 3400;
const SLICE = { width: 750, holds: 30 };
/** A chest falls into one of so many slices that are nearest and have room. */
const CHOICE = 3;

/** A chest and where it lies. */
export interface PlacedChest extends PointData {
  type: number;
  cost: number;
}

/** Any height of the street at which a chest may lie. */
export const chestHeight = (): number => tenthsBetween(-20, 200);

const within = (x: number) => Math.max(-BORDER, Math.min(BORDER, x));

/** Stretches as wide as a screen, the nearest first. */
function slicesAround(userX: number) {
  const x = within(userX);
  const centres = [x];
  for (let way = SLICE.width; way <= 2 * BORDER; way += SLICE.width) centres.push(x - way, x + way);
  return centres
    .filter(centre => Math.abs(centre) <= BORDER)
    .map(centre => ({ from: within(centre - SLICE.width / 2), to: within(centre + SLICE.width / 2), boxNum: 0 }));
}

/** Lays chests around the user, the best nearest. Those for which there is no room are left out. */
export function spreadChests(lots: readonly ChestLot[], userX: number): PlacedChest[] {
  let slices = slicesAround(userX);
  const placed: PlacedChest[] = [];
  for (const { type, num, cost } of [...lots].sort((a, b) => b.type - a.type)) {
    for (let left = num; left > 0 && slices.length > 0; left--) {
      const slice = RandomUtil.pick(slices.slice(0, CHOICE));
      placed.push({ type, cost, x: tenthsBetween(slice.from, slice.to), y: chestHeight() });
      if (++slice.boxNum === SLICE.holds) slices = slices.filter(other => other !== slice);
    }
  }
  return placed;
}

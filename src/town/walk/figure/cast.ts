import { CommonPlayerCloth } from '../../../common/avatar/CommonPlayerCloth';
import type { ResLoader } from '../../../core/assets/ResLoader';
import type { Skeleton } from '../../../engine/motion/skeleton/Skeleton';

/** How one of the cast looks. */
export interface ClothRow {
  /** The skeleton's skin, which brings the head. */
  skin: string;
  /** Kind of the body. */
  type: string;
  extraCloth?: readonly string[];
}

const SHORT = 'duanxiu';
/** What all but the plain short cut have a picture for. */
const SHINS = ['youxiaotui', 'zuoxiaotui'];

const keysByBody = {
  [SHORT]: 'user folmet sevtan nubrik hesmar dam1 dam2 bsuser bsfolmet bssevtan bsnubrik',
  changxiu: 'korvel voridudi brolund siyanzai pirwalt laoban jizhe bspirwalt bskorvel',
  duanxiu2: 'qiumi mimei gastow bsgastow',
  duanxiu3: 'tavrel',
};

const rowOf = (key: string, type = SHORT): ClothRow => ({ skin: `tou/${key}`, type });

/** The people of the story, by skin key. Those with "bs" stand in for others in the review edition. */
export const CityPlayerCloth = {
  map: new Map(
    Object.entries(keysByBody).flatMap(([type, keys]) => keys.split(' ').map(key => [key, rowOf(key, type)] as const)),
  ) as ReadonlyMap<string, ClothRow>,
};

/** Gives a skeleton the body, head and clothes of one of the cast; `done` runs when the body is there. */
export function dressAsCast(skeleton: Skeleton, key: string, loader: ResLoader, done?: () => void): void {
  const { skin, type, extraCloth = [] } = CityPlayerCloth.map.get(key) ?? rowOf(key);
  const slots = [...(type === SHORT ? [] : SHINS), ...extraCloth].map(slot => ({ slot, texture: slot }));
  CommonPlayerCloth.dress(skeleton, key, loader, done, { skin, type, slots });
}

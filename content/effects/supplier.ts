import { goalPieces } from '../paint/stadium/goal';
import { encodeJson } from '../source/bundles';
import type { Supplier } from '../source/Supplier';
import { effectDesigns } from './designs';
import { goalDesign } from './designs/goal';
import { skeletonOf } from './scene';

/** The effects and the goals of a match. */
export default {
  kind: 'skeleton',
  list: () => [],
  read(module, path) {
    if (module !== 'battle') return undefined;
    const skin = /^spine\/door(\w+)\/goal$/.exec(path)?.[1];
    if (skin) return encodeJson(skeletonOf(goalDesign(skin), goalPieces));
    const design = effectDesigns.get(/^spine\/effect\/\w+\/(\w+)$/.exec(path)?.[1] ?? '');
    return design && encodeJson(skeletonOf(design));
  },
} satisfies Supplier;

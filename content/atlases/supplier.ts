import { encodeJson } from '../source/bundles';
import type { Supplier } from '../source/Supplier';

const FRAMES = 12;

/** Atlases by module: each lists its pictures in their order. */
const atlases: Record<string, string> = {
  main: 'textures/interlude/footballtexture',
  battle: 'texture/interlude/atlas_interlude',
};

/** Pictures that are shown one after another. */
export default {
  kind: 'json',
  list: module => (atlases[module] ? [atlases[module]] : []),
  read: (module, path) =>
    atlases[module] === path ? encodeJson(Array.from({ length: FRAMES }, (_, i) => `${path}/${i}`)) : undefined,
} satisfies Supplier;

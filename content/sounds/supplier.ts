/*
 * Offers the sounds under the module 'music' alone; the list is copied for each caller.
 */
import type { Supplier } from '../source/Supplier';
import { sound, soundPaths } from './sound';

export default {
  kind: 'sound',
  list: module => (module === 'music' ? [...soundPaths] : []),
  read: (module, path) => (module === 'music' ? sound(path) : undefined),
} satisfies Supplier;

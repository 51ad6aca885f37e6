import type { Slices } from './save/Slices';
import type { World } from './World';

/** Whatever owns saved slices: an account, or the world that all accounts share. */
export interface Owner {
  readonly slices: Slices;
  /** For its clock and its chance. */
  readonly world: World;
  /** 'veteran' starts well past the tutorial, with something in every feature. */
  readonly start: 'new' | 'veteran';
}

/** Declares a feature's own part of the saved state. Answers the way to it. */
export function defineSlice<T extends object>(name: string, create: (owner: Owner) => T): (owner: Owner) => T {
  if (names.has(name)) throw new Error(`Two slices are named ${name}.`);
  names.add(name);
  return owner => owner.slices.get(name, () => create(owner));
}

const names = new Set<string>();

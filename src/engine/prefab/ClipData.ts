import type { AssetRef } from './PrefabData';

/** An animation of nodes and their components by key frames, as it is declared and travels. */
export interface ClipData {
  /** Seconds; the time of the last key when absent. */
  duration?: number;
  loop?: boolean;
  speed?: number;
  tracks: ClipTrack[];
}

export interface ClipTrack {
  /** The node below the one that plays; '' is that node itself. */
  node?: string;
  /** Registered name of the component that has the property; the node's own property when absent. */
  component?: string;
  property: string;
  keys: ClipKey[];
}

/** Numbers and colours are led from key to key; anything else changes at its key. */
export interface ClipKey {
  time: number;
  value: number | boolean | string | AssetRef | null;
  /** How the way from this key to the next is bent, by the names that tweens use. */
  easing?: string;
}

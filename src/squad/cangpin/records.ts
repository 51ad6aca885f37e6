import type { Attrs } from '../../names/squad/attrs';

/** What a collectible does: its base effect, and its passive one. */
export interface Effects {
  effectIntro2: string;
  effectIntro: string;
}

export interface SingleCollectible extends Effects {
  tab: 1;
  name: string;
  intro: string;
  addAttr: Partial<Attrs>;
}

export interface CollectiblePiece extends Effects {
  name: string;
  intro: string;
  /** 0 while it is not owned. */
  have: number;
}

export interface CollectibleSet {
  tab: 2;
  name: string;
  subCollection: CollectiblePiece[];
  suitIntro: string;
}

export type CollectibleRecord = SingleCollectible | CollectibleSet;

declare module '../../net/Replies' {
  interface Replies {
    'collection@getInfo': { list: CollectibleRecord[] };
  }
}

/** A pack that is offered to the player for a while. */
export interface OfferedPack {
  id: number;
  isRead: boolean;
  leftTime: number;
  [field: string]: unknown;
}

declare module '../../net/Replies' {
  interface Replies {
    'popBag@getInfo': { bagsInfo?: OfferedPack[] | null };
  }
}

/**
 * What "push@tips" tells under each key. A feature whose record is more than red dots declares it beside its records:
 * `declare module '…/model/records/Tips' { interface TipRecords { league: LeagueTip } }`.
 */
export interface TipRecords {
  /** Noon of the server's day. */
  date: { time: number };
  advert: { hasTipList?: number[] | null };
}

/** An undeclared key holds a record whose fields name single red dots. */
export type TipOf<Key extends string> = Key extends keyof TipRecords ? TipRecords[Key] : Record<string, unknown>;

/** The content of "push@tips". Readers ask for presence first. */
export type Tips = Partial<TipRecords> & Record<string, Record<string, unknown> | undefined>;

declare module '../../net/Replies' {
  interface Replies {
    'push@tips': { tips?: Tips | null };
  }
}

/** A reward as cells and dialogs show it. */
export interface RewardRecord {
  /** One of `DropTypes`, or a further kind, which is shown like a common item. */
  dropType: number;
  num: number;
  name: string;
  pic: string;
  quality: number;
  /** How many the player holds: of a reward, with it. */
  currNum: number;
  intro?: string;
  effect?: string;
  gotoType?: string;
  gotostr?: string;
  mustDrop?: boolean;
}

/** An amount of a currency, with what the player holds of it. */
export type Price = Pick<RewardRecord, 'pic' | 'num' | 'currNum'>;

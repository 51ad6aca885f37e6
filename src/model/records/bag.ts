import type { ItemRecord } from './ItemRecord';
import type { RewardRecord } from './RewardRecord';

/** Something that lies in the bag. Of a mixed choose box, `param2` is how many of it one use takes. */
export interface BagItem extends ItemRecord {
  itemId?: number;
  /** Equipment: its worth, and the card that wears it or 0. */
  score?: number;
  equipMember?: number;
}

/** What a random box may hold; `prob` goes from 0 to 1. */
export interface BoxOdds {
  reward: RewardRecord;
  prob: number;
}

/** One of the choices of a choose box. */
export interface BoxEntry {
  index: number;
  id: number;
  item: RewardRecord & ItemRecord & { equipId?: number };
}

interface Gained {
  reward: RewardRecord[];
}

declare module '../../net/Replies' {
  interface Replies {
    'bag@getInfo': { info: BagItem[] };
    'bag@previewProp': { rewardList: BoxOdds[] };
    'bag@useProp': Gained;
    'bag@getBoxItemInfo': { itemList: BoxEntry[] };
    'bag@receiveBoxItem': Gained;
    'bag@mergeMemberPiece': Gained;
  }
}

const USUAL_PER_USE = 50;

/** How many of a mixed choose box one use takes. */
export const perUseOf = ({ param2 }: BagItem): number => Number(param2) || USUAL_PER_USE;

import type { RewardRecord } from '../../model/records/RewardRecord';

/** What kind of box it is. */
export interface BoxInfo {
  /** Its grade: 1 to 5, or 10. */
  type: number;
  /** Only a `streetBox` of `DropTypes` can be opened. */
  dropType: number;
}

/** The boxes that lie in the street. */
export interface GroundInfo {
  chestInfo: (BoxInfo & { num: number })[] | null;
}

declare module '../../net/Replies' {
  interface Replies {
    'structure@getGroundChestInfo': GroundInfo;
    'structure@receiveGroundChest': { reward: RewardRecord[] | null };
  }
}

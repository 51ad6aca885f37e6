import type { RewardRecord } from '../RewardRecord';

/** What the server allows for one kind of advert. */
export interface AdvertInfo {
  openAdvert: boolean;
  canViewAdvert: boolean;
  canSkipAdvert: boolean;
  maxSkipTimes: number;
  leftSkipTimes: number;
}

/** What an advert has earned. */
export interface AdvertResult {
  reward?: RewardRecord[] | null;
}

declare module '../../../net/Replies' {
  interface Replies {
    'advert@getInfo': AdvertInfo;
    'advert@viewAdvert': AdvertResult;
  }
}

import type { LinkedPacks, Timed } from '../../model/records/activities/ActivityRows';
import type { FestivalPack } from '../../model/records/money/PackRecord';
import { ActivityId } from '../../names/activities/ActivityId';

export interface PacksInfo extends Timed {
  packList: FestivalPack[];
}

/** With `style` 1 it has the way to a grand prize. */
export type ValentinePacksInfo = Omit<LinkedPacks, 'packList'> & PacksInfo & { style: number };

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.LianGou]: LinkedPacks;
    [ActivityId.BrazilLianGouGift]: LinkedPacks;
    [ActivityId.JustarLianGouGift]: LinkedPacks;
    [ActivityId.mrt_gift]: LinkedPacks;
    [ActivityId.ValentinePack]: ValentinePacksInfo;
    [ActivityId.WomenCharge]: PacksInfo;
  }
}

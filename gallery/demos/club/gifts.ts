import { equipmentReward, itemReward, playerReward } from '../../../content/catalogue/rewards';
import type { ItemRecord } from '../../../src/model/records/ItemRecord';

/** What the club hands out today. */
export const gifts: ItemRecord[] = [
  { ...playerReward(1019), star: 4 },
  { ...equipmentReward(3051), star: 3 },
  itemReward('icon_diam', 680),
  itemReward('box_gold', 2),
];

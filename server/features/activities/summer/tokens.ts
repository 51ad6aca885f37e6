import { itemReward, type Reward } from '../../../../content/catalogue/rewards';

/** An amount of the summer's currency. */
export const tokens = (num: number): Reward => itemReward('icon_cur', num);

import { titleReward } from '../../../../content/catalogue/looks';
import { itemReward, type Reward } from '../../../../content/catalogue/rewards';
import { CupType } from '../../../../src/names/competitions/cup';

/** The last place of each prize, with its worth. */
const PLACES = [
  [1, 30],
  [2, 20],
  [3, 15],
  [4, 12],
  [8, 8],
  [16, 5],
  [32, 3],
  [64, 2],
];

const TITLE_MINUTES = 7 * 24 * 60;

export const CONSOLATION: Reward[] = [itemReward('icon_kfmatch3', 30)];

/** The champion cup pays twice as much, and so do the finals. */
export function prizesOf(cup: CupType, isFinals: boolean): { rank: number; reward: Reward[] }[] {
  const isChampionCup = cup === CupType.champion;
  const factor = (isChampionCup ? 2 : 1) * (isFinals ? 2 : 1);
  return (isChampionCup ? PLACES : PLACES.slice(0, -1)).map(([rank, worth]) => ({
    rank,
    reward: [
      itemReward('icon_diam', 10 * worth * factor),
      itemReward('icon_kfmatch3', 20 * worth * factor),
      ...(isChampionCup && rank === 1 ? [titleReward('super_cup_champion', TITLE_MINUTES)] : []),
    ],
  }));
}

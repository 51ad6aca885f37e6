import { defineSlice, type Owner } from '../Owner';
import type { Ranking } from '../society/rankings';

const VETERAN = { 10101: 100, 10102: 100, 10103: 90, 10104: 100, 10105: 80, 10106: 90, 10201: 90, 10202: 80 };

/** The best points won against each army of the club-army challenge. */
export const bestArmyPoints = defineSlice<Record<number, number>>('armyPoints', ({ start }) =>
  start === 'veteran' ? { ...VETERAN } : {},
);

/** All of them together: what the challenge's rankings go by. */
export const armyPoints = (owner: Owner): number =>
  Object.values(bestArmyPoints(owner)).reduce((sum, points) => sum + points, 0);

/** Battle points for which a bot has won ten points. */
const BOT_POWER_A_STEP = 1500;

export const armyRanking: Ranking = {
  scoreOf: armyPoints,
  botScore: ({ combatPower }) => 10 * Math.floor(combatPower / BOT_POWER_A_STEP),
};

import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import { demand } from '../../net/Refusal';
import type { Account } from '../Account';
import { defineSlice, type Owner } from '../Owner';
import { playerOf } from '../player';

/** How many boxes of each grade lie in the street. */
const boxData = defineSlice<Record<number, number>>(
  'streetBoxes',
  (owner): Record<number, number> => (owner.start === 'veteran' ? { 2: 1, 4: 1 } : {}),
);

/** Grades go from 1 to this. */
export const BEST_BOX = 5;

/** What lies in the player's street. */
export const streetBoxesOf = (owner: Owner): { type: number; num: number }[] =>
  Object.entries(boxData(owner)).flatMap(([type, num]) => (num > 0 ? [{ type: Number(type), num }] : []));

/** Townspeople bring them to a player who is there; else he finds them lying in the street. */
export function giveStreetBoxes(account: Account, type: number): void {
  const boxes = boxData(account);
  boxes[type] = (boxes[type] ?? 0) + 1;
  account.world.push(account, 'push@tips', { tips: { groundChest: { type, num: 1 } } });
}

/** Takes boxes from the street, or refuses. Answers what is in them. */
export function openStreetBoxes(owner: Owner, type: number, num: number): Reward[] {
  const boxes = boxData(owner);
  demand((boxes[type] ?? 0) >= num, '这个快递已经领取过了');
  boxes[type] -= num;
  const worth = type * num * (10 + playerOf(owner).playerLv);
  const diamonds = type >= 3 ? [itemReward('icon_diam', 5 * (type - 2) * num)] : [];
  return [itemReward('icon_money', 200 * worth), itemReward('icon_memberexp', 20 * worth), ...diamonds];
}

import { itemById } from '../../../content/catalogue/items';
import { itemReward } from '../../../content/catalogue/rewards';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { onEveryVisit } from '../../world/accounts/visits';
import { defineSlice } from '../../world/Owner';
import { earn } from '../../world/player';
import { take } from '../../world/rewards';
import { bagContent } from '../../world/things/items';

/** What lies in a slot. The slots are eaten empty one after the other; times in milliseconds. */
interface Helping {
  index: number;
  pic: string;
  num: number;
  from: number;
  until: number;
}

const SLOTS = 18;
const MOST_IN_A_SLOT = 5;
/** For each point of a food's quality: how long a slot of it lasts, and what one of it earns. */
const PER_QUALITY = { time: 20_000, gold: 4000 };

const fridge = defineSlice('fridge', () => ({ helpings: [] as Helping[] }));

const isFood = (pic: string) => pic.startsWith('food_');
const qualityOf = (pic: string) => itemReward(pic, 1).quality;
const earnings = (helpings: Helping[]) =>
  helpings.reduce((sum, { pic, num }) => sum + num * qualityOf(pic) * PER_QUALITY.gold, 0);

onEveryVisit((account, world) => {
  const { helpings } = fridge(account);
  const eaten = helpings.filter(({ until }) => until <= world.clock.now());
  if (eaten.length) earn(account, 'gold', earnings(helpings.splice(0, eaten.length)));
});

register('player@getShelvesFoodInfo', ({ account, world }) => {
  const { helpings } = fridge(account);
  const now = world.clock.now();
  return {
    bagFoodList: bagContent(account)
      .filter(({ pic }) => isFood(pic))
      .map(({ id, num, name, pic }) => ({ itemId: id, num, name, pic })),
    foodList: helpings.map(({ index, pic, num, from, until }) => ({
      index,
      pic,
      num,
      currCost: from <= now,
      leftProcess: until - Math.max(from, now),
      maxProcess: until - from,
      param1: String((until - from) / 1000),
    })),
    maxFoodNum: MOST_IN_A_SLOT,
    allFoodCostTime: Math.ceil(((helpings.at(-1)?.until ?? now) - now) / 1000),
    allFoodGetReward: earnings(helpings),
  };
});

register('player@shelvesFood', ({ account, world, args }) => {
  const { helpings } = fridge(account);
  const pic = itemById(args.int('itemId'))?.pic ?? '';
  const [num, index] = [
    args.int('itemNum', { min: 1, max: MOST_IN_A_SLOT }),
    args.int('index', { min: 1, max: SLOTS }),
  ];
  demand(isFood(pic), '只能放入食物');
  demand(!helpings.some(helping => helping.index === index), '这一格已经放满了');
  take(account, [itemReward(pic, num)]);
  const from = helpings.at(-1)?.until ?? world.clock.now();
  helpings.push({ index, pic, num, from, until: from + qualityOf(pic) * PER_QUALITY.time });
  return {};
});

import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import { FuncId } from '../../../src/names/FuncId';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { demandOpen } from '../../world/functions';
import { personOf } from '../../world/people';
import { give, showReward, take } from '../../world/rewards';
import { countInBag } from '../../world/things/items';
import { chestContent, chestCost, chestPoints, FLOATS, lyingChests, pickUp } from './chests';
import { peopleInPlaza, sendFloat } from './street';
import { WeeklyRanking } from './WeeklyRanking';
import '../../world/things/expressChests';

const SHOWN_DIAMONDS = 10;

/** The card of a kind of float, as the bag holds it. */
export const floatCard = (type: number): Reward => itemReward(`item_float${type}`, 1);

const floatRanking = new WeeklyRanking('floatRanking', {
  title: '花车人气榜',
  botScore: (bot, random) => bot.vipLv * 150 * random(),
});

register('fifaCard@getInfo', ({ account }) => ({
  openTime: '全天',
  cardList: FLOATS.map(({ type, grade, chests, points }) => ({
    id: type,
    type,
    quality: floatCard(type).quality,
    num: countInBag(account, floatCard(type)),
    reward: [showReward(account, itemReward('icon_FApoint', points))],
    boxReward: [showReward(account, { ...chestContent(grade, SHOWN_DIAMONDS), num: chests })],
  })).filter(card => card.num > 0),
}));

register('fifaCard@send', ({ account, world, args }) => {
  demandOpen(account, FuncId.Union);
  const kind = FLOATS[args.int('id', { min: 1, max: FLOATS.length }) - 1];
  demand(peopleInPlaza(world).includes(account), '请先进入足协广场');
  take(account, [floatCard(kind.type)]);
  floatRanking.add(account, kind.points);
  sendFloat(world, kind, personOf(account).name);
  return { reward: give(account, [itemReward('icon_FApoint', kind.points)]) };
});

register('fifaCard@getChestInfo', ({ account }) => ({
  chestInfo: Object.entries(lyingChests(account)).map(([grade, num]) => ({
    type: Number(grade),
    num,
    cost: chestCost(Number(grade)),
  })),
}));

register('fifaCard@recvChest', ({ account, args }) => {
  demandOpen(account, FuncId.Union);
  args.int('num', { min: 1, max: 1 });
  return { reward: pickUp(account, args.int('type')), ...chestPoints(account) };
});

register('fifaCard@getRankInfo', ({ account }) => floatRanking.show(account));

/*
 * Gathers prices as trades, from a thing and a number to what it yields on average, and works out
 * how much of a currency comes back when it is spent and the yields are traded on. `note` turns
 * replies into trades through `READERS` and adds them to those known from the content tables.
 * `waysBack` then searches them all, so it can only judge prices noted before it is called.
 */
import { chestContents, chooseBoxes, randomBoxes } from '../../../content/catalogue/boxes';
import { chestReward } from '../../../content/catalogue/rewards';
import { totalWeight } from '../../../server/world/chance';
import type { ShopGoods } from '../../../src/model/records/money/ShopGoods';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { PIECE_KINDS, PIECES_A_MERGE } from '../../../src/names/bag';
import { DropTypes } from '../../../src/names/DropTypes';
import type { Command, DataOf } from '../../../src/net/Replies';

type Thing = Pick<RewardRecord, 'dropType' | 'pic' | 'quality' | 'num'>;
type Amount = [what: string, num: number];

/** One thing that can be turned into others; chance counts with its average. */
interface Trade {
  price: Amount;
  yields: Amount[];
}

const GOLD = 'icon_money';
/** No way from a currency back to it is followed over more trades. */
const LONGEST_WAY = 8;
const QUALITIES = [2, 3, 4, 5, 6];

const player = (quality: number) => `player of quality ${quality}`;
const piece = (quality: number) => `piece of quality ${quality}`;

/** Players and their pieces are traded by their quality alone. */
function amountOf({ dropType, pic, quality, num }: Thing, share = 1): Amount {
  // `share` scales the amount to an average: 4 pieces with a weight of 30 out of 120 count as 4 *
  // 0.25 = 1.
  if (dropType === DropTypes.Member) return [player(quality), num * share];
  return [PIECE_KINDS.includes(dropType) ? piece(quality) : pic, num * share];
}

const opened = (pic: string, contents: (typeof chestContents)[number]): Trade => ({
  price: [pic, 1],
  yields: contents.map(({ reward, weight }) => amountOf(reward, weight / totalWeight(contents))),
});

/**
 * Known without any reply. Chests are numbered from 1, hence `index + 1`. A box with a choice
 * becomes one trade for each choice, so that the search can take the best of them, whereas a
 * random box is one trade with averaged yields.
 */
const IN_THE_BAG: Trade[] = [
  ...Object.entries(randomBoxes).map(([pic, contents]) => opened(pic, contents)),
  ...chestContents.map((contents, index) => opened(chestReward(index + 1).pic, contents)),
  ...Object.entries(chooseBoxes).flatMap(([pic, { choices, perUse }]) =>
    choices.map((choice): Trade => ({ price: [pic, perUse], yields: [amountOf(choice)] })),
  ),
  ...QUALITIES.map((quality): Trade => ({ price: [piece(quality), PIECES_A_MERGE], yields: [[player(quality), 1]] })),
];

const isGoods = (value: Partial<ShopGoods>): value is ShopGoods =>
  Array.isArray(value.cost) && Array.isArray(value.reward) && 'buyTimes' in value;

/**
 * Goods are found by their shape at any depth of a reply, so shops that nest them differently
 * share one reader. Null and plain values yield nothing, and the search does not go on inside
 * goods.
 */
function goodsIn(value: unknown): ShopGoods[] {
  if (typeof value !== 'object' || !value) return [];
  return isGoods(value) ? [value] : Object.values(value).flatMap(goodsIn);
}

/**
 * Only the first cost counts. `amountOf` is wrapped because `map` would hand it the index as
 * `share`, which would make the first reward count as 0.
 */
const inShop = (data: unknown) =>
  goodsIn(data).map(
    ({ cost, reward }): Trade => ({ price: amountOf(cost[0]), yields: reward.map(one => amountOf(one)) }),
  );

const READERS: { [C in Command]?: (data: DataOf<C>) => Trade[] } = {
  'shop@getDailyInfo': inShop,
  'shop@getInfo': inShop,
  'arena@shopInfo': inShop,
  'fifa@getShopInfo': inShop,
  'fifaArena@getShopInfo': inShop,
  'kfpvp@getShopInfo': inShop,
  'quiz@getShopInfo': inShop,
  'brickShop@getInfo': inShop,
  'activity@getInfo': inShop,
  'market@getMarketMemberList': ({ marketMemberList }) =>
    marketMemberList.map(({ basePrice, itemReward, quality }) => ({
      price: [GOLD, basePrice],
      yields: [itemReward ? amountOf(itemReward) : [player(quality), 1]],
    })),
  'sell@getInfo': ({ sellInfo }) =>
    sellInfo.map(({ memberInfo, offerPrice }) => ({
      price: [player(memberInfo.quality), 1],
      yields: [[GOLD, offerPrice]],
    })),
  'cardShop@getInfo': ({ drawTypes: [{ itemCost, resCost }] }) => [
    { price: amountOf(resCost), yields: [amountOf(itemCost)] },
  ],
  'cardShop@getProb': ({ normalCall }) => [
    { price: ['icon_draw', 1], yields: normalCall.members.map(({ quality = 0, prob = 0 }) => [player(quality), prob]) },
  ],
};

const textOf = ({ price, yields }: Trade) =>
  `${price[1]} ${price[0]} for ${yields.length === 1 ? `${yields[0][1]} ${yields[0][0]}` : 'what it brings'}`;

/** Every price that he has been shown, whether he paid it or not. */
export class PriceList {
  /**
   * Keyed by content, so a price shown again is kept once, while a changed price stands beside the
   * old one.
   */
  private readonly trades = new Map(IN_THE_BAG.map(trade => [JSON.stringify(trade), trade]));

  note(command: Command, data: unknown): void {
    const read = READERS[command] as ((data: unknown) => Trade[]) | undefined;
    // A price of 0 is left out because `rateOf` divides by it.
    for (const trade of read?.(data) ?? []) if (trade.price[1] > 0) this.trades.set(JSON.stringify(trade), trade);
  }

  /** Each purchase from which further trades lead back to its currency, with the share of its price that comes back. */
  waysBack(): { purchase: string; share: number }[] {
    const trades = [...this.trades.values()];
    return [...new Set(trades.map(({ price }) => price[0]))].flatMap(currency => {
      // What one of each thing brings in `currency`. If 100 A buy 10 B and 5 B bring 30 A, a B is
      // worth 6, and the purchase returns 10 * 6 / 100 = 0.6 of its price.
      const worth = new Map([[currency, 1]]);
      const rateOf = ({ price, yields }: Trade) =>
        yields.reduce((sum, [what, num]) => sum + num * (worth.get(what) ?? 0), 0) / price[1];
      // Without the trades that cost the currency itself, its own worth stays at 1.
      const onward = trades.filter(({ price }) => price[0] !== currency);
      // Each round carries worth at least one trade further back from the currency. The fixed
      // number of rounds also ends the search where trades form a gaining circle, whose worth
      // would grow without end.
      for (let step = 1; step < LONGEST_WAY; step++)
        for (const trade of onward) worth.set(trade.price[0], Math.max(worth.get(trade.price[0]) ?? 0, rateOf(trade)));
      return trades
        .filter(trade => trade.price[0] === currency && rateOf(trade) > 0)
        .map(trade => ({ purchase: textOf(trade), share: rateOf(trade) }));
    });
  }
}

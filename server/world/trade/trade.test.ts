/*
 * Checks the shops and the draws by their effects on a test account: what it holds, how often it
 * has bought, and what a draw brings. The shop tests share one small shop and a customer with 45
 * diamonds, whose changes go through `act` while reads are made directly. The draw tests replace
 * chance by a fixed or seeded source, so that their outcome can be told beforehand.
 */
import { describe, expect, it } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { testAccount } from '../../testing/testAccount';
import { seeded } from '../chance';
import { playerOf } from '../player';
import { counted } from '../progress/counters';
import { give } from '../rewards';
import { DAY } from '../time/periods';
import { draw, history, odds, type Pool, playerPrizes, untilPity } from './draws';
import { buy, type Goods, goodsOf, restock, type Shop } from './shops';

describe('shops', () => {
  const goods = (id: number, more?: Partial<Goods>): Goods => ({
    id,
    reward: [itemReward('icon_money', 100)],
    cost: itemReward('icon_diam', 10),
    max: 5,
    ...more,
  });
  const shop: Shop = {
    key: 'a',
    period: 'day',
    restocks: 1,
    goods: [goods(1), goods(2, { period: 'ever' }), goods(3, { lock: () => '未解锁' })],
  };

  function customer() {
    // Inside this helper `it` is the test account and hides the `it` of vitest.
    const it = testAccount();
    it.act(() => give(it.account, [itemReward('icon_diam', 45)]));
    return { ...it, purchases: () => goodsOf(it.account, shop).map(({ buyTimes }) => buyTimes) };
  }

  it.each([
    [1, 0, '数量有误'],
    [1, -2, '数量有误'],
    [1, 1.5, '数量有误'],
    [1, 1e15, '次数不足'],
    [1, 5, '钻石不足'],
    [3, 1, '未解锁'],
    [4, 1, '已下架'],
  ])('refuse goods %d times %d, and change nothing', (id, num, message) => {
    // Goods cost 10 and may be bought 5 times, so five of them cost 50 and fail on the 45
    // diamonds, while 1e15 fails on the limit first.
    const { account, act, purchases } = customer();
    expect(() => act(() => buy(account, [shop], id, num))).toThrow(message);
    expect([playerOf(account).diam, ...purchases()]).toEqual([45, 0, 0, 0]);
  });

  it('sell from a stock that restocks and days fill, but for goods with a period of their own', () => {
    const { account, world, act, purchases } = customer();
    expect(act(() => buy(account, [shop], 1, 2))).toMatchObject([{ num: 200 }]);
    act(() => buy(account, [shop], 2));
    // Three purchases take 30 of the 45 diamonds and bring 3 × 100 gold.
    expect([playerOf(account).diam, playerOf(account).gold, ...purchases()]).toEqual([15, 300, 2, 1, 0]);
    act(() => restock(account, shop));
    // Goods 1 are back at 0, but goods 2 count over their own period, "ever", and keep their 1.
    expect(purchases()).toEqual([0, 1, 0]);
    expect(() => act(() => restock(account, shop))).toThrow('刷新次数已用完');
    act(() => buy(account, [shop], 1));
    world.moveClock(DAY);
    expect(purchases()).toEqual([0, 1, 0]);
  });

  it('with a changing offer sell only what they show', () => {
    const { account, act } = customer();
    const market: Shop = { ...shop, shown: 6, goods: Array.from({ length: 40 }, (_, id) => goods(id)) };
    const shown = () => goodsOf(account, market).map(({ id }) => id);
    const first = shown();
    expect(first).toHaveLength(6);
    expect(shown()).toEqual(first);
    act(() => restock(account, market));
    // An id that was on offer before the restock and is gone after it must be refused, though the
    // shop still lists it among its 40 goods.
    expect(() => act(() => buy(account, [market], first.find(id => !shown().includes(id))!))).toThrow('已下架');
    expect(act(() => buy(account, [market], shown()[0]))).toHaveLength(1);
  });
});

describe('draws', () => {
  const prizes = playerPrizes({ 2: 70, 3: 25, 4: 4, 5: 1 });

  it('keep their promises to the unluckiest player', () => {
    const { account, act } = testAccount('new', { random: () => 0 });
    const pities = [
      { every: 3, quality: 4 },
      { every: 7, quality: 5 },
    ];
    const pool: Pool = { key: 'a', prizes, pities, deed: 'playerDrawn' };
    // The batches of 4 and 6 show that the counts carry over from one call to the next.
    const qualities = [4, 6].flatMap(times => act(() => draw(account, pool, times)).map(({ quality }) => quality));
    // With chance fixed at 0, just the pities lift a prize above quality 2. The 5 at the seventh
    // draw also restarts the count for quality 4, whose next one therefore comes at the tenth draw
    // and not at the ninth.
    expect(qualities).toEqual([2, 2, 4, 2, 2, 4, 5, 2, 2, 4]);
    // The tenth draw has just met the first pity, so 3 are left; the second was met at the
    // seventh, so 7 - 3 = 4 are left.
    expect(pities.map(pity => untilPity(account, pool, pity))).toEqual([3, 4]);
    // The history has the newest draw first. `reverse` turns the array itself round, so the drawn
    // order is gone after this line.
    expect(history(account, pool).map(({ reward }) => reward.quality)).toEqual(qualities.reverse());
    expect(counted(account, 'playerDrawn')).toBe(10);
  });

  it('fall as their odds say', () => {
    const { account, act } = testAccount('new', { random: seeded(1) });
    const pool: Pool = { key: 'a', prizes };
    const drawn = Array.from({ length: 20 }, () => act(() => draw(account, pool, 100))).flat();
    const told = odds(pool).reduce((sum, { quality, prob }) => sum + (quality === 3 ? prob : 0), 0);
    expect(told).toBeCloseTo(0.25);
    // A precision of 1.3 allows a difference of 10^-1.3 / 2, about 0.025: of 2000 draws, between
    // 22.5 and 27.5 in 100 may have quality 3.
    expect(drawn.filter(({ quality }) => quality === 3).length / drawn.length).toBeCloseTo(told, 1.3);
  });
});

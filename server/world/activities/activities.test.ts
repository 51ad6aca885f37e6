/*
 * Checks the calendar's rotations, the limits and grand prize of a pack shelf, draws from a board
 * and the amounts a shop accepts. All but the calendar test use a fresh account with a made-up
 * activity forced to start.
 */
import { expect, it } from 'vitest';
import type { ActivityId } from '../../../src/names/activities/ActivityId';
import { testAccount } from '../../testing/testAccount';
import { buyWithPayPoints } from '../money/orders';
import { countInBag } from '../things/items';
import { DAY } from '../time/periods';
import { defineActivity, drawFromBoard, listedRun, PackShelf, runShop, things } from '.';
import { calendar } from './calendar';
import { forceActivity } from './registry';

const FAIR = 9001 as ActivityId;
const [CUP, GRASS] = things({ item_cup: 1, item_grass: 1 });

const shelf = new PackShelf(
  FAIR,
  [
    { id: 1, name: 'daily', price: { diam: 10 }, per: 'day', reward: [GRASS!] },
    { id: 2, name: 'paid', price: { money: 6 }, max: 3, reward: [GRASS!] },
  ],
  { grandPrize: { purchases: 2, reward: [CUP!] } },
);
defineActivity(FAIR, { info: () => ({}) });

function atTheFair() {
  const { account } = testAccount('veteran');
  forceActivity(account, FAIR, 'start');
  // A function, because a `Run` keeps the time at which it was made and would not notice the clock
  // moving.
  return { account, run: () => listedRun(account, FAIR) };
}

it('keeps a festival and an event running on every day, each with time left', () => {
  for (let day = 0; day < 800; day++) {
    // The last minute of each day, over more than eleven rounds of ten weeks, so a run that ends
    // too early shows up as a gap.
    const now = new Date(2025, 0, 1 + day, 23, 59).getTime();
    const running = (ids: ActivityId[]) =>
      ids.filter(id => {
        const span = calendar.get(id)!.runAt(now, 0);
        return span && span.start <= now && now < span.end;
      });
    expect(running([35, 60, 65, 53, 67, 90, 105]), `day ${day}`).toHaveLength(1);
    expect(running([14, 87, 118])).toHaveLength(1);
    expect(running([16, 29])).toHaveLength(1);
  }
});

it('limits packs by the day and by the run, and gives the grand prize once, for purchases with money', () => {
  const { account, run } = atTheFair();
  const cups = countInBag(account, CUP!);
  shelf.buy(run(), 1);
  expect(() => shelf.buy(run(), 1)).toThrow('剩余购买次数不足');
  expect(() => shelf.buy(run(), 2)).toThrow('该礼包不能这样购买');
  const pay = () => buyWithPayPoints(account, account.world, 'activity_9001_2', '');
  pay();
  // The diamond purchase above must not count: if it did, this first payment would be the second
  // purchase and bring the cup.
  expect(countInBag(account, CUP!)).toBe(cups);
  // The second payment brings the cup and the third does not, as the count must equal 2 exactly.
  for (let i = 0; i < 2; i++) pay();
  expect(pay).toThrow('剩余购买次数不足');
  expect(countInBag(account, CUP!)).toBe(cups + 1);
  account.world.moveClock(DAY);
  // A day later only the daily pack counts from 0 again.
  expect(shelf.list(run()).map(({ buyTimes }) => buyTimes)).toEqual([0, 3]);
  forceActivity(account, FAIR, 'start');
  expect(shelf.list(run()).map(({ buyTimes }) => buyTimes)).toEqual([0, 0]);
});

it('gives each prize of a board once', () => {
  const { run } = atTheFair();
  const prizes = [1, 100, 1].map(weight => ({ reward: GRASS!, weight }));
  const draw = () => drawFromBoard(run(), prizes, things({ icon_diam: 1 })[0]!).index;
  // Two prizes are alike, so places are compared, sorted because the order is random.
  expect([draw(), draw(), draw()].sort()).toEqual([0, 1, 2]);
  expect(draw).toThrow('奖励已全部抽完');
});

it.each(['1:0', '1:-1', '1:1.5', '1:x', '1:3', '2:1'])('sells nothing for "%s"', param => {
  const shop = runShop([{ id: 1, reward: [GRASS!], cost: things({ icon_diam: 1 })[0]!, max: 2 }]);
  const { run } = atTheFair();
  expect(() => shop.buy(run(), param)).toThrow();
  // Buying the full 2 still works, so the refused attempt used up none of the limit.
  expect(shop.buy(run(), '1:2')).toMatchObject([{ num: 2 }]);
});

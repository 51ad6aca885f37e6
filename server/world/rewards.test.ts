import { expect, it } from 'vitest';
import { itemReward, playerReward } from '../../content/catalogue/rewards';
import { testServer } from '../testing/TestPlayer';
import { playerOf } from './player';
import { give, take } from './rewards';
import { bagContent } from './things/items';

it('gives things of all kinds, and takes a price whole or not at all', () => {
  const { world } = testServer();
  const account = world.createAccount('ann');
  const things = [itemReward('icon_diam', 50), itemReward('item_grass', 3), playerReward(1019, 10)];
  const held = () => [playerOf(account).diam, ...bagContent(account).map(({ num }) => num)];
  world.run(() => give(account, things));
  expect(world.run(() => give(account, things)).map(({ currNum }) => currNum)).toEqual([100, 6, 20]);
  const price = [itemReward('item_grass', 6), itemReward('icon_diam', 101)];
  expect(() => world.run(() => take(account, price))).toThrow('钻石不足');
  expect(held()).toEqual([100, 6, 20]);
  world.run(() => take(account, price.slice(0, 1)));
  expect(held()).toEqual([100, 20]);
});

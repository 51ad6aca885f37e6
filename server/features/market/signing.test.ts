import { expect, it, vi } from 'vitest';
import type { MarketEntry } from '../../../src/features/market/records';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { playerOf } from '../../world/player';
import { offersOf, SPECIAL_STOCK, SPECIALS, specialsGone } from './offers';

it('tells the second who wants the last copy of a special player, takes nothing, and offers him no more', async () => {
  const server = testServer();
  const { world } = server;
  const [{ memberId }] = SPECIALS;
  const enter = async (name: string) => {
    const player = await TestPlayer.enter(server, name);
    const account = world.accountNamed(name)!;
    const marketShopId = world.run(() => {
      const [offer] = offersOf(account);
      Object.assign(offer, { memberId });
      return offer.id;
    });
    const offered = () =>
      player.ask('market@getMarketMemberList').marketMemberList.map((entry: MarketEntry) => entry.memberId);
    return { player, account, offered, sign: { marketShopId, useSignProp: 1 } };
  };
  world.run(() => Object.assign(specialsGone(world.shared), { [memberId]: SPECIAL_STOCK - 1 }));
  const [first, second] = [await enter('veteran'), await enter('rival')];
  const before = { ...playerOf(second.account) };
  expect(second.offered()).toContain(memberId);

  vi.spyOn(world, 'random').mockReturnValue(0);
  expect(first.player.ask('market@marketSign', first.sign).succ).toBe(true);
  expect(second.player.refusal('market@marketSign', second.sign)).toBe('他已经被其他球队签走了');
  expect(playerOf(second.account)).toEqual(before);
  expect([first.offered().includes(memberId), second.offered().includes(memberId)]).toEqual([true, false]);
});

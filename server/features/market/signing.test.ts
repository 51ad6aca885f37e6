import { expect, it, vi } from 'vitest';
import type { MarketEntry } from '../../../src/features/market/records';
import { FuncId } from '../../../src/names/FuncId';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { openFunction } from '../../world/functions';
import { playerOf } from '../../world/player';
import { addCard, ownedMemberIds } from '../../world/squad/roster';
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

it('offers a club first of all somebody whom it has not got, for no more than he is worth, until it has signed one', async () => {
  const server = testServer();
  const { world } = server;
  const player = await TestPlayer.enter(server);
  const account = world.accountNamed('new')!;
  const shown = (): MarketEntry[] => player.ask('market@getMarketMemberList').marketMemberList;
  const [, ...others] = shown();
  world.run(() => {
    const [first] = offersOf(account);
    first.rate = 25;
    addCard(account, first.memberId);
  });

  const [first, ...rest] = shown();
  expect([ownedMemberIds(account).has(first.memberId), first.diffRate, rest]).toEqual([false, 0, others]);
  expect(shown()[0]).toEqual(first);

  world.run(() => {
    openFunction(account, FuncId.Market);
    playerOf(account).gold = first.basePrice;
  });
  expect(player.ask('market@marketSign', { marketShopId: first.marketShopId }).succ).toBe(true);
  expect(shown()[0]).toMatchObject({ memberId: first.memberId, succ: 1 });
});

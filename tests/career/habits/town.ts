import { FuncId } from '../../../src/names/FuncId';
import { TransportState } from '../../../src/names/shop';
import { IdleOutput, StructureState } from '../../../src/names/town';
import type { Manager } from '../Manager';

const SECOND_TOWN = { dlcVersion: 1, ready: 2 };

/** What the structures have made, and the boxes that lie in the street. */
export function collectIncome(manager: Manager): void {
  manager.attempt('structure@getHomeReward');
  manager.attempt('structure@getFanReward');
  for (const { output, canReceiveNum } of manager.ask('player@getHandupInfo').handupInfo)
    if (canReceiveNum > 0) manager.ask('player@getHandupReward', { output });
  manager.attempt('player@getHandupReward', { output: IdleOutput.cookingPot });
  for (const { type, num } of manager.ask('structure@getGroundChestInfo').chestInfo ?? [])
    manager.ask('structure@receiveGroundChest', { type, num });
}

/** Structures and vehicles are the first things that his gold goes into. */
export function build(manager: Manager): void {
  for (const { type, state, cost } of manager.ask('structure@getInfo').structureList)
    if (state === StructureState.upgradable && cost?.every(({ num }) => num <= manager.me.gold))
      manager.ask('structure@upgrade', { type });
  if (!manager.seesDot('Transport')) return;
  const { transportList } = manager.ask('transport@getTransportList');
  const best = transportList.filter(
    ({ state, cost }) => state === TransportState.onSale && cost[0].num <= manager.me.gold,
  );
  manager.ask('transport@upTransport', { id: best.at(-1)!.id });
}

export function fillPosts(manager: Manager): void {
  if (manager.isOpen(FuncId.Appoint) && manager.seesDot('appoint', 'hasTips')) manager.attempt('structure@autoAppoint');
}

export function moveToSecondTown(manager: Manager): void {
  const { dlcVersion, ready } = SECOND_TOWN;
  if (manager.me.dlcVersion < dlcVersion && manager.ask('player@getViewDlcState').dlcStateArr[0] === ready)
    manager.ask('player@updateDlcVersion', { dlcVersion });
}

/** He notices the cap by his experience, which runs over. */
export function breakLevelCap(manager: Manager): void {
  if (manager.me.playerExp < manager.me.playerNextExp) return;
  const { playerLv, nextBreakLv, nextBreakCost } = manager.ask('player@getTeamInfo');
  if (playerLv === nextBreakLv && nextBreakCost.every(cost => manager.affords(cost)))
    manager.ask('player@breakPlayerLv');
}

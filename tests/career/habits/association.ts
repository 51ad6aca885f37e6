import { FuncId } from '../../../src/names/FuncId';
import { ClubTaskType } from '../../../src/names/society/club';
import type { Manager } from '../Manager';
import { doneIds } from './claims';

/** He donates while it takes no greater share of his gold. */
const SHARE_OF_GOLD = 0.1;
/** He stoops only for chests of this grade or better. */
const WORTH_STOOPING = 3;
/** Every so many days he walks the street, and sends his floats. */
const STROLL_EVERY = 3;

export function visitPlaza(manager: Manager, day: number): void {
  if (!manager.isOpen(FuncId.Union)) return;
  const { donateGoldLimit, donateGoldPerTimes } = manager.ask('fifa@getInfo').myInfo;
  manager.ask('fifa@sign');
  const times = Math.floor(Math.min(donateGoldLimit, manager.me.gold * SHARE_OF_GOLD) / donateGoldPerTimes);
  if (times > 0) manager.ask('fifa@donate', { times });
  if (manager.seesDot('fifa', 'hasTechReward')) manager.ask('fifa@getTechReward');

  if (day % STROLL_EVERY > 0) return;
  manager.ask('move@enter', { x: 0, y: 0 });
  for (const { id } of manager.ask('fifaCard@getInfo').cardList) manager.ask('fifaCard@send', { id });
  for (const { type, num } of manager.ask('fifaCard@getChestInfo').chestInfo ?? [])
    for (let left = num; left > 0 && type >= WORTH_STOOPING; left--)
      if (!manager.attempt('fifaCard@recvChest', { type, num: 1 })) break;
  manager.ask('move@leave');
}

export function serveClub(manager: Manager): void {
  if (!manager.isOpen(FuncId.UnionTeam)) return;
  if (!manager.me.clubName) manager.attempt('club@quickJoin');
  if (!manager.seesDot('clubTask')) return;
  for (const type of [ClubTaskType.personal, ClubTaskType.club])
    for (const taskId of doneIds(manager.ask('club@getTaskInfo', { type }).taskList))
      manager.ask('club@doneTask', { taskId });
}

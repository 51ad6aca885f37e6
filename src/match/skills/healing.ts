import type { Recovery } from '../../model/records/match/Frame';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';

/** Gives a player hit points back, up to his maximum. The number shows after `delay` seconds. */
export function heal(player: PlayerActor | undefined, hp: number | undefined, delay = 0): void {
  if (!player || !hp) return;
  player.recover(hp);
  if (delay) player.battle.task.delayTask(() => player.showRecover(hp), delay);
  else player.showRecover(hp);
}

/** The same for all whom an entry lists. A list may have gaps, and a single player may come without one. */
export function healAll({ field }: BattleEngine, list: Recovery | readonly (Recovery | null)[] | undefined): void {
  for (const recovery of [list ?? []].flat()) heal(field.getActor(recovery?.id), recovery?.hp);
}

import { SeasonState } from '../../../src/names/competitions/league';
import { FuncId } from '../../../src/names/FuncId';
import type { Manager } from '../Manager';

/** The team rests between two matches, so he plays no more in a sitting. */
const MATCHES_A_SITTING = 3;

export function playLeague(manager: Manager): void {
  if (!manager.isOpen(FuncId.League)) return;
  for (let played = 0; played < MATCHES_A_SITTING && manager.me.leagueTimes > 0; played++) {
    if (played > 0) manager.wait();
    if (manager.play('league@createMatch')) continue;
    if (manager.ask('league@getInfo').state !== SeasonState.running) manager.ask('league@beginNewSeason');
  }
}

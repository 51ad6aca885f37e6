import { ArmyState } from '../../../src/names/competitions/clubArmy';
import { FuncId } from '../../../src/names/FuncId';
import { Outcome } from '../../../src/names/match/battle';
import { TaskState } from '../../../src/names/TaskState';
import type { Manager } from '../Manager';
import { doneIds } from './claims';

const ARENA_MATCHES = 2;

/** He takes on the weakest of those who are offered. */
export function playArena(manager: Manager): void {
  if (!manager.isOpen(FuncId.Arena)) return;
  for (let played = 0; played < ARENA_MATCHES; played++) {
    const [{ arenaId }] = manager.ask('arena@getInfo').opponents.sort((a, b) => a.battlePoint - b.battlePoint);
    manager.play('arena@createArenaMatch', { arenaId });
  }
}

/** The day's challenges in turn: a difficulty that is new to him, or else a sweep of the highest. */
export function playWeekChallenge(manager: Manager): void {
  if (!manager.isOpen(FuncId.WeekChallenge)) return;
  const { powerWeekList, dayWeek, freeTimes } = manager.ask('power@getWeekPowerInfo');
  const today = powerWeekList.filter(({ open }) => open.includes(dayWeek));
  for (let turn = 0; turn < freeTimes; turn++) {
    const { armyWeekList } = manager.ask('power@getWeekPower', { powerId: today[turn % today.length].powerId });
    const { armyId, isFirstPass } = armyWeekList.filter(({ state }) => state === 1).at(-1)!;
    if (isFirstPass) manager.play('power@createPowerWeekMatch', { armyId });
    else manager.ask('power@sweep', { armyId });
  }
}

/** Goes on until the first match that he doesn't win. */
export function playClubArmies(manager: Manager): void {
  if (!manager.isOpen(FuncId.Hot)) return;
  for (let hasWon = true; hasWon; ) {
    const { armyList, pointRewardList } = manager.ask('clubArmy@getPowerInfo', { powerId: 0 });
    for (const id of doneIds(pointRewardList)) manager.ask('clubArmy@getPointReward', { id });
    const next = armyList.find(
      ({ state, rewardState }) => state === ArmyState.open && rewardState !== TaskState.claimed,
    );
    hasWon = !!next && manager.play('clubArmy@createMatch', { armyId: next.id })?.result === Outcome.won;
  }
}

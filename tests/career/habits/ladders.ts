/*
 * Plays or signs up for the ranked ladders and collects what they give. Both ladders share one
 * routine for daily tasks and rank rewards, which works because their server modules answer to the
 * same method names. Ranked matches are charged to the player's time here, whereas matchmaking
 * only signs up, and its rewards and chests are collected by a separate call.
 */
import type { LadderModule } from '../../../src/features/ladders/records';
import { LeagueStep } from '../../../src/names/competitions/cup';
import { ChestState } from '../../../src/names/competitions/ladders';
import { FuncId } from '../../../src/names/FuncId';
import { TaskState } from '../../../src/names/TaskState';
import type { Manager } from '../Manager';
import { doneIds } from './claims';

const RANKED_MATCHES = 3;
const REPLAY_SECONDS = 60;

/**
 * Module and dots are passed apart because the two names can differ: matchmaking asks kfpvp but
 * looks for its dots under kfPvp.
 */
function claimLadder(manager: Manager, module: LadderModule, dots: string): void {
  if (manager.seesDot(dots, 'dailyTaskTips'))
    for (const id of doneIds(manager.ask(`${module}@getTaskInfo`).taskList)) manager.ask(`${module}@doneTask`, { id });
  if (!manager.seesDot(dots, 'rankTaskTips')) return;
  for (const { rank, rewardState } of manager.ask(`${module}@getQualifyRankInfo`).rankList)
    if (rewardState === TaskState.done) manager.ask(`${module}@getQualifyRankReward`, { rank });
}

export function playRanked(manager: Manager): void {
  if (!manager.isOpen(FuncId.MatchRank)) return;
  for (let played = 0; played < RANKED_MATCHES; played++) {
    manager.ask('fifaArena@startMatch');
    // Starting a match through ask is followed by its replay time, so three matches spend 180
    // seconds.
    manager.spend(REPLAY_SECONDS);
  }
  claimLadder(manager, 'fifaArena', 'fifaArena');
}

/** One match, which runs on the server's clock while he does other things. */
export function queueForLadder(manager: Manager): void {
  if (manager.isOpen(FuncId.Pipei)) manager.attempt('kfpvp@signUp');
}

export function claimMatchmaking(manager: Manager): void {
  claimLadder(manager, 'kfpvp', 'kfPvp');
  if (!manager.seesDot('kfPvp', 'chestTips')) return;
  // The states come from one reply, so a chest that starts to open here is not claimed before a
  // later call. Each locked chest is tried, whatever came of the one before.
  for (const { index, state } of manager.ask('kfpvp@getInfo').chests) {
    if (state === ChestState.ready) manager.ask('kfpvp@getChestReward', { index });
    if (state === ChestState.locked) manager.attempt('kfpvp@openChest', { index });
  }
}

/** When he sees the notice of a sign-up, his team plays that season without him. */
export function enterLeagueOfServers(manager: Manager): void {
  const notice = manager.tips.clubLeague;
  // A missing notice fails the first test, and hasSignUp prevents a second sign-up.
  if (notice?.step === LeagueStep.signUp && !notice.hasSignUp) manager.attempt('kl@signUp');
}

import type { Account } from '../../../server/world/Account';
import { activityIds, forceActivity } from '../../../server/world/activities/registry';
import { playerOf } from '../../../server/world/player';
import { cardsOf } from '../../../server/world/squad/roster';
import { bagContent } from '../../../server/world/things/items';
import { DAY } from '../../../server/world/time/periods';
import { gcore } from '../../../src/core/gcore';
import { touches } from '../../../src/engine/input/TouchHub';
import type { ActivityId } from '../../../src/names/activities/ActivityId';
import { findNode } from '../harness/findNode';
import type { Game } from '../harness/Game';
import type { Move } from './ActivityCase';

/** Changes the veteran's account, as a request would. */
export function change<T>(game: Game, action: (account: Account) => T): T {
  const { world } = game.server;
  return world.run(() => action(game.veteran));
}

/** On a day on which nothing is counted yet, begins these activities and ends all others. */
export async function startAlone(game: Game, ...ids: ActivityId[]): Promise<void> {
  change(game, account => {
    for (const id of activityIds()) forceActivity(account, id, 'stop');
  });
  game.server.world.moveClock(DAY);
  await game.advance(1);
  gcore.uiMgr.closeAllDialog();
  change(game, account => {
    for (const id of ids) forceActivity(account, id, 'start');
  });
}

/** What the veteran owns, to compare before and after. */
export const holdings = (game: Game): string =>
  change(game, account =>
    JSON.stringify([{ ...playerOf(account), energyTime: 0 }, bagContent(account), cardsOf(account)]),
  );

/** Taps through all windows of rewards that follow each other. */
export async function closeRewards(game: Game): Promise<void> {
  for (let taps = 0; taps < 30 && findNode('DropReward'); taps++) {
    await game.advance(0.7);
    touches.press({ x: 20, y: 1300 });
    touches.release({ x: 20, y: 1300 });
    await game.advance(0.5);
  }
}

export const shows = (path: string): boolean => !!findNode(path)?.activeInHierarchy;

export async function play(game: Game, moves: readonly Move[]): Promise<void> {
  for (const move of moves) await (typeof move === 'string' ? game.tap(move) : move(game));
}

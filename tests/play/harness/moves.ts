import { GotoUtil } from '../../../src/common/goto/GotoUtil';
import { GotoType } from '../../../src/names/GotoType';
import { pageHook } from '../../../src/start/pageHook';
import type { Game } from './Game';

/** The path of something to tap, or whatever else a player does. */
export type Move = string | ((game: Game) => Promise<unknown>);

export async function play(game: Game, moves: readonly Move[]): Promise<void> {
  for (const move of moves) await (typeof move === 'string' ? game.tap(move) : move(game));
}

/** As a task's button does it. */
export const jump =
  (gotoStr: string): Move =>
  async () =>
    GotoUtil.Instance.simGoTo({ gotoStr, gotoType: GotoType.screen });

/** What follows "gm" on a line of the developer console. */
export const gm =
  (line: string): Move =>
  async () =>
    pageHook.gm(line);

import { differencesOf } from '../../../src/names/activities/spotLevels';
import type { Game } from '../harness/Game';

export const PICTURES = 'prefab_dls_zhaocha_mission';
export const QUESTION = 'prefab_dls_zhyx_answer/mid';

/** Taps places of the upper picture. */
export async function tapPicture(game: Game, ...places: { x: number; y: number }[]): Promise<void> {
  const layer = await game.waitFor(`${PICTURES}/mid/top/pos`);
  await game.advance(0.5);
  for (const place of places) game.finger.tap(layer.toWorld(place));
  await game.advance(0.1);
}

/** Finds all differences of the level that is on show, and goes on from its result. */
export async function passLevel(game: Game, level: number): Promise<void> {
  await tapPicture(game, ...differencesOf(level));
  await game.tap('prefab_dls_zhaocha_result/win/btn_exit');
}

/** Gives the first option as the answer to the question on show. */
export async function answerFirst(game: Game): Promise<void> {
  await game.waitFor(`${QUESTION}/sprite_btn`);
  await game.tap(`${QUESTION}/answer/1`);
  await game.tap(`${QUESTION}/sprite_btn`);
  await game.waitFor(`${QUESTION}/right`);
}

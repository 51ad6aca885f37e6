import { findNode } from './findNode';
import type { Game } from './Game';

/** A point that no window covers. */
export const BESIDE = { x: 20, y: 180 };
/** Seconds after which the rewards that show take a tap. */
const READING = 0.5;
const MOST_TAPS = 40;

/** Waits for rewards, and taps them away with all that comes with them. */
export async function closeRewards(game: Game): Promise<void> {
  const rewards = await game.waitFor('DropReward');
  for (let taps = 0; rewards.isValid; taps++) {
    if (taps > MOST_TAPS) throw new Error('The rewards stay open.');
    await game.advance(READING);
    if (rewards.isValid) game.finger.tap(BESIDE);
  }
}

/** The same for all rewards that show one after the other; there may be none. */
export async function closeAllRewards(game: Game): Promise<void> {
  while (findNode('DropReward')) {
    await closeRewards(game);
    await game.advance(READING);
  }
}

/** Agrees to the question that shows. */
export const answerYes = (game: Game): Promise<void> => game.tap('prefab_tip_window/window/btn_left');

/** Waits for a toast, and until it has gone. Answers what it said. */
export async function toastText(game: Game): Promise<string | undefined> {
  const text = await game.waitFor(() => game.textOf('Toast'));
  await game.waitFor(() => !findNode('Toast')?.activeInHierarchy);
  return text;
}

/** Opens a dialog by its button, waits until the text can be read in it, and closes it. */
export async function lookInto(game: Game, button: string, dialog: string, text: string | RegExp): Promise<void> {
  await game.tap(button);
  await game.waitFor(() => game.textOf(`${dialog}/window`)?.match(text));
  await game.tap(`${dialog}/window/btn_close`);
}

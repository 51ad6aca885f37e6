import { afterAll, afterEach, beforeAll, expect, vi } from 'vitest';
import { Game, type GameOptions } from './Game';

/**
 * Gives the tests of one file a game that has started; they play on where the one before has ended. A test fails when the
 * client has logged an error, whatever else it expects. `trouble` names those that it brings about.
 */
export function playGame(options?: GameOptions, trouble?: RegExp): Game {
  const game = new Game(options);
  const errors: string[] = [];
  vi.spyOn(console, 'error').mockImplementation((...texts) => void errors.push(texts.join(' ')));
  const expectNoError = () => expect(errors.splice(0).filter(line => !trouble?.test(line))).toEqual([]);

  beforeAll(async () => {
    const isThere = await game.start();
    expectNoError();
    expect(isThere).toBe(true);
  }, 60_000);
  afterEach(expectNoError);
  afterAll(() => game.stop());
  return game;
}

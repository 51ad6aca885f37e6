/*
 * Checks that the game opens in a browser under its expected title.
 */
import { expect, it } from 'vitest';
import { playInBrowser } from './game';

const open = playInBrowser();

it('opens the game without an error', async () => {
  const page = await open();
  expect(await page.page.title()).toBe('绿茵经理人');
});

import { expect, it } from 'vitest';
import { playInBrowser } from './game';

const open = playInBrowser();

it('opens the game without an error', async () => {
  const page = await open();
  expect(await page.page.title()).toBe('绿茵经理人');
});

it('shows a prefab in the gallery, from the list of all, with its buttons in reach', async () => {
  const page = await open('gallery/');
  await page.page.getByText('prefab_tip_window', { exact: true }).click();
  await page.ready();
  await page.tap('Gallery/prefab_tip_window/window/btn_left');
});

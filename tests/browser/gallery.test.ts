import { expect, it } from 'vitest';
import { playInBrowser } from './game';

const open = playInBrowser();

it('finds a prefab in the list, shows it with its buttons in reach, and comes back to the same place', async () => {
  const page = await open('gallery/');
  await page.page.keyboard.type('common tip_win');
  await page.page.getByText('prefab_tip_window', { exact: true }).click();
  await page.page.waitForURL(/path=/);
  await page.ready();
  await page.tap('Gallery/prefab_tip_window/window/btn_left');
  await page.page.goBack();
  await page.ready();
  expect(await page.page.getByRole('searchbox').inputValue()).toBe('common tip_win');
  expect(await page.page.locator('nav a:visible').count()).toBe(1);
});

it('is as sharp in a window that has grown as in a new one', async () => {
  const path = 'gallery/?module=gallery&path=kit';
  const [fresh, grown] = [await open(path), await open(path)];
  const size = grown.page.viewportSize()!;
  await grown.page.setViewportSize({ width: 300, height: 534 });
  await grown.page.reload();
  await grown.ready();
  await grown.rest();
  await grown.picture();
  await grown.page.setViewportSize(size);
  const looksAlike = async () => (await fresh.picture()).equals(await grown.picture());
  await expect.poll(looksAlike, { timeout: 20_000 }).toBe(true);
});

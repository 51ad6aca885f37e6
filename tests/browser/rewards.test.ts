import { it } from 'vitest';
import type { GamePage } from '../../scripts/GamePage.mjs';
import { playInBrowser } from './game';

const open = playInBrowser();
const LONG = 180_000;
const QUESTION = 'prefab_tip_window/window';

async function enter(): Promise<GamePage> {
  const page = await open();
  await page.enter('veteran', 'veteran');
  return page;
}

async function order(page: GamePage, line: string): Promise<void> {
  await page.call('closeAll');
  await page.page.keyboard.press('Escape');
  await page.write('Console/bg/input', line);
  await page.tap('Console/bg/btn_send');
  await page.tap('Console/bg/btn_close');
}

it('shows the sequence of whatever the console gives', { timeout: LONG }, async () => {
  const page = await enter();
  for (const [line, view] of [
    ['gm item box_gold 5', 'prefab_drop_common'],
    ['gm player 1018', 'prefab_drop_member'],
    ['gm equip 3131', 'prefab_drop_equip'],
    ['gm level 61', 'prefab_teamLevelUp_popWindow'],
  ] as const) {
    await order(page, line);
    await page.see(view);
  }
});

it('ends an advert and a purchase in a reward', { timeout: LONG }, async () => {
  const page = await enter();
  await page.open('prefab_chest', 'chest');
  await page.tap('advert/btn_ad');
  await page.tap(`${QUESTION}/btn_right`);
  await page.see('prefab_drop_common');
  await page.call('closeAll');
  await page.open('prefab_pay', 'pay');
  await page.tap('view/content/node7');
  await page.tap(`${QUESTION}/btn_left`);
  await page.see('prefab_drop_common');
});

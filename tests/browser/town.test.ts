/*
 * Plays one account through its street and its settings in a browser, by drags, taps and `gm`
 * commands, and checks what the screen shows afterwards. Each test has to call `enter` first, for
 * it fills the `page` that the helpers share. `walkInto` steers by measuring positions after its
 * drags, and `expectPay` puts it between two readings of the purse. Where a change may come late,
 * the checks poll for up to 15 seconds.
 */
import { beforeAll, expect, it } from 'vitest';
import type { GamePage } from '../../scripts/GamePage.mjs';
import { playInBrowser } from './game';

const open = playInBrowser();

const PURSE = 'Main/popup/res';
const BOARD = 'prefab_team/board';
const SERVERS = 'prefab_server_window/window';
const SOON = { timeout: 15_000 };
/** Where the second cell of a list lies on the page. */
const SECOND = { card: [295, 790], title: [480, 770] } as const;
const STICK = 80;
const NEAR = 25;
/** A little less than he runs in a second. */
const PACE = 500;

let page: GamePage;

const placeOf = (path: string): Promise<{ x: number; y: number } | undefined> => page.call('placeOf', path);
const user = async () => (await placeOf('player_user'))!;
const read = (path: string): Promise<string> => page.call('read', path);

async function pass(seconds: number): Promise<void> {
  await page.rest();
  await page.call('play', seconds);
}

/** Past the windows that greet him. */
async function enter(): Promise<void> {
  page = await open();
  await page.enter('veteran', 'veteran');
  // The text is read only after two seconds of play, so a dialog that opens late still brings
  // another round. An empty text ends the loop.
  do {
    await page.call('closeAll');
    await pass(2);
    await page.rest();
  } while (await read('Main/dialog'));
}

async function tap(...paths: string[]): Promise<void> {
  for (const path of paths) {
    await page.tap(path);
    await pass(0.5);
  }
}

/** Along the lower kerb, against which small steps can be made, and then straight up. */
async function walkInto(path: string): Promise<void> {
  await page.see(path);
  const goal = (await placeOf(path))!;
  await page.call('drag', 0, -STICK, 1.2);
  // The sign of `way` gives the direction, its size both the tilt and the time. At 1300 the tilt
  // is cut from 325 to 80 and held for floor(2.6) / 2 = 1 second; at 200 it is 50 with a time of
  // 0. Measuring anew after each drag corrects an inexact one.
  for (let way = goal.x - (await user()).x; Math.abs(way) > NEAR; way = goal.x - (await user()).x)
    await page.call(
      'drag',
      Math.max(-STICK, Math.min(STICK, way / 4)),
      -STICK / 2,
      Math.floor(Math.abs(way) / PACE) / 2,
    );
  // Goes up by short pushes until he is within 25 of the goal or a push gains no height, so an
  // obstacle cannot keep the loop running. `-Infinity` lets the first push through.
  for (
    let before = -Infinity, { y } = await user();
    y > before && y < goal.y - NEAR;
    [before, y] = [y, (await user()).y]
  )
    await page.call('drag', 0, STICK, 0);
  await pass(1.5);
}

async function expectPay(path: string): Promise<void> {
  // Has to be read before the walk, which is what sets off the payment. A change either way
  // counts.
  const before = await read(PURSE);
  await walkInto(path);
  await expect.poll(() => read(PURSE), { ...SOON, message: path }).not.toBe(before);
}

// No guide, and no introduction of an event's pool, is to take him by the hand behind a door.
beforeAll(async () => {
  // A page of its own, closed at the end: `page` stays unset until `enter`, which logs in with the
  // same account.
  const first = await open();
  await first.enter('veteran', 'veteran');
  for (const line of ['guides', 'activity all stop']) await first.call('gm', line);
  await first.rest();
  await first.page.close();
}, 120_000);

it('lets the veteran walk his street from end to end, through its doors, and collect and build', {
  timeout: 240_000,
}, async () => {
  await enter();
  await page.call('drag', -STICK, 0, 4);
  expect((await user()).x).toBeLessThan(-3000);
  await walkInto('collider_fuben');
  await page.see('prefab_mission');
  await tap('prefab_topnav/btn_shequ');
  await page.see('prefab_city_chaocai_progress/exp');
  await walkInto('collider_get_exp');
  await expect.poll(() => page.call('find', 'prefab_city_chaocai_progress/exp'), SOON).toBe(false);
  await expectPay('collider_ticketReward');
  for (const [door, screen] of [
    ['kiosk/collider_dailyShop', 'Shop'],
    ['scout/collider_drop', 'prefab_drop'],
  ]) {
    await walkInto(door);
    await page.see(screen);
    await pass(1);
    await tap('btn_back');
  }
  await expectPay('collider_fanShopReward');
  await expectPay('prefab_fitnessroom/lvUp/collider_structure');
  await page.see('prefab_structureUpLv');
  expect(await read('prefab_structureUpLv/window/txt_name')).toBe('健身房 Lv.3');
  while (await read('Main/dialog')) {
    await page.page.mouse.click(20, 1150);
    await pass(1);
  }
  await page.call('drag', STICK, -STICK / 2, 3);
  expect((await user()).x).toBeGreaterThan(3300);
  await page.call('drag', -STICK, -STICK / 2, 2);
  await page.call('gm', 'streetbox 5');
  await pass(4);
  // Counts down to the highest box that has a place: if 9 and 8 have none and 7 has one, it stays
  // at 7. Box 1 is not looked up here, but `walkInto` still waits to see it.
  let newest = 9;
  while (newest > 1 && !(await placeOf(`reward_streetBox_${newest}`))) newest--;
  await expectPay(`reward_streetBox_${newest}`);
});

it('lets him change his name, his looks, a setting and the server', { timeout: 240_000 }, async () => {
  await enter();
  const power = await page.call('teamPower');
  await tap('prefab_topui/role/userhead', `${BOARD}/member/btn_rename`);
  await tap('prefab_rename/sprite_sz');
  await pass(0.5);
  // Nothing is typed, so the expected name is known only from the field and has to be read before
  // the window is confirmed.
  const name = await read('prefab_rename/input');
  await tap('prefab_rename/btn_ok', 'prefab_tip_window/window/btn_left');
  await pass(1);
  await expect.poll(() => read(`${BOARD}/member/label_name`), SOON).toBe(name);
  await tap('stage/btn_head', 'prefab_headChange/window/tbview/view/content/3', 'prefab_headChange/window/btn_change');
  await expect.poll(() => page.call('find', 'prefab_headChange'), SOON).toBe(false);
  await tap('stage/btn_appearance', 'tabs/btnCloth');
  await page.see('tick');
  // The place of the tick shows which card is chosen, so the click has worked once the tick has
  // moved.
  const worn = await placeOf('tick');
  await page.page.mouse.click(...SECOND.card);
  await expect.poll(() => placeOf('tick'), SOON).not.toEqual(worn);
  await tap('stage/btn_title');
  await page.see('prefab_titleNode');
  await page.page.mouse.click(...SECOND.title);
  await tap(`${BOARD}/title/btnUse`);
  await page.see(`${BOARD}/title/has`);
  await tap('stage/btn_duifu', '烈焰红');
  await expect.poll(() => page.call('teamPower'), SOON).toBeGreaterThan(power);
  await tap('stage/btn_setting', 'baseSet/music/trigger');
  await page.see('baseSet/music/trigger/label_close_light');
  await tap('btnGroup/btn_changeServer');
  await page.see(SERVERS);
  await tap('经典专区', '荣耀一区(S3)', 'prefab_tip_window/window/btn_left');
  await page.see('Login/ui/login');
});

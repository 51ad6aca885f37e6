import { expect, it } from 'vitest';
import type { GamePage } from '../../scripts/GamePage.mjs';
import { COFFEE_SPOTS } from '../../src/names/society/plazaScenes';
import { enterAsTwo, playInBrowser } from './game';

const open = playInBrowser();
const FINISH = 'prefab_finishcoffee/window';
const INVITATION = 'prefab_tip_window/window';
const inPlaza = (id: string) => `prefab_union_canvas/mid/mid/player_${id}`;
const inCafe = (id: string) => `prefab_scene_canvas/mid/mid/player_${id}`;

async function walk(page: GamePage, figure: string, ...way: [x: number, y: number][]): Promise<void> {
  for (const [x, y] of way) await page.call('steer', figure, { x, y });
}

async function enterPlaza(page: GamePage): Promise<void> {
  await page.tap('prefab_topnav/btn_union');
  await page.see('prefab_union_building_team');
  await page.rest();
}

const untilGone = (page: GamePage, path: string) =>
  expect.poll(() => page.call('find', path), { timeout: 30_000 }).toBe(false);

/** Runs in the page: the x of a figure in every frame, until it has passed a place. */
async function watch([figure, until]: readonly [string, number]): Promise<number[]> {
  const { place } = (window as unknown as { __game: { place(name: string): { x: number } } }).__game;
  const frames: number[] = [];
  for (; place(figure).x < until; await new Promise(requestAnimationFrame)) frames.push(place(figure).x);
  return frames;
}

it('lets two people meet in the plaza, and make and drink a coffee', { timeout: 300_000 }, async () => {
  const [guest, maker] = await enterAsTwo(open);
  const [guestId, makerId] = await Promise.all([guest.call('playerId'), maker.call('playerId')]);
  await enterPlaza(maker);
  await enterPlaza(guest);
  await Promise.all([guest.see(inPlaza(makerId)), maker.see(inPlaza(guestId))]);

  const [frames]: [number[], unknown] = await Promise.all([
    maker.page.evaluate(watch, [inPlaza(guestId), 2400] as const),
    walk(guest, inPlaza(guestId), [2504, 60]),
  ]);
  const steps = frames.slice(1).map((x, i) => x - frames[i]);
  // He never steps back, and is drawn at many places between two of his reports.
  expect(Math.min(...steps)).toBeGreaterThanOrEqual(0);
  expect(steps.filter(step => step > 0).length).toBeGreaterThan(40);

  await walk(guest, inPlaza(guestId), [2504, 200]);
  await guest.see('prefab_coffee_building_coffeecup');
  await guest.see('prefab_coffee_btns');
  await walk(guest, inCafe(guestId), [-160, -460]);
  // Whoever stands in the plaza is asked by bots now and then. The maker declines one, and goes with his friend.
  await maker.call('gm', 'coffee now');
  await maker.see('coffeeBubble/btn');
  await guest.tap('prefab_menu/window/btnPick');
  await guest.tap('prefab_coffeeInvite/window/union/tableview/view/content/prefab_lineNode/btnInvite');
  await maker.tap('coffeeBubble/btn');
  await maker.tap(`${INVITATION}/btn_right`);
  await expect.poll(() => maker.call('read', INVITATION), { timeout: 30_000 }).toContain('绿茵老将');
  await maker.tap(`${INVITATION}/btn_left`);
  await Promise.all([
    guest.see(inCafe(makerId)),
    maker.see('prefab_coffee_building_coffeecup'),
    maker.see('prefab_coffee_btns'),
  ]);

  for (const station of ['coffeecup', 'coffee', 'milk', 'table'] as const) {
    const { x, y } = COFFEE_SPOTS[station];
    const bar = `prefab_coffee_building_${station}/slider`;
    await walk(maker, inCafe(makerId), [Math.max(-300, x), 10], [Math.max(-300, x), y * 1.15]);
    await maker.see(bar);
    await untilGone(maker, bar);
    if (station !== 'table') await walk(maker, inCafe(makerId), [Math.max(-300, x), 10]);
  }
  await Promise.all([guest.see(`${FINISH}/order`), maker.see(`${FINISH}/maker`)]);
  expect(await guest.call('read', `${FINISH}/order`)).toContain('绿茵宿敌');
  for (const page of [guest, maker]) {
    await page.wait(500);
    await page.call('drag', 0, 0, 0, 375, 60);
    await untilGone(page, 'prefab_scene_canvas');
  }

  await guest.tap('prefab_topnav/btn_shequ');
  await untilGone(maker, inPlaza(guestId));
  await enterPlaza(guest);
  await maker.see(inPlaza(guestId));
  await guest.page.close();
  await untilGone(maker, inPlaza(guestId));
});

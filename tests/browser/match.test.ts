import { it } from 'vitest';
import type { GamePage } from '../../scripts/GamePage.mjs';
import { playInBrowser } from './game';

const open = playInBrowser();
const LONG = 240_000;
const CHOICE = 'prefab_battle_qte';
const REST = 'prefab_battle_zhanshu/mid/middlerest';
const RESULT = 'prefab_battle_result';
const EDITOR = 'prefab_embattle';
/** Seconds of game time that no match outlasts. */
const LONGEST = 400;

async function enter(): Promise<GamePage> {
  const page = await open();
  await page.enter('veteran', 'veteran');
  return page;
}

/** Plays on until a node shows. At each choice on the way, a skill that glows is used, or else `option` is tapped. */
async function playUntil(page: GamePage, path: string, option?: 'left' | 'right'): Promise<void> {
  for (let seconds = 0; !(await page.call('find', path)); seconds += 0.5) {
    if (seconds > LONGEST) throw new Error(`The match never came to ${path}.`);
    if (option && (await page.call('find', CHOICE)))
      await page.tap(`${CHOICE}/${(await page.call('find', `${CHOICE}/mid/effect`)) ? 'mid' : option}`);
    await page.call('play', 0.5);
  }
}

it('plays a match faster, with new tactics at half time, then by itself, and skips', { timeout: LONG }, async () => {
  const page = await enter();
  // One match in fifty has a half without a choice.
  await page.call('gm', 'match full seed=3');
  await playUntil(page, 'btn_scale');
  await playUntil(page, CHOICE);
  await page.tap('btn_scale');
  await playUntil(page, REST, 'right');

  await page.tap(`${REST}/btn_changerole`);
  await page.tap(`${EDITOR}/bot/menu/btn_formation`);
  await page.tap('prefab_embattle_changeFormation/itemList/view/content/1/btn_formation');
  await page.tap('prefab_embattle_changeFormation/btn_close');
  await page.tap(`${EDITOR}/mid/blue_4_6`);
  await page.tap('prefab_embattle_change/table_view/view/content/1');
  await page.tap(`${EDITOR}/bot/menu/btn_next`);
  await playUntil(page, 'prefab_battle_changerole');

  await playUntil(page, CHOICE);
  await page.tap('btn_auto');
  await playUntil(page, 'prefab_battle_zhanshu');
  if (await page.call('find', 'btn_jump')) await page.tap('btn_jump');
  await playUntil(page, RESULT);
  await page.tap(`${RESULT}/label_close`);
  await page.see('Root/RootCanvas/Main/ui/main');
});

it('plays a shoot-out, and a replay', { timeout: LONG }, async () => {
  const page = await enter();
  await page.call('gm', 'match shootout');
  await playUntil(page, `${RESULT}/label_dianqiudazhan`, 'left');
  await page.tap(`${RESULT}/label_close`);
  await page.call('gm', 'replay corner');
  await playUntil(page, 'prefab_battle_info');
  await playUntil(page, RESULT);
});

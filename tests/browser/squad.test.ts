import { expect, it } from 'vitest';
import { FIRST_ELEVEN, type Player, players, playersOf } from '../../content/catalogue/players';
import { formations, slotsOf } from '../../content/catalogue/squad/formations';
import type { GamePage } from '../../scripts/GamePage.mjs';
import { playInBrowser } from './game';

const open = playInBrowser();
const NAME = 'grower';
const CARD = 'prefab_commonRoleDetail/window';
const EDITOR = 'prefab_embattle';
const MATERIALS = 'prefab_upStarList/window/ItemList/view/content';
/** The currencies of the squad's screens. */
const EXPERIENCE = 'Main/popup/res';
const MOST_TAPS = 20;
const POSITIONS = [0, 1, 2, 3, 4];
/** The toggles of the squad's list, by position. */
const TOGGLES = ['Toggle6', 'Toggle5', 'Toggle4', 'Toggle3', 'Toggle2'];

const plainPlayer = (quality: number, type: number) =>
  playersOf(quality, type).find(({ sp, memberId }) => !sp && !FIRST_ELEVEN.includes(memberId))!;

/** A new club's eleven, with what some weeks of play bring. Whoever is drawn, there is something for his position. */
const MEANS = [
  ...['tutorial skip', 'guides', 'level 40', 'tier 3', 'street brazil', 'videos', 'coach 2004', 'activity all stop'],
  ...['icon_draw 10', 'icon_memberexp 900000', 'item_playbook 10'].map(item => `item ${item}`),
  ...['glove', 'bandage', 'board', 'boots'].map(material => `item item_${material} 20`),
  ...[3001, 3002, 3003].map(id => `equip ${id}`),
  ...[1, 4, 8, 10, 9].map(number => `number ${number}`),
  ...POSITIONS.flatMap(type => [3, 4].map(quality => `player ${plainPlayer(quality, type).memberId}`)),
];

let page: GamePage;

const shows = (path: string): Promise<boolean> => page.call('find', path);
const read = (path: string): Promise<string> => page.call('read', path);

async function pass(seconds: number): Promise<void> {
  await page.rest();
  await page.call('play', seconds);
}

async function tap(...paths: string[]): Promise<void> {
  for (const path of paths) {
    await page.tap(path);
    await pass(0.5);
  }
}

/** Taps where only a popup's mask can be, until it has gone. */
async function tapAway(view: string): Promise<void> {
  await page.see(view);
  let taps = 0;
  do {
    if (++taps > MOST_TAPS) throw new Error(`${view} stays, under: ${await read('Main/dialog')}`);
    await pass(1.2);
    await page.page.mouse.click(20, 1150);
    await pass(0.3);
  } while (await shows(view));
}

async function expectRise(step: string, play: () => Promise<unknown>): Promise<void> {
  const before = await page.call('teamPower');
  await play();
  // A busy machine's server takes its time.
  await expect.poll(() => page.call('teamPower'), { message: step, timeout: 10_000 }).toBeGreaterThan(before);
  // The banner of the rise goes by itself.
  await pass(4);
}

async function prepare(): Promise<void> {
  const first = await open();
  await first.enter(NAME);
  for (const line of MEANS) await first.call('gm', line);
  await first.rest();
  await first.page.close();
  page = await open();
  await page.enter(NAME);
  do {
    await page.call('closeAll');
    await pass(3);
    await page.rest();
  } while (await read('Main/dialog'));
}

/** Answers the best of those who are revealed. */
async function drawTen(): Promise<Player> {
  const revealed: Player[] = [];
  await tap('prefab_toparound/right_bot/btn_drop');
  // The screen takes no taps until it has told the guides that it is there.
  await pass(1);
  await tap('prefab_drop/btns/right/btn_get');
  await pass(2);
  do {
    await pass(5);
    await page.see('prefab_drop_result/btn_get');
    const name = await read('prefab_drop_result/name/rich_name');
    revealed.push(players.find(player => player.name === name)!);
    await tap('prefab_drop_result/btn_get');
  } while (await shows('prefab_drop_result'));
  await tapAway('DropReward');
  await pass(1);
  // A lucky draw is followed by the offer to tell others, or by a pack.
  if (await shows('prefab_share_drop')) await tap('prefab_share_drop/btn_cancel');
  await pass(1);
  if (await shows('prefab_tanlian')) await tapAway('prefab_tanlian');
  await tap('prefab_drop/btn_back');
  return revealed.sort((a, b) => b.quality - a.quality)[0]!;
}

it('grows a drawn player in every way, each of which makes the team stronger, and resets him', {
  timeout: 300_000,
}, async () => {
  await prepare();
  const best = await drawTen();
  const { line, x } = slotsOf(formations[0]!).find(slot => slot.line === best.type)!;
  const openCard = () =>
    tap(`prefab_role/ToggleGroup/${TOGGLES[best.type]}`, `table_view/view/content/${best.pic.replace(/^bs/, '')}`);
  const openEditor = () => tap('prefab_role/btnGroup/btn_formation');
  const listed = async () => (await read(MATERIALS)).match(/Lv\./g)!.length;
  const grow = () => tap(`${CARD}/upLevel/btn_upLevel`);

  await tap('prefab_topnav/btn_qiuyuan');
  await openEditor();
  await expectRise('line-up', () => tap(`${EDITOR}/mid/blue_${line}_${x}`, best.name));
  if (await shows('prefab_embattle_exchangeMember')) await tap('prefab_embattle_exchangeMember/window/btn_change');
  await tap(`${EDITOR}/bot/menu/btn_save`);

  await openCard();
  const experience = await read(EXPERIENCE);
  await expectRise('levels', grow);
  await expectRise('break', async () => {
    await grow();
    await tapAway('prefab_roleBreak_popWindow');
  });
  await expectRise('more levels', grow);
  let materials = 0;
  await expectRise('star', async () => {
    await tap(`${CARD}/btn_star_tag`, `${CARD}/upStar/cost1/prefab_commonRoleCard`);
    materials = await listed();
    // The list begins with the starters, who can't be spent.
    for (const quality of [3, 4]) {
      const { name } = plainPlayer(quality, best.type);
      if ((await read(MATERIALS)).includes(name)) await tap(name);
    }
    await tap('prefab_upStarList/window/btn_confirm');
    await tap(`${CARD}/upStar/btn/btn_upStar`);
    await tapAway('prefab_roleUpStarResult');
  });
  await tap(`${CARD}/btn_level_tag`);
  await expectRise('equipment', () => tap(`${CARD}/top/detail/equip/bar/btn_wear`));
  await expectRise('number', () => tap(`${CARD}/top/detail/btn_cloth`, 'prefab_clothView/window/btn_confirm'));
  await expectRise('video', () => tap(`${CARD}/top/detail/btn_skillVideo`, 'prefab_videoSelectView/window/btn_equip'));
  await tap(`${CARD}/btn_close`);

  await tap('prefab_role/btnGroup/btn_coach', 'prefab_coachFormat/window/top/formatGroup/view/content/4-2-2-2');
  for (let lv = 0; lv < 5; lv++) await tap('prefab_coachFormat/window/btnLv');
  await tap('prefab_coachFormat/window/btn_close');
  await openEditor();
  await tap(`${EDITOR}/bot/menu/btn_coachGroup`, 'prefab_embattle_coachgroup/group/coach1/btn_add');
  await expectRise('coach', () => tap('prefab_embattle_coach_change/table_view/view/content/0'));
  await tap('prefab_embattle_coachgroup/btn_close', `${EDITOR}/bot/menu/btn_formation`);
  // It has room for a second forward, who comes from the bench.
  await expectRise('formation', async () => {
    await tap('prefab_embattle_changeFormation/itemList/view/content/1/btn_formation');
    await tap('prefab_embattle_changeFormation/btn_close', `${EDITOR}/bot/btn_AllOn`);
  });
  await tap(`${EDITOR}/bot/menu/btn_save`);

  await openCard();
  expect(await read(EXPERIENCE)).not.toBe(experience);
  await tap(`${CARD}/upLevel/btn_rebuild`, 'prefab_rebuildWindow/window/btn');
  await tapAway('DropReward');
  await pass(2);
  expect(await read(EXPERIENCE)).toBe(experience);
  expect(await read(`${CARD}/upLevel`)).toContain('Lv.1/20');
  // The card that his star took is there for the next one.
  await tap(`${CARD}/btn_star_tag`, `${CARD}/upStar/cost1/prefab_commonRoleCard`);
  expect(await listed()).toBe(materials);
});

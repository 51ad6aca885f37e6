import { beforeAll, expect, it, vi } from 'vitest';
import { items } from '../../../content/catalogue/items';
import { players } from '../../../content/catalogue/players';
import {
  coachReward,
  equipmentReward,
  itemReward,
  numberReward,
  playerReward,
} from '../../../content/catalogue/rewards';
import { coaches } from '../../../content/catalogue/squad/coaches';
import { equipment } from '../../../content/catalogue/squad/equipment';
import { jerseyNumbers } from '../../../content/catalogue/squad/numberSkills';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { touches } from '../../../src/engine/input/TouchHub';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { GameModule } from '../../../src/names/GameModule';
import { Actions, Network } from '../../../src/net/Network';
import { playGame } from '../harness/playGame';

const game = playGame();
const CELLS = 'DropReward/prefab_drop_common/window/sprite_bg/ScrollView/view/content';

const gold = itemReward('icon_money', 25_000);
const player = (index: number, more: object) => ({
  ...playerReward(players[index]!.memberId),
  sp: 0,
  currNum: 1,
  ...more,
});
const jersey = numberReward(jerseyNumbers[0]!.skillId);
const boots = { ...equipmentReward(equipment[0]!.id, 7), quality: 6 };

function tapAside(): void {
  touches.press({ x: 20, y: 1300 });
  touches.release({ x: 20, y: 1300 });
}

/** Taps through the sequence, and answers its views in their order. */
async function tapThrough(): Promise<string[]> {
  const seen: string[] = [];
  const dialog = await game.waitFor('DropReward');
  while (dialog.isValid) {
    await game.advance(0.7);
    seen.push(dialog.children[0]!.name.replace('prefab_drop_', ''));
    tapAside();
    await game.advance(0.1);
  }
  return seen;
}

/** What a server sends for fields that a record lacks. */
const missing: object = { numFlag: null, lv: null, season: null };

const gm = (word: string, param: string) => Network.Instance.send(Actions.gm, null, word, param);

beforeAll(() => game.enter());

it.each([
  ['each rarity by itself first', [gold, boots, jersey, player(0, {})], ['member', 'cloth', 'equip', 'common']],
  ['known players only in the list', [player(0, { currNum: 2 }), player(1, { handbook: 1 })], ['common']],
  ['a special player each time', [player(0, { currNum: 3, sp: 1 })], ['member', 'common']],
  ['records with empty fields', [{ ...boots, quality: 4, ...missing }], ['common']],
  ['nothing for no rewards', [], []],
])('shows %s, and then goes on', async (_, rewards, views) => {
  const goOn = vi.fn();
  gcore.uiMgr.showDropReward(rewards, goOn);
  expect(views.length ? await tapThrough() : []).toEqual(views);
  expect(goOn).toHaveBeenCalledOnce();
});

it('takes no tap in the first moment, skips further new players, and lists them all', async () => {
  gcore.uiMgr.showDropReward([player(0, {}), player(1, {}), player(2, {}), gold]);
  await game.waitFor('DropReward/prefab_drop_member');
  tapAside();
  await game.advance(0.6);
  expect(game.textOf('DropReward/prefab_drop_member/label_name')).toBe(players[0]!.name);
  await game.tap('DropReward/prefab_drop_member/btn_skip');
  await game.waitForText(CELLS, players[2]!.name);
  expect(await tapThrough()).toEqual(['common']);
});

it.each([2, 6])('closes the list of %i rewards by a tap between them, and not by one on them', async count => {
  gcore.uiMgr.showDropReward(Array(count).fill(gold));
  const content = await game.waitFor(CELLS);
  await game.advance(1.5);
  const [left, right] = content.children;
  game.finger.tap(left!);
  await game.tap('prefab_itemDetail/window/btn_close');
  await game.advance(0.3);
  const [from, to] = [left!, right!].map(cell => cell.toWorld({ x: 0, y: 0 }));
  game.finger.tap({ x: (from!.x + to!.x) / 2, y: from!.y });
  await game.advance(0.1);
  expect(content.isValid).toBe(false);
});

it('has a cell for everything of the catalogue', async () => {
  const all = [
    ...items.map(({ pic }) => itemReward(pic, 3)),
    coachReward(coaches[0]!.coachId),
    playerReward(players[0]!.memberId, 5),
  ];
  gcore.uiMgr.showDropReward(all);
  const content = await game.waitFor(CELLS);
  await game.advance(1.5);
  expect(content.children.filter(cell => cell.find('icon')?.active)).toHaveLength(all.length);
  await tapThrough();
});

it('rewards a share after the player is back, as often as a day allows', async () => {
  const before = User.Instance.diam;
  for (const isRewarded of [true, true, true, false]) {
    gcore.uiMgr.showDropReward([boots]);
    const share = await game.waitFor('DropReward/prefab_drop_equip/share');
    await game.waitFor(() => share.find('btn_share')!.active);
    expect(share.find('bubble')!.active).toBe(isRewarded);
    await game.tap('DropReward/prefab_drop_equip/share/btn_share');
    await tapThrough();
    if (isRewarded) await tapThrough();
  }
  expect(User.Instance.diam - before).toBe(60);
});

it('celebrates VIP level and level one after the other', async () => {
  gm('exp', '30000');
  gm('vipPoint', '20000');
  const vip = 'prefab_vipLevelUp_popWindow';
  await game.waitFor(vip);
  expect(game.textOf(`${vip}/tip/level/intro`)).toBe('9');
  expect(game.textOf(`${vip}/sprite_bg`)).toContain('每天可以跳过5次广告');
  expect(game.textOf('prefab_teamLevelUp_popWindow')).toBeUndefined();
  await game.advance(0.5);
  tapAside();
  const level = await game.waitFor('prefab_teamLevelUp_popWindow');
  expect(game.textOf('prefab_teamLevelUp_popWindow/label_curNum/label_afterNum')).toBe('61');
  await game.waitFor(() => !level.isValid, 1.2);
});

it('counts a rise of strength up, and ends once when the next one comes', async () => {
  const onEnd = vi.fn();
  const rise = await game.open('prefab_teamBattleUp_popWindow', GameModule.Common, 1000, 37, onEnd);
  await game.advance(1.2);
  expect(game.textOf('prefab_teamBattleUp_popWindow/window/textContent/label_afterNum')).toBe('37');
  expect(User.Instance.inPlayBattleAnim).toBe(true);
  core.message.dispatchEvent(Events.Event_ManualCloseBattleUpDialog);
  await game.advance(1.5);
  expect([rise.isValid, User.Instance.inPlayBattleAnim, onEnd.mock.calls.length]).toEqual([false, false, 1]);
});

it('shows a promotion with the best of the market first, and tells the tutorial the new league', async () => {
  const heard = vi.fn();
  core.message.on(Events.Event_Guide, (_, record) => heard(record));
  const marketMemberShopList = [
    { name: '丙', quality: 5, sp: 0 },
    { name: '乙', quality: 5, sp: 1 },
    { name: '甲', quality: 6, sp: 0 },
  ].map(record => ({ ...record, pic: players[0]!.pic, type: 4 }));
  const promotion = { oldLeagueLv: 2, leagueLv: 3, goldAdd: '5%', fansAdd: 200, marketMemberShopList };
  const view = await game.open('prefab_matchLvUp_popWindow', GameModule.Match, promotion);
  tapAside();
  await game.advance(1);
  expect(game.textOf('prefab_matchLvUp_popWindow/bot/table')).toMatch(/甲.*乙.*丙/s);
  expect(view.find('mid/lv')!.active).toBe(false);
  tapAside();
  await game.advance(0.1);
  expect(heard).toHaveBeenCalledWith({ event: Events.Event_Guide_Trigger_EndLeagueUpgrade, arg: 3 });
});

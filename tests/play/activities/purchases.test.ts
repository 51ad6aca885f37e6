import { beforeAll, expect, it } from 'vitest';
import { playerOf } from '../../../server/world/player';
import { count } from '../../../server/world/progress/counters';
import { gcore } from '../../../src/core/gcore';
import { ActivityId as Id } from '../../../src/names/activities/ActivityId';
import { GameModule as Module } from '../../../src/names/GameModule';
import { Actions } from '../../../src/net/Network';
import { findNode } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { answerYes, closeAllRewards } from '../harness/windows';
import { holdings, startAlone } from './playing';

const WATCH_ADVERT = 'prefab_tip_window/window/btn_right';

const game = playGame();

/** Taps the button of the row that shows this, wherever its list stands. */
async function tapRow(list: string, button: string, isWanted: (text: string) => boolean): Promise<void> {
  const rows = await game.waitFor(`${list}/view/content`);
  const textOf = (index: number) => game.textOf(`${list}/view/content/row${index}`) ?? '';
  for (const [index, row] of rows.children.entries()) row.name = `row${index}`;
  await game.tap(`${list}/view/content/row${rows.children.findIndex((_, index) => isWanted(textOf(index)))}/${button}`);
}

/** Whatever is done must bring rewards, and show them. */
async function receive(purchase: () => Promise<unknown>): Promise<void> {
  const before = holdings(game);
  await purchase();
  await game.advance(0.5);
  if (findNode(WATCH_ADVERT)?.activeInHierarchy) await game.tap(WATCH_ADVERT);
  await game.waitFor('DropReward');
  await closeAllRewards(game);
  await game.advance(0.5);
  expect(holdings(game)).not.toEqual(before);
}

async function open(path: string, module: string, ...args: unknown[]): Promise<void> {
  gcore.uiMgr.closeAllDialog();
  await game.advance(1);
  await game.open(path, module, ...args);
  await game.advance(1);
}

beforeAll(async () => {
  await game.enter();
  game.dropPayPoints();
});

it.each([
  [Id.HaoLi, 'prefab_haoli', Module.Activity_haoli, 9],
  [Id.HaoLi2, 'prefab_haoli2', Module.Activity_haoli2, 3],
  [Id.MagicMan, 'prefab_magicman', Module.Activity_Magicman, 3],
  [Id.DLS_lianhuangou, 'prefab_lianhuangou', Module.Activity_Lianhuangou, 9],
  [Id.GongFangDuiJue, 'prefab_lianhuangou', Module.Activity_Lianhuangou, 3],
  [Id.JinXueJiuShu, 'prefab_lianhuangou', Module.Activity_Lianhuangou, 3],
])('opens chain %i at its next pack, be it free, for an advert or for money', async (id, prefab, module, packs) => {
  await startAlone(game, id);
  for (let taken = 0; taken < packs; taken++) {
    await open(prefab, module, id);
    const rows = await game.waitFor(`${prefab}/window/tbview/view/content`);
    const next = rows.children.find(row => ['mask', 'rewards/card1/lock'].every(mark => !row.find(mark)!.active));
    await receive(async () => game.finger.tap(next!.find('btn')!));
  }
});

it('sells for bricks, after a question', async () => {
  await startAlone(game, Id.droprush);
  await open('prefab_activity_droprush', Module.Activity_Droprush);
  await game.tap('prefab_activity_droprush/window/tags/tag2');
  const bricks = game.change(account => playerOf(account).brick);
  await receive(async () => {
    await tapRow('prefab_activity_droprush/window/gift/tableview', 'btn_buy', text => text.includes('金砖'));
    await answerYes(game);
  });
  expect(game.change(account => playerOf(account).brick)).toBe(bricks - 120);
});

it('sells a national kit once the free one is picked, and counts both', async () => {
  const window = 'prefab_baqiangrongyaoView/window';
  await startAlone(game, Id.BaQiangRongYao);
  await open('prefab_baqiangrongyaoView', Module.Activity_Baqingrongyao);
  await tapRow(`${window}/tableview`, 'btn_buy', text => text.includes('法国'));
  await answerYes(game);
  for (const next of [() => game.tapText(`${window}/tableview`, '¥30'), () => game.advance(1)]) {
    await game.waitFor('DropReward');
    await closeAllRewards(game);
    await next();
  }
  await receive(() => game.tap(`${window}/liangou/rewardNode/item2/card`));
});

it("opens both paid tracks of the queen's pass", async () => {
  const page = 'prefab_empressOrder/window/progressView';
  await startAlone(game, Id.Empress);
  game.change(account => count(account, 'matchPlayed', 20));
  await open('prefab_empressOrder', Module.Activity_Empress);
  for (const track of ['mid', 'high']) {
    await game.tap(`${page}/btn_${track}`);
    await game.tap('prefab_commonList_buyWindow/window/btn_buy');
    await game.waitFor(() => game.textOf(`${page}/btn_${track}`) === undefined);
    await closeAllRewards(game);
    await receive(() => game.tap(`${page}/btn_getLow`));
  }
});

const fameShop = { tag: 'mrt', getInfoAction: Actions.GreatCardGetShopInfo, buyAction: Actions.GreatCardGetShopBuy };

it.each([
  [Id.DianQiu, 'prefab_dianqiu', Module.Activity_DianQiu, ['看广告领取', '¥18']],
  [Id.QiuDuiChongXin, 'prefab_qiuduichongxin', Module.Activity_Qiuduichongxin, ['¥6']],
  [Id.ValentinePack, 'charge/prefab_valentine_charge', Module.Activity_Valentine, ['¥30']],
  [Id.mrt_card, 'prefab_liangou2', Module.Activity_Liangou, ['看广告领取'], fameShop],
])('sells the packs of %i in %s', async (id, prefab, module, prices, ...args) => {
  await startAlone(game, id);
  await open(prefab, module, ...args);
  for (const price of prices) await receive(() => game.tapText(prefab.split('/').at(-1)!, price));
});

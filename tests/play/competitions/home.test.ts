import { expect, it } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { armyPoints } from '../../../server/world/progress/armyPoints';
import { waitingChests } from '../../../server/world/things/expressChests';
import { countInBag } from '../../../server/world/things/items';
import { gcore } from '../../../src/core/gcore';
import { Sprite } from '../../../src/engine/draw/sprite/Sprite';
import type { Node } from '../../../src/engine/scene/Node';
import { ScrollView } from '../../../src/engine/widgets/ScrollView';
import { User } from '../../../src/model/User';
import { FuncId } from '../../../src/names/FuncId';
import { GameModule } from '../../../src/names/GameModule';
import { Actions, Network } from '../../../src/net/Network';
import { findNode } from '../harness/findNode';
import { finishMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { tapCell } from '../harness/tapCell';
import { BESIDE, closeRewards, toastText } from '../harness/windows';

const game = playGame();

const held = (pic: string) => countInBag(game.veteran, itemReward(pic, 1));

const BAG_LIST = 'prefab_bag/window/ItemList';

/** Taps the bag's cell that shows an item, wherever it stands. */
async function tapItem(pic: string): Promise<void> {
  await game.advance(0.5);
  const showsItem = (cell: Node) => cell.getAllBelow(Sprite).some(({ picture }) => picture?.path.includes(pic));
  game.finger.tap(findNode(`${BAG_LIST}/view/content`)!.children.find(cell => cell.active && showsItem(cell))!);
  await game.advance(0.5);
}

it('shoots a pile of chests open, and takes the bonus chest that this earns', async () => {
  await game.enter();
  await game.tap('prefab_topnav/btn_kuaidi');
  await game.tap('prefab_chest/bg/progressReward');
  expect(await toastText(game)).toContain('多拆一些');
  await game.tapText('prefab_chest', '踢开100个');
  await closeRewards(game);
  await game.waitFor(() => game.textOf('prefab_chest/bg/btn_open/txt') === '踢开36个');
  await game.tap('prefab_chest/bg/progressReward');
  await game.waitFor(() => game.textOf('prefab_chest/botBg/blueBtn/txt_num') === 'x43');
  expect(waitingChests(game.veteran).counts).toEqual([36, 43, 17, 6, 4]);
  await game.tap('prefab_topnav/btn_shequ');
});

it('claims tasks, whose points open a box, and begins anew on the next day', async () => {
  const page = 'prefab_task/window/daily';
  Network.Instance.send(Actions.quickAtt, () => {}, 901, 5);
  await game.open('prefab_task', GameModule.Task);
  for (const points of ['10', '25']) {
    await game.tapText(page, '领取');
    await closeRewards(game);
    expect(game.textOf(`${page}/active/label_active`)).toBe(points);
  }
  await game.tap(`${page}/active/box1`);
  await closeRewards(game);
  await game.waitFor(`${page}/active/box1/sprite_get`);
  await game.tap('prefab_task/window/tags/achievement');
  await game.tapText('prefab_task/window/achievement', '领取');
  await closeRewards(game);
  game.gm('clock', '1d');
  await game.tap('prefab_task/window/tags/daily');
  await game.waitFor(() => game.textOf(`${page}/active/label_active`) === '0');
  gcore.uiMgr.closeAllDialog();
});

it('opens boxes and merges pieces in the bag', async () => {
  await game.open('prefab_bag', GameModule.Bag);
  await tapItem('box_choose');
  await game.tap('prefab_itemManualDetail/window/use/btn_use');
  expect(await toastText(game)).toBe('请先选择一份奖励');
  await tapCell(game, 'prefab_itemManualDetail/window/contents', 0);
  await game.tap('prefab_itemManualDetail/window/use/count/btn_add');
  await game.tap('prefab_itemManualDetail/window/use/btn_use');
  await closeRewards(game);
  expect([held('box_choose'), held('item_boots')]).toEqual([48, 60]);
  await tapItem('box_gold');
  await game.tap('prefab_itemCasualDetail/window/use/btn_use');
  await closeRewards(game);
  expect(held('box_gold')).toBe(0);
  const pieces = held('piece_any5');
  await game.tap('prefab_bag/window/btnGroup/bg/btnPiece');
  await tapItem('piece_any5');
  await game.tap('prefab_itemSliderDetail/window/use/btn_use');
  await closeRewards(game);
  expect(held('piece_any5')).toBe(pieces % 20);

  const list = findNode(BAG_LIST)!.get(ScrollView)!;
  list.scrollToOffset(0, 100);
  expect(list.offset.y).toBeGreaterThan(0);
  await game.tap('prefab_bag/window/btnGroup/bg/btnPiece');
  await game.waitFor(() => list.offset.y === 0);
});

it('fills the shelves that a finger passes, which pay when they are empty', async () => {
  const top = 'prefab_fridge/sprite_fridge/top';
  await game.tap('prefab_bag/window/btn_fridge');
  await game.waitFor('prefab_fridge/sprite_fridge/bottom/rawGrid1');
  const { gold } = User.Instance;
  await game.drag(`${top}/1`, `${top}/3`, 1);
  await game.waitFor(`${top}/3/item`);
  game.gm('clock', '10m');
  await game.waitFor(() => User.Instance.gold === gold + 15 * 16_000);
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
});

it('sweeps for a material from its dialog, and counts what drops', async () => {
  const dialog = 'prefab_itemBreakDetail/window';
  await game.open('item/prefab_itemBreakDetail', GameModule.Common, { ...itemReward('item_glove', 9), currNum: 1 });
  const before = held('item_glove');
  await game.tapText(`${dialog}/taskGroup/view/content/line1`, '扫荡');
  await closeRewards(game);
  expect(held('item_glove')).toBeGreaterThan(before);
  expect(game.textOf(`${dialog}/item/label_num`)).toBe(`拥有：${1 + held('item_glove') - before}`);
  gcore.uiMgr.closeAllDialog();
});

it('beats an army of the challenge for points', async () => {
  const points = armyPoints(game.veteran);
  Network.Instance.send(
    Actions.HotGetPowerInfo,
    ({ data }) => gcore.uiMgr.openPanel('prefab_hot', GameModule.Hot, data),
    0,
  );
  await game.tap('prefab_hot/tableview/view/content/2/btn_fight');
  await game.tap('prefab_embattle/bot/menu/btn_start');
  await finishMatch(game);
  await closeRewards(game);
  expect(armyPoints(game.veteran)).toBeGreaterThan(points);
  expect(game.textOf('prefab_hot/label_fight')).toContain('4/5');
  await game.open('Shop', GameModule.Shop);
  await game.tap('Shop/btn_back');
  await game.waitFor(() => game.textOf('prefab_hot/label_fight')?.includes('4/5'));
  await game.tap('prefab_hot/reward/reward1');
  await closeRewards(game);
  await game.tap('prefab_hot/info/btnLast');
  await game.waitFor(() => game.textOf('prefab_hot/info/label_land') === '亚洲');
  await game.tap('prefab_hot/top/btn_back');
});

it('sells an offered pack once', async () => {
  game.gm('pack', '1');
  await game.waitFor(() => User.Instance.popBagListInfo?.some(({ id }) => id === 1));
  await game.open('prefab_tanlian', GameModule.TanLian);
  await game.waitFor(() => game.textOf('prefab_tanlian/window/txtTitle') === '新星礼包');
  Object.assign(User.Instance, { payPoint: 0 });
  await game.tap('prefab_tanlian/window/btnBuy');
  await closeRewards(game);
  expect(User.Instance.popBagListInfo?.map(({ id }) => id)).not.toContain(1);
  // With what the payment has queued.
  gcore.uiMgr.closeAllDialog();
});

it('pays for a survey that is answered on its page, and only with its ticket', async () => {
  const urls: string[] = [];
  game.platform.openUrl = url => void urls.push(url);
  await game.open('prefab_question', GameModule.Question);
  await game.tapText('prefab_question', '去填写');
  const answer = async (url: string) => String((await game.server.get(new URL(`${url}&answer=0`, 'http://test'))).body);
  expect(await answer(urls[0].replace('ticket=', 'ticket=0'))).toContain('不存在');
  expect(await answer(urls[0])).toContain('感谢');
  await game.tapText('prefab_question', '领取');
  await closeRewards(game);
  gcore.uiMgr.closeAllDialog();
});

it('announces a function for a moment, whatever is tapped, and calls back once', async () => {
  let ends = 0;
  await game.open('prefab_funcOpen', GameModule.FuncOpen, { id: FuncId.Arena, name: '竞技场' }, () => ends++);
  await game.advance(1);
  game.finger.tap(BESIDE);
  expect([game.textOf('prefab_funcOpen/label_intro'), ends]).toEqual(['竞技场已开启', 0]);
  await game.advance(3);
  expect([findNode('prefab_funcOpen'), ends]).toEqual([undefined, 1]);

  gcore.uiMgr.showFuncOpen({ id: FuncId.Market, name: '市场' });
  await game.waitFor(() => game.textOf('prefab_funcOpen/label_intro') === '市场已开启');
  await game.advance(4);
});

it('travels to the second town once its tasks are done', async () => {
  await game.open('prefab_gotoBrazil', GameModule.GotoBrazil);
  await game.advance(0.5);
  await game.tap('prefab_gotoBrazil/window/btn_goto');
  expect(await toastText(game)).toBe('完成全部任务后才能出发');
  gcore.uiMgr.closeAllDialog();
  game.gm('stage', '1301');
  await game.open('prefab_gotoBrazil', GameModule.GotoBrazil);
  await game.advance(0.5);
  await game.tap('prefab_gotoBrazil/window/btn_goto');
  await game.waitFor(() => User.Instance.dlcVersion === 1 && !findNode('prefab_gotoBrazil'));
});

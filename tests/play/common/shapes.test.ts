import '../../../gallery/demos';
import { beforeAll, expect, it, vi } from 'vitest';
import { onSwipe } from '../../../src/common/screen/swipe';
import { type Tab, TabHost } from '../../../src/common/screen/TabHost';
import { AnimUtil } from '../../../src/common/ui/AnimUtil';
import { ButtonLong } from '../../../src/common/ui/ButtonLong';
import { gcore } from '../../../src/core/gcore';
import { Sprite } from '../../../src/engine/draw/sprite/Sprite';
import { touches } from '../../../src/engine/input/TouchHub';
import { Node } from '../../../src/engine/scene/Node';
import { findNode, shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';

const game = playGame();
const BOARD = 'shapes/board';
const rows = (table: string) =>
  findNode(`${BOARD}/${table}/view/content`)!
    .children.filter(row => row.active)
    .sort((a, b) => b.y - a.y);

/** A sheet over the whole board. */
function cover(): Node {
  const board = findNode(BOARD)!;
  const node = board.addChild(new Node('cover'));
  node.setSize(board.width, board.height);
  return node;
}

beforeAll(async () => {
  await game.enter();
  await game.waitFor('prefab_topnav');
  await game.open('shapes', 'gallery');
});

it('lists what can be claimed first, and leaves nothing of one state on the button of another', async () => {
  const states = () =>
    rows('tasks').map(row => [row.find('btn_get/txt')!.get('Label'), row.find('btn_get/goto')!.active]);
  await game.waitFor(() => rows('tasks').length === 4);
  expect(states()).toMatchObject([
    [{ text: '领取' }, false],
    [{ text: '前往' }, true],
    [{ text: '未完成' }, false],
    [{ text: '已领取' }, false],
  ]);
  await game.tapText(`${BOARD}/tasks`, '领取');
  await game.waitFor('DropReward');
  expect(states()).toMatchObject([
    [{ text: '前往' }, true],
    [{ text: '未完成' }, false],
    [{ text: '已领取' }, false],
    [{ text: '已领取' }, false],
  ]);
  gcore.uiMgr.closeAllDialog();
});

it('opens the buy dialog for goods that are neither sold out nor locked', async () => {
  await game.tap(`${BOARD}/tabs/shop`);
  for (const [name, opens] of [
    ['能量饮料', false],
    ['黄金宝箱', true],
  ] as const) {
    await game.tapText(`${BOARD}/goods`, name);
    await game.advance(0.5);
    expect(shows('prefab_buyDetail')).toBe(opens);
  }
  await game.tap('prefab_buyDetail/window/btn_close');
  await game.tap(`${BOARD}/tabs/nothing`);
  expect([shows(`${BOARD}/tasks/empty`), shows(`${BOARD}/goods`)]).toEqual([true, false]);
});

it('turns a page by a swipe, which presses no button, and lets taps through', async () => {
  const [sheet, turn] = [cover(), vi.fn()];
  onSwipe(sheet, 50, turn);
  await game.tap(`${BOARD}/tabs/packs`);
  await game.drag(`${BOARD}/tabs/shop`, `${BOARD}/tabs/tasks`);
  expect([turn.mock.calls, shows(`${BOARD}/packs`)]).toEqual([[[1]], true]);
  sheet.destroy();
});

it('changes a tab with its reply: the last one asked for wins, and a refused one can be asked for again', async () => {
  const replies: Record<string, () => void> = {};
  const drawn: string[] = [];
  const tab = (name: string, once = false): Tab => ({
    once,
    fetch: ready => {
      replies[name] = () => ready(() => drawn.push(name));
    },
  });
  const host = new TabHost(gcore.uiMgr.currPanel!, 'board/tabs', {
    tasks: tab('tasks', true),
    shop: tab('shop'),
    packs: tab('packs'),
  });
  host.select('shop');
  host.select('tasks');
  replies.tasks!();
  replies.shop!();
  expect([host.current, drawn]).toEqual(['tasks', ['tasks']]);

  await game.tap(`${BOARD}/tabs/packs`);
  await game.tap(`${BOARD}/tabs/packs`);
  replies.packs!();
  host.refresh();
  host.select('tasks');
  replies.packs!();
  expect([host.current, drawn]).toEqual(['tasks', ['tasks', 'packs']]);
});

it.each([
  ['short', 0.2, 0, ['click', 'release']],
  ['long', 0.7, 2, ['long', 'release']],
  ['moving', 2, 30, ['click', 'release']],
])('tells a %s press', async (_, seconds, way, expected) => {
  const [sheet, heard] = [cover(), [] as string[]];
  const button = sheet.add(ButtonLong);
  button.onClick(() => heard.push('click'));
  button.onLongPress(
    () => heard.push('long'),
    () => heard.push('release'),
  );
  const { x, y } = sheet.worldPosition;
  await game.advance(0.5);
  touches.press({ x, y });
  touches.move({ x: x + way, y });
  await game.advance(seconds);
  touches.release({ x: x + way, y });
  await game.advance(0.1);
  expect(heard).toEqual(expected);
  sheet.destroy();
});

it('fills and fades over time; of a node that has gone, only an appearance is still reported', async () => {
  const view = gcore.uiMgr.currPanel!;
  const [bar, gone, appeared, faded] = [cover(), cover(), vi.fn(), vi.fn()];
  const sprite = bar.add(Sprite);
  AnimUtil.setSlider(view, sprite, 1, 0.5);
  AnimUtil.scaleAndFade(view, bar, 1);
  AnimUtil.appear(view, gone, 1, appeared);
  AnimUtil.fade(view, gone, 1, faded);
  await game.advance(0.5);
  gone.destroy();
  expect([sprite.fillRange, bar.scaleX, bar.opacity]).toEqual([expect.closeTo(0.75, 1), 1, 255]);
  await game.advance(2);
  expect([sprite.fillRange, bar.opacity, appeared.mock.calls.length, faded.mock.calls.length]).toEqual([1, 0, 1, 0]);
  bar.destroy();
});

it('has a window of rules that needs no code', async () => {
  await game.tap('shapes/corner/btn_help');
  await game.tap('rules/window/btn_close');
  await game.waitFor(() => !shows('rules'));
});

it('gives the bars back when the panel closes', async () => {
  expect([shows('prefab_topnav'), shows('res/res0')]).toEqual([false, false]);
  await game.tap('shapes/top/btn_back');
  expect([shows('prefab_topnav'), shows('res/res0'), shows('prefab_topui/role')]).toEqual([true, true, true]);
});

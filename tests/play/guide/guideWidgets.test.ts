import { expect, it, vi } from 'vitest';
import { guideWidgets } from '../../../src/common/guide/guideWidgets';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { onClick } from '../../../src/engine/input/clicks';
import { touches } from '../../../src/engine/input/TouchHub';
import { Node } from '../../../src/engine/scene/Node';
import { GameConst } from '../../../src/model/const/GameConst';
import { Events } from '../../../src/names/Events';
import { playGame } from '../harness/playGame';

const game = playGame();
const MIDDLE = { x: 0, y: 0 };

/** A button between two siblings. */
function makeButton() {
  const screen = gcore.uiMgr.dialogLayer!.addChild(new Node('screen'));
  const [, button] = ['before', 'button', 'after'].map(name => screen.addChild(new Node(name)));
  const pressed = vi.fn();
  button!.setSize(200, 80);
  button!.setPosition(100, 400);
  onClick(button!, pressed);
  return { screen, button: button!, pressed };
}

async function tapAt(node: Node): Promise<void> {
  const point = node.worldPosition;
  touches.press(point);
  touches.release(point);
  await game.advance(0.1);
}

it.each([
  ['to be pressed', false, 1],
  ['to be looked at', true, 0],
])('lifts a button %s, puts it back, and then tells its caller and the guide', async (_, isOnlyShown, presses) => {
  const { screen, button, pressed } = makeButton();
  const told: unknown[] = [];
  core.message.on(Events.Event_Guide_Finish, (_, record) => told.push(record), screen);
  guideWidgets.light.showLight(button, { x: 20, y: 40, z: 1 });
  guideWidgets.light.show(button, () => told.push('end'), isOnlyShown);
  // Its window is still on the move.
  screen.x += 20;
  await game.advance(0.7);
  const frame = guideWidgets.light.ui!.find('light')!;
  expect([frame.width, frame.height, frame.worldPosition]).toEqual([265, 165, button.worldPosition]);
  expect(button.parent).toBe(guideWidgets.light.ui);
  await tapAt(button);
  expect(pressed).toHaveBeenCalledTimes(presses);
  expect([button.parent === screen, button.siblingIndex, button.position]).toEqual([true, 1, { x: 100, y: 400 }]);
  expect(told).toEqual(['end', { action: GameConst.Guide_Func_CloseHighLight }]);
  core.message.offOwner(screen);
  screen.destroy();
});

it('lifts a button out of a window that is still growing in its full size', async () => {
  const { screen, button } = makeButton();
  const { light } = guideWidgets;
  const dialog = gcore.uiMgr.dialogLayer!.addChild(new Node('dialog'));
  const place = button.worldPosition;
  screen.name = 'window';
  screen.setParent(dialog);
  gcore.uiMgr.scaleWindowAnim({ addTween: () => 0 }, dialog);
  light.showLight(button);
  light.show(button);
  await game.advance(0.7);
  expect([button.parent, button.scaleX, button.worldPosition]).toEqual([light.ui, 1, place]);
  expect(light.ui!.find('light')!.worldPosition).toEqual(place);
  light.close();
  dialog.destroy();
});

it('points again after the screen that had the hand has gone', async () => {
  const first = makeButton();
  guideWidgets.showHand(MIDDLE, first.button);
  await game.advance(0.5);
  first.screen.destroy();
  const { screen, button, pressed } = makeButton();
  const onTap = vi.fn();
  guideWidgets.showHand(MIDDLE, button, onTap);
  expect(guideWidgets.hand.ui!.parent).toBe(button);
  await game.advance(0.7);
  await tapAt(button);
  await tapAt(button);
  expect([pressed.mock.calls.length, onTap.mock.calls.length, guideWidgets.hand.ui!.active]).toEqual([2, 1, false]);
  screen.destroy();
});

it.each([
  [10.5, 16, false],
  [10.5, 15, true],
  [5, 30, true],
])('a mask that has stood %s s and took %s taps stays: %s', async (seconds, taps, stays) => {
  const { mask } = guideWidgets;
  const onTap = vi.fn();
  mask.show(onTap, 10, 15, () => mask.close());
  await game.advance(seconds);
  for (let i = 0; i < taps; i++) await tapAt(mask.ui!);
  expect([mask.ui!.active, onTap.mock.calls.length]).toEqual([stays, 1]);
  mask.close();
});

it('lets one speech lead to the next', async () => {
  const { dialog } = guideWidgets;
  const onEnd = vi.fn();
  dialog.show('你好', 'mimei', MIDDLE, () => dialog.show2('再见', 'mimei', MIDDLE, '小美', onEnd));
  await game.advance(0.7);
  await tapAt(dialog.ui!);
  expect(game.textOf('prefab_common_guide_dialog')).toMatch(/再见.*小美/s);
  await game.advance(0.5);
  await tapAt(dialog.ui!);
  dialog.close();
  expect(onEnd).toHaveBeenCalledOnce();
});

it.each<[string, (target: Node, onEnd: () => void) => void]>([
  ['the coach', (_, onEnd) => guideWidgets.dialog.show('因为', 'mimei', MIDDLE, onEnd)],
  ['a light', (target, onEnd) => guideWidgets.light.show3(target, '因为', 'mimei', MIDDLE, onEnd)],
])('leaves the words of %s that follow a press to be read by a player who taps twice', async (_, explain) => {
  const { screen, button, pressed } = makeButton();
  const onEnd = vi.fn();
  guideWidgets.light.insistOn(button, () => explain(button, onEnd));
  await game.advance(0.7);
  await tapAt(button);
  await tapAt(button);
  await game.advance(0.7);
  expect([pressed.mock.calls.length, onEnd.mock.calls.length]).toEqual([1, 0]);
  await tapAt(button);
  expect([pressed.mock.calls.length, onEnd.mock.calls.length]).toEqual([1, 1]);
  screen.destroy();
});

it('insists on a press only while there is a button to press', async () => {
  const { screen, button } = makeButton();
  const { light } = guideWidgets;
  light.insistOn(button);
  await game.advance(0.7);
  await tapAt(light.ui!);
  expect(light.target1).toBe(button);
  button.active = false;
  await tapAt(light.ui!);
  expect(light.target1).toBeUndefined();
  screen.destroy();
});

it("keeps the second of two quick taps on somebody's words off the button beneath", async () => {
  const { screen, button, pressed } = makeButton();
  const { dialog } = guideWidgets;
  screen.setParent(gcore.uiMgr.popupLayer!);
  dialog.show('看这里', '', MIDDLE);
  await game.advance(1);
  await tapAt(button);
  expect(dialog.ui?.active).toBe(false);
  await tapAt(button);
  expect(pressed).not.toHaveBeenCalled();
  await game.advance(0.7);
  await tapAt(button);
  expect(pressed).toHaveBeenCalledOnce();
  screen.destroy();
});

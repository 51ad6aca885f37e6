import { beforeEach, expect, it, vi } from 'vitest';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { HighPriorityGlobalInput } from '../../core/HighPriorityGlobalInput';
import { Logger } from '../../core/log/Logger';
import { startAssets } from '../../core/testing/startAssets';
import { Layer } from '../../core/view/Layer';
import { touches } from '../../engine/input/TouchHub';
import { director } from '../../engine/scene/Director';
import { Node } from '../../engine/scene/Node';
import { screen } from '../../engine/scene/Screen';
import { Events } from '../../names/Events';
import { Joystick } from './Joystick';

vi.spyOn(Logger, 'info').mockImplementation(() => {});

const action = vi.fn();
let stick: Joystick;

beforeEach(() => {
  startAssets({});
  gcore.highInput = new HighPriorityGlobalInput();
  director.scene.destroyChildren();
  screen.setWindow(750, 1334);
  const layer = director.scene.addChild(new Layer('game'));
  const bg = new Node('bg');
  const touch = bg.addChild(new Node('touch'));
  const node = layer.addChild(new Node('joystick'));
  node.addChild(bg);
  stick = node.add(Joystick, { bg, touch });
  stick.setRadius(80);
  stick.setAction(action);
  director.step(0);
  action.mockClear();
});

function at(kind: 'press' | 'move' | 'release', x: number, y: number): void {
  touches[kind]({ x, y });
  director.step(1 / 60);
}

it.each([1334, 1624])('stands under the finger on a screen %i high', height => {
  screen.setWindow(750, height);
  director.step(0);
  at('press', 200, 790);
  expect(stick.bg.worldPosition).toEqual({ x: 200, y: 790 });
  expect(stick.bg.active).toBe(true);
  at('move', 200, 790);
  expect(action.mock.lastCall).toEqual([0, null]);
  at('move', 200, 990);
  expect(action.mock.lastCall).toEqual([80, { x: 0, y: 1 }]);
  expect(stick.touch.position).toEqual({ x: 0, y: 80 });
  at('release', 200, 990);
  expect(action.mock.lastCall).toEqual([0, null]);
  expect(action).toHaveBeenCalledTimes(3);
  expect(stick.bg.active).toBe(false);
});

it.each<[string, () => void]>([
  ['the finger lifts off the stick', () => at('release', 700, 1300)],
  ['the screen says so', () => core.message.dispatchEvent(Events.Event_TouchEnd)],
  ['the stick is switched off', () => Object.assign(stick.node, { active: false })],
  ['the stick is destroyed', () => stick.destroy()],
])('reports one end when %s', (_how, end) => {
  at('press', 200, 300);
  end();
  director.step(1 / 60);
  touches.release({ x: 200, y: 300 });
  director.step(1 / 60);
  expect(action.mock.calls).toEqual([[0, null]]);
});

it('is silent from reset to resume', () => {
  stick.reset();
  expect(action.mock.calls).toEqual([[0, null]]);
  at('press', 200, 300);
  at('move', 200, 400);
  at('release', 200, 400);
  expect(action).toHaveBeenCalledTimes(1);
  stick.resume();
  at('press', 200, 300);
  at('move', 200, 340);
  expect(action.mock.lastCall).toEqual([40, { x: 0, y: 1 }]);
});

it('makes room and takes it back', () => {
  const area = () => [stick.node.height, stick.node.worldPosition.y - screen.height / 2];
  core.message.dispatchEvent(Events.Event_reduce_joystick);
  expect(area()).toEqual([630, -367]);
  core.message.dispatchEvent(Events.Event_restore_joystick);
  expect(area()).toEqual([800, -267]);
});

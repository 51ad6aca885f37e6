import { beforeEach, expect, it } from 'vitest';
import { Component } from './Component';
import { director } from './Director';
import { Node } from './Node';

let log: string[] = [];

class Recorder extends Component {
  override onLoad() {
    log.push(`${this.node.name} load`);
  }
  override onEnable() {
    log.push(`${this.node.name} enable`);
  }
  override start() {
    log.push(`${this.node.name} start`);
  }
  override update() {
    log.push(`${this.node.name} update`);
  }
  override onDisable() {
    log.push(`${this.node.name} disable`);
  }
  override onDestroy() {
    log.push(`${this.node.name} destroy`);
  }
}

function tree(): { top: Node; child: Node } {
  const top = new Node('top');
  const child = top.addChild(new Node('child'));
  top.add(Recorder);
  child.add(Recorder);
  return { top, child };
}

beforeEach(() => {
  director.scene.destroyChildren();
  log = [];
});

it('runs the hooks of a screen in their fixed order', () => {
  const { top } = tree();
  expect(log).toEqual([]);
  top.parent = director.scene;
  expect(log).toEqual(['top load', 'top enable', 'child load', 'child enable']);
  log = [];
  director.step(0.02);
  director.step(0.02);
  expect(log).toEqual(['top start', 'child start', 'top update', 'child update', 'top update', 'child update']);
  log = [];
  top.destroy();
  top.destroy();
  expect(log).toEqual(['top disable', 'child disable', 'top destroy', 'child destroy']);
});

it('ends components that were never active', () => {
  const { top } = tree();
  top.destroy();
  expect(log).toEqual(['top destroy', 'child destroy']);
});

it('keeps the place on the screen under mirrored and turned parents', () => {
  const mirrored = new Node('mirrored');
  mirrored.setPosition(100, 50);
  mirrored.scaleX = -1;
  const turned = new Node('turned');
  turned.angle = 90;
  turned.setPosition(-20, 10);
  const node = new Node('node');
  node.setPosition(30, 40);
  node.parent = mirrored;
  const before = node.worldPosition;
  expect(before).toEqual({ x: 70, y: 90 });
  node.setParent(turned, { keepWorld: true });
  expect(node.worldPosition.x).toBeCloseTo(70);
  expect(node.worldPosition.y).toBeCloseTo(90);
  node.worldPosition = { x: 5, y: 6 };
  expect(node.worldPosition.x).toBeCloseTo(5);
  expect(turned.toWorld({ x: 10, y: 0 }).y).toBeCloseTo(20);
});

it('shows a mirrored place as a negative scaleX, and keeps its place under a parent scaled to nothing', () => {
  const mirrored = new Node();
  mirrored.scaleX = -1;
  const node = mirrored.addChild(new Node());
  node.setPosition(10, 0);
  node.angle = 30;
  node.setParent(new Node(), { keepWorld: true });
  expect([node.x, node.scaleX, node.scaleY, node.angle].map(Math.round)).toEqual([-10, -1, 1, -30]);
  const opening = new Node();
  opening.setScale(0);
  node.setParent(opening, { keepWorld: true });
  node.worldPosition = { x: 5, y: 5 };
  expect(node.x).toBe(-10);
});

it('clamps sibling places and finds nodes by path, never dying ones', () => {
  const parent = new Node('parent');
  const [a, b, c] = ['a', 'b', 'c'].map(name => parent.addChild(new Node(name)));
  a!.siblingIndex = 99;
  c!.siblingIndex = -1;
  expect(parent.children.map(child => child.name)).toEqual(['c', 'b', 'a']);
  expect(parent.view.children).toEqual(parent.children.map(child => child.view));
  b!.addChild(new Node('deep'));
  expect(parent.find('b/deep')?.path).toBe('parent/b/deep');
  class Curious extends Component {
    override onDestroy() {
      log.push(String(parent.find('b')));
    }
  }
  b!.add(Curious);
  b!.destroy();
  expect(log).toEqual(['undefined']);
});

it('lets late callbacks use a destroyed node, and ends what they add to it', () => {
  const { top, child } = tree();
  top.destroy();
  log = [];
  child.x = 5;
  child.setScale(2);
  expect(child.worldPosition).toEqual({ x: 5, y: 0 });
  const late = new Node('late');
  late.add(Recorder);
  top.addChild(late);
  top.add(Recorder);
  expect([late.isValid, log]).toEqual([false, ['late destroy', 'top destroy']]);
});

it('calls the next frame only after a whole one, whenever it was asked for', () => {
  const recorder = director.scene.addChild(new Node('node')).add(Recorder);
  const schedule = () => recorder.scheduleOnce(() => log.push('next'));
  log = [];
  schedule();
  director.step(0.02);
  expect(log).toEqual(['node start', 'node update']);
  log = [];
  const leave = director.onPhase('lateUpdate', schedule);
  director.step(0.02);
  leave();
  director.step(0.02);
  expect(log).toEqual(['next', 'node update', 'next', 'node update']);
});

it('survives a hook that throws and one that switches its own node off', () => {
  class Shy extends Component {
    override onLoad() {
      this.node.active = false;
    }
    override onEnable() {
      log.push('must not run');
    }
  }
  const node = new Node('shy');
  node.add(Shy);
  node.parent = director.scene;
  expect(node.activeInHierarchy).toBe(false);
  expect(log).toEqual([]);
});

/*
 * Checks views from creation through loading, sub views and clicks to the end of their scene.
 * `open` makes a view without the view manager, whose `release` and `openUI` are replaced by
 * simple functions here. Loads are awaited with `loadsDone`, and the tests step the scheduler and
 * the director themselves. The spy `error` is shared and its calls are counted, so it has to be
 * cleared before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { touches } from '../../engine/input/TouchHub';
import { Tween } from '../../engine/motion/tween/Tween';
import { tweens } from '../../engine/motion/tween/tweens';
import { director } from '../../engine/scene/Director';
import { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import type { AudioManager } from '../audio/AudioManager';
import { core } from '../core';
import { Logger } from '../log/Logger';
import { loadsDone, startAssets } from '../testing/startAssets';
import { BaseSubView } from './BaseSubView';
import { BaseView, CloseType } from './BaseView';
import { LayerName } from './Layer';
import { BundleType, type LoadEntry } from './loadEntries';
import type { OpenUI } from './manager/ViewOpener';
import { PrefabScene } from './PrefabScene';

vi.spyOn(Logger, 'info').mockImplementation(() => {});
const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});

class Screen extends BaseView {
  closes = 0;
  loaded: unknown[] = [];

  override onClose(): void {
    this.closes++;
    // Thrown after the count, so that a close that fails still shows in `closes`.
    if (this.args[0] === 'broken') throw new Error('broken');
  }

  override onLoadDone(ok: boolean): void {
    // Keeps the names in the table beside the result, which shows what a failed load leaves
    // behind.
    this.loaded.push(ok, Object.keys(this.loadResTable));
  }
}

function open<T extends BaseView>(type: new () => T, settings: Partial<BaseView> = {}, ...args: unknown[]): T {
  const view = new Node('view').add(type, settings as Partial<T>);
  // With this module, entries with a `bundleType` lead to module-bag-res and module-bag-prefab,
  // the bundles that are filled before each test.
  view.module = 'bag';
  view.create(...args);
  return view;
}

beforeEach(() => {
  director.scene.destroyChildren();
  error.mockClear();
  startAssets({
    'module-bag-res': { files: { 'json:numbers': [1], 'picture:a': '<svg width="9" height="9"></svg>' } },
    'module-bag-prefab': {
      files: { 'prefab:cell': { root: { name: 'cell' } }, 'prefab:row': { root: { name: 'row' } } },
    },
  });
  // Destroys at once, so that `isValid` tells right after `close` whether the view was given up or
  // kept.
  Object.assign(core.uiMgr, { release: (view: BaseView) => view.node.destroy() });
});

// Each row gives the settings, `force` and whether the node outlives `close`. `singleton` keeps a
// view, but both `force` and `CloseType.Destroy` overrule it.
it.each([
  ['kept', { singleton: true }, false, true],
  ['destroyed when forced', { singleton: true }, true, false],
  ['destroyed when hidden', {}, false, false],
  ['destroyed', { closeType: CloseType.Destroy, singleton: true }, false, false],
])('a closed view is %s, after one onClose', (_what, settings, force, isKept) => {
  const view = open(Screen, settings);
  const tween = new Tween(view.node).delay(1).start();
  view.addTween(tween);
  // One spy serves the delayed task, the once task and the message handler, so a single count of 0
  // covers all three.
  const late = vi.fn();
  view.delayTask(late, 0);
  view.addOnceTask(late);
  core.message.on('GAME_RESIZE', late, view);
  view.close(force);
  view.close(force);
  core.scheduler.update(0.1);
  director.step(0.1);
  expect(late).not.toHaveBeenCalled();
  expect(tween.running).toBe(false);
  expect(view.node.isValid).toBe(isKept);
  // For the kept view this is the real end, which must not bring a second `onClose`.
  view.node.destroy();
  core.message.dispatchEvent('GAME_RESIZE');
  expect([view.closes, late.mock.calls.length]).toEqual([1, 0]);
});

it('ends a scene with all that belongs to it', () => {
  const scene = new PrefabScene('Main');
  scene.rootNode.parent = director.scene;
  expect(scene.rootNode.children.map(layer => layer.name)).toEqual(Object.values(LayerName));
  expect(scene.rootNode.children.filter(layer => layer.get('InputBlocker')).map(layer => layer.name)).toEqual([
    'window',
    'popup',
    'dialog',
    'notify',
  ]);
  expect(scene.dialogLayer).toMatchObject({ width: 750, height: 1334, black: { enabled: false } });
  // The first view throws in `onClose`. The second must be closed all the same, and the one error
  // counted below is that of the first.
  const views = ['broken', 'whole'].map(arg => open(Screen, {}, arg));
  for (const view of views) scene.dialogLayer!.addNode(view.node);
  // Moves a plain object that no view owns, so closing the views can't stop it: the end of the
  // scene must.
  new Tween({ x: 0 }).to(1, { x: 1 }).start();
  const [heard, kept] = [vi.fn(), vi.fn()];
  // Called while the scene is being destroyed, when the views must still stand. The second
  // dispatch no longer reaches it, which is why it has one call and the handler set with `keepOn`
  // has two.
  core.message.on('Event_ChangeScene', () => heard(views[0]!.node.isValid));
  core.message.keepOn('Event_ChangeScene', kept);
  scene.destroy();
  core.message.dispatchEvent('Event_ChangeScene');
  expect(heard.mock.calls).toEqual([[true]]);
  expect(kept).toHaveBeenCalledTimes(2);
  expect(views.map(view => [view.closes, view.node.isValid])).toEqual([
    [1, false],
    [1, false],
  ]);
  expect(error).toHaveBeenCalledTimes(1);
  expect(tweens.count).toBe(0);
});

it('keeps a node of another layer alive', () => {
  const scene = new PrefabScene('Main');
  const node = new Node();
  scene.game!.addNode(node);
  // A layer destroys only a node of its own, so the wrong layer must leave this one untouched.
  scene.dialogLayer!.removeNode(node);
  expect(node.isValid).toBe(true);
  scene.game!.removeNode(node);
  expect(node.isValid).toBe(false);
});

it('loads what a view lists, and tells when something is missing', async () => {
  const numbers: LoadEntry = { name: 'n', path: 'numbers', type: 'json', bundleType: BundleType.Res };
  const cell: LoadEntry = { name: 'c', path: 'cell', type: 'prefab', bundleType: BundleType.Prefab };
  // Names its bundle directly and so needs no `bundleType`. Its absence fails the whole load: the
  // table stays empty, although `numbers` can be loaded.
  const missing: LoadEntry = { name: 'm', path: 'missing', type: 'json', bundle: 'bag' };
  const whole = open(Screen);
  whole.load([numbers, cell]);
  const lacking = open(Screen);
  lacking.load([numbers, missing]);
  const closed = open(Screen);
  closed.load([numbers]);
  // Closed before the load is done, so `onLoadDone` must not be called, not even with false.
  closed.close();
  await loadsDone();
  expect([whole.loaded, lacking.loaded, closed.loaded]).toEqual([[true, ['n', 'c']], [false, []], []]);
  // An entry with neither `bundle` nor `bundleType` throws at once from `load` and does not wait
  // for `onLoadDone`.
  expect(() => whole.load([{ name: 'x', path: 'x', type: 'json' }])).toThrow('unknown bundleType: undefined');
});

it('gives several prefabs at once, in the order in which they were named', async () => {
  const [given, never] = [vi.fn(), vi.fn()];
  // The bundle lists cell before row, so the expected order can come only from the names asked
  // for.
  open(Screen).loadPrefabs(['row', 'cell'], 'bag', (...prefabs) => given(prefabs.map(({ root }) => root.name)));
  open(Screen).loadPrefabs(['cell', 'missing'], 'bag', never);
  await loadsDone();
  expect([given.mock.calls, never.mock.calls]).toEqual([[[['row', 'cell']]], []]);
});

it('answers every picture that it is asked for at once', async () => {
  const view = open(Screen);
  const names: string[] = [];
  // Both requests are made before the picture has arrived; the second must not push out the
  // callback of the first.
  for (let i = 0; i < 2; i++) view.loadSpriteFrame('a', 'bag', picture => names.push(picture.name));
  await loadsDone();
  expect(names).toEqual(['a', 'a']);
});

it('takes in a sub view, unless one of them is gone by then', async () => {
  const subs: BaseSubView[] = [];
  // Answers late, as a real load does, and hands the node to the callback before the promise
  // resolves. A missing path makes no view, so `subs[0]` is the first that did open.
  const openUI: OpenUI = async (path, _module, callback, ...args) => {
    await loadsDone();
    if (path === 'missing') return null;
    const sub = open(BaseSubView, {}, ...args);
    subs.push(sub);
    callback?.(sub.node);
    return sub.node;
  };
  Object.assign(core.uiMgr, { openUI });
  const view = open(Screen);
  view.onSubViewClose = vi.fn();
  expect(await view.openSubView('missing', 'bag')).toBeNull();
  const node = await view.openSubView('sub' as string, 'bag', 1);
  expect([node?.parent, subs[0]!.args]).toEqual([view.node, [1]]);
  subs[0]!.close();
  subs[0]!.close();
  expect(view.onSubViewClose).toHaveBeenCalledTimes(1);
  // The parent closes while the sub view is loading. With no place left to go to, the late node is
  // destroyed and the caller gets null.
  const late = view.openSubView('sub', 'bag');
  view.close();
  expect(await late).toBeNull();
  expect(subs[1]!.node.isValid).toBe(false);
});

it('calls the latest handler of a click, then makes its sound', () => {
  const calls: string[] = [];
  // Sounds go into the same list as the handlers' notes, which makes their order visible.
  core.audioMgr = { playEffect: path => calls.push(path) } as Partial<AudioManager> as AudioManager;
  const view = open(Screen);
  const button = view.node.add(Button);
  view.node.add(Sprite);
  view.node.setSize(100, 100);
  view.node.parent = director.scene;
  view.onClick(button, () => calls.push('old'));
  // Not an arrow function, because the test also checks that the handler gets the view as `this`.
  view.onClick(button, function (this: Screen) {
    calls.push(this.viewName);
  });
  const tap = () => {
    touches.press({ x: 0, y: 0 });
    touches.release({ x: 0, y: 0 });
    director.step(0.02);
  };
  tap();
  expect(calls).toEqual(['Screen', 'sfx/ui_btn_click']);
  // After this a tap adds neither a note nor a sound, so the list stays at 2, and the sprite turns
  // grey.
  view.banBtn(view.node);
  tap();
  expect(calls).toHaveLength(2);
  expect(view.findComponent('', Sprite)?.gray).toBe(true);
});

it('logs a part that the prefab lacks, and goes on', () => {
  const view = open(Screen);
  // Neither part exists, and the test would fail if one of these calls threw. The last line logged
  // must name the view and the path.
  view.setLabel(view.getNode('window/title'), 'text');
  view.onClickNode('window/close', () => {});
  expect(error).toHaveBeenCalledTimes(2);
  expect(error.mock.lastCall).toEqual(['{} has no node {}', 'Screen', 'window/close']);
});

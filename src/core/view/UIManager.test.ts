/*
 * Drives a GameUIManager through openings, stacks, dialogs and scene changes, with bundles that
 * startAssets provides from plain objects. Before each test a new manager gets a root with a
 * "Start" child and moves on to the scene "Main". The views used here hand themselves to the
 * manager from onCreate, so an opening runs from openUI through the prefab and its component back
 * into showPanel or showDialog. Loads go on in the background, so tests wait with loadsDone before
 * they look, or look at once on purpose where the state must change before a view has come.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { director } from '../../engine/scene/Director';
import { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { core } from '../core';
import { gcore } from '../gcore';
import { Logger } from '../log/Logger';
import { loadsDone, startAssets } from '../testing/startAssets';
import { BaseView, CloseType } from './BaseView';
import { GameUIManager } from './GameUIManager';
import { LayerName } from './Layer';
import { popMgr } from './popup/popMgr';
import type { BaseLoadModal } from './waiting/BaseLoadModal';

vi.spyOn(Logger, 'info').mockImplementation(() => {});
vi.spyOn(Logger, 'tag').mockImplementation(() => {});
vi.spyOn(Logger, 'warn').mockImplementation(() => {});
/**
 * Kept in a variable because the test of failed openings reads the logged cause from it.
 */
const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});

/**
 * A key is the module and then the path, the reverse of the order in openUI: 'team:squad' is
 * opened as openUI('squad', GameModule.Team).
 */
declare module './Views' {
  interface Views {
    'bag:bag': [value?: number];
    'bag:dialog': [mode?: popType | 'broken'];
    'team:squad': [value?: string];
    'activity-sign:sign': [mode?: 'force'];
  }
}

// For the compiler alone, which must refuse each of these openings.
void (() => [
  // @ts-expect-error A value of another kind.
  uiMgr.openUI('squad', GameModule.Team, null, 7),
  // @ts-expect-error More than the view takes.
  uiMgr.openPanel('bag', GameModule.Bag, 7, 8),
  // @ts-expect-error A view that declares nothing takes nothing.
  uiMgr.openUI('plain', GameModule.Team, null, 7),
]);

class Panel extends BaseView {
  override onCreate(): void {
    // The node's name is the panel's name on the stack. The arguments go along so that going back
    // can open the panel with them again.
    core.uiMgr.showPanel(this.node.name, this, ...this.args);
  }
}

class Dialog extends BaseView {
  override closeType = CloseType.Destroy;

  override onCreate(): void {
    // Lets a test have a view whose prefab loads well but whose start fails.
    if (this.args[0] === 'broken') throw new Error('broken');
    // The second argument forces the dialog through while a tutorial runs.
    core.uiMgr.showDialog(this, this.args[0] === 'force');
  }

  override onClose(): void {
    popMgr.Instance.closePopup();
  }
}

/**
 * Behaves just as Dialog does. The tutorial test needs two kinds: this one is turned away, the
 * plain one is not.
 */
class OfferDialog extends Dialog {}

class WaitingView extends BaseView {
  override onCreate(): void {
    // One class serves three prefabs and tells them apart by the name of their root node.
    // "Console" matches neither case and is merely put on the layer.
    if (this.node.name === 'Modal') gcore.uiMgr.setModal(this as never);
    if (this.node.name === 'ModalScreen') gcore.uiMgr.modalScreen = this;
    this.showToLayer(LayerName.Modal);
  }
}

registerComponent('TestPanel', Panel);
registerComponent('TestDialog', Dialog);
registerComponent('Sign', OfferDialog);
registerComponent('TestWaiting', WaitingView);

/**
 * Without a type the root has no component, which makes a prefab that loads but holds no view,
 * such as "plain".
 */
const prefab = (name: string, type?: string) => ({
  [`prefab:${name}`]: { root: { name, components: type ? [{ type }] : [] } },
});

let uiMgr: GameUIManager;
const events: string[] = [];

beforeEach(async () => {
  // The director is shared by all tests, so nodes of the test before must go first.
  director.scene.destroyChildren();
  const { source } = startAssets({
    'module-team-prefab': { files: { ...prefab('squad', 'TestPanel'), ...prefab('plain') } },
    'module-bag-prefab': { files: { ...prefab('bag', 'TestPanel'), ...prefab('dialog', 'TestDialog') } },
    'module-activity-sign-prefab': { files: prefab('sign', 'Sign') },
    'module-common-prefab': {
      files: Object.assign({}, ...['Modal', 'Console', 'ModalScreen'].map(name => prefab(name, 'TestWaiting'))),
    },
  });
  reads = source.reads;
  const root = new Node('RootCanvas');
  // init looks this child up for the first scene; if it were not found, PrefabScene would build a
  // scene with layers instead.
  root.addChild(new Node('Start'));
  root.parent = director.scene;
  uiMgr = new GameUIManager();
  // Views reach the manager through core and gcore, so it has to be in place before the first of
  // them is created.
  gcore.uiMgr = uiMgr;
  uiMgr.init(root);
  await uiMgr.changePrefabScene('Main');
  // The scene's shared views, such as "Modal", may still be loading when the change is answered.
  // What was logged up to here is then forgotten, so that a test sees its own errors only.
  await loadsDone();
  error.mockClear();
  events.length = 0;
  // These listeners do not outlive a change of scene: PrefabScene.destroy clears core.message when
  // the scene that ends has layers, as "Main" does.
  for (const event of ['GAME_OPENPANEL', 'GAME_POPPANEL', 'Event_SheQuCloseLastDialog'] as const)
    core.message.on(event, name => events.push(name));
});

let reads: string[];

/**
 * For views that must open: a null answer throws here and fails the test.
 */
const open = async (path: string, module: string, ...args: unknown[]) =>
  (await uiMgr.openUI(path, module, null, ...args))!.get(BaseView)!;
/**
 * Names of the visible nodes, from bottom to top. Closed panels stay on the layer but are
 * inactive, so they do not count. The default is read at each call and thus follows the present
 * scene.
 */
const onLayer = (layer = uiMgr.windowLayer) => layer!.children.filter(node => node.active).map(node => node.name);

// Each row gives the module, then its native, prefab and res bundles. Code may be shared while
// prefabs are not: "goldshop" has its own prefab bundle but the native one of "shop". "Bag" is put
// in lower case, and the last two names come back unchanged.
it.each([
  ['main', 'module-main-native', 'module-main-prefab', 'module-main-res'],
  ['Bag', 'module-bag-native', 'module-bag-prefab', 'module-bag-res'],
  ['activity-sign', 'module-activity-sign-native', 'module-activity-sign-prefab', 'module-activity-sign-res'],
  [
    'kfmach-dialog-tip',
    'module-kfmach-common-native',
    'module-kfmach-dialog-tip-prefab',
    'module-kfmach-dialog-tip-res',
  ],
  ['worldcup-common', 'module-worldcup-common-native', 'module-worldcup-common-prefab', 'module-worldcup-common-res'],
  ['goldshop', 'module-shop-native', 'module-goldshop-prefab', 'module-goldshop-res'],
  ['module-common-res', 'module-common-res', 'module-common-res', 'module-common-res'],
  ['res-config', 'res-config', 'res-config', 'res-config'],
])('names the bundles of %s', (module, ...names) => {
  // Taken off the manager and called without it, so these must work without a `this`.
  const { getNativeBundleName, getPrefabBundleName, getResBundleName } = uiMgr;
  expect([getNativeBundleName(module), getPrefabBundleName(module), getResBundleName(module)]).toEqual(names);
});

// Each row ends with a part of the message that must be logged. Every opening gets the argument
// 'broken', but only the dialog heeds it.
it.each([
  ['has no prefab', 'missing', GameModule.Bag, 'lists no prefab'],
  ['has no bundle', 'missing', 'nowhere', 'There is no bundle'],
  ['has no component', 'plain', GameModule.Team, 'has no view'],
  ['fails to start', 'dialog', GameModule.Bag, 'broken'],
])('tells the caller of a view that %s, and logs the cause', async (_what, path, module, cause) => {
  const calls: string[] = [];
  const note = (name: string) => (key: string) => void calls.push(`${name} ${key}`);
  uiMgr.setLoadModal({ onEnter: note('enter'), onExit: note('exit'), close: () => {} } as unknown as BaseLoadModal);
  expect(await uiMgr.openUI(path, module, () => calls.push('opened'), 'broken')).toBeNull();
  // The waiting window is left even though the opening failed, or it would stay up; the caller's
  // callback is not run.
  expect(calls).toEqual([`enter ${path}`, `exit ${path}`]);
  // String joins the arguments of the first call with commas, so the cause is found in whichever
  // of them holds it.
  expect(String(error.mock.calls[0])).toContain(cause);
});

it('goes back through the panels, past one that is gone', async () => {
  await uiMgr.openPanel('bag', GameModule.Bag, 7);
  await uiMgr.openPanel('squad', GameModule.Team);
  // The panel on top is asked for again and is not stacked twice: "bag" is still the one before
  // it.
  await uiMgr.openPanel('squad', GameModule.Team);
  expect([onLayer(), uiMgr.getCurPanel(), uiMgr.getBeforePanel(), events]).toEqual([
    ['squad'],
    'squad',
    'bag',
    ['GAME_OPENPANEL'],
  ]);
  uiMgr.popPanel();
  await loadsDone();
  expect([onLayer(), uiMgr.currPanel?.args, uiMgr.getStackLength()]).toEqual([['bag'], [7], 1]);
  // Stacks a panel that no bundle can bring back. With "squad" on top the stack is bag, gone,
  // squad, so one step back has to pass over "gone" and end at "bag" with a length of 1.
  uiMgr.showPanel('gone', new Node('gone').add(Panel, { prefabPath: 'gone', module: GameModule.Bag }));
  await open('squad', GameModule.Team);
  uiMgr.popPanel();
  await loadsDone();
  expect([onLayer(), uiMgr.getStackLength()]).toEqual([['bag'], 1]);
  // Leaving the last panel empties the stack and is announced.
  uiMgr.popPanel();
  expect([onLayer(), uiMgr.stackIsEmpty(), events.at(-1)]).toEqual([[], true, 'GAME_POPPANEL']);
});

it('keeps touches from what lies below for as long as any dialog is open', async () => {
  const isBlocking = () => uiMgr.dialogLayer!.black!.enabled;
  const [older, newer] = [await open('dialog', GameModule.Bag), await open('dialog', GameModule.Bag)];
  // The older dialog still lies on the layer, so the blocker stays on and that dialog becomes the
  // current one again. The event waits for the last to close.
  uiMgr.closeDialog(newer);
  expect([isBlocking(), uiMgr.dialog === older, events]).toEqual([true, true, []]);
  uiMgr.closeDialog(older);
  expect([isBlocking(), uiMgr.dialog, events]).toEqual([false, undefined, ['Event_SheQuCloseLastDialog']]);
});

it('turns offers away while a tutorial runs, unless they are forced', async () => {
  // The tutorial's state is set only in answer to this event, so the manager has to send it before
  // it decides on an offer.
  core.message.on('Event_Guide_CheckInGuide', () => uiMgr.setGuideState(true));
  expect(await uiMgr.openUI('sign', 'activity-sign')).toBeNull();
  expect(onLayer(uiMgr.dialogLayer)).toEqual([]);
  expect(await uiMgr.openUI('sign', 'activity-sign', null, 'force')).not.toBeNull();
  // The tutorial is still running; a dialog that is no offer opens without force.
  expect(await uiMgr.openUI('dialog', GameModule.Bag)).not.toBeNull();
});

it('takes waiting windows along to another scene, and drops them with the dialogs', async () => {
  const shown = () => uiMgr.dialog?.args[0];
  for (const [type, weight] of [
    [popType.VipLevel, popWeight.vipLevel],
    [popType.upPlayerLv, popWeight.upPlayerLv],
    [popType.tanlian, popWeight.normalActivity],
  ] as const)
    popMgr.Instance.addPopup(type, weight, () => uiMgr.openUI('dialog', GameModule.Bag, null, type));
  // Nine steps of 1/30 make 0.3 seconds for the scheduler, after which the first window is on its
  // way.
  for (let step = 0; step < 9; step++) core.scheduler.update(1 / 30);
  await loadsDone();
  expect(shown()).toBe(popType.VipLevel);
  // Ends the scene with the window that is shown; the two that wait outlive it, and the next one
  // opens in the new scene.
  await uiMgr.changePrefabScene('Login');
  await loadsDone();
  expect(shown()).toBe(popType.upPlayerLv);
  // Also drops the third window, which was still waiting; otherwise it would now be shown.
  uiMgr.closeAllDialog();
  await loadsDone();
  expect(shown()).toBeUndefined();
});

it('lets go of a prefab with the last view that was made from it', async () => {
  // Counts how often the dialog's prefab was read, which tells a kept prefab from one that was let
  // go and loaded again.
  const loads = () => reads.filter(read => read.endsWith('/dialog')).length;
  const nextFrame = () => core.scheduler.update(0.02);
  const views = [await open('dialog', GameModule.Bag), await open('dialog', GameModule.Bag)];
  uiMgr.closeDialog(views[0]!);
  views.push(await open('dialog', GameModule.Bag));
  // A dialog that opens itself anew and closes.
  const again = open('dialog', GameModule.Bag);
  // Closes all three open dialogs while a fourth is on its way. That opening must hold on to the
  // prefab, or it would be let go beneath it.
  for (const view of views) uiMgr.closeDialog(view);
  expect(views.map(view => view.node.isValid)).toEqual([false, false, false]);
  await again;
  nextFrame();
  expect(core.loader.get('dialog', 'module-bag-prefab', 'prefab')?.isValid).toBe(true);
  // Four openings, one read.
  expect(loads()).toBe(1);
  // Now nothing uses the prefab, so it is gone after the next frame and another opening has to
  // read it a second time.
  uiMgr.closeAllDialog();
  nextFrame();
  await open('dialog', GameModule.Bag);
  expect(loads()).toBe(2);
  // Panels are only hidden: theirs stays at hand.
  for (let i = 0; i < 2; i++) (await open('squad', GameModule.Team)).close();
  expect(reads.filter(read => read.endsWith('/squad'))).toHaveLength(1);
});

it('gives each scene its own shared views, and none to one that has passed', async () => {
  const { modal } = uiMgr;
  await open('dialog', GameModule.Bag);
  uiMgr.hideTopAround();
  // Neither change is awaited before the next begins. The first is overtaken, so its view must not
  // appear and its caller gets null.
  const first = uiMgr.changePrefabScene('Login', GameModule.Bag, 'bag');
  const second = uiMgr.changePrefabScene('Splash', GameModule.Team, 'squad');
  expect([await first, (await second)?.name]).toEqual([null, 'squad']);
  await loadsDone();
  expect([onLayer(), onLayer(uiMgr.modalLayer), uiMgr.sceneName]).toEqual([['squad'], ['Modal', 'Console'], 'Splash']);
  // The old scene's shared view ended with it and the new scene has one of its own. The dialog
  // opened before is forgotten.
  expect([modal!.isValid, uiMgr.modal!.isValid, uiMgr.dialog]).toEqual([false, true, undefined]);
  expect(director.scene.find('RootCanvas')!.children.map(node => node.name)).toEqual(['Splash']);
});

it('does not leave the screen shut when that has passed before the shield was there', async () => {
  // Opened and closed before the shield's prefab has come, so the late arrival must stay hidden.
  uiMgr.openModalScreen();
  uiMgr.closeModalScreen();
  await loadsDone();
  expect(onLayer(uiMgr.modalLayer)).toEqual(['Modal', 'Console']);
  // This time the shield is at hand and shows at once, without a wait.
  uiMgr.openModalScreen();
  expect(onLayer(uiMgr.modalLayer)).toEqual(['Modal', 'Console', 'ModalScreen']);
});

it('goes back through panels as fast as it is told to', async () => {
  // The same panel with other arguments is an entry of its own, so with "bag" the stack grows to
  // 3.
  for (const arg of ['A', 'B']) await uiMgr.openUI('squad', GameModule.Team, null, arg);
  await uiMgr.openUI('bag', GameModule.Bag);
  uiMgr.popPanel();
  // Name and length change at once, before the view for them has come.
  expect([uiMgr.getCurPanel(), uiMgr.getStackLength()]).toEqual(['squad', 2]);
  // Steps back again while "B" is still being opened. "B" must not turn up late over "A".
  uiMgr.popPanel();
  await loadsDone();
  expect([uiMgr.currPanel?.args, uiMgr.getStackLength()]).toEqual([['A'], 1]);
});

it('stacks a panel once that was asked for twice, and not at all when all were left meanwhile', async () => {
  // Both openings are under way together, so neither finds the panel already on the stack when it
  // starts.
  await Promise.all([uiMgr.openPanel('bag', GameModule.Bag), uiMgr.openPanel('bag', GameModule.Bag)]);
  expect(uiMgr.getStackLength()).toBe(1);
  const opening = uiMgr.openPanel('squad', GameModule.Team);
  // Leaving all panels also calls off the one being opened, whose caller gets null.
  uiMgr.clearPanelStackAndCloseCurrPanel();
  expect([await opening, uiMgr.getStackLength()]).toEqual([null, 0]);
});

it('closes, with all dialogs, one that is on its way', async () => {
  const opening = uiMgr.openUI('dialog', GameModule.Bag);
  // The dialog is not yet in the list of open ones, but closing all must reach it too.
  uiMgr.closeAllDialog();
  expect([await opening, uiMgr.dialog]).toEqual([null, undefined]);
});

it('takes the player to a tab as soon as its panel is asked for, and back when that fails to come or he turns back', async () => {
  // Hides the outer helper of that name, which would throw on null: no bundle is set up for this
  // module, so the opening fails.
  const open = () => uiMgr.openUI('prefab_mission', GameModule.Mission);
  const opening = open();
  // Read without a wait: the tab changes within the call itself.
  expect(uiMgr.currentTab).toBe(TopNavModule.Fuben);
  await opening;
  expect(uiMgr.currentTab).toBe(TopNavModule.Shequ);
  const next = open();
  uiMgr.clearPanelStackAndCloseCurrPanel();
  // Turning back restores the tab at once, before the opening has failed.
  expect(uiMgr.currentTab).toBe(TopNavModule.Shequ);
  // Lets the opening end within this test, so that it does not run on into another.
  await next;
});

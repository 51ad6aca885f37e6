import { Camera } from '../../engine/draw/Camera';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { deliver } from '../assets/deliver';
import type { LoadProgress } from '../assets/LoadManager';
import { Logger } from '../log/Logger';
import type { BaseView } from './BaseView';
import { Layer, LayerName } from './Layer';
import { ModuleCommon, TAG } from './manager/constants';
import { DialogList } from './manager/DialogList';
import { ModuleAssets } from './manager/ModuleAssets';
import { PanelStack } from './manager/PanelStack';
import { Place } from './manager/Place';
import { PrefabCache } from './manager/PrefabCache';
import { safeClose } from './manager/safeClose';
import { type OpenCallback, ViewOpener } from './manager/ViewOpener';
import { moveWindowAnim, scaleWindowAnim } from './manager/windowAnims';
import { PrefabScene } from './PrefabScene';
import type { ArgsOf } from './Views';
import type { BaseLoading } from './waiting/BaseLoading';
import type { BaseLoadModal } from './waiting/BaseLoadModal';

export { ModuleCommon, TAG };

/** The first view of a scene. Without a path, the module's name is the path. */
export type SceneView<Module extends string, Path extends string> = [
  module?: Module,
  prefabPath?: Path,
  callback?: OpenCallback | null,
  ...args: ArgsOf<Module, Path>,
];

type LoadDone = (prefab: Prefab | null) => void;

/** The layers that a match covers. */
const SCREEN_LAYERS = [LayerName.Dialog, LayerName.Game, LayerName.Window, LayerName.Popup, LayerName.UI];

/**
 * Keeps the present scene and opens, stacks and closes the views on its layers. A view is named by the path of its prefab
 * and the module that holds it; the module's code comes with it. Panels, dialogs, prefabs and names are the work of its parts.
 */
export class UIManager extends ModuleAssets {
  /** Its children "UICamera" and "Start" are there before the first scene. */
  rootNode!: Node;
  currScene!: PrefabScene;
  private loading?: BaseLoading;

  private readonly prefabs = new PrefabCache();
  readonly addBundleRef = this.prefabs.addBundleRef;
  readonly decBundleRef = this.prefabs.decBundleRef;

  private readonly dialogs = new DialogList((): boolean => !this.stackIsEmpty());
  readonly setGuideState = this.dialogs.setGuideState;
  readonly showDialog = this.dialogs.showDialog;
  readonly showDialogWithOutAddLayer = this.dialogs.showDialogWithOutAddLayer;
  readonly closeDialog = this.dialogs.closeDialog;
  readonly closeAllDialog = this.dialogs.closeAllDialog;

  private readonly place = new Place(() => this.panels.tab);

  private readonly opener = new ViewOpener(this.prefabs, () => this.currScene, this.dialogs, this.place);
  readonly openUI = this.opener.openUI;
  readonly openCommUI = this.opener.openCommUI;

  protected readonly panels = new PanelStack(this.opener.openIf, this.place);
  readonly showPanel = this.panels.showPanel;
  readonly showPanelWithOutAddLayer = this.panels.showPanelWithOutAddLayer;
  readonly renewPanel = this.panels.renewPanel;
  readonly popPanel = this.panels.popPanel;
  readonly getCurPanel = this.panels.getCurPanel;
  readonly getBeforePanel = this.panels.getBeforePanel;
  readonly stackIsEmpty = this.panels.stackIsEmpty;
  readonly getStackLength = this.panels.getStackLength;
  readonly getPanelStackLength = this.panels.getStackLength;
  readonly clearPanelStack = this.panels.clearPanelStack;
  readonly clearPanelStackAndCloseCurrPanel = this.panels.clearPanelStackAndCloseCurrPanel;

  /** For the navigation bar, whose callers may name a tab that no panel stands for. */
  readonly nameTab = this.place.name;

  readonly scaleWindowAnim = scaleWindowAnim;
  readonly moveWindowAnim = moveWindowAnim;

  /** The scene of the start is the root's child "Start", which has no layers. */
  init(rootNode: Node): void {
    this.rootNode = rootNode;
    this.currScene = new PrefabScene('Start', rootNode.find('Start'));
  }

  // --- Scenes and layers ---

  /** Answers the node of the scene's first view, as `openUI` does. Nothing happens in a scene of that name. */
  async changePrefabScene<Module extends string, Path extends string = Module>(
    sceneName: string,
    ...view: SceneView<Module, Path>
  ): Promise<Node | null> {
    if (this.currScene.sceneName !== sceneName) return this.changePrefabSceneForce(sceneName, ...view);
    Logger.tag(TAG, '已经在当前场景:{}', sceneName);
    return null;
  }

  /** The new scene stands before the old one ends, whose views may still ask for layers. */
  async changePrefabSceneForce<Module extends string, Path extends string = Module>(
    sceneName: string,
    ..._view: SceneView<Module, Path>
  ): Promise<Node | null> {
    const old = this.currScene;
    const scene = new PrefabScene(sceneName);
    this.rootNode.addChild(scene.rootNode);
    old.destroy();
    this.currScene = scene;
    return null;
  }

  get game(): Layer | undefined {
    return this.currScene.game;
  }

  get uiLayer(): Layer | undefined {
    return this.currScene.uiLayer;
  }

  get windowLayer(): Layer | undefined {
    return this.currScene.windowLayer;
  }

  get popupLayer(): Layer | undefined {
    return this.currScene.popupLayer;
  }

  get dialogLayer(): Layer | undefined {
    return this.currScene.dialogLayer;
  }

  get modalLayer(): Layer | undefined {
    return this.currScene.modalLayer;
  }

  get notifyLayer(): Layer | undefined {
    return this.currScene.notifyLayer;
  }

  get guideLayer(): Layer | undefined {
    return this.currScene.guideLayer;
  }

  get consoleLayer(): Layer | undefined {
    return this.currScene.consoleLayer;
  }

  /** With `block`, nothing below the layer can be touched while the node shows. Without such a layer nothing happens. */
  addNodeToLayer(node: Node, layer: LayerName, block = false): void {
    this.currScene.layer(layer)?.addNode(node, block);
  }

  /** A further layer of the present scene, with which it ends. */
  addLayer(name: string, siblingIndex: number): Layer {
    const layer = new Layer(name);
    this.currScene.rootNode.addChild(layer);
    layer.siblingIndex = siblingIndex;
    return layer;
  }

  hideLayer(): void {
    this.showLayers(false);
  }

  showLayer(): void {
    this.showLayers(true);
  }

  /** The camera of the interface. */
  getCamera(): Camera | undefined {
    return this.rootNode.find('UICamera')?.get(Camera);
  }

  // --- Views ---

  /** Brings a view's prefab and code without opening it. Ends in a null when there is none. */
  load(prefabPath: string, module: string, onComplete: LoadDone): void;
  load(prefabPath: string, module: string, onProgress: LoadProgress, onComplete: LoadDone): void;
  load(prefabPath: string, module: string, ...callbacks: [LoadDone] | [LoadProgress, LoadDone]): void {
    const [onProgress, onComplete] = callbacks.length === 1 ? [undefined, callbacks[0]] : callbacks;
    if (!prefabPath) Logger.error('{}#load#{}', TAG, 'fail');
    deliver(prefabPath ? this.prefabs.load(prefabPath, module, onProgress) : Promise.resolve(null), onComplete);
  }

  /** For closing views only. What becomes of the prefab follows from the view's close type. */
  release(view: BaseView): void {
    Logger.tag(TAG, 'release#{}', view.viewName);
    view.node.destroy();
  }

  safeClose(view?: BaseView): void {
    safeClose(view);
  }

  /** The open full-screen panel. */
  get currPanel(): BaseView | undefined {
    return this.panels.current;
  }

  /** Where the player is: one of `TopNavModule`, or what `nameTab` has said since the last panel came or went. */
  get currentTab(): number {
    return this.place.tab;
  }

  /** The dialog that was opened last. */
  get dialog(): BaseView | undefined {
    return this.dialogs.open.at(-1);
  }

  get loadModal(): BaseLoadModal | undefined {
    return this.opener.loadModal;
  }

  setLoadModal(view?: BaseLoadModal): void {
    this.opener.loadModal = view;
  }

  showLoadModal(key: string): void {
    this.loadModal?.onEnter(key);
  }

  closeLoadModal(key: string): void {
    this.loadModal?.onExit(key);
  }

  /** For `onCreate` of a toast. */
  showToast(view: BaseView): void {
    view.showToLayer(LayerName.Notify);
  }

  closeToast(view: BaseView): void {
    view.close();
  }

  /** Shows the given waiting screen, or the one that was shown before. */
  showLoading(view = this.loading): void {
    if (view !== this.loading) safeClose(this.loading);
    this.loading = view;
    if (!view) return;
    view.showToLayer(LayerName.Notify);
    this.addNodeToLayer(view.node, LayerName.Notify, true);
  }

  closeLoading(): void {
    safeClose(this.loading, 'close loading error.');
  }

  private showLayers(on: boolean): void {
    for (const name of SCREEN_LAYERS) {
      const layer = this.currScene.layer(name);
      if (layer) layer.active = on;
    }
  }
}

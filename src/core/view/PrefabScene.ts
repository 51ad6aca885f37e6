import { tweens } from '../../engine/motion/tween/tweens';
import type { Node } from '../../engine/scene/Node';
import { Events } from '../../names/Events';
import { core } from '../core';
import { BaseView } from './BaseView';
import { Layer, LayerName } from './Layer';

/** One full screen with its layers. All that stands on them ends with it. */
export class PrefabScene {
  readonly rootNode: Node;
  /** The scene is a node that was there before. It has no layers. */
  readonly preInstallScene: boolean;

  readonly game?: Layer;
  readonly uiLayer?: Layer;
  readonly windowLayer?: Layer;
  readonly popupLayer?: Layer;
  readonly dialogLayer?: Layer;
  readonly modalLayer?: Layer;
  readonly notifyLayer?: Layer;
  readonly guideLayer?: Layer;
  readonly consoleLayer?: Layer;

  private readonly layers = new Map<string, Layer>();

  constructor(
    readonly sceneName: string,
    existingNode?: Node,
  ) {
    this.preInstallScene = !!existingNode;
    this.rootNode = existingNode ?? new Layer(sceneName);
    if (existingNode) return;
    // From the bottom to the top; four of them can keep touches from what lies below.
    this.game = this.addLayer(LayerName.Game);
    this.uiLayer = this.addLayer(LayerName.UI);
    this.windowLayer = this.addLayer(LayerName.Window, true);
    this.popupLayer = this.addLayer(LayerName.Popup, true);
    this.dialogLayer = this.addLayer(LayerName.Dialog, true);
    this.modalLayer = this.addLayer(LayerName.Modal);
    this.notifyLayer = this.addLayer(LayerName.Notify, true);
    this.guideLayer = this.addLayer(LayerName.Guide);
    this.consoleLayer = this.addLayer(LayerName.Console);
  }

  /** Nothing for a name that is no layer's, and in a scene without layers. */
  layer(name: string): Layer | undefined {
    return this.layers.get(name);
  }

  /** Announces the end while everything still stands, then ends views, listeners and nodes. */
  destroy(): void {
    if (this.preInstallScene) return this.rootNode.destroy();
    tweens.stopAll();
    core.message.dispatchEvent(Events.Event_ChangeScene);
    this.destroyAllViews();
    core.message.clear();
    this.rootNode.destroy();
  }

  destroyAllViews(): void {
    for (const view of this.rootNode.getAllBelow(BaseView)) view.destroy();
  }

  private addLayer(name: LayerName, withBlocker = false): Layer {
    const layer = new Layer(name, withBlocker);
    this.layers.set(name, layer);
    this.rootNode.addChild(layer);
    return layer;
  }
}

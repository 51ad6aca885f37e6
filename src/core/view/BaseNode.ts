/*
 * Gives objects without a component their own asset loader and tween container, with shortcuts for
 * filling nodes. Loads and tweens go through these two, while message listeners are released by
 * the owner object itself. Nothing here hangs on a scene node's life, so the holder has to call
 * `destroy`.
 */
import type { Picture } from '../../engine/assets/Picture';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { TouchEvent } from '../../engine/input/TouchEvent';
import type { Tween } from '../../engine/motion/tween/Tween';
import type { ColorValue } from '../../engine/prefab/ComponentSettings';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { ResLoader } from '../assets/ResLoader';
import { core } from '../core';
import type { LayerName } from './Layer';
import { TweenContainer } from './TweenContainer';
import { type MaybeNode, setClick, setLabel, setPressable, setRichText } from './widgets';

/** An owner of assets, tweens and listeners that is no component: factories, controllers, parts of views. `destroy` ends it all. */
export class BaseNode {
  readonly resLoader: ResLoader;
  readonly tweenContainer = new TweenContainer(this.constructor.name);

  constructor(name: string) {
    this.resLoader = new ResLoader(name);
  }

  loadPrefab(path: string, module: string, callback: (prefab: Prefab) => void): void {
    this.resLoader.loadPrefab(path, module, callback);
  }

  /**
   * The callback is handed on unwrapped: unlike `BaseView`, there is no closed flag here that
   * would hold back a late one.
   */
  loadSpriteFrame(path: string, module: string, callback: (picture: Picture) => void): void {
    this.resLoader.loadSpriteFrame(path, module, callback);
  }

  /** The node is hidden until the picture is there. */
  setSpriteFrame(node: MaybeNode, path: string, module: string, done?: () => void, onFail?: () => void): void {
    this.resLoader.setSpriteFrame(path, node?.get(Sprite), module, true, done, node, onFail);
  }

  /** The node stays as it is. */
  setSpriteFrame2(node: MaybeNode, path: string, module: string, done?: () => void): void {
    this.resLoader.setSpriteFrame(path, node?.get(Sprite), module, false, done, node);
  }

  setSpriteFrameWithNoActive(node: MaybeNode, path: string, module: string): void {
    this.setSpriteFrame2(node, path, module);
  }

  setLayer(node: Node, layer: LayerName): void {
    core.uiMgr.addNodeToLayer(node, layer);
  }

  /** Takes the place of the handler that was there. */
  onClick(node: MaybeNode, handler: (touch: TouchEvent) => void): void {
    // The handler runs with this object as `this`, so a method can be passed without binding it.
    setClick(node, touch => handler.call(this, touch));
  }

  setLabel(node: MaybeNode, text: string | number, color?: ColorValue): void {
    setLabel(node, text, color);
  }

  setRichText(node: MaybeNode, text: string | number): void {
    setRichText(node, text);
  }

  setRichtxt(node: MaybeNode, text: string | number): void {
    this.setRichText(node, text);
  }

  /** Also shows the button. */
  banBtn(node: MaybeNode): void {
    this.showButton(node, false);
  }

  /** Also shows the button. */
  activeBtn(node: MaybeNode): void {
    this.showButton(node, true);
  }

  addTween(tween: Tween): void {
    this.tweenContainer.addTween(tween);
  }

  /**
   * The order matters to subclasses: tweens have ended before `onDestroy` runs, but the loader
   * still exists there. Listeners go after the hook, which also catches those that it adds for
   * this owner. An error thrown by the hook would skip both later steps.
   */
  destroy(): void {
    this.tweenContainer.destroy();
    this.onDestroy();
    core.message.offOwner(this);
    this.resLoader.destroy();
  }

  onDestroy(): void {}

  /**
   * Activates the node first, so a button that was hidden appears even when it is being made
   * unpressable.
   */
  private showButton(node: MaybeNode, pressable: boolean): void {
    if (node) node.active = true;
    setPressable(node, pressable);
  }
}

import type { TouchEvent } from '../../engine/input/TouchEvent';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { ComponentClass } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { core } from '../core';
import { Logger } from '../log/Logger';
import { type MaybeNode, setClick, setLabel, setPressable, setRichText, setShown } from './widgets';

/** A node, or the path of one in the view. */
export type Target = MaybeNode | string;

/** What views do with the nodes of their prefab. */
export abstract class ViewWidgets extends Component {
  /** Takes the place of the handler that was there. */
  onClick(button: Component | undefined, handler: (touch: TouchEvent) => void, sound = true): void {
    this.onClickNode(button?.node, handler, sound);
  }

  onClickNode(target: Target, handler: (touch: TouchEvent) => void, sound = true): void {
    const click = (touch: TouchEvent) => {
      handler.call(this, touch);
      if (sound) this.btnSound();
    };
    withTarget(this, target, node => setClick(node, click));
  }

  btnSound(): void {
    core.audioMgr.playEffect(MusicRes.ClickBtn, GameModule.Music);
  }

  setLabel(target: Target, text: string | number): void {
    withTarget(this, target, node => setLabel(node, text));
  }

  setRichText(target: Target, text: string | number): void {
    withTarget(this, target, node => setRichText(node, text));
  }

  setShown(target: Target, isShown: boolean): void {
    withTarget(this, target, node => setShown(node, isShown));
  }

  banBtn(target: Target): void {
    withTarget(this, target, node => setPressable(node, false));
  }

  activeBtn(target: Target): void {
    withTarget(this, target, node => setPressable(node, true));
  }

  getNode(path: string, from: Node = this.node): Node | undefined {
    return from.find(path);
  }

  findComponent<T extends Component>(path: string, type: ComponentClass<T>, from?: Node): T | undefined {
    return this.getNode(path, from)?.get(type);
  }

  findComponentByName<T extends Component>(path: string, type: ComponentClass<T>, from?: Node): T | undefined {
    return this.findComponent(path, type, from);
  }
}

/** A part that the prefab lacks is logged, and the rest of the screen goes on. */
export function withTarget(view: ViewWidgets, target: Target, act: (node: MaybeNode) => void): void {
  if (typeof target !== 'string') return act(target);
  const node = view.getNode(target);
  if (node) act(node);
  else Logger.error('{} has no node {}', view.registeredName, target);
}

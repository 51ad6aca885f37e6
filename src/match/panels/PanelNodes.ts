import { core } from '../../core/core';
import { setClick, setText } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import type { PicturePath } from '../../widgets/cards/playerPictures';
import type { BattleEngine } from '../BattleEngine';
import { playSound } from './media';

/** The nodes of a panel, or of one part of it, by path; and the waits that end with them. */
export class PanelNodes {
  constructor(
    readonly root: Node,
    readonly battle: BattleEngine,
  ) {}

  get(path: string): Node {
    const node = this.root.find(path);
    if (!node) throw new Error(`${this.root.path} has no node ${path}`);
    return node;
  }

  part(path: string): PanelNodes {
    return new PanelNodes(this.get(path), this.battle);
  }

  show(...paths: string[]): void {
    for (const path of paths) this.setShown(path, true);
  }

  hide(...paths: string[]): void {
    for (const path of paths) this.setShown(path, false);
  }

  setShown(path: string, isShown: boolean): void {
    this.get(path).active = isShown;
  }

  /** On a label or a rich text. */
  setText(path: string, text: string | number): void {
    setText(this.get(path), String(text));
  }

  move(path: string, x: number, y: number): void {
    this.get(path).setPosition(x, y);
  }

  /**
   * A plain path is one of the match's own pictures. The node stays shown or hidden, and empty until the picture is there.
   * `done` also runs when it can't be had: no match waits for a picture.
   */
  setPicture(path: string, picture: string | PicturePath, done?: () => void): void {
    const node = this.get(path);
    const [file, module] = typeof picture === 'string' ? [`texture/${picture}`, GameModule.Battle] : picture;
    node.get(Sprite)!.picture = null;
    this.battle.resLoader.setSpriteFrame2(`${file}/spriteFrame`, module, node, done);
  }

  onClick(path: string, handler: () => void): void {
    setClick(this.get(path), () => {
      playSound(MusicRes.ClickBtn);
      handler();
    });
  }

  /** Starts a tween that stands when the match is paused after this, and ends with the match. */
  animate(tween: Tween): void {
    this.battle.tweenContainer.addTween(tween.start());
  }

  /** Waits real time, whatever the match's speed. Gives the id of the scheduler's task. */
  later(seconds: number, action: () => void): number {
    return core.scheduler.delayTask(this.whileThere(action), seconds);
  }

  /** Waits on the match clock, which stands while the match is paused. */
  wait(seconds: number, action: () => void): void {
    this.battle.task.delayTask(this.whileThere(action), seconds);
  }

  /** A callback that does nothing once the panel is gone. */
  whileThere<T extends unknown[]>(action: (...args: T) => void): (...args: T) => void {
    return (...args) => {
      if (this.root.isValid) action(...args);
    };
  }
}

import { ResLoader } from '../../core/assets/ResLoader';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { TweenOwner } from '../../core/view/manager/windowAnims';
import { popMgr } from '../../core/view/popup/popMgr';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { ShowFuncConst } from '../../model/const/ShowFuncConst';
import type { FunctionRecord } from '../../model/records/FunctionRecord';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { popType, popWeight } from '../../names/screens/popups';
import { guideWidgets } from '../guide/guideWidgets';

const OPAQUE = 255;
const FLIGHT_SECONDS = 0.3;
const GROWTH_SECONDS = 0.3;
const SECONDS_BEFORE_FADING = 1;
const HAND_SCALE = 0.7;
const HAND_SECONDS = 4;

/** Small movements that many screens have. Each stops with `tweens`: the view, or its tween container. */
export class AnimUtil {
  /** Fills a bar to its end. */
  static setSlider(tweens: TweenOwner, sprite: Sprite, seconds: number, from: number, onDone?: () => void): void {
    sprite.fillRange = from;
    const fill = (ratio: number) => {
      if (sprite.node.isValid) sprite.fillRange = from + (1 - from) * ratio;
    };
    overTime(tweens, seconds, fill, onDone);
  }

  /** Lets a node with a child "sprite_res" fly as the picture of a resource, and destroys it. */
  static ResFlyAnim(tweens: TweenOwner, node: Node, from: PointData, to: PointData, resource: string): void {
    const loader = new ResLoader('ResFlyAnim');
    const sound = () => core.audioMgr.playEffect(MusicRes.FoodReward, GameModule.Music);
    const sprite = node.find('sprite_res')?.get(Sprite);
    node.once('destroyed', () => loader.destroy());
    node.setPosition(from.x, from.y);
    loader.setSpriteFrame(`texture/res/sprite_${resource}/spriteFrame`, sprite, GameModule.Common, true, sound, node);
    const flight = new Tween(node).to(FLIGHT_SECONDS, { x: to.x, y: to.y }).call(() => node.destroy());
    tweens.addTween(flight.start());
  }

  /** `onDone` runs even when the node has gone meanwhile. */
  static appear(tweens: TweenOwner, node: Node, seconds: number, onDone?: () => void): void {
    changeOpacity(tweens, node, [1, OPAQUE], seconds, onDone);
  }

  /** The node stays active. `onDone` runs only if it is still there. */
  static fade(tweens: TweenOwner, node: Node, seconds: number, onDone?: () => void): void {
    changeOpacity(tweens, node, [OPAQUE, 0], seconds, () => node.isValid && onDone?.());
  }

  /** Grows from nothing, stands a moment, and fades. */
  static scaleAndFade(tweens: TweenOwner, node: Node, fadeSeconds: number): void {
    node.active = true;
    node.opacity = OPAQUE;
    node.setScale(0);
    const show = new Tween(node)
      .to(GROWTH_SECONDS, { scale: 1 })
      .delay(SECONDS_BEFORE_FADING - GROWTH_SECONDS)
      .call(() => AnimUtil.fade(tweens, node, fadeSeconds));
    tweens.addTween(show.start());
  }

  /** Announces a function that has opened, when no other window is in the way. */
  static showOpenFunc(id: FuncId): void {
    const record = User.Instance.getFuncData(id);
    if (!record) return;
    const point = () => AnimUtil.showOpenFuncHandGuide(record);
    const open = () => gcore.uiMgr.openUI('prefab_funcOpen', GameModule.FuncOpen, null, record, point);
    popMgr.Instance.addPopup(popType.showOpenFunc, popWeight.showFuncOpen, open);
  }

  /** Points for a while at the button that leads to the function. */
  static showOpenFuncHandGuide({ id }: Pick<FunctionRecord, 'id'>): void {
    const { topNav, topAround } = gcore.uiMgr;
    const target = id === FuncId.EquipDrop ? topAround?.getNode('right_bot/btn_equip') : topNav?.node;
    const offset = ShowFuncConst.getShowFuncConst(id);
    if (!offset || !target) return;
    guideWidgets.showHand({ x: offset[0], y: offset[1] }, target, undefined, HAND_SCALE);
    core.scheduler.delayTask(() => guideWidgets.closeHand(), HAND_SECONDS);
  }
}

/** Its tween has no node to end with, so `onDone` always comes. */
function overTime(tweens: TweenOwner, seconds: number, onUpdate: (ratio: number) => void, onDone?: () => void): void {
  const tween = new Tween({}).to(seconds, {}, { onUpdate }).call(() => onDone?.());
  tweens.addTween(tween.start());
}

function changeOpacity(
  tweens: TweenOwner,
  node: Node,
  [from, to]: [number, number],
  seconds: number,
  onDone?: () => void,
): void {
  const show = (ratio: number) => {
    if (node.isValid) node.opacity = Math.trunc(from + (to - from) * ratio);
  };
  show(0);
  overTime(tweens, seconds, show, onDone);
}

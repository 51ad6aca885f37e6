import { RandomUtil } from '../../../core/util/RandomUtil';
import { setLabel } from '../../../core/view/widgets';
import { Label } from '../../../engine/draw/text/Label';
import type { PointData } from '../../../engine/pixi';
import type { ColorValue } from '../../../engine/prefab/ComponentSettings';
import type { Node } from '../../../engine/scene/Node';
import { BattleLine, BattleTeam, HudType } from '../../../names/match/BattleConst';
import { HP_BAR } from '../../../names/match/pitch';
import type { PlayerFigure } from '../PlayerFigure';
import { BaseComponent } from './BaseComponent';
import { floatText } from './floatText';

/** Seconds in which a number grows, and again fades; and in which a bar follows. */
const FLOAT_TIME = 0.5;
const TRAIL_TIME = 0.5;
const EXTRA_GONE_TIME = 0.2;
const EXTRA_GAIN_TIME = 0.6;
const FLY_HEIGHT = 100;

/** The bar of hit points over a player, and the numbers that rise from it. */
export class HudComponent extends BaseComponent<PlayerFigure> {
  private hp!: Node;
  /** What he has, what he had a moment ago, and what he has above his maximum. */
  private current!: Node;
  private trailing!: Node;
  private extra!: Node;

  override init(): void {
    this.battle.factory.getHud(this.actor.team === BattleTeam.left ? HudType.leftHp : HudType.rightHp, node => {
      this.hp = node;
      this.current = node.find('sprite_slider')!;
      this.trailing = node.find('sprite_slider_middle')!;
      this.extra = node.find('sprite_white')!;
      setLabel(node.find('label_name'), this.actor.data.name);
      node.find('label_name')!.get(Label)!.prepare();
      node.parent = this.actor.node.find('hud')!;
      this.updateHpRatio();
      this.hide();
      this.initFinish();
    });
  }

  show(): void {
    this.hp.active = true;
  }

  hide(): void {
    this.hp.active = false;
  }

  updateHpRatio(): void {
    this.current.width = this.width();
    this.trailing.width = this.width();
    this.extra.width = this.extraWidth();
  }

  playDam(value: number, duration = FLOAT_TIME): void {
    this.showNumber(HudType.dam, `-${value}`, RandomUtil.nextInt(-250, 400) / 10, duration);
    if (this.extraWidth() > 0) {
      this.current.width = HP_BAR.width;
      this.slide(this.extra, this.extraWidth(), TRAIL_TIME);
    } else if (this.extra.width > 0) {
      this.slide(this.extra, 0, EXTRA_GONE_TIME);
      this.battle.task.delayTask(() => this.drop(this.width()), EXTRA_GONE_TIME);
    } else this.drop(this.width());
  }

  playRecover(value: number, duration = FLOAT_TIME): void {
    this.showNumber(HudType.recover, `+${value}`, RandomUtil.nextInt(-250, 250) / 10, duration);
    this.current.width = this.width();
    this.slide(this.extra, this.extraWidth(), EXTRA_GAIN_TIME);
  }

  /** A blow that he does not really take. */
  playFakeDam(value: number, duration = FLOAT_TIME): void {
    this.showNumber(HudType.dam, `-${value}`, 25, duration);
    this.drop(this.width(this.actor.data.hp - value), () => {
      this.updateHpRatio();
      this.hide();
    });
  }

  playFly(text: string, color: ColorValue, duration = FLOAT_TIME): void {
    const times = { growTime: duration, fadeTime: duration };
    floatText(this.battle, { kind: HudType.fly, text, color, parent: this.actor.node, y: FLY_HEIGHT, ...times });
  }

  doScale(scale: number | PointData, duration: number, onDone?: () => void): void {
    const { hp } = this;
    const to = typeof scale === 'number' ? { x: scale, y: scale } : scale;
    this.battle.tween.doVec3({ x: hp.scaleX, y: hp.scaleY }, to, duration, ({ x, y }) => hp.setScale(x, y), 0, onDone);
  }

  private showNumber(kind: HudType, text: string, y: number, duration: number): void {
    const { node, data } = this.actor;
    // The goal would cover a keeper's.
    const onTop = data.line === BattleLine.goal_keeper;
    const parent = node.find('hud');
    this.show();
    if (parent) floatText(this.battle, { kind, text, parent, y, onTop, growTime: duration, fadeTime: duration });
  }

  private width(hp = this.actor.data.hp): number {
    return HP_BAR.width * (Math.min(1, Math.max(0, hp / this.actor.data.maxHp)) || 0);
  }

  private extraWidth(): number {
    const { hp, maxHp } = this.actor.data;
    return this.width(hp - maxHp);
  }

  private drop(width: number, onDone?: () => void): void {
    this.current.width = width;
    this.slide(this.trailing, width, TRAIL_TIME, onDone);
  }

  private slide(bar: Node, width: number, seconds: number, onDone?: () => void): void {
    this.battle.tween.doNum(bar.width, width, seconds, value => bar.setSize(value, HP_BAR.height), 0, onDone);
  }
}

import { numberFormat } from '../../../core/util/texts/numberFormat';
import { setLabel, setShown } from '../../../core/view/widgets';
import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import type { Frame, PanelInfo } from '../../../model/records/match/Frame';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { BattleLine, HudType } from '../../../names/match/BattleConst';
import { BattleUtils } from '../../rules/BattleUtils';
import { shotBonus } from '../../rules/effectPairs';
import type { PlayerActor } from '../PlayerActor';
import { BaseComponent } from './BaseComponent';

/** In this stage of the campaign the user is shown what his choice adds. */
const FIRST_STAGE = 1;
const BUMP_SCALE = 1.7;
/** Seconds. */
const BUMP_TIME = 0.35;
const LESSON_BEAT = 0.25;
const BONUS_HEIGHT = 35;
/** Pixels by which a keeper's plate stands before him. */
const CLEAR_OF_POST = 44;

const shotValue = ({ shootValue, defValue, shootEffect, minValue }: PanelInfo): number =>
  Math.max(shootValue - defValue + shotBonus(shootEffect), minValue ?? 0);

/** The plate over a shooter with the strength of his shot, or over a goalkeeper with his hit points. */
export class AgainstComponent extends BaseComponent<PlayerActor> {
  private node?: Node;
  private value = 0;
  /** The frame in which it came up; none once the choice has been shown. */
  private currFrame?: number;

  override init(): void {
    this.battle.factory.getHud(HudType.against, node => {
      const picture = `texture/hud/sprite_info_${this.actor.isUserTeam() ? 'left' : 'right'}/spriteFrame`;
      this.battle.resLoader.setSpriteFrame(picture, GameModule.Battle, node.find('sprite_bg')!);
      this.node = node;
      node.parent = this.actor.node.find('top_layer')!;
      if (this.actor.data.line === BattleLine.goal_keeper) node.x = CLEAR_OF_POST * this.actor.forward;
      this.hide();
      this.initFinish();
    });
  }

  show(): void {
    if (!this.node) return;
    const frame = this.battle.blackBoard.currEvent;
    const panelInfo = BattleUtils.getPanelInfo(frame);
    const { line, hp } = this.actor.data;
    this.currFrame = panelInfo ? frame?.frameNum : undefined;
    this.node.active = panelInfo !== null;
    if (panelInfo) this.setValue(line === BattleLine.goal_keeper ? hp : shotValue(panelInfo));
  }

  hide(): void {
    setShown(this.node, false);
  }

  updateHp(): void {
    if (this.node) this.raise(this.actor.data.hp, BUMP_TIME).start();
  }

  /** Shows what has come of the user's choice, once its frame is there. */
  showOptDamAdd(): void {
    const frame = this.battle.blackBoard.currEvent;
    if (!frame || this.currFrame === undefined || frame.frameNum === this.currFrame) return;
    if (User.Instance.armyId === FIRST_STAGE) return this.showBonus(frame);
    const damage = frame.shoot?.shootDam;
    setShown(this.node, !!damage);
    if (!damage) return;
    this.currFrame = undefined;
    this.raise(damage, BUMP_TIME).start();
  }

  /** The bonus drops into the number. */
  private showBonus(frame: Frame): void {
    const label = this.node!.find('label_add_opt')!;
    const ofSkill = () => shotBonus(BattleUtils.getActiveSkillData(frame, this.actor.data.id, this.battle)?.effect);
    const bonus = frame.shoot ? shotBonus(frame.shoot.attOptEffect) || ofSkill() : 0;
    setLabel(label, bonus > 0 ? bonus : '');
    if (bonus <= 0) return;
    this.currFrame = undefined;
    label.setPosition(0, BONUS_HEIGHT);
    const drop = tween(label)
      .delay(LESSON_BEAT)
      .to(LESSON_BEAT, { y: 0 })
      .call(() => setLabel(label, ''))
      .sequence(this.raise(this.value + bonus, LESSON_BEAT));
    this.battle.addTween(drop.start());
  }

  private raise(value: number, seconds: number): Tween {
    return tween(this.node!.find('label_num')!)
      .call(() => this.setValue(value))
      .to(seconds, { scale: BUMP_SCALE })
      .to(seconds, { scale: 1 });
  }

  private setValue(value: number): void {
    this.value = value;
    setLabel(this.node?.find('label_num'), numberFormat(value));
  }
}

import { core } from '../../core/core';
import { triggerGuideIds as ids } from '../../model/const/guide/guideIds';
import { Events } from '../../names/Events';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';

/** A marker with so many stars more is worth a tip. */
const STAR_GAP = 2;

/**
 * Notices the moments of a match that a new user may not understand, and asks the tutorial to explain them. Once it has
 * explained one, the match is left alone.
 */
export class BattleTriggerGuide {
  private battle!: BattleEngine;
  /** Tips are off for the rest of the match. */
  private excuted = true;
  // Moments that are noted first, and explained when they have been seen
  private showLine3Break = false;
  private showLine4Break = false;
  private showBreakDie = false;
  private showNumberSkill8 = false;

  readonly handleBorder = () => this.raise(ids.guide_trigger_battle_border, 'border');
  readonly handlePlaySkill = () => this.raise(ids.guide_trigger_battle_skill, 'PlaySkill');
  readonly handleDianqiu = () => this.raise(ids.guide_trigger_battle_dianqiu, 'Dianqiu');
  readonly handleHengChuan = () => this.raise(ids.guide_trigger_battle_hengchuan, 'hengchaun');
  readonly handleNumber2 = () => this.raise(ids.guide_trigger_battle_number2, 'NumberSkill2');
  readonly handleNumber3 = () => this.raise(ids.guide_trigger_battle_number3, 'NumberSkill3');
  readonly handleNumber4 = () => this.raise(ids.guide_trigger_battle_number4, 'NumberSkill4');
  readonly handleNumber5 = () => this.raise(ids.guide_trigger_battle_number5, 'NumberSkill5');
  readonly handleNumber6 = () => this.raise(ids.guide_trigger_battle_number6, 'NumberSkill6');
  readonly handleNumber7 = () => this.raise(ids.guide_trigger_battle_number7, 'NumberSkill7');
  readonly handleNumber9 = () => this.raise(ids.guide_trigger_battle_number9, 'NumberSkill9');
  readonly handleNumber10 = () => this.raise(ids.guide_trigger_battle_number10, 'NumberSkill10');
  readonly handleNumber11 = () => this.raise(ids.guide_trigger_battle_number11, 'NumberSkill11');

  init(battle: BattleEngine): void {
    this.battle = battle;
    this.excuted = battle.isVedio || battle.traits.realtime;
    core.message.on(Events.Event_TriggerGuide_Excute, this.handleExcute, this);
  }

  destroy(): void {
    this.excuted = true;
    core.message.offOwner(this);
  }

  handleintercept(): void {
    const { turnManager, blackBoard } = this.battle;
    if (turnManager.currTurnNum !== blackBoard.maxRound) this.raise(ids.guide_trigger_battle_intercept, 'intercept');
  }

  handleProp(carrier: PlayerActor, markers: readonly PlayerActor[]): void {
    const isOutclassed = markers.some(({ data }) => data.realStar - carrier.data.realStar >= STAR_GAP);
    if (carrier.isUserTeam() && isOutclassed) this.raise(ids.guide_trigger_battle_prop, 'Prop');
  }

  /** Free kicks have no tip. */
  handleRenyiqiu(): void {
    if (this.isOn) this.log('Renyiqiu');
  }

  /** Before the passer takes the damage. */
  handlePassDam(passer: PlayerActor, damage: number): void {
    if (this.isOn && isFelledAtOnce(passer, damage)) this.showLine3Break = true;
  }

  triggerPass(): void {
    if (this.showLine3Break) this.raise(ids.guide_trigger_battle_line3break, 'line3Pass');
  }

  /** Before the dribbler takes the damage. */
  handleBreakDam(dribbler: PlayerActor, damage: number): void {
    if (this.isOn && isFelledAtOnce(dribbler, damage)) this.showLine4Break = true;
  }

  triggerBreak(): void {
    if (this.showLine4Break) this.raise(ids.guide_trigger_battle_line4break, 'line4break');
  }

  /** An attacker goes on though a duel has left him nothing. */
  handleBreakDie(): void {
    this.showBreakDie = true;
  }

  triggerBreakDie(): void {
    if (this.showBreakDie) this.raise(ids.guide_trigger_battle_breakdie, 'breakdie');
  }

  handleNumber8(): void {
    if (this.isOn) this.showNumberSkill8 = true;
  }

  triggereNumber8(): void {
    if (this.showNumberSkill8) this.raise(ids.guide_trigger_battle_number8, 'NumberSkill8');
  }

  /** A tip has begun, and the match waits for it. */
  private handleExcute(): void {
    this.excuted = true;
    this.battle.pushHandler.removeReportTask('事件引导执行');
  }

  private get isOn(): boolean {
    return !this.excuted && !this.battle.blackBoard.auto;
  }

  private raise(key: string, logName: string): void {
    if (!this.isOn) return;
    this.log(logName);
    core.message.dispatchEvent(Events.Event_TriggerGuide, key);
  }

  private log(name: string): void {
    this.battle.pushHandler.pushLog(`执行事件引导 ${name}`);
  }
}

const isFelledAtOnce = (player: PlayerActor, damage: number): boolean =>
  player.isUserTeam() && player.data.hp === player.data.maxHp && damage >= player.data.hp;

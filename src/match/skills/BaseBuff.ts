import type { Node } from '../../engine/scene/Node';
import type { BuffEntry } from '../../model/records/match/Frame';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import type { Buff } from '../../names/match/BattleConst';
import type { Effect } from '../../names/match/Effect';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';
import type { Vector } from '../clock/BattleTween';
import { takeEffect } from './takeEffect';

/** What has brought a buff: the player's entry in a round's frame, or a skill. */
export type BuffSource = BuffEntry | SkillEntry | undefined;

/** Something that lies on a player until it is taken off. */
export abstract class BaseBuff {
  battle!: BattleEngine;
  actor!: PlayerActor;
  type!: Buff;
  /** He takes no orders while it lasts. */
  readonly holds: boolean = false;
  data: BuffSource;
  /** False once it has been taken off: what it has put off until later comes too late. */
  protected isOn = true;
  private worn?: { key: Effect; node: Node };

  init(type: Buff, data: BuffSource, actor: PlayerActor, battle: BattleEngine): void {
    Object.assign(this, { type, data, actor, battle });
    this.onInit();
  }

  changeRound(): void {
    this.onChangeRound();
  }

  destroy(): void {
    this.isOn = false;
    this.returnEffect();
    this.onDestroy();
  }

  protected onInit(): void {}

  protected onChangeRound(): void {}

  protected onDestroy(): void {}

  protected removeSelf(): void {
    this.actor.removeBuff(this.type);
  }

  /** An effect that goes along with the player for as long as the buff lasts. */
  protected getEffect(key: Effect, animation: string, { x, y }: Vector, scale = 1): void {
    takeEffect(this.battle, key, animation, true, node => {
      this.worn = { key, node };
      if (!this.isOn) return this.returnEffect();
      node.parent = this.actor.node;
      node.setPosition(x, y);
      node.setScale(scale);
    });
  }

  private returnEffect(): void {
    if (this.worn) this.battle.factory.returnEffect(this.worn.key, this.worn.node);
    this.worn = undefined;
  }
}

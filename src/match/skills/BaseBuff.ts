import type { Node } from '../../engine/scene/Node';
import type { BuffEntry } from '../../model/records/match/Frame';
import type { SkillEntry } from '../../model/records/match/SkillEntry';
import type { Buff } from '../../names/BattleConst';
import type { Effect } from '../../names/Effect';
import type { PlayerActor } from '../actors/PlayerActor';
import type { BattleEngine } from '../BattleEngine';
import { takeEffect } from './takeEffect';

/** What has brought a buff: the player's entry in a round's frame, or a skill. */
export type BuffSource = BuffEntry | SkillEntry | undefined;

/** Something that lies on a player until it is taken off. */
export abstract class BaseBuff {
  battle!: BattleEngine;
  actor!: PlayerActor;
  type!: Buff;
  data: BuffSource;

  init(type: Buff, data: BuffSource, actor: PlayerActor, battle: BattleEngine): void {
    Object.assign(this, { type, data, actor, battle });
    this.onInit();
  }

  changeRound(): void {
    this.onChangeRound();
  }

  destroy(): void {
    this.onDestroy();
  }

  protected onInit(): void {}

  protected onChangeRound(): void {}

  protected onDestroy(): void {}

  /** The buff places the effect, and hands it back with `returnEffect`. */
  protected getEffect(key: Effect, animation: string, loop: boolean, onReady: (node: Node) => void): void {
    takeEffect(this.battle, key, animation, loop, onReady);
  }
}

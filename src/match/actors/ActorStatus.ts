/*
 * Keeps a player's statuses as a list and redraws three icon slots under his node after every
 * change. `init` has to come first, since both `add` and `remove` draw at once.
 */
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { Status } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';
import type { BaseActor } from './BaseActor';

const SLOTS = 3;

/** The row of icons beside a player. */
export class ActorStatus {
  /** In the order of their coming; one may stand twice. */
  readonly statusList: Status[] = [];
  private battle!: BattleEngine;
  private node!: Node;

  init(actor: BaseActor, battle: BattleEngine): void {
    this.battle = battle;
    this.node = actor.node.find('status')!;
  }

  add(status: Status): void {
    this.statusList.push(status);
    this.refresh();
  }

  remove(status: Status): void {
    const at = this.statusList.indexOf(status);
    // Of two equal statuses only the earlier goes, and the later ones move up a slot.
    if (at >= 0) this.statusList.splice(at, 1);
    this.refresh();
  }

  private refresh(): void {
    if (!this.node.isValid) return;
    // Index 0 fills the child status1. A fourth status stays in the list undrawn until an earlier
    // one is removed.
    for (let i = 0; i < SLOTS; i++) {
      const slot = this.node.find(`status${i + 1}`)!;
      const status = this.statusList[i];
      slot.active = status !== undefined;
      if (status === undefined) continue;
      const path = `texture/status/status_${Status[status]}/spriteFrame`;
      this.battle.resLoader.setSpriteFrame(path, GameModule.Battle, slot.find('sprite_status')!);
    }
  }
}

import { core } from '../../../core/core';
import { Logger } from '../../../core/log/Logger';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { Skill } from '../../../names/match/skills';
import type { BattleEngine } from '../../BattleEngine';

const PREFABS: Record<string, string> = {
  [Skill.xjttfj]: 'prefab_battle_heti_xjttfj',
  [Skill.mfryq]: 'prefab_battle_heti_mfryq',
  [Skill.sjk]: 'prefab_battle_heti_sjk',
};

/** Seconds of real time. */
const SHOW_TIME = 1.5;

/** The cut-in of a combination skill. Each has a prefab that plays by itself; pausing is left to the caller. */
export class BattleHetiSkill {
  private battle?: BattleEngine;
  private currNode?: Node;

  init(battle: BattleEngine, initFinishAction?: () => void): void {
    this.battle = battle;
    Logger.info('[Battle][BattleQTE] battle BattleHetiSkill init finish');
    initFinishAction?.();
  }

  show(skillInfo: { action: string }, onEnd?: () => void): void {
    Logger.info('[Battle] show heti skill action:{}', skillInfo.action);
    const name = PREFABS[skillInfo.action];
    const end = () => this.battle && onEnd?.();
    if (!name) return onEnd?.();
    this.battle?.resLoader.loadPrefab(`heti/${name}`, GameModule.Battle, prefab => this.play(prefab, end), end);
  }

  close(): void {
    this.currNode?.destroy();
    this.currNode = undefined;
  }

  destroy(): void {
    this.battle = undefined;
    this.close();
  }

  private play(prefab: Prefab, endAction: () => void): void {
    if (!this.battle) return;
    this.close();
    const node = this.battle.layer2.addChild(prefab.instantiate());
    this.currNode = node;
    core.scheduler.delayTask(() => {
      if (this.currNode === node) this.close();
      endAction();
    }, SHOW_TIME);
  }
}

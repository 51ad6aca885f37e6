import type { Node } from '../../engine/scene/Node';
import type { HudType } from '../../names/match/BattleConst';
import type { BattleEngine } from '../BattleEngine';
import { EffectFactory } from './EffectFactory';
import { HudFactory } from './HudFactory';

/** Lends out the short-lived nodes of a match. Each goes back under the key that it was taken with. */
export class Factory {
  private hudFactory?: HudFactory;
  private effectFactory?: EffectFactory;

  init(battle: BattleEngine, onReady: () => void): void {
    this.hudFactory = new HudFactory(battle, 'hud_root');
    this.effectFactory = new EffectFactory(battle, 'effect_root');
    this.effectFactory.init(onReady);
  }

  getHud(type: HudType, onNode: (node: Node) => void): void {
    this.hudFactory?.get(type, onNode);
  }

  returnHud(type: HudType, node: Node): void {
    this.hudFactory?.return(type, node);
  }

  getEffect(name: string, onNode: (node: Node) => void): void {
    this.effectFactory?.get(name, onNode);
  }

  returnEffect(name: string, node: Node): void {
    this.effectFactory?.return(name, node);
  }

  changeTimeScale(): void {
    this.effectFactory?.changeTimeScale();
  }

  destory(): void {
    this.hudFactory?.destroy();
    this.effectFactory?.destroy();
  }
}

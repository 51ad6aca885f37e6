import { Logger } from '../../core/log/Logger';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import type { BattleEngine } from '../BattleEngine';

/** The ground under the players: the one that the user has chosen, or else the match's. */
export class BattleMap {
  private ui?: Node;

  init(battle: BattleEngine, onReady: () => void): void {
    const { resLoader, data } = battle;
    const path = `texture/bg/sprite_battle_bg${User.Instance.battleBg || data.bg || 1}/spriteFrame`;
    const finish = () => {
      Logger.info('[battle][BattleMap] battle map init finish');
      onReady();
    };
    resLoader.loadPrefab('prefab_battle_bg', GameModule.Battle, prefab => {
      this.ui = prefab.instantiate();
      battle.addChildByPath(this.ui, 'bg');
      resLoader.setSpriteFrame(path, GameModule.Battle, this.ui.find('sprite_bg')!, finish);
    });
  }

  destroy(): void {
    this.ui?.destroy();
  }
}

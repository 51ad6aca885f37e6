import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { HudType } from '../../names/match/BattleConst';
import { AGAINST_PREFAB } from '../../names/match/pitch';
import { NodePool } from './NodePool';

const PREFABS: Record<HudType, string> = {
  [HudType.leftHp]: 'prefab_battle_hud_left',
  [HudType.rightHp]: 'prefab_battle_hud_right',
  [HudType.dam]: 'prefab_battle_dam_normal',
  [HudType.cripDam]: 'hud/GatherDam',
  [HudType.recover]: 'prefab_battle_recover_normal',
  [HudType.sprite]: 'prefab_battle_hud_sprite',
  [HudType.fly]: 'prefab_battle_hud_fly',
  [HudType.equip]: 'prefab_battle_hud_equip',
  [HudType.vedio]: 'prefab_battle_hud_vedio',
  [HudType.against]: AGAINST_PREFAB,
  [HudType.mrt]: 'prefab_battle_hud_mrt',
};

/** A player is not ready without his. The match goes on without the others. */
const NEEDED: readonly HudType[] = [HudType.leftHp, HudType.rightHp, HudType.against];

/** Bars, numbers and banners over players. */
export class HudFactory extends NodePool<HudType> {
  protected make(type: HudType, onNode: (node: Node) => void): void {
    const onFail = NEEDED.includes(type) ? null : () => {};
    this.battle.resLoader.loadPrefab(PREFABS[type], GameModule.Battle, prefab => onNode(prefab.instantiate()), onFail);
  }
}

import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { PointData } from '../../engine/pixi';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { Anim } from '../../names/match/Anim';
import type { BattleEngine } from '../BattleEngine';

const SCALE = 0.8;
/** Pets with a dance of their own. */
const DANCES: Record<string, Anim> = { tuolu: Anim.pet_dance };

/** A pet that dances beside the pitch. */
export class CheerActor {
  private node?: Node;
  private skeleton?: Skeleton;

  init(skin: string, position: PointData, battle: BattleEngine, onReady: () => void): void {
    const { resLoader } = battle;
    const enter = (prefab: Prefab) =>
      resLoader.loadSpine(`spine/${skin}/spine`, GameModule.Pet, asset => {
        const node = prefab.instantiate();
        node.name = `cheer_${skin}`;
        node.setScale(SCALE);
        node.position = position;
        battle.addChildByPath(node, 'actors');
        this.node = node;
        this.skeleton = node.find('spine')!.get(Skeleton)!;
        this.skeleton.skeleton = asset;
        this.setIdleAnim(DANCES[skin] ?? Anim.pet_dance1);
        onReady();
      });
    // The match goes on without its pets.
    resLoader.loadPrefab('prefab_battle_pet', GameModule.Battle, enter, () => {});
  }

  setIdleAnim(anim: string): void {
    this.skeleton?.play(anim, true);
  }

  destroy(): void {
    this.node?.destroy();
  }
}

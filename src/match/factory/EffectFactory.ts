import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { SkeletonAsset } from '../../engine/motion/skeleton/SkeletonAsset';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { Effect, effectPath } from '../../names/match/Effect';
import { NodePool } from './NodePool';

/** These are prefabs of their own, which play by themselves. */
const PREFAB_EFFECTS: readonly string[] = [Effect.keeper_adddef];

/** Effects by their names: nodes whose child "effect" is a skeleton, on which the taker plays what he needs. */
export class EffectFactory extends NodePool<string> {
  private prefab!: Prefab;
  /** Of all that were made, in use or not. */
  private readonly spineArray: Skeleton[] = [];

  init(onReady: () => void): void {
    this.battle.resLoader.loadPrefab('prefab_battle_effect', GameModule.Battle, prefab => {
      this.prefab = prefab;
      onReady();
    });
  }

  changeTimeScale(): void {
    for (const skeleton of this.spineArray) skeleton.speed = this.battle.currTimeScale;
  }

  /** Flows wait for their effects: one that can't be had comes as a node that shows nothing. */
  protected make(name: string, onNode: (node: Node) => void): void {
    const { resLoader } = this.battle;
    const empty = () => onNode(this.withSkeleton(null));
    if (PREFAB_EFFECTS.includes(name))
      resLoader.loadPrefab(`effect/${name}`, GameModule.Battle, prefab => onNode(prefab.instantiate()), empty);
    else resLoader.loadSpine(effectPath(name), GameModule.Battle, asset => onNode(this.withSkeleton(asset)), empty);
  }

  private withSkeleton(asset: SkeletonAsset | null): Node {
    const node = this.prefab.instantiate();
    const skeleton = node.find('effect')!.get(Skeleton)!;
    skeleton.skeleton = asset;
    skeleton.speed = this.battle.timeScale;
    this.spineArray.push(skeleton);
    return node;
  }
}

import { dressFigure } from '../../common/avatar/dressFigure';
import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { SkeletonAsset } from '../../engine/motion/skeleton/SkeletonAsset';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import type { BattleEngine } from '../BattleEngine';
import { extraPictures, kitPictures, type RoleSkin } from './roleSkins';

/** Seconds of real time after which a new figure gets its head and its kit. */
const DRESS_DELAY = 0.1;

const skeletonOf = (figure: Node): Skeleton | undefined => figure.find('body/spine')?.get(Skeleton);

/** Makes and dresses the figures of players. None is used twice. */
export class BattleActorPool {
  private battle!: BattleEngine;

  init(battle: BattleEngine): void {
    this.battle = battle;
  }

  /** Figures are made one after the other in the match's load queue; with `loadNow`, in a queue of their own. */
  get(
    skinKey: string,
    cloth: string | undefined,
    isKeeper: boolean,
    loadNow: boolean,
    onNode: (node: Node) => void,
  ): void {
    const { battle } = this;
    if (loadNow) battle.loadResTask = core.task.createSync();
    battle.loadResTask.add(next =>
      this.getActor(skinKey, cloth, isKeeper, node => {
        onNode(node);
        next();
      }),
    );
    if (loadNow) battle.loadResTask.start();
  }

  /** Puts the kit on a figure again. */
  reset(figure: Node, cloth: string | undefined, isKeeper: boolean): void {
    const skeleton = skeletonOf(figure);
    if (skeleton) dressFigure(skeleton, kitPictures(cloth, isKeeper));
  }

  return(figure: Node): void {
    figure.destroy();
  }

  private getActor(skinKey: string, cloth: string | undefined, isKeeper: boolean, onNode: (node: Node) => void): void {
    const { resLoader } = this.battle;
    Logger.info('[battle][actorpool] load role {} start', skinKey);
    const dress = (skeleton: Skeleton, role: RoleSkin) => {
      if (!skeleton.isValid) return;
      skeleton.skin = role.skin;
      dressFigure(skeleton, [...kitPictures(cloth, isKeeper), ...extraPictures(skinKey, role)]);
      Logger.info('[battle][actorpool] load role {} finish', skinKey);
    };
    const build = (prefab: Prefab, role: RoleSkin) => {
      const make = (body?: SkeletonAsset) => {
        const figure = prefab.instantiate();
        const skeleton = skeletonOf(figure)!;
        skeleton.skeleton = body ?? null;
        core.scheduler.delayTask(() => dress(skeleton, role), DRESS_DELAY);
        onNode(figure);
      };
      resLoader.loadSpine(`spine/${role.spine}/player`, GameModule.PlayerSpine, make, make);
    };
    resLoader.loadPrefab('prefab_player', GameModule.Player, prefab =>
      resLoader.loadRoleSkin(skinKey, isKeeper, role => build(prefab, role)),
    );
  }
}

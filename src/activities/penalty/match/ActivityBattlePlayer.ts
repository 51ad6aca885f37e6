import { dressFigure } from '../../../common/avatar/dressFigure';
import type { BaseView } from '../../../core/view/BaseView';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import type { SkeletonAsset } from '../../../engine/motion/skeleton/SkeletonAsset';
import { tween } from '../../../engine/motion/tween/Tween';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';
import { extraPictures, kitPictures, loadRoleSkin, type RoleSkin } from '../../../match/field/roleSkins';
import { GameModule } from '../../../names/GameModule';

/** Whose head a figure has, and which kit it wears. */
export interface FigureLook {
  skinKey: string;
  cloth: string;
  isKeeper: boolean;
}

/** The shooter or the goalkeeper of the penalty match. One whose body can't be had is ready all the same. */
export class ActivityBattlePlayer {
  private readonly skeleton: Skeleton;

  constructor(
    private readonly root: BaseView,
    readonly node: Node,
    { skinKey, cloth, isKeeper }: FigureLook,
    onReady: () => void,
  ) {
    const dress = (role: RoleSkin, body: SkeletonAsset) => {
      this.skeleton.skeleton = body;
      this.skeleton.skin = role.skin;
      dressFigure(this.skeleton, [...kitPictures(cloth, isKeeper), ...extraPictures(skinKey, role)]);
      this.idle();
      onReady();
    };
    const loadBody = (role: RoleSkin) => {
      const take = root.whileOpen((body: SkeletonAsset) => dress(role, body));
      root.resLoader.loadSpine(`spine/${role.spine}/player`, GameModule.PlayerSpine, take, node, onReady);
    };
    this.skeleton = node.find('body/spine')!.get(Skeleton)!;
    loadRoleSkin(root.resLoader, skinKey, isKeeper, loadBody, node);
  }

  play(clip: string, loop = false): void {
    this.skeleton.play(clip, loop);
  }

  idle(): void {
    this.play('idle', true);
  }

  move({ x, y }: PointData, seconds: number): void {
    this.root.addTween(tween(this.node).to(seconds, { x, y }).start());
  }
}

import { core } from '../../core/core';
import { BaseNode } from '../../core/view/BaseNode';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { parseAvatar } from '../../model/records/avatarString';
import { SpineConst } from '../../names/avatar';
import { GameModule } from '../../names/GameModule';
import { AvatarFactory } from './AvatarFactory';
import { idOf } from './avatarPictures';

/** One free-standing figure, made for one avatar string. It ends with its node. */
export class CommonPlayerAvatar extends BaseNode {
  /** Both are there once the figure is ready. */
  spineNode!: Node;
  spine!: Skeleton;
  avatar = '';
  hair = '';
  face = '';
  cloth = '';
  pant = '';
  skinColor = '';
  parentNode?: Node;
  initFinishAction?: (figure: CommonPlayerAvatar) => void;
  hasDestroy = false;
  /** Made here and not in `build`, where it would keep the first wearer's `onReady`, and his scene, for the pool's life. */
  private readonly endWithNode = () => this.hasDestroy || this.destroy();

  constructor() {
    super('CommonPlayerAvatar');
  }

  /** `onReady` runs when the figure stands with its first animation, and never when its parent has gone before. */
  getAvatarSpine(parentNode: Node | undefined, avatar: string, onReady?: () => void): void {
    const { hair, face, cloth, pant, skinColor } = parseAvatar(avatar);
    Object.assign(this, { parentNode, avatar, hair, face, cloth, pant, skinColor });
    this.loadPrefab('player/player_avatar_spine', GameModule.Common, prefab => this.build(prefab, onReady));
  }

  override onDestroy(): void {
    this.hasDestroy = true;
    this.spineNode?.destroy();
  }

  private build(prefab: Prefab, onReady?: () => void): void {
    if (this.parentNode?.isValid === false) return this.destroy();
    this.spineNode = prefab.instantiate();
    this.spine = this.spineNode.find('spine')!.get(Skeleton)!;
    this.spineNode.once('destroyed', this.endWithNode);
    this.parentNode?.addChild(this.spineNode);
    this.resLoader.loadSpine(`spine/${SpineConst.user}/player`, GameModule.PlayerSpine, asset => {
      this.spine.skeleton = asset;
      this.spineNode.name = 'player_user';
      core.scheduler.nextFrameTask(() => this.stand(onReady));
    });
  }

  private stand(onReady?: () => void): void {
    if (this.hasDestroy) return;
    this.spine.play(firstAnimation(idOf(parseAvatar(this.avatar).ride)), true);
    onReady?.();
    this.initFinishAction?.(this);
    AvatarFactory.Instance.setAvatar(this.spine, this.avatar);
  }
}

function firstAnimation(ride: string): string {
  if (ride === 'ride2') return 'zuoji_tianma2';
  return ride ? 'zuoji2' : 'idle';
}

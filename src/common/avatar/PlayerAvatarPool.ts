import { Node } from '../../engine/scene/Node';
import { CommonPlayerAvatar } from './CommonPlayerAvatar';

type Avatar = string | null | undefined;

/** Keeps a few dressed figures for reuse, by their exact avatar string, also from one scene to the next. */
export class PlayerAvatarPool {
  static readonly Instance = new PlayerAvatarPool();

  /** With more than this many kept, a figure that comes back is destroyed. */
  readonly maxSize = 5;
  size = 0;
  /** Hangs in no scene: nothing of it is drawn, and no scene takes it along. */
  private readonly node = new Node('AvatarPool');
  private readonly idle = new Map<string, CommonPlayerAvatar[]>();

  /** A kept figure comes at once and as it was left, a new one when it is ready. */
  get(avatar: Avatar, onReady: (figure: CommonPlayerAvatar) => void, parent?: Node): void {
    const handOut = (figure: CommonPlayerAvatar) => {
      figure.spineNode.setPosition(0, 0);
      parent?.addChild(figure.spineNode);
      if (!figure.hasDestroy) onReady(figure);
    };
    const kept = this.take(avatar ?? '');
    if (kept) return handOut(kept);
    const figure = new CommonPlayerAvatar();
    figure.getAvatarSpine(parent, avatar ?? '', () => handOut(figure));
  }

  /** Call it before the figure's parent is destroyed. */
  return(avatar: Avatar, figure: CommonPlayerAvatar | null | undefined): void {
    if (!figure || figure.hasDestroy || figure.spineNode.parent === this.node) return;
    if (this.size > this.maxSize) return figure.destroy();
    this.size++;
    this.idle.set(avatar ?? '', [...(this.idle.get(avatar ?? '') ?? []), figure]);
    figure.spine.onComplete = null;
    figure.parentNode = undefined;
    this.node.addChild(figure.spineNode);
  }

  private take(avatar: string): CommonPlayerAvatar | undefined {
    const figure = this.idle.get(avatar)?.shift();
    if (!figure) return undefined;
    this.size--;
    return figure.hasDestroy ? this.take(avatar) : figure;
  }
}

/*
 * Loads a figure's prefab, dresses it in one of two ways and puts it into the parent node. With an
 * avatar string, the skeleton comes from `PlayerAvatarPool`; otherwise `CommonPlayerCloth` dresses
 * the prefab's own. Both ways end in `stand`, which starts the idle animation and reports to the
 * caller of `init`.
 */
import { BaseNode } from '../../core/view/BaseNode';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { Box } from '../../engine/physics/Box';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import type { IdleClip } from '../../model/const/figure/IdleConst';
import { GameModule } from '../../names/GameModule';
import { CommonPlayerAnim } from './CommonPlayerAnim';
import type { CommonPlayerAvatar } from './CommonPlayerAvatar';
import { CommonPlayerCloth } from './CommonPlayerCloth';
import { idleClipsOf } from './idleClips';
import { PlayerAvatarPool } from './PlayerAvatarPool';

const START_Y = 100;

/** A figure with a box around its feet: a user's avatar, or a person of the catalogue. */
export class CommonPlayer extends BaseNode {
  data!: { skin: string };
  avatarStr?: string;
  parent!: Node;
  initFinishAction?: (figure: CommonPlayer) => void;
  /** These four are there once the figure is ready. */
  node!: Node;
  body!: Node;
  spine!: Skeleton;
  collider!: Box;
  /** The pool's figure, when it is dressed from a string. */
  avatar?: CommonPlayerAvatar;
  idleAnimClips: readonly IdleClip[] | null = null;
  hasDestroy = false;

  constructor() {
    super('CommonPlayer');
  }

  /** One box is both what moves and what touches. */
  get rigidBody(): Box {
    return this.collider;
  }

  init(data: { skin: string }, parent: Node, onReady?: (figure: CommonPlayer) => void, avatarStr?: string): void {
    Object.assign(this, { data, parent, avatarStr, initFinishAction: onReady });
    this.loadPrefab('player/prefab_common_player', GameModule.Common, prefab => this.build(prefab));
  }

  /**
   * Before the prefab is built there is no spine, and the call is dropped, not queued.
   */
  playAnim(name: string, loop = false): void {
    this.spine?.play(name, loop);
  }

  /**
   * The flag goes up before the node is destroyed, so that the node's 'destroyed' listener doesn't
   * call `destroy` a second time. A pooled figure hangs under `body`: to keep it, return it to the
   * pool before this runs.
   */
  override onDestroy(): void {
    this.hasDestroy = true;
    this.node?.destroy();
  }

  private build(prefab: Prefab): void {
    this.node = prefab.instantiate();
    this.node.once('destroyed', () => this.hasDestroy || this.destroy());
    this.body = this.node.find('body')!;
    this.spine = this.body.find('spine')!.get(Skeleton)!;
    this.collider = this.node.get(Box)!;
    // An empty string counts as no avatar, and `data.skin` then decides the clothes.
    if (this.avatarStr) return this.wearAvatar(this.avatarStr);
    this.node.name = `player_${this.data.skin}`;
    CommonPlayerCloth.dress(this.spine, this.data.skin, this.resLoader, () => this.stand());
  }

  private wearAvatar(avatar: string): void {
    this.idleAnimClips = idleClipsOf(avatar);
    const wear = (figure: CommonPlayerAvatar) => {
      // From here on `spine` is the pooled figure's skeleton and no longer the prefab's. A kept
      // figure arrives within the `get` call, a new one later.
      this.avatar = figure;
      this.spine = figure.spine;
      this.stand();
    };
    PlayerAvatarPool.Instance.get(avatar, wear, this.body);
  }

  private stand(): void {
    this.node.setPosition(0, START_Y);
    this.parent.addChild(this.node);
    // Checked after the node has joined its parent, so a figure that has ended by then neither
    // plays nor reports that it is ready.
    if (this.hasDestroy) return;
    this.playAnim(CommonPlayerAnim.idle, true);
    this.initFinishAction?.(this);
  }
}

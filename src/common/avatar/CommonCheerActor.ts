import { SmoothUtil } from '../../core/scheduler/SmoothUtil';
import { Tool } from '../../core/util/Tool';
import { BaseNode } from '../../core/view/BaseNode';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { CheerState } from '../../names/avatar';
import { GameModule } from '../../names/GameModule';
import { showPet } from '../../widgets/cards/petFigure';

/** Nearer than this a pet has caught up. */
const NEAR = 100;
const START_OFFSET = 20;
/** The share of the way that the aim point makes in a frame. */
const AIM_STEP = 0.1;
const EASE_SPEED = 15;

/** One pet, which runs after a node and dances when it has caught up. */
export class CommonCheerActor extends BaseNode {
  readonly skin: string;
  readonly idleAnim: string;
  /** Both are there once it has started. */
  node!: Node;
  spine!: Skeleton;
  targetNode?: Node;
  state = CheerState.idle;
  /** Where it runs to, and where it is seen. */
  private targetPos: PointData = { x: 0, y: 0 };
  private renderPos: PointData = { x: 0, y: 0 };

  /** `index` is its place in the chain. */
  constructor(readonly data: { skin: string; index: number }) {
    super('CommonCheerActor');
    this.skin = data.skin;
    this.idleAnim = data.skin === 'tuolu' ? 'dance' : 'dance1';
  }

  get hasInit(): boolean {
    return !!this.targetNode;
  }

  get isFollowing(): boolean {
    return this.state !== CheerState.dance;
  }

  init(target: Node, onReady: () => void): void {
    this.loadPrefab('prefab_pet_node', GameModule.Pet, prefab => {
      this.node = prefab.instantiate();
      this.spine = this.node.find('body/spine')!.get(Skeleton)!;
      showPet(this, this.spine, this.skin, () => {
        this.setTarget(target);
        onReady();
      });
    });
  }

  /** Puts the pet beside the node that it follows from now on. */
  setTarget(target: Node): void {
    this.targetNode = target;
    this.node.parent = target.parent;
    Tool.changeLayerRecursive(target.layer, this.node);
    if (!this.isOnItsWay) return;
    this.node.setPosition(target.x + START_OFFSET, target.y + START_OFFSET);
    this.targetPos = this.node.position;
    this.renderPos = this.node.position;
  }

  update(): void {
    if (!this.isOnItsWay) return;
    const target = this.targetNode!.position;
    if (Math.hypot(target.x - this.node.x, target.y - this.node.y) < NEAR)
      return this.become(CheerState.dance, this.idleAnim);
    this.become(CheerState.move, 'move');
    this.targetPos = slerp(this.targetPos, target, AIM_STEP);
    this.node.scaleX = this.node.x < target.x ? 1 : -1;
  }

  lateUpdate(dt: number): void {
    if (!this.isOnItsWay || !this.isFollowing) return;
    const ease = (axis: 'x' | 'y') => SmoothUtil.smoothExp(this.renderPos[axis], this.targetPos[axis], dt, EASE_SPEED);
    this.renderPos = { x: ease('x'), y: ease('y') };
    this.node.position = this.renderPos;
  }

  override onDestroy(): void {
    this.node?.destroy();
  }

  private get isOnItsWay(): boolean {
    return !!this.targetNode?.isValid && this.node.isValid;
  }

  private become(state: CheerState, animation: string): void {
    if (state === this.state) return;
    this.state = state;
    this.spine.play(animation, true);
  }
}

/** Between two points on a bow around the origin: direction and length each make the given share of their way. */
function slerp(from: PointData, to: PointData, share: number): PointData {
  const [start, end] = [Math.hypot(from.x, from.y), Math.hypot(to.x, to.y)];
  const turn = Math.atan2(from.x * to.y - from.y * to.x, from.x * to.x + from.y * to.y);
  const angle = start ? Math.atan2(from.y, from.x) + turn * share : Math.atan2(to.y, to.x);
  const length = start + (end - start) * share;
  return { x: Math.cos(angle) * length, y: Math.sin(angle) * length };
}

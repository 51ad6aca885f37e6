import { MathUtil } from '../../../core/util/MathUtil';
import type { PointData } from '../../../engine/pixi';
import { Glide } from '../../../town/walk/states/Glide';
import { WalkerState } from '../../../town/walk/states/WalkerState';
import type { Visitor } from './Visitor';

/** Pixels a second. */
const SPEED = 400;
/** So near to its target, a figure has arrived. */
const NEAR = 3;

/** A place to walk to, and what follows. */
export interface Errand {
  target: PointData;
  onArrive?: () => void;
}

/** Walks straight to a place: for scripts, and for the figures of other players. */
export class WalkToState extends WalkerState<Visitor> {
  private readonly glide = new Glide(this.player.node);

  constructor(
    player: Visitor,
    private errand: Errand,
  ) {
    super(player);
  }

  override onEnter(): void {
    this.player.playWalk();
    this.retarget(this.errand);
  }

  /** Goes on to another place without a break in its step. */
  retarget(errand: Errand): void {
    this.errand = errand;
    if (errand.target.x !== this.glide.aim.x) this.player.face(errand.target.x > this.glide.aim.x);
  }

  override onUpdate(dt: number): void {
    const { aim } = this.glide;
    const { x, y } = this.errand.target;
    const left = Math.hypot(x - aim.x, y - aim.y);
    const share = (SPEED * dt) / left;
    if (share >= 1) Object.assign(aim, { x, y });
    else Object.assign(aim, { x: MathUtil.lerp(aim.x, x, share), y: MathUtil.lerp(aim.y, y, share) });
  }

  override onLateUpdate(dt: number): void {
    const { player, glide, errand } = this;
    const { x, y } = errand.target;
    glide.follow(dt);
    if (glide.aim.x !== x || glide.aim.y !== y) return;
    // The last stretch eases out, which leaves the next report of a walking player the time to come.
    if (!player.hasInstruction) {
      if (Math.hypot(x - player.node.x, y - player.node.y) > NEAR) return;
      player.node.setPosition(x, y);
    }
    player.excuteInstruction();
    errand.onArrive?.();
  }
}

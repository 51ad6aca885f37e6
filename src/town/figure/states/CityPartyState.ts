/*
 * Plays one member of a crowd from the order on the blackboard. With stay it only cheers where it
 * stands. Otherwise it starts at the user's left, runs near him and beyond in two tweens, leaves
 * through runOff, and is finally put back where it was before the party. The place, facing and
 * collider taken when the state is created are what goHome restores, so they must be read before
 * onEnter changes them.
 */
import { BANNER_BONE, holdBanner } from '../../../common/avatar/banner';
import { RandomUtil } from '../../../core/util/RandomUtil';
import { tween } from '../../../engine/motion/tween/Tween';
import type { PointData } from '../../../engine/pixi';
import { CityFSMState, CityPlayerAnim } from '../../city/CityConst';
import { WalkerState } from '../../walk/states/WalkerState';
import type { CityPlayer } from '../CityPlayer';
import { ASIDE, runOff } from './runOff';

const BANNER_ANIMS: string[] = [CityPlayerAnim.huanhu_idle, CityPlayerAnim.huanhu_move];

/**
 * Spreads evenly around zero, by at most half of the drawn number: a draw of 100 and a random 0.9
 * give 40.
 */
const jitter = (least: number, most: number) => (RandomUtil.nextDouble() - 0.5) * RandomUtil.nextInt(least, most);
const anyDepth = () => RandomUtil.nextInt(50, 470);

/** One of a cheering crowd: runs in, past the user and off again, or cheers on the spot. */
export class CityPartyState extends WalkerState<CityPlayer> {
  private readonly order = this.player.blackBoard.party;
  private readonly user = this.player.rootView.user.node;
  private readonly origin = {
    pos: this.player.node.position,
    isFacingRight: this.player.body.scaleX > 0,
    hasCollider: this.player.collider.enabled,
  };

  override onEnter(): void {
    const { player } = this;
    const { anim, stay } = this.order;
    player.closeCollider();
    // A cheer on the spot has no end of its own: goHome is not reached, so onEnd is not called,
    // and the figure cheers until another state is chosen.
    if (stay) {
      player.playAnim(anim, true);
      if (BANNER_ANIMS.includes(anim)) this.holdBanner();
      return;
    }
    player.setPos({ x: this.user.x - ASIDE, y: anyDepth() });
    const hasBanner = anim !== CityPlayerAnim.lapao_move;
    player.playAnim(hasBanner ? CityPlayerAnim.huanhu_move : anim, true);
    if (hasBanner) this.holdBanner();
    this.run();
  }

  override onExit(): void {
    this.player.node.find('hold_huanhu')!.active = false;
  }

  private holdBanner(): void {
    const { node, look, rootView } = this.player;
    const { holdSprite = 1, holdPos } = this.order;
    // A number such as 30 becomes x 30, y 0. Null also counts as an object for typeof, hence the
    // second test, which sends it to 0, 0.
    const at = typeof holdPos === 'object' && holdPos ? holdPos : { x: holdPos ?? 0, y: 0 };
    look.attach(BANNER_BONE, holdBanner(rootView, node, holdSprite, at));
  }

  private run(): void {
    const { node, rootView } = this.player;
    const { seconds } = this.order;
    // The first leg takes 65 to 85 percent of the time: of 2 seconds, a draw of 700 gives it 1.4
    // and leaves 0.6 for the second.
    const first = (seconds * RandomUtil.nextInt(650, 850)) / 1000;
    const near = { x: this.user.x + jitter(50, 120), y: this.user.y + jitter(100, 200) };
    const watching = { onUpdate: () => this.faceUser() };
    // Both goals are worked out now, from the starting place and the user's present one; he may
    // walk on meanwhile, so only the facing is renewed on each update.
    const run = tween(node)
      .to(first, near, watching)
      .to(seconds - first, this.beyondUser(), watching);
    rootView.addTween(run.call(() => this.leave()).start());
  }

  /**
   * Extends the line from the figure through the user by 100 to 300 units. From 300 units to his
   * left at the same height, a draw of 150 gives a scale of 0.5 and a goal 150 to his right,
   * before the jitter.
   */
  private beyondUser(): PointData {
    const { user } = this;
    const way = { x: user.x - this.player.node.x, y: user.y - this.player.node.y };
    const scale = RandomUtil.nextInt(100, 300) / Math.hypot(way.x, way.y);
    return { x: user.x + way.x * scale + jitter(20, 50), y: user.y + way.y * scale + jitter(50, 100) };
  }

  private leave(): void {
    const { node } = this.player;
    // The side depends on the figure's place before the party, not on the user: right of it, the
    // figure leaves to the left, otherwise to the right.
    const away = { x: this.user.x + (node.x > this.origin.pos.x ? -ASIDE : ASIDE), y: anyDepth() };
    this.faceUser();
    runOff(this.player, away, () => this.goHome());
  }

  private goHome(): void {
    const { player, origin } = this;
    player.setPos(origin.pos);
    player.face(origin.isFacingRight);
    player.collider.enabled = origin.hasCollider;
    // Leaving the state hides the banner through onExit. onEnd comes after this, so a state that
    // it chooses is not overwritten by idle.
    player.changeState(CityFSMState.idle);
    this.order.onEnd?.();
  }

  private faceUser(): void {
    this.player.face(this.player.node.x <= this.user.x);
  }
}

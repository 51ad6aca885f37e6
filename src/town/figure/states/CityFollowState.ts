/*
 * Places a carrier to one side of the user, lets it glide up to him with a box over its head, and
 * sends it away again. The logic update moves the glide's aim, and the late update draws the
 * figure after it. Once near enough, arrive ends the glide, drops the box if ordered, and has
 * runOff remove the figure from the town.
 */
import { RandomUtil } from '../../../core/util/RandomUtil';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { CityPlayerAnim } from '../../city/CityConst';
import { CARRY_BONE } from '../../walk/figure/WalkerLook';
import { Glide } from '../../walk/states/Glide';
import { WalkerState } from '../../walk/states/WalkerState';
import type { CityPlayer } from '../CityPlayer';
import { ASIDE, runOff } from './runOff';

const NEAR = 150;
/** The tutorial points at its boxes: they all come from the right and land in one place. */
const BOX_LESSON = 3002;

const eitherSide = () => (RandomUtil.nextBoolean() ? ASIDE : -ASIDE);

/** Brings a street box in from the side, puts it down near the user, runs off and is gone. */
export class CityFollowState extends WalkerState<CityPlayer> {
  private readonly order = this.player.blackBoard.follow;
  /**
   * The node is kept, not its position, so each step heads for where the user is now.
   */
  private readonly user = this.player.rootView.user.node;
  private readonly holder = this.player.node.find('hold_box')!;
  /** Carriers keep apart by it. */
  private offset = 0;
  /** While it is on its way to the user. */
  private glide?: Glide;

  override onEnter(): void {
    const { player, holder } = this;
    const { anim, boxInfo, holdY } = this.order;
    const lessonOffset = 5 * RandomUtil.getChangeSign();
    const isLesson = User.Instance.getMainTaskId() === BOX_LESSON;
    // The offset shifts both the starting place and the stopping distance, so that carriers
    // neither start nor halt at one spot. In the lesson it is small, to keep the landing place
    // nearly fixed.
    this.offset = isLesson ? lessonOffset : RandomUtil.nextInt(-100, 100);
    player.closeCollider();
    player.setPos({
      x: this.user.x + (isLesson ? ASIDE : eitherSide()) + this.offset,
      y: isLesson ? lessonOffset : RandomUtil.nextInt(0, 120),
    });
    // This animation goes without a box and without a glide, so the two update methods leave the
    // figure where it was put.
    if (anim === CityPlayerAnim.lapao_move) return player.playAnim(anim, true);
    const box = holder.find('sprite_box')!;
    holder.active = true;
    player.look.attach(CARRY_BONE, holder);
    player.playAnim(CityPlayerAnim.huanhu_move, true);
    box.setPosition(0, holdY);
    player.rootView.setSpriteFrame(
      box,
      `texture/res/sprite_icon_expressbox0${boxInfo.type}/spriteFrame`,
      GameModule.Common,
    );
    this.glide = new Glide(player.node);
  }

  override onUpdate(dt: number): void {
    if (!this.glide) return;
    const { node } = this.player;
    const way = this.user.x - node.x;
    // With an offset of -60 the carrier stops within 90 units of the user, with 80 already within
    // 230.
    if (Math.abs(way) < NEAR + this.offset) return this.arrive();
    this.player.face(way > 0);
    // Only the aim moves here: at 300 units a second and a step of 0.02 seconds, by 6 units
    // towards the user.
    this.glide.aim.x += Math.sign(way) * this.order.moveSpeed * dt;
  }

  override onLateUpdate(dt: number): void {
    this.glide?.follow(dt);
  }

  /**
   * Also hides the box when the state is left before the carrier has arrived.
   */
  override onExit(): void {
    this.holder.active = false;
  }

  private arrive(): void {
    const { node, rootView, id } = this.player;
    const x = this.user.x + eitherSide();
    // Without the glide, onUpdate cannot arrive a second time, and onLateUpdate no longer pulls at
    // a figure that is running off.
    this.glide = undefined;
    this.holder.active = false;
    if (this.order.dropBox) rootView.cityInterActive.addBox(node.position, this.order.boxInfo);
    this.player.face(x > node.x);
    runOff(this.player, { x }, () => rootView.removeNpc(id));
  }
}

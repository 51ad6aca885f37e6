import { MathUtil } from '../../../core/util/MathUtil';
import { TalkConst } from '../../../model/const/display/TalkConst';
import { CityFSMState, CityPlayerAnim } from '../../city/CityConst';
import { Glide } from '../../walk/states/Glide';
import { WalkerState } from '../../walk/states/WalkerState';
import type { CityPlayer } from '../CityPlayer';

const NEAR = 100;
/** The share of the way that the aim makes in a logic step. */
const AIM_STEP = 0.1;
const LINE = { from: 0.5, until: 2.5 };

/** Walks behind the user and his pets, and cheers him on while he mows. */
export class CityGuideFolloState extends WalkerState<CityPlayer> {
  private readonly user = this.player.rootView.user;
  /** While it has not caught up. */
  private glide?: Glide;
  /** What is left of the remark that he is making: its beginning and its end. */
  private remark: number[] = [];
  private linesSaid = 0;

  override onEnter(): void {
    this.player.closeCollider();
  }

  override onUpdate(): void {
    const isMowing = this.user.fsm.getCurrStateName() === CityFSMState.gecao;
    this.keepUp(isMowing ? CityPlayerAnim.talk_move : CityPlayerAnim.move1);
    if (isMowing && !this.remark.length) this.sayLine();
  }

  override onLateUpdate(dt: number): void {
    this.glide?.follow(dt);
  }

  /** He stops for a talk, in which his last remark must neither cover a line nor cut one off. */
  override onExit(): void {
    if (!this.remark.length) return;
    for (const timer of this.remark) this.player.rootView.cancel(timer);
    this.player.endTalk();
  }

  private keepUp(anim: string): void {
    const { player, user } = this;
    const goal = user.cheerTeam.lastFollowActor?.node ?? user.node;
    if (Math.hypot(goal.x - player.node.x, goal.y - player.node.y) < NEAR) {
      if (this.glide) player.playAnim(CityPlayerAnim.idle, true);
      this.glide = undefined;
      return;
    }
    if (!this.glide) player.playAnim(anim, true);
    this.glide ??= new Glide(player.node);
    const { aim } = this.glide;
    aim.x = MathUtil.lerp(aim.x, goal.x, AIM_STEP);
    aim.y = MathUtil.lerp(aim.y, goal.y, AIM_STEP);
    player.face(player.node.x < goal.x);
  }

  private sayLine(): void {
    const { player } = this;
    const { rootView: town } = player;
    this.remark = [
      town.delay(() => player.talk(TalkConst.getRandomTalkConst(this.linesSaid++)), LINE.from),
      town.delay(() => {
        player.endTalk();
        this.remark = [];
      }, LINE.until),
    ];
  }
}

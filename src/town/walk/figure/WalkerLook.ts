import { idOf } from '../../../common/avatar/avatarPictures';
import type { CommonPlayerAvatar } from '../../../common/avatar/CommonPlayerAvatar';
import { idleClipsOf } from '../../../common/avatar/idleClips';
import { PlayerAvatarPool } from '../../../common/avatar/PlayerAvatarPool';
import type { ResLoader } from '../../../core/assets/ResLoader';
import { setShown } from '../../../core/view/widgets';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { Node } from '../../../engine/scene/Node';
import { type IdleClip, IdleConst } from '../../../model/const/figure/IdleConst';
import { branchGuide } from '../../../model/guides';
import { parseAvatar } from '../../../model/records/avatarString';
import { GameModule } from '../../../names/GameModule';
import { dressAsCast } from './cast';

/** What is carried above the head keeps to this bone. */
export const CARRY_BONE = 'root/bone/kudang/qugan/qugan2/tou/box';

const WINGED_SUIT = 'suit_tianma';
const RIDE_EFFECT = 'effectride1/spine';

/** What shines around the winged suit while it stands: node, skeleton, clips, and the seconds until they begin. */
const SUIT_EFFECTS = [
  { path: 'effect1/spine', spine: 'spine/tianma/effect_tianma', clips: 'effect_tianma', after: 1 },
  { path: 'effect2/spine', spine: 'spine/tianma_ma/effect_ma', clips: 'effect_tianma_ma', after: 2 },
];

/** Clips that a skeleton beside the body plays while the figure stands. */
export interface EffectTrack {
  spine: Skeleton;
  clips: readonly IdleClip[];
  after: number;
}

/** All that is seen of a figure: body, ride, effects, shadows and what it holds. Parts that its prefab lacks are left out. */
export class WalkerLook {
  /** The body's skeleton: the prefab's own, or that of the avatar. */
  spine: Skeleton;
  /** Empty on foot, and for prefabs without a ride's shadow. */
  ride = '';
  idleAnimClips: readonly IdleClip[] | null = null;
  effectTracks: EffectTrack[] = [];
  /** One of the idle clips plays, for which the figure leaves its ride. */
  inSpecAnim = false;
  private avatar?: CommonPlayerAvatar;
  private avatarStr = '';
  /** Counts the changes of clothes: only the latest counts. */
  private fitting = 0;
  private readonly body: Node;
  private readonly sockets = new Map<Node, string>();

  constructor(
    private readonly node: Node,
    private readonly loader: ResLoader,
  ) {
    this.body = node.find('body')!;
    this.spine = (this.body.find('spine') ?? this.body.addChild(new Node('spine'))).getOrAdd(Skeleton);
  }

  wearCloth(skin: string, done: () => void): void {
    dressAsCast(this.spine, skin, this.loader, done);
  }

  /** The old look stays until the new one is there. */
  wearAvatar(avatarStr: string, done: () => void): void {
    const fitting = ++this.fitting;
    const putOn = (avatar: CommonPlayerAvatar) => {
      if (fitting !== this.fitting) return PlayerAvatarPool.Instance.return(avatarStr, avatar);
      this.takeOff();
      setShown(this.body.find('spine'), false);
      this.avatar = avatar;
      this.avatarStr = avatarStr;
      this.spine = avatar.spine;
      this.ride = this.node.find('carShadow') ? parseAvatar(avatarStr).ride : '';
      for (const [held, bone] of this.sockets) this.spine.follow(bone, held);
      this.loadEffects();
      this.setIdleAnimClips();
      this.setShadowMode();
      done();
    };
    PlayerAvatarPool.Instance.get(avatarStr, putOn, this.body);
  }

  /** Lets a node keep to a bone, whatever is worn later. */
  attach(bone: string, held: Node): void {
    this.sockets.set(held, bone);
    this.spine.follow(bone, held);
  }

  /** A figure that a tutorial leads stands plainly. */
  setIdleAnimClips(): void {
    const avatar = branchGuide.isGuiding() ? '' : this.avatarStr;
    const isWinged = parseAvatar(avatar).suit === WINGED_SUIT;
    this.idleAnimClips = isWinged ? IdleConst.getIdleAnimMap(WINGED_SUIT)! : idleClipsOf(avatar);
    this.effectTracks = (isWinged ? SUIT_EFFECTS : []).flatMap(({ path, clips, after }) => {
      const spine = this.node.find(path)?.get(Skeleton);
      return spine ? [{ spine, clips: IdleConst.getIdleAnimMap(clips)!, after }] : [];
    });
  }

  playAnimRide(name: string, loop = false): void {
    if (name) this.node.find(RIDE_EFFECT)?.get(Skeleton)?.play(name, loop);
  }

  /** Shows the ride's shadow and effect, or the figure's own shadow. */
  setShadowMode(isOnFoot = this.inSpecAnim): void {
    const isRiding = !!this.ride && !isOnFoot;
    setShown(this.node.find('shadow'), !isRiding);
    setShown(this.node.find('carShadow'), isRiding);
    setShown(this.node.find(RIDE_EFFECT), isRiding && this.isFlying);
  }

  /** Turns the ride's shadow the way the figure faces. */
  setCarShadow(): void {
    const shadow = this.ride && this.node.find('carShadow');
    if (!shadow) return;
    const isCast = !this.inSpecAnim && !this.isFlying;
    const isSmall = this.ride.startsWith('ride2_');
    setShown(shadow.find('right'), isCast && this.body.scaleX > 0);
    setShown(shadow.find('left'), isCast && this.body.scaleX < 0);
    shadow.setScale(isSmall ? 0.7 : 1);
    shadow.y = isSmall ? -11 : 0;
  }

  /** Call it before the figure's node is destroyed: the avatar goes back to its pool. */
  destroy(): void {
    this.fitting++;
    this.takeOff();
  }

  private get isFlying(): boolean {
    return idOf(this.ride) === 'ufo';
  }

  private takeOff(): void {
    for (const held of this.sockets.keys()) this.spine.unfollow(held);
    PlayerAvatarPool.Instance.return(this.avatarStr, this.avatar);
    this.avatar = undefined;
  }

  private loadEffects(): void {
    const wanted = [
      ...(this.isFlying ? [{ path: RIDE_EFFECT, spine: 'spine/feidie/effect_feidie' }] : []),
      ...(parseAvatar(this.avatarStr).suit === WINGED_SUIT ? SUIT_EFFECTS : []),
    ];
    for (const { path, spine } of wanted) {
      const effect = this.node.find(path)?.get(Skeleton);
      if (effect)
        this.loader.loadSpine(spine, GameModule.PlayerEffect, asset => effect.configure({ skeleton: asset }), effect);
    }
  }
}

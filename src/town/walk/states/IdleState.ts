import { AvatarConst } from '../../../model/const/figure/AvatarConst';
import type { IdleClip } from '../../../model/const/figure/IdleConst';
import type { EffectTrack } from '../figure/WalkerLook';
import { WalkerState } from './WalkerState';

/** Seconds of plain standing before the first clip. */
const FIRST_REST = 1;

/** Stands, on foot or on a ride; some outfits then go through clips of their own. */
export class IdleState extends WalkerState {
  private clipTask?: number;
  private effectTasks: number[] = [];
  private effects: EffectTrack[] = [];

  override onEnter(): void {
    const { look, field } = this.player;
    const clips = look.idleAnimClips;
    if (this.isRiding) look.playAnimRide(AvatarConst.getRideIdleEffect(look.ride), true);
    this.stand();
    if (clips) this.clipTask = field.delay(() => this.playClip(clips, 0), FIRST_REST);
    this.effects = this.showsEffects ? look.effectTracks : [];
    this.effectTasks = this.effects.map(track => field.delay(() => playEffect(track, 0), track.after));
  }

  override onExit(): void {
    const { field, spine } = this.player;
    for (const task of [this.clipTask, ...this.effectTasks]) field.cancel(task);
    spine.onComplete = null;
    this.stand();
    this.setSpecAnim(false, false);
    for (const effect of this.effects) {
      effect.spine.onComplete = null;
      effect.spine.node.active = false;
    }
  }

  protected get isRiding(): boolean {
    return !!this.player.look.ride;
  }

  protected get showsEffects(): boolean {
    return true;
  }

  private stand(): void {
    const { look, blackBoard } = this.player;
    this.setSpecAnim(false);
    this.player.playAnim(this.isRiding ? AvatarConst.getRideIdleAnim(look.ride) : blackBoard.idle_anim, true);
  }

  private playClip(clips: readonly IdleClip[], index: number): void {
    const { anim, loop, delay } = clips[index % clips.length];
    const { spine, field } = this.player;
    const next = () => this.playClip(clips, index + 1);
    this.setSpecAnim(true);
    spine.play(anim, loop);
    if (loop) return;
    spine.onComplete = () => {
      spine.onComplete = null;
      if (!delay) return next();
      this.stand();
      this.clipTask = field.delay(next, delay);
    };
  }

  private setSpecAnim(isOn: boolean, isOnFoot = isOn || !this.isRiding): void {
    const { look } = this.player;
    look.inSpecAnim = isOn;
    look.setShadowMode(isOnFoot);
    look.setCarShadow();
  }
}

function playEffect(track: EffectTrack, index: number): void {
  const { spine, clips } = track;
  const { anim, loop } = clips[index % clips.length];
  spine.node.active = true;
  spine.play(anim, loop);
  spine.onComplete = loop ? null : () => playEffect(track, index + 1);
}

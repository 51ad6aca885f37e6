import { core } from '../../../core/core';
import type { BaseView } from '../../../core/view/BaseView';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';

/** By the pool's `callType`. */
const TIERS: Partial<Record<number, string>> = { 23: 'jin', 29: 'jin', 24: 'yin', 30: 'yin', 25: 'tong', 31: 'tong' };
const BURST_SECONDS = 2;

/** The figure whose shot opens a draw, and the burst that follows it. */
export class Kicker {
  private readonly figure: Skeleton;
  private readonly burst: Skeleton;
  private tier = 'putong';

  constructor(private readonly view: BaseView) {
    this.figure = view.findComponent('kicker', Skeleton)!;
    this.burst = view.findComponent('burst', Skeleton)!;
  }

  updateidle(callType: number): void {
    this.tier = TIERS[callType] ?? 'putong';
    this.burst.node.active = false;
    this.figure.node.active = true;
    this.figure.onComplete = null;
    this.figure.play(`idle_${this.tier}`, true);
  }

  /** The burst is a rainbow when a special player is coming. */
  kick(colorchouka: boolean): void {
    this.playOnce(`idle_${this.tier}`, () => {
      core.audioMgr.playEffect(MusicRes.OpenBox, GameModule.Music);
      this.playOnce(`attack_${this.tier}`, () => this.chouka_anim(colorchouka));
    });
  }

  private playOnce(animation: string, then: () => void): void {
    this.figure.onComplete = () => {
      this.figure.onComplete = null;
      then();
    };
    this.figure.play(animation);
  }

  private chouka_anim(isRainbow: boolean): void {
    core.audioMgr.playEffect(isRainbow ? MusicRes.Drop_bazhucai : MusicRes.Drop_bazhupu, GameModule.Music);
    this.burst.node.active = true;
    this.burst.play(`idle_${this.tier}${isRainbow ? '_caihong' : ''}`);
    this.view.delayTask(() => {
      for (const { node } of [this.figure, this.burst]) node.active = false;
    }, BURST_SECONDS);
  }
}

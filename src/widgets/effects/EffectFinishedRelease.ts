import { core } from '../../core/core';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { EffectEvent } from './EffectEvent';
import { playClips } from './playback';

/** Each time its effect is shown: plays it once and gives it back at the end. */
export class EffectFinishedRelease extends Component {
  override onEnable(): void {
    const skeleton = this.node.get(Skeleton);
    if (!skeleton) {
      this.scheduleOnce(() => this.recover(), playClips(this.node));
      return;
    }
    skeleton.onComplete = () => this.recover();
    // One without animations completes all the same.
    skeleton.play(skeleton.animations[0] ?? '');
  }

  override onDisable(): void {
    this.unscheduleAll();
  }

  private recover(): void {
    if (this.node.parent) core.message.dispatchEvent(EffectEvent.Put, this.node);
  }
}

registerComponent('EffectFinishedRelease', EffectFinishedRelease);

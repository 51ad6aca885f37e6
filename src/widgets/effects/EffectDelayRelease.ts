import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { EffectSingleCase } from './EffectSingleCase';

/** Gives its effect back `delay` seconds after each time it is shown. */
export class EffectDelayRelease extends Component {
  delay = 1;

  override onEnable(): void {
    this.scheduleOnce(() => EffectSingleCase.instance.put(this.node), this.delay);
  }

  override onDisable(): void {
    this.unscheduleAll();
  }
}

registerComponent('EffectDelayRelease', EffectDelayRelease);

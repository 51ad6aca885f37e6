import type { BaseView } from '../../core/view/BaseView';
import { tween } from '../../engine/motion/tween/Tween';

/** How the time between a draw's reply and its result is filled. */
export interface TransitionSettings {
  /** Paths of what is hidden meanwhile. What comes and goes by rules of its own lies inside them. */
  controls: readonly string[];
  /** Seconds until the `light` begins to grow. */
  lightDelay: number;
  /** Path of the background, where it rushes towards the player. */
  zoom?: string;
}

const LIGHT_SECONDS = 1.4;
const LIGHT_SCALE = 15;
const ZOOM = { scale: 4, y: -360 };

/** The light that swallows a draw screen before the result shows. */
export class DrawTransition {
  constructor(
    private readonly view: BaseView,
    private readonly settings: TransitionSettings,
  ) {}

  play(done: () => void): void {
    const { view } = this;
    const { lightDelay, zoom } = this.settings;
    const light = view.getNode('light')!;
    const ground = zoom ? view.getNode(zoom) : undefined;
    const rush = ground && tween(ground).to(lightDelay + LIGHT_SECONDS, ZOOM, { easing: 'cubicOut' });
    const end = () => {
      rush?.stop();
      if (ground) Object.assign(ground, { scaleX: 1, scaleY: 1, y: 0 });
      this.setRunning(false);
      done();
    };
    this.setRunning(true);
    if (rush) view.addTween(rush.start());
    light.setScale(1);
    light.opacity = 0;
    view.addTween(
      tween(light).delay(lightDelay).to(LIGHT_SECONDS, { scale: LIGHT_SCALE, opacity: 255 }).call(end).start(),
    );
  }

  private setRunning(isRunning: boolean): void {
    this.view.setShown('light', isRunning);
    for (const path of this.settings.controls) this.view.setShown(path, !isRunning);
  }
}

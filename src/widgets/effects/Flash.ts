import { mixColors } from '../../engine/motion/tween/colors';
import { Component } from '../../engine/scene/Component';

/** Lets a picture flash up once in `duration` seconds. How it looks is up to the kinds below. */
export abstract class Flash extends Component {
  duration = 0.5;
  private left = 0;

  /** A flash under way begins anew. */
  clickFlash(): void {
    this.left = this.duration;
  }

  override update(dt: number): void {
    if (this.left <= 0) return;
    this.left = Math.max(0, this.left - dt);
    this.show((2 * Math.abs(this.left - this.duration / 2)) / this.duration);
  }

  /** @param rate 1 is the picture as it is, 0 the height of the flash */
  protected abstract show(rate: number): void;
}

/** A warm light: white leaves a picture as it is. */
const LIGHT = 0xffcc59;

/** The tint of a picture at some point of its flash. */
export const flashTint = (rate: number): number => mixColors(LIGHT, 0xffffff, rate);

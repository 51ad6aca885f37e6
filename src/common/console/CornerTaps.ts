import { buildSettings } from '../../core/config/buildSettings';
import type { PointData } from '../../engine/pixi';
import { platform } from '../../engine/platform/current';
import { screen } from '../../engine/scene/Screen';

const WINDOW_MS = 10_000;

/** Recognises the hidden gesture: taps into two corners of the screen, in the right order and within ten seconds. */
export class CornerTaps {
  private letters = '';
  private since = 0;

  /** Whether this tap completes the gesture. */
  tap(point: PointData): boolean {
    const letter = letterAt(point);
    if (!letter) return false;
    const now = platform().clock.now();
    if (!this.letters || now - this.since > WINDOW_MS) {
      this.letters = '';
      this.since = now;
    }
    this.letters += letter;
    if (!this.letters.includes(buildSettings.consoleTaps)) return false;
    this.letters = '';
    return true;
  }
}

/** A for the lower left corner, B for the upper right one. */
function letterAt({ x, y }: PointData): string {
  const { width, height } = screen;
  if (x <= 0.3 * width && y <= 0.2 * height) return 'A';
  return x >= 0.7 * width && y >= 0.8 * height ? 'B' : '';
}

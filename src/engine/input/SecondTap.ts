import type { PointData } from '../pixi';
import { director } from '../scene/Director';
import type { Node } from '../scene/Node';
import { takesClicks } from './clicks';
import { touchTargets } from './touchTargets';

/** Seconds in which nobody has seen what has come to lie under his finger: so far apart two quick taps are on a slow phone. */
const UNSEEN = 0.3;
/** Seconds in which no tap can mean what has opened by itself. */
const UNEXPECTED = 0.5;
/** How far from the first tap the second may come down. */
const REACH = 80;
/** Seconds between looks, and until nobody looks any more: whoever waits taps again before that. */
const BETWEEN_LOOKS = 0.05;
const PATIENCE = 8;

/**
 * Many tap twice, and the second tap is for nothing that has only just come to lie under the finger, whatever has brought it
 * there. What took the first tap takes the second, too, if it is still there.
 */
export class SecondTap {
  private place?: PointData;
  private tapped?: Node;
  /** What lies at the place. */
  private top?: Node;
  /** For so many seconds yet, what lies around the place counts as unseen, and the whole screen. */
  private unseen = 0;
  private unexpected = 0;
  private sinceLook = 0;
  private sinceTap = 0;

  constructor() {
    director.onPhase('input', seconds => this.step(seconds));
  }

  /** The first tap has ended. */
  follow(place: PointData, taker?: Node): void {
    Object.assign(this, { place, top: taker, unseen: 0, sinceTap: 0 });
    // What a cover hides for a moment is still what was tapped.
    const isCovered = taker && !takesClicks(taker) && touchTargets(place).some(node => node === this.tapped);
    if (!isCovered) this.tapped = taker;
  }

  /** After a drag there is no first tap. */
  forget(): void {
    this.place = undefined;
  }

  /** For a node that stays and shows something new, which another tap would pay for or choose unread. */
  showsNew(seconds = UNSEEN): void {
    this.tapped = undefined;
    this.unseen = seconds;
  }

  /** For an offer that opens by itself: no tap anywhere is meant for it. */
  opensUnasked(): void {
    this.unexpected = UNEXPECTED;
  }

  /** Whether a tap here would be for something unseen. */
  isUnseen(point: PointData): boolean {
    if (this.unexpected > 0) return true;
    const { place, tapped } = this;
    if (!place || Math.hypot(point.x - place.x, point.y - place.y) > REACH) return false;
    this.look(place);
    const isTapped = (node?: Node) => !!node && node === tapped;
    return this.unseen > 0 && !isTapped(this.top) && !isTapped(touchTargets(point, 1)[0]);
  }

  private step(seconds: number): void {
    this.unexpected -= seconds;
    this.unseen -= seconds;
    this.sinceLook += seconds;
    this.sinceTap += seconds;
    if (this.sinceTap > PATIENCE) this.forget();
    if (this.place && this.sinceLook >= BETWEEN_LOOKS) this.look(this.place);
  }

  private look(place: PointData): void {
    const [top] = touchTargets(place, 1);
    this.sinceLook = 0;
    if (top === this.top) return;
    this.top = top;
    this.unseen = Math.max(this.unseen, UNSEEN);
  }
}

import { tween } from '../../../engine/motion/tween/Tween';
import type { CityPlayer } from '../CityPlayer';

/** From the user to just outside the screen. */
export const ASIDE = 600;
const SECONDS = 3;

/** Takes one who has come by out of the picture again. */
export function runOff({ node, rootView }: CityPlayer, to: { x: number; y?: number }, onGone: () => void): void {
  rootView.addTween(tween(node).to(SECONDS, to).call(onGone).start());
}

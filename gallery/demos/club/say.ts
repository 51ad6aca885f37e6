import { Label } from '../../../src/engine/draw/text/Label';
import { tween } from '../../../src/engine/motion/tween/Tween';
import { tweens } from '../../../src/engine/motion/tween/tweens';
import type { Node } from '../../../src/engine/scene/Node';

/** Room around the words in the bubble. */
const ROOM = 56;

/** Shows words over a figure's head, for so many seconds. */
export function say(figure: Node, words: string, seconds: number): void {
  const bubble = figure.find('bubble')!;
  const label = bubble.find('txt')!;
  label.get(Label)!.text = words;
  bubble.width = label.width + ROOM;
  bubble.active = true;
  bubble.setScale(0);
  tweens.stopByTarget(bubble);
  const hide = () => {
    bubble.active = false;
  };
  tween(bubble).to(0.2, { scale: 1 }, { easing: 'backOut' }).delay(seconds).call(hide).start();
}

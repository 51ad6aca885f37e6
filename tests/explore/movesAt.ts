import { takesClicks } from '../../src/engine/input/clicks';
import type { Node } from '../../src/engine/scene/Node';
import { Button } from '../../src/engine/widgets/Button';
import { EditBox } from '../../src/engine/widgets/EditBox';
import { InputBlocker } from '../../src/engine/widgets/InputBlocker';
import { ScrollView } from '../../src/engine/widgets/ScrollView';
import { type Move, tap } from './Move';
import { specialMoves } from './specialMoves';

/** A name, a number, and what might be taken for markup or for the next argument of a request. */
const WORDS = ['绿茵新星', '3', '<b>甲&乙=%'];

const writings = WORDS.map(
  (text): Move => ({ name: `type ${text}`, kind: 'once', make: (_hand, node) => node.get(EditBox)!.type(text) }),
);

const scroll: Move = {
  name: 'scroll',
  kind: 'once',
  make({ random }, node) {
    const area = node.get(ScrollView)!;
    // Every other time to the very end, where lists ask for more.
    const share = Math.min(1, 2 * random());
    area.scrollToOffset(area.maxOffset.x * share, area.maxOffset.y * share, 0.3);
  },
};

/** What can be done with a node that shows, if a finger reaches it. */
export function movesAt(node: Node): Move[] {
  if (!node.has('touchStart') && !node.has('touchEnd')) return [];
  if (node.get(Button)?.interactable === false) return [];
  const special = specialMoves.find(([where]) => (where instanceof RegExp ? where.test(node.path) : where(node)));
  if (special) return special[1];
  if (node.get(EditBox)) return writings;
  const room = node.get(ScrollView)?.maxOffset;
  if (room) return room.x > 0 || room.y > 0 ? [scroll] : [];
  return takesClicks(node) || !node.get(InputBlocker) ? [tap('once')] : [];
}

import { LanguageMgr } from '../../src/core/text/LanguageMgr';
import { Mask } from '../../src/engine/draw/Mask';
import { RichText } from '../../src/engine/draw/richtext/RichText';
import { Label } from '../../src/engine/draw/text/Label';
import type { Node } from '../../src/engine/scene/Node';
import { textOf } from '../../src/engine/testing/textOf';
import { EditBox } from '../../src/engine/widgets/EditBox';
import { ScrollView } from '../../src/engine/widgets/ScrollView';

const NONSENSE = /undefined|NaN|Infinity|null|\{\d?\}|\[object |text\d{4}|<\/?color/;
/** Shorter keys are also words that a player may read. */
const SHORTEST_KEY = 6;
/** So far a text may stand over an edge: lines are higher than their letters. */
const TOLERANCE = { side: 4, bottom: 12 };
const INTERFACE_LAYER = 1;
const ALIGN = { left: 0, center: 0.5, right: 1 };

type Text = Label | RichText;

/** The text that the game has written on a node; what the player types is his own affair. */
export function textOn(node: Node): Text | undefined {
  const text = node.get(Label) ?? node.get(RichText);
  return text?.text && text.enabled && !node.parent?.get(EditBox) ? text : undefined;
}

/** What is wrong with the words of a text. */
export function wordFault({ node }: Text): string | undefined {
  const words = textOf(node);
  const isKey = words.length >= SHORTEST_KEY && (LanguageMgr.table?.[words] ?? words) !== words;
  return isKey || NONSENSE.test(words) ? `${node.path} reads "${words}".` : undefined;
}

/** What is wrong with the place of a text, in the window or panel that is open. */
export function placeFault(text: Text, window?: Node): string | undefined {
  const { node } = text;
  const fault = (what: string) => `${node.path} ${what}: "${textOf(node)}".`;
  if (isFaded(node)) return undefined;
  if (text instanceof Label && text.isCutOff) return fault('is cut off');
  const frame = frameOf(node, window);
  return frame && crossesEdge(text, frame) ? fault(`leaves "${frame.name}"`) : undefined;
}

const isFaded = (node: Node | null): boolean => !!node && (node.opacity === 0 || isFaded(node.parent));

/** The nearest thing around a node that it should stay in. */
function frameOf(node: Node, window?: Node): Node | undefined {
  // A panel with a camera of its own, such as the plaza, is wider than the screen.
  const whole = window?.layer === INTERFACE_LAYER ? window : undefined;
  for (let at = node.parent; at; at = at.parent)
    if (at.width > 0 && (at.get(Mask) || at.name === 'window' || at === whole)) return at;
  return undefined;
}

/** Titles stand on the upper edge, hints stand wholly outside, and what scrolls passes edges on its way. */
function crossesEdge({ node, textWidth, align }: Text, frame: Node): boolean {
  const box = node.worldBounds();
  const width = node.width > 0 ? (box.width * textWidth) / node.width : 0;
  const left = box.x + (box.width - width) * ALIGN[align];
  const edges = frame.worldBounds();
  if (box.y + box.height < edges.y || box.y > edges.y + edges.height) return false;
  const scrolls = frame.get(ScrollView) ?? frame.parent?.get(ScrollView);
  const spans = (from: number, length: number, edge: number, tolerance: number) =>
    from < edge - tolerance && from + length > edge + tolerance;
  const crossesSide = [edges.x, edges.x + edges.width].some(edge => spans(left, width, edge, TOLERANCE.side));
  return (
    (crossesSide && !scrolls?.horizontal) || (spans(box.y, box.height, edges.y, TOLERANCE.bottom) && !scrolls?.vertical)
  );
}

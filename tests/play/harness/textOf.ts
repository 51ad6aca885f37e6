import { RichText } from '../../../src/engine/draw/richtext/RichText';
import { Label } from '../../../src/engine/draw/text/Label';
import type { Node } from '../../../src/engine/scene/Node';
import { EditBox } from '../../../src/engine/widgets/EditBox';

/** What a player reads on a node: its own text, or those of all that shows below it, one a line. */
export function textOf(node: Node): string {
  const own = node.get(EditBox) ?? node.get(Label) ?? node.get(RichText);
  if (own) return own.text;
  const below = node.children.filter(child => child.active).map(textOf);
  return below.filter(text => text !== '').join('\n');
}

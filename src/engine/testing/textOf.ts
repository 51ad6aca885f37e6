import { parseRichText, type RichPiece } from '../draw/richtext/parseRichText';
import { RichText } from '../draw/richtext/RichText';
import { Label } from '../draw/text/Label';
import type { Node } from '../scene/Node';
import { EditBox } from '../widgets/EditBox';

const readPiece = ({ text, image }: RichPiece): string => (image ? `[${image.src}]` : text);

/** What a player reads on a node: its own text, or those of all that shows below it, one a line. Pictures within texts stand in brackets. */
export function textOf(node: Node): string {
  const rich = node.get(RichText);
  if (rich) return parseRichText(rich.text, rich.fontSize).map(readPiece).join('');
  const own = node.get(EditBox) ?? node.get(Label);
  if (own) return own.text;
  const below = node.children.filter(child => child.active).map(textOf);
  return below.filter(text => text !== '').join('\n');
}

import { Logger } from '../../core/log/Logger';
import { RichText } from '../../engine/draw/richtext/RichText';
import { Label } from '../../engine/draw/text/Label';
import type { Node } from '../../engine/scene/Node';

/** Gives the text to the node's label or, where there is none, to its rich text. */
export function writeText(node: Node, text: string): void {
  const target = node.get(Label) ?? node.get(RichText);
  if (target) target.text = text;
  else Logger.warn('{} has neither a label nor a rich text', node.path);
}

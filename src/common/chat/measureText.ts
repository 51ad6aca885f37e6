import { setRichText } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { DialogItem } from './ChatLog';

/** Measures a rich text with two hidden children of a node: `label_test_x` does not wrap, `label_test_y` does. */
export function measureText<Message>(rulers: Node, content: string, data: Message): DialogItem<Message> {
  const [line, block] = [rulers.find('label_test_x')!, rulers.find('label_test_y')!];
  setRichText(line, content);
  setRichText(block, content);
  return { content, data, x: Math.ceil(line.width), y: block.height };
}

import { Label } from '../engine/draw/text/Label';
import { onClick } from '../engine/input/clicks';
import { platform } from '../engine/platform/current';
import { Node } from '../engine/scene/Node';

/** The text table may be what is missing. */
const MESSAGE = '游戏加载失败，请检查网络\n点击屏幕重试';

/** Covers the screen with a message when the game can't be played. A tap starts it anew. */
export function showFailure(parent: Node): void {
  const node = new Node('StartFailure');
  node.setSize(parent.width, parent.height);
  node.add(Label, { text: MESSAGE, fontSize: 36, lineHeight: 60, align: 'center' });
  onClick(node, () => platform().restart());
  parent.addChild(node);
}

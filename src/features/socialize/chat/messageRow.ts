import type { DialogItem } from '../../../common/chat/ChatLog';
import { measureText } from '../../../common/chat/measureText';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setRichText, setShown } from '../../../core/view/widgets';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { RichText } from '../../../engine/draw/richtext/RichText';
import type { Node } from '../../../engine/scene/Node';
import { isUser } from '../../../model/isUser';
import type { ChatMsg } from '../../../model/social/ChatMsg';
import { Factory } from '../../../widgets/cards/Factory';
import type { SocializeHost } from '../SocializePage';

export type MessageItem = DialogItem<ChatMsg>;

/** The height of a bubble for which a row keeps its own. */
const bgSizeY = 50.4;
const ROW_HEIGHT = 135;
const TIME_Y = -40.2;
export const BUBBLE_WIDTH = 430;
const BUBBLE_PADDING = 30;
const HEAD = { own: 530, other: 81.944, y: -51.3 };

export const isOwn = ({ fromId }: ChatMsg): boolean => isUser(fromId);

export const measureMessage = (rulers: Node, message: ChatMsg): MessageItem =>
  measureText(rulers, escapeText(message.msg ?? ''), message);

export function showBadge(row: Node, { badge, star }: { badge: string; star: number }): void {
  Factory.Instance.createBadgeNode({ pic: badge, star }, row.find('headframe/sprite_team')!, 1);
}

/** Shows the child "right" for the player's own message and "left" for all others, and answers it. */
export function chooseSide(node: Node, message: ChatMsg): Node {
  setShown(node.find('left'), !isOwn(message));
  setShown(node.find('right'), isOwn(message));
  node.find('headframe')?.setPosition(isOwn(message) ? HEAD.own : HEAD.other, HEAD.y);
  return node.find(isOwn(message) ? 'right' : 'left')!;
}

export function showAge(host: SocializeHost, label: Node | undefined, { currTime }: ChatMsg): void {
  setLabel(label, Tool.ms2DHM(host.social.currTime - currTime));
}

/** Writes the text on one side of a row, and lets bubble and row grow around it. */
export function fillBubble(host: SocializeHost, side: Node, item: MessageItem, rowHeight: number): void {
  const growth = item.y - bgSizeY;
  const time = side.find('label_time')!;
  setRichText(side.find('label_content'), item.content);
  side.find('sprite_bg')!.setSize(Math.min(item.x + BUBBLE_PADDING, BUBBLE_WIDTH), item.y);
  side.parent!.height = rowHeight + growth;
  time.y = TIME_Y - growth;
  showAge(host, time, item.data);
}

/** Fills the row that all conversations share. */
export function fillMessage(host: SocializeHost, row: Node, item: MessageItem): void {
  const message = item.data;
  const side = chooseSide(row, message);
  if (isOwn(message))
    side.find('label_content')!.get(RichText)!.maxWidth = Math.min(item.x, BUBBLE_WIDTH - BUBBLE_PADDING);
  fillBubble(host, side, item, ROW_HEIGHT);
  setLabel(side.find('label_name'), message.from);
  showBadge(row, message);
  host.onClickNode(row.find('headframe'), () => host.ctrl.gotoDetail({ playerId: message.fromId }));
}

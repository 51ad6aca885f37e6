import { button, touchArea } from '../button';
import { editBox } from '../input';
import { chatList } from '../list';
import { type Child, fill, type NodeOptions, node } from '../node';
import { sprite } from '../sprite';
import { type RichTextOptions, richText } from '../text';
import { type DialogOptions, mask, SCREEN, windowFrame } from '../window';

export const ROW = 613;
/** A tab's page, and where its middle lies in the panel. */
const PAGE: [number, number] = [ROW, 1000];
const PAGE_AT: [number, number] = [52, 70];
/** The height of the buttons and fields at a page's foot. */
export const FOOT_Y = -456;

export const page = (name: string, ...children: Child[]) => node(name, { at: PAGE_AT, size: PAGE }, ...children);

/** A window over the panel. */
export const popup = (name: string, options: DialogOptions, ...children: Child[]) =>
  node(name, { size: SCREEN, pin: fill }, mask('sprite_mask'), windowFrame('window', options, ...children));

/** A frame for a manager's badge. */
export const headFrame = (options: NodeOptions) =>
  touchArea(
    'headframe',
    { size: [88, 88], ...options },
    sprite('sprite_bg', 'texture/headframe/sprite_headframe1', { size: [88, 88] }),
    node('sprite_team', { scale: 0.7 }),
  );

const TEXT_WIDTH = 400;

export const BUBBLE_LINE = 50.4;

/** The lettering of bubbles. */
export const bubbleText = (name: string, options: RichTextOptions) =>
  richText(name, '', {
    fontSize: 25,
    lineHeight: BUBBLE_LINE,
    align: 'left',
    size: [TEXT_WIDTH, BUBBLE_LINE],
    ...options,
  });

/** What `measureText` measures with. */
export const rulers = [
  bubbleText('label_test_x', { size: undefined, hidden: true }),
  bubbleText('label_test_y', { hidden: true }),
];

/** The ground of a list that lies between two heights of its page, and the place for the list. */
export function sheet(top: number, bottom: number) {
  const at: [number, number] = [0, (top + bottom) / 2];
  const place = { at, size: [ROW, top - bottom - 16] as [number, number] };
  return { place, ground: sprite('sprite_sheet', 'ui/panel/inset', { at, size: [ROW + 2, top - bottom] }) };
}

/** Messages from `top` downwards, with a field to write in. */
export function inputArea(top: number) {
  const { place, ground } = sheet(top, FOOT_Y + 50);
  return node(
    'input',
    {},
    ground,
    chatList('list_view', { ...place, rows: 8, gap: 0, fromLeft: true }),
    rulers,
    editBox('editor_box', { at: [-80, FOOT_Y], size: [450, 72], placeholder: '说点什么吧', maxLength: 60 }),
    button('btn_send', '发送', { at: [232, FOOT_Y], size: [148, 76] }),
  );
}

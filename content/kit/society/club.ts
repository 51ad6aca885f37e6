import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import { button, pictureButton, pressable, touchArea } from '../button';
import { editBox } from '../input';
import { column, type TableOptions, table } from '../list';
import { type Child, fill, type NodeOptions, type Pair, use } from '../node';
import { listRow } from '../rows';
import { area, slot, sprite } from '../sprite';
import { label, leftLabel } from '../text';
import { type DialogOptions, dialog, SCREEN } from '../window';

/** The label `power` with its icon, beginning at a place. */
export const power = ([x, y]: Pair, width = 150): NodeData[] => [
  sprite('powerIcon', 'ui/icon/fire', { at: [x + 14, y], size: [30, 30] }),
  leftLabel('power', '', { at: [x + 34, y], size: [width, 32], fontSize: 24 }),
];

/** A picture that code sets and that takes taps. */
export const tappable = (name: string, side: number, at: Pair): NodeData =>
  slot(name, [side, side], { at, components: pressable });

/** A word on a small coloured plate. */
export const tag = (name: string, text: string, tone: ToneName, options: NodeOptions): NodeData =>
  sprite(name, `ui/tag/${tone}`, { size: [92, 36], ...options }, label('txt', text, { style: 'light', fontSize: 21 }));

export const PERSON_ROW: Pair = [620, 112];

/** A manager with `head`, `name` and `power`. */
export const personRow = (name: string, ...children: Child[]): NodeData =>
  listRow(
    name,
    { size: PERSON_ROW },
    tappable('head', 84, [-250, 1]),
    leftLabel('name', '', { at: [-194, 22], size: [260, 38], style: 'strong', fontSize: 27 }),
    power([-194, -20]),
    ...children,
  );

/** A table on its ground, between two heights of a window 680 wide. */
export const sheetTable = (top: number, bottom: number, options: Omit<TableOptions, 'size'>): NodeData[] => [
  sprite('sheet', 'ui/panel/inset', { at: [0, (top + bottom) / 2], size: [640, top - bottom] }),
  table('table', { at: [0, (top + bottom) / 2], size: [632, top - bottom - 20], gap: [0, 8], ...options }),
];

export const clubDialog = (name: string, options: Partial<DialogOptions>, ...children: Child[]): NodeData =>
  dialog(name, { size: [690, 980], tone: 'blue', ...options }, ...children);

type Entry = [name: string, text: string, tone: ToneName];

/** The hidden `grid` with the menu of what may be done with a manager. */
export const personMenu = (...more: Entry[]): NodeData =>
  area(
    'grid',
    '#0b1a12',
    { size: SCREEN, pin: fill, alpha: 130, hidden: true, components: [use('Button', { press: 'none' })] },
    column(
      'btnList',
      { gap: 6, size: [190, 200] },
      [
        ['btnInfo', '查看信息', 'blue'] as Entry,
        ['btnFriend', '加好友', 'blue'] as Entry,
        ['btnChat', '私聊', 'blue'] as Entry,
        ...more,
      ].map(([name, text, tone]) => button(name, text, { size: [190, 66], tone })),
    ),
  );

/** A box with a word; `selected` is its tick. */
export const choice = (name: string, text: string, options: NodeOptions): NodeData =>
  touchArea(
    name,
    { size: [190, 56], ...options },
    sprite('box', 'ui/box', { at: [-72, 0], size: [44, 44] }),
    sprite('selected', 'ui/tick', { at: [-72, 0], size: [42, 42], hidden: true }),
    leftLabel('txt', text, { at: [-42, 0], size: [136, 36], fontSize: 25 }),
  );

/** Lies over a field that may not be typed into. */
export const cover = (name: string, at: Pair, size: Pair): NodeData =>
  sprite(name, 'ui/panel/dark', {
    at,
    size,
    opacity: 70,
    hidden: true,
    components: [use('Button', { press: 'none' })],
  });

export const formLabel = (name: string, text: string, y: number): NodeData =>
  leftLabel(name, text, { at: [-300, y], style: 'strong', fontSize: 27 });

/** The name and the rules of a club, from `y` downwards; `JoinRules` works them. */
export const joinRules = (y: number): NodeData[] => [
  formLabel('nameLabel', '名称', y),
  editBox('editName', { at: [8, y], size: [420, 68], placeholder: '2到12个字', maxLength: 12 }),
  cover('nameCover', [8, y], [420, 68]),
  pictureButton('btnRandom', 'ui/icon/game-die', { at: [266, y], size: [64, 64] }),
  formLabel('applyLabel', '审核', y - 80),
  choice('btnAnyone', '直接加入', { at: [-108, y - 80] }),
  choice('btnApproval', '需要审核', { at: [90, y - 80] }),
  formLabel('limitLabel', '战力', y - 152),
  choice('btnNoLimit', '不限', { at: [-108, y - 152] }),
  choice('btnLimit', '至少(万)', { at: [90, y - 152] }),
  editBox('editPower', { at: [246, y - 152], size: [116, 60], placeholder: '0', maxLength: 5, hidden: true }),
];

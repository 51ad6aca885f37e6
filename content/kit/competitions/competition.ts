import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import { pictureButton } from '../button';
import { table } from '../list';
import { type Child, type NodeOptions, node } from '../node';
import { RANK_ROW } from '../rank';
import { SHOP_CELL } from '../society/shop';
import { sprite } from '../sprite';
import { label, type RichTextOptions, richText } from '../text';

type Sized = NodeOptions & { size: [number, number] };

/** A word on a small coloured plate: `txt`. */
export const tag = (name: string, text: string, tone: ToneName, options: Sized): NodeData =>
  sprite(
    name,
    `ui/tag/${tone}`,
    options,
    label('txt', text, {
      at: [0, 1],
      size: [options.size[0] - 14, options.size[1]],
      style: 'light',
      fontSize: Math.round(options.size[1] * 0.62),
    }),
  );

/** White rich text, for dark grounds. */
export const lightText = (name: string, options: RichTextOptions, ...children: Child[]): NodeData => ({
  ...richText(name, '', { color: '#ffffff', fontSize: 24, align: 'center', ...options }),
  children: node(name, {}, ...children).children,
});

export const darkPlate = (name: string, options: Sized, ...children: Child[]): NodeData =>
  sprite(name, 'ui/panel/dark', options, ...children);

export const plusButton = (at: [number, number]): NodeData =>
  pictureButton('btn_add', 'ui/round/green/plus', { at, size: [52, 55] });

/** Tables that fill a board below a margin: of places, of past matches, and of goods. */
const filling = (top: number): Sized => ({ size: [680, 760], pin: { top, bottom: 24 } });

export const rankTable = (name: string, top: number): NodeData =>
  table(name, { ...filling(top), cell: RANK_ROW, gap: [0, 8], empty: ['还没有人上榜', 'trophy'] });

export const matchTable = (name: string, top: number): NodeData =>
  table(name, { ...filling(top), cell: RANK_ROW, gap: [0, 8], empty: '还没有比赛记录' });

export const goodsTable = (name: string, top: number): NodeData =>
  table(name, { ...filling(top), cell: SHOP_CELL, perLine: 3, gap: [4, 4] });

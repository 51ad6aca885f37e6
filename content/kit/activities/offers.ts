import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { button, pressable } from '../button';
import { table } from '../list';
import { type Child, node, use } from '../node';
import { listRow, ROW_WIDTH } from '../rows';
import { redDot, slot, sprite } from '../sprite';
import { label, richText } from '../text';
import { type DialogOptions, mask, overlay, viewComponents, windowFrame } from '../window';

const BANNER: [number, number] = [ROW_WIDTH, 170];

/** A window of banners, each of which opens an activity. */
export const bannerWindow = (name: string, options: Omit<DialogOptions, 'size'>, ...children: Child[]): NodeData =>
  overlay(
    name,
    { components: viewComponents(options) },
    mask('sprite_mask'),
    windowFrame(
      'window',
      { ...options, size: [700, 1060] },
      table('tableview', { at: [0, -8], size: [660, 930], cell: BANNER, gap: [0, 12], empty: '暂时没有活动' }),
      ...children,
    ),
  );

/** One banner of it. */
export const bannerCell = (name: string): NodeData =>
  node(name, { size: BANNER, components: pressable }, slot('sprite_bg', BANNER), redDot([302, 68], 'sprite_tip'));

/** A page of the carousel. The carousel dims the screen, and has its arrows at the sides. */
export const carouselPage = (name: string, options: Omit<DialogOptions, 'size'>, ...children: Child[]): NodeData =>
  overlay(
    name,
    { components: viewComponents(options) },
    mask('mask', 0),
    windowFrame(
      'window',
      { ...options, size: [660, 1020] },
      ...children,
      sprite(
        'over',
        'ui/panel/card',
        { at: [0, -96], size: [620, 764], hidden: true, components: [use('InputBlocker')] },
        sprite('picture', 'ui/empty/chequered-flag', { at: [0, 50], size: [260, 220] }),
        label('txt', '这个阶段已经结束了', { at: [0, -100], style: 'hint', fontSize: 28 }),
      ),
    ),
  );

/** The foot of a window: a card, and `intro` with the text `richtext_intro` and the button `btnGet`. */
export const rewardFoot = (y: number, card: NodeData, width = 610): NodeData =>
  listRow(
    'reward',
    { at: [0, y], size: [width, 146], tone: 'yellow' },
    { ...card, x: 74 - width / 2, scale: 0.9 },
    node(
      'intro',
      {},
      richText('richtext_intro', '', { at: [-18, 0], size: [290, 76], fontSize: 23, lineHeight: 34, align: 'left' }),
      button('btnGet', '', { at: [width / 2 - 94, 0], size: [164, 72], tone: 'yellow', textName: 'label_intro' }),
    ),
  );

/** A portrait with a name, 140 by 170, which code tints while the player is missing. */
export const memberSlot = (name: string, at: [number, number], ...children: Child[]): NodeData =>
  node(
    name,
    { at, size: [140, 170], components: pressable },
    sprite('bg', 'role/smallBg/sprite_quality_3', { size: [140, 170] }),
    slot('portrait', [126, 126], { at: [0, 15] }),
    sprite('plate', 'ui/panel/dark', { at: [0, -62], size: [130, 34] }),
    label('label_name', '', { at: [0, -62], size: [124, 30], style: 'light', fontSize: 22 }),
    ...children,
  );

/** The places of eleven such slots, in lines of three, four and four around y = 0. */
export const elevenPlaces: [number, number][] = [3, 4, 4].flatMap((length, line) =>
  Array.from({ length }, (_, i): [number, number] => [(i - (length - 1) / 2) * 150, 182 - line * 182]),
);

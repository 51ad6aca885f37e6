import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../src/names/upTo';
import type { ToneName } from '../../paint/palette';
import { itemCell } from '../card';
import { type TableOptions, table } from '../list';
import { type Child, type NodeOptions, node, type Pair } from '../node';
import { progressBar } from '../progress';
import { listRow, PACK_ROW, ROW_WIDTH } from '../rows';
import { area, masked, sprite } from '../sprite';
import { label, leftLabel } from '../text';
import { type DialogOptions, dialog, WINDOW_HEADER } from '../window';
import { headerTime } from './activity';

const EVENT_WINDOW: Pair = [700, 1060];

/** Between these two lies the content of an `eventWindow`. */
export const EVENT_TOP = EVENT_WINDOW[1] / 2 - WINDOW_HEADER;
const EVENT_FLOOR = -504;

/** The place of a window that leaves room for the currencies. */
export const BELOW_BAR: Pair = [0, -40];

export type EventOptions = Omit<DialogOptions, 'size'> & { isTimed?: boolean; timeCaption?: string };

/** The usual window of an activity, with the time line "window/cd/txt" on its header. */
export const eventWindow = (
  name: string,
  { isTimed = true, timeCaption, ...options }: EventOptions,
  ...children: Child[]
) => dialog(name, { ...options, size: EVENT_WINDOW }, ...children, isTimed && headerTime(EVENT_WINDOW, timeCaption));

/** A table of rows from one height of a window down to another. */
export const listBetween = (
  name: string,
  [top, floor = EVENT_FLOOR]: [top: number, floor?: number],
  cell: Pair,
  options: Partial<TableOptions> = {},
): NodeData => table(name, { at: [0, (top + floor) / 2], size: [650, top - floor], cell, gap: [0, 8], ...options });

const LINKED_STRIP = 128;

const STARS = 7;
const BAR = { left: -296, length: 500, starsEnd: 0.82 };

/** Seven stars on the way to a grand prize, hanging from `top`; `showLinkedProgress` fills it. */
const linkedStrip = (name: string, top: number): NodeData =>
  listRow(
    name,
    { at: [0, top - LINKED_STRIP / 2], size: [ROW_WIDTH, LINKED_STRIP], tone: 'yellow' },
    leftLabel('txt', `累计购买${STARS}次现金礼包，赢取连购大奖`, { at: [BAR.left, 34], style: 'strong', fontSize: 26 }),
    progressBar('progress', {
      at: [BAR.left + BAR.length / 2, -22],
      size: [BAR.length, 28],
      tone: 'orange',
      barName: 'sprite_slider',
      textName: false,
    }),
    node(
      'stars',
      {},
      upTo(STARS).map(n =>
        sprite(
          `star${n}`,
          'texture/card/sprite_card_star_dark',
          { at: [Math.round(BAR.left + (BAR.length * BAR.starsEnd * n) / STARS), -20], size: [48, 48] },
          sprite('light', 'texture/card/sprite_card_star_light', { size: [48, 48], hidden: true }),
        ),
      ),
    ),
    itemCell('reward', { at: [252, 0], scale: 0.88 }),
  );

/** That strip "liangou", and below it the table of the packs that lead to its prize. */
export const linkedPacks = (top: number): NodeData[] => [
  linkedStrip('liangou', top),
  listBetween('tableview', [top - LINKED_STRIP - 8], PACK_ROW),
];

/** A patch of stadium on which figures show what they wear; nothing of them reaches beyond it. */
export const figureStage = (name: string, options: NodeOptions & { size: Pair }, ...children: Child[]): NodeData[] => [
  masked(
    name,
    options,
    sprite('bg', 'ui/bg/night', { at: [0, 60], size: [750, 1670] }),
    area('shade', '#101c33', { size: options.size, opacity: 120 }),
    sprite('glow', 'ui/glow', { size: [520, 520], opacity: 130 }),
    ...children,
  ),
  sprite(`${name}_frame`, 'ui/frame', { at: options.at, size: [options.size[0] + 8, options.size[1] + 8] }),
];

/** A small window with a `figureStage` "stage" and a line below it. */
export const previewWindow = (
  name: string,
  { view, title, tone, caption }: { view: string; title: string; tone: ToneName; caption: string },
  ...figures: Child[]
): NodeData =>
  dialog(
    name,
    { view, title, tone, size: [660, 660] },
    figureStage('stage', { at: [0, 14], size: [604, 500] }, ...figures),
    label('txt', caption, { at: [0, -274], size: [590, 40], style: 'strong', fontSize: 27 }),
  );

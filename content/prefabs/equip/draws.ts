/*
 * Lays out the page for drawing equipment: one large pool above, two small ones side by side
 * below, and a sideways row of tabs at the top. Helpers supply the parts that the pools share, so
 * their node names repeat from pool to pool and must be looked up within a pool. Costs, odds and
 * counts are empty texts for code to fill.
 */
import { AdType } from '../../../src/names/hosts/AdType';
import {
  advertButton,
  button,
  type Child,
  label,
  node,
  overlay,
  pictureButton,
  redDot,
  richText,
  scrollArea,
  sprite,
  use,
} from '../../kit';
import { turningGlow } from '../../kit/dialogs/celebration';
import { POOL_TAG, poolTag } from '../../kit/squad/draw';
import type { ToneName } from '../../paint/palette';

/**
 * The id becomes part of the tab's node name, as in activity_50, so it must match the id code
 * uses. Tabs appear in this order and start inactive.
 */
const EVENTS: [id: number, title: string, tone: ToneName, icon: string][] = [
  [50, '锋线利刃', 'red', 'running-shoe'],
  [56, '中场大师', 'purple', 'magic-wand'],
  [57, '铜墙铁壁', 'blue', 'shield'],
  [101, '门神降临', 'green', 'gloves'],
];

const WHITE = { align: 'center', color: '#ffffff', fontSize: 24 } as const;

/**
 * With a ticket, its icon spans -52 to -8 and the amount moves 26 to the right; without one, the
 * amount is centred and no icon node exists. Code must show the cost plate, which starts hidden.
 */
const drawButton = (name: string, text: string, at: [number, number], tone: ToneName, ticket?: string) =>
  button(
    name,
    text,
    { at, size: [240, 80], tone },
    sprite(
      'cost',
      'ui/panel/deep',
      { at: [0, 62], size: [230, 38], hidden: true },
      ticket !== undefined && sprite('icon', `texture/res/sprite_${ticket}`, { at: [-30, 0], size: [44, 44] }),
      richText('rich_cost', '', { ...WHITE, at: [ticket ? 26 : 0, 0] }),
    ),
    redDot([106, 30]),
  );

/**
 * Counts from the pool's upper edge, so one helper serves both sizes: the title lies at 203 in a
 * small pool and at 158 in the large one.
 */
const heading = (title: string, [width, height]: [number, number]) => [
  label('label_title', title, { at: [0, height / 2 - 42], size: [width - 130, 48], style: 'title', fontSize: 34 }),
  pictureButton('btn_detail', 'ui/round/blue/search', { at: [width / 2 - 42, height / 2 - 44], size: [52, 54] }),
];

/**
 * The glow comes first to lie behind the picture, half as large again: 204 for a side of 136.
 */
const prize = (path: string, at: [number, number], side: number) => [
  turningGlow(at, side * 1.5),
  sprite('sprite_reward', path, { at, size: [side, side] }),
];

/**
 * The plate is a sibling, not a parent, so hiding a promise takes both nodes, such as rich_yellow
 * and rich_yellowBg.
 */
const promise = (name: string, at: [number, number]) => [
  sprite(`${name}Bg`, 'ui/panel/deep', { at, size: [310, 38] }),
  richText(name, '', { ...WHITE, at, fontSize: 23 }),
];

/**
 * Two of these at x -184 and 184 leave 10 between them and together are as wide as the large pool,
 * 726.
 */
const SMALL: [number, number] = [358, 490];
const LARGE: [number, number] = [726, 400];

/**
 * The name also picks the background and prize pictures, so renaming a pool needs pictures to
 * match.
 */
const ticketPool = (name: string, title: string, x: number, ticket: string, ...children: Child[]) =>
  sprite(
    name,
    `equip:drop/sprite_bg_${name}`,
    { at: [x, -204], size: SMALL },
    prize(`equip:drop/sprite_reward_${name}`, [0, 106], 136),
    heading(title, SMALL),
    promise('rich_yellow', [0, -28]),
    label('label_cd', '', { at: [0, -62], size: [300, 28], style: 'light', fontSize: 22, hidden: true }),
    drawButton('btn_dropNum', '', [0, -158], 'green', ticket),
    label('label_daily', '', { at: [0, -214], size: [300, 28], style: 'light', fontSize: 21 }),
    ...children,
  );

export const prefabs = {
  'equipShop/prefab_equipDrop': overlay(
    'prefab_equipDrop',
    {},
    node(
      'bg',
      { at: [0, -92] },
      sprite(
        'red',
        'equip:drop/sprite_bg_red',
        { at: [0, 249], size: LARGE },
        prize('equip:drop/sprite_reward_red', [-176, 46], 200),
        heading('', LARGE),
        promise('rich_red', [160, 86]),
        promise('rich_yellow', [160, 40]),
        label('label_daily', '', { at: [160, -2], size: [300, 28], style: 'light', fontSize: 21 }),
        drawButton('btn_dropOne', '抽1次', [-160, -138], 'green'),
        drawButton('btn_dropTen', '抽10次', [160, -138], 'yellow'),
      ),
      ticketPool('purple', '普通装备箱', -184, 'icon_equipdraw01'),
      ticketPool(
        'yellow',
        '高级装备箱',
        184,
        'icon_equipdraw02',
        advertButton('advert', AdType.Equip_shop_huang, { at: [0, 20], size: [190, 52] }),
      ),
    ),
    scrollArea(
      'tags',
      {
        at: [0, 445],
        size: [726, POOL_TAG[1] + 16],
        horizontal: true,
        contentComponents: [use('Layout', { flow: 'row', spacingX: 12, resize: true })],
      },
      poolTag('normal', '常驻装备', 'orange', 'wrapped-gift'),
      EVENTS.map(([id, title, tone, icon]) => ({
        ...poolTag(`activity_${id}`, title, tone, icon),
        active: false as const,
      })),
    ),
  ),
};

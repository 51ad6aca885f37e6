/*
 * Paints the shops: vehicles and their headings, heaps of goods, month cards, and the market's
 * grounds and stamps. Goods of different amounts share `heap`, which is given an icon and a number
 * of pieces. Gold works that number out from the amount in the picture's name, while `pay` states
 * it outright.
 */
import { vehicles } from '../../../catalogue/vehicles';
import { icon } from '../../icon';
import { color, type Tone, tones } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { circle, ellipse, path, rect, svg } from '../../svg';
import { cardGround } from '../cards';
import { stamp } from '../marks';

/**
 * Falls back to a bus when the catalogue has no such picture.
 */
const vehicle: Painter = async pic =>
  svg(240, 240, await icon(vehicles.find(one => one.pic === pic)?.icon ?? 'bus', 120, 120, 220, 5));

const ground = ({ light, main }: Tone) =>
  svg(
    200,
    290,
    rect(3, 3, 194, 284, 22, { fill: main, line: color.ink }) + rect(12, 12, 176, 266, 15, { fill: light }),
  );

/**
 * Joins the drawings for 0 up to `count` - 1 into one string.
 */
const repeat = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');
/**
 * Shaped to fill the bottom of the frame in `scenery`, with the same corner radius of 22.
 */
const band = (fill: string) => path('M3 180H723V245Q723 267 701 267H25Q3 267 3 245Z', { fill });

/** What a vehicle goes on. */
const WAYS: Record<string, string> = {
  transport: band('#6f7480') + repeat(8, i => rect(24 + i * 90, 208, 50, 8, 4, { fill: color.cream })),
  tiegui:
    band(color.sand) +
    repeat(17, i => rect(18 + i * 42, 196, 16, 30, 3, { fill: color.woodDark })) +
    rect(4, 204, 718, 8, 0, { fill: tones.gray.dark }),
  youlun: band(tones.blue.main) + repeat(8, i => path(`M${24 + i * 88} 206q14 -12 28 0t28 0`, { line: color.white })),
};

/**
 * Later pieces cover earlier ones, so the frame's outline has to come after the way.
 */
const scenery: Painter = async way =>
  svg(
    726,
    270,
    rect(3, 3, 720, 264, 22, { fill: color.sky }) +
      circle(640, 58, 32, { fill: color.gold }) +
      ellipse(130, 56, 62, 18, { fill: color.white }) +
      ellipse(520, 84, 48, 14, { fill: color.white }) +
      path('M3 182Q120 90 260 160T520 150T723 160V182Z', { fill: color.pitchLight }) +
      (await icon('deciduous-tree', 80, 140, 90, 3)) +
      (await icon('stadium', 610, 136, 110, 3)) +
      WAYS[way] +
      rect(3, 3, 720, 264, 22, { line: color.ink, width: 5 }),
  );

/** The more is bought, the higher the heap: from one piece to ten. */
async function heap(name: string, size: number) {
  // In the order in which pieces are added, not from back to front. A size above ten still shows
  // ten.
  const places = [
    [80, 96],
    [48, 104],
    [112, 104],
    [64, 70],
    [98, 70],
    [80, 42],
    [26, 116],
    [134, 116],
    [60, 120],
    [100, 120],
  ];
  // Sorted from top to bottom after the choice is made, so that lower pieces are drawn later and
  // stand in front.
  const shown = places.slice(0, size).sort((a, b) => a[1]! - b[1]!);
  // A single piece is enlarged from 58 to 92 and moved up to 80, to fill the disc alone.
  // `Promise.all` keeps the sorted order.
  const pieces = await Promise.all(
    shown.map(([x, y]) => icon(name, x!, size === 1 ? 80 : y!, size === 1 ? 92 : 58, 2.5)),
  );
  return svg(160, 160, circle(80, 84, 70, { fill: color.white, opacity: 0.55 }) + pieces.join(''));
}

/**
 * The position is the card's type less one.
 */
const MONTH_CARDS: [Tone, string][] = [
  [tones.blue, 'soccer-ball'],
  [tones.yellow, 'crown'],
  [tones.purple, 'trophy'],
];

async function monthCard(type: string) {
  // The pattern admits 1 to 3, so the index stays within the table.
  const [{ light, main, dark }, emblem] = MONTH_CARDS[Number(type) - 1]!;
  return svg(
    300,
    200,
    rect(6, 6, 288, 188, 24, { fill: main, line: color.ink, width: 6 }) +
      rect(9, 34, 282, 28, 0, { fill: dark }) +
      rect(28, 112, 58, 42, 8, { fill: light, line: color.ink, width: 3 }) +
      (await icon(emblem, 206, 122, 110, 4)),
  );
}

/**
 * The root lets gold heaps grow ever more slowly: 100 gives 10 / 2.6, rounded to 4 pieces, and 600
 * gives 9. Small amounts such as 1 would round to none, hence the minimum of one.
 */
export const rules: RuleSet = {
  common: [[/^privilege\/spirte_privilege_([123])$/, monthCard]],
  goldshop: [[/^sprite_gold(\d+)/, tens => heap('money-bag', Math.max(1, Math.round(Math.sqrt(Number(tens)) / 2.6)))]],
  pay: [[/^textures\/heap\/([\w-]+)\/(\d+)$/, (name, size) => heap(name, Number(size))]],
  market: [
    [/^textures\/sprite_color_(\d)$/, quality => cardGround(224, 400, quality)],
    [/^textures\/sprite_role_quality_none$/, () => ground(tones.gray)],
    [/^textures\/sprite_hasGet$/, () => stamp('已签约', 'green')],
    [/^textures\/sprite_hasBuy$/, () => stamp('已购买', 'green')],
  ],
  shop: [
    [/^texture\/card\/(?:small\/)?(\w+)$/, vehicle],
    [/^texture\/head_bg_(transport|tiegui|youlun)$/, scenery],
    [/^texture\/sprite_cardshop_nomal$/, () => ground(tones.cream)],
    [/^texture\/sprite_cardshop_hasbuy$/, () => ground(tones.gray)],
    [/^texture\/sprite_carshop_choose$/, () => ground(tones.green)],
  ],
};

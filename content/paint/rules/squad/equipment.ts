/*
 * Paints equipment pieces, the grounds of their pools and the chests. For a piece, the kind
 * chooses the shapes in CUTS, while the suit number chooses both the tone and, through the
 * catalogue, the quality that decides on emblem and trim. Pools and chests are looked up by the
 * name that their rule captures.
 */
import { suits } from '../../../catalogue/squad/equipment';
import { icon } from '../../icon';
import { color, type Tone, type ToneName, tones } from '../../palette';
import type { Painter, RuleSet } from '../../rules';
import { circle, group, outlined, path, rect, star, svg } from '../../svg';
import { SHIRT } from '../items';

/**
 * Listed in the order of suit numbers, starting with suit 1. The 16 tones repeat, so suit 17 is
 * gray again.
 */
const SUIT_TONES: ToneName[] = [
  'gray',
  'green',
  'brown',
  'yellow',
  'night',
  'orange',
  'gray',
  'blue',
  'purple',
  'blue',
  'pink',
  'brown',
  'green',
  'yellow',
  'red',
  'purple',
];

/** The outline of each kind of piece, the stripes on it, and the place of its emblem. */
const CUTS: Record<string, [outline: string, stripes: string, emblem: [number, number]]> = {
  shirt: [SHIRT, 'M32 12Q40 22 50 22T68 12M7 38l13 5M93 38l-13 5M22 84q28 6 56 0', [50, 54]],
  short: ['M22 20H78L90 78 58 84 50 54 42 84 10 78Z', 'M22 30H78M22 40 16 72M78 40l6 32', [68, 58]],
  shoe: [
    'M10 28Q24 38 38 24L52 42Q66 52 86 56 96 60 94 72H86v9H78V72H66v9H58V72H34v9H26V72H20v9H12V72H8Z',
    'M10 66H92M46 42l-6 8M56 48l-5 8M66 53l-4 7',
    [25, 51],
  ],
  glove: [
    'M30 92V74L12 50Q14 38 28 48V22Q35 12 41 22V14Q48 5 55 14V18Q62 9 68 19V28Q76 20 80 30V60L72 76V92Z',
    'M31 80H71M41 24V42M55 20V42M68 30V44',
    [53, 60],
  ],
};

/** A piece in the colour of its suit. Better ones have an emblem, the best golden stripes. */
const piece: Painter = (kind, suitId) => {
  // The rule lets through only the four kinds that CUTS holds, so a new kind must be added in both
  // places.
  const [outline, stripes, [x, y]] = CUTS[kind]!;
  // A suit's number is its place in the catalogue counted from 1, so the order of suits matters. A
  // number past the end takes the quality of the first suit.
  const { quality } = suits[Number(suitId) - 1] ?? suits[0]!;
  const tone = tones[SUIT_TONES[(Number(suitId) - 1) % SUIT_TONES.length]!];
  // Gold stripes would hardly show on a yellow piece, so yellow suits such as number 4 keep white
  // trim whatever their quality.
  const isGilded = quality > 4 && tone !== tones.yellow;
  const trim = isGilded ? color.gold : color.white;
  // Quality 4 brings a white emblem, and from 5 on it shares the golden trim. The shirt has room
  // for a larger star, with radii 16 and 7 instead of 10 and 4.5.
  const emblem =
    quality > 3
      ? path(star(x, y, kind === 'shirt' ? 16 : 10, kind === 'shirt' ? 7 : 4.5), {
          fill: trim,
          line: color.ink,
          width: 2,
        })
      : '';
  // Stripes and emblem are painted after the piece, or its fill would hide them. The shrinking
  // maps the 0 to 100 grid to 7 to 93 across and 6 to 92 down, which leaves a margin for the
  // outline.
  const drawn = outlined(path(outline, { fill: tone.main }), 3.5) + path(stripes, { line: trim, width: 4 }) + emblem;
  return svg(100, 100, group('translate(7 6) scale(0.86)', drawn));
};

/** The ground of a pool, with a light from above. */
const poolGround = ({ light, main, dark }: Tone) =>
  svg(
    160,
    200,
    rect(3, 3, 154, 194, 26, { fill: dark, line: color.ink, width: 5 }) +
      rect(9, 9, 142, 176, 20, { fill: main }) +
      path('M9 74V29Q9 9 29 9H131Q151 9 151 29V74Z', { fill: light, opacity: 0.35 }),
    [40, 80, 40, 40],
  );

/** An open chest with what it holds. */
const chest = async ({ light, main, dark }: Tone, thing: string) =>
  svg(
    200,
    200,
    outlined(path('M34 104 24 44Q100 8 176 44L166 104Z', { fill: dark }), 4) +
      path('M44 100 38 54Q100 26 162 54L156 100Z', { fill: '#fff3b0' }) +
      (await icon(thing, 100, 80, 96, 3)) +
      outlined(rect(24, 106, 152, 80, 12, { fill: main }), 4) +
      rect(24, 106, 152, 18, 8, { fill: light }) +
      [44, 140].map(x => rect(x, 106, 16, 80, 2, { fill: color.gold, line: color.ink, width: 3 })).join('') +
      circle(100, 140, 17, { fill: color.gold, line: color.ink, width: 3 }) +
      path(star(100, 140, 10, 4.5), { fill: color.white }),
  );

/**
 * The key is only a name, not always the tone: yellow is painted orange and red_2 pink.
 */
const GROUNDS: Record<string, Tone> = { purple: tones.purple, yellow: tones.orange, red: tones.red, red_2: tones.pink };

/**
 * The keys also form the pattern of the chest rule, so an entry added here is matched at once.
 * Keys go in unescaped and must stay free of characters special to a regular expression.
 */
const CHESTS: Record<string, [Tone, string]> = {
  reward_purple: [tones.blue, 'shorts'],
  reward_yellow: [tones.purple, 'running-shirt'],
  reward_red: [tones.yellow, 'crown'],
  box_act50: [tones.red, 'running-shoe'],
  box_act56: [tones.purple, 'magic-wand'],
  box_act57: [tones.blue, 'shield'],
  box_act101: [tones.green, 'gloves'],
};

/** Pieces of equipment, and the pools that they are drawn from. */
export const rules: RuleSet = {
  common: [[/^texture\/equip\/(shirt|short|shoe|glove)_(\d+)$/, piece]],
  equip: [
    [/^drop\/sprite_bg_(purple|yellow|red|red_2)$/, pool => poolGround(GROUNDS[pool]!)],
    [new RegExp(`^drop/sprite_(${Object.keys(CHESTS).join('|')})$`), name => chest(...CHESTS[name]!)],
  ],
};

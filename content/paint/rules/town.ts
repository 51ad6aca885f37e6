/*
 * Paints the town: buildings and their icons, walls, grass, doors and the long strips of the
 * street. Building names are matched to icons by the words in them, and the other painters take a
 * stage, side or level from the picture's name. The strips share one width and are laid out so
 * that copies join without a visible break. Positions that look random come from fixed arithmetic
 * on an index, so a picture comes out the same each time.
 */
import { hash } from '../hash';
import { icon } from '../icon';
import { color, tones } from '../palette';
import type { Painter, RuleSet } from '../rules';
import { circle, ellipse, outlined, path, rect, svg } from '../svg';

/** Buildings by words in their names, English and Pinyin. */
const buildings: [RegExp, string][] = [
  [/stadium|qiuchang|match|league/, 'stadium'],
  [/hospital|yiliao|yiyuan|recover/, 'hospital'],
  [/school|xueyuan|train|xunlian|youth/, 'school'],
  [/shop|shangdian|market|store/, 'department-store'],
  [/coffee|bar|food|canting|cook/, 'convenience-store'],
  [/bank|gold|money|office/, 'bank'],
  [/hotel|jiudian|sushe|dorm/, 'hotel'],
  [/factory|gongchang|equip/, 'factory'],
  [/union|xiehui|club|hall/, 'classical-building'],
  [/castle|honou?r|rongyao|fame/, 'castle'],
  [/transport|port|ship|station/, 'station'],
  [/home|house|villa/, 'house-with-garden'],
];
/**
 * Adding or moving an entry changes the icon of names that match no word.
 */
const others = ['office-building', 'post-office', 'house', 'hotel', 'convenience-store', 'classical-building'];

/**
 * The first matching row wins, and words match anywhere in a name. So clubhouse becomes a
 * classical-building, because club stands in an earlier row than house. Names without a known word
 * are spread over the others by hash, and the same name keeps the same icon.
 */
const buildingFor = (pic: string): string =>
  buildings.find(([word]) => word.test(pic))?.[1] ?? others[hash(pic) % others.length]!;

const building: Painter = async pic =>
  svg(
    360,
    340,
    ellipse(180, 316, 170, 20, { fill: color.shade, opacity: 0.18 }) + (await icon(buildingFor(pic), 180, 168, 300, 4)),
  );

const buildingIcon: Painter = async pic => svg(200, 200, await icon(buildingFor(pic), 100, 100, 180, 4));

/** A wall under construction: each stage adds a row of bricks. */
const wall: Painter = (_stem, stage) => {
  // A stage of 0 or none gives five rows.
  const rows = Number(stage) || 5;
  // Rows grow upwards from y 200 in steps of 36, so the fifth lies at 56. Odd rows shift left by
  // 11 to break the joints, and bricks of 41 at steps of 43 leave a gap of 2.
  const bricks = Array.from({ length: rows }, (_, row) =>
    Array.from({ length: 5 }, (_, i) =>
      rect(14 + i * 43 - (row % 2) * 11, 200 - row * 36, 41, 34, 5, {
        fill: i % 2 ? '#d9734a' : '#c9643d',
        line: color.ink,
        width: 3,
      }),
    ).join(''),
  );
  return svg(240, 240, bricks.join(''));
};

/**
 * The root runs from x - 7 to x + 9 at y 78, and both curved edges meet at the tip, moved sideways
 * by lean.
 */
const blade = (x: number, height: number, lean: number) =>
  path(
    `M${x - 7} 78Q${x + lean / 2} ${78 - height / 2} ${x + lean} ${78 - height}Q${x + lean / 2 + 8} ${78 - height / 2} ${x + 9} 78Z`,
    {
      fill: color.pitchLight,
      line: color.pitchDark,
      width: 3,
    },
  );

/**
 * Without a captured digit the blades are 34, 48, 62, 46 and 60 high. Half 1 gives 18, 25, 32, 24
 * and 31, and a higher digit makes the differences larger. The lean goes from -14 to 14, so the
 * tuft fans out.
 */
const grass: Painter = left =>
  svg(
    110,
    84,
    [0, 1, 2, 3, 4]
      .map(i => blade(20 + i * 17, (left ? 18 : 34) + ((i * 7) % 15) * (left ? Number(left) : 2), (i - 2) * 7))
      .join(''),
  );

/**
 * The pattern for sprite_mid_door_ captures no level, hence the default.
 */
const door: Painter = (side, level = '1') => {
  // Levels 1, 2 and 3 give brown, blue and yellow. Higher ones stay yellow, and level 0 misses the
  // list and gets brown.
  const tone = [tones.brown, tones.blue, tones.yellow][Math.min(2, Number(level) - 1)] ?? tones.brown;
  return svg(
    150,
    210,
    rect(4, 12, 142, 194, 14, { fill: tone.main, line: color.ink, width: 6 }) +
      [0, 1, 2].map(i => rect(20 + i * 38, 30, 30, 160, 6, { fill: tone.dark })).join('') +
      circle(/right/i.test(side) ? 24 : 126, 112, 8, { fill: color.gold, line: color.ink, width: 3 }),
  );
};

/**
 * The ends of hills and the spacing of repeated details depend on this width, so check the seams
 * after changing it.
 */
const WIDTH = 1500;

/** A tree that stands on a line. */
const tree = (x: number, y: number, size: number) =>
  rect(x - 7 * size, y - 44 * size, 14 * size, 46 * size, 4, { fill: color.woodDark, line: color.ink, width: 3 }) +
  circle(x, y - 76 * size, 44 * size, { fill: color.pitch, line: color.ink }) +
  circle(x - 12 * size, y - 88 * size, 15 * size, { fill: color.pitchLight });

/**
 * Each item stands in the middle of its share of the width. With 25 items the places are 30, 90
 * and so on to 1470, and the half step at both ends keeps the spacing of 60 across a seam.
 */
const along = (count: number, draw: (x: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(((i + 0.5) * WIDTH) / count, i)).join('');

/**
 * The middle circle comes last and is larger and higher than the two at the sides. The rect fills
 * the gaps between them down to the ground.
 */
const bush = (x: number, y: number, size: number) =>
  outlined(
    [-34, 34, 0]
      .map(at => circle(x + at * size, y - (at ? 24 : 36) * size, (at ? 26 : 36) * size, { fill: color.pitch }))
      .join('') + rect(x - 58 * size, y - 30 * size, 116 * size, 32 * size, 15, { fill: color.pitch }),
    4,
  ) + circle(x - 12 * size, y - 48 * size, 12 * size, { fill: color.pitchLight });

/**
 * The angle of 1.257 radians is about a fifth of a full turn, which spaces the five petals evenly.
 */
const flower = (x: number, y: number, fill: string) =>
  [0, 1, 2, 3, 4].map(i => circle(x + Math.cos(i * 1.257) * 7, y + Math.sin(i * 1.257) * 7, 5.4, { fill })).join('') +
  circle(x, y, 4.6, { fill: color.gold });

/**
 * A rail is an ink line of 16 under a light one of 9, which leaves an edge of 3.5 on both sides.
 * The rails run 5 beyond the strip so that their ends are not seen at a seam.
 */
const fence = () =>
  path(`M-5 52H${WIDTH + 5}M-5 84H${WIDTH + 5}`, { line: color.ink, width: 16 }) +
  path(`M-5 52H${WIDTH + 5}M-5 84H${WIDTH + 5}`, { line: '#fff6e8', width: 9 }) +
  along(25, x => path(`M${x - 10} 108V40L${x} 28L${x + 10} 40V108Z`, { fill: '#fff6e8', line: color.ink }));

/** Strips of the street from far to near. Their ends meet, so they may be set side by side. */
const strips: Record<string, () => string | Promise<string>> = {
  // The five clouds lie at y 140, 271, 402, 233 and 364, and none of them reaches a side edge,
  // where it would be cut.
  sky: () =>
    svg(
      WIDTH,
      900,
      `<linearGradient id="k" x2="0" y2="1"><stop stop-color="#58b6ea"/><stop offset="1" stop-color="#d6f2fb"/></linearGradient>` +
        rect(0, 0, WIDTH, 900, 0, { fill: 'url(#k)' }) +
        along(
          5,
          (x, i) =>
            `<g transform="translate(${x - 70} ${140 + ((i * 131) % 300)}) scale(${0.8 + (i % 3) * 0.25})">${path('M0 40a28 28 0 0 1 20-48a44 44 0 0 1 82-8a34 34 0 0 1 30 56Z', { fill: color.white, line: color.white, width: 16, opacity: 0.9 })}</g>`,
        ),
    ),
  // Both ridges begin and end at the same height, 120 and 190, so neighbouring copies meet.
  hills: () =>
    svg(
      WIDTH,
      300,
      path(`M0 120Q190 20 375 120T750 120T1125 120T${WIDTH} 120V300H0Z`, { fill: '#a5dba0' }) +
        path(`M0 190Q250 90 500 190T1000 190T${WIDTH} 190V300H0Z`, { fill: '#86cc86' }),
    ),
  houses: async () => {
    const row = ['office-building', 'house', 'department-store', 'house-with-garden', 'hotel', 'post-office'];
    // The icons load together, and Promise.all keeps the order of the row. The houses stand at
    // 125, 375 and so on to 1375, which puts the trees at multiples of 250 between them and leaves
    // the seams free.
    const drawn = await Promise.all(row.map((name, i) => icon(name, 125 + i * 250, 150, 190, 4)));
    return svg(
      WIDTH,
      280,
      `<g opacity=".92">${drawn.join('')}</g>${[1, 2, 3, 4, 5].map(i => tree(i * 250, 252, 0.8)).join('')}`,
    );
  },
  /** Nearest to the viewer, below the street. */
  park: () =>
    svg(
      WIDTH,
      700,
      rect(0, 0, WIDTH, 700, 0, { fill: '#5cc56c' }) +
        along(12, (x, i) => ellipse(x, 190 + ((i * 97) % 440), 70, 14, { fill: '#4fb75f' })) +
        fence() +
        along(30, (x, i) => flower(x, 140 + ((i * 131) % 520), ['#ff8fb3', color.white, '#ffb35c'][i % 3]!)) +
        along(5, (x, i) => bush(x, 196 + (i % 3) * 44, 1 + (i % 2) * 0.3)),
    ),
  // Later bands are painted over the grass, from top to bottom: pavement, kerb, road with its
  // dashes, kerb and pavement. The bands must touch, as 90 + 46 = 136 and 136 + 12 = 148 do, or
  // grass shows between them.
  street: () =>
    svg(
      WIDTH,
      560,
      rect(0, 0, WIDTH, 560, 0, { fill: '#5cc56c' }) +
        rect(0, 0, WIDTH, 16, 0, { fill: '#86d98a' }) +
        rect(0, 90, WIDTH, 46, 0, { fill: '#e8dcc4' }) +
        along(25, x => path(`M${x} 90v46`, { line: '#c9b894', width: 4 })) +
        rect(0, 136, WIDTH, 12, 0, { fill: '#a89c88' }) +
        rect(0, 148, WIDTH, 250, 0, { fill: '#8b929c' }) +
        along(10, x => rect(x - 45, 266, 90, 12, 6, { fill: color.white, opacity: 0.85 })) +
        rect(0, 398, WIDTH, 12, 0, { fill: '#a89c88' }) +
        rect(0, 410, WIDTH, 50, 0, { fill: '#e8dcc4' }) +
        along(25, x => path(`M${x} 410v50`, { line: '#c9b894', width: 4 })),
    ),
};

/**
 * Most patterns are tied only to the end of a name, so a folder may precede them. The icon pattern
 * captures lazily to leave off a final _icon: bank_icon is looked up as bank, which gives a
 * building and its icon the same picture. Unknown strips fall back to the street.
 */
export const rules: RuleSet = {
  main: [
    [/structure\/building\/sprite_(.+)$/, building],
    [/structure\/icon\/sprite_(.+?)(?:_icon)?$/, buildingIcon],
    [/wall\/sprite_mid_(.+?)_half(\d)$/, wall],
    [/grass\/sprite_mid_glass(?:_half(\d))?$/, grass],
    [/sprite_field_(left|right)Door_(\d+)$/, door],
    [/field\/sprite_mid_door_(left|right)/, door],
    [/^textures\/city\/street\/(\w+)$/, name => (strips[name] ?? strips.street!)()],
  ],
};

/*
 * Draws the buildings, stalls, signs, doors and floats of the plaza, each as a picture of its own.
 * They are put together from shared town parts inside `standing`, with 0, 0 in the middle of the
 * ground line and heights as negative y. Parts are painted in the order they are passed, so backs
 * and walls come before fronts, signs and goods. Letterings and icons are promises and can be
 * passed as they are, but have to be awaited before they are joined to other text. `houses` maps
 * the names of buildings to functions, so nothing is drawn before it is needed.
 */
import { icon } from '../icon';
import { letters } from '../lettering';
import { color, type Tone, tones } from '../palette';
import { circle, ellipse, path, rect } from '../svg';
import {
  awning,
  bar,
  block,
  bunting,
  bush,
  door,
  flag,
  flower,
  GLASS,
  goods,
  ink,
  pane,
  roof,
  STEEL,
  shadow,
  sign,
  standing,
  times,
  tree,
} from '../town/parts';

const STONE = { light: '#fffdf6', main: '#f3ead6', dark: '#d3c4a4' };
const BRICK = { light: '#e9a584', main: '#c9714b', dark: '#9c4f33' };
const DOORWAY = '#4a2f3d';

/**
 * `base` is the height of the foot, 0 on the ground. The grooves end at `height - 14`, exactly
 * where the upper of the two end blocks begins; the second block lies at the foot.
 */
const column = (x: number, height: number, base = 0) =>
  rect(x - 17, base - height, 34, height, 2, ink(STONE.light)) +
  path(`M${x - 6} ${base - 12}v${26 - height}M${x + 6} ${base - 12}v${26 - height}`, { line: STONE.dark, width: 3 }) +
  times(2, i => rect(x - 25, base - 14 - i * (height - 14), 50, 14, 3, ink(STONE.main, 3)));

/**
 * A half circle on straight sides, `height` tall in all: 130 wide and 200 high gives sides of 135
 * and a radius of 65. The height must be at least half the width, or the sides would run
 * downwards.
 */
const arch = (x: number, width: number, height: number, fill: string, base = 0) =>
  path(
    `M${x - width / 2} ${base}v${width / 2 - height}a${width / 2} ${width / 2} 0 0 1 ${width} 0V${base}Z`,
    ink(fill, 5),
  );

/**
 * One bulb every 32 units, with one at both ends if the width is a multiple of 32: 544 gives 18
 * bulbs. Otherwise the row ends short of the right side.
 */
const bulbs = (left: number, width: number, y: number) =>
  times(Math.floor(width / 32) + 1, i => circle(left + i * 32, y, 7, ink('#fff3a8', 2)));

/** A market stall with a counter, under which `front` is drawn. */
const stall = (tone: Tone, title: string, picture: string, front: string | Promise<string>) =>
  standing(
    420,
    420,
    shadow(380),
    rect(-150, -270, 300, 270, 0, ink(tone.light)),
    bar('M-156 0v-280M156 0v-280', color.wood, 12),
    awning(-180, 360, -290, tone),
    sign(0, -336, title, picture, tone, 40),
    front,
  );

/**
 * The top juts out 12 on both sides and is drawn over the front.
 */
const counter = (tone: Tone) =>
  rect(-170, -84, 340, 84, 6, ink(tone.main, 5)) + rect(-182, -96, 364, 20, 7, ink(color.cream));

/**
 * The dome comes before the block, which hides its foot. The red curtains are drawn over the dark
 * arch and leave its middle open. The bulbs run 14 inside the upper and lower edge of the title's
 * board, at -358 and -280. Lists of parts are joined to one text, as `standing` takes texts or
 * promises.
 */
const stage = () =>
  standing(
    820,
    600,
    shadow(800),
    path('M-250-380a250 170 0 0 1 500 0Z', ink(tones.yellow.main, 5)),
    path('M-125-380q10-150 125-170q115 20 125 170M0-380v-170', { line: tones.yellow.dark, width: 5 }),
    block(-370, 706, 380, tones.purple),
    [-270, 240].map(x => rect(x - 58, -250, 116, 160, 8, ink(color.cream))).join(''),
    icon('microphone', -270, -170, 90, 2),
    icon('bouquet', 240, -170, 90, 2),
    arch(0, 250, 250, DOORWAY),
    path(
      'M-122-130q0-118 122-118q-10 130-96 170l6 78h-32ZM122-130q0-118-122-118q10 130 96 170l-6 78h32Z',
      ink(tones.red.main, 3),
    ),
    rect(-290, -372, 580, 106, 16, ink(tones.red.dark, 5)),
    bulbs(-272, 544, -358) + bulbs(-272, 544, -280),
    letters('星光大舞台', 0, -319, 54, { fill: '#ffe26b' }),
    path('M-86-2h172l20 20h-212Z', ink(tones.red.main, 3)),
  );

/**
 * Door and columns stand on a floor 30 above the ground, hence the base of -30. Columns of 300
 * therefore end at -330, just behind the blue beam whose lower edge is at -328. The steps come
 * last and cover the feet, each 36 wider and 13 lower than the one above.
 */
const hall = () =>
  standing(
    920,
    640,
    shadow(900),
    flag(-350, -350, 2) + flag(330, -350, 0),
    block(-410, 790, 340, STONE),
    [-330, 300].map(x => pane(x, -60, 64, 100) + pane(x, -200, 64, 90)).join(''),
    rect(-240, -330, 480, 300, 0, ink(STONE.dark)),
    arch(0, 130, 200, tones.blue.dark, -30),
    path('M0-30v-198', { line: color.ink, width: 4 }),
    [-220, -120, 120, 220].map(x => column(x, 300, -30)).join(''),
    rect(-270, -394, 540, 66, 4, ink(tones.blue.main, 5)),
    letters('足球协会大厅', 0, -361, 46),
    path('M-296-394L0-560 296-394Z', ink(STONE.light, 5)),
    icon('soccer-ball', 0, -462, 96, 3),
    times(3, i => rect(-250 - i * 18, -32 + i * 13, 500 + i * 36, 14, 3, ink(STONE.main, 3))),
  );

/** The tram stop behind the fountain in the middle of the plaza. */
const fountain = () =>
  standing(
    760,
    560,
    bar('M-330-110v-210M-150-110v-210', STEEL, 9),
    rect(-322, -300, 164, 130, 4, { fill: GLASS, opacity: 0.7 }),
    sign(-240, -330, '广场站', 'tram', tones.green, 30),
    tree(270, -110, 1.5, tones.pink),
    shadow(500),
    ellipse(0, -34, 220, 50, ink(STONE.dark, 5)),
    ellipse(0, -62, 220, 50, ink(STONE.light, 5)),
    ellipse(0, -64, 190, 35, ink('#7fd0f0', 3)),
    column(0, 150, -60),
    ellipse(0, -210, 104, 22, ink(STONE.main)),
    path('M-84-214q-60 10-66 140M84-214q60 10 66 140M-50-208q-34 30-36 146M50-208q34 30 36 146', {
      line: '#bfeafc',
      width: 9,
    }),
    icon('trophy', 0, -296, 180, 4),
  );

/**
 * The sheet lies 14 inside the board on every side, 428 against 456 in width, so the wood remains
 * visible as a frame. Nothing is written on it here.
 */
const noticeBoard = () =>
  standing(
    520,
    580,
    shadow(480),
    bar('M-210 0v-460M210 0v-460', color.wood, 16),
    rect(-228, -452, 456, 384, 14, ink(color.wood, 5)),
    rect(-214, -438, 428, 356, 8, ink(color.cream, 3)),
    roof(-226, 422, -452, tones.green, 56),
    sign(0, -496, '花车人气榜', 'party-popper', tones.orange, 34),
  );

/**
 * From back to front: trees, wheel, path, railings and gate. The railings end at -130 and 130,
 * behind the gate's posts, which reach from 90 to 142 on each side. The ends of the gate's bow are
 * hidden by the posts in the same way.
 */
const park = () =>
  standing(
    1010,
    520,
    tree(-330, -40, 2) + tree(320, -50, 2.1) + tree(-190, -70, 1.5, tones.pink),
    icon('ferris-wheel', 150, -330, 300, 3),
    path('M-90 0l40-130h100l40 130Z', { fill: color.sand }),
    [-420, 130]
      .map(left =>
        bar(`M${left} -96h290M${left} -24h290${times(9, i => `M${left + 16 + i * 32} 0v-124`)}`, tones.night.light, 4),
      )
      .join(''),
    bar('M-116-190q116-150 232 0', tones.night.light, 10),
    [-116, 116]
      .map(x => rect(x - 26, -200, 52, 200, 4, ink(BRICK.main, 5)) + circle(x, -220, 22, ink(STONE.light)))
      .join(''),
    sign(0, -290, '人气公园', 'fire', tones.green),
    bush(-300, 6, 0.9) + bush(290, 6, 0.9),
  );

/**
 * The goods are drawn after the window panes and so appear in front of the glass. The door has to
 * come before the awning, which hangs over it.
 */
const cafe = () =>
  standing(
    700,
    600,
    shadow(680),
    block(-290, 550, 370, BRICK),
    roof(-290, 550, -370, tones.night, 90),
    icon('hot-beverage', 0, -500, 150, 4),
    [-176, 150].map(x => pane(x, -50, 150, 116, '#ffe9b0')).join(''),
    goods(-176, -90, ['croissant', 'shortcake'], 54),
    goods(150, -90, ['teapot', 'doughnut'], 54),
    door(0, tones.night),
    awning(-300, 570, -220, tones.night),
    sign(-10, -310, '街角咖啡屋', 'hot-beverage', tones.brown, 42),
    rect(-200, -274, 380, 48, 8, ink(color.cream, 3)),
    icon('potted-plant', 296, -44, 96, 2),
  );

/**
 * Middle of the shop, title, picture of the sign, tone and wares. `arcade` takes exactly two
 * wares, one for each window; `as const` lets the compiler know that both are there.
 */
const SHOPS = [
  [-492, '钻石商店', 'gem-stone', tones.blue, ['gem-stone', 'crown']],
  [-24, '足协商店', 'shopping-bags', tones.orange, ['running-shoe', 'soccer-ball']],
  [486, '俱乐部商店', 'shield', tones.green, ['t-shirt', 'trophy']],
] as const;

/**
 * `flatMap` turns each shop into a run of parts in painting order, which are spread into the
 * arguments. The fronts are 432 wide and the closest two, ending at 192 and starting at 270, leave
 * 78 of the wall between them.
 */
const arcade = () =>
  standing(
    1560,
    540,
    shadow(1540),
    block(-740, 1450, 420, STONE),
    times(9, i => arch(-660 + i * 162, 64, 86, GLASS, -310)),
    bunting(-730, 1430, -418),
    ...SHOPS.flatMap(([x, title, picture, tone, wares]) => [
      rect(x - 216, -290, 432, 290, 4, ink(tone.light)),
      pane(x - 140, -50, 104, 104) + pane(x + 140, -50, 104, 104),
      goods(x - 140, -96, [wares[0]], 66),
      goods(x + 140, -96, [wares[1]], 66),
      awning(x - 220, 440, -222, tone),
      sign(x, -262, title, picture, tone, 36),
    ]),
  );

/** The plaza's buildings. Each stands with its door in the middle of its ground line. */
export const houses: Record<string, () => Promise<string>> = {
  stage,
  union: hall,
  station: fountain,
  notice: noticeBoard,
  park,
  coffee: cafe,
  shops: arcade,
  // `goods` has to be awaited before the `+`, or the text of a promise object would end up in the
  // picture. Coming after the counter, the goods stand in front of it.
  caipiao: async () =>
    stall(
      tones.red,
      '足球竞猜',
      'admission-tickets',
      counter(tones.red) + (await goods(0, -150, ['soccer-ball', 'game-die', 'money-bag'], 80)),
    ),
  // The pig sits at the height of the counter's top, the coin in the middle of its front.
  donate: async () =>
    stall(
      tones.pink,
      '爱心捐献',
      'red-heart',
      counter(tones.pink) + (await icon('pig-face', -84, -136, 92, 3)) + (await icon('coin', 0, -42, 56, 2)),
    ),
  // Has no counter, so its icon can be passed on as a promise.
  sign: () => stall(tones.blue, '每日签到', 'spiral-calendar', icon('spiral-calendar', -80, -180, 100, 3)),
  desk: async () => standing(380, 130, counter(tones.blue), icon('memo', 0, -42, 56, 2)),
  // The board comes after its two legs and covers their upper ends.
  closed: () =>
    standing(
      240,
      150,
      bar('M-70 0v-70M70 0v-70', color.wood, 8),
      rect(-104, -120, 208, 64, 10, ink(tones.red.main, 5)),
      letters('暂未开放', 0, -88, 38),
    ),
};

/** A shop's door: lit and open, or behind its shutter. */
export const shopDoor = (isOpen: boolean): Promise<string> =>
  standing(
    150,
    200,
    rect(-62, -168, 124, 168, 6, ink(isOpen ? '#ffe9b0' : '#aeb6bd', 5)),
    isOpen
      ? path('M-62-168l40 20V-14L-62 0ZM62-168l-40 20V-14L62 0Z', ink(GLASS, 3))
      : path(
          times(7, i => `M-60 ${-20 - i * 21}h120`),
          { line: '#7d8891', width: 4 },
        ),
  );

/**
 * In the order of quality from 1 to 7. It is a list of its own and differs from the palette's
 * `qualityTones`: quality 6 is yellow here and red or pink tones stand at 5 and 7.
 */
const FLOATS = [
  [tones.green, 'balloon'],
  [tones.blue, 'soccer-ball'],
  [tones.purple, 'party-popper'],
  [tones.orange, 'wrapped-gift'],
  [tones.red, 'trophy'],
  [tones.yellow, 'crown'],
  [tones.pink, 'red-envelope'],
] as const;

/** A float that drives to the left, with the poles of its banner. */
export function paradeFloat(quality: number): Promise<string> {
  // Quality 3 takes the purple float with the party popper. Numbers outside the list, such as 0 or
  // 8, get the first one.
  const [tone, showpiece] = FLOATS[quality - 1] ?? FLOATS[0];
  // The showpiece and the two riders come before the body, which hides their lower parts. The body
  // is rounded only on the left, where the float is heading. Wheels are drawn last, over the
  // skirt.
  return standing(
    480,
    340,
    shadow(440),
    bar('M-170-100v-210M170-100v-210', color.white, 6),
    icon(showpiece, 0, -186, 150, 3),
    icon('person-raising-hand', -112, -156, 96, 3),
    icon('woman-dancing', 112, -166, 110, 3),
    path('M-226-40q0-76 60-76H214V-40Z', ink(tone.main, 5)),
    awning(-220, 440, -62, tone),
    times(9, i => flower(-160 + i * 43, -92, i % 2 ? color.white : tone.light)),
    [-130, 130].map(x => circle(x, -20, 28, ink('#4c545c')) + circle(x, -20, 11, ink(color.gold, 3))).join(''),
  );
}

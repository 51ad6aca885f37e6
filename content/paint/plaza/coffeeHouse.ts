/*
 * Draws the coffee house: its drinks, the stations where they are made, the room and its
 * furniture. `vessel` is shared by all of them except the furniture, so a cup looks the same on a
 * shelf, in a recipe and as a picture of its own. It works from the middle of the foot with y
 * going up into negative numbers, and callers place and scale it with a group. Letterings and
 * icons arrive as promises, which are awaited before their parts are joined.
 */
import { icon } from '../icon';
import { letters } from '../lettering';
import { color, tones } from '../palette';
import { circle, ellipse, group, path, rect, svg } from '../svg';
import { bar, GLASS, ink, STEEL, shadow, standing, times } from '../town/parts';

const WOOD = { light: '#d9a066', main: '#a9683a', dark: '#7d4a26' };
/**
 * The keys are what is left of a content once `ice` is taken out. The order of the words counts:
 * `coffeemilk` has a colour, `milkcoffee` has none.
 */
const LIQUIDS: Record<string, string> = { coffee: '#6b3f22', milk: '#fffdf4', coffeemilk: '#c9975f' };

/** A cup or a glass with what it holds, around the middle of its foot. */
function vessel(cup: string, content = ''): string {
  // `coffeeice` becomes `coffee` and `icemilk` becomes `milk`. For `ice` alone nothing is left, so
  // there is no liquid and the vessel counts as empty.
  const liquid = LIQUIDS[content.replace('ice', '')];
  // Three cubes side by side, the middle one 9 lower. The caller gives their height: at the
  // surface of a drink, or near the bottom of a glass without one.
  const cubes = (y: number) =>
    content.includes('ice') ? times(3, i => rect(-19 + i * 13, y + (i % 2) * 9, 13, 13, 3, ink('#dff6ff', 2))) : '';
  // The outline is drawn a second time at the end, so that liquid and cubes appear to be inside
  // the glass. Any other word for the cup gives the coffee cup below.
  if (cup === 'cup')
    return (
      path('M-26-76h52l-6 76h-40Z', { fill: GLASS, opacity: 0.85 }) +
      (liquid ? path('M-24-58h48l-4 58h-40Z', { fill: liquid }) : '') +
      cubes(liquid ? -58 : -26) +
      path('M-26-76h52l-6 76h-40Z', { line: color.ink })
    );
  // The opening is an ellipse in the colour of the liquid, or grey when the cup is empty. The
  // cubes come after it and stick out of the drink.
  return (
    ellipse(0, -4, 40, 8, ink(color.white, 3)) +
    bar('M28-44q22 0 14 20q-4 6-18 6', color.white, 4) +
    path('M-31-54h62q0 48-31 48t-31-48Z', ink(color.white)) +
    ellipse(0, -54, 31, 11, ink(liquid ?? '#e9e5de', 3)) +
    cubes(-68) +
    path('M-22-30q22 10 44 0', { line: tones.green.main, width: 5 })
  );
}

/** A drink by the words of its picture's name. */
export const drinkPicture = (cup: string, content?: string): string =>
  svg(100, 100, group('translate(48 92)', vessel(cup, content)));

/**
 * Parts may be texts or promises of texts; `Promise.all` accepts both and keeps their order. The
 * ground line lies at 118 of 150, which leaves 32 units below for the name.
 */
const machine = (name: string, ...parts: (string | Promise<string>)[]) =>
  Promise.all([...parts, letters(name, 0, 14, 24)]).then(body => svg(120, 150, group('translate(60 118)', ...body)));

/**
 * A glass of 76 shrinks to about 42 at this scale and so fits into the 46 units between two
 * boards. Each vessel's foot is put at the top edge of its board.
 */
const shelf = (cup: string) =>
  rect(-54, -112, 108, 112, 6, ink(WOOD.light)) +
  times(
    2,
    row =>
      rect(-54, -8 - row * 54, 108, 8, 2, ink(WOOD.dark, 2)) +
      times(2, i => group(`translate(${i * 48 - 26} ${-8 - row * 54}) scale(.55)`, vessel(cup))),
  );

/** The stations along the back wall, each with its name below it. */
export const machines: Record<string, () => Promise<string>> = {
  // Entries are functions, so a station is drawn only when it is asked for.
  coffeecup: () => machine('咖啡杯', shelf('coffeecup')),
  cup: () => machine('玻璃杯', shelf('cup')),
  // The filled cup comes last and stands in front of the dark recess.
  coffee: () =>
    machine(
      '咖啡',
      rect(-50, -112, 100, 112, 12, ink(tones.red.main)),
      rect(-34, -66, 68, 58, 5, ink('#4c545c', 3)),
      rect(-10, -70, 20, 18, 3, ink(STEEL, 3)),
      times(3, i => circle(i * 26 - 26, -90, 8, ink(color.cream, 2))),
      group('translate(0 -8) scale(.5)', vessel('coffeecup', 'coffee')),
    ),
  ice: () =>
    machine(
      '冰块',
      rect(-48, -112, 96, 112, 12, ink(tones.blue.light)),
      rect(-36, -98, 72, 72, 8, ink(color.white, 3)),
      icon('ice', 0, -62, 60, 2),
    ),
  milk: () =>
    machine(
      '牛奶',
      rect(-46, -112, 92, 112, 12, ink(color.white)),
      rect(-46, -32, 92, 14, 0, ink(tones.green.main, 3)),
      icon('cow-face', 0, -72, 62, 2),
    ),
};

/**
 * Name, cup, content and written recipe. The second and third are words that `vessel` understands;
 * the recipe is plain text and has to be kept in step with them by hand.
 */
const MENU = [
  ['拿铁', 'coffeecup', 'coffeemilk', '咖啡杯+咖啡+牛奶'],
  ['冰美式', 'cup', 'coffeeice', '玻璃杯+咖啡+冰块'],
  ['冰牛奶', 'cup', 'icemilk', '玻璃杯+冰块+牛奶'],
];

/**
 * The glow comes first, then the bulb, then the shade, which hides the top of the bulb and the end
 * of the cord at 330.
 */
const lamp = (x: number) =>
  path(`M${x} 0v330`, { line: color.ink }) +
  circle(x, 384, 60, { fill: '#ffe9a8', opacity: 0.3 }) +
  circle(x, 372, 16, ink('#fff3a8', 3)) +
  path(`M${x - 40} 368q0-42 40-42t40 42Z`, ink(tones.night.main));

/** The room, for the highest screen: the wall with its recipes, the back counter, the kitchen's tiles and the guests' floor. */
export async function coffeeRoom(): Promise<string> {
  const recipes = MENU.map(async ([name, cup, content, recipe], i) => {
    // The rows lie at 338, 404 and 470 on a board that ends at 508, so a fourth recipe would need
    // a taller board.
    const y = 338 + i * 66;
    return (
      group(`translate(196 ${y + 26}) scale(.62)`, vessel(cup, content)) +
      (await letters(name, 278, y, 28, { fill: '#ffe26b', lineWidth: 0 })) +
      (await letters(recipe, 462, y, 26, { lineWidth: 0, maxWidth: 244 }))
    );
  });
  // Wall, tiles and floor meet at 720, 700 and 1030. The counter is drawn after the wall and the
  // tiles and covers the place where they overlap. Odd rows of bricks and tiles shift by half a
  // step, and the joints of the floor move by 97 per row, modulo 250, so that they don't line up.
  return svg(
    750,
    1670,
    rect(0, 0, 750, 720, 0, { fill: '#c9714b' }) +
      times(20, row =>
        times(9, i =>
          rect(i * 94 - (row % 2) * 47 + 3, row * 36 + 3, 88, 30, 4, { fill: (i + row) % 4 ? '#d6825b' : '#dd916b' }),
        ),
      ) +
      rect(150, 288, 450, 232, 14, ink(WOOD.main, 5)) +
      rect(162, 300, 426, 208, 8, { fill: tones.night.dark }) +
      (await Promise.all(recipes)).join('') +
      lamp(70) +
      lamp(680) +
      rect(0, 700, 750, 330, 0, { fill: '#f6ecd6' }) +
      times(6, row => times(7, i => rect(i * 110 + (row % 2) * 55, 700 + row * 55, 55, 55, 0, { fill: '#cfe3cf' }))) +
      rect(-6, 640, 762, 70, 0, ink(WOOD.main)) +
      rect(-6, 626, 762, 22, 4, ink(color.cream)) +
      rect(0, 1030, 750, 640, 0, { fill: '#e2b178' }) +
      times(14, row =>
        path(`M0 ${1060 + row * 46}h750${times(3, i => `M${i * 270 + ((row * 97) % 250)} ${1060 + row * 46}v46`)}`, {
          line: '#c9955a',
          width: 3,
        }),
      ) +
      ellipse(420, 1250, 170, 76, { fill: tones.night.light, line: color.cream, width: 8, opacity: 0.55 }) +
      (await icon('potted-plant', 690, 1390, 130, 3)) +
      (await icon('couch-and-lamp', 664, 1210, 150, 3)),
  );
}

/** What stands about in the room. */
export const furniture: Record<string, () => Promise<string>> = {
  // Measured from the middle of the ground line: the top reaches from -388 to 388 and just fits
  // the width of 780.
  table: () =>
    standing(
      780,
      150,
      rect(-386, -76, 772, 76, 4, ink(WOOD.main)),
      times(8, i => rect(-366 + i * 93, -62, 80, 48, 6, { fill: WOOD.dark, opacity: 0.45 })),
      rect(-388, -116, 776, 44, 8, ink(color.cream)),
      rect(-70, -62, 140, 46, 10, ink(tones.night.main, 3)),
      letters('出餐口', 0, -39, 30),
    ),
  // The legs are drawn first, so that the board hides their upper part.
  order: () =>
    standing(
      170,
      230,
      shadow(140),
      bar('M-46 0l20-170M46 0l-20-170', WOOD.main, 8),
      rect(-64, -196, 128, 144, 10, ink(tones.night.dark, 5)),
      letters('点单', 0, -164, 36),
      icon('hot-beverage', 0, -100, 70, 2),
    ),
  trash: () => standing(100, 130, shadow(80), icon('wastebasket', 0, -44, 92, 3)),
  exit: () => standing(240, 110, rect(-104, -70, 208, 70, 16, ink(tones.red.dark)), letters('出口', 0, -35, 38)),
};

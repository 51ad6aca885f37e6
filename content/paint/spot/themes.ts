import { SPOT_PICTURE } from '../../../src/names/activities/spotLevels';
import { hash } from '../hash';
import { color } from '../palette';
import { circle, ellipse, path, rect } from '../svg';

const { width, height } = SPOT_PICTURE;

/** A ground, and the icons that lie about on it; no two of these look alike. */
export interface Theme {
  ground(): string;
  /** A few large ones, where there is room. */
  landmarks: string;
  /** Of a strong colour and not round, so that one sees when they are recoloured or turned. */
  telling: string;
  others: string;
}

const indices = (count: number) => [...Array(count).keys()];
const sheet = (fill: string) => rect(0, 0, width, height, 0, { fill });

const stripes = (fill: string) =>
  indices(5)
    .map(i => rect(i * 160, 0, 80, height, 0, { fill }))
    .join('');

const specks = (count: number, draw: (x: number, y: number) => string) =>
  indices(count)
    .map(i => draw(hash(`${i} x`) % width, hash(`y ${i * 3}`) % height))
    .join('');

function pitch(): string {
  const chalk = { line: color.white, width: 4, opacity: 0.8 };
  const lines =
    'M20 20H704V428H20ZM362 20V428M20 114H130V334H20M704 114H594V334H704M20 174H62V274H20M704 174H662V274H704';
  return sheet(color.pitch) + stripes(color.pitchLight) + path(lines, chalk) + circle(362, 224, 62, chalk);
}

export const THEMES: Theme[] = [
  {
    ground: pitch,
    landmarks: 'goal-net stadium bus',
    telling: 'gloves trophy bell megaphone triangular-flag sports-medal billed-cap backpack t-shirt',
    others: 'soccer-ball running-shoe stopwatch drum socks camera cup-with-straw shorts trumpet',
  },
  {
    ground: () =>
      sheet('#f7e2ac') +
      specks(90, (x, y) => circle(x, y, 2, { fill: '#e3c684' })) +
      path('M0 0H724V24Q600 64 470 36T220 44T0 30Z', { fill: '#7fd3f0', line: color.white, width: 10 }),
    landmarks: 'beach-with-umbrella palm-tree hut',
    telling: 'crab watermelon tropical-drink turtle thong-sandal bucket kite lobster pineapple',
    others: 'spiral-shell sunglasses ring-buoy soft-ice-cream sailboat coconut volleyball womans-hat',
  },
  {
    ground: () =>
      sheet('#a5dd86') +
      specks(50, (x, y) => path(`M${x - 5} ${y - 6}l5 8l5 -8`, { line: '#86c668', width: 3 })) +
      path('M-20 380Q200 330 330 220T760 110', { line: '#f0d6a0', width: 64 }) +
      ellipse(590, 360, 110, 56, { fill: '#bce9a0' }),
    landmarks: 'deciduous-tree tent house-with-garden',
    telling: 'tulip mushroom butterfly sunflower balloon snail chipmunk parrot baby-chick',
    others: 'duck dog bicycle rabbit lady-beetle hedgehog honeybee basket',
  },
  {
    ground: () =>
      sheet('#fff4e0') +
      stripes('#ffd9d0') +
      [1, 3, 5].map(i => rect(0, i * 75 - 38, width, 75, 0, { fill: '#f4614e', opacity: 0.14 })).join(''),
    landmarks: 'birthday-cake shallow-pan-of-food poultry-leg',
    telling: 'pizza banana grapes hot-dog cheese-wedge broccoli carrot strawberry french-fries',
    others: 'hamburger red-apple doughnut cup-with-straw popcorn cupcake teapot lollipop croissant',
  },
  {
    ground: () => sheet('#34418a') + specks(70, (x, y) => circle(x, y, 1.6, { fill: color.white })),
    landmarks: 'ringed-planet globe-showing-americas sun',
    telling: 'rocket rainbow crescent-moon comet gem-stone fire small-airplane parachute key',
    others: 'glowing-star satellite alien robot full-moon flying-saucer telescope astronaut',
  },
  {
    ground: () =>
      sheet('#8fdcf2') +
      specks(36, (x, y) => circle(x, y, 3 + (x % 5), { line: color.white, width: 2, opacity: 0.7 })) +
      path('M0 448V390Q140 350 300 396T724 376V448Z', { fill: '#f3dfa8' }),
    landmarks: 'spouting-whale coral ship',
    telling: 'tropical-fish octopus squid shrimp crab turtle lobster blowfish trident-emblem',
    others: 'dolphin shark fish jellyfish anchor oyster diving-mask seal',
  },
  {
    ground: () =>
      sheet('#e9c28c') +
      indices(7)
        .map(i => path(`M0 ${i * 64}H724M${hash(`plank ${i}`) % width} ${i * 64}v64`, { line: '#cf9f63', width: 3 }))
        .join('') +
      ellipse(362, 224, 250, 140, { fill: '#cfe6fa', line: color.white, width: 10 }),
    landmarks: 'couch-and-lamp carousel-horse television',
    telling: 'guitar automobile locomotive crayon puzzle-piece wrapped-gift helicopter magnet sauropod',
    others: 'teddy-bear game-die yo-yo robot artist-palette books alarm-clock basketball',
  },
];

import { lazy } from '../lazy';
import { hash } from './hash';
import { icon } from './icon';
import { color, line, type Tone, tones } from './palette';
import { circle, ellipse, group, outlined, path } from './svg';

/** How a person is drawn. What is left out follows from the seed. */
export interface Look {
  /** For somebody who is known by it; chance picks it for all others. */
  haircut?: { hair: string; top: Haircut };
  seed: string;
  shirt: Tone;
  shorts: string;
  /** Coaches wear a jacket and trousers. */
  role: 'player' | 'keeper' | 'coach' | 'legend';
  skin?: string;
}

const skins = ['ffdbb4', 'edb98a', 'f2c79c', 'd08b5b', 'ae5d29', '7a4a2e'];
const darkHair = ['2c1b18', '3a2a20', '4a312c'];
const hairColors = ['2c1b18', '4a312c', '724133', 'a55728', 'b58143', 'd6b370', '2c1b18', '3a2a20'];

const tops = [
  'shortFlat',
  'shortRound',
  'shortWaved',
  'shortCurly',
  'theCaesar',
  'theCaesarAndSidePart',
  'dreads01',
  'dreads02',
  'frizzle',
  'shaggyMullet',
  'sides',
] as const;
const WOMANS_TOP = 'bob';
const coachTops = ['shortFlat', 'shortWaved', 'theCaesar', 'theCaesarAndSidePart', 'sides'] as const;

const avatars = lazy(async () => {
  const [{ createAvatar }, style] = await Promise.all([import('@dicebear/core'), import('@dicebear/avataaars')]);
  return (options: Record<string, unknown>) => createAvatar(style, options).toString();
});

const pick = <T>(list: readonly T[], seed: string): T => list[hash(seed) % list.length]!;

/** Chance never picks the women's. */
export type Haircut = (typeof tops)[number] | typeof WOMANS_TOP;

/** By what a person is known again in any other drawing. Colours without '#'. */
export function traitsOf({ seed, role, haircut, skin = pick(skins, `${seed}skin`) }: Look): {
  skin: string;
  hair: string;
  top: Haircut;
} {
  const old = role === 'coach';
  const hair = old && hash(seed) % 2 ? 'b9b2aa' : pick(skin < 'c' ? darkHair : hairColors, `${seed}hair`);
  return { skin, hair, top: pick(old ? coachTops : tops, `${seed}top`), ...haircut };
}

/** Head and neck in their own space of 280 x 280; the neck ends at y 196. */
async function head(look: Look): Promise<string> {
  const { seed, role } = look;
  const old = role === 'coach';
  const draw = await avatars();
  const { skin, hair, top } = traitsOf(look);
  const text = draw({
    seed,
    top: [top],
    hairColor: [hair],
    facialHairColor: [hair],
    skinColor: [skin],
    clothing: ['shirtCrewNeck'],
    accessories: ['prescription02', 'round'],
    accessoriesProbability: old ? 40 : 0,
    facialHair: ['beardLight', 'beardMedium', 'moustacheFancy'],
    facialHairProbability: top === WOMANS_TOP ? 0 : old ? 50 : 30,
    mouth: [top === WOMANS_TOP ? 'smile' : pick(['smile', 'smile', 'twinkle', 'serious'], `${seed}mouth`)],
    eyes: [pick(['default', 'happy', 'default', 'squint', 'side'], `${seed}eyes`)],
    eyebrows: [pick(['defaultNatural', 'default', 'raisedExcitedNatural', 'flatNatural'], `${seed}brows`)],
  });
  const inner = text.slice(text.indexOf('<g transform="translate(8)">'), text.lastIndexOf('</g></svg>'));
  return inner.replace(/<g transform="translate\(0 170\)">.*?<\/g>/, '');
}

/** A limb: one thick line with an outline. */
const limb = (d: string, width: number, fill: string): string =>
  path(d, { line: color.ink, width: width + 2 * line.normal }) + path(d, { line: fill, width });

const cut = (id: string, body: string) =>
  `<clipPath id="${id}"><rect x="-60" y="-60" width="400" height="256"/></clipPath><g clip-path="url(#${id})">${body}</g>`;

type Point = readonly [x: number, y: number];

interface Pose {
  /** Elbow and hand of each arm. */
  left: readonly [Point, Point];
  right: readonly [Point, Point];
  ball: Point;
}

const poses: readonly Pose[] = [
  {
    left: [
      [84, 345],
      [106, 398],
    ],
    right: [
      [316, 345],
      [294, 398],
    ],
    ball: [316, 560],
  },
  {
    left: [
      [66, 346],
      [138, 384],
    ],
    right: [
      [334, 346],
      [262, 384],
    ],
    ball: [92, 560],
  },
  {
    left: [
      [84, 345],
      [106, 398],
    ],
    right: [
      [336, 340],
      [318, 398],
    ],
    ball: [320, 372],
  },
];

/** Width and height of the space in which whole figures are drawn. */
export const FIGURE: [width: number, height: number] = [400, 610];

const boots = ['#f4f4f4', '#ff8a3c', '#35c4e8', '#2f2f38', '#f66ca5'];

function leg(x: number, way: number, { role, shirt, shorts, seed }: Look, skin: string): string {
  const end = x + way * 6;
  const shoe = (fill: string) => limb(`M${end} 576h${way * 26}`, 24, fill);
  if (role === 'coach') return limb(`M${x} 430L${end} 556`, 44, shorts) + shoe('#3b3330');
  return (
    limb(`M${x} 430L${end} 550`, 34, skin) +
    limb(`M${x + way * 4} 512L${end} 556`, 36, shirt.light) +
    shoe(pick(boots, seed))
  );
}

function arm(
  [x, y]: Point,
  [[ex, ey], [hx, hy]]: readonly [Point, Point],
  { role, shirt }: Look,
  skin: string,
): string {
  const bare = role === 'player' || role === 'legend';
  const hand = role === 'keeper' ? '#ffe26b' : skin;
  return (
    limb(`M${x} ${y}Q${ex} ${ey} ${hx} ${hy}`, 30, bare ? skin : shirt.main) +
    (bare ? limb(`M${x} ${y}L${(x + ex) / 2} ${(y + ey) / 2}`, 40, shirt.main) : '') +
    circle(hx, hy, role === 'keeper' ? 22 : 17, { fill: hand, line: color.ink })
  );
}

const jacket = ({ dark }: Tone): string =>
  path('M174 276 200 344 226 276Z', { fill: color.white, line: color.ink, width: 3 }) +
  path('M195 290h10l4 34-9 14-9-14Z', { fill: tones.red.main }) +
  path('M200 344V436', { line: dark, width: 5 });

const TORSO = 'M130 290Q134 268 166 266H234Q266 268 270 290L262 436Q200 450 138 436Z';

/** A whole person, standing, in the space `FIGURE`. */
export async function figure(look: Look): Promise<string> {
  const { seed, role, shirt, shorts } = look;
  const skin = `#${traitsOf(look).skin}`;
  const pose = role === 'coach' ? poses[1]! : pick(poses, `${seed}pose`);
  const collar = (width: number, fill: string) => path('M160 266Q200 300 240 266', { line: fill, width });
  return [
    ellipse(200, 588, 150, 18, { fill: color.shade, opacity: 0.18 }),
    leg(168, -1, look, skin),
    leg(232, 1, look, skin),
    role === 'coach'
      ? ''
      : outlined(path('M138 410H262L270 482H206L200 452L194 482H130Z', { fill: shorts }), line.normal),
    arm([146, 296], pose.left, look, skin),
    arm([254, 296], pose.right, look, skin),
    outlined(path(TORSO, { fill: shirt.main }), line.normal),
    path('M146 282Q152 360 146 434L172 440V270Z', { fill: shirt.light, opacity: 0.45 }),
    role === 'coach' ? jacket(shirt) : await icon('soccer-ball', pose.ball[0], pose.ball[1], 76, line.normal),
    group(
      'translate(25 42) scale(1.25)',
      outlined(cut(`n${hash(seed).toString(36)}`, await head(look)), line.normal / 1.25),
    ),
    collar(20, color.ink),
    collar(12, role === 'legend' ? color.gold : shirt.light),
  ].join('');
}

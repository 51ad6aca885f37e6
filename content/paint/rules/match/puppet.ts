/*
 * Paints the separate parts that puppets are put together from, along with props and effects. The
 * path of a picture names a look (a person, kit, skin or ride) and a place on the skeleton. The
 * place is translated by one of the three tables into a part, the look is built by `personLook` or
 * `puppetLook`, and `piece` draws the one in the other. A place without an entry yields the empty
 * picture `nothing` instead of failing.
 */
import { ARMOUR, keeperKitOf } from '../../../catalogue/kits';
import { type PuppetLook, puppetLook, skins } from '../../../puppet/look';
import { type PartName, part } from '../../../puppet/parts';
import { personLook } from '../../../puppet/people';
import { drawSheet, isSheet } from '../../../puppet/sheets';
import { icon } from '../../icon';
import { color } from '../../palette';
import type { RuleSet } from '../../rules';
import { group, path, svg } from '../../svg';

/** What is drawn for the places that clothes, skin and carts are made for. */
const drawnFor: Record<string, PartName> = {
  qugan: 'torso',
  kudang: 'hips',
  dangbu: 'hips',
  qunzi: 'skirt',
  youdatui: 'thigh',
  zuodatui: 'thigh',
  youdatui_d: 'thigh',
  zuodatui_d: 'thigh',
  youxiu: 'sleeve',
  youyixiu: 'sleeve',
  zuoyixiu: 'sleeve',
  zuodabi: 'sleeve',
  zuodabi_d: 'sleeve',
  youxiaxiu: 'lowerSleeve',
  youjiao: 'foot',
  zuojiao: 'foot',
  youxiaotui: 'trouserShin',
  zuoxiaotui: 'trouserShin',
  woquan1: 'glove',
  woquan2: 'glove',
  zhangkai1: 'openGlove',
  zhangkai2: 'openGlove',
};

/**
 * Some places, such as `youxiaotui`, are also in `drawnFor`: there they mean the trouser leg, here
 * the bare shin, so the tables cannot be merged.
 */
const skinFor: Record<string, PartName> = {
  tou: 'head',
  youdabi: 'upperArm',
  zuoshangbi: 'upperArm',
  youxiaobi: 'foreArm',
  zuobi: 'foreArm',
  youshou: 'hand',
  zuoshou: 'hand',
  zuoshou3: 'hand',
  youxiaotui: 'shin',
  zuoxiaotui: 'shin',
};

/**
 * All four wheels share one drawing.
 */
const cartFor: Record<string, PartName> = {
  che1: 'cartBody',
  che2: 'cartBack',
  zuo: 'cartSeat',
  cl11: 'wheel',
  cl12: 'wheel',
  cl21: 'wheel',
  cl22: 'wheel',
};

/** Animals and effects by words in their names. Whatever else shines. */
const props: [word: RegExp, icon: string][] = [
  [/haidiao/, 'eagle'],
  [/meizhoubao/, 'leopard'],
  [/tuolu/, 'moose'],
  [/trophy/, 'trophy'],
  [/effect_ma$/, 'cloud'],
  [/feidie/, 'flying-saucer'],
  [/^effect_(tian)?ma$/, 'sparkles'],
  [/aixin|love/, 'red-heart'],
  [/fire|huo/, 'fire'],
  [/heidong/, 'cyclone'],
  [/biaoqing/, 'grinning-face'],
  [/ball/, 'comet'],
  [/def|dun/, 'shield'],
  [/hp|recover/, 'green-heart'],
];

/** Around a rider, whom it must not hide. */
async function glitter(): Promise<string> {
  // Near the four corners, which leaves the middle free.
  const places = [
    [16, 18],
    [112, 26],
    [14, 108],
    [110, 110],
  ];
  return svg(128, 128, (await Promise.all(places.map(([x, y]) => icon('sparkles', x, y, 28)))).join(''));
}

/** Icons look to the left, figures to the right. */
async function prop(name: string): Promise<string> {
  // Has to come before the search, because the table's `sparkles` entry matches this name too and
  // would put one large icon over the rider.
  if (name === 'effect_tianma') return glitter();
  // The first match wins, so the order of `props` matters: `fireball` becomes fire, not a comet,
  // and `effect_ma` a cloud, not sparkles.
  const found = props.find(([word]) => word.test(name))?.[1] ?? 'glowing-star';
  // Mirrors the icon within the picture: x becomes 128 - x.
  return svg(128, 128, group('translate(128 0) scale(-1 1)', await icon(found, 64, 64, 112, 5)));
}

/** A pair that grows from the picture's middle. */
function wings(): string {
  // The left wing, with its root at x = 64, the line about which its copy is mirrored.
  const wing = path('M64 70Q52 30 6 16Q2 36 16 44Q8 52 24 60Q20 72 38 74Q44 84 64 70Z', {
    fill: color.cream,
    line: color.ink,
    width: 3,
  });
  return svg(128, 128, wing + group('translate(128 0) scale(-1 1)', wing));
}

/**
 * Stands in wherever a place has nothing to show, so that a request still gets a valid picture.
 */
const nothing = svg(4, 4, '');

const piece = (name: PartName | undefined, look: PuppetLook): string => (name ? part(name, look) : nothing);

/**
 * Narrow patterns stand before the general ones that would match them as well: `empty` before
 * other city clothes, `keeper_` and `skill_jjbs` before other kits. Keep that order when adding
 * one. For skin, the tone `black` takes the fifth entry of `skins` and any other tone the first.
 */
export const rules: RuleSet = {
  any: [
    // What skeletons wear by themselves: `puppet/<sheet>`, or `puppet/<sheet>/<person>`
    [
      /^puppet\/(\w+?)(?:\/(.+))?$/,
      (name, person = '') => (isSheet(name) ? drawSheet(name, personLook(person)) : nothing),
    ],
    [/^prop\/wing$/, wings],
    [/^prop\/(\w+)$/, name => prop(name!)],
  ],
  avatar: [
    [/^hairT2D\/(?:hair_)?(.+)$/, hair => part('hair', personLook(hair!))],
    [/^faceT2D\/(?:face_)?(.+)$/, face => part('face', personLook(face!))],
    [/^rideT2D\/(.+)\/(\w+)$/, (ride, place) => piece(cartFor[place!], puppetLook(ride!))],
    [
      /^skin_(\w+)\/(\w+)$/,
      (tone, place) => piece(skinFor[place!], puppetLook(tone!, { skin: tone === 'black' ? skins[4]! : skins[0]! })),
    ],
  ],
  playerclothcity: [
    [/^textures\/cloth_city\/empty\//, () => nothing],
    [/^textures\/cloth_city\/(.+)\/(\w+)$/, (clothes, place) => piece(drawnFor[place!], personLook(clothes!))],
  ],
  playercloth: [
    [
      /^textures\/cloth\/keeper_(.+)\/(\w+)$/,
      (kit, place) => piece(drawnFor[place!], puppetLook(kit!, keeperKitOf(kit!))),
    ],
    [/^textures\/cloth\/skill_jjbs\/(\w+)$/, place => piece(drawnFor[place!], puppetLook('', ARMOUR))],
    [/^textures\/cloth\/(?:actor_)?(.+)\/(\w+)$/, (kit, place) => piece(drawnFor[place!], puppetLook(kit!))],
  ],
};

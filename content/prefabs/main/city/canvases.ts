/*
 * Builds the walkable town scenes, the drifting things around them and the clips that move those.
 * A Street record holds what differs between towns, and canvas turns it into layers of scenery,
 * buildings, pavement props and invisible borders. The back and mid layers share the STREET
 * origin, so their coordinates can be compared directly. Clips are tied to sprites by name through
 * looping.
 */
import type { ClipData } from '../../../../src/engine/prefab/ClipData';
import { type Child, node, sprite } from '../../../kit';
import { fieldCamera, STREET, scenery } from '../../../kit/society/scenery';
import { doormat, far, looping, solid, stacked, thing, upright } from '../../../kit/society/street';

/** The town's world, drawn under the interface. */
const TOWN_LAYER = 2;
const LENGTH = 9000;
/** Walkers get up to the house fronts, and on the pitch up to the stands. */
const TOP = { street: 310, pitch: 560 };

interface Street {
  /**
   * Also the folder name of the street's pictures, so it must match one under
   * textures/city/street.
   */
  look: 'home' | 'brazil';
  /** Half its width. */
  limit: number;
  /** Left and right end of the pitch. */
  pitch: [number, number];
  /** Places of the daily shop and of the scouts' office. */
  doors: [kiosk: number, scout: number];
  /** Things that stand behind the buildings, and things on the pavement: a name and its places. */
  behind: [string, number[]][];
  pavement: [string, number[]][];
}

/**
 * The index starts again for each kind, giving names such as tree0 and bush0, so a kind should be
 * listed once. Inserting a place in the middle renames those after it.
 */
const scatter = (rows: Street['behind'], y: (i: number) => number) =>
  rows.flatMap(([name, places]) => places.map((x, i) => upright(`${name}${i}`, thing(name), [x, y(i)])));

/**
 * The booth stands at y 318, just behind the walkers' limit of 310, and its doormat lies 40 lower
 * at 278, where they can reach it.
 */
const booth = (name: string, door: string, x: number) =>
  node(name, { at: [x, 318] }, upright('sprite_building', thing(name)), doormat(door, [-14, -40]));

function canvas(name: string, { look, limit, pitch, doors, behind, pavement }: Street, ...buildings: Child[]) {
  const { back, front } = scenery({
    pictures: `main:textures/city/street/${look}`,
    length: LENGTH,
    sky: [560, 0.8],
    distance: [612, 0.45],
    ground: [-40, 660],
    front: [-510, -0.15],
  });
  // A block in front of the houses whose lower edge is TOP.street: centre 510 and height 400 give
  // 310. For the home town the west one runs from -4500 to -1340, so its centre is -2920 and its
  // width 3160. The gap between the two blocks is the pitch, where walkers can go on up to
  // border_top at 560.
  const fronts = (child: string, from: number, to: number) =>
    solid(child, [(from + to) / 2, TOP.street + 200], [to - from, 400]);
  // Trees get a height from their index, so they look uneven but come out the same on every build:
  // 450, 503, 556, then 489, and never above 569. Pavement props stand in a wrapper node at y 214.
  return node(
    name,
    { size: [750, 1334], layer: TOWN_LAYER },
    fieldCamera(TOWN_LAYER, 10),
    node(
      'back',
      { at: STREET },
      back,
      node(
        'trees',
        {},
        scatter(behind, i => 450 + ((i * 53) % 120)),
      ),
    ),
    node(
      'mid',
      { at: STREET },
      node(
        'back',
        {},
        booth('kiosk', 'collider_dailyShop', doors[0]),
        booth('scout', 'collider_drop', doors[1]),
        ...buildings,
      ),
      node(
        'mid',
        {},
        pavement.flatMap(([prop, places]) =>
          places.map((x, i) => node(`${prop}${i}`, { at: [x, 214] }, upright('sprite', thing(prop)))),
        ),
      ),
      node('front'),
      solid('border_top', [0, TOP.pitch + 100], [LENGTH, 200]),
      solid('border_bot', [0, -120], [LENGTH, 200]),
      solid('border_left', [-limit - 60, 300], [200, 1000]),
      fronts('border_west', -LENGTH / 2, pitch[0]),
      fronts('border_east', pitch[1], LENGTH / 2),
    ),
    front,
  );
}

/**
 * The places in behind keep clear of the pitch, which runs from -1340 to 960: the nearest trees
 * are at -1480 and 1080. Keep to this when adding more, or they will stand behind the open field.
 */
const HOME: Street = {
  look: 'home',
  limit: 3497,
  pitch: [-1340, 960],
  doors: [1120, 1390],
  behind: [
    ['tree', [-3400, -3180, -2820, -2680, -2250, -1950, -1480, 1080, 1530, 1900, 2330, 2480, 2900, 3380]],
    ['blossom', [-2960, -2480, -1730, 1290, 2150, 2700, 3150]],
    ['bush', [-3300, -2740, -2080, -1600, 1200, 1700, 2400, 3050]],
  ],
  pavement: [
    ['lamp', [-3400, -2740, -1380, 980, 2340, 3380]],
    ['bench', [-1490, 2460]],
  ],
};

/**
 * Here both booths are left of the pitch, at -1260 and -1000, while in the home town they are
 * right of it.
 */
const BRAZIL: Street = {
  look: 'brazil',
  limit: 3897,
  pitch: [-860, 1400],
  doors: [-1260, -1000],
  behind: [
    ['palm', [-3750, -3050, -2850, -2150, -2020, -1400, -1130, 1520, 1760, 2700, 2900, 3800]],
    ['parasol', [-2950, -2090, 1640, 2760]],
  ],
  pavement: [['lamp', [-3700, -2900, -2090, -850, 1640, 2780]]],
};

/**
 * Anchored at the bottom, so the picture rises from y 231. Its x lies within the home pitch.
 */
const wasteland = node(
  'wasteland',
  { at: [-173, 231], ...stacked(-10) },
  sprite('sprite', thing('wasteland'), { anchor: [0.5, 0] }),
);
const harbour = node(
  'harbour',
  { at: [-3350, 318] },
  upright('sprite_building', thing('harbour')),
  doormat('collider_fuben', [0, -40]),
);

/**
 * The outer node holds the place and scale, and the clip runs on the sprite inside. Clip values
 * are therefore offsets: a cloud at -1300 with scale 0.8 sways 96 to each side, not around x 0.
 */
const drift = (name: string, picture: string, x: number, y: number, scale: number, clip: string) =>
  node(name, { at: [x, y], scale }, sprite('sprite', picture, { components: [looping(clip)] }));

/**
 * Goes from one value to the other at half time and back, so the last key equals the first and a
 * loop shows no jump. townBob rises from 0 to 12 in 0.6 seconds and is back at 1.2.
 */
const swing = (property: string, from: number, to: number, seconds: number): ClipData['tracks'][number] => ({
  property,
  keys: [
    { time: 0, value: from, easing: 'sineInOut' },
    { time: seconds / 2, value: to, easing: 'sineInOut' },
    { time: seconds, value: from },
  ],
});

/**
 * The keys are the names given to looping, so renaming one means changing its users too. Tracks
 * within a clip share one duration, which keeps them in step: townPuff widens exactly while it
 * flattens.
 */
export const clips: Record<string, ClipData> = {
  townPulse: { loop: true, tracks: [swing('opacity', 255, 130, 1.6)] },
  townBob: { loop: true, tracks: [swing('y', 0, 12, 1.2)] },
  townDrift: { loop: true, tracks: [swing('x', -120, 120, 40)] },
  townFlutter: {
    loop: true,
    tracks: [swing('x', -260, 260, 14), swing('y', -50, 60, 14), swing('angle', -30, 30, 14)],
  },
  townPuff: { loop: true, tracks: [swing('scaleX', 0.9, 1.1, 0.4), swing('scaleY', 1.1, 0.9, 0.4)] },
  townHammer: { loop: true, tracks: [swing('angle', -25, 35, 0.35)] },
};

/**
 * Cloud heights and sizes come from the index: scales cycle through 0.8, 1.05 and 1.3, and heights
 * stay from 940 to 1129. The two home canvases differ in name alone.
 */
export const prefabs = {
  'city/prefab_city_canvas': canvas('prefab_city_canvas', HOME, wasteland),
  'city/prefab_city_guidetype1_canvas': canvas('prefab_city_guidetype1_canvas', HOME, wasteland),
  'city/prefab_brazil_canvas': canvas('prefab_brazil_canvas', BRAZIL, harbour),

  'city/back/prefab_city_back_entity': node(
    'prefab_city_back_entity',
    { components: far(0.7) },
    [-1300, -950, -520, -140, 260, 700, 1150].map((x, i) =>
      drift(`cloud${i}`, thing('cloud'), x, 940 + ((i * 71) % 190), 0.8 + (i % 3) * 0.25, 'townDrift'),
    ),
    drift('balloon', 'ui/icon/balloon', -800, 960, 0.6, 'townBob'),
    drift('bird', 'ui/icon/dove', 480, 950, 0.45, 'townFlutter'),
  ),
  'city/front/prefab_city_front_entity': node(
    'prefab_city_front_entity',
    { components: far(-0.15) },
    [-3600, -2600, -1500, -300, 900, 2100, 3300].map((x, i) =>
      drift(`butterfly${i}`, 'ui/icon/butterfly', x, -110 - (i % 3) * 30, 0.3, 'townFlutter'),
    ),
  ),
};

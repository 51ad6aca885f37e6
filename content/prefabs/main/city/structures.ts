/*
 * Describes the structures that users pay to have built: the pitch, stands, shops and stalls. A
 * `Layout` gives the places, and `structure` turns it into the common tree of picture, building
 * site with price, and progress bar, with the structure's own children in between. Children made
 * by `bubble` or `twoAmounts` show income to collect. Site, progress bar and income bubble are
 * hidden at first, each on its own, so one can be shown without the others.
 */
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { structureNames } from '../../../catalogue/structures';
import { type Child, label, node, type Pair, progressBar, richText, row, skeleton, sprite } from '../../../kit';
import { doormat, fullTag, looping, mat, solid, stacked, trigger, upright } from '../../../kit/society/street';

/** All places are seen from the structure's node. */
interface Layout {
  /** The server's number of it. */
  type: number;
  /** Its rank among the buildings. */
  index: number;
  /** Ground line of the picture. */
  picture: Pair;
  /** Where the user stands to have it built. The price hangs above. */
  site: Pair;
  /** From the site, where people stand before the usual place of the price. */
  priceAt?: Pair;
  /** Where its income is collected, once it stands. */
  counter?: Pair;
}

/**
 * Height of the building's progress bar above the site. It ignores `priceAt`, so the bar stays
 * over the site even where the price is moved aside.
 */
const PRICE_HEIGHT = 210;

/** The town learns from a trigger's first child which structure it belongs to. */
const typed = (name: string, type: number, at: Pair, size: Pair) => trigger(name, at, size, {}, node(String(type)));

/**
 * An empty line of white text that is filled in later; it serves for prices and for income alike.
 */
const amount = (name: string, y: number) =>
  richText(name, '', { at: [0, y], size: [200, 40], align: 'center', fontSize: 28, color: '#ffffff' });

/**
 * Whatever is passed as a child is hidden and shown with the bubble, which goes for mats and
 * triggers too. The tag from `fullTag` comes last, after all the children.
 */
const bubble = (at: Pair, ...children: Child[]) =>
  sprite('reward', 'ui/bubble', { at, size: [230, 100], hidden: true }, ...children, fullTag(92));

/**
 * The column lays out the two lines and resizes with them, so their own heights of 20 and -20
 * matter only until the layout has run. Further children hang on the bubble, outside the column,
 * and keep their places.
 */
const twoAmounts = (at: Pair, ...children: Child[]) =>
  bubble(
    at,
    node(
      'txtNode',
      { at: [0, 8], components: [{ type: 'Layout', flow: 'column', resize: true }] },
      amount('txt1', 20),
      amount('txt2', -20),
    ),
    ...children,
  );

/**
 * Builds the tree in a fixed order: picture, own children, building site, progress bar. `name`
 * sets both the root's name and the first picture, so a structure needs a picture whose name ends
 * in `_1`. `type` must have an entry in `structureNames`, which gives the text on the price sign.
 */
function structure(name: string, layout: Layout, ...children: Child[]): NodeData {
  // Without `priceAt` the sign hangs 142 + 18 = 160 above the site, so for the pitch, with its
  // site at y -8, it is at y 152.
  const { type, index, picture, site, priceAt = [0, 142], counter } = layout;
  // Only the progress bar needs these, as it hangs on the root; the sign and mat take their place
  // from `lvUp`.
  const [x, y] = site;
  // Kept apart from the tree because the mat of the counter is placed from its position.
  const building = upright(
    'sprite_building',
    `main:textures/city/mid/structure/building/sprite_building_${name}_1`,
    picture,
  );
  // `counter` is seen from the structure, but the mat hangs on the building, so the building's
  // place is subtracted: a counter at x -20 with a building at x 116 puts the mat at x -136.
  // Without that it would stand 116 too far right. The copy made by the spread leaves `building`
  // itself unchanged, and its `children` replace any that it had.
  return node(
    `prefab_${name}`,
    stacked(index),
    counter ? { ...building, children: [mat({ at: [counter[0] - building.x!, counter[1] - building.y!] })] } : building,
    ...children,
    node(
      'lvUp',
      { at: site, hidden: true },
      mat(),
      node(
        'sign',
        { at: [0, 70] },
        sprite('icon', 'ui/icon/hammer-and-wrench', { size: [76, 76], components: [looping('townBob')] }),
      ),
      sprite(
        'bg',
        'ui/panel/deep',
        { at: [priceAt[0], priceAt[1] + 18], size: [200, 86] },
        row('offer', { at: [0, 20], size: [190, 36], gap: 8 }, [
          label('nameTxt', structureNames[type], { style: 'light' }),
          label('lvTxt', '', { style: 'light' }),
        ]),
        amount('costTxt', -18),
      ),
      typed('collider_structure', type, [0, 0], [110, 50]),
    ),
    progressBar('slider', {
      at: [x, y + PRICE_HEIGHT],
      size: [240, 34],
      barName: 'progress',
      textName: false,
      hidden: true,
    }),
  );
}

/** At each level as solid as it is wide. */
const footprints = (at: Pair, size: Pair) =>
  node(
    'buildingCollider',
    {},
    [1, 2, 3].map(level => solid(`lv${level}`, at, size, { hidden: true })),
  );

/**
 * Start of the path for the doors and `maluya`; the pitch's main picture comes from the building
 * folder, through `structure`.
 */
const FIELD = 'main:textures/city/mid/structure/field/sprite_field';

/** The user's way onto the pitch is a gap in the kerb. */
const field = structure(
  'field',
  { type: 1, index: -5, picture: [-40, -105], site: [60, -8] },
  node(
    'door',
    {},
    sprite('leftDoor', `${FIELD}_leftDoor_1`, { at: [-935, 0], anchor: [0.5, 0.07], hidden: true }),
    sprite('rightDoor', `${FIELD}_rightDoor_1`, { at: [930, 0], anchor: [0.5, 0.07], hidden: true }),
  ),
  sprite(
    'maluya',
    `${FIELD}_maluya_1`,
    { at: [-620, -126], size: [900, 50], anchor: [0.5, 0.1], mode: 'tiled', hidden: true },
    solid('collider1', [0, 0], [900, 8]),
    solid('collider2', [0, 6], [900, 20], { hidden: true }),
  ),
  solid('restCollider', [-990, 30], [70, 70], { hidden: true }),
  solid('collider_brazil', [-920, 44], [70, 70], { hidden: true }),
);

/**
 * Kept in a constant because two keys below share it. It has no counter, so its picture gets no
 * mat.
 */
const grandStand1 = structure('grandStand1', { type: 3, index: 1, picture: [250, -215], site: [110, -265] });

/**
 * The mat, trigger and bubble all follow from `collect`: for the barbecue at [-20, -12] the bubble
 * hangs at [-20, 328], 340 above. The trigger hangs on the root and not in the bubble, so it stays
 * when the bubble is hidden, and it goes by its name, such as `collider_barbecueReward`.
 */
const stall = (name: string, type: number, index: number, picture: Pair, site: Pair, collect: Pair) =>
  structure(
    name,
    { type, index, picture, site, counter: collect },
    twoAmounts([collect[0], collect[1] + 340]),
    trigger(`collider_${name}Reward`, collect, [110, 50]),
  );

/**
 * The ticket office and fan shop keep mat and trigger inside the bubble, so nobody can collect
 * there while it is hidden. Their places are seen from the bubble and must move against it: 190
 * above and 190 below put the ticket mat at [-190, 0]. A change to a bubble's place shifts them
 * too. `field` and `grandStand1` are each listed twice, as one shared object.
 */
const structures = {
  field,
  field_guidetype1: field,
  ticket: structure(
    'ticket',
    { type: 2, index: 1, picture: [10, 0], site: [215, 10] },
    footprints([0, 22], [200, 40]),
    bubble(
      [-190, 190],
      amount('rewardTxt', 8),
      mat({ at: [0, -190] }),
      typed('collider_ticketReward', 2, [0, -190], [130, 70]),
    ),
  ),
  grandStand1,
  grandStand1_guidetype1: grandStand1,
  grandStand2: structure('grandStand2', {
    type: 4,
    index: 1,
    picture: [-40, -45],
    site: [-80, -105],
    priceAt: [250, 20],
  }),
  grandStand3: structure('grandStand3', { type: 5, index: 1, picture: [30, -60], site: [-453, -125] }),
  fanShop: structure(
    'fanShop',
    { type: 6, index: 1, picture: [455, -10], site: [450, -50] },
    footprints([440, 20], [630, 50]),
    skeleton(
      'speaker',
      'main:spine/city/speaker',
      { at: [700, 220], animation: 'idle1' },
      node('dialogParent', { at: [-100, 150] }),
    ),
    sprite(
      'fanIntro',
      'ui/panel/dark',
      { at: [592, 271], size: [190, 50] },
      sprite('icon', 'ui/icon/star-struck', { at: [-66, 2], size: [44, 44] }),
      label('label_fanNum', '0', {
        at: [22, 0],
        size: [120, 40],
        style: 'gold',
        symbols: { ':': '.', ';': '万', '<': '亿' },
      }),
    ),
    doormat('collider_drop', [450, -50]),
    twoAmounts([210, 190], mat({ at: [0, -240] }), typed('collider_fanShopReward', 6, [0, -240], [130, 70])),
  ),
  restaurant: structure(
    'restaurant',
    { type: 7, index: 10, picture: [-70, 22], site: [-60, -16] },
    solid('collider', [-90, 50], [600, 50]),
    // As wide as the ring that the tutorial draws around it.
    trigger('collider_get_exp', [-241, -13], [310, 160], {}, mat({ at: [-29, -3] })),
    trigger('collider_get_cook', [100, -16], [110, 50]),
  ),
  fitnessroom: structure(
    'fitnessroom',
    { type: 8, index: 2, picture: [540, -10], site: [470, -50] },
    solid('collider_1', [525, 20], [750, 50]),
    solid('collider_brazil', [525, -30], [750, 50], { hidden: true }),
  ),
  barbecue: stall('barbecue', 9, 2, [116, 26], [240, -12], [-20, -12]),
  video: stall('video', 10, 1, [140, 46], [125, 8], [-120, 8]),
  qiuyi: stall('qiuyi', 11, 2, [90, -48], [250, -87], [-10, -87]),
};

/**
 * The path comes from the key, the root's name from `structure`. So `prefab_field_guidetype1` is a
 * path whose root is still called `prefab_field`.
 */
export const prefabs = Object.fromEntries(
  Object.entries(structures).map(([name, prefab]) => [`city/mid/structure/prefab_${name}`, prefab]),
);

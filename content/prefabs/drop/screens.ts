/*
 * Builds the recruiting screens: the main one with its tags, two wish screens from one function,
 * and one with an animated kicker. Each is handed to `drawScreen` as a stage, its buttons and
 * sometimes scenery, so they share a frame and differ in content. Helpers here cover what several
 * screens repeat, such as the row of side buttons and the pair for one draw or ten. The trees are
 * built once, when the module loads, and later changes are up to the views.
 */
import { AdType } from '../../../src/names/hosts/AdType';
import { EVENT_POOLS } from '../../../src/names/squad/draws';
import {
  advertButton,
  type Child,
  iconButton,
  label,
  leftLabel,
  masked,
  node,
  pictureButton,
  redDot,
  row,
  scrollArea,
  skeleton,
  slot,
  sprite,
  TOP_BAR,
  touchArea,
  use,
} from '../../kit';
import { sparkles, turningGlow } from '../../kit/dialogs/celebration';
import { drawButton, poolTag, skipSwitch } from '../../kit/squad/draw';
import { drawScreen, promiseLine, sideButtons } from '../../kit/squad/drawScreen';
import type { ToneName } from '../../paint/palette';

/**
 * The look at index i belongs to the pool at index i of EVENT_POOLS and is drawn on tag i + 2.
 * There must be at least as many looks as pools, since the lookup asserts that it finds one.
 */
const TAG_LOOKS: [ToneName, string][] = [
  ['purple', 'glowing-star'],
  ['blue', 'gloves'],
  ['red', 'shield'],
  ['orange', 'foot'],
  ['pink', 'heart-with-arrow'],
  ['pink', 'bouquet'],
  ['blue', 'dashing-away'],
  ['red', 'collision'],
  ['blue', 'eagle'],
  ['purple', 'brain'],
  ['orange', 'crossed-swords'],
  ['red', 'castle'],
];

/**
 * An empty title also empties the intro line, because `title && …` then yields the empty string.
 * The first tag thus has fixed texts, while those of the event pools wait for code.
 */
const tag = (number: number, title: string, [tone, icon]: [ToneName, string]) =>
  poolTag(
    `tag${number}`,
    title,
    tone,
    icon,
    leftLabel('label_intro', title && '巨星常驻', { at: [-146, -38], size: [190, 28], style: 'light', fontSize: 21 }),
    pictureButton('btn_prop', 'ui/round/blue/search', { at: [132, -34], size: [50, 52] }),
  );

/**
 * `bottom` serves twice, as the pinned margin and for the position: 380 gives y = 380 - 609 =
 * -229. Pass a new margin here rather than moving the row, or the two will disagree.
 */
const side = (bottom: number, ...buttons: Child[]) =>
  row('side', { at: [0, bottom - 609], size: [500, 116], gap: 26, pin: { bottom } }, buttons);

/**
 * The children go into the left button only; the main screen uses this for its time label. Both
 * names stay the same on each screen that has the pair.
 */
const bothButtons = (...left: Child[]) => [
  drawButton('left', '招募一次', { at: [-170, -50], tone: 'blue' }, left),
  drawButton('right', '招募十次', { at: [170, -50] }),
];

/**
 * `pic` is both the node's name and the end of the picture's path. The scale changes the size
 * itself and not the node's scale: 1.35 gives 310.5 by 465.75, and the ratio of 2 to 3 stays.
 */
const star = (pic: string, x: number, y: number, scale: number) =>
  sprite(pic, `playerrolefull:textures/player_full/sprite_portrait_full_${pic}`, {
    at: [x, y],
    size: [230 * scale, 345 * scale],
  });

/**
 * The order makes the layers: the glow at the back, then the two outer players, then the larger
 * one, whose half width of about 155 overlaps their inner edges at about 59 from the middle.
 */
const poster = node(
  'poster',
  { at: [0, 100] },
  turningGlow([0, 0], 640),
  star('m1019', -180, -10, 1.05),
  star('m1076', 180, -10, 1.05),
  star('m1133', 0, 10, 1.35),
  sparkles([0, 40], 290),
);

/**
 * Takes a finished button and returns a copy with one more child, so the original object is not
 * changed. Existing children are kept, and a button without any starts from an empty list.
 */
const withProgress = ({ children = [], ...button }: ReturnType<typeof iconButton>) => ({
  ...button,
  children: [...children, label('label_progress', '', { at: [0, -14], size: [104, 26], style: 'gold', fontSize: 22 })],
});

/**
 * Only the first tag is active from the start. Those of the event pools are created for each pool,
 * numbered from 2, and switched off by the `active` set after the spread; `as const` keeps its
 * type as the literal false. The tags' content grows with its layout, so the area scrolls
 * sideways. The `role` node is an empty place over the poster.
 */
const main = drawScreen('prefab_drop', {
  view: 'DropView',
  title: '球员招募',
  tone: 'night',
  background: 'night',
  stage: [
    sprite('floor', 'drop:texture/floor', { at: [0, -40] }),
    poster,
    node('role', { at: [0, 60] }),
    scrollArea(
      'tags',
      {
        at: [0, 477],
        size: [750, 144],
        horizontal: true,
        pin: { top: TOP_BAR + 8 },
        contentComponents: [
          use('Layout', { flow: 'row', spacingX: 12, paddingLeft: 16, paddingRight: 16, resize: true }),
        ],
      },
      tag(1, '球探招募', ['green', 'magnifying-glass-tilted-left']),
      EVENT_POOLS.map((_, i) => ({ ...tag(i + 2, '', TAG_LOOKS[i]!), active: false as const })),
    ),
    side(
      380,
      withProgress(iconButton('btn_line', 'ui/icon/bullseye', '位置招募')),
      sideButtons.record,
      sideButtons.packs,
      iconButton('btn_chongxing', 'ui/icon/glowing-star', '冲星好礼', { hidden: true }),
    ),
  ],
  buttons: [
    bothButtons(label('label_time', '', { at: [0, -66], size: [280, 28], style: 'light', fontSize: 21, hidden: true })),
    advertButton('prefab_advert', AdType.Draw, { at: [0, 162], size: [230, 68] }),
  ],
});

/**
 * Holds both states of a wish: `empty` with a plus sign is visible first, and `filled` replaces it
 * once a player is chosen. Setting `active` to undefined after the spread clears the dot's own
 * state, so it appears and disappears with `empty`. The portrait is cut to 154 by 200 by the mask.
 */
function wishSlot(name: string, at: [number, number], quality: number, isNamed: boolean) {
  // Quality 5 makes the larger slot, 204 by 264 after scaling, with a tag on top. It has no change
  // button, in line with the selection list's note that a super wish cannot be altered once
  // confirmed.
  const isSuper = quality === 5;
  return touchArea(
    name,
    { at, size: [170, 220], scale: isSuper ? 1.2 : 1 },
    sprite('ground', `role/smallBg/sprite_quality_${quality}`, { size: [170, 220] }),
    node('empty', {}, sprite('add', 'ui/round/green/plus', { size: [76, 80] }), {
      ...redDot([74, 100]),
      active: undefined,
    }),
    node(
      'filled',
      { hidden: true },
      masked('view', { size: [154, 200] }, slot('sprite_role', [200, 200])),
      isNamed && label('label_name', '', { at: [0, -82], size: [150, 34], style: 'light' }),
      !isSuper &&
        pictureButton('btn_change', 'ui/icon/counterclockwise-arrows-button', { at: [70, 94], size: [54, 54] }),
    ),
    isSuper &&
      sprite(
        'tag',
        'ui/tag/red',
        { at: [0, 112], size: [130, 36] },
        label('txt', '超级心愿', { style: 'light', fontSize: 22 }),
      ),
  );
}

/**
 * `isRicher` decides the background, the players' names in the slots and the skip switch; where it
 * is false, those children are simply `false`. The three normal slots lie at 210 × (n - 2), so at
 * -210, 0 and 210, with 40 between cards of 170.
 */
const wishScreen = (name: string, view: string, title: string, tone: ToneName, isRicher: boolean) =>
  drawScreen(name, {
    view,
    title,
    tone,
    background: isRicher ? 'night' : 'stadium',
    stage: [
      label('label_slogan', '心愿球员概率大幅提升', { at: [0, 506], style: 'gold', fontSize: 40 }),
      label('label_time', '', { at: [0, 458], style: 'light', fontSize: 24 }),
      turningGlow([0, 270], 460),
      wishSlot('super', [0, 270], 5, isRicher),
      [1, 2, 3].map(n => wishSlot(`normal${n}`, [210 * (n - 2), 6], 4, isRicher)),
      side(400, sideButtons.odds, sideButtons.record, sideButtons.packs),
    ],
    buttons: [promiseLine('promiseRed', 146), bothButtons(), isRicher && skipSwitch('skip', { at: [270, -132] })],
  });

/**
 * Offers only the draw of ten, so its button keeps the name `right` but stands in the middle. The
 * burst's skeleton starts hidden, while the kicker idles from the start; both belong to the
 * scenery and not to the stage.
 */
const overlord = drawScreen('prefab_bazhudrop', {
  view: 'BaZhuDrop',
  title: '霸主招募',
  tone: 'red',
  background: 'night',
  scenery: [
    turningGlow([0, 44], 620),
    skeleton('kicker', 'playerspine:spine/bazhu/kicker', { at: [0, -196], scale: 2.4, animation: 'idle_putong' }),
    skeleton('burst', 'drop:spine/bazhu/burst', { at: [130, -130], scale: 3, hidden: true, animation: 'idle_putong' }),
  ],
  stage: [
    sprite('sprite_title', 'drop:texture/bazhudrop/sprite_26', { at: [0, 460] }),
    side(318, sideButtons.odds, sideButtons.record),
  ],
  buttons: [
    drawButton(
      'right',
      '招募十次',
      { at: [0, -50] },
      label('label_free', '', { at: [0, 78], style: 'gold', fontSize: 28 }),
    ),
    skipSwitch('skip', { at: [266, -50] }),
  ],
});

/**
 * `prefab_drop_role` has a skeleton without data, so code must supply one before anything is seen.
 * The two wish screens differ only in view, title, tone and the last flag.
 */
export const prefabs = {
  prefab_drop: main,
  prefab_drop_role: node('prefab_drop_role', {}, node('body', {}, skeleton('spine', null, { scale: 1.3 }))),
  'activity_brazilpre/prefab_brazilpre': wishScreen(
    'prefab_brazilpre',
    'Activity_Brazilpre',
    '桑巴心愿',
    'green',
    false,
  ),
  'activity_justarpre/prefab_justarpre': wishScreen(
    'prefab_justarpre',
    'Activity_Justarpre',
    '巨星心愿',
    'purple',
    true,
  ),
  'activity_bazhudrop/prefab_bazhudrop': overlord,
};

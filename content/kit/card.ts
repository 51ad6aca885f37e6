/*
 * Builds the cards that show items, players, coaches and badges, as node trees whose pictures and
 * texts are filled in later by child name. `itemCard` is the base that `itemCell` and `rewardSlot`
 * extend, while the tall cards share one frame size. Defaults come first and the caller's options
 * are spread over them, so an option replaces a default, but a card's own `Button` is merged with
 * the caller's components. Inner parts have fixed sizes and places, so another `size` alters only
 * the outer node; use `scale` to resize a whole card. Marks for special states start hidden.
 */
import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { frames, type Piece } from '../puppet/pieces';
import { pressable } from './button';
import { type Child, type NodeOptions, node, type Pair, use } from './node';
import { progressBar } from './progress';
import { masked, redDot, slot, sprite } from './sprite';
import { starGroup } from './squad/stars';
import { label } from './text';

/** Side of an item card; other sizes come by `scale`. */
export const ITEM_CARD = 120;

/** A card for anything that the game hands out, with every child that card factories fill. */
export function itemCard(name: string, options: NodeOptions = {}, ...children: Child[]): NodeData {
  // Shared by the type tag and `line`, which therefore occupy the same spot. A tag 44 wide and 30
  // high placed here runs from x -60, flush with the card's left edge, up to y 57, just under its
  // top at 60.
  const corner: Pair = [-38, 42];
  // Hidden on the slot itself, whereas `sprite_line` is hidden through its parent `line`; code has
  // to switch the parent there.
  const typeTag = (tag: string) => slot(tag, [44, 30], { at: corner, hidden: true });
  // Child order is drawing order, so the caller's children come last and lie over the card's own
  // marks. `components` must follow the spread of `options`, or a caller's list would replace the
  // `Button`. `label_num` is anchored at its right edge, so a longer amount grows to the left and
  // still ends at x 52. `equipExtension` and `timeLeft` are constants declared further down: they
  // exist once the module has loaded, but a call to `itemCard` at the top level above them would
  // throw.
  return node(
    name,
    { size: [ITEM_CARD, ITEM_CARD], ...options, components: [use('Button'), ...(options.components ?? [])] },
    sprite('sprite_bg', 'texture/bg/sprite_item_bg1', { size: [ITEM_CARD, ITEM_CARD] }),
    sprite('sprite_card', 'ui/mark/unknown'),
    sprite('sprite_spice', 'ui/mark/piece', { at: [40, 40], size: [40, 40], hidden: true }),
    slot('equipBreak', [44, 44], { at: [38, -6], hidden: true }),
    slot('equipPiece', [44, 44], { at: [-36, -34], hidden: true }),
    equipExtension(),
    typeTag('sprite_type'),
    node('line', { at: corner, hidden: true }, slot('sprite_line', [44, 30])),
    sprite('sprite_tag', 'ui/mark/special', { at: [38, 40], size: [44, 44], hidden: true }),
    sprite('sp', 'ui/mark/special', { at: [38, 40], size: [44, 44], hidden: true }),
    slot('coach_tag', [60, 34], { at: [28, 46], hidden: true }),
    slot('season', [48, 28], { at: [36, 14], hidden: true }),
    starGroup('starGroup', { at: [0, -55], star: 23, badge: true, hidden: true }),
    label('label_num', '', { at: [52, -42], anchor: [1, 0.5], style: 'light', fontSize: 25, align: 'right' }),
    node(
      'prop',
      { at: [0, -46], hidden: true },
      sprite('bg', 'ui/panel/dark', { size: [104, 28] }),
      label('label_prop', '', { size: [100, 28], style: 'light', fontSize: 20 }),
    ),
    sprite('sprite_trial', 'ui/mark/trial', { at: [-32, 42], size: [60, 32], hidden: true }),
    timeLeft({ at: [-11, -43] }, 90),
    ...children,
  );
}

/**
 * Size of the marks that cover the whole face. `light` is 10 larger, so 5 of it shows on every
 * side.
 */
const CARD: [number, number] = [ITEM_CARD, ITEM_CARD];

/** An item card for lists, with the marks that screens set on it: to be claimed, claimed, locked, news, progress. */
export const itemCell = (name: string, options: NodeOptions = {}): NodeData =>
  itemCard(
    name,
    options,
    sprite('light', 'ui/select', { size: [ITEM_CARD + 10, ITEM_CARD + 10], hidden: true }),
    sprite('mask', 'ui/panel/dark', { size: CARD, hidden: true }),
    sprite('tick', 'ui/tick', { size: [64, 64], hidden: true }),
    sprite('hasGet', 'ui/mark/done', { size: CARD, hidden: true }),
    sprite('lock', 'ui/mark/lock', { at: [40, 42], size: [44, 44], hidden: true }),
    sprite('sprite_none', 'ui/slot', { size: CARD, hidden: true }),
    progressBar('slider', { at: [0, -74], size: [116, 28], barName: 'progress', textName: 'intro', hidden: true }),
    redDot([50, 50]),
  );

/** How long what a card shows is still there. */
export const timeLeft = (options: NodeOptions, width = 118): NodeData =>
  node(
    'time',
    { hidden: true, ...options },
    sprite('bg', 'ui/panel/dark', { size: [width, 28] }),
    label('txt', '', { size: [width - 4, 26], style: 'light', fontSize: 20 }),
  );

/** Level and jersey number of a piece of equipment. */
export const equipExtension = (options: NodeOptions = {}): NodeData =>
  node(
    'extendEquip',
    { hidden: true, ...options },
    sprite('sprite_tag', 'ui/panel/dark', { at: [-30, 44], size: [52, 28] }),
    label('label_level', '', { at: [-30, 44], size: [50, 28], style: 'light', fontSize: 20 }),
    sprite(
      'numBg',
      'ui/tag/blue',
      { at: [36, 44], size: [42, 30], hidden: true },
      label('txt', '', { size: [38, 28], style: 'light', fontSize: 20 }),
      label('txtActive', '', { size: [38, 28], style: 'gold', fontSize: 20, hidden: true }),
    ),
  );

/** A card with a "done" mark over it, for rows of rewards. */
export const rewardSlot = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: [ITEM_CARD, ITEM_CARD], ...options },
    itemCard('item'),
    sprite('hasGet', 'ui/mark/done', { size: [ITEM_CARD, ITEM_CARD], hidden: true }),
  );

/**
 * The picture behind the card and the `mask` over it both take this size. The dark strip for the
 * name ends at -124, inside the lower edge at -135.
 */
export const PLAYER_CARD: [number, number] = [200, 270];
/**
 * Narrow enough that the marks at the top nearly meet: `sprite_type` ends at x -16 and `superStar`
 * begins at 8.
 */
export const SMALL_PLAYER_CARD: [number, number] = [150, 190];
/**
 * `tallCardFace` draws for exactly this size, so a card that uses it needs the same frame. Its
 * figure is taller than the window it is seen through: within the mask it runs from 126.5 down to
 * -218.5, and the mask ends at -135, so the lowest 83.5 are cut off.
 */
export const ROLE_CARD: [number, number] = [230, 340];

/**
 * Returns a component list, not a node like the `button` of the kit. Callers must set it after
 * spreading `options`, or `options.components` would win and drop the `Button`. Nothing removes
 * duplicates, so `options` should carry only additional components.
 */
const button = (options: NodeOptions) => [use('Button'), ...(options.components ?? [])];

/**
 * Makes a new node per call, as each card puts it in a different place. It stays hidden until a
 * screen shows it.
 */
const superStar = (at: Pair): NodeData => slot('superStar', [64, 40], { at, hidden: true });

/** A player known only by quality, stars and position: what a price or a material asks for. */
export const smallPlayerCard = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: SMALL_PLAYER_CARD, ...options, components: button(options) },
    sprite('sprite_quality', 'role/smallBg/sprite_quality_2', { size: SMALL_PLAYER_CARD }),
    sprite('sprite_shape', 'ui/mark/player', { at: [0, 20], size: [110, 110] }),
    slot('sprite_type', [56, 38], { at: [-44, 72] }),
    superStar([40, 72]),
    starGroup('starGroup', { at: [0, -42], star: 26 }),
    label('txt_name', '', { at: [0, -72], size: [138, 32], style: 'light', fontSize: 22 }),
  );

/** A player or coach with half-length portrait, level, stars and name. */
export const playerCard = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: PLAYER_CARD, ...options },
    sprite('sprite_quality', 'role/smallBg/sprite_quality_2', { size: PLAYER_CARD }),
    masked('roleMask', { at: [0, 26], size: [184, 198] }, slot('sprite_role', [190, 190], { at: [0, -2] })),
    sprite('botBg', 'ui/panel/dark', { at: [0, -102], size: [184, 44] }),
    slot('sprite_type', [58, 40], { at: [-66, 110] }),
    superStar([62, 108]),
    starGroup('starGroup', { at: [0, -66], star: 34 }),
    node(
      'lv',
      { at: [56, 74] },
      sprite('bg', 'ui/panel/dark', { size: [70, 30] }),
      label('txt_lv', '', { size: [64, 28], style: 'light', fontSize: 21 }),
    ),
    label('txt_name', '', { at: [0, -102], size: [176, 38], style: 'light', fontSize: 26 }),
    sprite('mask', 'ui/panel/dark', { size: PLAYER_CARD, hidden: true }),
    node(
      'stateNode',
      {},
      sprite('appoint', 'ui/mark/appoint', { size: [116, 60], hidden: true }),
      sprite('hasOn', 'ui/mark/on', { size: [116, 60], hidden: true }),
      sprite('select', 'ui/round/green/check', { size: [88, 88], hidden: true }),
    ),
  );

/** What the tall cards of players and coaches share. */
export const tallCardFace = (quality: number): NodeData[] => [
  sprite('sprite_quality', `role/bg/sprite_quality_${quality}`, { size: ROLE_CARD }),
  masked('roleMask', { at: [0, 18], size: [212, 270] }, slot('sprite_role', [230, 345], { at: [0, -46] })),
  sprite('sprite_nameBg', 'ui/panel/dark', { at: [0, -136], size: [212, 48] }),
  superStar([56, 140]),
  starGroup('starGroup', { at: [0, -94], star: 38 }),
  label('txt_num', '', { at: [102, -60], anchor: [1, 0.5], style: 'gold', fontSize: 26, align: 'right' }),
  label('txt_lv', '', { at: [66, 104], size: [78, 32], style: 'light', fontSize: 24 }),
  label('txt_name', '', { at: [0, -136], size: [200, 40], style: 'light', fontSize: 27 }),
];

/** A tall card with the whole figure, as line-ups, rentals and the squad show players. */
export const roleCard = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: ROLE_CARD, ...options, components: button(options) },
    tallCardFace(2),
    slot('sprite_type', [62, 42], { at: [-78, 142] }),
    node(
      'tagGroup',
      { at: [-66, 96] },
      sprite('on', 'ui/mark/on', { size: [70, 36], hidden: true }),
      sprite('appoint', 'ui/mark/appoint', { at: [0, -40], size: [70, 36], hidden: true }),
    ),
  );

/** A hall-of-fame player; the last five children are for the screens that own them. */
export const fameCard = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: ROLE_CARD, ...options, components: button(options) },
    sprite('sprite_bg', 'ui/card/fame', { size: ROLE_CARD }),
    masked('roleMask', { at: [0, 18], size: [212, 270] }),
    slot('sprite_role', [190, 285], { at: [0, 10] }),
    sprite('sprite_nameBg', 'ui/panel/dark', { at: [0, -136], size: [212, 48] }),
    slot('sprite_type', [62, 42], { at: [-78, 142] }),
    starGroup('starGroup', { at: [0, -92], star: 38, plate: true }),
    label('label_name', '', { at: [0, -136], size: [200, 40], style: 'gold', fontSize: 27 }),
    sprite(
      'linkrole',
      'ui/panel/inset',
      { at: [70, 124], size: [66, 66], hidden: true },
      masked('view', { size: [60, 60] }, slot('sprite_role', [74, 74])),
      sprite('mark', 'ui/mark/link', { at: [-28, -26], size: [32, 32] }),
    ),
    sprite('mask', 'ui/panel/dark', { size: ROLE_CARD, opacity: 160, hidden: true }),
    progressBar('suipian', { at: [0, -92], size: [196, 32], tone: 'yellow', hidden: true }),
    sprite('btn_info', 'ui/round/blue/info', {
      at: [84, -48],
      size: [48, 50],
      hidden: true,
      components: pressable,
    }),
    sprite('redTip', 'ui/dot', { at: [106, 160], size: [32, 32], hidden: true }),
  );

/** A club's badge or a country's flag, with the badge's stars below it. */
export const badge = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: [100, 100], ...options },
    slot('sprite_head', [100, 100]),
    starGroup('starGroup', { at: [0, -44], star: 26, badge: true }),
  );

/** Head and shoulders of an avatar, put together from the pictures of its parts. Each part stands as the puppet wears it. */
export function avatarHead(name: string, side: number, options: NodeOptions = {}): NodeData {
  // The parts are measured on a figure where 105 units fill the side, so a side of 210 doubles all
  // sizes and offsets. A `size` in `options` doesn't rescale them.
  const unit = side / 105;
  // `at` is where the piece's pivot goes, in those units with y upwards. Taking 52 off y lowers
  // the whole figure in the square: the head's [2, 29] becomes [2, -23] at side 105 and [4, -46]
  // at side 210.
  const part = (child: string, piece: Piece, at: [x: number, y: number]): NodeData => {
    // `x` and `y` give the pivot from the frame's top left corner, while an anchor is a fraction
    // counted from the bottom left, hence the `1 -`. A frame of 100 by 80 with its pivot at 25, 20
    // gets the anchor [0.25, 0.75].
    const { width, height, x, y } = frames[piece];
    return slot(child, [width * unit, height * unit], {
      anchor: [x / width, 1 - y / height],
      at: [at[0] * unit, (at[1] - 52) * unit],
    });
  };
  // The order is back to front: one sleeve behind the torso, then head, face and hair, and the
  // other sleeve over them. Head, face and hair hang from the same point and must move together.
  return node(
    name,
    { size: [side, side], ...options },
    part('zuodabi', 'sleeve', [11, 21]),
    part('qugan', 'torso', [0, 0]),
    part('tou', 'head', [2, 29]),
    part('face', 'face', [2, 29]),
    part('hair', 'hair', [2, 29]),
    part('youxiu', 'sleeve', [-11, 21]),
  );
}

/*
 * Builds the team screen: a stage with the player's figure above, and a board with five pages
 * below. The side buttons on the stage choose the page, and apart from settings, service and skin
 * each carries the name of the page it belongs to. All pages start hidden and fill the same board,
 * so TeamView must show one at a time. Within a page, parts are pinned to the board's edges, so
 * they hold their place when its height changes.
 */
import {
  board,
  button,
  type Child,
  fill,
  label,
  leftLabel,
  NAV_BAR,
  node,
  panel,
  pictureButton,
  progressBar,
  redDot,
  richText,
  skeleton,
  slot,
  sprite,
  TOP_BAR,
  table,
  tabRow,
  touchArea,
} from '../../kit';
import { documentLink } from '../../kit/dialogs/agreement';

/**
 * The stage's height. The board's top is pinned at TOP_BAR + STAGE, so it begins right where the
 * stage ends.
 */
const STAGE = 490;
/**
 * The size the pages are drawn for. The heights on the member page come from its 596.
 */
const BOARD: [number, number] = [726, 596];
/**
 * Distance of the side buttons from the middle. A button of 92 then ends at 365, which is 10
 * inside the stage's edge at 375.
 */
const SIDE = 319;

/**
 * The node's name gets btn_ in front, so callers pass the bare word. The text is part of the
 * picture's path and no label is added, so changing it asks for a different picture.
 */
const sideButton = (name: string, icon: string, text: string, at: [number, number]) =>
  touchArea(
    `btn_${name}`,
    { at, size: [92, 92] },
    sprite('selected', 'ui/btn/yellow', { size: [96, 96], hidden: true }),
    sprite('icon', `ui/entry/${icon}/${text}`, { size: [85, 92] }),
    redDot([34, 34]),
  );

/**
 * A swatch for one skin colour: a plain field tinted with the colour, and a hidden tick for the
 * one in use.
 */
const skinColor = (name: string, color: string, x: number) =>
  touchArea(
    name,
    { at: [x, 0], size: [64, 64] },
    sprite('color', 'ui/panel/field', { size: [60, 60], color }),
    sprite('tick', 'ui/tick', { size: [44, 44], hidden: true }),
  );

/**
 * Starts without spine data and hidden, until a pet is set.
 */
const pet = (i: number, at: [number, number]) => skeleton(`pet${i}`, null, { at, scale: 1.2, hidden: true });

/**
 * The order of the children is the order of depth: pet 3 stands behind the player, pets 1 and 2 in
 * front. titleNode is an empty holder. The power plate and petTip nearly share a place, y -216 and
 * -220, so the tip should replace the plate. The list of skin colours opens to the left of its
 * button, ending 6 short of it.
 */
const stage = node(
  'stage',
  { at: [0, 312], size: [750, STAGE], pin: { top: TOP_BAR } },
  sprite('glow', 'ui/glow', { size: [520, 520], opacity: 190 }),
  sprite('ground', 'ui/stick/base', { at: [0, -168], size: [380, 70], mode: 'simple' }),
  pet(3, [205, -130]),
  skeleton('saucer', 'playereffectbundle:spine/feidie/effect_feidie', {
    at: [0, -140],
    scale: 1.5,
    animation: 'idle1',
    hidden: true,
  }),
  skeleton('player', 'playerspine:spine/user_body_avatar/player', { at: [0, -170], scale: 1.5 }),
  pet(1, [-160, -180]),
  pet(2, [150, -184]),
  node('titleNode', { at: [0, 170] }),
  sprite(
    'power',
    'ui/panel/dark',
    { at: [0, -216], size: [250, 48] },
    sprite('icon', 'ui/icon/fire', { at: [-92, 2], size: [42, 42] }),
    label('label_power', '', { at: [18, 0], size: [170, 40], style: 'gold' }),
  ),
  label('petTip', '最多可以携带三只宠物，长按物品查看说明', {
    at: [0, -220],
    style: 'light',
    fontSize: 22,
    hidden: true,
  }),
  touchArea(
    'btn_head',
    { at: [-SIDE + 6, 178], size: [104, 104] },
    sprite('frame', 'texture/bg/sprite_item_bg2', { size: [104, 104] }),
    node('head'),
    sprite('edit', 'ui/round/green/edit', { at: [38, -38], size: [38, 40] }),
    redDot([44, 44]),
  ),
  sideButton('pitch', 'green/stadium', '球场', [-SIDE, 59]),
  sideButton('duifu', 'blue/t-shirt', '队服', [-SIDE, -36]),
  sideButton('title', 'purple/military-medal', '称号', [-SIDE, -131]),
  sideButton('setting', 'gray/gear', '设置', [SIDE, 178]),
  sideButton('service', 'blue/headphone', '客服', [SIDE - 96, 178]),
  node(
    'skin',
    { at: [SIDE, 59], hidden: true },
    sprite(
      'list',
      'ui/panel/dark',
      { at: [-130, 6], size: [156, 80], hidden: true },
      skinColor('skin_fleshcolor', '#ffd9b0', -36),
      skinColor('skin_black', '#9c6644', 36),
    ),
    sideButton('skin', 'orange/artist-palette', '肤色', [0, 0]),
  ),
  sideButton('appearance', 'pink/billed-cap', '形象', [SIDE, -36]),
  sideButton('member', 'red/soccer-ball', '球队', [SIDE, -131]),
  sprite(
    'avatarDetali',
    'ui/panel/note',
    { at: [0, -150], size: [440, 110], hidden: true },
    label('txt', '', { size: [400, 86], style: 'light' }),
  ),
);

/**
 * Every page covers the whole board and starts hidden.
 */
const page = (name: string, ...children: Child[]) => node(name, { size: BOARD, pin: fill, hidden: true }, ...children);

/** So far below the board's upper edge. */
const down = (x: number, top: number) => ({ at: [x, 0] as [number, number], pin: { top } });

/**
 * The pins add up to the board's 596: the paper has 274 above and 50 below, which leaves its 272.
 * The table keeps 7 inside it at both ends. Position tabs are named toggle1 to toggle5, counted
 * from 1. The links in userInfo are 44 high and pinned 6 from the bottom, so they end just where
 * the paper begins.
 */
const member = page(
  'member',
  slot('sprite_match', [112, 112], down(-280, 26)),
  leftLabel('label_name', '', { ...down(-212, 32), size: [290, 48], style: 'strong', fontSize: 36 }),
  pictureButton('btn_rename', 'ui/round/green/edit', { ...down(108, 32), size: [48, 50] }),
  leftLabel('label_idName', '编号', { ...down(-212, 92), size: [60, 34], style: 'hint', fontSize: 24 }),
  leftLabel('label_id', '', { ...down(-150, 92), size: [170, 34] }),
  button('btn_copy', '复制', { ...down(82, 86), size: [100, 50], tone: 'blue' }),
  label('label_lv', '', { ...down(-280, 148), size: [112, 40], style: 'strong' }),
  progressBar('exp', { ...down(-40, 150), size: [346, 36] }),
  button('btn_upgrade', '', { ...down(242, 60), size: [190, 76], tone: 'yellow' }, redDot([84, 30])),
  node(
    'cost',
    { ...down(242, 144), size: [150, 48] },
    slot('sprite_res', [48, 48], { at: [-34, 0] }),
    richText('rich_cost', '', { at: [22, 0], fontSize: 28 }),
  ),
  tabRow(
    'toggles',
    ['门将', '后卫', '后腰', '前腰', '前锋'].map((text, i) => [`toggle${i + 1}`, text]),
    { tab: [128, 60], pin: { top: 206 } },
  ),
  sprite('sprite_paper', 'ui/panel/inset', { size: [680, 272], pin: { top: 274, bottom: 50 } }),
  table('players', {
    size: [660, 258],
    pin: { top: 281, bottom: 57 },
    perLine: 3,
    cell: [200, 270],
    gap: [12, 12],
    empty: '这个位置还没有球员',
  }),
  leftLabel('label_location', '', { at: [-330, 0], size: [280, 34], style: 'hint', pin: { bottom: 12 } }),
  node(
    'userInfo',
    { at: [160, 0], size: [340, 44], pin: { bottom: 6 }, hidden: true },
    documentLink('btn_user', '《用户协议》', { at: [-85, 0] }),
    documentLink('btn_private', '《隐私政策》', { at: [85, 0] }),
  ),
);

/**
 * Keys are the button names and values their texts. Object.entries keeps this order, so it is also
 * the order of the tabs.
 */
const PARTS = {
  btnHair: '发型',
  btnFace: '表情',
  btnCloth: '上衣',
  btnPants: '下装',
  btnCar: '坐骑',
  btnPet: '宠物',
  btnSuit: '套装',
};

/**
 * Seven tabs of 94 with six gaps of 3 take 676, so an eighth would not fit the board's 726. Cards
 * stand four to a line: 4 * 120 + 3 * 38 = 594 of 670.
 */
const appearance = page(
  'appearance',
  tabRow('tabs', Object.entries(PARTS), { tab: [94, 66], gap: 3, pin: { top: 26 } }),
  sprite('sprite_paper', 'ui/panel/inset', { size: [680, 590], pin: { top: 102, bottom: 26 } }),
  table('cardList', {
    size: [670, 570],
    pin: { top: 112, bottom: 36 },
    cell: [120, 120],
    perLine: 4,
    gap: [38, 40],
    margin: { top: 18, bottom: 30 },
  }),
);

/**
 * The heading at the upper left of a page, level with the ownedOnly switch at the right.
 */
const heading = (text: string) =>
  leftLabel('label_head', text, { ...down(-326, 30), size: [420, 44], style: 'strong' });

/**
 * A function, so that each page gets its own switch. The tick lies over the box and starts hidden,
 * which means the filter begins turned off.
 */
const ownedOnly = () =>
  touchArea(
    'btnSign',
    { ...down(240, 28), size: [200, 48] },
    sprite('box', 'ui/box', { at: [-74, 0], size: [42, 42] }),
    sprite('on', 'ui/tick', { at: [-74, 0], size: [40, 40], hidden: true }),
    leftLabel('txt', '只看已拥有', { at: [-46, 0], fontSize: 25 }),
  );

/**
 * The table sits 8 inside the paper at top and bottom, whatever bottom is. Pages with an intro
 * pass 128 to leave room for it, and the pitch page passes 26. Lines must fit 670: two cells of
 * 320 with a gap of 12 take 652, and three of 208 with two gaps take 648.
 */
const shelf = (cell: [number, number], perLine: number, bottom: number) => [
  sprite('sprite_paper', 'ui/panel/inset', { size: [680, 500], pin: { top: 86, bottom } }),
  table('tbview', {
    size: [670, 480],
    pin: { top: 94, bottom: bottom + 8 },
    cell,
    perLine,
    gap: [12, 14],
    margin: { top: 8, bottom: 8 },
    empty: '还没有获得',
  }),
];

/**
 * Effect and description of the chosen look, below the shelf. The mark picks the stamp's picture,
 * worn for titles and owned for clothes. The stamp ends 118 above the board's lower edge, clear of
 * the shelf at 128.
 */
const intro = (mark: string) => [
  leftLabel('label_effect', '', { at: [-326, 0], size: [440, 40], style: 'good', fontSize: 28, pin: { bottom: 72 } }),
  leftLabel('label_intro', '', { at: [-326, 0], size: [440, 36], style: 'bad', fontSize: 24, pin: { bottom: 34 } }),
  sprite('has', `ui/stamp/green/${mark}`, {
    at: [244, 0],
    size: [160, 88],
    angle: 6,
    pin: { bottom: 30 },
    hidden: true,
  }),
];

/**
 * On the title page, btnUse stands where the stamp does, at x 244. Both start hidden, so the view
 * can show one or the other for the chosen title.
 */
export default panel(
  'prefab_team',
  { view: 'TeamView', title: '球队信息', background: 'locker' },
  stage,
  board(
    'board',
    { top: TOP_BAR + STAGE, bottom: NAV_BAR + 8 },
    member,
    appearance,
    page(
      'title',
      heading('我的称号'),
      ownedOnly(),
      shelf([320, 124], 2, 128),
      intro('佩戴中'),
      button('btnUse', '佩戴', { at: [244, 0], size: [180, 76], pin: { bottom: 36 }, hidden: true }),
    ),
    page('duifu', heading('主客场队服'), ownedOnly(), shelf([208, 220], 3, 128), intro('已拥有')),
    page('pitch', heading('选择你的主场'), shelf([320, 182], 2, 26)),
  ),
);

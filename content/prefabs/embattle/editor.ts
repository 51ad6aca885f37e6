/*
 * Lays out the line-up screen: a pitch, an empty middle layer for code to fill, and an upper and a
 * lower bar pinned to the screen's edges. Helpers build the parts that repeat, and the bars put
 * them together. Several groups in the lower bar share one spot and start hidden, because the same
 * screen serves different situations and code decides which group shows. The two pop-up sheets are
 * children of the lower bar too, so their coordinates count from its middle and their size has to
 * reach up over the whole screen.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import {
  backButton,
  button,
  type Child,
  edge,
  label,
  leftLabel,
  node,
  overlay,
  type Pair,
  pictureButton,
  pressable,
  redDot,
  richText,
  script,
  slot,
  sprite,
  TOP_BAR,
  touchArea,
  use,
} from '../../kit';
import { earnedStars } from '../../kit/squad/coach';

/**
 * Places in the lower bar count from its middle, so its upper edge is at 118 and its lower at
 * -118. The bar's picture runs from 116 down to -236, well past the lower edge.
 */
const BOT_HEIGHT = 236;
/** Beside the user's goalkeeper, from the middle of the lower bar. */
const KEEPER_ROW = 164;
/**
 * One spot for the line-up button, the teammates' readiness and the count of changes. The last two
 * start hidden; showing two at once would stack them.
 */
const CORNER: Pair = [254, KEEPER_ROW];

/**
 * Places n = 1, 2, 3 at x -74, 0 and 74. At 68 wide they leave gaps of 6 and together fill the
 * row's 216. The background's 120 shrinks by 0.57 to about 68, the size of the node. Each starts
 * hidden, so a team with fewer coaches needs no extra work.
 */
const coach = (n: number): NodeData =>
  node(
    `coach${n}`,
    { at: [(n - 2) * 74, 0], size: [68, 68], hidden: true },
    slot('sprite_bg', [120, 120], { scale: 0.57 }),
    slot('sprite_head', [58, 58], { at: [0, 1] }),
    slot('sprite_tag', [40, 24], { at: [20, 28] }),
    label('label_lv', '', { at: [0, -19], size: [62, 20], style: 'light', fontSize: 17 }),
    earnedStars('stars', 'star', 15, { at: [0, -34] }),
  );

/**
 * Used in both bars, so the names coach and coach1 to coach3 occur twice on the screen. A lookup
 * has to start from the upper or the lower bar.
 */
const coaches = (at: Pair) => node('coach', { at, size: [216, 68] }, [1, 2, 3].map(coach));

/**
 * Builds the row with badge, name and info line for either team; further children are added last.
 * The info text starts at -216 and is 304 wide, ending at 88, exactly where the arrow's picture
 * begins. A longer line would run under the arrow.
 */
const side = (name: string, at: Pair, info: string, hidden: boolean, ...children: Child[]) =>
  node(
    name,
    { at, size: [600, 84], hidden },
    // A country's flag comes a third larger than a club's badge.
    node('badge', { at: [-266, 0], size: [100, 100], scale: 0.62 }),
    leftLabel('label_name', '', { at: [-216, 18], size: [300, 36], style: 'light', fontSize: 28 }),
    leftLabel('label_info', info, { at: [-216, -18], size: [304, 30], style: 'gold', fontSize: 26, outlineWidth: 3 }),
    slot('sprite_arrow', [32, 35], { at: [104, -16], hidden: true }),
    ...children,
  );

/**
 * The title starts at -264 and the hidden opponent row at -266, so the two cover the same stretch
 * and only one should show. Coaches and the clock hang below the bar at -112, right and left of
 * the middle.
 */
const top = edge(
  'top',
  'top',
  { size: [750, TOP_BAR] },
  sprite('sprite_bar', 'ui/top/night', { size: [750, TOP_BAR] }),
  leftLabel('label_title', '阵容', { at: [-264, 10], size: [264, 60], style: 'title' }),
  side('enemy_info', [34, 8], '', true),
  backButton([-320, 8]),
  coaches([244, -112]),
  sprite(
    'time',
    'ui/panel/dark',
    { at: [-270, -112], size: [150, 60], hidden: true },
    sprite('icon', 'ui/icon/stopwatch', { at: [-42, 0], size: [46, 46] }),
    label('label_time', '', { at: [26, 0], size: [84, 46], style: 'gold', fontSize: 36 }),
  ),
);

/**
 * The picture spans -22 to 50 and the caption below it -51 to -21, so both stay inside a menu
 * button 116 high.
 */
const menuIcon = (name: string, icon: string) => sprite(name, `ui/icon/${icon}`, { at: [0, 14], size: [72, 72] });
const menuText = (text: string) => label('txt', text, { at: [0, -36], size: [112, 30], style: 'light', fontSize: 23 });

/**
 * Makes the node itself pressable, since its face is made up of the children passed in.
 */
const menuButton = (name: string, x: number, ...children: Child[]) =>
  node(name, { at: [x, 0], size: [112, 116], components: pressable }, ...children);

/**
 * The lock is not hidden here, so it shows until code switches it off for a feature that is open.
 */
const lockable = (name: string, x: number, icon: string, text: string) =>
  menuButton(
    name,
    x,
    menuIcon('sprite_icon', icon),
    menuText(text),
    sprite('sprite_lock', 'ui/mark/lock', { at: [28, 2], size: [40, 40] }),
    redDot([38, 44], 'tip'),
  );

/**
 * No position is given, so all such buttons lie at the middle of the menu. Each starts hidden and
 * code shows the one that fits. At 226 wide they end at 113, and the neighbours begin at 128.
 */
const mainButton = (name: string, text: string, icon: string, tone: 'yellow' | 'green') =>
  button(
    name,
    text,
    { size: [226, 100], tone, hidden: true, text: { at: [34, 5], size: [118, 56], fontSize: 38 } },
    sprite('sprite_icon', icon, { at: [-62, 6], size: [66, 66] }),
  );

/**
 * Order matters: the first entry is the one visible at the start. Each row holds node name, icon
 * and caption.
 */
const VIEWS = [
  ['sprite_health', 'red-heart', '体力'],
  ['sprite_skill', 'high-voltage', '技能'],
  ['sprite_property', 'bar-chart', '属性'],
  ['sprite_role', 'identification-card', '球员'],
  ['sprite_skillVideo', 'film-projector', '录像'],
] as const;

/**
 * Side buttons stand 120 apart and are 112 wide, the outermost ending at 360 of the screen's 375.
 * The second holds all five views on top of one another, so switching the view means hiding one
 * child and showing another, not changing a picture.
 */
const menu = node(
  'menu',
  { at: [0, -52], size: [750, 120] },
  lockable('btn_formation', -304, 'clipboard', '阵型'),
  menuButton(
    'btn_propertyGroup',
    -184,
    VIEWS.map(([name, icon, text], i) =>
      node(
        name,
        { hidden: i > 0 },
        menuIcon('icon', icon),
        sprite('swap', 'ui/round/blue/refresh', { at: [32, 0], size: [34, 35] }),
        menuText(text),
      ),
    ),
  ),
  mainButton('btn_start', '开始', 'embattle:sprite_embattle_menu_start', 'yellow'),
  mainButton('btn_save', '保存', 'ui/icon/floppy-disk', 'green'),
  mainButton('btn_next', '下半场', 'embattle:sprite_embattle_menu_start', 'yellow'),
  lockable('btn_coachGroup', 184, 'man-teacher', '教练组'),
  lockable('btn_auto', 304, 'robot', '托管'),
);

/**
 * The halves stand at -62 and 62 and are 132 wide, so they overlap by 8 and together span the 256
 * of their parent. That parent is the touch area; the halves have no press component of their own.
 */
const half = (name: string, x: number, text: string) =>
  node(
    name,
    { at: [x, 0], size: [132, 64] },
    sprite('sprite_btn', 'embattle:sprite_btn_show', { size: [132, 64] }),
    label('txt', text, { at: [0, 3], style: 'light', fontSize: 26 }),
  );

/**
 * Holds both states of one teammate: the text gets a suffix, so 前场队友 reads 前场队友布阵中, and the ready
 * mark lies over the same plate. Showing the mark calls for hiding the first label.
 */
const readiness = (name: string, text: string) =>
  node(
    name,
    { size: [210, 64] },
    sprite('sprite_bg', 'embattle:team/sprite_formation', { size: [210, 64] }),
    label('label_formation', `${text}布阵中`, { at: [0, 3], size: [186, 36], style: 'light', fontSize: 24 }),
    node(
      'sprite_ready',
      { hidden: true },
      sprite('icon', 'ui/tick', { at: [-76, 4], size: [38, 38] }),
      label('txt', '队友已准备', { at: [18, 3], size: [144, 36], style: 'light', fontSize: 24 }),
    ),
  );

/** Dims the highest screen from the lower bar, and takes its taps. */
const cover = { at: [0, 700] as Pair, size: [750, 1900] as Pair };
/**
 * Centred at 700 and 1900 high, it reaches from -250 to 1650 and so covers the lower bar, whose
 * edges are at -118 and 118, as well as the screen above.
 */
const shade = (name: string) => sprite(name, 'ui/white', { ...cover, color: '#0b1a12', alpha: 150 });

/**
 * The box stays and the tick lies exactly on it, so choosing only toggles the tick. The button is
 * a child of the named node and reports under the same name in each choice.
 */
const choice = (name: string, at: Pair, text: string) =>
  node(
    name,
    { at },
    pictureButton(
      'btn_choose',
      'ui/panel/row',
      { size: [230, 76] },
      sprite('box', 'ui/box', { at: [-78, 2], size: [44, 44] }),
      sprite('sprite_choose', 'ui/tick', { at: [-78, 2], size: [44, 44], hidden: true }),
      label('txt', text, { at: [26, 2], size: [150, 40], style: 'strong', fontSize: 27 }),
    ),
  );

/**
 * Places ribbon and title from the window's upper edge: y 300 and height 340 put that edge at 470,
 * the ribbon at 466 and the title at 474.
 */
const sheet = (title: string, y: number, height: number) => [
  sprite('sprite_window', 'ui/window/blue', { at: [0, y], size: [690, height] }),
  sprite('sprite_title', 'ui/ribbon/blue', { at: [0, y + height / 2 - 4], size: [420, 88] }),
  label('label_title', title, { at: [0, y + height / 2 + 4], style: 'title', fontSize: 36 }),
];

/**
 * The anchor 0.13 puts about 247 of the 1900 below the origin, which nearly matches the shade
 * while the children keep counting from the bar's middle. Moving the node instead would shift them
 * all. The first number of each row goes into the names, as in choose_line4_1, and the second is
 * its height.
 */
const auto = touchArea(
  'auto',
  { size: cover.size, anchor: [0.5, 0.13], hidden: true },
  shade('sprite_shade'),
  sheet('托管战术', 300, 340),
  (
    [
      [4, 350, '前锋', '射左侧', '射右侧'],
      [0, 256, '门将', '扑左侧', '扑右侧'],
    ] as const
  ).map(([line, y, who, first, second]) => [
    label(`label_line${line}`, who, { at: [-262, y], style: 'strong' }),
    choice(`choose_line${line}_1`, [-76, y], first),
    choice(`choose_line${line}_2`, [176, y], second),
  ]),
  label('label_hint', '自动比赛时，球员按这里的选择行动', { at: [0, 184], style: 'hint' }),
);

/**
 * Rows go down by 84, from 538 to 286. The icons count the other way: status1 shows picture 4 and
 * status4 picture 1. The touch area comes last and covers everything, so a tap anywhere reaches it
 * and not a row.
 */
const statusWindow = node(
  'statusWindow',
  { hidden: true },
  shade('sprite_shade'),
  sheet('球员状态', 420, 440),
  [1, 2, 3, 4].map(n =>
    sprite(
      `status${n}`,
      'ui/panel/row',
      { at: [0, 622 - n * 84], size: [610, 76] },
      sprite('icon', `texture/memberstatus/sprite_status${5 - n}`, { at: [-252, 2], size: [60, 60] }),
      richText('rich_status', '', { at: [-204, 2], anchor: [0, 0.5], size: [490, 40], align: 'left' }),
    ),
  ),
  touchArea('button', cover),
);

/**
 * The label for changes is a child of the user's row at [-56, 62], so that offset is taken back:
 * [310, 102] in the row is the corner [254, 164] in the bar. The two sheets come last to lie over
 * all other parts of the bar.
 */
const bot = edge(
  'bot',
  'bottom',
  { size: [750, BOT_HEIGHT] },
  sprite('sprite_bar', 'ui/panel/night', { at: [0, -60], size: [790, 352] }),
  coaches([-244, KEEPER_ROW]),
  side(
    'user_info',
    [-56, 62],
    '拖动球员换位，点击球员换人',
    false,
    label('label_change_times', '', {
      at: [CORNER[0] + 56, CORNER[1] - 62],
      size: [185, 60],
      style: 'gold',
      fontSize: 27,
      hidden: true,
    }),
  ),
  menu,
  button('btn_AllOn', '一键上阵', { at: CORNER, size: [190, 68], tone: 'orange' }, redDot([86, 26], 'tip')),
  node('team', { at: CORNER, hidden: true }, readiness('front', '前场队友'), readiness('back', '后场队友')),
  touchArea(
    'changeHalf',
    { at: [230, 62], size: [256, 64], hidden: true },
    half('btn_first', -62, '上半场'),
    half('btn_second', 62, '下半场'),
  ),
  node('status', { at: [266, 62], hidden: true }, button('btn_detail', '球员状态', { size: [166, 62], tone: 'blue' })),
  auto,
  statusWindow,
);

/**
 * The first entry only carries the script; the visible screen is the second. There the order sets
 * the layers: pitch, middle, then both bars. For the hand, the picture is shifted from its root,
 * so the point to place is the root's origin.
 */
export const prefabs = {
  embattle: node('embattle', { components: [script('Embattle')] }),
  prefab_embattle: overlay(
    'prefab_embattle',
    {},
    sprite('bg', 'embattle:sprite_pitch', { size: [750, 1670], components: [use('InputBlocker')] }),
    node('mid', { size: [750, 1000] }),
    top,
    bot,
  ),
  prefab_embattle_hand: node(
    'prefab_embattle_hand',
    { hidden: true },
    sprite('sprite_hand', 'guide/hand', { at: [54, -41] }),
  ),
};

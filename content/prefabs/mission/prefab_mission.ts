/*
 * Lays out the campaign screen: two chapter pages with their stages, paging controls, the task
 * bar, the star collection, a list for repairing stars and the rule window. The default export
 * decides the layering by order, from the chapter picture up to the rule window, which comes last
 * so that it covers the rest. Much of it starts hidden, since it depends on progress that
 * `MissionView` has to supply. Full-screen covers keep touches from what lies below while the
 * repair list or the rules are open.
 */
import {
  area,
  button,
  fill,
  iconButton,
  label,
  leftLabel,
  node,
  pageDots,
  pictureButton,
  pressable,
  redDot,
  richText,
  SCREEN,
  script,
  slot,
  sprite,
  table,
  touchArea,
  use,
  windowFrame,
} from '../../kit';
import { campaignTitle, pinnedBack, REPAIR_ROW, stageStars } from '../../kit/competitions/stage';
import { PAGE, STAGE_PLACES } from '../../paint/campaign/places';

/**
 * The highlight is derived from this size: 16 more each way makes 396 by 92, so 8 shows on every
 * side.
 */
const TASK_BAR: [number, number] = [380, 76];
/**
 * Keeps the repair button, its table and the arrow on one vertical line. They have different
 * parents, but `repairStar` is centred on the screen like the root, so the same number works in
 * both.
 */
const LIST_X = -286.34;

/**
 * Called through `map`, so `at` is a place and `i` its index from 0, while names and pictures
 * count from 1: index 0 becomes `mission1`. Every third stage gets a larger shirt, for instance
 * index 2, which is `mission3`. The shirt is anchored at its bottom edge, so the larger one grows
 * upwards and both sizes stand at the same height. `label_finish` and the stars nearly share a
 * place, and the label starts hidden.
 */
const stage = (at: [number, number], i: number) =>
  node(
    `mission${i + 1}`,
    { at, size: [160, 180], components: pressable },
    sprite('sprite_index', `mission:textures/sprite_index_${i + 1}`, { at: [0, -26], size: [160, 80] }),
    slot('sprite_cloth', i % 3 === 2 ? [124, 124] : [104, 104], { at: [0, -34], anchor: [0.5, 0] }),
    stageStars(42, { at: [0, -72] }),
    sprite(
      'tip',
      'ui/tag/red',
      { at: [0, 22], size: [140, 40], hidden: true },
      label('label_tip', '', { size: [126, 34], style: 'light', fontSize: 23 }),
    ),
    label('label_finish', '', { at: [0, -74], style: 'gold', fontSize: 26, hidden: true }),
  );

/**
 * Builds two pages with identical contents, so either can show a chapter. The road and the stage
 * places both rely on `PAGE`; stretching the picture alone would move the road away from its
 * stages.
 */
const page = (name: string) =>
  node(
    name,
    { at: [0, -30], size: PAGE, hidden: true },
    sprite('road', 'mission:textures/sprite_road', { size: PAGE }),
    STAGE_PLACES.map(stage),
  );

/**
 * The highlight comes first and lies behind the bar, so only its rim is seen. `finish` is outside
 * the touch area and drawn over the text, which it partly covers when the task is done. There are
 * two labels named `txt`, one under `btn_task` and one under `finish`.
 */
const taskBar = node(
  'task',
  { at: [0, 505], size: TASK_BAR },
  sprite('sprite_light', 'ui/select', { size: [TASK_BAR[0] + 16, TASK_BAR[1] + 16], hidden: true }),
  touchArea(
    'btn_task',
    { size: TASK_BAR },
    sprite('sprite_bg', 'ui/panel/card', { size: TASK_BAR }),
    sprite('icon', 'ui/icon/clipboard', { at: [-148, 3], size: [52, 52] }),
    leftLabel('txt', '', { at: [-114, 2], size: [286, 38], style: 'strong', fontSize: 26 }),
  ),
  sprite(
    'finish',
    'ui/tag/green',
    { at: [24, 2], size: [200, 44], hidden: true },
    label('txt', '任务完成', { style: 'light' }),
  ),
);

/**
 * The bus and the airplane share one spot with only the bus visible, so the vehicle can be changed
 * by switching the two. The button as a whole starts hidden, as does its `tip`, which holds a
 * number and not just a dot.
 */
const collect = node(
  'btn_collect',
  { at: [284, 478], size: [150, 150], hidden: true, components: pressable },
  node(
    'bg',
    { at: [0, 16] },
    sprite('glow', 'ui/glow', { size: [170, 170] }),
    sprite('bg1', 'ui/icon/bus', { size: [110, 110] }),
    sprite('bg2', 'ui/icon/small-airplane', { size: [110, 110], hidden: true }),
  ),
  sprite(
    'progress',
    'ui/panel/dark',
    { at: [0, -46], size: [140, 36] },
    node(
      'content',
      {},
      sprite('star', 'texture/card/sprite_card_star_light', { at: [-56, 1], size: [40, 40] }),
      label('txt', '', { at: [14, 0], size: [100, 32], style: 'light', fontSize: 23 }),
    ),
  ),
  richText('txtSp', '', { at: [0, -80], align: 'center', fontSize: 21, color: '#ffffff' }),
  sprite(
    'tip',
    'ui/tag/red',
    { at: [54, 56], size: [44, 34], hidden: true },
    label('txtNum', '', { size: [38, 30], style: 'light', fontSize: 22 }),
  ),
);

/**
 * A sheet over the whole screen that is itself a button without a press effect, so taps land on it
 * and not on the stages. With alpha 0 it is there but unseen; with 170 it also darkens the screen.
 */
const cover = (name: string, alpha: number) =>
  area(name, '#0b1a12', { size: SCREEN, pin: fill, alpha, components: [use('Button', { press: 'none' })] });

/**
 * The button stays outside the hidden `repairStar`, so it can be seen while the list is closed.
 * The list's background belongs to the button, though, and hangs down from its top edge, from y =
 * 476 to 76, behind a table that spans 472 to 108. Both hidden parts therefore have to be shown
 * and hidden together. Once open, the unseen cover lies over the button as well.
 */
const repairList = [
  button(
    'btn_repairStar',
    '补星',
    { at: [LIST_X, 506], size: [132, 64], tone: 'blue', hidden: true },
    sprite('sprite_window_bg', 'ui/panel/card', { at: [0, -30], anchor: [0.5, 1], size: [129, 400], hidden: true }),
  ),
  node(
    'repairStar',
    { size: SCREEN, pin: fill, hidden: true },
    cover('sprite_mask', 0),
    table('tableview', { at: [LIST_X, 290], size: [125.1, 364], cell: REPAIR_ROW }),
    sprite('sprite_arrow', 'ui/round/blue/down', { at: [LIST_X, 86], size: [36, 38] }),
  ),
];

/**
 * The texts are siblings of the window, not its children, and match it only because it stays at
 * the centre; moving the window means moving them. The frame has no close button, so `sprite_btn`
 * is the one offered for leaving. The 3 players are written into the text of `rich_tip2`, whereas
 * `rich_star` and `rich_tip3` start empty.
 */
const rule = node(
  'rule',
  { size: SCREEN, pin: fill, hidden: true },
  cover('mask', 170),
  windowFrame('window', {
    size: [640, 640],
    title: '集星招募',
    tone: 'orange',
    close: false,
    header: ['bus', 'star', 'small-airplane'],
    slogan: '星星换球员',
  }),
  richText('rich_star', '', { at: [0, 52], align: 'center', fontSize: 34 }),
  richText('rich_tip2', '在征程中赢得星星。集满一份，球队大巴就会送来3名新球员。', {
    at: [0, -26],
    size: [520, 76],
    lineHeight: 38,
  }),
  richText('rich_tip3', '', { at: [0, -120], size: [520, 76], lineHeight: 38 }),
  button('sprite_btn', '知道了', { at: [0, -236] }),
);

/** `swipe` lies over the stages and lets taps through to them. */
export default node(
  'prefab_mission',
  { size: SCREEN, pin: fill, components: [script('MissionView')] },
  sprite('bg', 'mission:textures/sprite_chapter_1', { size: [750, 1670], components: [use('InputBlocker')] }),
  page('MissionVice'),
  page('Mission'),
  node('swipe', { size: SCREEN, pin: fill }),
  pictureButton('btnLast', 'ui/round/yellow/left', { at: [-332, 64], size: [68, 71] }),
  pictureButton('btnNext', 'ui/round/yellow/right', { at: [332, 64], size: [68, 71] }),
  pageDots('spot', 6, { at: [0, -505] }),
  label('tip', '左右滑动，切换章节', { at: [0, -462], style: 'light', hidden: true }),
  sprite('hand', 'guide/hand', { at: [170, -460], size: [96, 96], hidden: true }),
  node(
    'btn_leagueopen',
    { at: [-300, -462], size: [120, 130], hidden: true, components: pressable },
    sprite('icon', 'ui/icon/trophy', { at: [0, 22], size: [84, 84] }),
    label('txt', '开启联赛', { at: [0, -26], style: 'light', fontSize: 23 }),
    richText('txt_num', '', { at: [0, -55], align: 'center', fontSize: 28, color: '#ffffff' }),
    redDot([42, 52], 'sprtie_tip'),
  ),
  iconButton('btn_drop', 'ui/icon/scroll', '招募', { at: [291, -290], hidden: true }),
  taskBar,
  collect,
  repairList,
  campaignTitle(),
  pinnedBack(),
  rule,
);

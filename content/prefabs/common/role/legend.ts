/*
 * Describes the window in which a legend jersey is crowned, refined and empowered, with the panels
 * for each stage. The window prefab brings the jersey card, the tabs and an empty `content` node,
 * while questions, tasks, refining and empowering are separate prefabs without a window frame of
 * their own. Refining and empowering both start with the same attribute grid at y 214, so a change
 * to the grid shows in both. The small builders take a position or number and return a finished
 * node. Pieces for later stages, such as the tabs and the crowning button, start hidden.
 */
import { LEGEND_ATTRS } from '../../../../src/names/squad/legend';
import { attrNames } from '../../../catalogue/squad/attributes';
import {
  button,
  type Child,
  dialog,
  helpButton,
  label,
  leftLabel,
  listRow,
  node,
  pictureButton,
  pressable,
  progressBar,
  redDot,
  richText,
  row,
  skeleton,
  slot,
  sprite,
  table,
  tabRow,
} from '../../../kit';
import { sparkles, turningGlow } from '../../../kit/dialogs/celebration';
import { attrIcon } from '../../../kit/squad/coach';
import { jerseyCard } from '../../../kit/squad/jersey';

/**
 * Prefix of the computed keys below. The legend popups declare the same string for themselves, so
 * moving the folder means changing both places.
 */
const FOLDER = 'role/clothchuanqi';
/**
 * Used for the table cell and the task row's root alike. With the gap of 12 a row takes 130, so
 * the table's height of 480 shows three whole rows and part of a fourth.
 */
const TASK: [number, number] = [620, 118];

/** The eight attributes in two lines, named by their places. */
const attrGrid = (y: number, ...more: Child[]) =>
  sprite(
    'xiangqin',
    'ui/panel/card',
    { at: [0, y], size: [620, 140] },
    LEGEND_ATTRS.map((key, k) =>
      node(
        `${k + 1}`,
        { at: [(k % 4) * 148 - 222, k < 4 ? 32 : -28] },
        attrIcon(key, [-50, 0], 44),
        leftLabel('txt', attrNames[key], { at: [-22, 15], style: 'hint', fontSize: 19 }),
        richText('rich_num', '', { at: [-22, -10], anchor: [0, 0.5], fontSize: 22 }),
        ...more,
      ),
    ),
  );

/**
 * Counts from 1, with 2 in the middle: k 1, 2 and 3 give x -208, 0 and 208. Cells 200 wide leave
 * gaps of 8 and fill 616 of the parent's 620. It is handed straight to `map`, which also passes
 * the index, so a second parameter added here would silently receive that index. The text and the
 * button in `labellock` share one centre, as two states of the same line.
 */
const branchCell = (k: number) =>
  sprite(
    `qiuyi${k}`,
    'ui/panel/card',
    { at: [(k - 2) * 208, 0], size: [200, 214], components: pressable },
    slot('sprite_cloth', [116, 116], { at: [0, 40] }),
    sprite('lock', 'ui/mark/lock', { at: [58, 66], size: [48, 48] }),
    label('label_name', '', { at: [0, -30], size: [180, 30], style: 'strong', fontSize: 24 }),
    node(
      'labellock',
      { at: [0, -70] },
      label('txt', '', { fontSize: 23 }),
      button('btn_change', '切换', { size: [120, 50], tone: 'blue' }),
    ),
  );

/**
 * The sign of `x` also picks the colour: -156 gives green, 156 yellow, and 0 would be yellow too.
 * At 290 wide the pair leaves a gap of 22. The caption is pushed left to -56 to make room for the
 * cost icon and its number on the right.
 */
const refineButton = (name: string, text: string, x: number) =>
  button(
    name,
    text,
    {
      at: [x, 0],
      size: [290, 78],
      tone: x < 0 ? 'green' : 'yellow',
      text: { at: [-56, 4], size: [140, 44], fontSize: 28 },
    },
    slot('sprite_res', [44, 44], { at: [44, 4] }),
    leftLabel('label_num', '', { at: [68, 4], style: 'light' }),
    redDot([132, 30]),
  );

/**
 * One of the two bonuses won by empowering. Placed at -152 and 152, the boxes span 594 and leave
 * 14 between them, which covers nearly the same area as the 600 wide `mid` row; the pair and `mid`
 * are therefore alternatives for one place.
 */
const resultBox = (name: string, x: number) =>
  listRow(
    name,
    { at: [x, 0], size: [290, 160], tone: 'yellow' },
    slot('icon', [92, 92], { at: [-74, 0] }),
    label('label_name', '', { at: [54, 26], style: 'strong' }),
    richText('rich_num', '', { at: [54, -22], align: 'center', fontSize: 40 }),
  );

/**
 * The attribute grid wraps after four: k 5 lands at x -74, y -28. A ninth attribute would fall on
 * the fifth, as the row does not move further down. `active: false` must follow the spread of
 * `helpButton`, or a value from the spread could win. Answers sit at 240 - 84 * k, so k 1 to 4
 * give 156, 72, -12 and -96, below the question at 240. `label_end` lies across the refine buttons
 * and starts hidden, so it must not be shown together with them.
 */
export const prefabs = {
  [`${FOLDER}/prefab_clothchaunqiDetail`]: dialog(
    'prefab_clothchaunqiDetail',
    { size: [700, 1170], at: [0, -20], title: '传奇球衣', tone: 'purple', view: 'ClothChuanQiDetail' },
    jerseyCard('top', { at: [0, 364], size: [640, 334] }),
    sprite(
      'chuanqi',
      'ui/panel/inset',
      { at: [0, -186], size: [648, 740] },
      sprite(
        'title',
        'ui/tag/purple',
        { at: [0, 332], size: [290, 52] },
        label('label_title', '', { at: [0, 2], size: [260, 40], style: 'light', fontSize: 29 }),
      ),
      node(
        'kanbanniang',
        { at: [0, 60], hidden: true },
        turningGlow([0, 0], 440),
        sparkles([0, 0], 190),
        sprite('crown', 'ui/bigIcon/crown', { at: [0, 10], size: [240, 240] }),
        label('txt', '每一件传奇球衣，都有一段属于它的故事', { at: [0, -220], style: 'strong', fontSize: 28 }),
      ),
      button(
        'btn_all',
        '',
        { at: [0, -280], size: [300, 90], tone: 'yellow', hidden: true },
        sprite('redTip', 'ui/dot', { at: [136, 36], size: [32, 32] }),
      ),
      sprite(
        'res',
        'ui/panel/dark',
        { at: [236, 332], size: [136, 40], hidden: true },
        sprite('icon', 'texture/res/sprite_item_thread', { at: [-48, 0], size: [46, 46] }),
        label('label_num', '', { at: [16, 0], size: [84, 32], style: 'light' }),
      ),
      { ...helpButton([-278, 330], 'btn_tip'), active: false },
      node('content', { at: [0, 10] }),
      tabRow(
        'btngroup',
        [
          ['btn_break', '精炼', 'thread'],
          ['btn_funeng', '赋能', 'high-voltage'],
        ],
        { at: [0, -326], tab: [220, 66], hidden: true },
      ),
    ),
  ),

  [`${FOLDER}/prefab_chuanqianswer`]: node(
    'prefab_chuanqianswer',
    {},
    richText('rich_question', '', { at: [0, 240], size: [580, 44], align: 'center', fontSize: 29, color: '#363636' }),
    node(
      'xuanze',
      {},
      [1, 2, 3, 4].map(k =>
        pictureButton(
          `btn_${k}`,
          'texture/bg/sprite_btn_bg_xuanze',
          { at: [0, 240 - 84 * k], size: [540, 74] },
          label('txt', '', { at: [0, 2], size: [420, 40], style: 'strong', fontSize: 28 }),
          slot('sprite_tip', [48, 48], { at: [228, 2], hidden: true }),
        ),
      ),
    ),
    richText('rich_tip', '', {
      at: [0, -196],
      size: [560, 70],
      align: 'center',
      fontSize: 25,
      lineHeight: 34,
      color: '#7540b8',
    }),
    button('btn_next', '', { at: [0, -304], size: [260, 84] }),
  ),

  [`${FOLDER}/prefab_clothchuanqitask`]: node(
    'prefab_clothchuanqitask',
    {},
    table('tableview', { at: [0, 30], size: [630, 480], cell: TASK, gap: [0, 12], margin: { top: 16 } }),
    label('label_hint', '完成全部任务，即可为球衣加冕', { at: [0, -196], style: 'hint', fontSize: 25 }),
    button('btn_skip', '直接加冕', { at: [-146, -304], size: [240, 84], tone: 'orange' }),
    button('btn_next', '完成任务', { at: [146, -304], size: [240, 84] }, redDot([106, 32])),
  ),

  [`${FOLDER}/prefab_clothtask`]: listRow(
    'prefab_clothtask',
    { size: TASK },
    leftLabel('label_name', '', { at: [-284, 24], style: 'hint', fontSize: 23 }),
    leftLabel('label_intro', '', { at: [-284, -14], size: [330, 38], style: 'strong', fontSize: 29 }),
    progressBar('slider', { at: [176, 0], size: [220, 38] }),
  ),

  [`${FOLDER}/prefab_clothqianghua`]: node(
    'prefab_clothqianghua',
    {},
    attrGrid(214, skeleton('upEffect', 'spine/effect/ui/upStar', { scale: 0.7, hidden: true })),
    progressBar('slider', {
      at: [0, 110],
      size: [600, 40],
      tone: 'purple',
      barName: 'sprite_pregress',
      textName: 'label_num',
    }),
    node('fenzhi', { at: [0, -36], size: [620, 214] }, [1, 2, 3].map(branchCell)),
    node(
      'btngrouop',
      { at: [0, -250] },
      refineButton('btn_one', '精炼1次', -156),
      refineButton('btn_ten', '精炼10次', 156),
    ),
    label('label_end', '精炼已经圆满，去为球衣赋能吧', { at: [0, -220], style: 'good', fontSize: 30, hidden: true }),
  ),

  [`${FOLDER}/prefab_clothfuneng`]: node(
    'prefab_clothfuneng',
    {},
    attrGrid(214),
    node(
      'funeng',
      { at: [0, 30] },
      listRow(
        'mid',
        { size: [600, 160] },
        sprite('icon', 'texture/res/sprite_icon_greatempower', { at: [-200, 0], size: [110, 110] }),
        label('txt', '每次赋能随机获得两项加成', { at: [56, 0], style: 'strong', fontSize: 28 }),
      ),
      resultBox('left', -152),
      resultBox('right', 152),
    ),
    row(
      'btngrouop',
      { at: [0, -136], size: [520, 84], gap: 24 },
      button('left', '保存', { size: [220, 84] }),
      pictureButton(
        'right',
        'ui/btn/yellow',
        { size: [270, 84] },
        richText('rich_txt', '', { at: [0, 4], align: 'center', fontSize: 28, color: '#ffffff' }),
      ),
    ),
    button('reset', '重置', { at: [244, 322], size: [120, 54], tone: 'gray' }),
    label('label_tip', '', { at: [0, -226], style: 'hint', fontSize: 24 }),
  ),
};

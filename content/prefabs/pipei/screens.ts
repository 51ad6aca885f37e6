/*
 * Defines the ladder match screens: the main panel, its rules window, a window of chest chances
 * and the chest opening scene. The main panel combines a player header, a page of rank, figures
 * and chest slots, side pages and a row of tabs. Small builders make the repeated parts from an
 * index or a name, and their parts for particular states start hidden, so the code that drives a
 * screen decides which state is seen.
 */
import { upTo } from '../../../src/names/upTo';
import {
  button,
  column,
  dialog,
  fill,
  headerPicture,
  helpButton,
  iconButton,
  label,
  leftLabel,
  mask,
  node,
  panel,
  pictureButton,
  pressable,
  progressBar,
  rulesWindow,
  SCREEN,
  slot,
  sprite,
  TOP_BAR,
  viewComponents,
} from '../../kit';
import { darkPlate, lightText } from '../../kit/competitions/competition';
import { ladderLists, ladderTabs, sidePages } from '../../kit/competitions/ladder';
import { confetti, turningGlow } from '../../kit/dialogs/celebration';

/**
 * Starts 8 under the top bar and is 150 high, so it ends at `TOP_BAR + 158`; the side pages are
 * given `TOP_BAR + 166`, 8 further down. Changing the height here means changing that number too.
 * `head` is an empty holder.
 */
const user = headerPicture(
  'user',
  { tone: 'blue', header: ['none'], at: [0, 474], size: [726, 150], pin: { top: TOP_BAR + 8 } },
  node('head', { at: [-286, 0] }),
  leftLabel('label_name', '', { at: [-220, 22], size: [340, 40], style: 'button', fontSize: 30 }),
  leftLabel('label_power', '', { at: [-220, -22], style: 'gold', fontSize: 26 }),
  iconButton('btn_reward', 'ui/icon/wrapped-gift', '奖励', { at: [292, 0] }),
);

/**
 * The glow and the rank picture share a centre. The bar runs from x -80 to 300, and the start and
 * end labels sit 24 inside those ends, so they must move with it.
 */
const level = sprite(
  'lv',
  'ui/panel/night',
  { at: [0, 186], size: [710, 250] },
  turningGlow([-216, 0], 250),
  slot('sprite_lv', [200, 200], { at: [-216, 0] }),
  label('label_lv', '', { at: [110, 68], style: 'title' }),
  label('label_score', '', { at: [110, 12], style: 'gold' }),
  progressBar('bar', { at: [110, -38], size: [380, 34], tone: 'yellow', barName: 'sprite_exp', textName: false }),
  label('label_start', '', { at: [-56, -76], style: 'light', fontSize: 22 }),
  label('label_end', '', { at: [276, -76], style: 'light', fontSize: 22 }),
);

/**
 * The order matters: it sets the columns from left to right, and the first entry is drawn as a
 * picture instead of a number.
 */
const FIGURES = { lv: '最高段位', shenglv: '胜率', times: '场次', score: '场均进球', lose: '场均失球' };

/**
 * Columns are 138 apart around the third one, giving x -276, -138, 0, 138 and 276. Adding a figure
 * needs a new middle in place of 2. Index 0 is falsy, so `lv` alone gets a picture slot.
 */
const figures = darkPlate(
  'info',
  { at: [0, -8], size: [710, 116] },
  Object.entries(FIGURES).map(([name, text], index) =>
    node(
      name,
      { at: [138 * (index - 2), 0] },
      label('txt', text, { at: [0, 34], style: 'light', fontSize: 22 }),
      index
        ? label('label_num', '', { at: [0, -16], style: 'gold', fontSize: 32 })
        : slot('sprite_lv', [64, 64], { at: [0, -16] }),
    ),
  ),
);

/**
 * The locked and unlocking tags share one place above the chest, so only one should be visible.
 * Their labels have different names, so the label name depends on the state.
 */
const timeTag = (name: string, labelName: string, icon: string) =>
  node(
    name,
    { at: [0, 86], hidden: true },
    sprite('icon', icon, { at: [-58, 0], size: [28, 28] }),
    label(labelName, '', { at: [14, 0], size: [116, 28], style: 'light', fontSize: 21 }),
  );

/**
 * Slots 1 to 4 stand at x -270, -90, 90 and 270, which centres the row and leaves 16 between
 * slots. The empty background and its text are what shows at first; the week card lock, chest,
 * rank, time tags, lower plate and detail button are all hidden until the slot's state calls for
 * them.
 */
const chestSlot = (index: number) =>
  node(
    `${index}`,
    { at: [180 * index - 450, 0], size: [164, 220], components: pressable },
    sprite('sprite_bg', 'pipei:sprite_bg_empty', { size: [164, 220] }),
    label('label_empty', '宝箱位', { style: 'light', opacity: 150 }),
    node(
      'weekcardlock',
      { hidden: true },
      sprite('icon', 'ui/mark/lock', { at: [0, 24], size: [60, 60] }),
      label('txt', '周卡专享', { at: [0, -36], style: 'light', fontSize: 24 }),
    ),
    slot('sprite_box', [128, 112], { at: [0, 8], hidden: true }),
    slot('sprite_rank', [46, 46], { at: [-50, -32], hidden: true }),
    timeTag('lock', 'label_unlocktime', 'ui/mark/lock'),
    timeTag('unlock', 'label_clock', 'ui/icon/alarm-clock'),
    darkPlate('bot', { at: [0, -80], size: [144, 40], hidden: true }, lightText('rich_bot', { fontSize: 23 })),
    pictureButton('btn_detail', 'ui/round/blue/info', { at: [54, -32], size: [42, 44], hidden: true }),
  );

/**
 * The whole page starts hidden. Its start button is called `btn_pipei`, and so is one of the tabs
 * at the bottom of the panel, so a lookup by name has to begin from the right parent.
 */
const detail = node(
  'prefab_pipei_detail',
  { hidden: true },
  node(
    'tip',
    {},
    darkPlate('plate', { at: [-36, 354], size: [638, 52] }),
    lightText('rich_tip', { at: [-36, 354] }),
    helpButton([324, 354], 'btn_tip'),
    lightText('rich_downtip', { at: [0, -338], fontSize: 22 }),
  ),
  level,
  figures,
  node('box', { at: [0, -196] }, upTo(4).map(chestSlot)),
  button('btn_format', '阵容', { at: [-190, -450], size: [220, 96], tone: 'blue' }),
  button('btn_pipei', '开始匹配', { at: [130, -450], size: [340, 96], tone: 'yellow', textName: 'label_btn' }),
);

/**
 * The right label is anchored at its right edge, so chances of different lengths line up at x 206,
 * as far from the edge as the names on the left. Ten rows with gaps of 6 need 494 of the 500 units
 * in the column.
 */
const chanceRow = (n: number) =>
  sprite(
    `${n}`,
    'ui/panel/inset',
    { size: [460, 44] },
    leftLabel('label_name', '', { at: [-206, 0] }),
    label('label_prop', '', { at: [206, 0], anchor: [1, 0.5], style: 'good' }),
  );

/**
 * The ladder lists are spread in last, so an equal key from them would replace one written here.
 * In the opening scene `burst` holds both glow and confetti, so showing that one node starts both.
 */
export const prefabs = {
  prefab_pipei: panel(
    'prefab_pipei',
    { view: 'Pipei', title: '巅峰天梯', tone: 'blue' },
    node('content', { size: SCREEN, pin: fill }, detail, sidePages('side', TOP_BAR + 166)),
    user,
    ladderTabs('bot', ['btn_pipei', 'btn_shop', 'btn_rank', 'btn_record']),
  ),
  prefab_pipei_detail_tip: rulesWindow(
    'prefab_pipei_detail_tip',
    {},
    '开始匹配后，会为你找一位对手进行实时比赛，打平则点球决胜。',
    '获胜增加积分，连胜另有加成；失利会扣除少量积分。每天前10场比赛可以获得天梯币。',
    '获胜且有空位时得到一个宝箱。同一时间只能解锁一个宝箱。',
    '每月底按排名发放赛季奖励，积分随后减半。',
  ),
  prefab_pipei_prob: dialog(
    'prefab_pipei_prob',
    { view: 'PipeiProb', size: [560, 760], title: '', tone: 'blue' },
    slot('sprite_box', [150, 131], { at: [0, 250] }),
    slot('sprite_rank', [60, 60], { at: [80, 210] }),
    column('rows', { at: [0, -90], size: [460, 500], gap: 6 }, upTo(10).map(chanceRow)),
  ),
  prefab_pipei_openbox: node(
    'prefab_pipei_openbox',
    { size: SCREEN, pin: fill, components: viewComponents({ view: 'PipeiOpenBox' }) },
    mask(),
    node('burst', { hidden: true }, turningGlow([0, 0], 760), confetti([0, 100])),
    slot('box', [320, 280]),
  ),
  ...ladderLists('prefab_pipei_rewardView', 'PipeiReward', 'blue'),
};

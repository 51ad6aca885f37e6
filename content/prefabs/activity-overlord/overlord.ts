/*
 * Describes a season event window with four tabs, the stage card that its task table scrolls
 * through, and a dialog listing player cards. Small builders make the repeated rows from their
 * number n, which sets the node name, the height and often the tone. The four panes are gathered
 * in one content node, and only the task pane starts visible. Several names recur in different
 * panes, such as 'tbview' and txtNum, so a lookup has to start from the right parent.
 */
import {
  button,
  dialog,
  itemCell,
  label,
  leftLabel,
  listRow,
  node,
  PLAYER_CARD,
  pictureButton,
  progressBar,
  RANK_ROW,
  ROW_WIDTH,
  rankRow,
  richText,
  slot,
  sprite,
  table,
  tabRow,
} from '../../kit';
import { closingUp } from '../../kit/activities/activity';
import { EVENT_TOP, eventWindow, listBetween } from '../../kit/activities/event';
import { poolLabel, withNote } from '../../kit/activities/season';
import { tag } from '../../kit/competitions/competition';

/**
 * Shared by the task table's cell and the stage prefab. The table is 730 high for these 720, and
 * 650 wide, so the next stage peeks in beside the first.
 */
const STAGE: [number, number] = [402, 720];
/**
 * The tabs end at EVENT_TOP - 68, which leaves 12 above the panes.
 */
const TOP = EVENT_TOP - 80;
/**
 * Indexed by place minus one, so it needs an entry for each of the four associations; the three
 * prizes use the first three.
 */
const TONES = ['yellow', 'blue', 'orange', 'green'] as const;

/**
 * Slots 1 and 2 land at y 122 and -100, 12 apart given their height of 210. The hidden 'lose'
 * label shares the item's centre, so it reads as a stamp across it, while 'finishGet' sits under
 * the progress bar.
 */
const taskSlot = (n: number) =>
  listRow(
    `reward${n}`,
    { at: [0, 344 - 222 * n], size: [370, 210] },
    label('txtIntro', '', { at: [0, 70], size: [330, 38], style: 'strong', fontSize: 27 }),
    itemCell('card', { at: [-106, -24] }),
    progressBar('slider', { at: [68, -24], size: [196, 32] }),
    label('finishGet', '完成后领取', { at: [68, -66], style: 'hint', hidden: true }),
    label('lose', '已错过', { at: [-106, -24], style: 'light', hidden: true }),
  );

/**
 * The button is placed from the label's centre: its left edge is at 182 - 23 = 159, just past the
 * text box's edge at 155, so a full line doesn't run under it.
 */
const stageNote = (n: number) =>
  label(
    `txt${n}`,
    '',
    { at: [-24, -192 - 58 * n], size: [310, 36], fontSize: 25 },
    pictureButton('btnTip', 'ui/round/blue/search', { at: [182, 0], size: [46, 48] }),
  );

/**
 * Places 1 to 3 get a medal picture and the fourth a plain number, yet both nodes are called
 * 'place'. Rows are 180 apart and 168 high, and the first one's top edge is 6 below TOP.
 */
const association = (n: number) =>
  listRow(
    `rank${n}`,
    { at: [0, TOP + 90 - 180 * n], size: [ROW_WIDTH, 168], tone: TONES[n - 1] },
    n < 4
      ? sprite('place', `ui/medal/${n}`, { at: [-262, 0], size: [76, 89] })
      : label('place', '4', { at: [-262, 0], style: 'strong', fontSize: 44 }),
    slot('pic', [120, 120], { at: [-146, 0] }),
    leftLabel('txtName', '', { at: [-68, 22], size: [190, 42], style: 'strong', fontSize: 33 }),
    leftLabel('txtServer', '', { at: [-68, -24], size: [190, 32], fontSize: 24 }),
    sprite('icon', 'ui/icon/trophy', { at: [214, 32], size: [56, 56] }),
    label('txtNum', '', { at: [214, -24], size: [170, 40], style: 'gold' }),
  );

/**
 * Each key is the name of a value node, paired with its caption and x. Headings and values are
 * both generated from here, so they stay in line and a new column appears in both.
 */
const COLUMNS = {
  txtRank: ['个人名次', -220],
  txtNum: ['招募上限', -66],
  txtFree: ['免费次数', 62],
  txtReward: ['奖励', 212],
} as const;

/**
 * Each prize has one line of headings at y 14 and two value lines at -24 and -68. The value nodes
 * have the same names in both levels, so they must be reached through level1 or level2. The reward
 * is rich text, while the other columns are plain labels.
 */
const prize = (n: number) =>
  listRow(
    `sort${n}`,
    { at: [0, TOP + 108 - 212 * n], size: [ROW_WIDTH, 204], tone: TONES[n - 1] },
    tag('place', `足协第${n}名`, TONES[n - 1]!, { at: [-204, 62], size: [196, 46] }),
    poolLabel([176, 62]),
    Object.entries(COLUMNS).map(([name, [title, x]]) => label(`head_${name}`, title, { at: [x, 14], style: 'hint' })),
    [1, 2].map(level =>
      node(
        `level${level}`,
        { at: [0, 20 - 44 * level] },
        Object.entries(COLUMNS).map(([name, [, x]]) =>
          name === 'txtReward'
            ? richText(name, '', { at: [x, 0], align: 'center' })
            : label(name, '', { at: [x, 0], size: [150, 34] }),
        ),
      ),
    ),
  );

/**
 * Panes follow the order of the tabs. In the personal pane, i = 0 and 1 put the captions at x -312
 * and -92, with their values 112 to the right. The ranking list stops at y -388 to leave room for
 * the player's own row, centred at -450.
 */
const content = node(
  'content',
  {},
  node('task', {}, table('tbview', { at: [0, -138], size: [650, 730], cell: STAGE, horizontal: true, gap: [8, 0] })),
  node('rank', { hidden: true }, node('list', {}, [1, 2, 3, 4].map(association))),
  node(
    'reward',
    { hidden: true },
    [1, 2, 3].map(prize),
    [1, 2].map(n => richText(`rtxt_rank_${n}`, '', { at: [-312, -396 - 38 * n], anchor: [0, 0.5], align: 'left' })),
    button('btn_rank', '排行榜', { at: [222, -454], size: [190, 72], tone: 'blue' }),
  ),
  node(
    'person',
    { hidden: true },
    leftLabel('txt5', '', { at: [-312, TOP - 28], size: [360, 38], style: 'strong', fontSize: 27 }),
    poolLabel([192, TOP - 28]),
    Object.entries({ txt6: '招募上限', txt7: '免费次数' }).map(([name, title], i) => [
      leftLabel(`${name}_title`, title, { at: [-312 + 220 * i, TOP - 76], style: 'hint', fontSize: 25 }),
      leftLabel(name, '', { at: [-200 + 220 * i, TOP - 76], size: [90, 34], style: 'strong', fontSize: 27 }),
    ]),
    listBetween('tbview', [TOP - 104, -388], RANK_ROW, { empty: ['还没有人上榜', 'trophy'] }),
    rankRow('self', { at: [0, -450], tone: 'yellow' }),
  ),
);

/**
 * The key 'tbNode/prefab_taskNode' includes a folder, while the node itself has only the last part
 * as its name. The stage's lock is listed after the task slots so that it covers them once shown.
 * The card dialog starts with an empty title and names that label txtTittle, a spelling that any
 * lookup has to repeat.
 */
export const prefabs = {
  prefab_overlord: withNote(
    eventWindow(
      'prefab_overlord',
      {
        view: 'OverLord',
        title: '绿茵霸主',
        tone: 'red',
        header: ['crown', 'trophy', 'crossed-swords'],
        slogan: '为足协而战',
        note: '赢球进球，为足协争夺第一',
        isTimed: false,
      },
      tabRow(
        'tabGroup',
        [
          ['btnTask', '阶段任务'],
          ['btnRank', '足协排名'],
          ['btnReward', '赛季奖励'],
          ['btnPerson', '个人排名'],
        ],
        { at: [0, EVENT_TOP - 36], tab: [156, 64], components: [closingUp] },
      ),
      content,
    ),
  ),
  'tbNode/prefab_taskNode': listRow(
    'prefab_taskNode',
    { size: STAGE, tone: 'red' },
    sprite('ribbon', 'ui/tag/red', { at: [0, 312], size: [300, 60] }),
    label('txtName', '', { at: [0, 313], size: [260, 48], style: 'title', fontSize: 34 }),
    label('txtState', '', { at: [0, 256], size: [340, 34], style: 'light' }),
    [1, 2].map(taskSlot),
    sprite('lock', 'ui/bigIcon/locked', { at: [0, 20], size: [180, 180], hidden: true }),
    node('intro', {}, [1, 2].map(stageNote)),
  ),
  prefab_cardsDetail: dialog(
    'prefab_cardsDetail',
    { size: [700, 900], title: '', titleName: 'txtTittle', tone: 'red' },
    table('tbview', {
      at: [0, -14],
      size: [650, 780],
      cell: PLAYER_CARD,
      perLine: 3,
      gap: [10, 12],
      empty: '没有巨星球员',
    }),
  ),
};

/*
 * Describes the spring festival's windows: a nine-day sign-in built twice, a shop with a recharge
 * bar, and a greeting stage with its ranking dialog and row. Repeated parts are placed by formulas
 * from their number, which also goes into names such as reward1 or btn_bainian1. Each key carries
 * a folder, while the prefab's own name is just the last part.
 */
import { upTo } from '../../../src/names/upTo';
import {
  button,
  dialog,
  itemCard,
  itemCell,
  label,
  leftLabel,
  listRow,
  node,
  PACK_ROW,
  podium,
  progressBar,
  RANK_ROW,
  ROW_WIDTH,
  rankRow,
  redDot,
} from '../../kit';
import { dayCell } from '../../kit/activities/activity';
import { BELOW_BAR, EVENT_TOP, eventWindow, figureStage, listBetween } from '../../kit/activities/event';

/**
 * Days fill a grid of three by three: day 5 falls in the middle column of the second row, at x 0
 * and y -96. Days 7 to 9, the bottom row, turn orange. Both callers get the view CNYSign and
 * differ only in the prefab's name.
 */
const signWindow = (name: string) =>
  eventWindow(
    name,
    {
      view: 'CNYSign',
      at: BELOW_BAR,
      title: '新春签到',
      tone: 'red',
      header: ['red-envelope', 'red-paper-lantern', 'tangerine'],
      slogan: '天天领红包',
      note: '连领九天，爆竹越来越多',
    },
    node(
      'content',
      {},
      upTo(9).map(n =>
        dayCell(n, {
          at: [(((n - 1) % 3) - 1) * 214, 174 - 270 * Math.floor((n - 1) / 3)],
          size: [206, 260],
          tone: n > 6 ? 'orange' : 'red',
          cards: 2,
        }),
      ),
    ),
  );

/**
 * Sets the number of rewards, of value labels and of equal parts of the bar, so the three can't
 * disagree.
 */
const MILESTONES = 7;
/**
 * The length 581 is 7 times 83, which keeps each milestone on a whole number: the first at x -227,
 * the last at 271, the bar's right end. The progress bar takes its centre, left plus half the
 * length, from the same two values.
 */
const BAR = { left: -310, length: 581 };
/** Where the bar ends once so many are reached. */
const milestoneX = (n: number) => BAR.left + (BAR.length * n) / MILESTONES;

/** Below the steps of the podium, from the first place on. */
const GREETING_X = [0, -204, 204];

/**
 * In the shop, rewards sit above the bar and values below it at the same x, and the pack list
 * starts 8 under the yellow paper. Greeting buttons are numbered by place, not from left to right:
 * button 1 is in the middle, 2 on the left and 3 on the right. The ranking list ends at y -380,
 * above the player's own row at -446.
 */
export const prefabs = {
  'peaksummer/prefab_peakSign': signWindow('prefab_peakSign'),
  'sign/prefab_CNYSign': signWindow('prefab_CNYSign'),
  'shop/prefab_CNYShop': eventWindow(
    'prefab_CNYShop',
    {
      view: 'CNYShop',
      isTimed: false,
      title: '年货集市',
      tone: 'orange',
      header: ['shopping-cart', 'dumpling', 'tangerine'],
      slogan: '办年货啦',
      note: '活动期间充值，另有好礼相送',
    },
    listRow('paper', { at: [0, 200], size: [650, 216], tone: 'yellow' }),
    leftLabel('txt', '活动期间已充值（元）：', { at: [-304, 276], style: 'strong', fontSize: 26 }),
    leftLabel('lb_value', '', { at: [-16, 276], style: 'gold' }),
    progressBar('progress', {
      at: [BAR.left + BAR.length / 2, 150],
      size: [BAR.length, 24],
      tone: 'orange',
      textName: false,
    }),
    node(
      'node_reward',
      {},
      upTo(MILESTONES).map(n => itemCell(`reward${n}`, { at: [milestoneX(n), 208], scale: 0.66 })),
    ),
    node(
      'node_value',
      {},
      upTo(MILESTONES).map(n => label(`value${n}`, '', { at: [milestoneX(n), 120], fontSize: 23 })),
    ),
    listBetween('tableview', [84], PACK_ROW),
  ),
  'bainian/prefab_CNYbainian': eventWindow(
    'prefab_CNYbainian',
    {
      view: 'CNYbainian',
      at: BELOW_BAR,
      isTimed: false,
      title: '新春拜年',
      tone: 'red',
      header: ['red-envelope', 'red-paper-lantern', 'coin'],
      slogan: '恭喜发财',
      note: '每天给红包榜前三名拜年',
    },
    figureStage('stage', { at: [0, EVENT_TOP - 210], size: [642, 412] }),
    podium('node_role', { at: [0, 68] }),
    node(
      'greetings',
      {},
      GREETING_X.map((x, i) =>
        button(`btn_bainian${i + 1}`, '拜年', { at: [x, -160], size: [176, 72], tone: 'red' }, redDot([78, 28])),
      ),
    ),
    node(
      'content',
      {},
      listRow('paper', { at: [0, -296], size: [ROW_WIDTH, 164], tone: 'yellow' }),
      itemCard('item_huache', { at: [-240, -282], scale: 0.9 }),
      leftLabel('txt', '坐花车，攒红包', { at: [-162, -272], style: 'strong', fontSize: 29 }),
      leftLabel('txtTip', '', { at: [-162, -318], size: [270, 32], style: 'hint', fontSize: 24 }),
      button('btn_exchange', '兑换', { at: [218, -296], size: [168, 76], tone: 'yellow' }),
      button('btn_go', '去广场', { at: [-150, -448], size: [240, 80] }),
      button('btn_rank', '红包榜', { at: [150, -448], size: [240, 80], tone: 'blue' }),
    ),
  ),
  'bainian/prefab_rankRedbag': dialog(
    'prefab_rankRedbag',
    { view: 'RankRedbag', at: BELOW_BAR, title: '红包榜', tone: 'red', size: [700, 1060] },
    listBetween('tableview', [468, -380], RANK_ROW, { empty: ['还没有人上榜', 'red-envelope'] }),
    rankRow('node_myRank', { at: [0, -446], tone: 'yellow', icon: 'red-envelope' }),
  ),
  'bainian/prefab_lineNode': rankRow('prefab_lineNode', { icon: 'red-envelope' }),
};

/*
 * Shows tasks, shop goods and packs on one tabbed screen, filled with records made up here. The
 * helpers at the top build the records, opening the screen binds one list to each kind, and the
 * tab host fills a list when its tab is entered. A claim changes the goal itself and shows the
 * tasks again, so the goals hold the state of the task list for as long as the screen lives.
 */
import { itemReward, playerReward } from '../../content/catalogue/rewards';
import { showGranted } from '../../src/common/claim/claim';
import { fillTaskRow, type Goal, sortByState } from '../../src/common/claim/taskRow';
import { FullPanel } from '../../src/common/screen/FullPanel';
import { commonCells, RecordList } from '../../src/common/screen/RecordList';
import { TabHost } from '../../src/common/screen/TabHost';
import { buyPack } from '../../src/common/shop/buyPack';
import { GoodsList, renewalText } from '../../src/common/shop/GoodsList';
import { openBuyDialog } from '../../src/common/shop/offer';
import { fillPackRow, sortPacks } from '../../src/common/shop/packRow';
import { gcore } from '../../src/core/gcore';
import { DateUtil } from '../../src/core/util/DateUtil';
import { registerComponent } from '../../src/engine/scene/registry';
import { type PackRecord, PayType } from '../../src/model/records/money/PackRecord';
import type { ShopGoods } from '../../src/model/records/money/ShopGoods';
import type { RewardRecord } from '../../src/model/records/RewardRecord';
import { TaskState } from '../../src/model/records/TaskRecord';
import { Actions } from '../../src/net/Network';

const item = (pic: string, num: number): RewardRecord => ({ ...itemReward(pic, num), currNum: 700 });
const things = [
  item('icon_diam', 50),
  item('icon_draw', 2),
  item('box_gold', 1),
  { ...playerReward(1001, 5), currNum: 0 },
];

/**
 * The rewards count takes that many entries of things from the first on, so 4 gives them all. The
 * target is fixed at 3, so a curr of 3 is a finished goal.
 */
const goal = (intro: string, state: TaskState, curr: number, rewards: number, gotoStr?: string): Goal => ({
  intro,
  state,
  request: { curr, target: 3 },
  reward: things.slice(0, rewards),
  gotoStr,
  gotoType: 2,
});

/**
 * The index brings the variety: article 3 has been bought 5 times of 5, article 5 costs 1500
 * icon_diam, article 0 costs nothing, and the discounts run 0, 80, -1 and over again.
 */
const goods = [...things, item('item_cup', 1), item('item_drink', 10), item('icon_money', 50_000)].map(
  (good, id): ShopGoods => ({
    id,
    index: id,
    max: 5,
    buyTimes: id === 3 ? 5 : id % 3,
    cost: [item(id % 2 ? 'icon_diam' : 'icon_money', id * 300)],
    reward: [good],
    discount: [0, 80, -1][id % 3],
  }),
);

/**
 * The price serves as the id too, so packs in one list need different prices. A price of 0 gives
 * the last two things, any other price the last three.
 */
const pack = (name: string, payType: PayType, cost: number, discount: number, buyTimes = 0): PackRecord => ({
  id: cost,
  name,
  payType,
  cost,
  discount,
  buyTimes,
  type: 1,
  max: 3,
  reward: things.slice(cost ? 1 : 2),
});

/** Tasks, goods and packs under tabs: how a screen is put together from the shapes. */
export class ShapeShow extends FullPanel {
  protected readonly settings = { name: 'Shapes' };

  private readonly goals = [
    goal('给好友赠送3次体力', TaskState.claimed, 3, 1),
    goal('进行3场联赛', TaskState.running, 1, 2, 'Match'),
    goal('训练3名球员', TaskState.done, 3, 4),
    goal('连续登录3天', TaskState.running, 2, 3),
  ];

  private readonly packs = [
    pack('限时礼包', PayType.diamonds, 88, 50, 3),
    pack('每日福利', PayType.diamonds, 0, 100),
    pack('球探礼包', PayType.diamonds, 680, 85),
    pack('巨星礼包', PayType.money, 68, 30),
  ];

  protected onOpen(): void {
    const tasks = new RecordList<Goal>(this, 'board/tasks', commonCells.task, (row, task) =>
      fillTaskRow(row, task, () => {
        // The goal is changed in place, without a request; the refetch callback then sorts and
        // shows the same goals with the new state.
        task.state = TaskState.claimed;
        showGranted(task.reward, { refetch: () => tasks.show(sortByState(this.goals)) });
      }),
    );
    const shop = new GoodsList(this, 'board/goods', {
      buy: article => openBuyDialog(article, Actions.BuyDailyItem, () => shop.show(goods)),
      // Odd ids renew after as many days as the id says, so article 3 after 3 days; even ones pass
      // undefined.
      renewal: ({ id }) => renewalText(id % 2 ? id * DateUtil.DAY_MS : undefined),
      lock: ({ id }) => (id === 5 ? '足协3级解锁' : undefined),
    });
    const packs = new RecordList<PackRecord>(this, 'board/packs', commonCells.pack, (row, offer) =>
      fillPackRow(row, offer, () => buyPack(offer, { from: () => showGranted(offer.reward) })),
    );
    // Two tabs share the task page, and the one called nothing fills it with an empty list.
    // Entering a tab shows its records anew, so going back to tasks brings the rows back.
    new TabHost(this, 'board/tabs', {
      tasks: { page: 'board/tasks', onEnter: () => tasks.show(sortByState(this.goals)) },
      shop: { page: 'board/goods', onEnter: () => shop.show(goods) },
      packs: { page: 'board/packs', onEnter: () => packs.show(sortPacks(this.packs)) },
      nothing: { page: 'board/tasks', onEnter: () => tasks.show([]) },
    }).select('tasks');
    this.onClickNode('corner/btn_help', () => void gcore.uiMgr.openUI('rules', this.module));
  }
}

registerComponent('ShapeShow', ShapeShow);

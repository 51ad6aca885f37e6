import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { demand } from '../../../server/net/Refusal';
import { register } from '../../../server/net/registry';
import { defineProduct, payInfo } from '../../../server/world/money/orders';
import { pay } from '../../../server/world/player';
import { give } from '../../../server/world/rewards';
import { buyPack } from '../../../src/common/shop/buyPack';
import type { Offer, Price } from '../../../src/common/shop/offer';
import { gcore } from '../../../src/core/gcore';
import { PayType } from '../../../src/model/records/money/PackRecord';
import { User } from '../../../src/model/User';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { GameModule } from '../../../src/names/GameModule';
import { Actions } from '../../../src/net/Network';
import { playGame } from '../harness/playGame';

const game = playGame();
const BUY = 'prefab_buyDetail/window';
const [toast, showRewards, refresh] = [vi.fn(), vi.fn(), vi.fn()];
let isInStock = true;

const scrolls = (num: number) => [itemReward('icon_draw', num)];

// In place of the features' own handlers.
register(
  'shop@buy',
  ({ account, args }) => {
    demand(isInStock, '库存不足');
    pay(account, { diam: 30 * args.int('num') });
    return { reward: give(account, scrolls(args.int('num'))) } as never;
  },
  'GameServer',
);
register(
  'activity@buyDiamGift',
  ({ account, args }) => ({ reward: give(account, scrolls(args.int('id'))) }) as never,
  'GameServer',
);
defineProduct('test_pass', 68, ({ account }) => give(account, scrolls(68)), { mustRmb: true });

const price = (num: number, currNum: number): Price => ({ pic: 'icon_diam', num, currNum });

function openOffer(offer: Partial<Offer>, ...more: unknown[]) {
  const whole = { id: 1, cost: [price(30, 70)], reward: [{ ...scrolls(1)[0], currNum: 0 }], ...offer };
  return game.open('buy/prefab_buyDetail', GameModule.Common, whole, Actions.BuyDailyItem, refresh, ...more);
}

const shown = () => [game.textOf(`${BUY}/count/slider`), game.textOf(`${BUY}/cost/rich_cost`)];
const granted = () => showRewards.mock.calls.map(([rewards]) => rewards[0].num);

beforeAll(async () => {
  await game.enter();
  Object.assign(gcore.uiMgr, { toast, showDropReward: showRewards });
});

beforeEach(() => {
  gcore.uiMgr.closeAllDialog();
  for (const fn of [toast, showRewards, refresh]) fn.mockClear();
});

it('sells as many as the limit leaves and the player can pay, and stays open after a refusal', async () => {
  const dialog = await openOffer({ max: 5, buyTimes: 2 });
  await game.tap(`${BUY}/count/btn_add`);
  await game.tap(`${BUY}/count/btn_add`);
  expect([...shown(), game.textOf(`${BUY}/count/btn_add`)]).toEqual(['3', '90', undefined]);
  await game.tap(`${BUY}/buttons/btn_buy`);
  await game.tap(`${BUY}/count/btn_minus`);
  isInStock = false;
  await game.tap(`${BUY}/buttons/btn_buy`);
  await game.waitFor(() => toast.mock.calls.length === 2);
  expect(toast.mock.calls.flat()).toEqual(['数量不足，请重新选择', '库存不足']);

  isInStock = true;
  await game.tap(`${BUY}/buttons/btn_buy`);
  await game.waitFor(() => !dialog.isValid);
  expect([granted(), refresh.mock.calls]).toEqual([[2], []]);
  showRewards.mock.calls[0]![1]();
  expect(refresh).toHaveBeenCalledOnce();
});

it('offers nothing of what is sold out', async () => {
  await openOffer({ max: 5, buyTimes: 5 });
  expect([game.textOf(`${BUY}/count`), game.textOf(`${BUY}/label_limit`)]).toEqual(['0', '已购买 5/5']);
  await game.tap(`${BUY}/buttons/btn_buy`);
  expect(toast).toHaveBeenCalledWith('已达到购买上限');
});

it('shows the previewed price of the count that is chosen, and leaves it to the opener to buy', async () => {
  const answers: (() => void)[] = [];
  const previewCost: Offer['previewCost'] = (count, done) =>
    answers.push(() => done({ data: { reward: [price(count * count * 50, 70)] } }));
  const buy = vi.fn();
  await openOffer({ max: 5, buyTimes: 0, previewCost, dontCheckPayNum: true }, null, null, buy);
  await game.tap(`${BUY}/count/btn_add`);
  for (const answer of answers.reverse()) answer();
  expect(shown()).toEqual(['2', '200']);
  await game.tap(`${BUY}/buttons/btn_buy`);
  expect(buy).toHaveBeenCalledWith(2);
});

it('closes the list of a paid offer when the payment is through', async () => {
  const offer = { titleTxt: '战令', txtTip: '', itemInfo: scrolls(68), costInfo: payInfo('test_pass'), costNum: 68 };
  const dialog = await game.open('buy/prefab_commonList_buyWindow', GameModule.Common, offer, refresh);
  await game.tapText('prefab_commonList_buyWindow', '¥68');
  expect(dialog.isValid).toBe(true);
  await game.waitFor(() => !dialog.isValid);
  expect(refresh.mock.calls[0]![0].reward.reward[0].num).toBe(68);
});

it('takes a pack on its road: free at once, diamonds after a question, money by an order', async () => {
  const seller = { from: ActivityId.LianGou, refetch: refresh };
  buyPack({ id: 1, payType: PayType.diamonds, cost: User.Instance.diam + 1 }, seller);
  buyPack({ id: 2, payType: PayType.diamonds, cost: 0 }, seller);
  buyPack({ id: 3, payType: PayType.diamonds, cost: User.Instance.diam }, seller);
  await game.advance(1);
  expect([toast.mock.calls.flat(), granted()]).toEqual([['钻石不足'], [2]]);
  await game.tap('prefab_tip_window/window/btn_left');
  buyPack({ id: 4, payType: PayType.money, cost: 68, payInfo: payInfo('test_pass') }, seller);
  await game.waitFor(() => refresh.mock.calls.length === 3);
  expect(granted()).toEqual([2, 3, 68]);
});

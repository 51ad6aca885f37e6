import { beforeAll, expect, it, vi } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { demand } from '../../../server/net/Refusal';
import { defineAdvert } from '../../../server/world/money/adverts';
import { defineProduct, payInfo } from '../../../server/world/money/orders';
import { playerOf } from '../../../server/world/player';
import { type Limit, left, use } from '../../../server/world/progress/limits';
import { give } from '../../../server/world/rewards';
import { gcore } from '../../../src/core/gcore';
import { Node } from '../../../src/engine/scene/Node';
import { User } from '../../../src/model/User';
import { GameScene } from '../../../src/names/GameScene';
import type { AdType } from '../../../src/names/hosts/AdType';
import { AdvertCompt } from '../../../src/platform/advert/AdvertCompt';
import { AdvertManager } from '../../../src/platform/advert/AdvertManager';
import { Pay } from '../../../src/platform/pay/Pay';
import { StoredOrders } from '../../../src/platform/pay/StoredOrders';
import { SdkManager } from '../../../src/platform/sdk/SdkManager';
import { playGame } from '../harness/playGame';

const game = playGame();
const QUESTION = 'prefab_tip_window/window';
const TEST_ADVERT = 99 as AdType;
const LATE_ADVERT = 98 as AdType;
const once: Limit = { key: 'test_once', period: 'ever', max: 1 };

const diamonds = (num: number) => [itemReward('icon_diam', num)];
defineProduct('test_small', 6, ({ account }) => give(account, diamonds(60)));
defineProduct('test_large', 30, ({ account }) => give(account, diamonds(300)), { mustRmb: true });
defineProduct(
  'test_once',
  1,
  ({ account }) => {
    use(account, once);
    return give(account, diamonds(1));
  },
  { mustRmb: true, check: ({ account }) => demand(left(account, once), '已售罄') },
);
for (const advert of [TEST_ADVERT, LATE_ADVERT])
  defineAdvert(advert, { perDay: 6, grant: ({ account }) => give(account, diamonds(5)) });

const onServer = () => playerOf(game.server.world.account(User.Instance.playerId)!);
const openOrders = () => new StoredOrders(User.Instance.playerId).read();
const gotten = (onPaid: ReturnType<typeof vi.fn>) => onPaid.mock.calls.map(([data]) => data.reward.reward[0].num);

async function shortCut(): Promise<void> {
  game.network.cut();
  await game.advance(1.5);
  game.network.restore();
}

beforeAll(() => game.enter());

it('gives each of two overlapping orders to its own buyer, and reports each once', async () => {
  const report = vi.spyOn(SdkManager.Instance.sdk, 'performFeature');
  const [small, large, before] = [vi.fn(), vi.fn(), User.Instance.diam];
  Pay.Instance.pay(payInfo('test_small'), small, true);
  Pay.Instance.pay(payInfo('test_large'), large);
  await game.advance(0.5);
  expect(openOrders()).toHaveLength(2);
  await game.advance(35);
  expect([gotten(small), gotten(large), User.Instance.diam - before]).toEqual([[60], [300], 360]);
  expect(report.mock.calls.map(([record]) => record.money)).toEqual([6, 30]);
  expect(openOrders()).toEqual([]);
});

it('offers pay points where they suffice, and takes those that run out first', async () => {
  const onPaid = vi.fn();
  game.server.world.run(() => Object.assign(onServer(), { payPoint: 4, limitPayPoint: 3 }));
  await game.advance(0.2);
  Pay.Instance.pay(payInfo('test_small'), onPaid);
  await game.tap(`${QUESTION}/btn_right`);
  await game.advance(0.3);
  expect([gotten(onPaid), User.Instance.payPoint, User.Instance.limitPayPoint]).toEqual([[60], 1, 0]);
});

it('sells what is sold once only once, also to orders that overlap', async () => {
  const onPaid = vi.fn();
  // Pay points have just been spent: a price that is pressed now would count as their second tap.
  await game.advance(0.5);
  for (const wait of [0, 2, 0.3]) {
    Pay.Instance.pay(payInfo('test_once'), onPaid);
    await game.advance(wait);
  }
  expect(gotten(onPaid)).toEqual([1]);
  expect(game.textOf('Toast')).toBe('已售罄');
});

it('finds an order again after a restart, and gives up one that is never paid', async () => {
  const report = vi.spyOn(SdkManager.Instance.sdk, 'performFeature').mockClear();
  const { orderId: _, ...facts } = openOrders()[0]!;
  new StoredOrders(User.Instance.playerId).add({ ...facts, orderId: `${User.Instance.playerId}_1` });
  Pay.Instance.queryPayInit();
  Pay.Instance.queryPayInit();
  await game.advance(31);
  expect(report).toHaveBeenCalledOnce();
  expect(openOrders()).toHaveLength(1);
  await game.advance(19 * 30);
  expect(openOrders()).toEqual([]);
});

it.each([
  ['that is back soon', shortCut],
  ['until the player has to log in again', () => game.enterAfterLoss()],
])('completes a purchase that was paid while the connection was down, %s', async (_case, loseConnection) => {
  const onPaid = vi.fn();
  Pay.Instance.pay(payInfo('test_large'), onPaid);
  await game.advance(0.3);
  await loseConnection();
  await game.waitFor(() => onPaid.mock.calls.length, 35);
  expect(gotten(onPaid)).toEqual([300]);
});

it('lets a VIP skip some adverts, shows the rest, and hides the button after the last one of the day', async () => {
  const onDone = vi.fn();
  const button = gcore.uiMgr.popupLayer!.addChild(new Node('advert'));
  button.setSize(100, 100);
  const advert = button.add(AdvertCompt, { adType: TEST_ADVERT });
  const before = User.Instance.diam;
  for (const answer of ['left', 'left', 'left', 'left', 'left', 'right']) {
    advert.checkAdShow(0, onDone);
    await game.advance(0.2);
    await game.tap('advert');
    await game.tap(`${QUESTION}/btn_${answer}`);
    await game.advance(0.2);
  }
  expect(onDone).toHaveBeenCalledTimes(5);
  game.server.world.run(() => Object.assign(onServer(), { vipLv: 0 }));
  AdvertManager.Instance.showAdView(TEST_ADVERT, onDone);
  await game.tap('prefab_tip_advert_window/window/btn_ok');
  advert.resumeShowAdNode();
  await game.advance(0.3);
  expect([button.active, User.Instance.diam - before]).toEqual([false, 30]);
});

it('brings the reward of an advert to a viewer who had to log in again', async () => {
  const onDone = vi.fn();
  AdvertManager.Instance.showAdView(LATE_ADVERT, onDone);
  await game.waitFor('prefab_tip_advert_window');
  game.network.cut();
  await game.tap('prefab_tip_advert_window/window/btn_ok');
  await game.waitFor(() => gcore.uiMgr.sceneName === GameScene.Login, 40);
  await game.advance(5);
  game.network.restore();
  await game.enter();
  await game.advance(3);
  expect(onDone).toHaveBeenCalledOnce();
});

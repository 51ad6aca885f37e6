import { beforeAll, beforeEach, expect, it } from 'vitest';
import { offersOf } from '../../../server/features/market/offers';
import { forceActivity } from '../../../server/world/activities/registry';
import { playerOf } from '../../../server/world/player';
import { cardsOf } from '../../../server/world/squad/roster';
import { MINUTE } from '../../../server/world/time/periods';
import { gcore } from '../../../src/core/gcore';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { GameModule } from '../../../src/names/GameModule';
import { EVENT_POOLS } from '../../../src/names/squad/draws';
import { findNode, shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { tapCell } from '../harness/tapCell';
import { closeRewards } from '../harness/windows';

const game = playGame();
const player = () => game.change(account => ({ ...playerOf(account) }));
const cards = () => game.change(account => cardsOf(account).reduce((sum, { copies }) => sum + copies, 0));
const agree = () => game.tap('prefab_tip_window/window/btn_left');

/** Taps through the reveal, which every ten draw has, and the rewards after it. */
async function welcomePlayers(screen: string): Promise<void> {
  const button = `${screen}/reward/prefab_drop_result/btn_get`;
  do {
    await game.tap(button);
    await game.waitFor(() => shows(button) || shows('DropReward'));
  } while (!shows('DropReward'));
  await closeRewards(game);
}

beforeAll(async () => {
  await game.enter();
  game.dropPayPoints();
});

beforeEach(async () => {
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  // Back in the town after a purchase, an offer opens by itself.
  await game.advance(2);
  gcore.uiMgr.closeAllDialog();
});

it('asks before a refresh passes the bargain over, and buys the next vehicle', async () => {
  await game.open('Shop', GameModule.Shop);
  await game.tap('Shop/daily_head/btn_refresh');
  await agree();
  await game.waitForText('Shop/daily_head/richText_times', '10/11');
  const { gold } = player();
  await game.tap('Shop/shop_content/bg/btn_transport');
  await game.tap('Shop/shop_content/bg/transportList/view/content/5');
  await game.tap('prefab_shopCardDetail/btn_buy');
  await game.waitFor(() => game.textOf('Shop/shop_content/bg/transportList/view/content/5/label_state') === '使用中');
  expect(player().gold).toBe(gold - 1_500_000);
});

it('claims the gifts of the VIP levels by itself, and points for a task', async () => {
  await game.open('prefab_Vip', GameModule.Vip);
  await closeRewards(game);
  const bar = () => game.textOf('prefab_Vip/window/top/slider/label_progress');
  const before = bar();
  await game.tap('prefab_Vip/window/bot/taskList/view/content/prefab_taskNode/btn_get');
  await closeRewards(game);
  await game.waitFor(() => bar() !== before);
});

it('doubles only the first recharge, and lets a recharge earn the season card', async () => {
  const content = 'prefab_pay/mid_bot/sprite_bg/content';
  const slot = `${content}/prefab_chongzhi/pay/view/content/node7`;
  const { diam } = player();
  await game.open('prefab_pay', GameModule.Pay);
  await game.tap(slot);
  await closeRewards(game);
  expect(player().diam).toBe(diam + 2 * 1980);
  expect(shows(`${slot}/sprite_double`)).toBe(false);
  await game.tap('prefab_pay/mid_bot/sprite_bg/tabGroup/btn_tequan');
  await game.tap(`${content}/prefab_tequan/season/btn_active`);
  await game.waitFor('prefab_privilege_open');
  await game.waitFor(`${content}/prefab_tequan/season/inForce`);
});

it('buys in the cross-server shop and in the brick shop, each for its own currency', async () => {
  game.change(account => Object.assign(playerOf(account), { kfCoin: 200, brick: 680 }));
  const buy = async (table: string, place: number) => {
    await tapCell(game, table, place, 'node');
    await game.tap('prefab_buyDetail/window/buttons/btn_buy');
    await closeRewards(game);
  };
  await game.open('Shop', GameModule.Shop);
  await game.tap('Shop/shop_content/bg/btn_kf');
  await buy('Shop/shop_content/bg/dailyList', 0);
  expect(shows('Shop/daily_head/btn_refresh')).toBe(false);
  await game.open('GoldShop', GameModule.GoldShop);
  await buy('GoldShop/goldshop/scroll', 1);
  expect(player()).toMatchObject({ kfCoin: 0, brick: 0 });
});

it('takes a free pack, buys a paid one, and buys the two cards that are sold', async () => {
  const [tabs, content] = ['tabGroup', 'content'].map(part => `prefab_pay/mid_bot/sprite_bg/${part}`);
  const gains = async (action: () => Promise<void>) => {
    const { diam } = player();
    await action();
    await closeRewards(game);
    return player().diam - diam;
  };
  const firstPack = () => tapCell(game, `${content}/prefab_tehui/tableview`, 0, 'btn_buy');
  await game.open('prefab_pay', GameModule.Pay, 2);
  // What is sold out goes to the end of the list.
  expect([await gains(firstPack), await gains(firstPack)]).toEqual([100, 300]);

  await game.tap(`${tabs}/btn_weekcard`);
  expect(await gains(() => game.tap(`${content}/prefab_weekcard/top/btn_buyweekcard`))).toBe(300);
  expect(await gains(() => tapCell(game, `${content}/prefab_weekcard/down/tabelView`, 0, 'hightCard'))).not.toBe(0);

  await game.tap(`${tabs}/btn_tequan`);
  expect(await gains(() => game.tap(`${content}/prefab_tequan/luxury/btn_active`))).toBe(680);
  await game.waitFor('prefab_privilege_open');
  await game.waitFor(`${content}/prefab_tequan/luxury/inForce`);
});

it('claims the growth fund in the gold shop, and shows it as bought to one who was on another tab meanwhile', async () => {
  const PERIODS = 'GoldShop/goldjijing/mid/scroll_btn/view/content';
  const { brick } = player();
  await game.open('GoldShop', GameModule.GoldShop);
  await game.tap('GoldShop/tabgroup/btn_goldjijing');
  await game.waitFor(`${PERIODS}/btn1`);
  expect(shows(`${PERIODS}/btn2`)).toBe(false);
  await game.tap('GoldShop/goldjijing/mid/scroll_reward/view/content/prefab_line_reward/lowCard');
  await closeRewards(game);
  expect(player().brick).toBe(brick + 8 * 20);

  await game.tap('GoldShop/goldjijing/bg/btn_pay');
  await game.tap('GoldShop/tabgroup/btn_goldpay');
  await closeRewards(game);
  await game.tap('GoldShop/tabgroup/btn_goldjijing');
  await game.waitFor(() => game.textOf('GoldShop/goldjijing/bg/btn_pay/txt') === '已激活');
});

it('goes from plain attempts to raises, and pays only for the one that succeeds', async () => {
  const { world } = game.server;
  const { random } = world;
  await game.open('prefab_marketView', GameModule.Market);
  await game.tap('prefab_marketView/roleNode1');
  await game.advance(0.5);
  const [{ gold }, owned] = [player(), cards()];
  Object.assign(world, { random: () => 0.99 });
  for (let attempt = 0; attempt < 3; attempt++) {
    await game.tap('prefab_marketSign/btn_sign');
    await game.waitFor('prefab_marketSign/sprite_sign_fail');
    await game.advance(1.5);
  }
  expect(player().gold).toBe(gold);
  Object.assign(world, { random: () => 0 });
  await game.tap('prefab_marketSign/btn_add');
  await closeRewards(game);
  Object.assign(world, { random });
  await game.waitFor('prefab_marketView/roleNode1/sprite_hasGet');
  expect([cards(), player().gold < gold]).toEqual([owned + 1, true]);
});

it('asks before an item helps a signing, and sells an item that stands in the market', async () => {
  const offers = () => game.change(offersOf);
  game.change(account => {
    const [first, , last] = offersOf(account);
    Object.assign(first, { isTaken: false, signs: 0, raises: 0 });
    Object.assign(last, { memberId: 0, item: ['item_star', 10, 100_000] });
  });
  await game.open('prefab_marketView', GameModule.Market);
  await game.tap('prefab_marketView/roleNode3');
  await game.tap('prefab_buyDetail2/window/btn_buy');
  await closeRewards(game);
  await game.waitFor('prefab_marketView/roleNode3/sprite_hasGet');

  await game.tap('prefab_marketView/roleNode1');
  await game.tap('prefab_marketSign/signSucc/btnSign');
  await game.tap('prefab_marketSign/btn_sign');
  await game.waitFor('prefab_signsucc');
  expect(offers()[0].signs).toBe(0);
  await game.tap('prefab_signsucc/window/btn_agree');
  await closeRewards(game);
  expect(offers()[0].isTaken).toBe(true);
});

it('sells a listed player to the buyer who comes some minutes later', async () => {
  const [{ gold }, owned] = [player(), cards()];
  await game.open('prefab_marketSale', GameModule.Market);
  const first = await game.waitFor(() => findNode('prefab_marketSale/window/table_view/view/content')?.children[0]);
  await game.tap(first!.path);
  await game.waitFor('prefab_marketSale/window/sell/txtWait');
  await game.tap('prefab_marketSale/window/btn_close');
  game.server.world.moveClock(3 * MINUTE);
  await game.open('prefab_marketSale', GameModule.Market);
  await game.tap('prefab_marketSale/window/sell/btn_agree');
  await game.tap('prefab_marketTip/window/btn_agree');
  await closeRewards(game);
  await game.waitFor('prefab_marketSale/window/sell/none');
  expect([cards(), player().gold > gold]).toEqual([owned - 1, true]);
});

it('draws ten for tickets, and reveals the promised player', async () => {
  const [{ diam }, owned] = [player(), cards()];
  game.change(account => {
    for (const [id] of EVENT_POOLS) forceActivity(account, id, 'stop');
  });
  await game.advance(1);
  await game.open('prefab_drop', GameModule.Drop);
  await game.advance(1);
  await game.tap('prefab_drop/btns/right/btn_get');
  await welcomePlayers('prefab_drop');
  expect([cards(), player().diam]).toEqual([owned + 10, diam]);
});

it('draws from a wish pool only once all wishes are made', async () => {
  const screen = 'prefab_justarpre';
  const pick = async (slot: string, count: number) => {
    await game.tap(`${screen}/stage/${slot}`);
    const list = await game.waitFor('prefab_playerSelectList/window/list/view/content');
    await game.advance(0.5);
    for (let i = 0; i < count; i++) {
      game.finger.tap(list.children[i]!);
      await game.advance(0.1);
    }
    await game.tap('prefab_playerSelectList/window/btn_confirm');
  };
  const owned = cards();
  game.change(account => forceActivity(account, ActivityId.JustarPreActivity, 'start'));
  await game.open('activity_justarpre/prefab_justarpre', GameModule.Drop);
  await pick('normal1', 3);
  await game.tap(`${screen}/btns/left/btn_get`);
  await game.advance(0.5);
  expect(cards()).toBe(owned);
  await pick('super', 1);
  await agree();
  await game.waitFor(`${screen}/stage/super/filled`);
  await game.tap(`${screen}/btns/skip/box`);
  await game.tap(`${screen}/btns/left/btn_get`);
  await closeRewards(game);
  expect(cards()).toBe(owned + 1);
});

it('opens the free ten of the overlord pool with a shot, and counts them', async () => {
  const screen = 'prefab_bazhudrop';
  const [{ diam }, owned] = [player(), cards()];
  game.change(account => forceActivity(account, ActivityId.BazhuDrop, 'start'));
  await game.open('activity_bazhudrop/prefab_bazhudrop', GameModule.Drop);
  await game.advance(0.5);
  await game.tap(`${screen}/btns/right/btn_get`);
  await game.waitFor(`${screen}/burst`, 4.5);
  await welcomePlayers(screen);
  await game.waitForText(`${screen}/btns/right/label_free`, '1/2');
  expect([cards(), player().diam, shows(`${screen}/kicker`)]).toEqual([owned + 10, diam, true]);
});

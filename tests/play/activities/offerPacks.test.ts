import { beforeAll, expect, it, vi } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { count } from '../../../server/world/progress/counters';
import { countHeld } from '../../../server/world/rewards';
import { DAY } from '../../../server/world/time/periods';
import { ActivityManager } from '../../../src/common/activity/ActivityManager';
import { SdkConfig } from '../../../src/core/config/SdkConfig';
import { textOf } from '../../../src/engine/testing/textOf';
import { ActivityId as Id } from '../../../src/names/activities/ActivityId';
import { GameModule } from '../../../src/names/GameModule';
import { Pay } from '../../../src/platform/pay/Pay';
import { findNode } from '../harness/findNode';
import { type Move, play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { answerYes, toastText } from '../harness/windows';
import { hud, opening, rewards } from './ActivityCase';
import { startAlone } from './playing';

const game = playGame();
const held = (pic: string) => game.change(account => countHeld(account, itemReward(pic, 1)));
const tapping =
  (within: string, text: string): Move =>
  () =>
    game.tapText(within, text);
const pause: Move = () => game.advance(1);

/** Taps a part of the row that says this. */
const inRow =
  (table: string, text: string, part: string): Move =>
  async () => {
    await game.advance(1);
    const row = findNode(`${table}/view/content`)!.children.find(cell => textOf(cell).includes(text));
    game.finger.tap(row!.find(part)!);
  };
/** Agrees to watch an advert, where the player is asked. */
const watching: Move = async () => {
  await game.advance(1);
  if (findNode('prefab_tip_window')) await answerYes(game);
};

beforeAll(async () => {
  await game.enter();
  game.dropPayPoints();
});

const COACH_PACKS = 'prefab_coach/prefab_coach_gift/window/tableview';
const FESTIVAL_PACKS = 'prefab_wuyiView/window/giftView';
const LADDER = 'prefab_channelserver/window/node_bigGift';
const FAME = 'prefab_activity_mingrentang';
const coachShop = opening('prefab_coach', GameModule.Activity_Coach, undefined, 'gift');
const festivalShop = [opening('prefab_wuyiView', GameModule.Activity_WuYi), 'prefab_wuyiView/window/tabGroup/btn_gift'];
const dailyGifts = opening('prefab_dailygift', GameModule.Activity_DailyGift);

it.each<[name: string, id: Id, moves: Move[], pic: string, gain: number]>([
  [
    'a coach pack for diamonds',
    Id.Coach,
    [coachShop, pause, inRow(COACH_PACKS, '初次见面', 'btn_buy'), answerYes],
    'icon_invitation',
    4,
  ],
  ['a coach pack for money', Id.Coach, [coachShop, pause, tapping(COACH_PACKS, '¥30')], 'icon_invitation', 10],
  ['a festival pack for money', Id.WuYi, [...festivalShop, tapping(FESTIVAL_PACKS, '¥30')], 'icon_chuanpiao', 10],
  [
    'a pack of the assistance for money',
    Id.MingRenTang_zhuli,
    [
      opening('prefab_mingrentangzhuliView', GameModule.Activity_Mingrentangzhuli),
      'prefab_mingrentangzhuliView/window/tabGroup/btn_gift',
      tapping('prefab_mingrentangzhuliView/window/giftView', '¥12'),
    ],
    'icon_greatrefine',
    15,
  ],
  [
    "a ticket of the hall of fame's shop for an advert",
    Id.mrt_card,
    [
      hud('right_bot/btn_mrt'),
      `${FAME}/mid/btn_shop`,
      inRow('prefab_liangou2/window/tableview', '观赛赠礼', 'btn_buy'),
      watching,
    ],
    'icon_greatdraw',
    1,
  ],
  [
    'a free, an advert and a paid pack of the ladder',
    Id.ChannelServerBigGift,
    [
      opening('prefab_channelserver', GameModule.Activity_ChannelServer),
      tapping(LADDER, '免费领取'),
      rewards,
      async () => game.finger.tap((await game.waitFor(`${LADDER}/tbview/view/content`)).children[1]!.find('btn')!),
      watching,
      rewards,
      tapping(LADDER, '¥6'),
    ],
    'icon_draw',
    2 + 5,
  ],
  ['one of the daily packs', Id.DailyGift, [dailyGifts, tapping('prefab_dailygift', '¥12')], 'icon_draw', 5],
  [
    'the daily bundle, and its packs of two days',
    Id.DailyGift,
    [
      dailyGifts,
      tapping('prefab_dailygift', '一键购买'),
      rewards,
      tapping('prefab_dailygift', '一键领取'),
      rewards,
      async () => game.server.world.moveClock(DAY),
      'prefab_dailygift/window/btn_close',
      dailyGifts,
      tapping('prefab_dailygift', '一键领取'),
    ],
    'icon_draw',
    2 * 7,
  ],
  [
    'the middle track of a pass',
    Id.WorldCupOrder,
    [
      async () => game.change(account => count(account, 'goalScored', 60)),
      opening('prefab_worldCupOrder', GameModule.Activity_WorldCupOrder),
      'prefab_worldCupOrder/window/progressView/btn_mid',
      'prefab_commonList_buyWindow/window/btn_buy',
      pause,
      'prefab_worldCupOrder/window/progressView/btn_getLow',
    ],
    'icon_draw',
    1 + 2,
  ],
])('takes %s', async (_name, id, moves, pic, gain) => {
  await startAlone(game, id);
  await game.advance(1);
  const before = held(pic);
  await play(game, [...moves, rewards]);
  expect(held(pic) - before).toBe(gain);
});

it('asks the server for the levels of a pass with two paid tracks, even when none is due', async () => {
  await startAlone(game, Id.ZiYuanPass);
  await game.advance(1);
  await game.open('prefab_ziYuanPass', GameModule.Activity_ZiYuanPass);
  await game.waitForText('prefab_ziYuanPass/window/topSlider', '0/');
  await game.tap('prefab_ziYuanPass/window/progressView/btn_getLow');
  expect(await toastText(game)).toBe('没有可领取的奖励');
});

it.each(['without a state', 'without data'])('leaves the tab of a limited pack that comes %s', async form => {
  await startAlone(game, Id.ChannelServerDaily, Id.ChannelServerLimit);
  game.server.world.moveClock(4 * DAY);
  await game.advance(1);
  const limited = ActivityManager.Instance.getActivity(Id.ChannelServerLimit)!;
  if (form === 'without data')
    vi.spyOn(limited, 'getDetailData').mockImplementation(take => take?.(undefined as never));
  await game.open('prefab_channelserver', GameModule.Activity_ChannelServer);
  const [tab, page] = ['btnGroup/btnLimit', 'node_daily'].map(path => findNode(`prefab_channelserver/window/${path}`)!);
  await game.tap('prefab_channelserver/window/btnGroup/btnLimit');
  await game.waitFor(() => !tab.active && page.active);
});

it("shows the store's prices overseas", async () => {
  const edition = vi.spyOn(SdkConfig, 'key', 'get').mockReturnValue('br_1');
  Pay.Instance.requestProductIdList();
  await startAlone(game, Id.DailyGift, Id.YiYuanTeHui, Id.ZiYuanPass, Id.ChannelServerLimit, Id.Coach);
  await game.advance(1);
  const listed = Pay.Instance.getSdkInfoByProductId;
  const store = vi.spyOn(Pay.Instance, 'getSdkInfoByProductId').mockImplementation(productId => {
    const priceNumber = listed(productId)!.priceNumber / 2;
    return { ...listed(productId)!, priceNumber, price: `R$${priceNumber.toFixed(2)}` };
  });
  for (const [way, path, prices] of [
    [dailyGifts, 'prefab_dailygift', ['R$3.00', 'R$24.00', 'R$22.50']],
    [opening('prefab_yyth', GameModule.Activity_YiYuanTeHui), 'prefab_yyth', ['R$0.50']],
    [opening('prefab_ziYuanPass', GameModule.Activity_ZiYuanPass), 'prefab_ziYuanPass', ['R$15.00', 'R$34.00']],
    [opening('prefab_channelserver', GameModule.Activity_ChannelServer), 'prefab_channelserver', ['R$9.00']],
    [coachShop, COACH_PACKS, ['R$15.00']],
  ] as const) {
    await play(game, [way, pause]);
    for (const price of prices) expect(game.textOf(path)).toContain(price);
    expect(game.textOf(path)).not.toContain('¥');
  }
  for (const spy of [edition, store]) spy.mockRestore();
});

import { expect, it } from 'vitest';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { MonthCard } from '../../../src/names/shop';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { forceActivity } from '../../world/activities/registry';
import { vipStanding } from '../../world/money/vip';
import { playerOf } from '../../world/player';
import { counted } from '../../world/progress/counters';
import { countHeld, give } from '../../world/rewards';
import { mailsOf } from '../../world/society/mail';
import { levelCapOf } from '../../world/squad/cards/Card';
import { breakCost } from '../../world/squad/cards/cardLevels';
import { lineupOf } from '../../world/squad/lineups';
import { addCard, cardOf, cardsOf } from '../../world/squad/roster';
import { DAY, MINUTE } from '../../world/time/periods';

async function enter(name = 'veteran', random?: () => number) {
  const server = testServer({ random });
  const player = await TestPlayer.enter(server, name);
  return { player, world: server.world, account: server.world.accountNamed(name)! };
}

it.each([
  ['shop@buy', { id: 1001, num: 2 }, '剩余购买次数不足'],
  ['transport@upTransport', { id: 9 }, '联赛等级不足'],
  ['transport@upTransport', { id: 2 }, '已经拥有该交通工具'],
  ['shop@buyPackShop', { id: 2, num: 1 }, '该礼包不能免费领取'],
  ['activity@getReward', { activityId: ActivityId.Tequan, param: MonthCard.luxury }, '现在不能激活该月卡'],
  ['market@markUp', { marketShopId: 1 }, '请先尝试正常签约'],
  ['market@marketSign', { marketShopId: 99, useSignProp: 0 }, '转会市场已刷新'],
  ['sell@agreeTransaction', { playerSellId: 1 }, '该报价已失效'],
  ['cardShop@call', { type: 10 }, '抽取次数有误'],
])('refuses %s with %o, and takes nothing', async (command, args, message) => {
  const { player, account } = await enter();
  const before = { ...playerOf(account) };
  expect(player.refusal(command, args)).toBe(message);
  expect(playerOf(account)).toEqual(before);
});

it('gives a new club, too, the free pack that it sees', async () => {
  const { player } = await enter('new');
  const free = player.ask('shop@getPackInfo').packShopInfo.find(({ cost }: { cost: number }) => cost === 0);
  expect(player.ask('shop@buyPackShop', { id: free.id, num: 1 }).reward).toHaveLength(free.reward.length);
});

it('mails the share of a month card once a day, until the card ends', async () => {
  const { player, world, account } = await enter();
  const shares = () => mailsOf(account).filter(({ title }) => title === '普通月卡每日奖励').length;
  const visitIn = (days: number) => {
    world.moveClock(days * DAY);
    player.ask('pay@info');
    return shares();
  };
  expect([visitIn(1), visitIn(0), visitIn(1), visitIn(30)]).toEqual([1, 1, 2, 2]);
});

it('sells a starter only when somebody can take his place, and gives back what his levels and breaks have cost', async () => {
  const { player, world, account } = await enter('new');
  world.run(() => Object.assign(playerOf(account), { playerLv: 20, memberExp: 1e6 }));
  const [starter] = lineupOf(account).ids;
  player.ask('sell@sell', { playerMemberId: starter });
  world.moveClock(3 * MINUTE);
  expect(player.refusal('sell@agreeTransaction', { playerSellId: 1 })).toBe('没有替补可以顶替他的位置');
  const substitute = world.run(() => addCard(account, 1018));
  const material = breakCost(cardOf(account, starter));
  world.run(() => give(account, [material]));
  const { memberExp } = playerOf(account);
  player.ask('member@upMemberLv', { playerMemberId: starter, lv: levelCapOf(cardOf(account, starter)) });
  player.ask('member@memberBreak', { playerMemberId: starter });
  player.ask('sell@agreeTransaction', { playerSellId: 1 });
  expect([playerOf(account).memberExp, countHeld(account, material)]).toEqual([memberExp, material.num]);
  expect(lineupOf(account).ids[0]).toBe(substitute.id);
  expect(cardsOf(account).some(({ id }) => id === starter)).toBe(false);
});

it('keeps the promises of the draw for the unluckiest player, and notes them in his history', async () => {
  const { player } = await enter('veteran', () => 0);
  const tens = Array.from({ length: 10 }, () => player.ask('cardShop@call', { type: 2 }).reward);
  expect(tens.map(ten => ten.at(-1).quality)).toEqual([4, 4, 4, 4, 4, 4, 4, 4, 4, 5]);
  expect(player.ask('cardShop@getExploreRecord', { type: 1 })).toMatchObject({
    nextRedTimes: 0,
    exploreType: [{ times: 100 }],
  });
});

it('gives a super wish half of the chance of his quality, for good', async () => {
  const { player, world, account } = await enter();
  const activityId = ActivityId.BrazilPreActivity;
  world.run(() => forceActivity(account, activityId, 'start'));
  const [first, second] = player.ask('activity@getInfo', { activityId }).baxiMemberList;
  player.ask('activity@chooseCoach', { activityId, coachId: 1, param: first.reward[0].id });
  const odds: { id: number; prob: number }[] = player.ask('activity@getProb', { activityId }).normalCall.members;
  expect(odds.find(({ id }) => id === first.reward[0].id)?.prob).toBeCloseTo(0.017 / 2, 6);
  expect(player.refusal('activity@chooseCoach', { activityId, coachId: 1, param: second.reward[0].id })).toContain(
    '不能更改',
  );
});

it('counts money once: when it buys pay points, and not again when those are spent', async () => {
  const { player, world, account } = await enter('new');
  const paid = () => [counted(account, 'paid'), vipStanding(account).currVipPoint];
  player.ask('pay@createPayOrder', { itemId: 'payPoint_30' });
  world.moveClock(MINUTE);
  expect(paid()).toEqual([30, 300]);
  player.ask('pay@payTest', { itemId: 'recharge_30' });
  expect([playerOf(account).payPoint, ...paid()]).toEqual([0, 30, 300]);
});

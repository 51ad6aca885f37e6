import { describe, expect, it } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { testAccount } from '../../testing/testAccount';
import { pay, playerOf } from '../player';
import { give, take } from '../rewards';
import { DAY, spanOf } from '../time/periods';
import { count, counted } from './counters';
import { claimGoal, claimGoals, type GoalList, listGoals } from './goals';
import { buyMore, type Limit, left, use } from './limits';

const diamonds = (num: number) => itemReward('icon_diam', num);

it('counts what is spent in either way, and nothing of a refused request', () => {
  const { account, act } = testAccount();
  act(() => give(account, [diamonds(100)]));
  act(() => pay(account, { diam: 10 }));
  act(() => take(account, [diamonds(5)]));
  expect(() => act(() => take(account, [diamonds(5), itemReward('icon_money', 1)]))).toThrow('欧元不足');
  expect(counted(account, 'spent:diam')).toBe(15);
});

it.each([
  ['day', new Date(2026, 2, 1), new Date(2026, 2, 2)],
  ['week', new Date(2026, 1, 23), new Date(2026, 2, 2)],
  ['season', new Date(2026, 2, 1), new Date(2026, 3, 1)],
] as const)('finds the %s of a Sunday night', (period, start, end) => {
  expect(spanOf(period, new Date(2026, 2, 1, 23, 59).getTime())).toEqual({ start: +start, end: +end });
});

describe('limits', () => {
  const fights: Limit = { key: 'fights', period: 'day', max: 3, more: { uses: 2, prices: [diamonds(10)] } };

  it.each([4, 0, -1, 1.5])('refuse %d uses of three', times => {
    const { account, act } = testAccount();
    expect(() => act(() => use(account, fights, times))).toThrow('次数');
    expect(left(account, fights)).toBe(3);
  });

  it('sell more as long as there are prices, and forget both with the day', () => {
    const { account, world, act } = testAccount();
    act(() => use(account, fights, 3));
    expect(() => act(() => buyMore(account, fights))).toThrow('钻石不足');
    act(() => give(account, [diamonds(50)]));
    act(() => buyMore(account, fights));
    expect([left(account, fights), playerOf(account).diam]).toEqual([2, 40]);
    expect(() => act(() => buyMore(account, fights))).toThrow('购买次数已用完');
    world.moveClock(DAY);
    expect(left(account, fights)).toBe(3);
  });
});

describe('goals', () => {
  const goals = [1, 3].map(target => ({
    id: target,
    intro: '',
    progress: 'matchWon' as const,
    target,
    reward: [diamonds(target)],
  }));
  const daily: GoalList = { key: 'daily', period: 'day', goals };
  const forever: GoalList = { key: 'forever', period: 'ever', goals };

  it('give once, and only when they are reached', () => {
    const { account, act } = testAccount();
    expect(() => act(() => claimGoals(account, daily))).toThrow('没有可领取的奖励');
    act(() => count(account, 'matchWon', 2));
    expect(listGoals(account, daily)).toMatchObject([
      { state: 1, request: { curr: 1, target: 1 } },
      { state: 0, request: { curr: 2, target: 3 } },
    ]);
    act(() => claimGoal(account, daily, 1));
    expect(() => act(() => claimGoal(account, daily, 1))).toThrow('已领取');
    expect(() => act(() => claimGoal(account, daily, 3))).toThrow('尚未完成');
    expect(() => act(() => claimGoal(account, daily, 7))).toThrow('不存在');
    expect(playerOf(account).diam).toBe(1);
  });

  it('give like things as one when several are claimed at once', () => {
    const { account, act } = testAccount();
    act(() => count(account, 'matchWon', 3));
    const sum = daily.goals.reduce((all, { reward }) => all + reward[0]!.num, 0);
    expect(act(() => claimGoals(account, daily))).toMatchObject([{ pic: 'icon_diam', num: sum }]);
  });

  it('begin anew with their period', () => {
    const { account, world, act } = testAccount();
    act(() => count(account, 'matchWon', 2));
    act(() => [daily, forever].map(list => claimGoals(account, list)));
    world.moveClock(DAY);
    act(() => count(account, 'matchWon'));
    const states = (list: GoalList) => listGoals(account, list).map(({ state }) => state);
    expect([states(daily), states(forever)]).toEqual([
      [1, 0],
      [2, 1],
    ]);
  });
});

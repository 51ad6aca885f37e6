import { expect, it } from 'vitest';
import type { QuizMatch } from '../../../src/features/guess/records';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { DAY, HOUR } from '../../world/time/periods';

async function atTheBooth() {
  const server = testServer();
  const player = await TestPlayer.enter(server, 'veteran');
  const quiz: QuizMatch[] = player.ask('quiz@getInfo').quiz;
  const newest = () => player.ask('quiz@getRecord').quizRecords.at(-1);
  return { world: server.world, player, quiz, id: quiz[0].id, newest };
}

it('refuses tickets that are unsound, too high or too late, and takes nothing for them', async () => {
  const { player, id } = await atTheBooth();
  const before = player.ask('quiz@getInfo');
  for (const [change, refusal] of [
    [{ points: 0 }, '请求参数有误'],
    [{ points: 'NaN' }, '请求参数有误'],
    [{ points: 10_001 }, '已达到今日竞猜上限'],
    [{ bwinId: 3 }, '请选择比赛结果'],
    [{ quizId: `${id},${id}.0`, bwinId: '0,0' }, '请选择比赛结果'],
    [{ quizId: id - 1 }, '比赛已经开始，不能竞猜'],
  ] as const)
    expect(player.refusal('quiz@play', { quizId: id, bwinId: 0, points: 100, ...change })).toBe(refusal);
  expect(player.ask('quiz@getInfo')).toEqual(before);
});

it('stakes points once the coupons are gone, and gives each back as it was paid', async () => {
  const { world, player, id, newest } = await atTheBooth();
  player.ask('quiz@play', { quizId: id, bwinId: 0, points: 9900 });
  world.moveClock(DAY);
  expect(player.refusal('quiz@cancel', { recordId: newest().id })).toBe('比赛已经开始，不能修改');

  const before = player.ask('quiz@getInfo');
  const ticket = { quizId: before.quiz[0].id, bwinId: 0, points: 300 };
  player.ask('quiz@play', ticket);
  expect(player.ask('quiz@getInfo')).toMatchObject({ quizPoints1: 0, quizPoints2: before.quizPoints2 - 200 });
  const another = { ...ticket, recordId: newest().id, quizId: before.quiz[1].id };
  expect(player.refusal('quiz@modify', another)).toBe('不能加入其他比赛');
  player.ask('quiz@cancel', { recordId: newest().id });
  expect(player.ask('quiz@getInfo')).toEqual(before);
});

it('gives the gift of a match once, and only while it is listed', async () => {
  const { world, player, quiz } = await atTheBooth();
  const { id } = quiz.find(({ rewardState }) => rewardState === 1)!;
  expect(player.ask('quiz@getReward', { id }).reward).toHaveLength(1);
  expect(player.refusal('quiz@getReward', { id })).toBe('没有可领取的奖励');
  world.moveClock(6 * HOUR);
  expect(player.refusal('quiz@getReward', { id: id + 6 })).toBe('没有可领取的奖励');
});

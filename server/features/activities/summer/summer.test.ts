import { expect, it } from 'vitest';
import { quizQuestions } from '../../../../content/catalogue/quizQuestions';
import { ActivityId } from '../../../../src/names/ActivityId';
import { TestPlayer, testServer } from '../../../testing/TestPlayer';
import { forceActivity } from '../../../world/activities/registry';
import { mailsOf } from '../../../world/society/mail';
import { DAY } from '../../../world/time/periods';

async function playing(activityId: ActivityId, random?: () => number) {
  const server = testServer({ random });
  const { world } = server;
  const player = await TestPlayer.enter(server, 'veteran');
  const account = world.accountNamed('veteran')!;
  world.run(() => forceActivity(account, activityId, 'start'));
  return {
    world,
    player,
    account,
    info: () => player.ask('activity@getInfo', { activityId }),
    claim: (param: string | number) => player.ask('activity@getReward', { activityId, param }),
    mails: (title: string) => mailsOf(account).filter(mail => mail.title.includes(title)),
  };
}

it('plays the tournament down to one champion, and mails each stage that a supported team reaches', async () => {
  const { world, info, claim, mails } = await playing(ActivityId.DLS_Guess);
  const left: number[] = [];
  claim(1);
  for (let stage = 1; stage <= 7; stage++) {
    world.moveClock(DAY);
    left.push(info().teamInfo.filter(({ round }: { round: number }) => round === stage).length);
    expect(mails('冠军竞猜')).toHaveLength(info().myTeamInfo.round);
  }
  expect(left).toEqual([48, 32, 16, 8, 4, 2, 1]);
});

it('pays a focus match by its result, and not before it', async () => {
  const { world, info, claim, mails } = await playing(ActivityId.DLS_JDSS);
  claim(1);
  expect(mails('焦点赛事')).toEqual([]);
  for (let day = 1; day < 10; day++) {
    world.moveClock(DAY);
    claim(1);
  }
  const due = info().recordList.flatMap(({ result }: { result: number }) => ({ 1: 120, 3: 60 })[result] ?? []);
  expect(
    mails('焦点赛事')
      .map(({ items }) => items[0].num)
      .reverse(),
  ).toEqual(due);
});

it('asks sixty different questions in six days, and gives all stars for right answers', async () => {
  const { world, info, claim, player } = await playing(ActivityId.DLS_ZSWD);
  const asked = new Set<string>();
  for (let turn = 1; turn <= 60; turn++) {
    const { title, options } = info();
    asked.add(title);
    claim(options.indexOf(quizQuestions.find(question => question.title === title)!.options[0]));
    if (turn % 10 === 0) world.moveClock(DAY);
  }
  expect(asked.size).toBe(60);
  expect(player.ask('activity@getExploreRecord', { activityId: ActivityId.DLS_ZSWD }).record[5]).toEqual({
    day: 6,
    totalReward: 155,
    complete: 1,
    accuracy: 1,
  });
});

it('gives a sure penalty for three misses, and takes the free kick before the tickets', async () => {
  const { player, info, claim } = await playing(ActivityId.DianQiu, () => 0.99);
  const activityId = ActivityId.DianQiu;
  expect(player.refusal('activity@chooseCoach', { activityId, coachId: 7002, param: 1 })).toContain('不能选择');
  player.ask('activity@chooseCoach', { activityId, coachId: 7001, param: 1 });
  expect(player.refusal('activity@getReward', { activityId, param: '0_1' })).toContain('必杀');
  expect(claim(0).win).toBe(false);
  expect(info()).toMatchObject({ freeBattleTimes: 0, battleTimes: 50, missScore: 1 });
  expect([claim(1).win, claim(0).win, claim('1_1').win]).toEqual([false, false, true]);
  expect(info()).toMatchObject({ battleTimes: 47, skillTimes: 0, missScore: 0 });
});

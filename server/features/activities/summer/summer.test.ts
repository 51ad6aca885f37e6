/*
 * Plays the summer activities through the requests a client sends, each test on a server of its
 * own with a veteran for whom the activity has been forced to start. Time passes only where a test
 * moves the world's clock.
 */
import { expect, it } from 'vitest';
import type { GuessInfo } from '../../../../src/activities/summer/records';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { TeamState } from '../../../../src/names/activities/summer';
import { TestPlayer, testServer } from '../../../testing/TestPlayer';
import { forceActivity } from '../../../world/activities/registry';
import { countHeld } from '../../../world/rewards';
import { mailsOf } from '../../../world/society/mail';
import { DAY } from '../../../world/time/periods';
import { tokens } from './tokens';

async function veteranIn(activityId: ActivityId) {
  const server = testServer();
  const player = await TestPlayer.enter(server, 'veteran');
  const { world } = server;
  const account = () => world.accountNamed('veteran')!;
  world.run(() => forceActivity(account(), activityId, 'start'));
  return { player, world, account };
}

it('answers a repeated report of a picture level, and pays for it once', async () => {
  const activityId = ActivityId.DLS_ZhaoCha;
  const { player, world, account } = await veteranIn(activityId);
  const held = () => world.run(() => countHeld(account(), tokens(0)));
  // The array below is evaluated from left to right, so both reports are in before the holdings
  // are compared: each answers 32, yet only 32 are added in all.
  const report = () => player.ask('activity@getReward', { activityId, param: 1 }).reward[0].num;
  const before = held();
  expect([report(), report(), held() - before]).toEqual([32, 32, 32]);
  expect(player.refusal('activity@getReward', { activityId, param: 3 })).toContain('尚未开放');
});

it('mails the stages that a team reaches, and takes a new pick once it is out', async () => {
  const activityId = ActivityId.DLS_Guess;
  const { player, world, account } = await veteranIn(activityId);
  const info = (): GuessInfo => player.ask('activity@getInfo', { activityId });
  const pick = (teamId: number) => ({ activityId, param: teamId });
  // The team with the lowest support rate, the first of them on a tie.
  const outsider = info().teamInfo.find(({ supportRate }, _, all) => all.every(one => one.supportRate >= supportRate))!;
  player.ask('activity@getReward', pick(outsider.teamId));
  expect(player.refusal('activity@getReward', pick(1))).toContain('不能');

  // Each turn jumps to the end of the current stage and asks again. It stops when the picked team
  // has fallen behind the round or no time is left.
  while (info().leftTime && info().myTeamInfo!.round >= info().round) world.moveClock(info().leftTime);
  const { myTeamInfo, teamInfo } = info();
  const prizes = world.run(() => mailsOf(account()).filter(({ title }) => title.includes('晋级')));
  // One mail is expected for each round that the team got through, so the count has to equal the
  // round it reached.
  expect([myTeamInfo!.state, prizes.length]).toEqual([TeamState.out, myTeamInfo!.round]);

  const { teamId } = teamInfo.find(({ chooseState }) => chooseState === 1)!;
  player.ask('activity@getReward', pick(teamId));
  expect(info().myTeamInfo).toMatchObject({ teamId, state: TeamState.playing });
});

// Both activities check the argument before the day, so the refusal about a new day also shows
// that 1 is a valid answer in each. Asking for the info again is what makes the same answer
// acceptable.
it.each([
  ['question', ActivityId.DLS_ZSWD],
  ['match', ActivityId.DLS_JDSS],
])("takes no answer to yesterday's %s for today's", async (_what, activityId) => {
  const { player, world } = await veteranIn(activityId);
  const answer = { activityId, param: 1 };
  player.ask('activity@getInfo', { activityId });
  world.moveClock(DAY);
  expect(player.refusal('activity@getReward', answer)).toContain('新的一天');
  player.ask('activity@getInfo', { activityId });
  player.ask('activity@getReward', answer);
});

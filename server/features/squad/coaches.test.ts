/*
 * Tests the coach commands, the coach group, formation levels and the talks before a league match,
 * each through a veteran player's requests. Where a request can't bring about the needed state, a
 * test changes the world directly through `world.run`. The numbers expected here depend on the
 * coaches and formation levels with which a veteran starts.
 */
import { expect, it } from 'vitest';
import { enterVeteran } from '../../testing/enterVeteran';
import { playerOf } from '../../world/player';
import { coachOf } from '../../world/squad/coaches';
import { ownTeam } from '../../world/squad/teams';
import { spendTeamTalk, teamTalkStages } from '../../world/squad/teamTalk';

// The veteran's coaches 2, 6 and 7 are copies of one, and 2 sits in the coach group.
it.each([
  ['coach@upStar', { id: 6, consumerIds: '2' }, '教练组中的教练不能被消耗'],
  ['coach@upStar', { id: 6, consumerIds: '6' }, '材料不符合要求'],
  ['coach@upStar', { id: 6, consumerIds: '8' }, '材料不符合要求'],
  ['coach@upStar', { id: 2, consumerIds: '6,7' }, '材料不符合要求'],
  ['coach@upStar', { id: 2, consumerIds: '6,6' }, '找不到该教练'],
  ['coach@upLv', { id: 6, lv: 61 }, '已达到等级上限'],
  ['coach@reset', { id: 6 }, '等级为1，无需重置'],
  ['fm@upLv', { id: 99 }, '没有这个阵型'],
  ['coachHb@upTalent', { param: '1,999' }, '教练天赋点不足'],
  ['coachHb@upTalent', { param: '2,31' }, '天赋等级有误'],
  ['coachHb@upTalent', { param: '2,-1' }, '天赋等级有误'],
  ['league@updateCoachEvent', { id: 1 }, '没有这个选项'],
  ['league@updateEventBuff', { eventId: 10 }, '没有这个选项'],
])('refuses %s with %j', async (command, args, message) => {
  // Coach 2 needs a single copy at this point, so `6,7` is one too many. With `6,6` the first
  // mention already uses the coach up, and the second finds nobody.
  expect((await enterVeteran()).player.refusal(command, args)).toBe(message);
});

it('advances a coach of five stars without weakening him, and gives back the levels of what is spent', async () => {
  const { player, world, account } = await enterVeteran();
  const experience = playerOf(account).coachexp;
  // Coach 6 is paid up to level 20 and spent below. The final comparison of experience thus proves
  // that the whole price comes back.
  player.ask('coach@upLv', { id: 6, lv: 20 });
  // Five stars turn the next step into a rise in quality, which costs one copy more: `6,7`,
  // refused in the table above, is now the right number.
  world.run(() => Object.assign(coachOf(account, 2), { star: 5 }));

  const { attrsBefore, attrsAfter } = player.ask('coach@upStar', { id: 2, consumerIds: '6,7' });
  for (const key in attrsBefore) expect(attrsAfter[key]).toBeGreaterThan(attrsBefore[key]);
  expect(coachOf(account, 2)).toMatchObject({ quality: 6, star: 0 });
  expect(playerOf(account).coachexp).toBe(experience);
});

it('offers for a slot whom it can take, and seats who grows at the cost of the head coach', async () => {
  const { player } = await enterVeteran();
  const seats = () => player.ask('coachGroup@getInfo').list[0].coachList.map(({ id }: { id?: number }) => id);
  const offered: { id: number }[] = player.ask('coachGroup@getSubCoaches', { id: 1, slot: 0 }).subCoaches;
  expect(offered.length).toBeGreaterThan(3);
  for (const { id } of offered) {
    // Coach 1 steps in for 2 or 3 when that one is the coach on offer, because a group with the
    // same coach twice would be refused.
    const others = [2, 3].map(seated => (seated === id ? 1 : seated));
    player.ask('coachGroup@update', { id: 1, coaches: [id, ...others].join() });
  }
  // Puts 2 into the first slot. Coach 6 then consumes him and must stand in that same slot, with
  // the other two unmoved.
  player.ask('coachGroup@update', { id: 1, coaches: '2,1,3' });
  player.ask('coach@upStar', { id: 6, consumerIds: '2' });
  expect(seats()).toEqual([6, 1, 3]);
});

it("counts a formation's levels only for line-ups that play it", async () => {
  const { player, world, account } = await enterVeteran();
  const ladder = { type: 62 };
  const strengths = () => world.run(() => [ownTeam(account), ownTeam(account, ladder)].map(team => team.battlePoint));
  // Opens the ladder's line-up for editing, so that the change of formation below applies to it
  // and not to the main one.
  player.ask('formation@getFormationInfo', ladder);
  player.ask('formation@changeFormation', { formationId: 4 });
  const [main, own] = strengths();
  player.ask('fm@upLv', { id: 4 });
  // Holds only because the collection doesn't advance: a veteran's levels add up to 58, and 59
  // still makes five full tens. A sum that reached 60 would lift the main team as well.
  expect(strengths()[0]).toBe(main);
  expect(strengths()[1]).toBeGreaterThan(own);
});

it('keeps the offers before a league match, and lifts the team by the choices for that one match', async () => {
  const { player, world, account } = await enterVeteran();
  const { randomEventList: plans } = player.ask('league@getCoachEvent');
  // Asking again must repeat the offers, or a player could draw until he liked them.
  expect(player.ask('league@getCoachEvent').randomEventList).toEqual(plans);
  player.ask('league@updateCoachEvent', { id: plans[0].id });
  const [answer] = player.ask('league@getEvent').randomEventList;
  expect(teamTalkStages(account)).toEqual({ coachEventStage: 2, eventStage: 1 });
  player.ask('league@updateEventBuff', { eventId: answer.id });

  const factors = () => world.run(() => Object.values(spendTeamTalk(account)));
  // The first call of `factors` uses up the choices, so the second, on the next line, must find
  // every factor back at 1. The order of these two lines matters.
  expect(Math.max(...factors())).toBeGreaterThan(1);
  expect(new Set(factors())).toEqual(new Set([1]));
  expect(teamTalkStages(account)).toEqual({ coachEventStage: 0, eventStage: 0 });
});

/*
 * Plays the campaign through a test server, mostly with the requests that a client sends, and
 * checks its balance, refusals and rewards. Most tests call enter for a server with seeded chance
 * and one player, bring the account into position inside world.run, and then ask. The two balance
 * tests need no server: they work on a bare test account with playOut and the rules themselves.
 */
import { expect, it } from 'vitest';
import { itemByPic } from '../../../content/catalogue/items';
import { stageIds } from '../../../content/catalogue/stages';
import type { StageLine } from '../../../src/model/records/competitions/campaign';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { BattleType, Outcome } from '../../../src/names/match/battle';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { testAccount } from '../../testing/testAccount';
import { stageTeam } from '../../world/bots/botTeam';
import { seeded } from '../../world/chance';
import { runCommand } from '../../world/commands';
import { playOut } from '../../world/match';
import { gainExperiencePastCaps, playerOf } from '../../world/player';
import { counted } from '../../world/progress/counters';
import { ownTeam } from '../../world/squad/teams';
import { DAY } from '../../world/time/periods';
import { stageFixture, starsFor } from './fixtures';
import { dropsOf, energyCost, firstWinBonus, minLevel } from './rules';

/**
 * The fixed seed makes the draws repeat from run to run. own looks the player up anew at each
 * call, so it shows the state after the latest request.
 */
async function enter(user = 'veteran') {
  const server = testServer({ random: seeded('campaign') });
  const player = await TestPlayer.enter(server, user);
  return { world: server.world, player, own: () => playerOf(server.world.accountNamed(user)!) };
}

it('lets a new squad win the first stages, and stops it at the end of the chapter', () => {
  const host = ownTeam(testAccount().account);
  // Plays the stage with the seeds 0 to 29 and counts the matches that earn a star, so the bounds
  // below are out of 30.
  const wins = (stageId: number) =>
    Array.from({ length: 30 }, (_, seed) =>
      playOut({ ...stageFixture(stageId), id: 'test', type: BattleType.Fuben, seed, host }),
    ).filter(match => starsFor(stageId, match) > 0).length;
  // The first stage is scripted to be won, hence no tolerance here; the others leave room for
  // chance.
  expect(wins(101)).toBe(30);
  for (const stageId of [102, 103]) expect(wins(stageId)).toBeGreaterThan(22);
  expect(wins(109)).toBeLessThan(8);
});

it('offers a stage that can be swept for a material before one that is still to be won', async () => {
  const { world, player } = await enter('new');
  const account = world.accountNamed('new')!;
  // The commands run in the order in which they are written, so the stage is set last.
  for (const [command, param] of Object.entries({ tutorial: 'skip', level: '10', stage: '303' }))
    world.run(() => runCommand(command, account, world, param));
  const { itemInfo } = player.ask('bag@getBreakItemInfo', { id: itemByPic('item_bandage')!.id });
  // Stage 303 is reached but not won. As the latest reached stage it would lead the list, but the
  // line that can be swept is sorted above it; the three unreached ones follow.
  expect(itemInfo.map(({ state }: StageLine) => state)).toEqual([2, 1, 0, 0, 0]);
  expect(itemInfo[1].armyId).toBe(303);
});

it('asks for no level that three days of sweeps do not bring, and in the first chapters for none at all', () => {
  const ENERGY_A_DAY = 600;
  // One account goes through all the stages, so experience from earlier ones carries over to the
  // later ones.
  const { account, act } = testAccount();
  const gain = (experience: number) => act(() => gainExperiencePastCaps(account, experience));
  for (const [index, stageId] of stageIds.slice(1).entries()) {
    // The slice has dropped the first stage, so the same index in the full list points at the
    // stage before this one.
    const before = stageIds[index];
    const sweep = dropsOf(before).find(({ reward }) => reward.pic === 'icon_exp')!.reward.num;
    // Stands for the first win of the stage before: its bonus, whose first entry must be the
    // experience, and the ordinary drop.
    gain(firstWinBonus(before)[0].num + sweep);
    let energy = 0;
    // Goes on in steps of ten sweeps until the level suffices. A stage that costs 6 adds 60 energy
    // a step, so the sum can be up to nine sweeps too high.
    for (; playerOf(account).playerLv < minLevel(stageId); energy += 10 * energyCost(before)) gain(10 * sweep);
    // Before a stage below 500 no sweep at all may be needed, later at most 1800 energy.
    expect(energy, `before stage ${stageId}`).toBeLessThanOrEqual(stageId < 500 ? 0 : 3 * ENERGY_A_DAY);
  }
});

// The last two rows use the same stage with its attempts untouched: 4 wins are more than a day
// allows, and a storm is refused while attempts are left.
it.each([
  ['power@createPowerMatch', { armyId: 1101 }, '请先通关前面的关卡'],
  ['power@getPowerInfo', { powerId: 11 }, '该章节尚未解锁'],
  ['power@quickAtt', { armyId: 1009, num: 1 }, '通关后才能扫荡'],
  ['power@quickAtt', { armyId: 909, num: 4 }, '今日的挑战次数已用完'],
  ['power@stormAtt', { armyId: 909, num: 1 }, '挑战次数用完后才能强攻'],
])('refuses %s %o and charges nothing', async (command, args, message) => {
  const { player, own } = await enter();
  expect(player.refusal(command, args)).toBe(message);
  // Sweeps and storms pay their energy before the last checks, so the full 120 also shows that a
  // refused request leaves no charge behind.
  expect(own().energy).toBe(120);
});

it('sweeps as often as the energy suffices, and gives the attempts back on the next day', async () => {
  const { world, player, own } = await enter();
  const attempts = () => player.ask('power@getArmyInfo', { armyId: 903 }).attTimes;
  world.run(() => Object.assign(own(), { energy: 14 }));
  player.ask('power@quickAtt', { armyId: 903, num: 5 });
  // A win costs 6, so 14 energy pays for 2 of the 5 asked wins. That leaves 2 energy, and 3 of the
  // 5 attempts.
  expect([own().energy, attempts()]).toEqual([2, 3]);
  // With 2 energy not even one win can be paid, and the request is refused instead of sweeping
  // zero times.
  expect(player.refusal('power@quickAtt', { armyId: 903, num: 1 })).toBe('体力不足');
  world.moveClock(DAY);
  expect(attempts()).toBe(5);
});

it('brings the player whom the next lesson puts on the pitch, also when a call was missed', async () => {
  const { world, player } = await enter('new');
  const account = world.accountNamed('new')!;
  const call = () => player.ask('cardShop@callStar').reward.map(({ id }: { id: number }) => id);
  const promisedOf = (ids: number[]) => ids.filter(id => [1042, 1018].includes(id));
  world.run(() => {
    runCommand('task', account, world, '4010');
    runCommand('stage', account, world, '105');
  });
  // Two affordable calls with none made stand for a missed call, which is what makes both promised
  // players due at once.
  expect(player.ask('cardShop@getPowerInfo').canTimes).toBeGreaterThan(1);
  expect(promisedOf(call())).toEqual([1042, 1018]);
  // Nobody is promised any more, so all three players of a small call are drawn.
  expect(call()).toHaveLength(3);
});

it('gives as much experience for a win as the stage has promised, the first time and later', async () => {
  const { world, player } = await enter('new');
  const account = world.accountNamed('new')!;
  world.run(() => runCommand('tutorial', account, world, 'skip'));
  const experienceIn = (reward: RewardRecord[]) => reward.find(({ pic }) => pic === 'icon_exp')!.num;
  // The first round includes the bonus of a first win and the second does not. This needs the
  // first match to be won, which the script of stage 101 sees to.
  const gains = [1, 2].map(() => {
    const promised = experienceIn(player.ask('power@getArmyInfo', { armyId: 101 }).reward);
    player.ask('power@createPowerMatch', { armyId: 101 });
    expect(experienceIn(player.ask('match@endMatch').reward)).toBe(promised);
    return promised;
  });
  expect(gains[0]).toBeGreaterThan(gains[1]);
});

it('counts a defence that has earned stars as a match won, also when it has conceded', async () => {
  const { world, player } = await enter('new');
  const account = world.accountNamed('new')!;
  world.run(() => {
    runCommand('tutorial', account, world, 'skip');
    runCommand('stage', account, world, '102');
  });
  const results = Array.from({ length: 25 }, () => {
    player.ask('power@createPowerMatch', { armyId: 102 });
    return player.ask('match@endMatch');
  });
  const passed = results.filter(({ star }) => star > 0);
  // Makes sure that the case in question occurs among the 25 matches; without it the next check
  // could pass on clean sheets alone.
  expect(passed.some(({ guestScore }) => guestScore > 0)).toBe(true);
  expect(results.filter(({ result }) => result === Outcome.won)).toEqual(passed);
  expect(counted(account, 'matchWon')).toBe(passed.length);
});

it('settles a stage that was left before it shows the chapter', async () => {
  const { player } = await enter('new');
  // The match is begun but never ended, so the next request has to settle it.
  player.ask('power@createPowerMatch', { armyId: 101 });
  const [first, second] = player.ask('power@getPowerInfo').armyList;
  // The second stage is open exactly if the first one has earned a star, and the last line rules
  // out that both are simply 0.
  expect(second.state).toBe(Number(first.star > 0));
  // The stars of one stage do not reach the 5 that the first call costs.
  expect(player.ask('cardShop@getPowerInfo')).toMatchObject({ allStarNum: first.star, canTimes: 0 });
  expect(first.star).toBeGreaterThan(0);
});

it('lets nobody play on both sides, and shows the same opponents before the match as in it', async () => {
  const { world, player, own } = await enter();
  const eleven = world.run(() => ownTeam(world.accountNamed('veteran')!)).members.map(({ memberId }) => memberId);
  const sharesPlayer = (id: number) => stageTeam(id).members.some(({ memberId }) => eleven.includes(memberId));
  // Takes the first stage whose team has a player of the veteran's eleven, as the test would prove
  // nothing with a team that shares none.
  const armyId = stageIds.find(sharesPlayer)!;
  // Opens that stage and lifts the level, so that neither check refuses the match.
  world.run(() => Object.assign(own(), { armyId, playerLv: 100 }));
  const names = (members: { name: string }[]) => members.map(({ name }) => name);
  const { attTeam, defTeam } = player.ask('formation@getPowerFormationInfo', { armyId });
  expect(names(defTeam.members).filter(name => names(attTeam.members).includes(name))).toEqual([]);
  expect(names(player.ask('power@createPowerMatch', { armyId }).defTeam.member)).toEqual(names(defTeam.members));
});

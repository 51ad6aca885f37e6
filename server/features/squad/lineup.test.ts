/*
 * Tests how line-ups are edited, and how players pass on their levels. The main test follows one
 * match through both halves, where the second copies the first until it is changed itself.
 * Requests for a line-up are more than questions here: the one asked for last is the one that the
 * next change applies to. The remaining tests cover refusals, locked coach slots, and what an
 * exchange of levels gives back or takes off.
 */
import { expect, it } from 'vitest';
import type {
  FormationCoach,
  FormationRecord,
  LineupEntry,
  SubstituteEntry,
} from '../../../src/model/records/squad/FormationRecord';
import { enterVeteran } from '../../testing/enterVeteran';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { playerOf } from '../../world/player';
import { maxLevelOf, newCard } from '../../world/squad/cards/Card';
import { levelCost } from '../../world/squad/cards/cardLevels';
import { cardsOf, singleCard } from '../../world/squad/roster';

/** The move that brings anybody from the bench into a player's slot. */
function replacing(player: TestPlayer, { line, x }: LineupEntry, but: LineupEntry[]) {
  const bench: SubstituteEntry[] = player.ask('formation@getSubMembers', { line, x }).subMember;
  // Compares by member and not by card, because another card of somebody already in the list would
  // be no newcomer.
  const fresh = bench.find(({ id }) => but.every(({ memberId }) => memberId !== id))!;
  // A move is written as card, x and line, in that order.
  return { formationStr: `${fresh.playerMemberId}|${x}|${line}` };
}

it('lets a second half follow the first, with three substitutions and the same choices', async () => {
  const { player } = await enterVeteran();
  // Also switches editing to that half, which is why some calls below ignore the result.
  const half = (args: number): FormationRecord => player.ask('formation@getFormationInfo', { type: 40, args });
  const main = half(7).attTeam.members;
  const { members } = player.ask('formation@changeMember', replacing(player, main[10], main)).attTeam;
  // The change was made in the first half, so the second shows it too and counts no substitution.
  expect(half(8).attTeam).toMatchObject({ members, changeTimes: 0 });

  // Still editing the second half, opened just above. Three players are replaced one by one, and
  // the fourth attempt goes beyond the limit.
  for (const n of [1, 2, 3])
    expect(player.ask('formation@changeMember', replacing(player, members[n], members)).attTeam.changeTimes).toBe(n);
  expect(player.refusal('formation@changeMember', replacing(player, members[4], members))).toBe('换人次数已用完');

  const second = half(8).attTeam.members;
  half(7);
  // The newcomer must be in neither half: the second has three players of its own by now, and one
  // of them would blur the result.
  const change = replacing(player, members[5], [...members, ...second]);
  const newcomer = Number.parseInt(change.formationStr, 10);
  player.ask('formation@changeMember', change);
  // Expected is the second half as it was, except that the newcomer stands where the replaced
  // starter stood. Its own substitutions survive a change to the first half.
  const ids = second.map(({ playerMemberId: id }) => (id === members[5].playerMemberId ? newcomer : id));
  expect(half(8).attTeam.members.map(({ playerMemberId }) => playerMemberId)).toEqual(ids);

  half(7);
  player.ask('formation@changeFormation', { formationId: 1 });
  expect([half(7), half(8)].map(({ formationId }) => formationId)).toEqual([1, 1]);

  // Sent while the second half is being edited, yet both halves must show the choice.
  player.ask('formation@updateAI', { param: '2,1' });
  expect([half(7), half(8)].map(({ attTeam }) => attTeam.aiParam)).toEqual(['2,1', '2,1']);
  // The main line-up must have come through all these edits unchanged.
  expect(player.ask('formation@getPowerFormationInfo').attTeam.members).toEqual(main);
});

it('tells a team that cannot choose its formation yet of a level above its own', async () => {
  const { player, world, account } = await enterVeteran();
  world.run(() => Object.assign(playerOf(account), { playerLv: 9 }));
  // Skips the first slot and checks that the others name a level which this team hasn't reached.
  const [, ...locked] = player.ask('formation@getPowerFormationInfo').myCoachs;
  expect(Math.min(...locked.map(({ unlockLv }: FormationCoach) => unlockLv))).toBeGreaterThan(9);
});

it.each([
  ['formation@getFormationInfo', { type: 100 }, '没有这套阵容'],
  ['formation@getPowerFormationInfo', { armyId: 110 }, '没有这个关卡'],
  ['formation@changeMember', { formationStr: '99999|9|0' }, '找不到该球员'],
  ['formation@changeMember', { formationStr: '1|1|0' }, '该位置无法上阵'],
  ['member@exchangeMember', { fromId: 1, toId: 1 }, '只能换给等级更低的球员'],
  ['coachGroup@update', { coaches: '1,1,0' }, '同名教练不能同时上任'],
  ['coachGroup@update', { coaches: '1,x,0' }, '找不到该教练'],
])('refuses %s with %j', async (command, args, message) => {
  // Several rows give no line-up type, so they apply to whichever line-up a veteran edits from the
  // start.
  expect((await enterVeteran()).player.refusal(command, args)).toBe(message);
});

it('gives back the levels and breaks that a newcomer cannot take over', async () => {
  const { player, world, account } = await enterVeteran();
  const cards = cardsOf(account);
  const from = cards.find(card => maxLevelOf(card) === 120)!;
  // The receiver needs a lower limit than the giver, and level 1, since levels go only to a player
  // of lower level.
  const to = cards.find(card => maxLevelOf(card) < 100 && card.lv === 1)!;
  const limit = maxLevelOf(to);
  // Keeps the id but replaces the card with a new one, five levels above what the receiver can
  // hold. Exactly these five must come back as experience.
  world.run(() => Object.assign(singleCard(account, from.id), newCard(from.memberId, { id: from.id, lv: limit + 5 })));
  const before = playerOf(account).memberExp;

  const { reward } = player.ask('member@exchangeMember', { fromId: from.id, toId: to.id });
  expect([from, to].map(({ id }) => cardsOf(account).find(card => card.id === id)!.lv)).toEqual([1, limit]);
  expect(playerOf(account).memberExp - before).toBe(levelCost(limit, limit + 5).num);
  // Two rewards: the experience for the levels, and what the breaks had cost.
  expect(reward).toHaveLength(2);
});

it('takes off what a player cannot wear at the level that an exchange leaves him', async () => {
  const player = await TestPlayer.enter(testServer(), 'veteran');
  const keeper = () => player.ask('member@getMemberInfo', { playerMemberId: 1 });
  const fresh = player.ask('member@getList').memberList.find(({ memberLv }: { memberLv: number }) => memberLv === 1);
  // Makes sure that the keeper has a number skill to lose; without this the last check could pass
  // for nothing.
  expect(keeper().numberSkill).not.toBe(0);
  player.ask('member@exchangeMember', { fromId: 1, toId: fresh.playerMemberId });
  expect(keeper()).toMatchObject({ numberSkill: 0, equipInfo: Array(3).fill({ isEmpty: true }) });
});

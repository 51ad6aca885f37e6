import { beforeEach, expect, it } from 'vitest';
import { TaskState } from '../../../src/names/TaskState';
import type { PostRecord } from '../../../src/squad/appoint/records';
import type { LocalServer } from '../../LocalServer';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { setMainTask } from '../../world/mainTask';
import { singleCard } from '../../world/squad/roster';
import { storeOf } from '../../world/structures/stores';

const [COOK, TRAINER] = [1, 7];
const BENCH = 14;

let server: LocalServer;
let player: TestPlayer;

const account = () => server.world.accountNamed('veteran')!;
const meals = () => storeOf(account(), 'meals').once[0].num;
const appoint = (type: number, playerMemberId: number) => player.request('structure@appoint', { type, playerMemberId });
const post = (type: number): PostRecord =>
  player.ask('structure@getAppointInfo').appointInfo.find((one: PostRecord) => one.type === type);

beforeEach(async () => {
  server = testServer();
  player = await TestPlayer.enter(server, 'veteran');
});

it('raises a yield by the bonus of who sits in its post, and leaves him there when another post is full', () => {
  const before = meals();
  appoint(COOK, 1);
  const bonus = post(COOK).allEffect;
  expect(meals()).toBeGreaterThan(before);
  for (const id of [4, 5]) appoint(TRAINER, id);
  expect(appoint(TRAINER, 1).data.msg).toBe('该岗位没有空位');
  expect(post(COOK).allEffect).toBe(bonus);
  player.ask('structure@removeAppoint', { type: TRAINER, playerMemberId: 5 });
  appoint(TRAINER, 1);
  expect(post(COOK).allEffect).toBe(0);
});

it('keeps what waits in the stores as it was, whoever takes or leaves a post', () => {
  const waiting = () => storeOf(account(), 'meals').waiting[0].num;
  server.world.moveClock(3_600_000);
  const before = waiting();
  const fans = storeOf(account(), 'fans').waiting;
  player.ask('structure@autoAppoint');
  expect([waiting(), storeOf(account(), 'fans').waiting]).toEqual([before, fans]);
  server.world.moveClock(60_000);
  expect(waiting()).toBe(before + meals());
  player.ask('structure@autoRemoveAppoint');
  expect(waiting()).toBeGreaterThan(before + meals());
  const { reward } = player.ask('player@getHandupReward', { output: 1 });
  expect([reward[0]!.num > before, waiting()]).toEqual([true, 0]);
});

it('keeps it, too, when a player in a post begins anew and is trained again', () => {
  appoint(COOK, 1);
  server.world.moveClock(3_600_000);
  const waiting = () => storeOf(account(), 'meals').waiting[0].num;
  const before = waiting();
  player.ask('member@resetMember', { playerMemberId: 1 });
  const rate = meals();
  player.ask('member@upMemberLv', { playerMemberId: 1, lv: 20 });
  expect([meals() > rate, waiting()]).toEqual([true, before]);
});

it('tells once of a bonus that has risen', () => {
  appoint(COOK, BENCH);
  server.world.run(() => Object.assign(singleCard(account(), BENCH), { lv: 40 }));
  for (let n = 0; n < 2; n++) post(COOK);
  expect(player.pushed('push@tips').filter(({ tips }) => tips.appointLv)).toHaveLength(1);
});

it('seats an invited friend once, and keeps no picture that is no safe address', async () => {
  const friend = await TestPlayer.enter(server, 'new');
  const invitation = { invitePlayerId: account().playerId, type: 2, extInfo: 'file:///secret' };
  const before = meals();
  expect(player.refusal('structure@acceptInvite', invitation)).toBe('该邀请已失效');
  friend.ask('structure@acceptInvite', invitation);
  expect(friend.refusal('structure@acceptInvite', { ...invitation, type: 1 })).toBe('你已经在这位好友的球队任职');
  expect(player.ask('structure@getInviteAppointInfo').appointInfo[1].indexInfo[0]).toMatchObject({
    effect: 5,
    extInfo: '',
  });
  expect(meals()).toBeGreaterThan(before);
});

it('counts the first appointment for its task, also when the player is dismissed at once', () => {
  player.ask('structure@autoRemoveAppoint');
  server.world.run(() => setMainTask(account(), 4020));
  appoint(COOK, 1);
  player.ask('structure@removeAppoint', { type: COOK, playerMemberId: 1 });
  expect(player.ask('task@doneTask', { taskId: 4020 }).state).toBe(TaskState.claimed);
});

import { expect, it } from 'vitest';
import { avatarReward, titleReward } from '../../../content/catalogue/looks';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { playerOf } from '../../world/player';
import { give } from '../../world/rewards';
import { HOUR } from '../../world/time/periods';

const withHair = (hair: string) => ({ str: `${hair},face_user,clothes_user_s,pants_user_s,skin_fleshcolor,,,,,` });

it.each([
  ['avatar@save', withHair('hair_12'), '尚未获得'],
  ['avatar@save', withHair('face_1'), '形象数据有误'],
  ['avatar@save', withHair(''), '形象数据有误'],
  ['player@useTitle', { titleId: 1 }, '尚未获得'],
  ['player@setRole', { headPicId: 0 }, '没有这个物品'],
  ['teamdress@save', { id: 2 }, '尚未获得'],
  ['player@breakPlayerLv', {}, '球队等级尚未达到上限'],
])('refuses a new player %s %j', async (command, args, message) => {
  expect((await TestPlayer.enter(testServer())).refusal(command, args)).toBe(message);
});

it('takes back what was lent, and never shortens what was given for good', async () => {
  const server = testServer();
  const { world } = server;
  const player = await TestPlayer.enter(server);
  const account = world.accountNamed('new')!;
  const title = 'super_cup_champion';
  world.run(() => give(account, [titleReward(title, 60), avatarReward('hair_12'), avatarReward('hair_12', 60)]));
  player.ask('player@useTitle', { titleId: titleReward(title).id });
  player.ask('avatar@save', withHair('hair_12'));
  expect(playerOf(account).playerRole).toContain(title);
  world.moveClock(25 * HOUR);
  const { playerRole, avatar } = player.ask('player@getPlayerInfo');
  expect([playerRole.includes(title), avatar]).toEqual([false, withHair('hair_12').str]);
});

it('gives diamonds for a look that is won a second time', async () => {
  const server = testServer();
  await TestPlayer.enter(server);
  const hair = avatarReward('hair_12');
  const won = server.world.run(() => give(server.world.accountNamed('new')!, [hair, hair]));
  expect(won.map(({ pic }) => pic)).toEqual(['hair_12', 'icon_diam']);
});

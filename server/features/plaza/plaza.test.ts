import { expect, it } from 'vitest';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { playerOf } from '../../world/player';
import { mailsOf } from '../../world/society/mail';
import { DAY } from '../../world/time/periods';

async function inPlaza() {
  const server = testServer();
  const player = await TestPlayer.enter(server, 'veteran');
  player.ask('move@enter', { x: 0, y: 50 });
  return { server, player, account: server.world.accountNamed('veteran')! };
}

it.each([
  ['fifa@donate', { times: 101 }, '今天的捐献已达上限'],
  ['fifaCard@recvChest', { type: 5, num: 1 }, '宝箱已经不在了'],
  ['fifaCard@recvChest', { type: 1, num: 5 }, '请求参数有误'],
  ['move@move', { x: 'far', y: 0 }, '位置有误'],
  ['fifa@buy', { id: 108, num: 1 }, '足协10级解锁'],
])('refuses %s %o', async (command, args, message) => {
  const { player } = await inPlaza();
  expect(player.refusal(command, args)).toBe(message);
});

it("pays for chests with the day's points before the contribution", async () => {
  const { player, account } = await inPlaza();
  const before = playerOf(account).fifaContribution;
  player.ask('fifaCard@send', { id: 6 });
  expect(player.ask('fifaCard@recvChest', { type: 5, num: 1 }).leftAvatarChestPoint).toBe(0);
  expect(playerOf(account).fifaContribution).toBe(before - 100);
});

it('lets only the leader rename, and not twice in a row', async () => {
  const { server, player } = await inPlaza();
  const other = await TestPlayer.enter(server, 'new');
  expect(other.refusal('fifa@setName', { name: '新足协' })).toContain('贡献第一');
  player.ask('fifa@setName', { name: '新足协' });
  expect(player.refusal('fifa@setName', { name: '老足协' })).toContain('太频繁');
});

it("mails the week's prize once, and begins the ranking anew", async () => {
  const { server, player, account } = await inPlaza();
  for (let sent = 0; sent < 6; sent++) player.ask('fifaCard@send', { id: 6 });
  server.world.moveClock(7 * DAY);
  server.world.moveClock(DAY);
  expect(player.ask('fifaCard@getRankInfo').myRank.rank).toBe(-1);
  expect(mailsOf(account).filter(mail => mail.title === '花车人气榜')).toHaveLength(1);
});

import { expect, it } from 'vitest';
import type { PlazaEvent } from '../../../src/features/plaza/records';
import { PresenceType } from '../../../src/names/society/plaza';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { bots } from '../../world/bots/bots';
import { seeded } from '../../world/chance';
import { playerOf } from '../../world/player';
import { mailsOf } from '../../world/society/mail';
import { DAY, HOUR, MINUTE } from '../../world/time/periods';
import { draw, playerPrizes } from '../../world/trade/draws';
import { Crowd } from './Crowd';
import { lyingChests } from './chests';
import { callShow, isShowOn } from './stage/programme';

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

it('announces no more chests than one can pick up', async () => {
  const { player, account } = await inPlaza();
  for (let sent = 0; sent < 12; sent++) player.ask('gm@gmcommand', { cmd: 'float', param: '6' });
  const floats = player
    .pushed('push@fifa')
    .flatMap(push => push.event.events.flatMap((event: PlazaEvent) => ('carList' in event ? event.carList : [])));
  expect(floats.reduce((sum, { chestNum }) => sum + chestNum, 0)).toBe(lyingChests(account)[5]);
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

it('leaves the chests of a float lying when the day turns', async () => {
  const { server, player } = await inPlaza();
  player.ask('fifaCard@send', { id: 7 });
  server.world.moveClock(DAY);
  expect(player.ask('fifaCard@recvChest', { type: 10, num: 1 }).reward).toHaveLength(1);
});

it('puts a player on the stage with what he has drawn, for an hour', async () => {
  const { server, player, account } = await inPlaza();
  const [{ name }] = server.world.run(() => draw(account, { key: 'luck', prizes: playerPrizes({ 5: 1 }) }));
  const firstOnStage = () => {
    server.world.run(() => callShow(server.world));
    server.world.moveClock(10_000);
    return player.ask('laurens@enter', { x: 0, y: -500 }).players[0];
  };
  expect(firstOnStage()).toMatchObject({ playerId: account.playerId, cards: [{ name }] });
  server.world.moveClock(HOUR);
  expect(firstOnStage().playerId).not.toBe(account.playerId);
});

it('takes an invitation to the stage back that would lead to a closed door', async () => {
  const { server, player } = await inPlaza();
  const invitations = () => {
    player.ask('game@heartbeat');
    return player.pushed('push@laurensInvite');
  };
  server.world.run(() => callShow(server.world));
  expect(invitations().at(-1)).toEqual({ invite: { flag: 1 } });
  while (isShowOn(server.world)) server.world.moveClock(MINUTE);
  expect([invitations().at(-1), invitations()]).toEqual([{}, []]);
});

it('sends no bot farther than a figure can walk, however far apart the players stand', () => {
  const company = [
    { x: -4000, y: 0 },
    { x: 4000, y: 0 },
  ];
  const crowd = new Crowd(seeded('crowd'), { left: -4300, right: 4300, bottom: 0, top: 0 }, 1, bots, company[0]);
  let [x, way] = [crowd.members[0].x, 0];
  for (let second = 0; second < 600; second += 0.5)
    for (const event of crowd.beat(company)) {
      if (event.eventType === PresenceType.role_refresh) continue;
      if (event.eventType === PresenceType.role_move) way += Math.abs(event.x - x);
      x = event.x;
    }
  expect(way).toBeLessThan(600 * 400);
});

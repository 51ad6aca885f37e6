/*
 * Checks that one platform user gets a separate club on each game server, and that the server list
 * shows both clubs.
 */
import { expect, it } from 'vitest';
import { DEFAULT_NAME } from '../../../src/names/guide/tutorial';
import { TestPlayer, testServer } from '../../testing/TestPlayer';

it('leads a platform login over the server list into a club of its own on each server', async () => {
  const server = testServer();
  const list = async () => {
    const { body } = await server.get(new URL('http://test/getServersListForClient?userId=kim'));
    return JSON.parse(String(body)).data;
  };
  const login = (serverId: string) =>
    TestPlayer.gateway(server, 'yxBXANDLogin', { token: 'kim', serverId, yxSource: 'h5' });
  expect((await list()).myServerList).toEqual([]);
  // A login to server 5 is refused, and the final list shows that it left no club there.
  expect((await login('5')).data.msg).toBe('服务器维护中');
  const first = TestPlayer.resume(server, (await login('1')).data.gateway.sessionId);
  const second = TestPlayer.resume(server, (await login('2')).data.gateway.sessionId);
  first.ask('player@setName', { name: '北辰飞虎' });
  // The name given on server 1 must not show up on server 2.
  expect(second.ask('player@getPlayerInfo')).toMatchObject({ playerName: DEFAULT_NAME, yx: 'h5' });
  // The unnamed club sees DEFAULT_NAME in its own record, but the list calls it 经理 with a number.
  expect((await list()).myServerList).toMatchObject([
    { serverId: '1', roleInfo: { playerName: '北辰飞虎', playerLv: 1 } },
    { serverId: '2', roleInfo: { playerName: expect.stringMatching(/^经理\d+$/) } },
  ]);
});

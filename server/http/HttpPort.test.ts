import { once } from 'node:events';
import { get } from 'node:http';
import { afterAll, expect, it, vi } from 'vitest';
import { WebSocket } from 'ws';
import { contentSource } from '../../content';
import { ServerType } from '../../src/names/ServerType';
import { encodeRequest } from '../../src/net/frame/requestFrame';
import { harmless } from '../guardLog';
import { serverInfo } from '../net/serverKinds';
import { TestPlayer, testServer } from '../testing/TestPlayer';
import { HttpPort } from './HttpPort';

const server = testServer({ content: contentSource, files: { '/': async () => 'the game' } });
const http = new HttpPort(server, ['club.example']);
const port = await http.open(0, '127.0.0.1');
const OWN = `http://127.0.0.1:${port}`;
const OTHER = 'http://other.example';
const LOGIN = '/gateway.action?command=user@login&userName=new&password=new';
const BROWSER = { 'user-agent': 'Mozilla/5.0' };

afterAll(() => http.close());

async function statusOf(path: string, headers: Record<string, string> = {}): Promise<number> {
  const [response] = await once(get({ host: '127.0.0.1', port, path, headers }), 'response');
  return response.resume().statusCode;
}

it.each([
  ['a program that is no browser', 200, LOGIN, {}],
  ['its own page', 200, LOGIN, { ...BROWSER, 'sec-fetch-site': 'same-origin' }],
  ['its own page in a home network', 200, LOGIN, { ...BROWSER, referer: `${OWN}/` }],
  ['a name that it was given', 200, LOGIN, { host: 'club.example:8080' }],
  [
    'a link of another site to the game',
    200,
    '/?a=1',
    { 'sec-fetch-site': 'cross-site', 'sec-fetch-dest': 'document' },
  ],
  ['a frame of another site', 403, '/', { 'sec-fetch-site': 'cross-site', 'sec-fetch-dest': 'iframe' }],
  ['a link of another site to the login', 403, LOGIN, { 'sec-fetch-site': 'cross-site', 'sec-fetch-dest': 'document' }],
  ['a page on another port', 403, LOGIN, { 'sec-fetch-site': 'same-site' }],
  ['another site in a home network', 403, LOGIN, { ...BROWSER, referer: OTHER }],
  ['a page that hides its address', 403, LOGIN, BROWSER],
  [
    'a name that somebody else has pointed here',
    403,
    LOGIN,
    { host: 'other.example', 'sec-fetch-site': 'same-origin' },
  ],
  ['a malformed host', 403, LOGIN, { host: 'a b' }],
  ['a lettering', 200, '/content/module-common-res/picture/ui/title/GOAL', {}],
  ['an endless lettering', 404, `/content/module-common-res/picture/ui/title/${'W'.repeat(15_000)}`, {}],
])('answers %s with %i', async (_who, status, path, headers) => {
  expect(await statusOf(path, headers)).toBe(status);
});

it('opens no socket for another site', async () => {
  const [error] = await once(new WebSocket(`${OWN}/`, { origin: OTHER }), 'error');
  expect(error.message).toContain('403');
});

it('drops a client that does not read', async () => {
  const { sessionId } = await TestPlayer.enter(server);
  const socket = new WebSocket(`${OWN}/socket`, { origin: OWN });
  await once(socket, 'open');
  const { serverId, serverType } = serverInfo(ServerType.Gateway);
  socket.send(encodeRequest(serverId, serverType, 1, 'reconnect', `sessionId=${sessionId}`).getBuffer());
  await once(socket, 'message');
  socket.pause();
  const account = server.world.accountNamed('new')!;
  const noise = Buffer.from(crypto.getRandomValues(new Uint8Array(60_000))).toString('base64');
  for (let i = 0; i < 600; i++) account.link?.push('push@like', { noise });
  await vi.waitUntil(() => !account.link, 10_000);
  socket.terminate();
});

it('logs neither secrets nor what a terminal would obey', () => {
  expect(harmless('a\x1b[2J\x9b\rb\n at c?password=secret&d')).toBe('a?[2J??b\n at c?password=***&d');
});

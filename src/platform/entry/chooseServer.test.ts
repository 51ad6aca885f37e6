import { expect, it } from 'vitest';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { chooseServer } from './chooseServer';
import { type ServerRecord, ServerStatus } from './ServerRecord';

setPlatform(new HeadlessPlatform());

const server = (serverId: string, more: Partial<ServerRecord> = {}) =>
  ({ zoneId: '1', serverId, ...more }) as ServerRecord;
const [a, b, c] = [
  server('a', { onlineDate: 300 }),
  server('b', { onlineDate: 100 }),
  server('c', { onlineDate: 200 }),
];
const none = { mine: [], recommended: [], newestZone: [] };

it.each([
  ['the last one, by its record in the newest zone', { ...none, mine: [server('b')], newestZone: [a, b] }, '1|b', b],
  ['the last one of another zone', { ...none, mine: [c, a], newestZone: [b] }, '1|a', a],
  ['the first of the player’s own when the last one is gone', { ...none, mine: [c, a], newestZone: [b] }, '1|x', c],
  ['a recommended one for a newcomer', { ...none, recommended: [b], newestZone: [a, b] }, '', b],
  ['the oldest of the newest zone', { ...none, newestZone: [a, b, c] }, '', b],
  ['none when there is none', none, '1|a', undefined],
])('chooses %s', (_, lists, last, chosen) => {
  expect(chooseServer(lists, last)).toBe(chosen);
});

it('keeps a choice, but sees when the server has opened', () => {
  const closed = server('a', { statusValue: ServerStatus.notOpen });
  expect(chooseServer({ ...none, newestZone: [b, a] }, '', closed)).toBe(a);
  expect(chooseServer({ ...none, newestZone: [b] }, '', closed)).toBe(closed);
});

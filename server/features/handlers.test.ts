import { expect, it } from 'vitest';
import { Actions } from '../../src/net/actions/Actions';
import { findHandler } from '../net/registry';
import '.';

const sources = import.meta.glob<string>(['../../src/**/*.ts', '!../../src/**/*.test.ts'], {
  eager: true,
  query: '?raw',
  import: 'default',
});

const NEVER_SENT = [
  // The editor of a team battle says "ready" in place of starting the match.
  'TeamBattleCreateMatch',
  // Only pointed at the server of a live match, with their sisters.
  'KFMatchBattleGetHalfTimeInfo',
  'KFMatchBattlePing',
];

it('answers every command that the client names', () => {
  const named = new Set(Object.values(sources).flatMap(text => text.match(/(?<=\bActions\.)\w+/g) ?? []));
  const requests = Object.entries(Actions).filter(([name, { command }]) => named.has(name) && !/^push/.test(command));
  const unanswered = requests.filter(([, { command, serverType }]) => !findHandler(command.trim(), serverType));
  expect(unanswered.map(([name]) => name)).toEqual(NEVER_SENT);
});

import { expect, it } from 'vitest';
import { BattleType } from '../../../src/names/match/battle';
import { upTo } from '../../../src/names/upTo';
import { testServer } from '../../testing/TestPlayer';
import { botTeam } from '../bots/botTeam';
import { keptResult, knockout, resultOf, roundRobin, seedOrder, standings } from '.';

it.each([4, 5, 8])('lets each of %i entrants host each other once, and nobody play twice in a round', count => {
  const rounds = roundRobin(upTo(count), 2);
  const games = rounds.flat().map(({ host, guest }) => `${host}-${guest}`);
  expect([games.length, new Set(games).size]).toEqual([count * (count - 1), count * (count - 1)]);
  for (const round of rounds)
    expect(new Set(round.flatMap(({ host, guest }) => [host, guest])).size).toBe(count - (count % 2));
});

it('orders a table by points, then by goal difference', () => {
  const table = standings(
    ['a', 'b', 'c'],
    [
      { host: 'a', guest: 'c', score: [1, 0] },
      { host: 'c', guest: 'b', score: [1, 3] },
      { host: 'a', guest: 'b', score: [2, 2] },
    ],
  );
  expect(table.map(({ entrant, points, goals, conceded }) => [entrant, points, goals, conceded].join())).toEqual([
    'b,4,5,3',
    'a,4,3,2',
    'c,0,1,4',
  ]);
});

it('fills a bracket as far as it is decided, with the best two in different halves', () => {
  const bracket = knockout(seedOrder(upTo(8)), tie => (tie.round < 3 ? Math.min(tie.host, tie.guest) : undefined));
  expect(bracket[2]).toEqual([{ round: 3, index: 0, host: 1, guest: 2, winner: undefined }]);
});

it('plays a match once, and forgets it two seasons later', () => {
  const { world } = testServer();
  const edition = (season: number) => ({ owner: world.shared, name: 'test', season });
  let played = 0;
  const fixture = () => ({ type: BattleType.Match, host: botTeam(++played, 9000), guest: botTeam(0, 9000) });
  world.run(() => {
    expect(resultOf(edition(1), 'm', fixture)).toEqual(resultOf(edition(1), 'm', fixture));
    expect(played).toBe(1);
    resultOf(edition(3), 'm', fixture);
    expect(keptResult(edition(1), 'm')).toBeUndefined();
  });
});

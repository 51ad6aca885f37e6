import { beforeAll, expect, it } from 'vitest';
import { serverInfo } from '../../server/net/serverKinds';
import { type Friendly, playOut, startLiveFriendly } from '../../server/world/match';
import { findLiveMatch, joinLiveMatch, leave } from '../../server/world/match/running/liveMatches';
import { castTeam } from '../../server/world/match/staging';
import { openMatch } from '../../src/common/console/gameMaster';
import { ServerType } from '../../src/names/ServerType';
import { leaveMatch, playMatch } from './harness/match';
import { playGame } from './harness/playGame';

const game = playGame();

beforeAll(() => game.enter(), 60_000);

it.each<[string, (playerId: string) => Friendly, late: number]>([
  ['a player', id => ({ host: { ...castTeam('host'), id } }), 0],
  ['a guest who comes in the second half', id => ({ guest: { ...castTeam('guest'), id } }), 70],
  ['a spectator', () => ({}), 0],
])(
  "keeps %s in step with the server's clock, up to the server's score",
  async (_who, teams, late) => {
    const { world } = game.server;
    const account = world.accountNamed('veteran')!;
    const friendly = {
      seed: 3,
      host: castTeam('host'),
      guest: castTeam('guest'),
      ...teams(account.playerId),
    };
    const { fixture } = world.run(() => startLiveFriendly(account, friendly));
    world.run(() => leave(account));
    world.moveClock(late * 1000);
    world.run(() => joinLiveMatch(account, fixture.type, String(fixture.id)));
    openMatch({
      live: { server: serverInfo(ServerType.KFMatchServer), coachPlayerId: fixture.guest.id || fixture.host.id },
    });
    const { blackBoard } = await playMatch(game, { choose: () => 'right', until: ({ blackBoard }) => blackBoard.end });
    const { decisions } = world.run(() => findLiveMatch(world, fixture.type, fixture.id))!;
    expect([blackBoard.scoreLeft, blackBoard.scoreRight]).toEqual(playOut(fixture, decisions).score);
    await playMatch(game);
    await game.advance(1);
    await leaveMatch(game);
  },
  120_000,
);

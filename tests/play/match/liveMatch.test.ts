import { beforeAll, expect, it, vi } from 'vitest';
import { serverInfo } from '../../../server/net/serverKinds';
import { TestPlayer } from '../../../server/testing/TestPlayer';
import { seeded } from '../../../server/world/chance';
import { type Friendly, playOut, startLiveFriendly } from '../../../server/world/match';
import { beginLiveMatch, findLiveMatch, joinLiveMatch, leave } from '../../../server/world/match/running/liveMatches';
import { castTeam } from '../../../server/world/match/staging';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { openMatch } from '../../../src/common/console/gameMaster';
import { BattleType } from '../../../src/names/match/battle';
import { ServerType } from '../../../src/names/ServerType';
import { decodeRequest } from '../../../src/net/frame/requestFrame';
import { Network } from '../../../src/net/Network';
import { findNode, shows } from '../harness/findNode';
import { leaveMatch, openedMatch, playMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { seededFriendly } from '../harness/seededMatch';
import { answerYes } from '../harness/windows';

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
    const account = game.veteran;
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

async function cutConnection(): Promise<void> {
  game.network.cut();
  await game.advance(2);
  game.network.restore();
  await game.advance(2);
}

/** The user is the host, or the partner of a team match who only looks on. */
function enter(type: BattleType, seed: number, isPartner = false, guestId?: string) {
  const { world } = game.server;
  const { playerId } = game.veteran;
  const { host, guest, script } = seededFriendly(game, seed);
  const sides = {
    host: { ...host!, id: isPartner ? 'other' : playerId },
    guest: { ...guest!, ...(guestId && { id: guestId }) },
  };
  const plan = { id: `${type}-${seed}`, seed, ...sides, script, partners: isPartner ? [playerId] : [] };
  const shootout = type === BattleType.pipei;
  const { fixture } = world.run(() => beginLiveMatch(world, type, { ...plan, shootout, kickoff: world.clock.now() }));
  if (type === BattleType.pipei)
    BattleManager.Instance.createPipeiMatch({ players: [], match: serverInfo(ServerType.Pipei) });
  else {
    Network.Instance.connMgr.setServerInfo(ServerType.KFTeamBattle, serverInfo(ServerType.KFTeamBattle));
    BattleManager.Instance.reenterTeamBattle();
  }
  return fixture;
}

const TROUBLES = { 'the connection is cut': cutConnection, 'the page is hidden': () => game.leave(25) };

it.each<[string, keyof typeof TROUBLES, BattleType, isPartner: boolean, seed: number]>([
  ['a ladder match', 'the connection is cut', BattleType.pipei, false, 1],
  ['a ladder match', 'the page is hidden', BattleType.pipei, false, 2],
  ['a team match', 'the connection is cut', BattleType.team, false, 3],
  ['a team match', 'the page is hidden', BattleType.team, false, 4],
  ["a partner's team match", 'the connection is cut', BattleType.team, true, 5],
])(
  "brings %s to the server's result, without a tap, when %s again and again",
  async (_what, trouble, type, isPartner, seed) => {
    const { world } = game.server;
    const random = seeded(seed);
    const fixture = enter(type, seed, isPartner);
    const { blackBoard: board } = await openedMatch(game);
    game.network.delay = 100;
    for (let troubles = 0; !board.end; troubles++) {
      expect([troubles < 100, findNode('prefab_tip_window')?.activeInHierarchy ?? false]).toEqual([true, false]);
      await game.advance(12 * random());
      await TROUBLES[trouble]();
    }
    game.network.delay = 0;
    await game.waitFor('prefab_battle_result', 30);
    const { decisions } = world.run(() => findLiveMatch(world, type, fixture.id))!;
    expect([board.scoreLeft, board.scoreRight]).toEqual(playOut(fixture, decisions).score);
    await leaveMatch(game);
  },
  120_000,
);

/** From the next connection on, the first request of each kind breaks it instead of arriving. */
function loseFirstRequests() {
  const { server, network } = game;
  const lost = new Set<string>(['reconnect']);
  const connect = server.connect.bind(server);
  const spy = vi.spyOn(server, 'connect').mockImplementation(socket => {
    const connection = connect(socket);
    const receive = connection.receive.bind(connection);
    connection.receive = message => {
      const { command } = decodeRequest(message as Uint8Array);
      if (lost.has(command)) return receive(message);
      lost.add(command);
      network.cut();
      network.restore();
    };
    return connection;
  });
  return { lost, end: () => spy.mockRestore() };
}

it('ends a match that nobody touches, although the first request of each kind is lost', async () => {
  const { lost, end } = loseFirstRequests();
  await cutConnection();
  enter(BattleType.pipei, 6, false);
  await openedMatch(game);
  await game.waitFor('prefab_battle_result', 400);
  expect([...lost]).toContain('rtmatch@getHalfCd');
  end();
  await leaveMatch(game);
});

/** Half time of a match against somebody who is there, too. */
async function restWithRival(seed: number) {
  const rival = await TestPlayer.enter(game.server, 'rival');
  enter(BattleType.pipei, seed, false, game.server.world.accountNamed('rival')!.playerId);
  const { blackBoard } = await openedMatch(game);
  await game.waitFor(() => blackBoard.inMiddleRest, 400);
  rival.ask('rtmatch@reEnterMatch');
  return { rival, blackBoard };
}

it('begins the second half although the connection has died without a word during the rest', async () => {
  const { rival, blackBoard } = await restWithRival(9);
  await game.tap('prefab_battle_zhanshu/mid/middlerest/btn_xiabanchang');
  await game.advance(1);
  game.network.die();
  rival.ask('rtmatch@halfReady');
  for (let seconds = 0; blackBoard.inMiddleRest && seconds < 90; seconds++) {
    if (shows('Modal/btn_retry')) await game.tap('Modal/btn_retry');
    await game.advance(1);
  }
  rival.leave();
  await game.waitFor('prefab_battle_result', 400);
  await leaveMatch(game);
});

it('begins the second half although the word of it got lost with the connection', async () => {
  const { rival, blackBoard } = await restWithRival(7);
  rival.ask('rtmatch@getHalfCd');
  await game.tap('prefab_battle_zhanshu/mid/middlerest/btn_xiabanchang');
  await game.advance(1);
  expect(blackBoard.inMiddleRest).toBe(true);
  game.network.cut();
  rival.ask('rtmatch@halfReady');
  game.network.restore();
  await game.waitFor(() => !blackBoard.inMiddleRest);
  rival.leave();
  await game.waitFor('prefab_battle_result', 400);
  await leaveMatch(game);
});

it('offers the way out to a player who comes back to half time when his match is long over', async () => {
  enter(BattleType.pipei, 8, false);
  const battle = await playMatch(game, { until: ({ blackBoard }) => blackBoard.inMiddleRest });
  game.network.cut();
  await game.leave(3600);
  game.network.restore();
  await game.waitFor('prefab_tip_window', 60);
  await answerYes(game);
  await game.waitFor(() => !battle.isValid);
});

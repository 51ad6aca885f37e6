import { beforeAll, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { seeded } from '../../../server/world/chance';
import type { Friendly, Sight } from '../../../server/world/match';
import { kindOf } from '../../../server/world/match/kinds';
import { ownMatchOf, settleLeftMatch } from '../../../server/world/match/running/ownMatch';
import { playsOf } from '../../../server/world/match/running/Running';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { TipManager } from '../../../src/common/tips/TipManager';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { Bundle } from '../../../src/engine/assets/Bundle';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { BattleType, MatchForm } from '../../../src/names/match/battle';
import { findNode } from '../harness/findNode';
import { leaveMatch, openedMatch, playMatch, runningMatch, skipMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { seededFriendly } from '../harness/seededMatch';
import { kickOff, playToEnd, serversScore } from '../harness/wholeMatch';

const game = playGame({}, /was never asked for/);
const told = vi.fn();
const paid = vi.fn();

beforeAll(async () => {
  await game.enter();
  core.message.keepOn(Events.Event_Battle_End, told);
  vi.spyOn(kindOf(BattleType.instance)!, 'settle').mockImplementation(paid);
}, 60_000);

beforeEach(() => {
  told.mockClear();
  paid.mockClear();
});

/** A match that its kind pays for. */
function start(friendly: Friendly) {
  kickOff(game, friendly);
  ownMatchOf(game.veteran)!.stake = { context: {} };
  return openedMatch(game);
}

/** Plays on for so many seconds, or to the end of the match. */
async function playFor(seconds: number) {
  const { clock } = game.server.world;
  const end = clock.now() + seconds * 1000;
  return playMatch(game, { until: ({ blackBoard }) => blackBoard.end || clock.now() >= end });
}

async function cutConnection(): Promise<void> {
  game.network.cut();
  await game.advance(2);
  game.network.restore();
  // Five attempts in a row that fail would lead back to the login.
  await game.advance(2);
}

it.each([
  ['the connection is cut', cutConnection, 0],
  ['the connection is cut', cutConnection, 4],
  ['the page is hidden', () => game.leave(20), 3],
  ['the page is hidden', () => game.leave(20), 5],
])('ends with the score of the server, and pays once, when %s again and again', async (_what, disturb, seed) => {
  const random = seeded(seed);
  const battle = await start(seededFriendly(game, seed));
  game.network.delay = 100;
  while (battle.isValid && !battle.blackBoard.end) {
    await playFor(5 * random());
    await disturb();
  }
  game.network.delay = 0;
  expect(await playToEnd(game)).toEqual(serversScore(game));
  expect([paid.mock.calls.length, told.mock.calls.length]).toEqual([1, 1]);
});

it.each([0, 7, 20, 41, 63, 80])('pays once when it is skipped as soon as can be after %i s', async seconds => {
  await start({ ...seededFriendly(game, seconds), form: MatchForm.full, shootout: false });
  await playFor(seconds);
  const { blackBoard } = await skipMatch(game);
  await leaveMatch(game);
  expect([blackBoard.scoreLeft, blackBoard.scoreRight]).toEqual(serversScore(game));
  expect([paid.mock.calls.length, told.mock.calls.length]).toEqual([1, 1]);
});

/** What nobody waits for. */
const SPARE = /^prefab_battle_(dam_normal|pet|scale|auto|coach)$/;

it('goes on without the numbers, bars and banners that can not be loaded', async () => {
  const load = core.loader.load.bind(core.loader);
  const lost = new Set<string>();
  const lose = vi.spyOn(core.loader, 'load').mockImplementation(request => {
    const { path = '', onComplete } = request;
    if (!SPARE.test(path)) return load(request);
    lost.add(path);
    queueMicrotask(() => onComplete?.(null));
  });
  kickOff(game, {});
  expect(await playToEnd(game)).toEqual(serversScore(game));
  expect([...lost]).toEqual(expect.arrayContaining(['prefab_battle_scale', 'prefab_battle_dam_normal']));
  lose.mockRestore();
});

/** Seconds. An attack that stood still for so long would be given up, and the player offered the way out. */
const LATE = 20;

/** What is still to be loaded when a match needs it, and a sight that does. */
it.each<[what: string, sight: Sight, files: RegExp]>([
  ["a partner's cut-in", 'FJLX', /^prefab_battle_mrt_skill$/],
  ["a combination's cut-in", 'SJK', /^heti/],
  ['the referee', 'corner', /^prefab_battle_referee$/],
])(
  'plays every attack of a match to its end, however late %s is',
  async (_what, sight, files) => {
    const { load } = Bundle.prototype;
    const delay = vi.spyOn(Bundle.prototype, 'load').mockImplementation(async function (this: Bundle, path, kind) {
      if (files.test(path)) await new Promise<void>(done => void core.scheduler.delayTask(() => done(), LATE));
      return load.call(this, path, kind);
    });
    const asked = vi.spyOn(TipManager.Instance, 'showWindow');
    onTestFinished(() => {
      delay.mockRestore();
      asked.mockRestore();
    });
    kickOff(game, { show: [sight, 'halfTime'] });
    expect(await playToEnd(game)).toEqual(serversScore(game));
    expect(asked).not.toHaveBeenCalled();
  },
  60_000,
);

it('plays the later one of two matches that open at the same time', async () => {
  kickOff(game, {});
  kickOff(game, {});
  expect(await playToEnd(game)).toEqual(serversScore(game));
});

/** Between them, they keep time in every way that a flow can: cut-ins, real seconds, tweens, loads, covers. */
const SCENES: Sight[][] = [['TXFC', 'DZSY', 'FJLX'], ['SDZS'], ['HXHJC'], ['WBBS'], ['CLSQ', 'XZQ'], ['penalty']];
const STRIDE = 0.9;

it.each(SCENES.map(scene => [scene]))('leaves nothing behind, and pays once, wherever %s is closed', async show => {
  for (let seconds = 0, isOver = false; !isOver; seconds += STRIDE) {
    paid.mockClear();
    await start({ show });
    isOver = (await playFor(seconds)).blackBoard.end;
    BattleManager.Instance.forceEndBattle();
    await game.advance(3);
    expect([runningMatch(), User.Instance.inBattle, gcore.uiMgr.uiLayer?.active]).toEqual([undefined, false, true]);
    expect(
      ['battleTask', 'Root/RootCanvas/Main/battleLayer2', 'prefab_battle_canvas'].filter(path => findNode(path)),
    ).toEqual([]);
    game.server.world.run(() => settleLeftMatch(game.veteran));
    expect(paid).toHaveBeenCalledOnce();
  }
});

it.each([
  ['before its shot and its set piece', 15, 1],
  ['after its shot and before its corner', 30, 8],
])(
  'leads over half time to the last round after an attack that was given up %s',
  async (_when, seed, play) => {
    const { turnManager } = await start({ ...seededFriendly(game, seed), script: undefined });
    const seat = () => ownMatchOf(game.veteran)!.seat;
    await playMatch(game, { until: () => seat().next === play });
    turnManager.currTurn!.abandon();
    await playMatch(game, { until: ({ blackBoard }) => blackBoard.end });
    expect(seat().next).toBe(playsOf(ownMatchOf(game.veteran)!).length);
    await playMatch(game);
    await leaveMatch(game);
  },
  60_000,
);

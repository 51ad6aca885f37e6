import { beforeAll, describe, expect, it, vi } from 'vitest';
import { type Friendly, friendlyReplay, startFriendly } from '../../server/world/match';
import { ownMatchOf } from '../../server/world/match/running/ownMatch';
import { BattleManager } from '../../src/common/battle/BattleManager';
import { core } from '../../src/core/core';
import { gcore } from '../../src/core/gcore';
import type { BattleEngine } from '../../src/match/BattleEngine';
import { User } from '../../src/model/User';
import { AttSide } from '../../src/names/BattleConst';
import { MatchForm, Outcome, ShotCode } from '../../src/names/battle';
import { Events } from '../../src/names/Events';
import { findNode } from './harness/findNode';
import { finishMatch, leaveMatch, openedMatch, playMatch, runningMatch } from './harness/match';
import { playGame } from './harness/playGame';
import { unskilled } from './harness/unskilled';

const game = playGame();
const account = () => game.server.world.accountNamed('veteran')!;
const ends = vi.fn();

const teams = () => ({ seed: 1, host: { ...unskilled('host'), id: account().playerId }, guest: unskilled('guest') });

/** Passes, duels and shots, and nothing else. */
const plain = { otherwise: { skills: [], direct: true } };
const twoGoals: Friendly = {
  form: MatchForm.attacks,
  script: {
    turns: [{ attSide: AttSide.left }, { attSide: AttSide.right }],
    otherwise: { ...plain.otherwise, midfield: 'won', dribble: 'won', shot: ShotCode.goal },
  },
};

beforeAll(async () => {
  await game.enter();
  core.message.keepOn(Events.Event_Battle_End, (_event, end) => ends(end));
}, 60_000);

function start(friendly: Friendly): Promise<BattleEngine> {
  ends.mockClear();
  BattleManager.Instance.initBattle(game.server.world.run(() => startFriendly(account(), { ...teams(), ...friendly })));
  return openedMatch(game);
}

/** What the client has counted by itself, before a result could correct it. */
async function playToEnd(battle: BattleEngine, choose?: () => 'left' | 'right'): Promise<number[]> {
  await playMatch(game, { choose, until: ({ blackBoard }) => blackBoard.end });
  const counted = [battle.blackBoard.scoreLeft, battle.blackBoard.scoreRight];
  await playMatch(game);
  await leaveMatch(game);
  return counted;
}

function serversScore(): number[] {
  const { hostScore = 0, guestScore = 0 } = ownMatchOf(account())!.result!;
  return [hostScore, guestScore];
}

describe('a match on the real server', () => {
  it.each([
    ['a full match', MatchForm.full],
    ['a timed one', MatchForm.timed],
    ['attacks until a goal', MatchForm.untilGoal],
    ['a defence', MatchForm.attacks],
  ])(
    'plays %s to its result, and tells the feature once',
    async (_name, form) => {
      let choices = 0;
      const battle = await start({ form, script: plain });
      expect(await playToEnd(battle, () => (choices++ % 2 ? 'left' : 'right'))).toEqual(serversScore());
      const { result } = ownMatchOf(account())!.result!;
      expect(ends.mock.calls).toEqual([[expect.objectContaining({ win: result === Outcome.won })]]);
      expect(User.Instance.inBattle).toBe(false);
      expect(gcore.uiMgr.uiLayer?.active).toBe(true);
      expect(findNode('battleTask') ?? findNode('prefab_battle_canvas')).toBeUndefined();
    },
    60_000,
  );

  it('is skipped to the result that the server has', async () => {
    await start({ script: plain });
    const { blackBoard } = await finishMatch(game);
    expect([blackBoard.jump, blackBoard.scoreLeft, blackBoard.scoreRight]).toEqual([true, ...serversScore()]);
    expect(ends).toHaveBeenCalledOnce();
  });

  it('is shown again as a replay, as often as one likes', async () => {
    const replay = game.server.world.run(() => friendlyReplay(account(), { ...teams(), ...twoGoals }));
    const before = JSON.stringify(replay);
    for (let i = 0; i < 2; i++) {
      BattleManager.Instance.playVedio(replay);
      expect(await playToEnd(await openedMatch(game))).toEqual([1, 1]);
    }
    expect(JSON.stringify(replay)).toBe(before);
  });
});

describe('a match in trouble', () => {
  it.each<[string, (battle: BattleEngine) => unknown]>([
    ['at a choice', ({ blackBoard }) => blackBoard.qteOpenFinish],
    ['while a frame is on its way', ({ pushHandler }) => pushHandler.isWaiting],
    ['as it ends', ({ blackBoard }) => blackBoard.end],
  ])('goes on when the connection is cut %s', async (_name, until) => {
    const battle = await start(twoGoals);
    game.network.delay = 100;
    await playMatch(game, { until });
    game.network.cut();
    if (battle.blackBoard.qteOpenFinish) await game.tap('prefab_battle_qte/left');
    await game.advance(2);
    game.network.restore();
    game.network.delay = 0;
    expect(await playToEnd(battle)).toEqual([1, 1]);
    expect(ends).toHaveBeenCalledOnce();
  });

  it('waits for a user who looks elsewhere, or reads a tip', async () => {
    const battle = await start(twoGoals);
    await playMatch(game, { until: ({ workflow }) => workflow.currFlow });
    await game.leave(60);
    core.message.dispatchEvent(Events.Event_Battle_Pause);
    await game.advance(14);
    core.message.dispatchEvent(Events.Event_Battle_Resume);
    expect(await playToEnd(battle)).toEqual([1, 1]);
  });

  it('is left when the server knows it no more', async () => {
    const battle = await start(twoGoals);
    await playMatch(game, { until: ({ blackBoard }) => blackBoard.qteOpenFinish });
    game.server.world.run(() => startFriendly(account()));
    await game.tap('prefab_battle_qte/left');
    await game.tap('prefab_tip_window/window/btn_left');
    await game.waitFor(() => !battle.isValid);
    expect(ends.mock.calls).toEqual([['quit']]);
  });

  it.each([0, 0.3, 0.6, 1, 2, 3.5, 5])('leaves nothing behind when it is closed after %s s', async seconds => {
    BattleManager.Instance.initBattle(
      game.server.world.run(() => startFriendly(account(), { ...teams(), ...twoGoals })),
    );
    await game.advance(seconds);
    BattleManager.Instance.forceEndBattle();
    await game.advance(20);
    expect([runningMatch(), User.Instance.inBattle, gcore.uiMgr.uiLayer?.active]).toEqual([undefined, false, true]);
    const left = ['battle', 'battleTask', 'prefab_battle_canvas', 'prefab_battle_info', 'prefab_tip_window'];
    expect(left.filter(path => findNode(path)?.activeInHierarchy)).toEqual([]);
  });
});

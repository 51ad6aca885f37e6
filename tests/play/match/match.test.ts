import { beforeAll, describe, expect, it, vi } from 'vitest';
import { serverInfo } from '../../../server/net/serverKinds';
import { type Friendly, friendlyReplay, startFriendly, startLiveFriendly } from '../../../server/world/match';
import { beginOwnMatch, ownMatchOf } from '../../../server/world/match/running/ownMatch';
import { castTeam, stage } from '../../../server/world/match/staging';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { Label } from '../../../src/engine/draw/text/Label';
import { TriggerGuideManager } from '../../../src/guide/tips/TriggerGuideManager';
import type { BattleEngine } from '../../../src/match/BattleEngine';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { AttSide } from '../../../src/names/match/BattleConst';
import { BattleType, GuideBattle, MatchForm, Outcome, ShotCode } from '../../../src/names/match/battle';
import { AGAINST_PREFAB } from '../../../src/names/match/pitch';
import { ServerType } from '../../../src/names/ServerType';
import { Network } from '../../../src/net/Network';
import { findNode, shows } from '../harness/findNode';
import { finishMatch, openedMatch, playMatch, runningMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { playToEnd, serversScore } from '../harness/wholeMatch';

const TIP = 'prefab_common_trigger_tip';
const game = playGame();
const ends = vi.fn();

const teams = () => ({ seed: 1, host: { ...castTeam('host'), id: game.veteran.playerId }, guest: castTeam('guest') });

/** Football without skills. */
const plain = { otherwise: { skills: [] } };
const twoGoals: Friendly = {
  form: MatchForm.attacks,
  script: {
    turns: [{ attSide: AttSide.left }, { attSide: AttSide.right }],
    otherwise: { ...plain.otherwise, direct: true, midfield: 'won', dribble: 'won', shot: ShotCode.goal },
  },
};

beforeAll(async () => {
  await game.enter();
  core.message.keepOn(Events.Event_Battle_End, (_event, end) => ends(end));
}, 60_000);

function start(friendly: Friendly): Promise<BattleEngine> {
  ends.mockClear();
  BattleManager.Instance.initBattle(
    game.server.world.run(() => startFriendly(game.veteran, { ...teams(), ...friendly })),
  );
  return openedMatch(game);
}

it('drops what the chosen shot adds into the number over the shooter, in the lesson that explains it', async () => {
  const { armyId } = User.Instance;
  User.Instance.armyId = GuideBattle.partice;
  const shot = { skills: [], direct: true, lofted: false, midfieldMarked: false, forwardMarked: false, onTarget: true };
  await start({ form: MatchForm.untilGoal, attacks: 1, script: { otherwise: shot } });
  const { blackBoard } = await playMatch(game, { until: battle => battle.blackBoard.qteOpenFinish });
  const plate = blackBoard.ballOwner!.node.find('top_layer')!.children.find(({ name }) => name === AGAINST_PREFAB)!;
  const number = () => Number(plate.find('label_num')!.get(Label)!.text);
  const before = number();
  await game.tap('prefab_battle_qte/right');
  await game.waitFor(() => number() !== before);
  expect(number()).toBe(blackBoard.shoot_dam);
  User.Instance.armyId = armyId;
  await playToEnd(game);
});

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
      await start({ form, script: plain });
      expect(await playToEnd(game, () => (choices++ % 2 ? 'left' : 'right'))).toEqual(serversScore(game));
      const { result } = ownMatchOf(game.veteran)!.result!;
      expect(ends.mock.calls).toEqual([[expect.objectContaining({ win: result === Outcome.won })]]);
      expect(User.Instance.inBattle).toBe(false);
      expect(gcore.uiMgr.uiLayer?.active).toBe(true);
      expect(findNode('battleTask') ?? findNode('prefab_battle_canvas')).toBeUndefined();
    },
    60_000,
  );

  it.each([
    'midfieldSquarePass',
    'forwardSquarePass',
    'midfieldInterception',
    'forwardInterception',
    'corner',
  ] as const)('shows a %s, and stays in step with the server', async sight => {
    const base = { ...teams(), id: `staged-${sight}`, type: BattleType.instance };
    const record = game.server.world.run(() => beginOwnMatch(game.veteran, stage(base, [sight])!));
    BattleManager.Instance.initBattle(record);
    expect(await playToEnd(game)).toEqual(serversScore(game));
  });

  it('is skipped to the result that the server has', async () => {
    await start({ script: plain });
    const { blackBoard } = await finishMatch(game);
    expect([blackBoard.jump, blackBoard.scoreLeft, blackBoard.scoreRight]).toEqual([true, ...serversScore(game)]);
    expect(ends).toHaveBeenCalledOnce();
  });

  it('is shown again as a replay, as often as one likes', async () => {
    const replay = game.server.world.run(() => friendlyReplay(game.veteran, { ...teams(), ...twoGoals }));
    const before = JSON.stringify(replay);
    for (let i = 0; i < 2; i++) {
      BattleManager.Instance.playVedio(replay);
      expect(await playToEnd(game)).toEqual([1, 1]);
    }
    expect(JSON.stringify(replay)).toBe(before);
  });
});

describe('a live match', () => {
  it.each([
    ['is joined late and played to its end', false],
    ['is watched', true],
  ])(
    '%s',
    async (_name, watching) => {
      const ended = vi.fn();
      core.message.once(Events.Event_KFMatchBattle_End, (_event, result) => ended(result?.result));
      const plan = { ...teams(), script: plain, type: BattleType.kfMatch };
      const others = { host: { ...castTeam('others'), id: 'others' } };
      const { fixture } = game.server.world.run(() =>
        startLiveFriendly(game.veteran, { ...plan, ...(watching && others) }),
      );
      await game.advance(100);
      Network.Instance.connMgr.setServerInfo(ServerType.KFMatchServer, serverInfo(ServerType.KFMatchServer));
      BattleManager.Instance.createKFMatch(fixture.host.id);
      const battle = await openedMatch(game);
      expect(battle.blackBoard.isViewer).toBe(watching);
      expect(battle.blackBoard.currRound).toBeGreaterThan(1);
      const counted = await playToEnd(game);
      expect(ended.mock.calls).toEqual([[counted.join(':')]]);
    },
    60_000,
  );
});

describe('the alternative tutorial', () => {
  it.each([
    [3, false, 3, false],
    [3, true, 4, true],
    [4, false, 5, true],
    [6, true, 6, true],
  ])('counts stage %i, won: %s', (stage, win, next, toldAsWon) => {
    const user = User.Instance;
    const { armyId, guideType } = user;
    Object.assign(user, { armyId: stage, guideType: 1 });
    BattleManager.Instance.endBattle({ win });
    expect([user.armyId, ends.mock.lastCall?.[0].win]).toEqual([next, toldAsWon]);
    Object.assign(user, { armyId, guideType });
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
    expect(await playToEnd(game)).toEqual([1, 1]);
    expect(ends).toHaveBeenCalledOnce();
  });

  it('waits for a user who looks elsewhere, or reads a tip', async () => {
    await start(twoGoals);
    await playMatch(game, { until: ({ workflow }) => workflow.currFlow });
    await game.leave(60);
    core.message.dispatchEvent(Events.Event_Battle_Pause);
    await game.advance(14);
    core.message.dispatchEvent(Events.Event_Battle_Resume);
    expect(await playToEnd(game)).toEqual([1, 1]);
  });

  it('lets a player read a tip for as long as he likes', async () => {
    TriggerGuideManager.Instance.init([]);
    const base = { ...teams(), id: 'tip', type: BattleType.instance };
    const record = game.server.world.run(() => beginOwnMatch(game.veteran, stage(base, ['midfieldSquarePass'])!));
    BattleManager.Instance.initBattle(record);
    await playMatch(game, { until: () => shows(TIP) });
    await game.advance(40);
    expect(shows('prefab_tip_window')).toBe(false);
    await game.tap(`${TIP}/dialog/btn_ok`);
    expect(await playToEnd(game)).toEqual(serversScore(game));
    TriggerGuideManager.Instance.init(User.Instance.triggerGuide);
  });

  it('is left when the server knows it no more', async () => {
    const battle = await start(twoGoals);
    await playMatch(game, { until: ({ blackBoard }) => blackBoard.qteOpenFinish });
    game.server.world.run(() => startFriendly(game.veteran));
    await game.tap('prefab_battle_qte/left');
    await game.tap('prefab_tip_window/window/btn_left');
    await game.waitFor(() => !battle.isValid);
    expect(ends.mock.calls).toEqual([['quit']]);
  });

  it.each([0, 0.3, 0.6, 1, 2, 3.5, 5])('leaves nothing behind when it is closed after %s s', async seconds => {
    BattleManager.Instance.initBattle(
      game.server.world.run(() => startFriendly(game.veteran, { ...teams(), ...twoGoals })),
    );
    await game.advance(seconds);
    BattleManager.Instance.forceEndBattle();
    await game.advance(20);
    expect([runningMatch(), User.Instance.inBattle, gcore.uiMgr.uiLayer?.active]).toEqual([undefined, false, true]);
    const left = ['battle', 'battleTask', 'prefab_battle_canvas', 'prefab_battle_info', 'prefab_tip_window'];
    expect(left.filter(path => findNode(path)?.activeInHierarchy)).toEqual([]);
  });
});

import { beforeAll, describe, expect, it, vi } from 'vitest';
import { usualStrength } from '../../../server/world/bots/bots';
import { botTeam } from '../../../server/world/bots/botTeam';
import { type Fixture, type Friendly, playOut, report, type Script } from '../../../server/world/match';
import { dropOwnMatch, ownMatchOf } from '../../../server/world/match/running/ownMatch';
import { ownTeam } from '../../../server/world/squad/teams';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import type { BattleEngine } from '../../../src/match/BattleEngine';
import type { Replay } from '../../../src/model/records/match/MatchRecord';
import { AttSide, BattleLine } from '../../../src/names/match/BattleConst';
import { BattleType } from '../../../src/names/match/battle';
import { Booking } from '../../../src/names/squad/lineup';
import { Actions, Network } from '../../../src/net/Network';
import { shows } from '../harness/findNode';
import { leaveMatch, openedMatch, playMatch, SKIP } from '../harness/match';
import { playGame } from '../harness/playGame';
import { kickOff, playToEnd, serversScore } from '../harness/wholeMatch';

const game = playGame();
const EDITOR = 'prefab_embattle';
const BOARD = 'prefab_battle_zhanshu';
const REST = `${BOARD}/mid/middlerest`;

beforeAll(() => game.enter(), 60_000);

/** The first seed with which a match goes as it is wanted. */
function seedOf(fixture: Omit<Fixture, 'id' | 'seed'>, isWanted: (frames: string) => boolean): Fixture {
  for (let seed = 0; seed < 2000; seed++) {
    const { events, halfData } = report(playOut({ ...fixture, id: seed, seed }));
    if (isWanted(JSON.stringify([events, halfData]))) return { ...fixture, id: seed, seed };
  }
  throw new Error('No such match.');
}

describe('after a sending-off in the league', () => {
  /** A back of the user is booked already, and fouls in the first round. The user would have had the second. */
  function rough(): Friendly {
    const host = game.server.world.run(() => ownTeam(game.veteran));
    for (const member of host.members) member.yellowCardNum = Booking.booked;
    const sides = [AttSide.right, AttSide.left, AttSide.left, AttSide.left];
    const foul = { direct: true, forwardMarked: true, midfield: 'won', dribble: 'won' } as const;
    const script: Script = {
      turns: [600, 2000, 3000, 4000].map((time, i) => ({ time, attSide: sides[i] })),
      grants: ['WBBS'],
      attacks: [{ ...foul, skills: ['WBBS'] }],
      otherwise: { skills: [] },
    };
    const guest = botTeam('guest', host.battlePoint);
    const { id: _, ...match } = seedOf({ type: BattleType.league, host, guest, script }, text =>
      /matchTurns/.test(text),
    );
    return match;
  }

  async function loseTheAnswer(): Promise<void> {
    game.network.delay = 300;
    await game.tap(`${EDITOR}/bot/menu/btn_start`);
    await game.advance(0.4);
    game.network.cut();
    game.network.delay = 0;
    await game.advance(1);
    game.network.restore();
  }

  async function sayItTwice(): Promise<void> {
    await game.tap(`${EDITOR}/bot/menu/btn_start`);
    Network.Instance.send(Actions.MatchHalfReady);
  }

  it.each([
    ['is lost', loseTheAnswer],
    ['comes twice', sayItTwice],
  ])('the user closes the gap and still has his half time, though the answer %s', async (_how, goOn) => {
    kickOff(game, rough());
    const { blackBoard, field } = await playMatch(game, { until: () => shows(EDITOR) });
    const forward = field.left_line.get(BattleLine.foward)![0].data;
    const { line, x } = blackBoard.redCardRole!.data;
    await game.drag(`${EDITOR}/mid/blue_${forward.line}_${forward.x}`, `${EDITOR}/mid/blue_${line}_${x}`);
    await game.advance(1);
    await goOn();
    await playMatch(game, { until: () => shows(REST) });
    expect([forward.line, forward.x, blackBoard.turns[1].attSide]).toEqual([line, x, AttSide.right]);
    await game.advance(4);
    expect(blackBoard.inMiddleRest).toBe(true);
    expect(await playToEnd(game)).toEqual(serversScore(game));
  });

  it.each([
    ['before', ({ blackBoard }: BattleEngine) => blackBoard.redCard],
    ['after', () => shows(EDITOR)],
  ])(
    'offers to leave a match that the server has lost %s the new line-up, also to who closes the offer',
    async (_when, until) => {
      kickOff(game, rough());
      const battle = await playMatch(game, { until });
      game.server.world.run(() => dropOwnMatch(game.veteran));
      if (shows(EDITOR)) await game.tap(`${EDITOR}/bot/menu/btn_start`);
      for (const answer of ['close', 'right']) {
        await game.waitFor('prefab_tip_window', 30);
        await game.tap(`prefab_tip_window/window/btn_${answer}`);
      }
      await game.waitFor(() => !battle.isValid);
    },
  );
});

describe('a replay between bots', () => {
  const [host, guest] = ['host', 'guest'].map(name => botTeam(name, usualStrength(40)));

  it('shows their substitutions, and the back who is sent up front', async () => {
    const fixture = seedOf({ type: BattleType.arena, host, guest }, text => /autoChangeInfo.*lineInfo/.test(text));
    const match = playOut(fixture);
    BattleManager.Instance.playVedio(report(match));
    const { field, blackBoard } = await playMatch(game, { until: () => shows('prefab_battle_changerole') });
    expect(shows('prefab_battle_changerole')).toBe(true);
    await playMatch(game, { until: () => blackBoard.end });
    const players = [...field.left.values(), ...field.right.values()].map(({ data }) => data);
    const starters = [...host.members, ...guest.members];
    const forwards = (all: { line: number }[]) => all.filter(({ line }) => line === BattleLine.foward).length;
    expect(forwards(players)).toBe(forwards(starters) + 1);
    expect(await playToEnd(game)).toEqual(match.score);
  });

  it('of a ranked match can be skipped and ended once its result has come', async () => {
    const { result, ...replay } = report(playOut({ type: BattleType.rank, host, guest, id: 7, seed: 7 }));
    BattleManager.Instance.playVedio(replay as Replay);
    const { blackBoard } = await playMatch(game, { until: () => shows(BOARD) });
    expect(shows(SKIP)).toBe(false);
    game.server.world.run(() =>
      game.server.world.push(game.veteran, 'push@match', { result: { ...result!, matchId: 7 } }),
    );
    await game.waitFor(SKIP);
    await playMatch(game);
    expect(blackBoard.result).toMatchObject({ result: result!.result });
    await leaveMatch(game);
  });

  it('ends 0:0 beside the goals of its shoot-out', async () => {
    const script = { turns: [{ time: 600, attSide: AttSide.left }], otherwise: { skills: [] } };
    const fixture = seedOf({ type: BattleType.rank, host, guest, shootout: true, script }, text =>
      /spotOver/.test(text),
    );
    const match = playOut(fixture);
    BattleManager.Instance.playVedio(report(match));
    await playMatch(game);
    const goals = (side: string) => game.textOf(`prefab_battle_result/rich_score_${side}`)!.match(/\d+/g)!.map(Number);
    expect([goals('left'), goals('right')]).toEqual(match.spotScore!.map(spots => [0, spots]));
    await leaveMatch(game);
  });
});

it.each([
  ['is a frame further', true],
  ['answers, but sends no frame', false],
  ['has sent no frame since the connection was lost', false, true],
])(
  'offers to send in the log of a match that stands still when the server %s, and leaves it',
  async (_how, isFurther, isCut = false) => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    kickOff(game, { seed: 1 });
    const battle = await openedMatch(game);
    await playMatch(game, { until: () => shows('prefab_battle_qte') });
    const { world } = game.server;
    const push = world.push.bind(world);
    const lose = vi.spyOn(world, 'push').mockImplementation((account, command, data) => {
      const event = { matchId: ownMatchOf(account)?.fixture.id, frameNum: 99 };
      if (command !== 'push@match' || isFurther)
        push(account, command, command === 'push@match' ? ({ event } as typeof data) : data);
    });
    await game.tap('prefab_battle_qte/left');
    if (isCut) {
      await game.advance(1);
      game.network.cut();
      await game.advance(1);
      game.network.restore();
    }
    await game.waitFor('prefab_tip_window', 30);
    lose.mockRestore();
    await game.tap('prefab_tip_window/window/btn_left');
    await game.waitFor(() => !battle.isValid);
    expect(warn).toHaveBeenCalledWith(expect.stringContaining('stood still'));
    warn.mockRestore();
  },
);

it('shows the duel of the forward to whom another has passed', async () => {
  kickOff(game, { show: ['forwardSquarePass', 'lostDribble'] });
  const isDown = ({ blackBoard: { ballOwner, pass_to_actor } }: BattleEngine) =>
    ballOwner === pass_to_actor && ballOwner?.data.hp === 0;
  const { blackBoard } = await playMatch(game, { until: isDown });
  expect(game.textOf('prefab_battle_qte2/right_info_enemy/info1/label_info')).toBe(
    `防守伤害 ${blackBoard.break_def_dam}`,
  );
  expect(blackBoard.break_def_dam).toBeGreaterThan(0);
  await playToEnd(game);
});

import { beforeAll, expect, it } from 'vitest';
import { type Sight, startFriendly } from '../../../server/world/match';
import { ownMatchOf } from '../../../server/world/match/running/ownMatch';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import type { BattleEngine } from '../../../src/match/BattleEngine';
import { Anim } from '../../../src/names/match/Anim';
import { AttSide, BattleLine, BattleStep, Buff, PassType, RoundType } from '../../../src/names/match/BattleConst';
import { leaveMatch, playMatch } from '../harness/match';
import { playGame } from '../harness/playGame';

const game = playGame();

beforeAll(() => game.enter(), 60_000);

/** Plays a match that shows these sights, until a flow of that class has begun. */
async function playTo(flow: string, show: Sight[], defending: boolean): Promise<BattleEngine> {
  BattleManager.Instance.initBattle(game.server.world.run(() => startFriendly(game.veteran, { show, defending })));
  const battle = await playMatch(game, { until: ({ workflow }) => workflow.currFlowName === flow });
  expect(battle.workflow.currFlowName).toBe(flow);
  return battle;
}

/** The goals that the client has counted are the server's, and nothing is left over for a further round. */
async function playOut({ blackBoard: board }: BattleEngine): Promise<void> {
  await playMatch(game, { until: () => board.end });
  const counted = [board.scoreLeft - board.dianqiuDazhanHostScore, board.scoreRight - board.dianqiuDazhanGuessScore];
  await playMatch(game);
  const { hostScore, guestScore } = ownMatchOf(game.veteran)!.result!;
  expect(counted).toEqual([hostScore, guestScore]);
  expect([board.ksfj_round, board.jwq_round, board.bwcs_round, board.round_type]).toEqual([
    false,
    false,
    false,
    RoundType.none,
  ]);
  await leaveMatch(game);
}

const atChoice = ({ blackBoard }: BattleEngine) => game.waitFor(() => blackBoard.qteOpenFinish, 20);
const forBothSides = <Row extends unknown[]>(rows: Row[]) =>
  rows.flatMap(row => [false, true].map(defending => [...row, defending] as [...Row, boolean]));

it.each(
  forBothSides<[string, Sight[], from: number, to: number]>([
    ['DianqiuFlow', ['penalty'], 740, 1100],
    ['DianqiuFlow', ['V_YYXY', 'penalty'], 740, 1100],
    ['RenyiqiuFlow', ['wall'], 325, 325],
    ['RenyiqiuFlow', ['MFRYQ', 'freeKick'], 700, 1200],
    ['XJZJFlow', ['XJZJ', 'post'], 1020, 1060],
    ['YuanSheFlow', ['GWZY', 'goal'], 760, 840],
    ['YuanSheFlow', ['GWZY', 'wide'], 1080, 1120],
  ]),
)('%s %j leaves the ball %i to %i pixels up the pitch (defending: %s)', async (flow, show, from, to, defending) => {
  const battle = await playTo(flow, show, defending);
  await game.waitFor(() => battle.blackBoard.end, 20);
  const reached = Math.round(battle.field.ball.node.x) * (defending ? -1 : 1);
  expect(reached).toBeGreaterThanOrEqual(from);
  expect(reached).toBeLessThanOrEqual(to);
  await playOut(battle);
});

it('has both sides take their kicks of a shoot-out at the right goal', async () => {
  const battle = await playTo('DianqiuDazhanFlow', ['shootout'], false);
  await playMatch(game, { until: () => battle.blackBoard.dianqiuDazhanGuessScoreHistroy.length > 0 });
  await game.advance(1.2);
  expect(battle.blackBoard.ballOwner!.forward).toBe(-1);
  expect(battle.field.ball.node.x).toBeGreaterThan(740);
  await playOut(battle);
}, 60_000);

it.each(
  forBothSides<[string, Sight[]]>([
    ['BWCSFlow', ['BWCS']],
    ['SPQFJFlow', ['V_SPQFJ']],
    ['XJTTFJFlow', ['XJSHDD']],
    ['KSFJFlow', ['TXFC', '8']],
    ['XJZJFlow', ['XJZJ', 'XJFJ', 'counter']],
  ]),
)('%s %j gives the other side an attack within the same round (defending: %s)', async (flow, show, defending) => {
  const battle = await playTo(flow, show, defending);
  const other = defending ? AttSide.left : AttSide.right;
  await playMatch(game, { until: () => battle.blackBoard.attSide === other });
  expect([battle.blackBoard.attSide, battle.turnManager.currTurnNum]).toEqual([other, 1]);
  await playOut(battle);
});

it("turns the markers of a keeper's storm to stone", async () => {
  const battle = await playTo('XJTTFJCounterFlow', ['XJSHDD'], true);
  await atChoice(battle);
  const markers = battle.blackBoard.ballOwner!.resists;
  expect(markers.length).toBeGreaterThan(0);
  for (const marker of markers) expect([!!marker.getBuff(Buff.shihua), marker.body.active]).toEqual([true, false]);
  await playOut(battle);
});

it.each(
  forBothSides<[string, Sight[], PassType]>([
    ['JWQFlow', ['forwardThrowIn'], PassType.overHead],
    ['QDBSFlow', ['10', '15'], PassType.floor],
    ['QDBSFlow', ['GWZY', '15'], PassType.floor],
  ]),
)('%s %j leads to the choice, with a forward on the ball (%s, defending: %s)', async (flow, show, kind, defending) => {
  const battle = await playTo(flow, show, defending);
  await atChoice(battle);
  const { ballOwner, passType } = battle.blackBoard;
  expect([ballOwner!.data.line, ballOwner!.forward, passType]).toEqual([BattleLine.foward, defending ? -1 : 1, kind]);
  expect(battle.turnManager.currTurn!.step!.step).toBe(defending ? BattleStep.qte_def : BattleStep.qte_shoot);
  await playOut(battle);
});

it('leaves a stunned marker on the ground in the next round', async () => {
  const battle = await playTo('PassGuorenFlow', ['MZZ'], false);
  const stunned = () => battle.field.players().find(player => player.getBuff(Buff.xuanyun));
  await playMatch(game, { until: stunned });
  await game.advance(1.5);
  expect(stunned()!.anim.curAnim).toBe(Anim.fall_down2);
  await playOut(battle);
});

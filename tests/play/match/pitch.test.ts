import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Label } from '../../../src/engine/draw/text/Label';
import { Skeleton } from '../../../src/engine/motion/skeleton/Skeleton';
import type { Node } from '../../../src/engine/scene/Node';
import type { PlayerActor } from '../../../src/match/actors/PlayerActor';
import { Battle } from '../../../src/match/Battle';
import type { BattleEngine } from '../../../src/match/BattleEngine';
import { BattleUtils } from '../../../src/match/rules/BattleUtils';
import type { Frame } from '../../../src/model/records/match/Frame';
import type { MatchRecord, TeamRecord } from '../../../src/model/records/match/MatchRecord';
import type { MemberRecord } from '../../../src/model/records/match/MemberRecord';
import { GameModule } from '../../../src/names/GameModule';
import { Anim } from '../../../src/names/match/Anim';
import { AttSide, Buff, Directional, PlayerState } from '../../../src/names/match/BattleConst';
import { Effect } from '../../../src/names/match/Effect';
import { LinkSkill } from '../../../src/names/match/skills';
import { playGame } from '../harness/playGame';

const game = playGame();

/** Ids tell team and line: 1xx is left, 2xx right; x0x is the keeper, x4x a forward. */
const member = (id: number, x: number): MemberRecord => ({
  ...{ id, x, line: Math.floor(id / 10) % 10, name: `P${id}`, pic: `m${1000 + id}`, skin: '', skills: [] },
  ...{ hp: 100, realStar: 1, yellowCardNum: 0, att: 50, def: 50, keep: 50, resist: 50, intercept: 50, kick: 50 },
  ...{ ability: 100, quality: 5 },
  linkPlayer: { name: 'L', pic: 'l', skin: '', skills: [{ id: 7, action: LinkSkill.frzs, name: '', pic: '' }] },
});

const team = (base: number, avatar?: string): TeamRecord => ({
  ...{
    id: `${base}`,
    name: `T${base}`,
    badge: '',
    clothes: `${base / 100}`,
    controlRate: 0.5,
    changeMemberTimes: 3,
    avatar,
  },
  member: Object.entries({ 1: 9, 11: 2, 12: 3, 21: 8, 31: 8, 41: 8, 42: 9 }).map(([id, x]) =>
    member(base + Number(id), x),
  ),
});

const record: MatchRecord = {
  ...{
    matchId: 1,
    matchType: 1,
    attType: 2,
    attTurn: 1,
    defTurn: 0,
    totalTime: 90,
    turns: [{ attSide: AttSide.left }],
  },
  attTeam: team(100, 'pet_tuolu,hair_1,pet_haidiao'),
  defTeam: team(200),
};

const frame = (more: Partial<Frame>): Frame => ({
  ...{ matchId: 1, frameNum: 1, skills: [], numSkills: [], coachSkills: [], equipSkills: [], videoSkills: [] },
  ...more,
});

let battle: BattleEngine;
const player = (id: number): PlayerActor => battle.field.getActor(id)!;
const placeOf = ({ node }: { node: Node }) => [Math.round(node.x), Math.round(node.y)];
const onPitch = () => battle.field.players().filter(({ node }) => node.active && node.x < 2000);

function newRound(attSide: AttSide): void {
  battle.blackBoard.attSide = attSide;
  battle.changeRound();
}

// The pitch of a real match, on which no round begins: the tests give the orders.
beforeAll(async () => {
  await game.enter();
  battle = (await game.open('battle', GameModule.Battle, record)).get(Battle)!.battle!;
  const start = vi.spyOn(battle.turnManager, 'startNewTurn').mockImplementation(() => {});
  await game.waitFor(() => start.mock.calls.length);
});

beforeEach(() => {
  battle.resume();
  for (const each of battle.field.players()) each.data.hp = 100;
  newRound(AttSide.left);
});

describe('the field', () => {
  it.each([
    [
      AttSide.left,
      { 101: [2, 9], 131: [16, 8], 141: [29, 8], 142: [28, 9], 201: [38, 9], 211: [36, 2], 212: [35, 3], 221: [21, 8] },
    ],
    [
      AttSide.right,
      { 101: [2, 9], 111: [5, 2], 112: [5, 3], 121: [19, 8], 201: [38, 9], 231: [24, 8], 241: [12, 8], 242: [12, 9] },
    ],
  ])('lines up those who take part when side %i attacks', (side, cells) => {
    newRound(side);
    expect(Object.fromEntries(onPitch().map(each => [each.data.id, [each.getLogicX(), each.getLogicY()]]))).toEqual(
      cells,
    );
  });

  it('draws from the top of the screen down, and the pets last, also while somebody has the ball', async () => {
    player(131).getBall(battle.field.ball);
    await game.advance(0.1);
    const drawn = battle.root.find('actors')!.children;
    expect(drawn.slice(-2).map(node => [node.name, node.x])).toEqual(
      expect.arrayContaining([
        ['cheer_tuolu', -611],
        ['cheer_haidiao', -521],
      ]),
    );
    const heights = drawn.slice(0, -2).map(({ y }) => y);
    expect(heights).toEqual([...heights].sort((a, b) => b - a));
  });

  it('arranges a penalty, also for a kicker who had no place in the round', () => {
    battle.blackBoard.dianqiu_data = { id: 141, spotKickId: 111 };
    battle.field.enterDianqiu();
    expect(onPitch().map(placeOf)).toEqual([
      [520, -22],
      [720, -22],
    ]);
  });

  it('arranges a free kick with its wall and two pairs, and passes over who is not there', () => {
    newRound(AttSide.right);
    const attacks = [{ id: 241, resists: [121] }, { id: 242 }, { id: 221, resists: [131] }];
    battle.blackBoard.renyiqiu_update = frame({ kickId: 231, renqiangIds: [111, 999, 112], attacks });
    battle.field.enterRenyiqiu();
    expect(Object.fromEntries(onPitch().map(each => [each.data.id, placeOf(each)]))).toEqual({
      ...{ 101: [-720, -22], 111: [-400, 80], 112: [-400, 0], 231: [-150, 0] },
      ...{ 241: [-215, 210], 121: [-285, 210], 242: [-215, -210] },
    });
    expect(battle.blackBoard.ballOwner).toBe(player(231));
  });

  it("arranges a corner with the receiver's markers around him", () => {
    newRound(AttSide.right);
    battle.blackBoard.jiaoqiu_round = frame({ attPlayers: [{ id: 241, hp: 60, maxHP: 120, resists: [112] }] });
    battle.blackBoard.jiaoqiu_update = frame({ cornerKickId: 231, pass: { toPlayer: 241 } });
    battle.field.enterJiaoqiu();
    expect([player(231), battle.field.ball, player(112)].map(placeOf)).toEqual([
      [-739, 325],
      [-700, 334],
      [-441, -47],
    ]);
    expect([player(231).body.scaleX, player(241).data.hp]).toEqual([1, 60]);
    player(241).data.maxHp = 100;
  });

  it('shows developers its grid', async () => {
    battle.view.initGridView();
    const grid = battle.root.find('grid')!;
    await game.waitFor(() => grid.children.length === 18 * 41);
    const cell = grid.find('x:8,y:20')!;
    player(131).setPosition(cell.position);
    expect([player(131).getLogicY(), player(131).getLogicX()]).toEqual([8, 20]);
    grid.destroyChildren();
  });

  it('follows the ball with its camera, and never looks beyond the ground', async () => {
    const seen = async (side: AttSide, x: number) => {
      battle.blackBoard.attSide = side;
      battle.field.ball.setPosition({ x, y: 0 });
      await game.advance(0.1);
      return battle.root.find('camera')!.x;
    };
    battle.view.camera.resume();
    expect([await seen(AttSide.left, 0), await seen(AttSide.left, 800)]).toEqual([175, 600]);
    expect([await seen(AttSide.right, 0), await seen(AttSide.right, -800), await seen(AttSide.right, 9999)]).toEqual([
      -145, -600, 649,
    ]);
  });
});

describe('a player', () => {
  it('follows his last order only, stands still in a pause, and arrives exactly', async () => {
    const [first, second] = [vi.fn(), vi.fn()];
    player(131).move(0, 0, { seconds: 0.5, anim: Anim.move1 }, first);
    player(131).move(10, 4, { seconds: 1, anim: Anim.move1 }, second);
    await game.advance(0.5);
    battle.pause();
    const halfway = placeOf(player(131));
    await game.advance(2);
    expect(placeOf(player(131))).toEqual(halfway);
    battle.resume();
    await game.advance(1);
    expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
    expect([player(131).node.x, player(131).node.y, player(131).body.scaleX]).toEqual([-400, -222, -1]);
  });

  it('forgets what he has put off as soon as he gets an order', async () => {
    const [arrived, putOff] = [vi.fn(), vi.fn()];
    player(211).later(0.1, putOff);
    player(211).moveDetailPos({ x: 0, y: 0 }, { seconds: 0.5, anim: Anim.move1 }, arrived);
    await game.advance(1);
    expect([arrived.mock.calls.length, putOff.mock.calls.length]).toEqual([1, 0]);
  });

  it.each<[string, told: number, (told: () => void) => void]>([
    [
      'another order takes its place',
      1,
      told => player(211).moveForward(5, { seconds: 2, anim: Anim.move1 }).ifCalledOff(told),
    ],
    [
      'it is refused',
      1,
      told => {
        player(211).setPlayerState(PlayerState.controlled);
        player(211).moveForward(5, { seconds: 2, anim: Anim.move1 }).ifCalledOff(told);
      },
    ],
    [
      'it has been carried out',
      0,
      told => player(211).moveForward(1, { seconds: 0.2, anim: Anim.move1 }).ifCalledOff(told),
    ],
    ['he has kicked', 0, told => player(211).shoot(Anim.shoot, 'sleep=0.1|shoot=0|sleep=2', null).ifCalledOff(told)],
  ])('tells who waits for his order when %s: %i', async (_when, times, order) => {
    const told = vi.fn();
    order(told);
    await game.advance(0.8);
    player(211).playFallDown();
    expect(told).toHaveBeenCalledTimes(times);
  });

  it('ignores runs while he is controlled, but not a fall', async () => {
    const marker = player(221);
    marker.setPlayerState(PlayerState.controlled);
    marker.moveForward(3, { seconds: 0.2, anim: Anim.move1 });
    marker.playResist(player(131), 0, []);
    await game.advance(1);
    expect(marker.getLogicX()).toBe(21);
    marker.playFallDown();
    await game.advance(1.2);
    expect([marker.getLogicX(), marker.anim.curAnim]).toEqual([21.5, Anim.fall_down2]);
    newRound(AttSide.left);
    expect(marker.state).toBe(PlayerState.none);
  });

  it('tackles, and then gets up or stays down by his hit points', async () => {
    player(212).dam(900);
    player(211).playResist(player(141), 0, []);
    player(212).playResist(player(141), 1, []);
    await game.advance(1.2);
    expect([211, 212].map(id => player(id).anim.curAnim)).toEqual([Anim.sliding_tackle, Anim.sliding_tackle]);
    await game.advance(2.5);
    expect([211, 212].map(id => player(id).anim.curAnim)).toEqual([Anim.defend3, Anim.fall_down2]);
  });

  it('loses his extra hit points before his own, and the numbers go back to their pool', async () => {
    const hit = player(141);
    const widths = () =>
      ['white', 'slider', 'slider_middle'].map(
        name => hit.node.find('hud')!.children[0]!.find(`sprite_${name}`)!.width,
      );
    const strike = async (value: number) => {
      hit.dam(value);
      hit.showDam(value);
      await game.advance(2);
    };
    hit.addExtraHp(20);
    await strike(10);
    expect(widths()).toEqual([3.5, 35, 35]);
    await strike(30);
    expect(widths()).toEqual([0, 28, 28]);
    expect(battle.root.find('factory/hud_root')!.children).toHaveLength(1);
  });

  it("takes no damage behind his partner's shield, and shows none", async () => {
    battle.blackBoard.currEvent = frame({ skills: [{ id: 141, skillId: 7 }] });
    player(141).dam(40);
    player(141).showDam(40);
    await game.advance(0.2);
    expect(player(141).data.hp).toBe(100);
    expect(player(141).node.find('hud')!.getAllBelow(Label).at(-1)!.text).toBe('-0');
    player(141).clearBuff();
    battle.blackBoard.currEvent = frame({});
  });

  it('keeps a stun that an earlier entry has dealt him if his own lists it, and marks one attacker at a time', () => {
    const entry = (id: number, more = {}) => ({ id, hp: 100, maxHP: 100, ...more });
    const attPlayers = [entry(141, { xuanyun: [211], resists: [211, 212] }), entry(142, { resists: [212] })];
    const isStunned = (buff?: { key: Buff }[]) => {
      BattleUtils.setRoundData(frame({ attPlayers, defPlayers: [entry(211, { buff })] }), battle);
      return !!player(211).getBuff(Buff.xuanyun);
    };
    expect([isStunned(), isStunned([{ key: Buff.xuanyun }])]).toEqual([false, true]);
    expect([141, 142].map(id => player(id).resists.map(({ data }) => data.id))).toEqual([[211], [212]]);
    BattleUtils.setRoundData(frame({ defPlayers: [entry(211)] }), battle);
    expect(player(211).buffList).toEqual([]);
  });
});

describe('the ball', () => {
  it('is kicked when the script says so, from the foot, over its shadow, to its cell', async () => {
    const { ball } = battle.field;
    const arrived = vi.fn();
    player(141).getBall(ball);
    player(141).shoot(Anim.shoot, 'sleep=0.35|shoot=0|sleep=0.5', () =>
      ball.shootted({ to: [40, 9], seconds: 0.4, dir: Directional.right, arc: [0.4, 88] }, arrived),
    );
    await game.advance(0.3);
    expect(ball.isAtFeetOf(player(141))).toBe(true);
    await game.advance(1.2);
    expect(arrived).toHaveBeenCalledOnce();
    expect([...placeOf(ball), ball.node.find('ball')!.y]).toEqual([800, -22, 88]);
    expect(ball.node.find('sprite_football_shadow')!.scaleX).toBeCloseTo(0.56);
    expect(player(141).anim.curAnim).toBe(Anim.idle);
  });

  it('holds still on a curve while the match is paused', async () => {
    const { ball } = battle.field;
    const arrived = vi.fn();
    ball.curve({ from: { x: 0, y: 0 }, to: { x: 400, y: 0 }, seconds: 1, above: 200 }, arrived);
    await game.advance(0.5);
    battle.pause();
    await game.advance(2);
    expect(ball.node.y).toBeGreaterThan(95);
    battle.resume();
    await game.advance(0.7);
    expect([...placeOf(ball), arrived.mock.calls.length]).toEqual([400, 0, 1]);
  });

  it('brings nothing of one round into the next: no rebound, and no trail that was still loading', async () => {
    const { ball } = battle.field;
    ball.ballMove({ to: [45, 8], seconds: 2, dir: Directional.left, spin: 500, arc: [0.6, 500] });
    await game.advance(0.3);
    ball.playEffect(Effect.ball_rxcs);
    newRound(AttSide.left);
    player(131).getBall(ball);
    await game.advance(0.5);
    expect([...placeOf(ball), ball.node.find('ball')!.y]).toEqual([0, 0, 0]);
    expect(ball.node.find('ball/effect_front/spine')!.get(Skeleton)!.enabled).toBe(false);
  });
});

it('lends an effect again as a new one stands, and to one taker only', async () => {
  const taken: Node[] = [];
  const take = () => battle.factory.getEffect(Effect.skill_mzz, node => taken.push(node));
  take();
  const first = await game.waitFor(() => taken[0]!);
  first.scaleX = -2;
  first.active = false;
  battle.factory.returnEffect(Effect.skill_mzz, first);
  battle.factory.returnEffect(Effect.skill_mzz, first);
  take();
  take();
  expect(taken.map(node => node === first)).toEqual([true, true, false]);
  expect([first.scaleX, first.active]).toEqual([1, true]);
});

it('substitutes: a new keeper is in goal, a player has his new line, and one who is sent off stays off', async () => {
  const { field } = battle;
  const changed = [
    member(102, 9),
    member(111, 2),
    { ...member(131, 5), line: 4 },
    { ...member(141, 8), yellowCardNum: 2 },
  ];
  const keepers: number[] = [];
  const gone = player(142).node;
  field.middleRest({ attTeam: { member: changed, controlRate: 0.5 }, defTeam: team(200) }, () =>
    keepers.push(field.leftGoalKeeper.data.id),
  );
  await game.advance(0.5);
  field.resetPosition();
  expect(keepers).toEqual([102]);
  expect([...field.left_line].map(([, line]) => line.map(({ data }) => data.id))).toEqual([
    [102],
    [111],
    [],
    [],
    [131, 141],
  ]);
  expect(
    onPitch()
      .map(({ data }) => data.id)
      .filter(id => id < 200),
  ).toEqual([131, 102]);
  expect([gone.isValid, field.getActor(102)!.data.cloth]).toEqual([false, '1']);
});

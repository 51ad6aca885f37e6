import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import type { PlayerActor } from '../../../src/match/actors/PlayerActor';
import { Battle } from '../../../src/match/Battle';
import type { BattleEngine } from '../../../src/match/BattleEngine';
import { createSkill } from '../../../src/match/skills/registry';
import type { Frame } from '../../../src/model/records/match/Frame';
import type { SkillEntry } from '../../../src/model/records/match/SkillEntry';
import { GameModule } from '../../../src/names/GameModule';
import { Anim } from '../../../src/names/match/Anim';
import { AttSide, Buff, PlayerState, SkillType } from '../../../src/names/match/BattleConst';
import { CoachSkill, EquipSkill, Skill, VedioSkill } from '../../../src/names/match/skills';
import { playGame } from '../harness/playGame';
import { attack, playerId, Role, scriptedMatch } from '../harness/scriptedMatch';

const game = playGame();
const SKILL_ID = 7;

let battle: BattleEngine;
let [passer, forward, marker, back, keeper]: PlayerActor[] = [];

const frame = (more: Partial<Frame>): Frame => ({
  ...{ matchId: 1, frameNum: 1, skills: [], numSkills: [], coachSkills: [], equipSkills: [], videoSkills: [] },
  ...more,
});

/** Gives a player an active skill, and lets all frames of the round announce it. */
function fire(player: PlayerActor, action: string, more: Partial<SkillEntry> = {}) {
  const skill = createSkill('member', { id: SKILL_ID, action }, player, battle);
  const entry = { id: player.data.id, skillId: SKILL_ID, ...more };
  const announced = frame({ skills: [entry] });
  player.skillMap.set(SkillType.active, skill);
  Object.assign(battle.blackBoard, { passEvent: announced, currEvent: announced, shootResult: announced });
  skill.excute(entry);
  return skill;
}

// The pitch of a real match, on which no round begins.
beforeAll(async () => {
  await game.enter();
  const { initData } = scriptedMatch([attack(AttSide.left, {})]);
  battle = (await game.open('battle', GameModule.Battle, initData)).get(Battle)!.battle!;
  const start = vi.spyOn(battle.turnManager, 'startNewTurn').mockImplementation(() => {});
  await game.waitFor(() => start.mock.calls.length);
  const of = (side: AttSide) => (role: number) => battle.field.getActor(playerId(side, role))!;
  [passer, forward] = [Role.passer, Role.forward].map(of(AttSide.left));
  [marker, back, keeper] = [Role.marker, Role.back, Role.keeper].map(of(AttSide.right));
}, 60_000);

beforeEach(() => {
  battle.changeRound();
  for (const player of battle.field.players()) {
    player.clearBuff();
    player.data.hp = 500;
  }
  Object.assign(battle.blackBoard, { passer, pass_to_actor: forward, doorKeeper: keeper, ksfj_round: false });
  passer.getBall(battle.field.ball);
});

describe('a buff', () => {
  it.each([
    [Buff.zhongshang2, 1],
    [Buff.controlled, 1],
    [Buff.shihua, 1],
    [Buff.zhongshang1, 2],
    ['2' as Buff, 2],
    [Buff.xuanyun, Number.POSITIVE_INFINITY],
    [Buff.shoushang, Number.POSITIVE_INFINITY],
  ])('%j ends with the change of round number %d', (key, rounds) => {
    back.addBuff(key);
    for (let round = 1; round <= 3; round++) {
      battle.changeRound();
      expect(!!back.getBuff(key)).toBe(round < rounds);
    }
  });

  it.each(Object.values(Buff).flatMap(key => [0, 1].map(seconds => [key, seconds] as const)))(
    '%j leaves nothing behind when it is taken off after %d s',
    async (key, seconds) => {
      const looks = () => [
        ...[back.node.children.length, back.body.active, back.node.find('effect/sprite_effect')!.active],
        ...[back.state, back.anim.curAnim, back.status.statusList.length],
      ];
      const before = looks();
      back.addBuff(key);
      await game.advance(seconds);
      back.handleBuff([]);
      await game.advance(1);
      expect(looks()).toEqual(before);
    },
  );

  it('holds a player until the last one that holds him has gone', () => {
    back.handleBuff([{ key: Buff.controlled }, { key: Buff.xuanyun }]);
    battle.changeRound();
    expect(back.state).toBe(PlayerState.controlled);
    back.handleBuff([]);
    expect(back.state).toBe(PlayerState.none);
  });
});

describe('an active skill', () => {
  it.each<[string, Partial<SkillEntry>, once: number, twice: number]>([
    [Skill.bctl, { effect: 'hp=300' }, 800, 1000],
    [Skill.lsshs, { effect: 'hp=300' }, 800, 1100],
    [Skill.lsshs, {}, 500, 500],
    [Skill.rxcq, { recoverHP: 200 }, 700, 700],
    [Skill.jjxt, { recoverHP: 200 }, 700, 700],
    [Skill.rxcs, {}, 1, 1],
  ])('%s %j takes its holder from 500 to %i hit points, and then to %i', (action, entry, once, twice) => {
    const skill = fire(keeper, action, entry);
    expect(keeper.data.hp).toBe(once);
    skill.excute({ id: keeper.data.id, ...entry });
    expect(keeper.data.hp).toBe(twice);
  });

  it('injures only the first player whom it leaves on the ground', async () => {
    const skill = fire(marker, Skill.xfdtt);
    const isInjuredAt = async (hp: number) => {
      passer.clearBuff();
      passer.data.hp = hp;
      skill.excute();
      await game.advance(1);
      return !!passer.getBuff(Buff.zhongshang1);
    };
    expect([await isInjuredAt(1), await isInjuredAt(0), await isInjuredAt(0)]).toEqual([false, true, false]);
  });

  it('floors the markers whom it leaves without hit points', async () => {
    const attDams = [marker, back].map(({ data }, i) => ({ id: data.id, dam: 500 - i }));
    fire(passer, Skill.zsgr, { attDams });
    await game.advance(1.2);
    expect([marker, back].map(({ data, anim }) => [data.hp, anim.curAnim === Anim.fall_down2])).toEqual([
      [0, true],
      [1, false],
    ]);
  });

  it('throws hit points to the receiver, and takes its effects away again', async () => {
    const nodes = () => [passer.node, forward.node, battle.root.find('actors')!].map(({ children }) => children.length);
    const before = nodes();
    fire(passer, Skill.bsmc, { recoverHp: 700 }).passShoot();
    await game.advance(3);
    expect([forward.data.hp, nodes()]).toEqual([1200, before]);
  });

  it.each([0, 1])("makes a counter-attack of the save %d s after the keeper's change of shape", async seconds => {
    const skill = fire(keeper, Skill.xjfj);
    await game.advance(seconds);
    expect(keeper.body.active).toBe(seconds === 0);
    skill.win();
    await game.advance(1.5);
    expect([battle.blackBoard.ksfj_round, keeper.body.active, keeper.offsetY]).toEqual([true, true, 0]);

    battle.changeRound();
    battle.blackBoard.ksfj_round = false;
    skill.win();
    expect(battle.blackBoard.ksfj_round).toBe(false);
  });
});

it('takes a double and a silence away after their round, though another video has followed them', async () => {
  const { id } = marker.data;
  const onReady = vi.fn();
  marker.playVedioSkill({ id, action: VedioSkill.jyfss, clonePlayer: { ...back.data.data, id: 99 } }, onReady);
  marker.playVedioSkill({ id, action: VedioSkill.phsy });
  marker.playVedioSkill({ id, action: VedioSkill.orrzcq });
  await game.waitFor(() => onReady.mock.calls.length);
  expect(passer.resists.map(({ data }) => [data.id, data.name, data.line])).toEqual([
    [99, `${marker.data.name}(分身)`, marker.data.line],
  ]);
  expect(passer.getBuff(Buff.forbidSkill)).toBeDefined();

  battle.changeRound();
  await game.advance(2.1);
  expect([battle.field.getActor(99), passer.getBuff(Buff.forbidSkill)]).toEqual([undefined, undefined]);
});

it('injures the target of a hard shot only when he is seen to go down', () => {
  const isInjuredBy = (damage: number) => {
    passer.dam(damage);
    passer.showDam(damage);
    return !!passer.getBuff(Buff.shoushang);
  };
  marker.playEqupSkill({ id: marker.data.id, action: EquipSkill.blpq, toId: passer.data.id });
  expect([isInjuredBy(499), isInjuredBy(1)]).toEqual([false, true]);
});

it("settles the duel for a coach's extra marker, unless the passer has had one", () => {
  const send = ({ data }: PlayerActor) =>
    battle.coach.playCoachSkill({ id: 1, action: CoachSkill.zcjs, defId: data.id, ballOwner: passer.data.id });
  battle.blackBoard.passEvent = frame({ attDam: 50, defDam: 100 });
  send(marker);
  send(back);
  expect([passer, marker, back].map(({ data }) => data.hp)).toEqual([400, 450, 500]);
  expect(passer.resists).toEqual([marker, back]);
});

import { beforeAll, expect, it, vi } from 'vitest';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import type { SkillRecord } from '../../../src/model/records/match/MemberRecord';
import { AttSide, PassType, SkillType } from '../../../src/names/match/BattleConst';
import { BattleType, Choice, MatchForm, ShotCode } from '../../../src/names/match/battle';
import { LinkSkill, NumberSkill, Skill } from '../../../src/names/match/skills';
import { leaveMatch, openedMatch, playMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { type Attack, type AttackScript, attack, playerId, Role, scriptedMatch } from '../harness/scriptedMatch';

const game = playGame({}, /names an unknown|stands still/);
const { left, right } = AttSide;

beforeAll(() => game.enter(), 60_000);

const skill = (action: string, type: SkillType): SkillRecord => ({ id: 7, action, type, name: '技能', pic: 'fire' });
const errors = () => vi.mocked(console.error).mock.calls.map(texts => texts.join(' '));

/** Answers the score at the end, and the frame that the client would have asked for next. */
async function replay(...script: Parameters<typeof scriptedMatch>) {
  vi.mocked(console.error).mockClear();
  BattleManager.Instance.playVedio(scriptedMatch(...script));
  const { blackBoard, pushHandler } = await playMatch(game);
  await leaveMatch(game);
  const unplayed = pushHandler.record.vedioData?.length;
  return { score: [blackBoard.scoreLeft, blackBoard.scoreRight], frameNum: blackBoard.frameNum, unplayed };
}

const bothSides = (script: AttackScript): Attack[] => [attack(left, script), attack(right, script)];
const highBall = { pass: { passType: PassType.overHead } };

it.each<[string, AttackScript, goals: number, numbers: number]>([
  ['a goal after two duels', { shot: ShotCode.goal }, 1, 4],
  ['a goal after free runs', { free: true, shot: ShotCode.openGoal }, 1, 4],
  ['a header that is saved', { passing: highBall, shot: ShotCode.saved, shooting: { attOpt: Choice.right } }, 0, 4],
  ['a save under one of its other codes', { shot: 17 }, 0, 4],
  ['a shot over the bar', { shot: ShotCode.wide }, 0, 4],
  ['a shot at the post', { shot: ShotCode.post }, 0, 4],
  ['an own goal', { shot: ShotCode.ownGoal }, 1, 4],
  ['an own goal that nobody has touched', { free: true, shot: ShotCode.ownGoal }, 1, 4],
  ['a shot whose code means nothing', { shot: 9 }, 0, 4],
  ['a passer who is stopped', { passing: { attDead: true, defDam: 5000 } }, 0, 2],
  ['a forward who is brought down', { passing: { pass: { attDead: 1 } } }, 0, 2],
])('plays %s, for either side', async (_name, script, goals, numbers) => {
  expect(await replay(bothSides(script))).toEqual({ score: [goals, goals], frameNum: 1 + 2 * numbers, unplayed: 0 });
  expect(errors()).toEqual([]);
});

it.each([
  ['offside', NumberSkill.hczhg, Role.back],
  ['a stolen pass', NumberSkill.jzyp, Role.otherBack],
  ['a headed clearance', NumberSkill.tqjw, Role.otherBack],
])('ends an attack with %s', async (_name, code, role) => {
  const id = playerId(right, role);
  const numSkills = [{ id, skillId: 7, ballOwner: playerId(left, Role.forward) }];
  const attacks = [attack(left, { passing: { numSkills } }), attack(left, { shot: ShotCode.goal })];
  expect(await replay(attacks, { [id]: [skill(code, SkillType.number)] })).toEqual({
    score: [1, 0],
    frameNum: 7,
    unplayed: 0,
  });
  expect(errors()).toEqual([]);
});

it('turns a duel into a surprise shot, after a sweeper has come', async () => {
  const [passer, sweeper] = [playerId(left, Role.passer), playerId(right, Role.marker)];
  const opening = { numSkills: [{ id: sweeper, skillId: 7 }] };
  const passing = { numSkills: [{ id: passer, skillId: 7 }], shoot: { result: ShotCode.goal, shootDam: 900 } };
  const skills = {
    [passer]: [skill(NumberSkill.cqby, SkillType.number)],
    [sweeper]: [skill(NumberSkill.qdf, SkillType.number)],
  };
  expect(await replay([attack(left, { opening, passing })], skills)).toEqual({
    score: [1, 0],
    frameNum: 3,
    unplayed: 0,
  });
  expect(errors()).toEqual([]);
});

it.each([
  ['the passer himself', Role.passer, undefined],
  ['the midfielder who is played to', Role.otherPasser, playerId(left, Role.otherPasser)],
])('plays on after the dance of %s', async (_who, role, toPlayer) => {
  const id = playerId(left, role);
  const opening = { skills: [{ id, skillId: 7, targetId: playerId(right, Role.otherBack) }] };
  const [, { pass: lastPass }] = attack(left, {}).frames;
  const passing = toPlayer ? { pass: { toPlayer, pass: lastPass } } : {};
  const played = await replay([attack(left, { opening, passing, shot: ShotCode.goal })], {
    [id]: [skill(Skill.htezw, SkillType.active)],
  });
  expect(played.score).toEqual([1, 0]);
  expect(errors()).toEqual([]);
});

it('begins the duel without a sweeper whom a dance holds', async () => {
  const [dancer, sweeper] = [playerId(left, Role.otherPasser), playerId(right, Role.marker)];
  const opening = {
    skills: [{ id: dancer, skillId: 7, targetId: sweeper }],
    numSkills: [{ id: sweeper, skillId: 7 }],
  };
  const played = await replay([attack(left, { opening, shot: ShotCode.goal })], {
    [dancer]: [skill(Skill.htezw, SkillType.active)],
    [sweeper]: [skill(NumberSkill.qdf, SkillType.number)],
  });
  expect(played.score).toEqual([1, 0]);
  expect(errors()).toEqual([]);
});

it('plays a counter-attack after the last round, for the other side', async () => {
  const id = playerId(right, Role.marker);
  const attacks = [
    attack(left, { passing: { attDead: true, numSkills: [{ id, skillId: 7 }] } }),
    attack(right, { shot: ShotCode.goal }),
  ];
  const played = await replay(
    attacks,
    { [id]: [skill(NumberSkill.ksfj, SkillType.number)] },
    { turns: [{ attSide: left }] },
  );
  expect(played).toEqual({ score: [0, 1], frameNum: 7, unplayed: 0 });
  expect(errors()).toEqual([]);
});

it('plays on after a dodge when the marker with a counter-attack is not the one who was dodged', async () => {
  const [passer, back] = [playerId(left, Role.passer), playerId(right, Role.back)];
  const passing = { numSkills: [passer, back].map(id => ({ id, skillId: 7 })) };
  const played = await replay([attack(left, { passing, shot: ShotCode.goal })], {
    [passer]: [skill(NumberSkill.lqsb, SkillType.number)],
    [back]: [skill(NumberSkill.ksfj, SkillType.number)],
  });
  expect(played.score).toEqual([1, 0]);
  expect(errors()).toEqual([]);
});

const { active, number, link } = SkillType;
const { marker, back, passer, otherPasser } = Role;
const chip = [left, passer, Skill.chgr, active] as const;

it.each<[string, rounds: number, ...used: (readonly [AttSide, role: number, code: string, SkillType])[]]>([
  ['a counter-attack on a midfielder who chips the ball', 1, chip, [right, marker, NumberSkill.ksfj, number]],
  ['a run through him', 2, chip, [right, marker, Skill.ctzj, active]],
  [
    'a counter-attack after a tackle by his partner',
    1,
    chip,
    [right, marker, LinkSkill.txfc, link],
    [right, marker, LinkSkill.dzsy, link],
  ],
  ['the same on a forward', 1, [right, back, LinkSkill.txfc, link], [right, back, LinkSkill.dzsy, link]],
  ['a run out of a dance', 2, [left, otherPasser, Skill.htezw, active], [right, marker, Skill.ctzj, active]],
])('ends an attack that has won its duels with %s', async (_name, rounds, ...used) => {
  const skills: Record<number, SkillRecord[]> = {};
  const entries = used.map(([side, role, code, type], i) => {
    const id = playerId(side, role);
    skills[id] = [...(skills[id] ?? []), { ...skill(code, type), id: i }];
    return { id, skillId: i, targetId: playerId(right, marker), type, code };
  });
  const opening = { skills: entries.filter(({ code }) => code === Skill.htezw) };
  const passing = {
    skills: entries.filter(({ type, code }) => type !== number && code !== Skill.htezw),
    numSkills: entries.filter(({ type }) => type === number),
  };
  const turns = [{ attSide: left }, { attSide: right }].slice(0, rounds);
  const attacks = [attack(left, { opening, passing }), attack(right, { shot: ShotCode.goal })];
  expect(await replay(attacks, skills, { turns })).toEqual({ score: [0, 1], frameNum: 7, unplayed: 0 });
  expect(errors()).toEqual([]);
});

it.each([Skill.blcs, Skill.dgjg, Skill.jzcs, Skill.qwsk, Skill.rxcs, Skill.ttcs, Skill.sdsm])(
  'scores with the shot of %s',
  async code => {
    const id = playerId(left, Role.forward);
    const shooting = { attOpt: Choice.skill, skills: [{ id, skillId: 7 }] };
    const played = await replay([attack(left, { shot: ShotCode.goal, shooting })], {
      [id]: [skill(code, SkillType.active)],
    });
    expect(played.score).toEqual([1, 0]);
    expect(errors()).toEqual([]);
  },
);

it.each([
  ['an own goal after a run to the goal line', Skill.ldjds, SkillType.active, ShotCode.ownGoal],
  ['a rebound', Skill.sjk, SkillType.heti, ShotCode.saved],
])('counts %s whose frame names the one player who recovers, and no list', async (_name, code, type, shot) => {
  const id = playerId(left, Role.forward);
  const skills = [{ id, skillId: 7, busheInfo: { result: 1, bushe1: { shootId: id, dam: 300 } } }];
  const shooting = { skills, shoot: { result: shot, shootDam: 200, recoverInfo: { id, hp: 300 } } };
  const played = await replay([attack(left, { shot, shooting })], { [id]: [skill(code, type)] });
  expect(played).toEqual({ score: [1, 0], frameNum: 5, unplayed: 0 });
  expect(errors()).toEqual([]);
});

it.each([Skill.mq, Skill.flzz, Skill.hx])('lets the keeper play %s before a shot that he saves', async code => {
  const id = playerId(right, Role.keeper);
  const shooting = { defOpt: Choice.skill, skills: [{ id, skillId: 7 }] };
  const played = await replay([attack(left, { shot: ShotCode.saved, shooting })], {
    [id]: [skill(code, SkillType.active)],
  });
  expect(played).toEqual({ score: [0, 0], frameNum: 5, unplayed: 0 });
  expect(errors()).toEqual([]);
});

it.each([
  ['the first goal of a match until one', { attType: MatchForm.untilGoal }, left],
  ['the first goal against a challenger', { matchType: BattleType.tiaozhan }, right],
])('ends with %s', async (_name, record, side) => {
  const attacks = [
    attack(left, { shot: ShotCode.saved }),
    attack(side, { shot: ShotCode.goal }),
    attack(left, { shot: ShotCode.goal }),
  ];
  expect((await replay(attacks, {}, record)).unplayed).toBe(3);
});

it('logs what a frame names and nobody has, and plays on without it', async () => {
  const strangers = {
    skills: [
      { id: 99, skillId: 1 },
      { id: playerId(left, Role.passer), skillId: 404 },
    ],
  };
  const passing = { ...strangers, pass: { toPlayer: 98, passType: 6 as never }, numSkills: null as never };
  const played = await replay([
    attack(left, { opening: { ballOwner: 97 }, passing, shot: ShotCode.goal, shooting: strangers }),
  ]);
  expect(played).toEqual({ score: [1, 0], frameNum: 5, unplayed: 0 });
  for (const named of ['player 97', 'player 98', 'player 99', 'skill 404']) expect(errors().join()).toContain(named);
});

it('ends an attack that nothing else would end, and says so', async () => {
  vi.mocked(console.error).mockClear();
  BattleManager.Instance.playVedio(scriptedMatch([attack(left, {}), attack(right, { shot: ShotCode.goal })]));
  const battle = await openedMatch(game);
  await game.waitFor(() => battle.workflow.currFlow, 20);
  battle.workflow.removeCurrFlowEndFunction();
  await playMatch(game);
  expect(battle.blackBoard.scoreRight).toBe(1);
  expect(errors()).toEqual([expect.stringContaining('round 1 stands still in pass_guoren')]);
  await leaveMatch(game);
});

it('ends an attack once, whoever else tries, and lets no late flow reach the next one', async () => {
  BattleManager.Instance.playVedio(scriptedMatch([attack(left, {}), attack(right, { shot: ShotCode.goal })]));
  const battle = await openedMatch(game);
  const flow = (await game.waitFor(() => battle.workflow.currFlow, 20))!;
  flow.endAttack();
  flow.endAttack();
  await game.waitFor(() => battle.workflow.currFlow !== flow);
  flow.endAttack();
  await playMatch(game);
  expect(battle.blackBoard).toMatchObject({ scoreRight: 1, frameNum: 7 });
  await leaveMatch(game);
});

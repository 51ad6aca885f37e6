import { describe, expect, it } from 'vitest';
import { players } from '../../../content/catalogue/players';
import { skills, skillsOfFamily } from '../../../content/catalogue/skills';
import { AttSide, SkillType } from '../../../src/names/match/BattleConst';
import { BattleType, Choice, MatchForm, ShotCode } from '../../../src/names/match/battle';
import { usualStrength } from '../bots/bots';
import { botTeam } from '../bots/botTeam';
import { between, pick, seeded } from '../chance';
import { scaleAttrs } from '../squad/strength';
import type { Team } from '../squad/Team';
import { type Decisions, type Fixture, undecided } from './Fixture';
import { INCIDENTS, type Play, type Played, type Sight } from './Play';
import { simulate } from './simulate';
import { castTeam, stage } from './staging';

const host = castTeam('host');
const guest = castTeam('guest');
const base: Fixture = { id: 1, type: BattleType.arena, seed: 0, host, guest };

const seeds = (count: number) => Array.from({ length: count }, (_, seed) => seed);
const share = <T>(list: T[], holds: (one: T) => boolean) => list.filter(holds).length / list.length;

describe('a league of comparable teams', () => {
  const CLUBS = 20;

  const SEASONS = 6;

  /** Every pairing at home and away; the best club is a third stronger than the worst. */
  function season(level: number, year: number) {
    const strength = (i: number) => usualStrength(level) * (0.86 + (0.28 * i) / (CLUBS - 1));
    const teams = seeds(CLUBS).map(i => botTeam(`club ${year} ${i}`, strength(i)));
    const pairs = seeds(CLUBS).flatMap(a => seeds(CLUBS).flatMap(b => (a === b ? [] : [{ a, b }])));
    return pairs.map(({ a, b }) => {
      const { score } = simulate({ ...base, seed: `${year} ${a} ${b}`, host: teams[a], guest: teams[b] });
      return { a, b, score };
    });
  }

  const leagues = [5, 40, 100].map(level => ({ level, matches: seeds(SEASONS).flatMap(year => season(level, year)) }));

  it.each(leagues)('has the scores of real football at level $level', ({ matches }) => {
    const totals = matches.map(({ score }) => score[0] + score[1]);
    const figures = {
      goals: [totals.reduce((sum, goals) => sum + goals) / totals.length, 2.5, 3.3],
      draws: [share(matches, ({ score }) => score[0] === score[1]), 0.2, 0.3],
      goalless: [share(totals, goals => goals === 0), 0.03, 0.11],
      sixOrMore: [share(totals, goals => goals >= 6), 0.02, 0.12],
    };
    expect(Object.entries(figures).filter(([, [value, least, most]]) => value < least || value > most)).toEqual([]);
  });

  it('lets the best quarter beat the worst as often as it really does', () => {
    const isUnequal = ({ a, b }: { a: number; b: number }) =>
      Math.min(a, b) < CLUBS / 4 && Math.max(a, b) >= (CLUBS * 3) / 4;
    const unequal = leagues.flatMap(({ matches }) => matches.filter(isUnequal));
    const won = share(unequal, ({ a, b, score }) => Math.sign(score[0] - score[1]) === Math.sign(a - b));
    expect(won).toBeGreaterThan(0.65);
    expect(won).toBeLessThan(0.8);
  });
});

describe('what changes the odds', () => {
  const lead = (fixture: Partial<Fixture>) =>
    seeds(600).reduce((sum, seed) => {
      const { score } = simulate({ ...base, guest: bare, ...fixture, seed });
      return sum + score[0] - score[1];
    }, 0);
  const withMembers = (team: Team, change: (member: Team['members'][0]) => object): Team => ({
    ...team,
    members: team.members.map(member => ({ ...member, ...change(member) })),
  });
  const bare = withMembers({ ...host, coaches: [] }, () => ({
    suit: undefined,
    numberSkill: undefined,
    videoSkill: undefined,
  }));
  const raised = (key: keyof Team['members'][0]['attrs']) =>
    withMembers(bare, ({ attrs }) => ({ attrs: { ...attrs, [key]: scaleAttrs(attrs, 2)[key] } }));
  const even = lead({ host: bare });

  it.each<[string, Partial<Fixture>]>([
    ...(['hp', 'att', 'keep', 'intercept', 'def', 'kick', 'resist', 'pass'] as const).map(
      (key): [string, Partial<Fixture>] => [key, { host: raised(key) }],
    ),
    ['coaches', { host: { ...bare, coaches: [2003, 2005, 2007].map(coachId => ({ ...host.coaches[0], coachId })) } }],
    ['suits', { host: withMembers(bare, ({ line }) => ({ suit: { suitId: [13, 3, 15, 11, 6][line], lv: 1 } })) }],
    ['a buff of the side', { host: bare, buffs: { [AttSide.left]: { ratio: 0.1 } } }],
  ])('%s', (_what, fixture) => {
    expect(lead(fixture)).toBeGreaterThan(even + 50);
  });

  it('the formation: a fuller midfield has more of the ball', () => {
    const crowded = withMembers(bare, ({ line, x }) => (line === 1 && x < 9 ? { line: 2 } : {}));
    expect(simulate({ ...base, host: crowded, guest: bare }).record.attTeam.controlRate).toBeGreaterThan(0.5);
  });

  it('the choice: aiming hits the goal more often, power beats the keeper more often', () => {
    const script = { attacks: [{ skills: [], direct: true, lofted: true, midfield: 'won' as const }] };
    const results = (choice: Choice) =>
      seeds(3000).map(seed => {
        const decisions = { ...undecided(), choices: { 2: { [AttSide.left]: choice, [AttSide.right]: Choice.left } } };
        const play = simulate({ ...base, seed, form: MatchForm.untilGoal, attacks: 1, script }, decisions).plays[2];
        return play.kind === 'answer' ? play.frame.shoot?.result : undefined;
      });
    const onTarget = (list: unknown[]) => list.filter(code => code === ShotCode.goal || code === ShotCode.saved);
    const [aimed, powered] = [results(Choice.left), results(Choice.right)].map(onTarget);
    expect(aimed.length).toBeGreaterThan(powered.length * 1.1);
    const isGoal = (code: unknown) => code === ShotCode.goal;
    expect(share(powered, isGoal)).toBeGreaterThan(share(aimed, isGoal) + 0.04);
  });
});

it('leaves all plays before a decision as they were', () => {
  for (const seed of seeds(40)) {
    const fixture = { ...base, seed, shootout: true };
    const decisions: Decisions = undecided();
    let played = simulate(fixture);
    for (let index = 0; index < played.plays.length; index++) {
      if (played.plays[index].kind !== 'answer') continue;
      decisions.choices[index] = { [AttSide.left]: Choice.right, [AttSide.right]: Choice.right };
      const next = simulate(fixture, decisions);
      expect(JSON.stringify(next.plays.slice(0, index))).toBe(JSON.stringify(played.plays.slice(0, index)));
      played = next;
    }
  }
});

describe('matches in which everybody has many skills', () => {
  const LINKS = skillsOfFamily(SkillType.link);

  /** Any skill on any player, whatever his position, and any formation. */
  function richTeam(seed: string): Team {
    const random = seeded(seed);
    const team = botTeam(seed, usualStrength(100));
    for (const member of team.members) {
      member.memberId = pick(random, players).memberId;
      member.numberSkill = { skillId: 0, number: between(random, 1, 17), star: 0, branch: between(random, 0, 2) };
      member.greatMember = { id: 1, name: '名宿', pic: 'legend', skillName: pick(random, LINKS).name };
      member.yellowCardNum = between(random, 0, 1);
    }
    return team;
  }

  /** What clients would stumble over. */
  function faultsOf({ record, plays }: Played): string[] {
    const members = new Map([...record.attTeam.member, ...record.defTeam.member].map(member => [member.id, member]));
    const sentOff = new Set<number>();
    return plays.flatMap((play, index) => {
      if (play.kind === 'break') return [];
      const { frame } = play;
      for (const { member } of Object.values(frame.autoChangeInfo ?? {}))
        for (const arrived of member) members.set(arrived.id, arrived);
      const entries = [...frame.skills, ...frame.numSkills, ...frame.equipSkills, ...frame.videoSkills];
      const markers = frame.attPlayers?.flatMap(({ resists = [] }) => resists) ?? [];
      const acting = [
        ...entries.map(({ id }) => id),
        ...markers,
        frame.ballOwner ?? [],
        frame.pass?.toPlayer ?? [],
      ].flat();
      const faults = {
        'an unknown or sent-off player': acting.some(id => !members.has(id) || sentOff.has(id)),
        'a marker of two': new Set(markers).size < markers.length,
        'a code twice': new Set(entries.map(({ action }) => action)).size < entries.length,
        'a figure that is none': /null|NaN|undefined/.test(JSON.stringify(frame)),
        'a choice without a panel before it': play.kind === 'answer' && !asksAfter(plays[index - 1]),
      };
      for (const { yellowCard = [] } of entries) for (const [id, cards] of yellowCard) if (cards === 2) sentOff.add(id);
      return Object.entries(faults).flatMap(([fault, isThere]) => (isThere ? [`${fault}: ${play.shows}`] : []));
    });
  }

  /** It brings a panel, a free kick, a kick of the shoot-out, or the verdict of a penalty. */
  const asksAfter = (play: Play) => /panelInfo|kickId|"keeper"|spotKickId|skillResult/.test(JSON.stringify(play));

  it('have frames that clients can play', () => {
    const faults = seeds(400).flatMap(seed =>
      faultsOf(simulate({ ...base, seed, shootout: true, host: richTeam(`a${seed}`), guest: richTeam(`b${seed}`) })),
    );
    expect([...new Set(faults)]).toEqual([]);
  });
});

it('offers a skill once a match', () => {
  const attack = {
    skills: ['MHSM' as const],
    direct: true,
    lofted: true,
    midfield: 'won' as const,
    shot: ShotCode.saved,
  };
  const turns = [{ attSide: AttSide.left }, { attSide: AttSide.left }];
  const script = { turns, grants: ['MHSM' as const], otherwise: attack };
  const { plays } = simulate({ ...base, form: MatchForm.attacks, script });
  const panels = plays.flatMap(play => ('frame' in play ? (play.frame.pass?.panelInfo ?? []) : []));
  expect(panels.map(({ attPanel }) => attPanel.skillState)).toEqual([2, 3]);
});

it.each([
  ['restores stamina only when he has lost some', 'CXZR', [3, 2]],
  ['has him stand still only before a shot that he could not hold', 'FLZZ', [3, 2]],
] as const)('offers a keeper a skill that %s', (_, skill, expected) => {
  const saved = {
    skills: [skill],
    direct: true,
    lofted: true,
    midfield: 'won' as const,
    shot: ShotCode.saved,
  };
  const turns = [{ attSide: AttSide.left }, { attSide: AttSide.left }];
  const { plays } = simulate({
    ...base,
    form: MatchForm.attacks,
    script: { turns, grants: [skill], otherwise: saved },
  });
  const states = plays.flatMap(play =>
    'frame' in play ? (play.frame.pass?.panelInfo?.defPanel.skillState ?? []) : [],
  );
  expect(states).toEqual(expected);
});

it('has a keeper stand still before the shots that he could not hold by taking off some strength, or that a skill may add to', () => {
  const barredSkills = skills.map(({ id }) => id);
  const plain = (team: Team): Team => ({ ...team, members: team.members.map(member => ({ ...member, barredSkills })) });
  const turns = Array.from({ length: 8 }, () => ({ attSide: AttSide.left }));
  const panels = seeds(100).flatMap(seed => {
    const { plays } = simulate({
      ...base,
      seed,
      host: plain(host),
      guest: plain(guest),
      script: { turns, grants: ['FLZZ', 'JZCS'] },
    });
    const used = plays.findIndex(play => JSON.stringify(play).includes('"action":"FLZZ"'));
    return plays
      .slice(0, used < 0 ? plays.length : used)
      .flatMap(play => ('frame' in play ? (play.frame.pass?.panelInfo ?? []) : []));
  });
  const cases = panels.map(({ shootValue, shootEffect, defValue, attPanel, defPanel, keeperValue }) => {
    const bonus = Number(/kick=(-?\d+)/.exec(shootEffect)?.[1] ?? 0);
    const mayGrow = attPanel.skillState === 2 || attPanel.linkSkillState === 2;
    const least = shootValue + bonus - defValue - (mayGrow ? 0 : defPanel.r_value);
    return { mayGrow, isOffered: defPanel.skillState === 2, isTooStrong: least >= keeperValue };
  });
  expect(cases.filter(({ isOffered, isTooStrong }) => isOffered !== isTooStrong)).toEqual([]);
  expect(new Set(cases.map(({ mayGrow, isOffered }) => `${mayGrow} ${isOffered}`)).size).toBe(4);
});

it.each([AttSide.left, AttSide.right])('can bring about every skill and incident when side %i attacks', side => {
  const sights = [...skills.map(({ action }) => action), ...INCIDENTS];
  expect(sights.filter(sight => !stage(base, [sight], side))).toEqual([]);
});

it.each<Sight[]>([
  ['LDJDS', 'ownGoal'],
  ['LDJDS', 'SJK'],
  ['TXFC', '8'],
  ['DZSY', 'FJLX'],
  ['XJFJ', 'FJLX'],
  ['LSSHS', 'SKIN_FJMS'],
  ['GWZY', 'TTZD'],
  ['HXHJC', '5'],
  ['CLSQ', '15'],
  ['CHGR', '12'],
  ['RXCS', 'EMPJ'],
  ['ZFYTL', 'appealDenied'],
])('can bring about %s together with %s', (...sights) => {
  expect(stage(base, sights)).toBeDefined();
});

it.each<[string, Partial<Fixture>, (played: Played) => boolean]>([
  [
    'an attack drill',
    { form: MatchForm.untilGoal, attacks: 4 },
    ({ score, rounds }) => score[0] === 1 || (score[0] === 0 && rounds === 4),
  ],
  [
    'a weekly challenge',
    { form: MatchForm.attacks, type: BattleType.tiaozhan },
    ({ score, rounds }) => score[1] === 1 || (score[1] === 0 && rounds === 3),
  ],
  ['a defence drill', { form: MatchForm.attacks }, ({ score, rounds }) => rounds === 3 && score[0] === 0],
  [
    'a cup tie',
    { shootout: true },
    ({ score, spotScore }) =>
      spotScore ? score[0] === score[1] && spotScore[0] !== spotScore[1] : score[0] !== score[1],
  ],
])('ends %s by its rule', (_what, fixture, holds) => {
  expect(seeds(200).filter(seed => !holds(simulate({ ...base, ...fixture, seed })))).toEqual([]);
});

it('plays a script as it is written', () => {
  const quiet = { skills: [], direct: true, midfieldMarked: true };
  const script = {
    turns: [AttSide.left, AttSide.right, AttSide.left].map(attSide => ({ attSide })),
    attacks: [
      { ...quiet, midfield: 'lost' as const },
      { ...quiet, midfield: 'won' as const, lofted: false, forwardMarked: true, dribble: 'lost' as const },
      { ...quiet, midfield: 'won' as const, lofted: true, shot: ShotCode.post },
    ],
  };
  const plain = { choices: { 6: { [AttSide.left]: Choice.left, [AttSide.right]: Choice.left } }, lineups: {} };
  for (const seed of seeds(20)) {
    const { plays } = simulate({ ...base, seed, form: MatchForm.attacks, script }, plain);
    expect(plays.flatMap(({ shows }) => shows)).toEqual(['lostDuel', 'lostDribble', 'post']);
  }
});

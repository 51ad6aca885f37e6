/*
 * Plays the scripted matches of the tutorial and checks that their scores hold for any level tried
 * and any choice at the panels. `everyWay` plans a lesson and replays it once for each path
 * through the choices, and `shotsOf` works out from the resulting plays what a reader of the panel
 * would expect of a shot. Other tests follow the squad through the story's tasks. They share
 * `account`, which is made anew before each test, as skipping to a task and setting levels change
 * it.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { playerByPic } from '../../../content/catalogue/players';
import { skillsOfPlayer } from '../../../content/catalogue/skills';
import { AttSide, BattleLine } from '../../../src/names/match/BattleConst';
import { BattleType, Choice, GuideBattle, ShotCode } from '../../../src/names/match/battle';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import type { Account } from '../Account';
import { skipToTask } from '../mainTask';
import { type Decisions, playOut } from '../match';
import type { Opening, Played } from '../match/Play';
import { fixtureFor } from '../match/running/ownMatch';
import { lineupOf } from '../squad/lineups';
import { cardOf, cardsOf } from '../squad/roster';
import { ownTeam } from '../squad/teams';
import { DAY } from '../time/periods';
import { planLesson } from './lessons';
import { guideData } from './progress';

let account: Account;

// Step 999 stands for a guide that is past the lost match, so that `planLesson` gives the lesson
// upLevel its winning script. With an empty text the step would count as 0.
beforeEach(async () => {
  const server = testServer();
  await TestPlayer.enter(server, 'new');
  account = server.world.accountNamed('new')!;
  guideData(account).text = 'Guide_Step999||';
});

/** The main tasks in which the matches are played. */
const TASKS: Record<GuideBattle, number> = {
  [GuideBattle.partice]: 1007,
  [GuideBattle.skill]: 2002,
  [GuideBattle.upLevel]: 2004,
  [GuideBattle.countrySide]: 3001,
  [GuideBattle.guestFight]: 3007,
};

/** The match for each way in which the user can choose at his panels, with those who have joined him by then. */
function everyWay(lesson: GuideBattle, lv: number): Played[] {
  // The squad has to be at the lesson's task before levels are set, or those who join on the way
  // would miss theirs.
  return account.world.run(() => {
    skipToTask(account, TASKS[lesson]);
    for (const card of cardsOf(account)) Object.assign(card, { lv });
    // The context serves to settle a match afterwards and is no part of what is played.
    const { context: _, ...plan } = planLesson(account, lesson);
    const fixture = fixtureFor(account, { ...plan, type: BattleType.Fuben });
    // Replays the match from its start with the choices made so far, looks for the next answer
    // from `from` on, and branches into what it offers the user's side. Two panels with two
    // choices each thus give four matches, the first of them with the first choice taken at both.
    // Choices are kept by the index of their play, which works because equal choices lead to equal
    // plays up to there.
    const follow = (choices: Decisions['choices'], from: number): Played[] => {
      const played = playOut(fixture, { choices, lineups: {} });
      const index = played.plays.findIndex((play, i) => i >= from && play.kind === 'answer');
      const play = played.plays[index];
      // No further answer is left, so this path is a complete match.
      if (play?.kind !== 'answer') return [played];
      return play.offered[AttSide.left].flatMap(choice =>
        follow({ ...choices, [index]: { [AttSide.left]: choice } }, index + 1),
      );
    };
    return follow({}, 0);
  });
}

/**
 * Reads a number out of a skill's effect text: "kick=40" gives 40 for `kick`, and a missing text
 * or key gives 0.
 */
const amount = (key: string, text = '') => Number(text.match(new RegExp(`${key}=(\\d+)`))?.[1] ?? 0);

/** Of each shot on target: what a reader of the panel adds up, the keeper's stamina there, and what has become of it. */
function shotsOf({ plays }: Played) {
  // An opening tells who attacks, and this holds for the plays after it until the next opening.
  let userAttacks = false;
  return plays.flatMap((play, i) => {
    if (play.kind === 'opening') userAttacks = play.frame.attSide === AttSide.left;
    if (play.kind !== 'answer' || play.frame.shoot?.result === ShotCode.wide) return [];
    // The panel's figures stand in the play just before the answer.
    const before = plays[i - 1];
    const info = before.kind === 'break' ? undefined : before.frame.pass?.panelInfo;
    const [skill] = play.frame.skills;
    const chosen = play.chosen[AttSide.left] === Choice.right;
    // Just the right-hand choice changes the sum: it adds to the user's own shot and takes from a
    // shot against him. With a shot of 300, a defence of 50 and an option of 20, that is 270 when
    // he attacks and 230 when he defends.
    const option = !chosen ? 0 : userAttacks ? info!.attPanel.r_value : -info!.defPanel.r_value;
    const sum =
      info!.shootValue - info!.defValue + option + amount('kick', skill?.effect) - amount('keep', skill?.effect);
    return [{ sum, stamina: info!.keeperValue, ...play.frame.shoot! }];
  });
}

/**
 * Scores are the user's goals first. The script of countrySide brings a score of 0:1 with it, so
 * one goal of the user makes it 1:1.
 */
const LESSONS: [GuideBattle, string][] = [
  [GuideBattle.partice, '1:0'],
  [GuideBattle.skill, '1:0'],
  [GuideBattle.upLevel, '1:0'],
  [GuideBattle.countrySide, '1:1'],
  [GuideBattle.guestFight, '1:0'],
];

describe.each([1, 5, 9])('with players of level %i', lv => {
  it.each(LESSONS)(
    'match %i ends %s, and the stronger of shot and keeper wins, whatever is chosen',
    (lesson, score) => {
      for (const played of everyWay(lesson, lv)) {
        expect(played.score.join(':')).toBe(score);
        // A tie goes to the shooter: 600 against a stamina of 600 is a goal, 599 is saved. The
        // damage is the whole sum, even where it exceeds the stamina.
        for (const { sum, stamina, shootDam, result } of shotsOf(played))
          expect([shootDam, result]).toEqual([sum, sum >= stamina ? ShotCode.goal : ShotCode.saved]);
      }
    },
  );
});

it('lets the team grow to eleven by those who join in the story, and not overnight', () => {
  const { world } = account;
  // A day passes before the first count, which must still be seven.
  world.moveClock(DAY);
  const squad = (task: number) =>
    world.run(() => {
      skipToTask(account, task);
      const own = cardsOf(account).map(({ memberId }) => memberId);
      // Lineup entries marked as images are not counted, so equal numbers mean that as many are
      // fielded as are owned.
      return [own.length, lineupOf(account).ids.filter(id => !cardOf(account, id).isImage).length, own.includes(1004)];
    });
  expect([2002, 2003, 3001, 4001].map(squad)).toEqual([
    [7, 7, false],
    [9, 9, true],
    [11, 11, true],
    [11, 11, true],
  ]);
});

it('makes the team stronger with all who join', () => {
  const strengthAt = (task: number) =>
    account.world.run(() => {
      skipToTask(account, task);
      return ownTeam(account).battlePoint;
    });
  const [alone, withBrothers, whole] = [2002, 2003, 3001].map(strengthAt);
  expect(withBrothers).toBeGreaterThan(alone);
  expect(whole).toBeGreaterThan(withBrothers);
});

it('fields whom a newcomer knows: his striker with the skill on his card, and the boy who keeps the first goal', () => {
  const records = account.world.run(() =>
    LESSONS.map(([lesson]) => {
      // No choices are handed in below, as the teams on record are what matters here.
      const { context: _, ...plan } = planLesson(account, lesson);
      return playOut(fixtureFor(account, { ...plan, type: BattleType.Fuben })).record;
    }),
  );
  const strikers = records.map(({ attTeam }) => attTeam.member.find(({ line }) => line === BattleLine.foward));
  const [onHisCard] = skillsOfPlayer(playerByPic(strikers[0]!.pic)!.memberId);
  expect(strikers.map(striker => striker?.skills[0].name)).toEqual(LESSONS.map(() => onHisCard.name));
  // This portrait is the `speaker` of the first opponent, which `teamAgainst` puts in place of the
  // keeper's own.
  expect(records[0].defTeam.member.find(({ line }) => line === BattleLine.goal_keeper)?.pic).toBe('voridudi');
});

it('leaves those stamina to be seen whose duel the coach explains', () => {
  const [{ plays }] = everyWay(GuideBattle.upLevel, 9);
  const [opening, passing] = plays.map(play => (play as Opening).frame);
  const carrier = opening.attPlayers!.find(({ id }) => id === opening.ballOwner)!;
  const marker = opening.defPlayers!.find(({ id }) => id === carrier.resists![0])!;
  // The attacker's damage falls on the marker, and that of up to two defenders on the carrier.
  // Either must keep more than a fifth: of 500 stamina, less than 400 may go.
  const { attDam = 0, defDam = 0, def2Dam = 0 } = passing;
  expect(1 - (defDam + def2Dam) / carrier.hp!).toBeGreaterThan(0.2);
  expect(1 - attDam / marker.hp!).toBeGreaterThan(0.2);
});

it('shows a stronger shot after training, and in each match a stronger one than before', () => {
  // Gives one row for each level with the strongest shot of each lesson, on the path of first
  // choices. Without a shot on target the maximum is -Infinity, which cannot pass as the trained
  // value.
  const strengths = [1, 5].map(lv =>
    LESSONS.map(([lesson]) => Math.max(...shotsOf(everyWay(lesson, lv)[0]).map(({ sum }) => sum))),
  );
  const [raw, trained] = strengths;
  for (const i of raw.keys()) expect(trained[i]).toBeGreaterThan(raw[i]);
});

import type { CupSideInfo, Replay } from '../../../src/model/records/match/MatchRecord';
import { AttSide } from '../../../src/names/match/BattleConst';
import { type BattleType, MatchForm, Outcome, traitsOf } from '../../../src/names/match/battle';
import { refuse } from '../../net/Refusal';
import {
  carryBookings,
  type Decisions,
  defineMatchKind,
  type Finished,
  type Fixture,
  findLiveMatch,
  playOut,
  report,
} from '../match';
import { finish } from '../match/running/liveClock';
import { defineSlice } from '../Owner';
import type { LineupKey } from '../squad/lineups';
import type { Team } from '../squad/Team';
import { teamOf } from '../squad/teams';
import { MINUTE } from '../time/periods';
import type { World } from '../World';
import { PLAY_TIME } from './Calendar';
import { type Edition, keepResult, keptResult, type Result } from './results';
import type { Pairing } from './schedules';

/** Whoever has a place in a competition. */
export interface Entrant {
  id: string;
  /** The manager whose squad plays. */
  playerId: string;
  /** What its team is called and wears, where that is not the manager's own. */
  colours?: Pick<Team, 'name' | 'badge'>;
}

/** How the matches of one stage of an edition are played. */
export interface Rules<E extends Entrant = Entrant> {
  edition: Edition;
  type: BattleType;
  lineup: LineupKey;
  /** The line-up that users have planned for the second half of a match that nobody plays in person. */
  secondHalf?: LineupKey;
  shootout?: boolean;
  /** The fraction by which cheering has raised a side. */
  bonus?(meeting: Meeting<E>, entrant: E): number;
  /** What the match's screens tell of a side. */
  sideInfo?(meeting: Meeting<E>, entrant: E): CupSideInfo;
}

/** A match of a timetable. It is made anew whenever it is needed; only its result is kept. */
export interface Meeting<E extends Entrant = Entrant> extends Pairing<E> {
  /** See `meetingId`. */
  id: string;
  rules: Rules<E>;
  round: number;
  group: number;
  kickoff: number;
}

/** All matches of a season whose sides are known. */
type Timetable = (world: World, season: number) => Meeting[];

/** So long a live match counts as running when nobody looks at it. */
const USUAL_LENGTH = 2 * MINUTE;
const REPORTS_KEPT = 40;

const timetables = new Map<string, Timetable>();

/** The latest matches of users, whose squads may have changed since. Those of bots follow from their seeds. */
const reports = defineSlice('reports', () => ({ matches: [] as { fixture: Fixture; decisions: Decisions }[] }));

export const meetingId = ({ name, season }: Edition, ...place: (string | number)[]): string =>
  [name, season, ...place].join('-');

export function findMeeting(world: World, id: string): Meeting | undefined {
  const [name, season] = id.split('-');
  if (!/^[1-9]\d{0,8}$/.test(season ?? '')) return undefined;
  return timetables
    .get(name)?.(world, Number(season))
    .find(meeting => meeting.id === id);
}

export const involves = ({ host, guest }: Partial<Pairing<Entrant>>, id: string | undefined): boolean =>
  id !== undefined && (host?.id === id || guest?.id === id);

/** A bot's team never changes, and making it takes as long as a match. Matches only read it. */
const botTeams = new Map<string, Team>();

/** The team that an entrant sends into a match. */
export function teamIn({ rules }: Meeting, { playerId, colours }: Entrant, key = rules.lineup): Team {
  const { world } = rules.edition.owner;
  const team = botTeams.get(playerId) ?? teamOf(world, playerId, key);
  if (!world.account(playerId)) botTeams.set(playerId, team);
  return { ...team, ...colours };
}

function fixtureOf(meeting: Meeting): Fixture {
  const { id, rules, host, guest } = meeting;
  const { type, shootout, secondHalf, edition } = rules;
  const perSide = <T>(of: (entrant: Entrant) => T) => ({ [AttSide.left]: of(host), [AttSide.right]: of(guest) });
  const isUser = ({ playerId }: Entrant) => !!edition.owner.world.account(playerId);
  return {
    id,
    type,
    seed: id,
    form: traitsOf(type).live ? MatchForm.timed : MatchForm.full,
    shootout,
    cardsCountIn: traitsOf(type).live ? rules.lineup : undefined,
    metaData: rules.sideInfo && { hostInfo: rules.sideInfo(meeting, host), guestInfo: rules.sideInfo(meeting, guest) },
    host: teamIn(meeting, host),
    guest: teamIn(meeting, guest),
    secondHalf: perSide(entrant => (secondHalf && isUser(entrant) ? teamIn(meeting, entrant, secondHalf) : undefined)),
    buffs: perSide(entrant => {
      const ratio = rules.bonus?.(meeting, entrant);
      return ratio ? { ratio } : undefined;
    }),
  };
}

function keep(edition: Edition, match: Finished): Result {
  const { fixture, decisions } = match;
  const { world } = edition.owner;
  const id = String(fixture.id);
  if (!keptResult(edition, id) && [fixture.host, fixture.guest].some(team => world.account(team.id))) {
    const kept = reports(world.shared);
    kept.matches = [...kept.matches, { fixture, decisions }].slice(-REPORTS_KEPT);
    carryBookings(world, match);
  }
  return keepResult(edition, id, match);
}

/** Nothing while the match is ahead or running. One that nobody has joined is played when it is first asked for. */
export function resultOfMeeting(meeting: Meeting): Result | undefined {
  const { id, kickoff, rules } = meeting;
  const { edition, type } = rules;
  const { world } = edition.owner;
  const since = world.clock.now() - kickoff;
  if (since < 0) return undefined;
  const kept = keptResult(edition, id);
  if (kept) return kept;
  const live = findLiveMatch(world, type, id);
  if (live && since >= PLAY_TIME) finish(world, live);
  const settled = keptResult(edition, id);
  if (live || settled || (traitsOf(type).live && since < USUAL_LENGTH)) return settled;
  return keep(edition, playOut(fixtureOf(meeting)));
}

/** Of a match that is over and can't be drawn. */
export function outcomeOf<E extends Entrant>(meeting: Meeting<E>): { winner: E; loser: E } | undefined {
  const { host, guest } = meeting;
  const result = resultOfMeeting(meeting);
  return result && (result.outcome === Outcome.won ? { winner: host, loser: guest } : { winner: guest, loser: host });
}

/** The replay of a match that is over. */
export function replayOf(world: World, id: string): Replay {
  const meeting = findMeeting(world, id);
  if (!meeting || !resultOfMeeting(meeting)) return refuse('这场比赛还没有录像');
  const kept = reports(world.shared).matches.find(({ fixture }) => fixture.id === id);
  if (kept) return report(playOut(kept.fixture, kept.decisions));
  if ([meeting.host, meeting.guest].some(({ playerId }) => world.account(playerId))) refuse('录像已经过期');
  return report(playOut(fixtureOf(meeting)));
}

/** Lets the matches of a competition be replayed, and those of the `live` kinds be joined. `name` is that of its editions. */
export function defineCompetition(name: string, live: BattleType[], timetable: Timetable): void {
  timetables.set(name, timetable);
  for (const type of live)
    defineMatchKind<{ season: number }>(
      type,
      match => void keep({ owner: match.world.shared, name, season: match.context.season }, match),
      (world, id) => {
        const meeting = findMeeting(world, id);
        if (meeting?.rules.type !== type || resultOfMeeting(meeting)) return undefined;
        // Line-ups and cheers count as they stand at the kickoff, not as they did when the room was opened.
        if (world.clock.now() < meeting.kickoff) world.at(meeting.kickoff - 1, () => renewFixture(world, type, id));
        return { ...fixtureOf(meeting), kickoff: meeting.kickoff, context: { season: meeting.rules.edition.season } };
      },
    );
}

function renewFixture(world: World, type: BattleType, id: string): void {
  const [live, meeting] = [findLiveMatch(world, type, id), findMeeting(world, id)];
  if (live && meeting && !live.isUnderWay) Object.assign(live.fixture, fixtureOf(meeting));
}

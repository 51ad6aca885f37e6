import type { RoomUpdate } from '../../../../src/model/records/competitions/tournament';
import { RoomEvent } from '../../../../src/names/competitions/tournament';
import { AttSide } from '../../../../src/names/match/BattleConst';
import { Choice } from '../../../../src/names/match/battle';
import type { Account } from '../../Account';
import type { World } from '../../World';
import type { Play } from '../Play';
import { playOut } from '../results';
import {
  audienceOf,
  durationOf,
  keyOfMatch,
  type LiveMatch,
  liveMatches,
  pendingOf,
  timeOf,
  visitOf,
} from './LiveMatch';
import { commentOn } from './liveChat';
import { tellMissed } from './missed';
import { CHOICE_TIME, choose, playsOf, settle, sideOf } from './Running';
import { serve } from './Seat';

/** Milliseconds for the rest at half time. */
const REST_TIME = 30_000;
/** How long sides take that play by themselves, and how far a user's screen may lag behind before he is passed over. */
const BY_ITSELF = { answer: 2000, break: 8000 };
const LAG = 30_000;
/** Clients take the default a second after their countdown; their request is waited for. */
const GRACE = 2500;
/** So long a finished match is kept for those who still watch it. */
const KEPT = 30 * 60_000;

export const timeLimitOf = (play: Play): number => (play.kind === 'break' ? REST_TIME : CHOICE_TIME);

const attendedSides = (world: World, match: LiveMatch): AttSide[] =>
  audienceOf(world, match).flatMap(({ playerId }) => sideOf(match, playerId) ?? []);

/** Nobody else waits for a side that has gone silent. Where all have, each is given its time. */
function awaitedSides(world: World, match: LiveMatch): AttSide[] {
  const sides = attendedSides(world, match);
  const awake = sides.filter(side => !match.silent?.includes(side));
  const isWatched = audienceOf(world, match).length > sides.length;
  return awake.length > 0 || isWatched ? awake : sides;
}

const hasDecided = ({ decisions, ready }: LiveMatch, index: number, side: AttSide) =>
  ready.includes(side) || decisions.choices[index]?.[side] !== undefined;

/** When the open decision closes, as things stand. */
export function closingTime(world: World, match: LiveMatch, plays: Play[], index: number): number {
  const reached = timeOf(match, plays, index);
  const sides = awaitedSides(world, match);
  if (sides.length === 0) return reached + (plays[index].kind === 'break' ? BY_ITSELF.break : BY_ITSELF.answer);
  const awaited = sides.filter(side => !hasDecided(match, index, side));
  if (awaited.length === 0) return world.clock.now();
  const isShownToAll = awaited.every(side => match.asked.includes(side));
  return Math.max(match.deadline ?? 0, isShownToAll ? 0 : reached + LAG) + GRACE;
}

/** Pushes a play to a client, and after the last one the result, which some kinds never ask for. */
export function serveLive(account: Account, match: LiveMatch, plays: Play[], index: number, frameNum: number): void {
  const visit = visitOf(account);
  visit.awaits = undefined;
  serve(account, visit.seat!, plays, index, frameNum);
  if (index === plays.length - 1) account.world.push(account, 'push@match', { result: resultFor(account, match) });
}

/** Whoever is awaited and has not chosen takes the left option. Those who wait are sent what comes of it. */
function close(world: World, match: LiveMatch, play: Play, index: number, time: number): Play[] {
  const hasSeen = (side: AttSide) => hasDecided(match, index, side) || match.asked.includes(side);
  match.silent = attendedSides(world, match).filter(side => !hasSeen(side));
  if (play.kind === 'answer')
    for (const side of awaitedSides(world, match)) choose(match, index, play, side, Choice.left);
  Object.assign(match, { open: index + 1, since: time + durationOf(play), asked: [], ready: [], deadline: undefined });
  const plays = playsOf(match);
  for (const account of audienceOf(world, match)) {
    const { seat, awaits } = visitOf(account);
    const isMeant = awaits === 'break' ? play.kind === 'break' : awaits && seat?.next === index;
    // A choice takes a number of its own.
    if (isMeant) serveLive(account, match, plays, index, seat!.lastFrameNum + 2);
  }
  commentOn(world, match, plays[index]);
  return plays;
}

/** Tells those who have joined a match. */
export function tellRoom(world: World, match: LiveMatch, update: RoomUpdate): void {
  for (const account of audienceOf(world, match)) world.push(account, 'push@matchRoom', { update });
}

/** Settles a match in which nothing is left to decide. */
export function finish(world: World, match: LiveMatch) {
  const { score, spotScore = [0, 0] } = playOut(match.fixture, match.decisions);
  const result = score.map((goals, side) => goals + spotScore[side]).join(':');
  if (!match.result) tellRoom(world, match, { eventType: RoomEvent.finished, result });
  return settle(
    world,
    match,
    match.entered.map(id => [id, sideOf(match, id) ?? AttSide.left]),
  );
}

/** The end of a match in which nothing is left to decide, with what it has brought this user. */
export function resultFor({ world, playerId }: Account, match: LiveMatch) {
  match.informed ??= [];
  if (!match.informed.includes(playerId)) match.informed.push(playerId);
  return { ...finish(world, match), ...match.byPlayer?.[playerId] };
}

/** A user who has been on the pitch and not at the end learns of that by mail. */
export function informAbsentee(account: Account, match: LiveMatch): void {
  const { entered, informed = [], result } = match;
  const { playerId } = account;
  if (result && entered.includes(playerId) && !informed.includes(playerId))
    tellMissed(account, match, resultFor(account, match));
}

/** Does what has fallen due, and answers when the next thing does; nothing once the match is gone. */
function catchUp(world: World, match: LiveMatch): number | undefined {
  const now = world.clock.now();
  if (now < match.kickoff) return match.kickoff;
  if (!match.isUnderWay) tellRoom(world, match, { eventType: RoomEvent.kickoff });
  match.isUnderWay = true;
  let plays = playsOf(match);
  for (let index = pendingOf(match, plays); index < plays.length; index = pendingOf(match, plays)) {
    const time = closingTime(world, match, plays, index);
    if (now < time) return time;
    plays = close(world, match, plays[index], index, time);
  }
  const end = timeOf(match, plays, plays.length);
  if (now < end) return end;
  finish(world, match);
  if (now < end + KEPT) return end + KEPT;
  for (const account of match.entered.flatMap(id => world.account(id) ?? [])) informAbsentee(account, match);
  delete liveMatches(world.shared)[keyOfMatch(match)];
  return undefined;
}

/** Brings a match up to the world's clock, and sees to it that it goes on by itself. */
export function advance(world: World, match: LiveMatch): void {
  const time = catchUp(world, match);
  const key = keyOfMatch(match);
  match.wakeAt = time;
  if (time === undefined) return;
  world.at(time, () => {
    const saved = liveMatches(world.shared)[key];
    if (saved?.wakeAt === time) advance(world, saved);
  });
}

import type { ClubEvent } from '../../../src/names/society/club';
import { defineSlice } from '../Owner';
import type { World } from '../World';
import type { Club } from './Club';

/** What goes on in a club besides its members. Times are milliseconds. */
export interface ClubLife {
  applications: { playerId: string; time: number }[];
  invitations: { id: number; from: string; to: string; time: number }[];
  /** The oldest first. */
  log: { time: number; type: ClubEvent; param: string }[];
  qrCodeUrl: string;
  /** The day on which bots have last asked to join. */
  recruitDay: number;
}

const KEPT_EVENTS = 60;

const lives = defineSlice('clubLives', () => ({ lastInvitation: 0, byClub: {} as Record<number, ClubLife> }));

export function lifeOf(world: World, { id }: Club): ClubLife {
  const { byClub } = lives(world.shared);
  byClub[id] ??= { applications: [], invitations: [], log: [], qrCodeUrl: '', recruitDay: 0 };
  return byClub[id];
}

export const newInvitationId = (world: World): number => ++lives(world.shared).lastInvitation;

export function logEvent(world: World, club: Club, type: ClubEvent, ...fields: (string | number)[]): void {
  const life = lifeOf(world, club);
  life.log = [...life.log, { time: world.clock.now(), type, param: fields.join() }].slice(-KEPT_EVENTS);
}

type LeagueEntry = (world: World, playerId: string) => boolean;

const entries: LeagueEntry[] = [];

/** Tells whether a member plays in a club league now: he is then warned before he leaves. */
export function defineLeagueEntry(entry: LeagueEntry): void {
  entries.push(entry);
}

export const playsInLeague: LeagueEntry = (world, playerId) => entries.some(entry => entry(world, playerId));

import { countries } from '../../../content/catalogue/countries';
import { WORLD_GROUPS, WORLD_ROUNDS } from '../../../src/names/competitions/worldCup';
import { bots } from '../../world/bots/bots';
import { between, seeded, shuffled } from '../../world/chance';
import { defineSlice } from '../../world/Owner';
import type { Entrant } from '../../world/tournament';
import type { World } from '../../world/World';

/** A manager who wants to play for a country. */
export interface Candidate extends Entrant {
  countryId: number;
  /** His battle points when he signed up: they give him his place in the ladder. */
  power: number;
}

/** A country of an edition, with the round in which its manager is chosen and the bots who want to be that. */
export interface Place {
  countryId: number;
  round: number;
  rivals: Candidate[];
}

const RIVALS = { fewest: 2, most: 4 };
const LOWEST_LEVEL = 12;
const PLACES_A_ROUND = WORLD_GROUPS;

const book = defineSlice('worldCupSignUps', () => ({
  /** The users' sign-ups by season. */
  seasons: {} as Record<number, (Candidate & { round: number })[]>,
  paidUpTo: 0,
}));

/** The users' sign-ups, and how far their prizes have been sent. */
export const signUpBook = (world: World) => book(world.shared);

export const signUpsOf = (world: World, season: number) => signUpBook(world).seasons[season] ?? [];

/** Ids count from 1. */
export const countryOf = (countryId: number) => countries[countryId - 1];

function draw(season: number): Place[] {
  const random = seeded(`world cup ${season}`);
  const managers = shuffled(
    random,
    bots.filter(({ lv }) => lv >= LOWEST_LEVEL),
  );
  const ids = shuffled(
    random,
    countries.map((_, index) => index + 1),
  );
  return ids.slice(0, WORLD_ROUNDS * PLACES_A_ROUND).map((countryId, index) => ({
    countryId,
    round: Math.floor(index / PLACES_A_ROUND) + 1,
    rivals: managers
      .splice(0, between(random, RIVALS.fewest, RIVALS.most))
      .map(({ playerId, combatPower }) => ({ id: playerId, playerId, countryId, power: combatPower })),
  }));
}

let drawn = { season: 0, places: [] as Place[] };

/** The countries of an edition. Each is on offer in one round only, so that a sign-up needs to name no round. */
export function placesOf(season: number): Place[] {
  if (drawn.season !== season) drawn = { season, places: draw(season) };
  return drawn.places;
}

/** Takes the place of the manager's earlier choice in that round. */
export function noteSignUp(world: World, season: number, signUp: Candidate & { round: number }): void {
  const others = signUpsOf(world, season).filter(({ id, round }) => id !== signUp.id || round !== signUp.round);
  signUpBook(world).seasons[season] = [...others, signUp];
}

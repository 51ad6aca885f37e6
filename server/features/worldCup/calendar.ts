import { WORLD_ROUNDS, WorldStep } from '../../../src/names/competitions/worldCup';
import { MINUTE } from '../../world/time/periods';
import { Calendar, defineCalendarCommand, type Edition, MATCH_DAY } from '../../world/tournament';
import type { World } from '../../world/World';

export const NAME = 'worldCup';

/** A round's sign-up closes when its selection begins; who loses there has time to sign up for the next one. */
export const calendar = new Calendar(NAME, [
  { name: 'signUp', length: 20 * MINUTE },
  { name: 'selection', length: 12 * MINUTE, rounds: WORLD_ROUNDS },
  { name: 'groups', length: MATCH_DAY, rounds: 6 },
  { name: 'knockout', length: MATCH_DAY, rounds: 6 },
  { name: 'rest', length: 10 * MINUTE },
]);

defineCalendarCommand('worldcup', calendar, ['groups', 'knockout']);

const STEPS = {
  signUp: WorldStep.signUp,
  selection: WorldStep.selection,
  groups: WorldStep.cup,
  knockout: WorldStep.cup,
  rest: WorldStep.ended,
};

export const worldStep = (world: World): WorldStep => STEPS[calendar.phase(world).step];

export const seasonOf = (world: World): number => calendar.phase(world).season;

export const editionOf = (world: World, season: number): Edition => ({ owner: world.shared, name: NAME, season });

export const selectionRound = (world: World, season: number, round: number) =>
  calendar.rounds(world, season, 'selection')[round - 1];

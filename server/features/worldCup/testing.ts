import type { World } from '../../world/World';
import { seasonOf } from './calendar';
import { type Place, placesOf } from './signUps';

const bestRival = ({ rivals }: Place) => Math.max(...rivals.map(({ power }) => power));

/** The country of a round that is the easiest to win. */
export const easiestCountry = (world: World, round: number): Place =>
  world
    .run(() => placesOf(seasonOf(world)))
    .filter(place => place.round === round)
    .sort((a, b) => bestRival(a) - bestRival(b))[0];

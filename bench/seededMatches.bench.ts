/*
 * Plays a thousand matches through playInClients, with seeds 0 to 999, each nameable by its seed.
 */
import { playSeeded } from '../tests/play/harness/seededMatch';
import { playInClients } from './inClients';

const MATCHES = 1000;

/** Seeded matches, with random choices. */
export const run = () =>
  playInClients('matches', {
    list: () => [...Array(MATCHES).keys()],
    play: playSeeded,
    line: seed => `playSeeded(game, ${seed})`,
  });

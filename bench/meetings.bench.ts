import { findMeetings, playMeeting } from '../tests/play/harness/meetings';
import { playInClients } from './inClients';

const TEAMS = ['red', 'green', 'blue'];

/** Attacks in which skills and incidents meet, two by two. */
export const run = () =>
  playInClients('attacks', {
    list: () => TEAMS.flatMap(teams => findMeetings(teams).map(seed => [teams, seed] as const)),
    play: (game, [teams, seed]) => playMeeting(game, teams, seed),
    line: ([teams, seed]) => `playMeeting(game, '${teams}', ${seed})`,
  });

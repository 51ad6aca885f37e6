import { clubs } from '../../../content/catalogue/clubs';
import type { Pickable } from '../../../src/features/guess/records';
import { pick, pickWeighted, seeded, shuffled } from '../../world/chance';
import { MINUTE } from '../../world/time/periods';

/** A match kicks off so often; its id counts these steps from the beginning of time. */
const PITCH = 20 * MINUTE;
const MATCH_LENGTH = 10 * MINUTE;
const LISTED = 8;
/** The share of all stakes that comes back in the long run. */
const PAYOUT = 0.94;
const LOWEST_ODDS = 1.05;
const HOME_ADVANTAGE = 1.15;
const DRAW_CHANCE = 0.27;
const COMPETITIONS = ['超级联赛', '海岸杯', '洲际冠军赛', '甲级联赛', '城市德比'];

export const kickoffOf = (id: number): number => id * PITCH;

/** The matches that take picks, the nearest first. */
export const openMatches = (now: number): number[] =>
  Array.from({ length: LISTED }, (_, ahead) => Math.floor(now / PITCH) + 1 + ahead);

const strengthOf = (clubId: number) => 1 + 2.5 * seeded(`quiz club ${clubId}`)();

function draw(id: number) {
  const random = seeded(`quiz ${id}`);
  const [host, guest] = shuffled(random, clubs);
  const [home, away] = [HOME_ADVANTAGE * strengthOf(host.id), strengthOf(guest.id)];
  const share = home / (home + away);
  const even = DRAW_CHANCE * (1 - Math.abs(share - 0.5));
  return {
    host,
    guest,
    title: pick(random, COMPETITIONS),
    chances: [share * (1 - even), even, (1 - share) * (1 - even)],
  };
}

export function matchOf(id: number): Pickable {
  const { host, guest, title, chances } = draw(id);
  return {
    id,
    title,
    matchTime: kickoffOf(id),
    host: host.name,
    guest: guest.name,
    hostPic: host.badge,
    guestPic: guest.badge,
    bwins: chances.map(chance => Math.max(LOWEST_ODDS, Math.floor((100 * PAYOUT) / chance) / 100)),
  };
}

/** The outcome, once the match is over. */
export function outcomeOf(id: number, now: number): number | undefined {
  if (now < kickoffOf(id) + MATCH_LENGTH) return undefined;
  const outcomes = draw(id).chances.map((weight, outcome) => ({ weight, outcome }));
  return pickWeighted(seeded(`quiz result ${id}`), outcomes).outcome;
}

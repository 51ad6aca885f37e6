import { ShotCode } from '../../../../src/names/match/battle';
import type { Athlete } from '../game/Athlete';
import { SENT_OFF } from '../game/Athlete';
import type { Game } from '../game/Game';
import type { Side } from '../game/Side';
import type { Opening, Score } from '../Play';
import { spotKick } from './penalty';

const SERIES = 5;

/** One for each kick that a side has taken: 1 for a goal, else 0. */
type Kicks = number[];

const goalsOf = (kicks: Kicks) => kicks.reduce((sum, kick) => sum + kick, 0);

/** One side leads by more than the other can still score: in the first five kicks, or in this pair. */
function isDecided(host: Kicks, guest: Kicks): boolean {
  const due = Math.max(SERIES, host.length);
  const leads = (one: Kicks, other: Kicks) => goalsOf(one) > goalsOf(other) + due - other.length;
  return leads(host, guest) || leads(guest, host);
}

/** The best shots go first. */
const takersOf = ({ athletes }: Side): Athlete[] =>
  athletes.filter(({ cards }) => cards < SENT_OFF).sort((a, b) => b.attr('kick') - a.attr('kick'));

function standingOf(game: Game, host: Kicks, guest: Kicks): Opening['standing'] {
  return {
    hostScore: game.host.goals,
    guestScore: game.guest.goals,
    currTurn: game.round + 1,
    spotTurn: host.length + guest.length + 1,
    hostSpotScore: goalsOf(host),
    guestSpotScore: goalsOf(guest),
    hostSpotInfo: [...host],
    guestSpotInfo: [...guest],
  };
}

/** The host begins. Answers the goals of both sides. */
export function playShootout(game: Game): Score {
  const host: Kicks = [];
  const guest: Kicks = [];
  while (!isDecided(host, guest)) {
    const [side, kicks] = host.length === guest.length ? [game.host, host] : [game.guest, guest];
    const takers = takersOf(side);
    const taker = takers[kicks.length % takers.length];
    const keeper = game.opponentOf(side).keeper.id;
    Object.assign(game.open(standingOf(game, host, guest)), { attSide: side.side, ballOwner: taker.id, keeper });
    game.show(kicks.length < SERIES ? 'shootout' : 'suddenDeath');
    const frame = spotKick(game, side, taker);
    kicks.push(frame.shoot?.result === ShotCode.goal ? 1 : 0);
    frame.spotOver = isDecided(host, guest) ? 1 : 0;
  }
  return [goalsOf(host), goalsOf(guest)];
}

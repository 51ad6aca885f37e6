import { TeamEvent, TeamState } from '../../../src/names/competitions/teamBattle';
import { BattleType, Outcome } from '../../../src/names/match/battle';
import { ServerType } from '../../../src/names/ServerType';
import { serverInfo } from '../../net/serverKinds';
import type { Account } from '../../world/Account';
import { onEveryVisit } from '../../world/accounts/visits';
import { bots, botsNear } from '../../world/bots/bots';
import { pick } from '../../world/chance';
import { defineMatchKind, type Finished, findLiveMatch, startLiveMatch } from '../../world/match';
import { newMatchId } from '../../world/match/running/ownMatch';
import { findPerson } from '../../world/people';
import { pay } from '../../world/player';
import { count } from '../../world/progress/counters';
import { use } from '../../world/progress/limits';
import { give } from '../../world/rewards';
import { Rooms } from '../../world/society/Rooms';
import type { World } from '../../world/World';
import { armyOf, battles, ENERGY, obstacle, starReward, starsOf, type TeamArmy, teamOfArmy } from './armies';
import { beginJointTeam, jointTeam } from './jointTeam';
import {
  announce,
  dissolve,
  hasRoom,
  type Pair,
  pairOf,
  pairsOf,
  type Step,
  tell,
  usersOf,
  withdrawInvitations,
} from './pairs';

declare module '../../world/progress/counters' {
  interface Deeds {
    teamBattlePlayed: true;
  }
}

/** Milliseconds until each step. Bots leave people the time to come first. */
const DELAYS: Record<Step, number> = {
  botJoins: 45_000,
  botGetsReady: 1500,
  botStarts: 1500,
  dropGuest: 90_000,
  dropHost: 30_000,
  kickoff: 45_000,
};
const MOST_STARS = 3;

const isBot = (world: World, playerId: string) => !world.account(playerId);

/** Lets a step follow, in place of the one that was to. */
export function plan(world: World, pair: Pair, step: Step, delay = DELAYS[step], botId?: string): void {
  pair.next = { step, at: world.clock.now() + delay, botId };
  awaitNext(world, pair);
}

/** Setting the timer twice does no harm. */
export function awaitNext(world: World, { id, next }: Pair): void {
  if (next) world.at(next.at, () => catchUp(world, id));
}

/** Does what has fallen due for a team. */
function catchUp(world: World, id: string): void {
  const pair: Pair | undefined = pairsOf(world)[id];
  if (pair?.matchId) findLiveMatch(world, BattleType.Team, pair.matchId);
  if (!pair?.next || world.clock.now() < pair.next.at) return;
  const { step, botId } = pair.next;
  delete pair.next;
  STEPS[step](world, pair, botId);
}

// A restart has forgotten the timers.
onEveryVisit((account, world) => {
  const pair = pairOf(account);
  if (pair) catchUp(world, pair.id);
});

/** In their team's room. A ready guest has nothing left to do but to wait for a captain who may have gone. */
export const companions = new Rooms(account => {
  const pair = pairOf(account);
  if (pair) seeToMissing(account.world, pair);
});

const isHostGone = (world: World, { ids: [hostId] }: Pair) => !isBot(world, hostId) && !world.account(hostId)?.link;

/** Offers the place beside the captain to those who look for a team, and after a while to a bot. */
export function seekPartner(world: World, pair: Pair): void {
  plan(world, pair, 'botJoins');
  announce(world, pair);
}

/** Sees to it that a captain who is alone gets a partner, and that one who has gone comes back in time. */
export function seeToMissing(world: World, pair: Pair): void {
  if (pair.state !== TeamState.forming || pair.next) return;
  if (hasRoom(pair)) seekPartner(world, pair);
  else if (pair.ready.length > 0 && isHostGone(world, pair)) plan(world, pair, 'dropHost');
}

const canPlay = (world: World, pair: Pair) =>
  usersOf(world, pair).every(account => !obstacle(account, armyOf(pair.armyId)));

export function seatGuest(world: World, pair: Pair, playerId: string): void {
  pair.ids.push(playerId);
  withdrawInvitations(world, pair);
  plan(world, pair, isBot(world, playerId) ? 'botGetsReady' : 'dropGuest');
  announce(world, pair);
}

/** A bot does not stay alone. */
export function removeGuest(world: World, pair: Pair): void {
  Object.assign(pair, { ids: [pair.ids[0]], ready: [], isSwapAsked: false });
  if (isBot(world, pair.ids[0])) dissolve(world, pair);
  else seekPartner(world, pair);
}

export function getReady(world: World, pair: Pair, playerId: string): void {
  if (!pair.ready.includes(playerId)) pair.ready.push(playerId);
  if (pair.state === TeamState.lineup) return pair.ready.length === 2 ? kickOff(world, pair) : announce(world, pair);
  delete pair.next;
  announce(world, pair);
  if (isBot(world, pair.ids[0])) plan(world, pair, 'botStarts');
  else if (isHostGone(world, pair)) seeToMissing(world, pair);
  else if (pair.startsByItself && canPlay(world, pair)) beginLineup(world, pair);
}

export function beginLineup(world: World, pair: Pair): void {
  Object.assign(pair, { state: TeamState.lineup, ready: pair.ids.filter(id => isBot(world, id)) });
  beginJointTeam(world, pair);
  plan(world, pair, 'kickoff');
  announce(world, pair, { eventType: TeamEvent.stateChanged, state: pair.state });
}

/** The first user of the two makes the choices on the pitch. Nobody pays before this. */
function kickOff(world: World, pair: Pair): void {
  if (!canPlay(world, pair)) return dissolve(world, pair);
  const users = usersOf(world, pair);
  for (const account of users) {
    use(account, battles);
    pay(account, { energy: ENERGY });
  }
  const [chooser, ...partners] = users.map(({ playerId }) => playerId);
  const matchId = newMatchId(users[0]);
  Object.assign(pair, { state: TeamState.playing, matchId, next: undefined });
  startLiveMatch(world, teamMatch, {
    id: matchId,
    seed: world.random(),
    host: { ...jointTeam(world, pair), id: chooser },
    guest: teamOfArmy(armyOf(pair.armyId)),
    partners,
    kickoff: world.clock.now(),
    context: pair.id,
  });
  announce(world, pair, { eventType: TeamEvent.kickoff, matchServerInfo: serverInfo(ServerType.KFTeamBattle) });
}

function payFor(account: Account, { armyId, powerId, firstReward }: TeamArmy, { outcome, score }: Finished) {
  count(account, 'teamBattlePlayed');
  if (outcome !== Outcome.won) return { star: 0, reward: [] };
  const stars = starsOf(account);
  const first = stars[armyId] ? [] : firstReward;
  const star = Math.min(MOST_STARS, score[0] - score[1]);
  stars[armyId] = Math.max(star, stars[armyId] ?? 0);
  return { star, reward: give(account, [...first, ...starReward(account, powerId)]) };
}

// Two users stay together for another match; a bot takes his leave. The next one comes once the captain is back in the room.
const teamMatch = defineMatchKind<string>(BattleType.Team, match => {
  const { world } = match;
  const pair = pairsOf(world)[match.context];
  const users = usersOf(world, pair);
  const paid = users.map(account => [account.playerId, payFor(account, armyOf(pair.armyId), match)]);
  Object.assign(pair, { state: TeamState.forming, ready: [], matchId: undefined });
  if (users.length === pair.ids.length) announce(world, pair, { eventType: TeamEvent.stateChanged, state: pair.state });
  else if (isBot(world, pair.ids[0])) dissolve(world, pair);
  else pair.ids.pop();
  if (isHostGone(world, pair)) seeToMissing(world, pair);
  return { byPlayer: Object.fromEntries(paid) };
});

function botJoins(world: World, pair: Pair, botId?: string): void {
  const strength = Math.max(pair.needBattlePoint, findPerson(world, pair.ids[0])!.combatPower);
  const willing = botsNear(strength, bots.length).filter(({ combatPower }) => combatPower >= pair.needBattlePoint);
  if (botId) seatGuest(world, pair, botId);
  else if (willing.length > 0) seatGuest(world, pair, pick(world.random, willing.slice(0, 10)).playerId);
}

const STEPS: Record<Step, (world: World, pair: Pair, botId?: string) => void> = {
  botJoins,
  botGetsReady: (world, pair) => getReady(world, pair, pair.ids[1]),
  botStarts: beginLineup,
  dropGuest(world, pair) {
    tell(world, pair.ids[1], { eventType: TeamEvent.removed });
    removeGuest(world, pair);
  },
  dropHost(world, pair) {
    if (isHostGone(world, pair)) dissolve(world, pair);
    else if (pair.startsByItself && canPlay(world, pair)) beginLineup(world, pair);
  },
  kickoff: kickOff,
};

/*
 * Holds the teams of two in state shared by the whole world, and sends news about them to members,
 * to invited users and to those browsing the list. The other team battle modules change a Pair in
 * place and then call announce, upon which clients read it again through teamRecord. Members are
 * known by player id and may be bots, so whatever needs an account skips the ids that have none.
 */
import type { TeamNews, TeamRecord } from '../../../src/features/teambattle/records';
import { type Front, TeamEvent, TeamState } from '../../../src/names/competitions/teamBattle';
import { ServerType } from '../../../src/names/ServerType';
import { serverInfo } from '../../net/serverKinds';
import type { Account } from '../../world/Account';
import { defineSlice } from '../../world/Owner';
import { findPerson } from '../../world/people';
import { showRewards } from '../../world/rewards';
import { Rooms } from '../../world/society/Rooms';
import type { World } from '../../world/World';
import { armyOf, ENERGY, starsOf } from './armies';

/** What a team does by itself. */
export type Step = 'botJoins' | 'botGetsReady' | 'botStarts' | 'dropGuest' | 'dropHost' | 'kickoff';

/** A team of two for one army. */
export interface Pair {
  id: string;
  armyId: number;
  /** The host first. */
  ids: string[];
  /**
   * Ids of the members who are ready. Emptied when the guest goes or a match ends, and set to the
   * bots alone when the lineup begins.
   */
  ready: string[];
  invited: string[];
  state: TeamState;
  front: Front;
  /**
   * The combat power a guest needs at least; 0 lets everybody in.
   */
  needBattlePoint: number;
  /**
   * Goes on to the lineup as soon as the guest is ready, without waiting for the host to start it.
   */
  startsByItself: boolean;
  isSwapAsked?: boolean;
  swappedAt?: number;
  /**
   * Set from kickoff until the match has ended.
   */
  matchId?: string;
  /** What happens unless somebody acts first. */
  next?: { step: Step; at: number; botId?: string };
}

const slice = defineSlice<Record<string, Pair>>('pairs', () => ({}));

export const pairsOf = (world: World): Record<string, Pair> => slice(world.shared);

/**
 * Expects a user to be in one team at most, which demandFree sees to on creating and joining; with
 * two, only the first would be found.
 */
export const pairOf = ({ world, playerId }: Account): Pair | undefined =>
  Object.values(pairsOf(world)).find(({ ids }) => ids.includes(playerId));

/**
 * Bots are dropped, so the result can be shorter than ids and its indexes don't match theirs.
 */
export const usersOf = (world: World, { ids }: Pair): Account[] => ids.flatMap(id => world.account(id) ?? []);

export const hasRoom = ({ state, ids }: Pair): boolean => state === TeamState.forming && ids.length === 1;

/** Who looks at the teams of an army. */
export const browsers = new Rooms();

export function tell(world: World, playerId: string, event: TeamNews): void {
  const account = world.account(playerId);
  // News for a bot goes nowhere, so callers need not check who is a bot.
  if (account) world.push(account, 'push@fcmatch', { event });
}

/** Tells its members, and has those who look at the list of teams read it again. */
export function announce(world: World, pair: Pair, event: TeamNews = { eventType: TeamEvent.changed }): void {
  // Members get the event itself. Browsers get a plain change, and those who are members too are
  // skipped so that they aren't told twice.
  for (const id of pair.ids) tell(world, id, event);
  for (const { playerId } of browsers.present(world, pair.armyId))
    if (!pair.ids.includes(playerId)) tell(world, playerId, { eventType: TeamEvent.changed });
}

export const invitationsOf = ({ world, playerId }: Account): Pair[] =>
  Object.values(pairsOf(world)).filter(pair => pair.invited.includes(playerId));

export function tellInvitations(account: Account): void {
  // Sends the number of open invitations, counted afresh, and not the invitations themselves.
  account.world.push(account, 'push@fcmatchInvite', { invite: { num: invitationsOf(account).length } });
}

export function withdrawInvitations(world: World, pair: Pair): void {
  // splice(0) empties the list before anybody is told, so the count that each user gets no longer
  // includes this team.
  for (const account of pair.invited.splice(0).flatMap(id => world.account(id) ?? [])) tellInvitations(account);
}

export function dissolve(world: World, pair: Pair): void {
  // Invitations go first, and the team is deleted before the news goes out, so that whoever reads
  // the list again no longer finds it. The pair in hand still has its ids, which announce needs to
  // reach the members.
  withdrawInvitations(world, pair);
  delete pairsOf(world)[pair.id];
  announce(world, pair, { eventType: TeamEvent.dissolved });
}

/**
 * The steps whose remaining time clients are shown. For the others cd is 0, so a planned bot or a
 * wait for the host stays hidden.
 */
const COUNTED_DOWN: (Step | undefined)[] = ['dropGuest', 'kickoff'];

/**
 * The record is made for one viewer: hasPass and the first reward depend on the account that asks,
 * the rest on the team. With dropGuest due in 90,000 milliseconds, a request 10 seconds later gets
 * a cd of 80,000.
 */
export function teamRecord(account: Account, pair: Pair): TeamRecord {
  const { world } = account;
  const { armyId, name, firstReward } = armyOf(pair.armyId);
  return {
    teamId: pair.id,
    state: pair.state,
    players: pair.ids.map((playerId, index) => {
      const { name, serverName, combatPower, role } = findPerson(world, playerId)!;
      const isReady = pair.ready.includes(playerId);
      return { playerId, playerName: name, serverName, battlePoint: combatPower, role, isHost: index === 0, isReady };
    }),
    formationMode: pair.front,
    needBattlePoint: pair.needBattlePoint,
    autoStartMatch: Number(pair.startsByItself),
    cd: pair.next && COUNTED_DOWN.includes(pair.next.step) ? pair.next.at - world.clock.now() : 0,
    name,
    cost: ENERGY,
    firstReward: showRewards(account, firstReward),
    hasPass: !!starsOf(account)[armyId],
    matchServerInfo: serverInfo(ServerType.KFTeamBattle),
  };
}

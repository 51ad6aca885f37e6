/*
 * Answers the requests of users who look for a team: the day's armies, the teams open for each,
 * and creating or joining one. The teams shown are those saved in the shared state plus a few made
 * up on the spot for bots, which are saved only when a user joins. Creating or joining first
 * checks that the user is in no team and that nothing stands in the way. From there the course
 * module takes over with its timers and announcements.
 */
import { ArmyState, Front, TeamState } from '../../../src/names/competitions/teamBattle';
import { FuncId } from '../../../src/names/FuncId';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { type Account, accountData } from '../../world/Account';
import { botsNear } from '../../world/bots/bots';
import { dayNumber } from '../../world/days';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { findPerson, personOf } from '../../world/people';
import { left } from '../../world/progress/limits';
import { showRewards } from '../../world/rewards';
import { weekday } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import type { World } from '../../world/World';
import {
  armies,
  armyOf,
  BATTLES_A_DAY,
  battles,
  ENERGY,
  isUnlocked,
  obstacle,
  powers,
  starReward,
  starsOf,
  type TeamArmy,
  totalStars,
} from './armies';
import { seatGuest, seekPartner } from './course';
import { browsers, hasRoom, type Pair, pairOf, pairsOf, teamRecord } from './pairs';

const BOT_TEAMS = 2;
/**
 * More candidates than are shown, so that others can step in for bots whose team is already saved.
 */
const BOT_HOSTS = 12;

/**
 * The id is made of army and host alone, so a bot's team that is built anew for each request keeps
 * the same id. That lets joinTeam find the team which an earlier list showed.
 */
const newPair = (hostId: string, armyId: number): Pair => ({
  id: `${armyId}-${hostId}`,
  armyId,
  ids: [hostId],
  ready: [],
  invited: [],
  state: TeamState.forming,
  front: Front.host,
  needBattlePoint: 0,
  startsByItself: false,
});

/** The teams of users who are there, and of bots. A bot's team is saved only once somebody has joined it. */
function teamsFor(world: World, { armyId, strength }: TeamArmy): Pair[] {
  const pairs = pairsOf(world);
  // A bot has no account and so no link, which keeps a saved team with a bot as host out of the
  // users' list. Teams whose host is offline are left out as well.
  const isHostThere = ({ ids: [hostId] }: Pair) => world.account(hostId)?.link;
  // Bots are sought around 1.1 times the army's strength, and every second one offers the other
  // front. Leaving out saved ids before the cut to BOT_TEAMS lets the next candidate move up.
  const ofBots = botsNear(strength * 1.1, BOT_HOSTS)
    .map(({ playerId }, index) => ({ ...newPair(playerId, armyId), front: index % 2 ? Front.guest : Front.host }))
    .filter(({ id }) => !pairs[id]);
  const ofUsers = Object.values(pairs).filter(pair => pair.armyId === armyId && isHostThere(pair));
  return [...ofUsers, ...ofBots.slice(0, BOT_TEAMS)];
}

/** How invitations and calls in the chat name a team. */
export function calling(world: World, { id, armyId, ids }: Pair) {
  // The team goes by its host, who comes first in ids and may be a bot, so the name is looked up
  // through findPerson and not through an account.
  const playerName = findPerson(world, ids[0])!.name;
  return { teamId: id, armyId, playerName, teamname: '组队赛', name: armyOf(armyId).name };
}

/** A bot's team that waits for a partner against the day's first army, which nobody has to unlock. */
export function waitingBotTeam(world: World): Pair | undefined {
  // The armies are sorted by grade within each power, so the first match is grade 0.
  const army = armies.find(({ powerId }) => powerId === weekday(world.clock.now()))!;
  // A host without an account is a bot. The result is not saved yet, and it is undefined when
  // every candidate already has a saved team.
  return teamsFor(world, army).find(({ ids: [hostId] }) => !world.account(hostId));
}

function demandFree(account: Account, army: TeamArmy): void {
  demand(!pairOf(account), '你已经在一支队伍中');
  const reason = obstacle(account, army);
  if (reason) refuse(reason);
}

register('fcmatch@getInfo', ({ account, world }) => {
  demandOpen(account, FuncId.TeamBattle);
  return {
    powerList: powers,
    dayWeek: weekday(world.clock.now()),
    createTimes: left(account, battles),
    maxCreateTimes: BATTLES_A_DAY,
  };
});

// No army waits for a day of the server.
register('fcmatch@getPowerInfo', ({ account, world, args }) => {
  const powerId = args.int('powerId', { min: 1, max: powers.length });
  const armyRecord = (army: TeamArmy) => {
    const { armyId, name, firstReward } = army;
    // No entry and 0 stars mean the same here. Any star makes the army cleared, which is checked
    // before whether it is unlocked.
    const star = starsOf(account)[armyId] ?? 0;
    return {
      armyId,
      name,
      state: star ? ArmyState.cleared : isUnlocked(account, army) ? ArmyState.open : ArmyState.locked,
      openDay: 1,
      teamSize: teamsFor(world, army).filter(hasRoom).length,
      star,
      reward: showRewards(account, firstReward),
      hasPass: star > 0,
      cost: ENERGY,
    };
  };
  // The day on which the first account was created counts as day 1: created on day 100 and asked
  // on day 102, this gives 3. createTime is in seconds, hence the factor 1000.
  return {
    totalStar: totalStars(account, powerId),
    reward: showRewards(account, starReward(account, powerId)),
    armyList: armies.filter(army => army.powerId === powerId).map(armyRecord),
    serverOpenDay: 1 + dayNumber(world.clock.now()) - dayNumber(1000 * accountData(world.allAccounts()[0]).createTime),
  };
});

register('fcmatch@getTeamList', ({ account, world, args }) => ({
  teamList: teamsFor(world, armyOf(args.int('armyId'))).map(pair => teamRecord(account, pair)),
}));

register('fcmatch@joinGroup', ({ account, args }) => {
  // Going through armyOf refuses an id that belongs to no army before anybody is put into its
  // room.
  browsers.join(account, armyOf(args.int('armyId')).armyId);
  return {};
});

register('fcmatch@leaveGroup', ({ account }) => {
  browsers.leave(account);
  return {};
});

register('fcmatch@createTeam', ({ account, world, args }) => {
  const army = armyOf(args.int('armyId'));
  demandFree(account, army);
  const pair = newPair(account.playerId, army.armyId);
  pair.needBattlePoint = args.int('battlePoint');
  pair.startsByItself = args.int('autoStartFlag') === 1;
  // The team must be saved before seekPartner runs: the timer set there finds it by id, and
  // browsers who are told of a change read the saved teams.
  pairsOf(world)[pair.id] = pair;
  seekPartner(world, pair);
  return {};
});

register('fcmatch@joinTeam', ({ account, world, args }) => {
  const army = armyOf(args.int('armyId'));
  demandFree(account, army);
  // The list is built again, so a team that has gone since the client saw it, or whose host has
  // left, is refused as dissolved.
  const pair = teamsFor(world, army).find(({ id }) => id === args.text('teamId')) ?? refuse('该队伍已经解散');
  // teamsFor also returns users' teams that are full or already playing, so the place has to be
  // checked here.
  demand(hasRoom(pair), '该队伍已经满员');
  demand(personOf(account).combatPower >= pair.needBattlePoint, '战力未达到队伍的要求');
  // For a bot's team this is the first time it is saved; for a user's team it puts back the same
  // object. It comes before seatGuest, whose timer looks the team up by id.
  pairsOf(world)[pair.id] = pair;
  seatGuest(world, pair, account.playerId);
  return {};
});

// The tip looks only at the function and the battles left, not at energy or at unlocked armies.
defineTip('fcMatch', account => ({
  hasTips: isFunctionOpen(account, FuncId.TeamBattle) && left(account, battles) > 0,
}));

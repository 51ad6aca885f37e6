/*
 * Runs the arena, where clubs hold places in one shared ranking and win better ones by beating
 * those above. Opening it enters the club, and draws opponents whose ranks are stored with them. A
 * challenge is accepted only from that list and only while the rank still holds; the rank then
 * travels with the match as its context and decides where a winner ends up. Each visit also checks
 * whether the daily rank reward is due.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import type { ArenaFight } from '../../../src/features/arena/records';
import { FuncId } from '../../../src/names/FuncId';
import { BattleType, Outcome } from '../../../src/names/match/battle';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { onEveryVisit } from '../../world/accounts/visits';
import { botsNear } from '../../world/bots/bots';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { defineMatchKind, settleLeftMatch, startMatch } from '../../world/match';
import { defineSlice } from '../../world/Owner';
import { findPerson } from '../../world/people';
import { dailyAttempts, shownPrice } from '../../world/progress/attempts';
import { count } from '../../world/progress/counters';
import { bought, buyMany, left, priceOfMany, use } from '../../world/progress/limits';
import { give, showReward, showRewards } from '../../world/rewards';
import { sendMail } from '../../world/society/mail';
import { defineLineupKind, openLineup } from '../../world/squad/formationRecords';
import { teamOf } from '../../world/squad/teams';
import { HOUR, spanOf } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import { arenaClub, climb, drawRanks, enterArena, placesOf, rankOf, rankReward, swapPlaces } from './places';
import './shop';

const PRICES = [20, 20, 40, 40, 60, 60, 80, 100];
const attempts = dailyAttempts('arena', 8, PRICES);
const KEPT_FIGHTS = 20;
const RANKS_SHOWN = 50;
const PAID_BEFORE_MIDNIGHT = 3 * HOUR;
const WIN = [itemReward('icon_pvppoint', 100), itemReward('icon_money', 20_000)];
const CONSOLATION = [itemReward('icon_pvppoint', 40)];

type Fight = Pick<ArenaFight, 'playerId' | 'isHost' | 'rankDiff' | 'result'>;

const VETERAN_FIGHTS: Omit<Fight, 'playerId'>[] = [
  { isHost: true, rankDiff: 6, result: '3:1' },
  { isHost: false, rankDiff: -2, result: '2:1' },
  { isHost: false, rankDiff: 0, result: '0:2' },
  { isHost: true, rankDiff: 9, result: '1:0' },
];

const arenaData = defineSlice('arena', ({ start }) => ({
  /** With the ranks at which they were shown. */
  offered: [] as { playerId: string; rank: number }[],
  /** The latest first. */
  fights:
    start === 'veteran'
      ? botsNear(100_000, VETERAN_FIGHTS.length).map(({ playerId }, i): Fight => ({ playerId, ...VETERAN_FIGHTS[i] }))
      : [],
  /** 0 until the player has been here. */
  nextPayment: 0,
}));

/**
 * Payday is 21:00, three hours before midnight. Moving the clock forward by three hours makes
 * 21:00 the turn of the day: at 20:00 the result is 21:00 today, at 21:00 exactly it is 21:00
 * tomorrow.
 */
const paymentAfter = (now: number) => spanOf('day', now + PAID_BEFORE_MIDNIGHT).end - PAID_BEFORE_MIDNIGHT;

// Who stays away for days is paid for one of them.
onEveryVisit((account, world) => {
  const data = arenaData(account);
  if (!data.nextPayment || world.clock.now() < data.nextPayment) return;
  // The next payday is counted from now, not from the one that was due, so missed days leave no
  // debt. The rank paid for is the one held at this visit.
  data.nextPayment = paymentAfter(world.clock.now());
  const rank = rankOf(world, account.playerId);
  sendMail(account, { title: '竞技场排名奖励', content: `你的球队在竞技场排名第${rank}。`, items: rankReward(rank) });
});

function enter(account: Account): number {
  demandOpen(account, FuncId.Arena);
  // Only the first entry sets the payday; later ones leave it, so coming back does not put off a
  // payment.
  arenaData(account).nextPayment ||= paymentAfter(account.world.clock.now());
  return enterArena(account);
}

function drawOpponents(account: Account): void {
  const { world } = account;
  const ranks = drawRanks(world.random, enter(account));
  arenaData(account).offered = ranks.map(rank => ({ playerId: placesOf(world)[rank - 1], rank }));
}

/**
 * A bot has no account, so its side of a fight is not kept. For a player the oldest fights beyond
 * twenty fall off.
 */
function noteFight(account: Account | undefined, fight: Fight): void {
  if (account) arenaData(account).fights = [fight, ...arenaData(account).fights].slice(0, KEPT_FIGHTS);
}

// A winner gets the rank that he has played for, also when somebody else has beaten the same opponent in the meantime.
const arenaMatch = defineMatchKind<number>(BattleType.Arena, match => {
  const { world, fixture, outcome, score, context: rankAtStart } = match;
  const { host, guest } = fixture;
  const account = world.account(host.id)!;
  const hasWon = outcome === Outcome.won;
  // Both ranks are read before anybody moves. Say the player is 50th and the opponent was offered
  // at 40. If he is still there, or has risen to 30, the two swap and the gain is 10 or 20. If he
  // has dropped to 45, the player climbs to 40 and those between move down by one. A player who
  // already stands at 35 by then gains nothing and stays.
  const [own, others] = [rankOf(world, host.id), rankOf(world, guest.id)];
  const gain = hasWon ? Math.max(0, own - Math.min(others, rankAtStart)) : 0;
  if (gain > 0 && others <= rankAtStart) swapPlaces(world, host.id, guest.id);
  else if (gain > 0) climb(world, host.id, rankAtStart);
  const result = score.join(':');
  noteFight(account, { playerId: guest.id, isHost: true, rankDiff: gain, result });
  // The opponent's rank is read again after the move: a swap from 40 to 50 gives him -10, while
  // one passed by a climb loses a single place.
  noteFight(world.account(guest.id), {
    playerId: host.id,
    isHost: false,
    rankDiff: others - rankOf(world, guest.id),
    result,
  });
  count(account, 'arenaPlayed');
  if (hasWon) count(account, 'arenaWon');
  return { reward: give(account, hasWon ? WIN : CONSOLATION) };
});

const rewardRecords = (account: Account, rank: number) => showRewards(account, rankReward(rank));

register('arena@getInfo', ({ account, world }) => {
  // Settling a match that was left may change places, so it comes before the rank and the offers
  // are read.
  settleLeftMatch(account);
  const rank = enter(account);
  const data = arenaData(account);
  // The same opponents stay until one of them has changed rank; a stale rank would be refused when
  // the match is created.
  const hasMoved = data.offered.some(offer => rankOf(world, offer.playerId) !== offer.rank);
  if (hasMoved || data.offered.length === 0) drawOpponents(account);
  return {
    times: left(account, attempts),
    buyTimes: bought(account, attempts),
    maxTimes: PRICES.length,
    buyFightCost: shownPrice(account, attempts),
    rank,
    rewardCD: data.nextPayment - world.clock.now(),
    reward: rewardRecords(account, rank),
    opponents: data.offered.map(({ playerId, rank }) => ({
      ...arenaClub(world, playerId),
      arenaId: Number(playerId),
      rank,
      reward: rewardRecords(account, rank),
    })),
  };
});

register('arena@refreshOpponent', ({ account }) => {
  drawOpponents(account);
  return {};
});

register('arena@previewBuyFightTimes', ({ account, args }) => ({
  reward: [showReward(account, priceOfMany(account, attempts, args.int('num', { min: 1 })))],
}));

register('arena@buyFightTimes', ({ account, args }) => {
  // Entering first refuses the purchase while the arena is closed to the player.
  enter(account);
  buyMany(account, attempts, args.int('num', { min: 1 }));
  return {};
});

// An id that is nobody's opens the line-up alone.
defineLineupKind(BattleType.Arena, ({ world }, arenaId) =>
  findPerson(world, String(arenaId)) ? { opponent: teamOf(world, String(arenaId)) } : {},
);

register('formation@getArenaFormationInfo', ({ account, args }) =>
  openLineup(account, { type: BattleType.Arena, args: args.int('arenaId') }),
);

register('arena@createArenaMatch', ({ account, world, args }) => {
  settleLeftMatch(account);
  const id = String(args.int('arenaId'));
  // The attempt is used only after both checks, so a refused challenge costs none. The offered
  // rank is passed on for arenaMatch to compare with the ranks at the end.
  const offer = arenaData(account).offered.find(({ playerId }) => playerId === id) ?? refuse('该对手已不在挑战名单中');
  demand(rankOf(world, id) === offer.rank, '对手的排名已经变化，请换一批对手');
  use(account, attempts);
  return startMatch(account, arenaMatch, { guest: teamOf(world, id), context: offer.rank });
});

register('arena@rankInfo', ({ account, world }) => ({
  ranks: placesOf(world)
    .slice(0, RANKS_SHOWN)
    .map((id, index) => ({ ...arenaClub(world, id), rank: index + 1, rankReward: rewardRecords(account, index + 1) })),
}));

// Names, levels and badges are looked up now, so an old fight shows the opponent as he is today.
register('arena@fightRecord', ({ account, world }) => ({
  records: arenaData(account).fights.map(fight => ({ ...arenaClub(world, fight.playerId), ...fight })),
}));

defineTip('arenaFight', account => ({ times: isFunctionOpen(account, FuncId.Arena) ? left(account, attempts) : 0 }));

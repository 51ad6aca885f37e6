import { itemReward } from '../../../content/catalogue/rewards';
import type { BetRecord, TournamentMatch } from '../../../src/model/records/competitions/tournament';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { MatchState, Side } from '../../../src/names/competitions/tournament';
import type { Account } from '../Account';
import { onEveryVisit } from '../accounts/visits';
import { defineSlice } from '../Owner';
import { currencies } from '../player';
import { give } from '../rewards';
import { findMeeting, outcomeOf } from './meetings';

/** What a winning stake is multiplied by. */
export const ODDS = 2;
const BETS_KEPT = 50;

/** A stake, with its match as it was last seen. */
export interface Bet extends BetRecord {
  matchInfo: TournamentMatch;
  /** The name of the book that took it. */
  book: string;
}

/** The oldest first. */
export const betsOf = defineSlice('bets', () => ({ bets: [] as Bet[], claimed: [] as string[] }));

export const giveTickets = (account: Account, count: number): RewardRecord[] =>
  give(account, [itemReward(currencies.guessPoint, count)]);

export const betOn = (account: Account, matchId: string): Bet | undefined =>
  betsOf(account).bets.find(({ matchInfo }) => matchInfo.id === matchId);

/** Notes a stake that has been paid. */
export function placeBet(
  account: Account,
  book: string,
  matchInfo: TournamentMatch,
  guessSide: Side,
  guessPoints: number,
): void {
  const data = betsOf(account);
  data.bets = [...data.bets, { book, matchInfo, guessInfo: { guessSide, guessPoints, ratio: ODDS } }].slice(-BETS_KEPT);
}

/** Pays the bets whose matches are over, once. */
export function settleBets(account: Account): void {
  const { world } = account;
  for (const { matchInfo, guessInfo } of betsOf(account).bets) {
    if (matchInfo.matchState === MatchState.played || world.clock.now() < matchInfo.matchTime) continue;
    const meeting = findMeeting(world, matchInfo.id);
    const outcome = meeting && outcomeOf(meeting);
    if (!outcome) continue;
    matchInfo.matchState = MatchState.played;
    matchInfo.winSide = outcome.winner === meeting.host ? Side.host : Side.guest;
    guessInfo.winNum = matchInfo.winSide === guessInfo.guessSide ? guessInfo.guessPoints * ODDS : 0;
    if (guessInfo.winNum)
      world.push(account, 'push@guessPoint', { event: { reward: giveTickets(account, guessInfo.winNum) } });
  }
}

onEveryVisit(settleBets);

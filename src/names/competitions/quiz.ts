/** The gift that comes with a match of the quiz. */
export enum MatchReward {
  none = 0,
  waiting = 1,
  claimed = 2,
}

/** What has come of a ticket. */
export enum TicketStatus {
  pending = 0,
  won = 1,
  lost = 2,
}

/** When the stock of an article in the quiz shop comes back. */
export enum Refresh {
  untold = 0,
  daily = 1,
  weekly = 2,
  never = 4,
}

/** Odds like 2.3 are no exact numbers: without this, 100 staked on them would bring 229. */
const ROUNDING = 1e-6;

export const combinedOdds = (odds: readonly number[]): number => odds.reduce((product, one) => product * one, 1);

export const winnings = (odds: number, stake: number): number => Math.floor(odds * stake + ROUNDING);

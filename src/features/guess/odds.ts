import type { Fixture, Pickable, QuizInfo, Ticket } from './records';

/** The matches that have a pick, in their order, each with its outcome and the odds of that. */
export const picksOf = (matches: readonly Pickable[]) =>
  matches.flatMap(({ id, choose, bwins }) => (choose ? [{ id, bwinId: choose - 1, odds: bwins[choose - 1] }] : []));

/** `own` is the stake of a ticket that is being changed. */
export const stakeCap = (info: QuizInfo, own = 0): number =>
  Math.max(0, Math.min(info.quizPoints1 + info.quizPoints2 + own, info.dailyQuizPointsLimit - info.dailyQuizPoints));

export const hasKickedOff = ({ matchTime }: Fixture, now: number): boolean => matchTime <= now;

export const isUnderWay = ({ info }: Ticket, now: number): boolean => info.some(match => hasKickedOff(match, now));

import type { Span } from './periods';

/** A stretch of a cycle; `length` in milliseconds. */
export interface Step<Name> {
  name: Name;
  length: number;
  /** So many of them follow each other, as the match days of a group stage do. */
  rounds?: number;
}

/** One round of a step, in one season. */
export interface Phase<Name> extends Span {
  /** Counts the runs of the cycle, from 1. */
  season: number;
  step: Name;
  /** From 1. */
  round: number;
}

/** Steps that follow each other for ever. Nothing of it is saved: it follows from the clock. */
export interface Cycle<Name> {
  /** `cd` is what is left of the phase. Where a round leads up to a match, its `end` is the kickoff. */
  phaseAt(now: number): Phase<Name> & { cd: number };
  /** All phases of a season, in their order. */
  phasesOf(season: number): Phase<Name>[];
  /** The running season: a `Period` for limits, goals and shops. */
  span(now: number): Span;
}

/** Midnight before a Monday, so that cycles of days and weeks keep to the calendar, summer time apart. */
const FIRST_START = new Date(2024, 11, 30).getTime();

export function defineCycle<const Name>(steps: readonly Step<Name>[]): Cycle<Name> {
  const rounds = steps.flatMap(({ name, length, rounds = 1 }) =>
    Array.from({ length: rounds }, (_, index) => ({ step: name, round: index + 1, length })),
  );
  const total = rounds.reduce((sum, { length }) => sum + length, 0);
  const startOf = (season: number) => FIRST_START + (season - 1) * total;
  const seasonAt = (now: number) => Math.floor((now - startOf(1)) / total) + 1;

  function phasesOf(season: number): Phase<Name>[] {
    let end = startOf(season);
    return rounds.map(({ step, round, length }) => {
      end += length;
      return { season, step, round, start: end - length, end };
    });
  }

  return {
    phasesOf,
    phaseAt(now) {
      const phase = phasesOf(seasonAt(now)).find(({ end }) => end > now)!;
      return { ...phase, cd: phase.end - now };
    },
    span: now => ({ start: startOf(seasonAt(now)), end: startOf(seasonAt(now) + 1) }),
  };
}

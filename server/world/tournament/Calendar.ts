import { FINAL_CALL } from '../../../src/names/competitions/tournament';
import { refuse } from '../../net/Refusal';
import { defineCommand, readAmount } from '../commands';
import { defineSlice } from '../Owner';
import { MINUTE, type Span } from '../time/periods';
import { type Cycle, defineCycle, type Phase, type Step } from '../time/timetable';
import type { World } from '../World';

/** The end of a round that belongs to its matches: their results are final when it is over. */
export const PLAY_TIME = 6 * MINUTE;

/** A round with live matches. */
export const MATCH_DAY = 14 * MINUTE;

/** The season that begins when a competition is first looked at, so that it has a past. */
const OPENING_SEASON = 2;

/** By competition: when its opening season began. */
const openings = defineSlice<Record<string, number>>('calendars', () => ({}));

export const kickoffOf = ({ end }: Span): number => end - PLAY_TIME;

/** The seasons of a competition. They begin with the first look at it, and follow from the clock from then on. */
export class Calendar<const Name> {
  private readonly cycle: Cycle<Name>;

  constructor(
    readonly name: string,
    private readonly steps: readonly Step<Name>[],
  ) {
    this.cycle = defineCycle(steps);
  }

  /** `cd` is what is left of it. */
  phase(world: World): Phase<Name> & { cd: number } {
    const shift = this.shift(world);
    const phase = this.cycle.phaseAt(world.clock.now() - shift);
    return { ...phase, start: phase.start + shift, end: phase.end + shift };
  }

  /** The rounds of some steps of a season. */
  rounds(world: World, season: number, ...steps: Name[]): Phase<Name>[] {
    const shift = this.shift(world);
    return this.cycle
      .phasesOf(season)
      .filter(({ step }) => steps.includes(step))
      .map(phase => ({ ...phase, start: phase.start + shift, end: phase.end + shift }));
  }

  kickoffs(world: World, season: number, step: Name): number[] {
    return this.rounds(world, season, step).map(kickoffOf);
  }

  /** From the first to the last of some steps, as records tell it. */
  dates(world: World, season: number, ...steps: Name[]): { startTime: number; endTime: number } {
    const rounds = this.rounds(world, season, ...steps);
    return { startTime: rounds[0].start, endTime: rounds.at(-1)!.end };
  }

  startOf(world: World, season: number): number {
    return this.dates(world, season, this.steps[0].name).startTime;
  }

  /** The latest season whose matches are all over: the running one in its last step. */
  lastPlayed(world: World): number {
    const { season, step } = this.phase(world);
    return step === this.steps.at(-1)!.name ? season : season - 1;
  }

  private shift(world: World): number {
    const begun = openings(world.shared);
    begun[this.name] ??= Math.floor(world.clock.now() / MINUTE) * MINUTE;
    return begun[this.name] - this.cycle.phasesOf(OPENING_SEASON)[0].start;
  }
}

const SECOND = 1000;
const USUAL_LEAD = FINAL_CALL + 10 * SECOND;

/**
 * "gm NAME step" and "gm NAME season" take the world to the next one of these, "gm NAME kickoff [SECONDS]" to just before
 * the next kickoff of `live` steps.
 */
export function defineCalendarCommand<Name>(name: string, calendar: Calendar<Name>, live: Name[]): void {
  defineCommand(name, (_account, world, param) => {
    const [goal, seconds] = param.trim().split(/[\s,]+/);
    const { season, step } = calendar.phase(world);
    const now = world.clock.now();
    if (goal === 'step') return world.moveClock(calendar.dates(world, season, step).endTime - now);
    if (goal === 'season') return world.moveClock(calendar.startOf(world, season + 1) - now);
    if (goal !== 'kickoff') refuse(`用法：${name} step、${name} season 或 ${name} kickoff [秒数]`);
    const lead = seconds ? readAmount(seconds) * SECOND : USUAL_LEAD;
    const kickoffs = [season, season + 1].flatMap(one => calendar.rounds(world, one, ...live).map(kickoffOf));
    world.moveClock((kickoffs.find(kickoff => kickoff - lead > now) ?? now) - lead - now);
  });
}

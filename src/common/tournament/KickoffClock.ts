import { core } from '../../core/core';
import { DateUtil } from '../../core/util/DateUtil';
import { platform } from '../../engine/platform/current';
import type { TournamentMatch } from '../../model/records/competitions/tournament';
import { FINAL_CALL } from '../../names/competitions/tournament';

/** Before the last five minutes, in them, and from the kickoff on. */
export type KickoffPhase = 'waiting' | 'counting' | 'kickoff';

/** What a clock tells. */
export interface KickoffListener {
  /** At the start, and whenever the phase has changed; only then there is one `before`. */
  onPhase?(phase: KickoffPhase, before?: KickoffPhase): void;
  /** After that, and every second, while it is counting. `left` is whole seconds, in milliseconds. */
  onTick?(left: number): void;
}

/** The moment of the device's clock at which so many milliseconds will have passed. */
export const deadlineIn = (ms: number): number => platform().clock.now() + ms;

type Kickoff = Pick<TournamentMatch, 'cd' | 'matchTime' | 'deadline'>;

/** The kickoff by the device's clock, which may differ from the server's. */
export const deadlineOf = ({ deadline, cd, matchTime }: Kickoff): number =>
  deadline ?? (typeof cd === 'number' ? deadlineIn(cd) : matchTime);

/** Of a match that has just been told of: fixes that moment. */
export const withDeadline = <Match extends Kickoff>(match: Match): Match => ({ ...match, deadline: deadlineOf(match) });

/** Counts down to a deadline. It reads the clock at every tick, so time in which the game stood still is not lost. */
export class KickoffClock {
  phase: KickoffPhase = 'waiting';
  private deadline = 0;
  private taskId?: number;

  constructor(private readonly listener: KickoffListener) {}

  /** Takes the place of a countdown that runs. */
  start(deadline: number): void {
    this.cancelTask();
    this.deadline = deadline;
    this.taskId = core.scheduler.intervalTask(() => this.tick(this.phase), 1);
    this.tick();
  }

  cancelTask(): void {
    core.scheduler.removeTask(this.taskId);
    this.taskId = undefined;
  }

  private tick(before?: KickoffPhase): void {
    const left = Math.ceil((this.deadline - platform().clock.now()) / DateUtil.SEC_MS) * DateUtil.SEC_MS;
    this.phase = left > FINAL_CALL ? 'waiting' : left > 0 ? 'counting' : 'kickoff';
    if (this.phase === 'kickoff') this.cancelTask();
    if (this.phase !== before) this.listener.onPhase?.(this.phase, before);
    if (this.phase === 'counting') this.listener.onTick?.(left);
  }
}

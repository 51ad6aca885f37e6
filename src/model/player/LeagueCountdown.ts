import { core } from '../../core/core';
import { Events } from '../../names/Events';
import type { PlayerState } from '../PlayerState';

/** The time until the next league match can be played. */
export class LeagueCountdown {
  constructor(private readonly player: PlayerState) {}

  /** In milliseconds. Red dots are worked out again when it is over. */
  readonly setLeagueCd = (time: number): void => {
    this.stop();
    this.player.leagueCd = time * 0.001;
    this.player.leagueCdTaskId = core.scheduler.delayTask(this.end, this.player.leagueCd, this);
  };

  reset(): void {
    this.stop();
    this.player.leagueCd = 0;
  }

  stop(): void {
    core.scheduler.removeTask(this.player.leagueCdTaskId);
    this.player.leagueCdTaskId = undefined;
  }

  private end(): void {
    this.player.leagueCdTaskId = undefined;
    this.player.leagueCd = 0;
    core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
  }
}

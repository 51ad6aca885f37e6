import { guideWidgets } from '../../common/guide/guideWidgets';
import type { GuideEventRecord, GuideStepRecord } from '../../common/guide/records';
import { StepTimers } from '../engine/StepTimers';

/** A small step of the main guide, from being set until it is left. */
export class RunningStep {
  /** Triggers that are still to come. */
  awaited: number;
  hasExecuted = false;
  /** The event that has released it. */
  triggerArgs?: GuideEventRecord;
  /** What has become of its highlight, if it has one. */
  light?: 'shown' | 'closed' | 'missing';
  /** For the next step: a screen that the highlighted button opens may be quicker than the light's report. */
  readonly overheard: GuideEventRecord[] = [];
  readonly timers = new StepTimers();

  constructor(readonly record: GuideStepRecord) {
    this.awaited = [record.trigger1, record.trigger2].filter(Boolean).length;
  }

  /** Every light reports its close; only that of its own ends a step. */
  get isLightUp(): boolean {
    return this.light === 'shown';
  }

  overhear(event: GuideEventRecord): void {
    if (this.isLightUp && !guideWidgets.light.target1) this.overheard.push(event);
  }
}

import type { FrameValue } from '../../common/guide/lightFrame';
import type { GuideStepRecord } from '../../common/guide/records';

/** What a step of a table has besides what its builder gives it; later ones win. */
export type StepPart = Partial<GuideStepRecord>;

/** The key of the coach, for his figure and his portrait. */
export const COACH = 'brolund';

export const vec = (x: number, y: number, z = 0): Required<FrameValue> => ({ x, y, z });

export const startMask: StepPart = { startMask: true };
export const execMask: StepPart = { excuteMask: true };
export const masked: StepPart = { ...startMask, ...execMask };
export const unmasked: StepPart = { startMask: false, excuteMask: false };
export const send: StepPart = { send: true };

/** The step waits for an event, and does not run by itself. */
export const on = (event: string, condition?: unknown): StepPart => ({
  trigger1: { event, condition },
  autoExcute: false,
});

export const withParts = (step: GuideStepRecord, ...parts: StepPart[]): GuideStepRecord =>
  Object.assign({}, step, ...parts);

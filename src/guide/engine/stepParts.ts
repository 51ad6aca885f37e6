import type { FrameValue } from '../../common/guide/lightFrame';
import type { GuideStepRecord } from '../../common/guide/records';
import type { Node } from '../../engine/scene/Node';

/** What a step of a table has besides what its builder gives it; later ones win. */
export type StepPart = Partial<GuideStepRecord>;

/** The key of the coach, for his figure and his portrait. */
export const COACH = 'brolund';

/** How far from the user he stands when they talk. */
export const COACH_GAP = 130;

export const vec = (x: number, y: number, z = 0): Required<FrameValue> => ({ x, y, z });

/** From a node's anchor to its middle, where a frame belongs. */
export const middleOf = (node: Node) => vec((0.5 - node.anchorX) * node.width, (0.5 - node.anchorY) * node.height);

export const startMask: StepPart = { startMask: true };
export const execMask: StepPart = { excuteMask: true };
export const masked: StepPart = { ...startMask, ...execMask };
export const unmasked: StepPart = { startMask: false, excuteMask: false };
/** It is over as soon as it has run; what it shows stays. */
export const atOnce: StepPart = { finishCondition: null };
export const send: StepPart = { send: true };

/** The step waits for an event, and does not run by itself. */
export const on = (event: string, condition?: unknown): StepPart => ({
  trigger1: { event, condition },
  autoExcute: false,
});

export const withParts = (step: GuideStepRecord, ...parts: StepPart[]): GuideStepRecord =>
  Object.assign({}, step, ...parts);

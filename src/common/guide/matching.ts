import { Logger } from '../../core/log/Logger';
import type {
  GuideCheckArg,
  GuideCheckRecord,
  GuideEventRecord,
  GuideFinishCondition,
  GuideFinishRecord,
  GuideStepRecord,
  GuideTriggerRecord,
} from './records';

type Trigger = GuideTriggerRecord | null | undefined;

const isPlain = (value: unknown) => typeof value === 'number' || typeof value === 'string';

/** A number equals its decimal text; a record equals nothing but itself. */
const isSame = (a: unknown, b: unknown): boolean => (isPlain(a) && isPlain(b) ? `${a}` === `${b}` : a === b);

const fires = (trigger: Trigger, event: string, value: unknown): boolean =>
  trigger?.event === event && (trigger.condition == null || isSame(trigger.condition, value));

/** Where a step stands that is named by its place or by its id. */
export const placeOf = (steps: readonly GuideStepRecord[], step: number | string): number =>
  typeof step === 'number' ? step : steps.findIndex(({ id }) => id === step);

/** Whether an event releases the step that has this trigger. */
export const releasesStep = (trigger: Trigger, { event, arg }: GuideEventRecord): boolean => fires(trigger, event, arg);

/** Whether an event starts the branch guide that has this trigger. */
export const startsGuide = (trigger: Trigger, { event, condition }: GuideEventRecord): boolean =>
  fires(trigger, event, condition);

/** Whether a report ends the main guide's step that has this condition. */
export function finishesStep(
  condition: GuideFinishCondition | null | undefined,
  hasExecuted: boolean,
  { action, arg }: GuideFinishRecord,
): boolean {
  if (!condition || condition.action !== action || !(hasExecuted || condition.checkOnUnExecute)) return false;
  if (!condition.arg || isSame(condition.arg, arg)) return true;
  Logger.info('[引导] finishGuide参数不匹配 需要arg:{}, 收到arg:{}', condition.arg, arg);
  return false;
}

/**
 * The first argument for which a check fails; it says where to jump. A check whose function is not there passes.
 * @param isInit whether arguments that are `initOnly` count
 */
export function failedCheck(
  check: GuideCheckRecord,
  func: ((arg: GuideCheckArg) => unknown) | undefined,
  isInit: boolean,
): GuideCheckArg | undefined {
  if (!func) return undefined;
  const args = check.conditions?.map(entry => entry?.arg) ?? [check.arg];
  return args.find(arg => arg && (isInit || !arg.initOnly) && !!func(arg) === !!arg.revertCheck);
}

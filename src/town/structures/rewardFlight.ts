import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { getText } from '../../core/text/LanguageMgr';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { CityView } from '../city/CityView';
import { flyIcon } from '../street/flyIcon';

const MOST_STEPS = 10;
const STEP_SECONDS = 0.1;
const TRIGGER_REST = 2;

/** One moment of an amount that is counted down. */
interface Step {
  seconds: number;
  left: number;
}

/** Of the texts over the street. One host draws outlines thicker. */
export const outlineWidth = (): number => (Config.Instance.platform === Platform.Kuaishou ? 2 : 3);

export const amountText = ({ pic }: RewardRecord, num: number): string =>
  getText('text00805', outlineWidth(), pic, num);

const oneByOne = (amount: number, first: number): Step[] =>
  Array.from({ length: amount }, (_, i) => ({ seconds: (first + i) * STEP_SECONDS, left: amount - 1 - i }));

const inTenths = (leftAt: (share: number) => number): Step[] =>
  Array.from({ length: MOST_STEPS }, (_, i) => ({ seconds: (i + 1) * STEP_SECONDS, left: leftAt(1 - 0.1 * (i + 1)) }));

/** For a structure's bubble: each step takes a larger share of what the last has left. */
export function bubbleSteps(amount: number): Step[] {
  if (amount < MOST_STEPS) return oneByOne(amount, 0);
  let left = amount;
  return inTenths(share => {
    left = Math.floor(left * share);
    return left;
  });
}

/** For an income bar: each step takes the same. */
export const barSteps = (amount: number): Step[] =>
  amount < MOST_STEPS ? oneByOne(amount, 1) : inTenths(share => Math.floor(amount * share));

/** With each step an icon flies to the user, and `show` gets what is left. */
export function flyToUser(town: CityView, from: PointData, pic: string, steps: Step[], show: (left: number) => void) {
  for (const { seconds, left } of steps)
    town.delay(() => {
      flyIcon(town, from, town.user.node.position, pic);
      show(left);
    }, seconds);
}

/** Switches a trigger off while its reward is on its way. */
export function restTrigger(town: CityView, trigger: Node): void {
  trigger.active = false;
  town.delay(() => {
    trigger.active = true;
  }, TRIGGER_REST);
}

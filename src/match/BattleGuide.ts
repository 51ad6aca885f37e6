import type { BattleStep } from '../names/match/BattleConst';
import type { BattleEngine } from './BattleEngine';
import { BattleTriggerGuide } from './panels/BattleTriggerGuide';

/** The script of a tutorial match. */
export interface GuideScript {
  /** True when it takes the step over; it then moves the round on itself. */
  handleStep(step: BattleStep): boolean;
}

/** Filled by the tutorial of the first matches: the script for a match, if it has one. */
export const guideSlots: { chooseScript?: (battle: BattleEngine) => GuideScript | undefined } = {};

/** What explains a match to a new player: tips at its moments, and the script of a tutorial match. */
export class BattleGuide {
  readonly trigger = new BattleTriggerGuide();
  currGuide?: GuideScript;

  init(battle: BattleEngine): void {
    this.trigger.init(battle);
    this.currGuide = guideSlots.chooseScript?.(battle);
  }

  handleStep(step: BattleStep): boolean {
    return this.currGuide?.handleStep(step) ?? false;
  }

  destroy(): void {
    this.trigger.destroy();
  }
}

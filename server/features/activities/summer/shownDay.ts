import { demand } from '../../../net/Refusal';
import { defineRunState, type Run } from '../../../world/activities';

/** On which day of the run its question or match was last shown. */
const shownDay = defineRunState('shownDay', () => ({ day: 0 }));

export function noteShown(run: Run): void {
  shownDay(run).day = run.day;
}

/** From a window that has been open since yesterday, an answer would count for what the player has not seen. */
export function demandShown(run: Run): void {
  demand(shownDay(run).day === run.day, '新的一天开始了，请重新打开');
}

import { gcore } from '../../core/gcore';
import { TopNavModule } from '../../names/screens/TopNavModule';
import type { User } from '../User';

/** The main task from which on the tutorial counts as over for pushes. The player model itself waits for the next one. */
const FIRST_FREE_TASK = 4002;

/** Nothing while there is no navigation bar, that is outside the main scene. */
export const currentTab = (): TopNavModule | undefined => gcore.uiMgr.topNav?.getCurrModule();

/** Nothing covers the town: what happens in it can be shown. */
export const isIdleInTown = (user: User): boolean =>
  currentTab() === TopNavModule.Shequ && gcore.uiMgr.stackIsEmpty() && !user.inBattle;

export const hasFinishGuide = (user: User): boolean => user.getMainTaskId() >= FIRST_FREE_TASK;

/** News of the main task may start a tutorial: they wait until the player is in the town or the campaign. */
export const mayHearOfTask = (user: User): boolean =>
  isIdleInTown(user) || (currentTab() === TopNavModule.Fuben && !user.inBattle);

export function refreshTaskWhenFree(user: User): void {
  if (mayHearOfTask(user)) user.getTaskData();
  else user.RefreshTask = true;
}

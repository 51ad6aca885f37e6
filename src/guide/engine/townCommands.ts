import type { MainViewFuncRecord } from '../../common/guide/records';
import { core } from '../../core/core';
import { GameConst } from '../../model/const/GameConst';
import { Events } from '../../names/Events';
import type { StepTimers } from './StepTimers';

/** A line that a figure of the town says: after `delay` seconds, until a tap or for `time` seconds. */
export interface TownLine extends MainViewFuncRecord {
  delay?: number;
  autoClose?: boolean;
  time?: number;
}

const CLOSING: Record<string, string> = {
  [GameConst.MainView_Func_NpcDialog]: GameConst.MainView_NpcDialog_Finish,
  [GameConst.MainView_Func_UserDialog]: GameConst.MainView_UserDialog_Finish,
};

export const tellTown = (command: MainViewFuncRecord): void =>
  core.message.dispatchEvent(Events.Event_MainView_Func, command);

/** `awaitTap` shows the engine's mask, and calls back at the next tap on it. */
export function sayInTown(line: TownLine, timers: StepTimers, awaitTap: (onTap: () => void) => void): void {
  const close = () => tellTown({ ...line, action: CLOSING[line.action] ?? line.action });
  timers.after(line.delay, () => {
    tellTown(line);
    if (line.autoClose) timers.after(line.time, close);
    else awaitTap(close);
  });
}

import { gcore } from '../../core/gcore';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { UI } from '../../names/UI';

/** What the line-up editor is opened with. */
export interface LineupRequest<Formation extends object = object> {
  /** The server's record, with its `battleType` set. */
  formation: Formation;
  /** The player has pressed start. */
  onStart?: () => void;
  /** A button that saves stands in place of the one that starts. */
  editOnly?: boolean;
  /** Fetches the formation anew, whenever the editor has changed it. */
  refetch?: (done: (formation: Formation) => void) => void;
  /** Inside a match: where the editor hangs, why it is open, and what follows it. */
  parent?: Node;
  mode?: string;
  onEnd?: () => void;
  /** The pair of a team battle, or the time that is left of a half-time break. */
  extra?: object;
}

/** Opens the line-up editor. Answers its node, or null when it could not be opened. */
export function openLineup<Formation extends object>(request: LineupRequest<Formation>): Promise<Node | null> {
  const { formation, onStart, editOnly, refetch, parent, mode, onEnd, extra } = request;
  const values = [formation, onStart, editOnly, refetch, parent, mode, onEnd, extra];
  return gcore.uiMgr.openUI(UI.embattle, GameModule.Embattle, null, ...values);
}

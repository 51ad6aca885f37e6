import { gcore } from '../../core/gcore';
import type { Node } from '../../engine/scene/Node';
import type { FormationRecord } from '../../model/records/squad/FormationRecord';
import type { PairRecord } from '../../model/records/squad/lineupReplies';
import { GameModule } from '../../names/GameModule';
import type { EditorMode } from '../../names/squad/lineup';
import { UI } from '../../names/UI';

/** The rest of a match on the server's clock: the milliseconds that are left of it. */
export interface HalfTimeRest {
  cd: number;
  matchId: number | string;
}

/** What the line-up editor is opened with. */
export interface LineupRequest {
  /** The server's record, with its `battleType` set. */
  formation: FormationRecord;
  /** The player has pressed start. */
  onStart?: () => void;
  /** A button that saves stands in place of the one that starts. */
  editOnly?: boolean;
  /** Fetches the formation anew, whenever the editor has changed it. */
  refetch?: (done: (formation: FormationRecord) => void) => void;
  /** Inside a match: where the editor hangs, why it is open, and what follows it. */
  parent?: Node;
  mode?: EditorMode;
  onEnd?: () => void;
  /** The pair of a team battle, or the time that is left of a half-time break. */
  extra?: PairRecord | HalfTimeRest;
}

/** The one on its way or open. */
let current: LineupRequest | undefined;

/** Opens the line-up editor. Answers its node, or null when it could not be opened, or a second press has asked for it. */
export async function openLineup(request: LineupRequest): Promise<Node | null> {
  // A match may ask for one in place of another.
  if (current && current.parent === request.parent && current.mode === request.mode) return null;
  current = request;
  const forget = () => {
    if (current === request) current = undefined;
  };
  const editor = await gcore.uiMgr.openUI(UI.embattle, GameModule.Embattle, null, request);
  if (editor?.isValid) editor.once('destroyed', forget);
  else forget();
  return editor;
}

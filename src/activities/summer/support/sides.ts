import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { FocusResult } from '../../../names/activities/summer';
import type { FocusMatch } from '../records';
import { showFlag } from '../screens';

/** Fills the children "host" and "guest" with flags, names and the mark of the player's pick. */
export function showSides(view: BaseView, holder: Node, match: Omit<FocusMatch, 'title'>): void {
  for (const side of ['host', 'guest'] as const) {
    showFlag(view, holder.find(`${side}/sprite_flag`), match[`${side}Pic`]);
    setLabel(holder.find(`${side}/label_name`), match[side]);
    setShown(holder.find(`${side}/sprtie_supportted`), match.myResult === FocusResult[side]);
  }
}

import { setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';

/** Fills one entry of the column at the left of a window. */
export function markTab(tab: Node, name: string, isChosen: boolean): void {
  setLabel(tab.find('label_name'), name, isChosen ? '#6F2929' : '#838383');
  tab.find('sprite_bg')!.active = isChosen;
  tab.find('sprite_line')!.active = !isChosen;
}

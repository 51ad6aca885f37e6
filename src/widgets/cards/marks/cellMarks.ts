import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { CardState } from '../../../names/squad/member';

/** The corner mark of reduced goods: tenths of the full price, or a word for what nobody should miss. */
export function showDiscount(cell: Node, discount = 0): void {
  const mark = cell.find('discount');
  if (!mark) return;
  const isMust = discount === -1;
  const isReduced = discount >= 1 && discount <= 99;
  mark.active = isMust || isReduced;
  setShown(mark.find('must'), isMust);
  if (isReduced) setLabel(mark.find('txt_num'), discount / 10);
}

const stateMarks: Readonly<Partial<Record<CardState, string>>> = {
  [CardState.appoint]: 'appoint',
  [CardState.hasOn]: 'hasOn',
  [CardState.select1]: 'select',
  [CardState.select2]: 'select',
  [CardState.select3]: 'select',
  [CardState.select]: 'select',
};

/** One of the marks, or none. */
export function showState(marks: Node, state: CardState): void {
  for (const mark of marks.children) mark.active = mark.name === stateMarks[state];
}

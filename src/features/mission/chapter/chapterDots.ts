import { type MaybeNode, setShown } from '../../../core/view/widgets';

/** The last chapter for which each dot is lit. */
const LAST_OF_DOT = [1, 2, 3, 4, 26, 27];

/** Shows a dot for each chapter reached, as far as there are dots, and lights that of the chapter on show. */
export function showChapterDots(dots: MaybeNode, reached: number, shown: number): void {
  const lit = LAST_OF_DOT.findIndex(last => shown <= last);
  for (const [i, dot] of dots?.children.entries() ?? []) {
    dot.active = i < reached;
    setShown(dot.find('curSpot'), i === lit);
  }
}

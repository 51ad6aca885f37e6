import { showPageDots } from '../../../common/screen/pageDots';
import type { MaybeNode } from '../../../core/view/widgets';

/** The last chapter for which each dot is lit. */
const LAST_OF_DOT = [1, 2, 3, 4, 26, 27];

/** A dot for each chapter reached, as far as there are dots; that of the chapter on show is lit. */
export const showChapterDots = (dots: MaybeNode, reached: number, shown: number): void =>
  showPageDots(
    dots,
    reached,
    LAST_OF_DOT.findIndex(last => shown <= last),
  );

import { type MaybeNode, setShown } from '../../core/view/widgets';

/** Shows of a `pageDots` of the kit one for each page, as far as there are dots, and lights that with this index. */
export function showPageDots(dots: MaybeNode, pages: number, lit: number): void {
  for (const [i, dot] of dots?.children.entries() ?? []) {
    dot.active = i < pages;
    setShown(dot.find('curSpot'), i === lit);
  }
}

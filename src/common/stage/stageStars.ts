import { type MaybeNode, setShown } from '../../core/view/widgets';

/** Lights so many of a stage's three stars, by taking their blanks away. */
export function showStageStars(group: MaybeNode, stars: number): void {
  for (const [i, star] of group?.children.entries() ?? []) setShown(star.find('blank'), i >= stars);
}

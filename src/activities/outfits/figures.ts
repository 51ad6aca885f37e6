import { dressFigure } from '../../common/avatar/dressFigure';
import type { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { outfitPictures } from '../../match/field/roleSkins';

/** Gives a figure of the match the head of a skin, and an outfit such as 'actor_3'. */
export function dressFootballer(figure: Skeleton, skin: string, outfit: string): void {
  figure.skin = `tou/${skin}`;
  dressFigure(figure, outfitPictures(outfit));
}

/** Plays two clips in turn for as long as the figure is there. */
export function alternate(figure: Skeleton, first: string, second: string): void {
  figure.onComplete = () => alternate(figure, second, first);
  figure.play(first);
}

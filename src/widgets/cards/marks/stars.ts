import type { BaseNode } from '../../../core/view/BaseNode';
import { type MaybeNode, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';

/** Gold, red and coloured. */
const badgeStarPictures = ['light', 'red', 'cai'].map(tier => `texture/card/sprite_card_star_${tier}`);

function eachStar(group: Node, show: (star: Node, number: number) => void): void {
  for (let number = 1; number <= 5; number++) {
    const star = group.find(`star${number}`);
    if (star) show(star, number);
  }
}

/** An empty star is covered by its `blank`. */
const cover = (star: Node, covered: boolean): void => setShown(star.find('blank'), covered);

/** Five stars, of which the first ones are lit. */
export function showAllStars(group: Node, lit: number): void {
  group.active = true;
  eachStar(group, (star, number) => {
    star.active = true;
    cover(star, number > lit);
  });
}

/** Only the stars that are earned. */
export function showLitStars(group: Node, count: number): void {
  group.active = true;
  eachStar(group, (star, number) => {
    star.active = number <= count;
    cover(star, number > count);
  });
}

/** Badges count on in red and then in colours: 6 is one red star, 8 two coloured ones. */
export function badgeStars(count: number): { tier: number; shown: number } {
  if (!(count > 0)) return { tier: 0, shown: 0 };
  if (count > 7) return { tier: 2, shown: Math.min(count - 6, 5) };
  const tier = Math.floor(count / 6);
  return { tier, shown: count - 5 * tier };
}

/** The stars of a club's badge. */
export function showBadgeStars(cards: BaseNode, group: MaybeNode, count: number): void {
  if (!group) return;
  const { tier, shown } = badgeStars(count);
  showLitStars(group, shown);
  eachStar(group, (star, number) => {
    if (number <= shown) cards.setSpriteFrame(star.find('light'), badgeStarPictures[tier]!, GameModule.Common);
  });
}

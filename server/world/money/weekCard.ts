import { defineSlice, type Owner } from '../Owner';
import { DAY } from '../time/periods';

/** Until when the week card runs. */
export const weekCardOf = defineSlice('weekCard', () => ({ until: 0 }));

export const hasWeekCard = (owner: Owner): boolean => owner.world.clock.now() < weekCardOf(owner).until;

/** For a purchase: a week more. */
export function extendWeekCard(owner: Owner): void {
  const card = weekCardOf(owner);
  card.until = Math.max(card.until, owner.world.clock.now()) + 7 * DAY;
}

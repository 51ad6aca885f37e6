import { MonthCard } from '../../../src/names/shop';
import { defineSlice, type Owner } from '../Owner';
import { DAY } from '../time/periods';

/** When each card ends, in milliseconds. */
const cards = defineSlice<Partial<Record<MonthCard, number>>>('monthCards', ({ start, world }) =>
  start === 'veteran' ? { [MonthCard.normal]: world.clock.now() + 18 * DAY } : {},
);

export const cardTimeLeft = (owner: Owner, card: MonthCard): number =>
  Math.max(0, (cards(owner)[card] ?? 0) - owner.world.clock.now());

export const hasMonthCard = (owner: Owner, card: MonthCard): boolean => cardTimeLeft(owner, card) > 0;

/** The days are added to those that are left. */
export function extendMonthCard(owner: Owner, card: MonthCard, days: number): void {
  cards(owner)[card] = owner.world.clock.now() + cardTimeLeft(owner, card) + days * DAY;
}

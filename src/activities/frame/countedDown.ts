import type { ActivitySettings } from './ActivityWindow';
import { onHeader } from './timeLine';

/** The settings of an offer whose window grows before it fetches, and counts its time down. */
export const COUNTED_DOWN = {
  opening: 'animationFirst',
  grows: true,
  time: onHeader('text00295', { ticks: true }),
} satisfies Partial<ActivitySettings>;

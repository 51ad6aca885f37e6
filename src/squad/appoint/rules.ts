import type { CardRecord } from '../../model/records/squad/CardRecord';
import type { PostRecord, Seat } from './records';

export const SEATS = [0, 1, 2];

const HIGHEST_BAND = 5;
export const LOWEST_BAND = 2;

/** The colour of a bonus's frame: a new one every three levels. */
export const bandOf = (lv: number): number => Math.min(HIGHEST_BAND, Math.max(LOWEST_BAND, Math.ceil(lv / 3) + 1));

export const holderOf = <Holder extends { name: string }>(seat?: Seat<Holder>): Holder | undefined =>
  seat?.name ? (seat as Holder) : undefined;

/** A fraction in percent, cut to two decimals. */
export const percentOf = (fraction: number): number => Math.floor(fraction * 10_000 + 1e-6) / 100;

/** Whether a seat is open; if not, the text with its values that says why, once the seat before it is in reach. */
export function seatAccess(
  { unlock, structureLv, structureName }: PostRecord,
  playerLv: number,
  seat: number,
): { isOpen: boolean; why?: [key: string, ...values: (string | number)[]] } {
  const levels = unlock.split(',').map(Number);
  const isMet = (k: number) => (k === 0 ? playerLv : structureLv) >= levels[k];
  if (isMet(0) && isMet(seat)) return { isOpen: true };
  if (seat === 0) return { isOpen: false, why: ['text00350', levels[0]] };
  return { isOpen: false, why: isMet(seat - 1) ? ['text00351', structureName, levels[seat]] : undefined };
}

/** What he would bring to a post, in percent. */
export const bonusFor = ({ appointEffectInfo }: CardRecord, post: number): number =>
  appointEffectInfo?.find(({ type }) => type === post)?.effect ?? 0;

/** One card of each player: the one that sits here, or else his strongest. Those who sit elsewhere come last. */
export function candidatesFor(roster: readonly CardRecord[], post: number): CardRecord[] {
  const best = new Map<number, CardRecord>();
  for (const card of roster) {
    const kept = best.get(card.memberId);
    const replaces =
      !kept || card.appointType === post || (kept.appointType !== post && card.battlePoint > kept.battlePoint);
    if (replaces) best.set(card.memberId, card);
  }
  const rank = (card: CardRecord) => {
    const seated = card.appointType === post ? 1_000_000 : -1_000_000;
    return 10 * card.quality + 100 * bonusFor(card, post) + (card.appointType ? seated : 0);
  };
  return [...best.values()].sort((a, b) => rank(b) - rank(a));
}

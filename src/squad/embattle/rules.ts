import type { CoachRecord, CoachSlot } from '../../model/records/squad/CoachRecord';
import type { LineupEntry, SubstituteEntry, TeamRecord } from '../../model/records/squad/FormationRecord';
import { MIDDLE_COLUMN, type Slot } from '../../names/squad/member';

const KEEPER: Slot = { line: 0, x: MIDDLE_COLUMN };

/** The slots of a team's formation; nothing when its players stand wherever they like. */
export function fixedSlotsOf({ formationName, formationEffect }: TeamRecord): Slot[] | undefined {
  if (!formationEffect) return undefined;
  const columns = formationEffect.split(';');
  const outfield = formationName.split('-').flatMap((count, index) => {
    const line = index + 1;
    const xs = columns[line]?.split(',').filter(Boolean) ?? [];
    return xs.slice(0, Number(count)).map(x => ({ line, x: Number(x) }));
  });
  return [...outfield, KEEPER];
}

/** A jersey number with two digits, and the branch of a legend behind it; nothing for a player without one. */
export function jerseyText(numberSkill?: LineupEntry['numberSkill'] | null): string | undefined {
  if (!numberSkill?.id) return undefined;
  return (numberSkill.action ?? '').replace(/^\d+/, number => number.padStart(2, '0'));
}

/** The word and the value of a player's headline attribute. */
export function headlineOf({ analyze2 }: { analyze2: string }): [word: string, value: number] {
  const [word, tenth] = (analyze2 ?? '').split('|');
  return [word, 10 * (Number.parseInt(tenth, 10) || 0)];
}

const byWorth = (a: SubstituteEntry, b: SubstituteEntry) => b.quality - a.quality || b.battlePoint - a.battlePoint;

/** Who is offered for a slot: the best copy of each player of its line, the best first, but not the card that is in it. */
export function offeredSubstitutes(all: SubstituteEntry[], line: number, fromData?: LineupEntry): SubstituteEntry[] {
  const memberMap = new Map<number, SubstituteEntry>();
  for (const candidate of all) {
    if (candidate.playerMemberId === fromData?.playerMemberId) continue;
    const kept = memberMap.get(candidate.id);
    if (!kept || byWorth(candidate, kept) < 0) memberMap.set(candidate.id, candidate);
  }
  return [...memberMap.values()].filter(candidate => candidate.line === line).sort(byWorth);
}

type Levelled = Pick<LineupEntry, 'lv' | 'isImage'>;

/** Whether a newcomer would gain by taking over the level of the player whom he replaces. */
export const gainsByExchange = (outgoing: Levelled, incoming: Levelled): boolean =>
  incoming.lv < outgoing.lv && !outgoing.isImage && !incoming.isImage;

/** What a tutorial asks about a player whom it would put into a slot. */
export type Newcomer = Slot & Pick<LineupEntry, 'memberId' | 'quality'>;

/** Not when he plays already, nor when he who has the slot is as good. */
export const wouldStrengthen = (members: LineupEntry[], { memberId, quality, line, x }: Newcomer): boolean =>
  members.every(
    entry => entry.memberId !== memberId && (entry.line !== line || entry.x !== x || entry.quality < quality),
  );

/** An offer to exchange levels. */
export type Exchange = [outgoingId: number, incoming: LineupEntry | SubstituteEntry];

/** The exchanges that follow from filling a line-up, place by place. */
export const exchangesBetween = (before: LineupEntry[], after: LineupEntry[]): Exchange[] =>
  before.flatMap((outgoing, place): Exchange[] => {
    const incoming = after[place];
    const hasLeft = after.every(({ playerMemberId }) => playerMemberId !== outgoing.playerMemberId);
    return incoming && hasLeft && gainsByExchange(outgoing, incoming) ? [[outgoing.playerMemberId, incoming]] : [];
  });

/** The slot of the coach group in which a coach sits; -1 for none. */
export const seatOf = (group: CoachSlot[], coach: CoachRecord): number => group.findIndex(({ id }) => id === coach.id);

/** Free coaches first, the best at their head; then those of the group, by slot. */
export const sortCoaches = (coaches: CoachRecord[], group: CoachSlot[]): CoachRecord[] =>
  [...coaches].sort(
    (a, b) => seatOf(group, a) - seatOf(group, b) || b.quality - a.quality || b.lv - a.lv || b.sp - a.sp,
  );

export const NO_COACH = 0;

/** The coach group with a coach, or `NO_COACH`, in a slot. One who comes from another slot swaps places. */
export function groupText(group: CoachSlot[], slot: number, coachId: number): string {
  const ids = group.map(({ id }) => id ?? NO_COACH);
  if (coachId !== NO_COACH && ids.includes(coachId)) ids[ids.indexOf(coachId)] = ids[slot];
  ids[slot] = coachId;
  return ids.join();
}

import { playersOf } from '../../../content/catalogue/players';
import { formations, slotsOf } from '../../../content/catalogue/squad/formations';
import { type Card, newCard } from './cards/Card';
import { isRightFoot } from './strength';

/** The formation of the veteran's line-up. */
export const VETERAN_FORMATION = formations[1];

const POSITIONS = [0, 1, 2, 3, 4];

/** Counted from the end of the catalogue, whose start has the players of the story. */
const nth = (quality: number, type: number, n: number) => playersOf(quality, type).at(-1 - n)!.memberId;

const starters: Card[] = [];
for (const [index, slot] of slotsOf(VETERAN_FORMATION).entries()) {
  const isForward = slot.line === 4;
  const { memberId } = playersOf(isForward ? 6 : 5, slot.line).find(
    player => isRightFoot(player, slot) && !starters.some(card => card.memberId === player.memberId),
  )!;
  starters.push(newCard(memberId, { lv: 60 - (index % 4) * 2, star: isForward ? 1 : 1 + (index % 3) }));
}

const bench = POSITIONS.flatMap(type => [
  newCard(nth(4, type, 0), { lv: 40, star: 3 }),
  newCard(nth(4, type, 1), { lv: 24, star: 1 }),
  newCard(nth(4, type, 2), { copies: 2 }),
  newCard(nth(3, type, 0), { lv: 20, star: 5 }),
]);

const material = [
  ...starters.filter((_, slot) => slot % 3 === 0).map(({ memberId }) => newCard(memberId, { copies: 2 })),
  ...POSITIONS.flatMap(type => [1, 2].flatMap(n => [2, 3].map(q => newCard(nth(q, type, n), { copies: 7 - q - n })))),
];

/** The veteran's roster: his line-up by slot, a bench, and cards to spend. */
export const veteranCards: readonly Card[] = [...starters, ...bench, ...material];

/** His starters with their ids. */
export const veteranStarters: readonly Card[] = starters.map((card, slot) => ({ ...card, id: slot + 1 }));

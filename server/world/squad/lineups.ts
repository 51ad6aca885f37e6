import { FIRST_ELEVEN } from '../../../content/catalogue/players';
import { type Formation, formationById, formations, slotsOf } from '../../../content/catalogue/squad/formations';
import { AUTO_PLAYED, Booking, FIRST_OWN_TYPE } from '../../../src/names/squad/lineup';
import type { Slot } from '../../../src/names/squad/member';
import { demand, refuse } from '../../net/Refusal';
import { defineSlice, type Owner } from '../Owner';
import { playerOf } from '../player';
import { bookingsOf } from './bookings';
import { type Card, ownAttrs, playerOn } from './cards/Card';
import {
  addCard,
  cardOf,
  cardsOf,
  defineCardTie,
  dropImages,
  ownedMemberIds,
  playableCards,
  singleCard,
  standInsOf,
} from './roster';
import { attrsReader, battlePointOf, fitOf, LEFT_OF_HIM } from './strength';
import type { Team } from './Team';
import { VETERAN_FORMATION } from './veteran';

/** Names a line-up as requests do: a kind of match or competition, and a stage or a half of it. */
export interface LineupKey {
  type: number;
  args?: string | number;
}

/** Eleven cards in a formation. No slot is ever empty. */
export interface Lineup {
  formationId: number;
  /** By slot. */
  ids: number[];
  aiParam: string;
  /** On a second half: who played the first one when it was last changed. Its others are substitutes. An older save has none. */
  starters?: number[];
  /** And the formation that it had. */
  firstFormation?: number;
}

/** The line-up of the campaign, which all others begin as. */
export const MAIN: LineupKey = { type: 1 };
/** In a line-up that is being made. */
const EMPTY = 0;

/** A competition's `args` name its line-up alone: some are asked for under two types. */
function nameOf({ type, args }: LineupKey): string {
  if (type < FIRST_OWN_TYPE) return 'main';
  return args ? `args ${args}` : `type ${type}`;
}

const lineups = defineSlice<Record<string, Lineup>>('lineups', ({ start }) => {
  const formation = start === 'veteran' ? VETERAN_FORMATION : formations[0];
  return { main: { formationId: formation.id, ids: slotsOf(formation).map((_, slot) => slot + 1), aiParam: '1,1' } };
});

/** The first half that belongs to the second half of an auto-played line-up; nothing for any other. */
export function firstHalfOf({ type, args }: LineupKey): LineupKey | undefined {
  const kind = Object.values(AUTO_PLAYED).find(kind => kind.type === type && kind.halves[1] === Number(args));
  return kind && { type, args: kind.halves[0] };
}

/** Until it is changed, a line-up follows the main one. A second half always follows the first, but for its substitutes. */
export function lineupOf(owner: Owner, key = MAIN): Readonly<Lineup> {
  const own = lineups(owner)[nameOf(key)];
  const firstHalf = firstHalfOf(key);
  if (!firstHalf) return own ?? lineups(owner).main;
  const first = lineupOf(owner, firstHalf);
  const { ids: starters, formationId: firstFormation, aiParam } = first;
  return { ...(own ? withStarters(owner, own, first) : first), starters, firstFormation, aiParam };
}

/**
 * The places of those who have left the first half since then, or come into it, go to who plays there now. Its formation
 * holds for both, unless the second one had another.
 */
function withStarters(owner: Owner, own: Lineup, first: Readonly<Lineup>): Lineup {
  const { starters = own.ids, formationId, firstFormation } = own;
  const isOutdated = formationId === firstFormation && formationId !== first.formationId;
  const second = isOutdated ? rearranged(owner, own, first.formationId) : own;
  const ids = second.ids.map(id => (starters.includes(id) === first.ids.includes(id) ? id : EMPTY));
  if (!ids.includes(EMPTY)) return second;
  const cards = first.ids.map(id => cardOf(owner, id));
  const newcomers = cards.filter(({ id }) => !starters.includes(id));
  // The others are for the places of substitutes who are none any more.
  return filled(owner, filled(owner, { ...second, ids }, newcomers), cards);
}

export const formationOf = ({ formationId }: Pick<Lineup, 'formationId'>): Formation => formationById(formationId)!;

/** Who stands where. */
export const placesOf = (owner: Owner, lineup: Lineup): { card: Readonly<Card>; slot: Slot }[] =>
  slotsOf(formationOf(lineup)).map((slot, index) => ({ card: cardOf(owner, lineup.ids[index]), slot }));

export const isStarter = (owner: Owner, id: number): boolean => lineupOf(owner).ids.includes(id);

function save(owner: Owner, name: string, lineup: Lineup): void {
  const cards = lineup.ids.map(id => cardOf(owner, id));
  for (const { id, copies } of cards) if (copies > 1) singleCard(owner, id);
  const players = new Set(cards.map(({ memberId }) => memberId));
  demand(players.size === lineup.ids.length, '同名球员不能同时上阵');
  lineups(owner)[name] = lineup;
}

/** Saves a line-up as it stands, so that it follows the main one no more. */
export const keepLineup = (owner: Owner, key: LineupKey): void =>
  save(owner, nameOf(key), structuredClone(lineupOf(owner, key)));

/** Makes a line-up of those who are on the pitch, for as long as a break in their match lasts. */
export function borrowLineup(owner: Owner, key: LineupKey, { formationId, members, aiParam }: Team): void {
  save(owner, nameOf(key), { formationId, ids: members.map(({ playerMemberId }) => playerMemberId), aiParam });
}

export function dropLineup(owner: Owner, key: LineupKey): void {
  delete lineups(owner)[nameOf(key)];
}

/** Reads a text like "12|9|4,7|3|3": card, column, line. */
export const readMoves = (moves: string): (Slot & { id: number })[] =>
  moves.split(',').map(text => {
    const [id, x, line] = text.split('|').map(Number);
    return { id, x, line };
  });

/** Makes the moves of such a text. A player who was on the pitch swaps places. */
export function move(owner: Owner, key: LineupKey, moves: string): void {
  const lineup = lineupOf(owner, key);
  const slots = slotsOf(formationOf(lineup));
  const ids = [...lineup.ids];
  for (const { id, x, line } of readMoves(moves)) {
    const to = slots.findIndex(slot => slot.line === line && slot.x === x);
    demand(to >= 0, '该位置无法上阵');
    const from = ids.indexOf(cardOf(owner, id).id);
    if (from >= 0) ids[from] = ids[to];
    ids[to] = id;
  }
  save(owner, nameOf(key), { ...lineup, ids });
}

/** Fills the empty slots from these cards: players of the slot's line first, then the strongest. */
function filled(owner: Owner, lineup: Lineup, cards: readonly Card[]): Lineup {
  const slots = slotsOf(formationOf(lineup));
  const read = attrsReader(owner, lineup.formationId);
  const rated = cards.map(card => ({ card, player: playerOn(card), points: battlePointOf(read(card)) }));
  const ids = [...lineup.ids];
  const playing = new Set(ids.filter(id => id !== EMPTY).map(id => cardOf(owner, id).memberId));
  for (const staysHome of [true, false]) {
    const offers: { card: Card; index: number; worth: number }[] = [];
    for (const { card, player, points } of rated)
      slots.forEach((slot, index) => {
        if (ids[index] === EMPTY && (player.type === slot.line) === staysHome)
          offers.push({ card, index, worth: points * fitOf(player, slot) });
      });
    for (const { card, index } of offers.sort((a, b) => b.worth - a.worth)) {
      if (ids[index] !== EMPTY || playing.has(card.memberId)) continue;
      ids[index] = card.id;
      playing.add(card.memberId);
    }
  }
  return { ...lineup, ids };
}

const emptied = (lineup: Lineup): Lineup => ({ ...lineup, ids: lineup.ids.map(() => EMPTY) });

function worthOf(owner: Owner, lineup: Lineup): number {
  const read = attrsReader(owner, lineup.formationId);
  return placesOf(owner, lineup).reduce(
    (sum, { card, slot }) => sum + Math.round(battlePointOf(read(card)) * fitOf(playerOn(card), slot)),
    0,
  );
}

/** Leaves out the untrained cards that are weaker at home than any of the eleven in a wrong line: most of a large roster. */
function contenders(owner: Owner, lineup: Lineup, cards: readonly Card[]): Card[] {
  const ownPoints = (card: Card) => battlePointOf(ownAttrs(card));
  const least = LEFT_OF_HIM.wrongLine * Math.min(...lineup.ids.map(id => ownPoints(cardOf(owner, id))));
  return cards.filter(card => card.lv > 1 || ownPoints(card) >= least);
}

/** The cards that may play in the next match of a line-up's competition. */
function eligibleCards(owner: Owner, key: LineupKey): readonly Card[] {
  const bookings = bookingsOf(owner, key);
  return playableCards(owner).filter(({ id }) => bookings[id] !== Booking.sentOff);
}

/** Whether a line-up holds a player who has to sit out its next match. */
export function hasSuspended(owner: Owner, key: LineupKey): boolean {
  const bookings = bookingsOf(owner, key);
  return lineupOf(owner, key).ids.some(id => bookings[id] === Booking.sentOff);
}

/** The line-up with the best of the others in the places of those who are suspended. */
export function eligibleLineup(owner: Owner, key: LineupKey): Readonly<Lineup> {
  const lineup = lineupOf(owner, key);
  if (!hasSuspended(owner, key)) return lineup;
  const cards = eligibleCards(owner, key);
  const ids = lineup.ids.map(id => (cards.some(card => card.id === id) ? id : EMPTY));
  return filled(owner, { ...lineup, ids }, cards);
}

/** Nothing when no stronger one is found, and nobody has to be replaced. */
function betterLineup(owner: Owner, key: LineupKey): Lineup | undefined {
  const lineup = eligibleLineup(owner, key);
  const best = filled(owner, emptied(lineup), contenders(owner, lineup, eligibleCards(owner, key)));
  const isOther = best.ids.some((id, slot) => id !== lineup.ids[slot]);
  if (isOther && worthOf(owner, best) > worthOf(owner, lineup)) return best;
  return hasSuspended(owner, key) ? lineup : undefined;
}

/** For the red dot of the button that calls `fillBest`. */
export const canImprove = (owner: Owner): boolean => betterLineup(owner, MAIN) !== undefined;

/** Puts the best of the roster on the pitch. It never weakens a line-up but to replace the suspended. */
export function fillBest(owner: Owner, key = MAIN): void {
  const better = betterLineup(owner, key);
  if (better) save(owner, nameOf(key), better);
}

/** Takes a starter off the main line-up, for the best of the others. Refuses when there is nobody. */
export function bench(owner: Owner, id: number): void {
  const lineup = lineupOf(owner);
  if (!lineup.ids.includes(id)) return;
  const others = cardsOf(owner).filter(card => !lineup.ids.includes(card.id));
  const refilled = filled(owner, { ...lineup, ids: lineup.ids.map(other => (other === id ? EMPTY : other)) }, others);
  demand(!refilled.ids.includes(EMPTY), '没有替补可以顶替他的位置');
  save(owner, nameOf(MAIN), refilled);
}

export const hasFormation = (owner: Owner, { unlockLv }: Formation): boolean => playerOf(owner).playerLv >= unlockLv;

/** The same eleven take the slots that suit them best. */
export function changeFormation(owner: Owner, key: LineupKey, formationId: number): void {
  const formation = formationById(formationId) ?? refuse('没有这个阵型');
  demand(hasFormation(owner, formation), '该阵型尚未解锁');
  save(owner, nameOf(key), rearranged(owner, lineupOf(owner, key), formationId));
}

function rearranged(owner: Owner, lineup: Lineup, formationId: number): Lineup {
  const cards = lineup.ids.map(id => cardOf(owner, id));
  return filled(owner, { ...emptied(lineup), formationId }, cards);
}

/** Begins a line-up anew with the main eleven, in a formation that is given and need not be unlocked. */
export function beginFromMain(owner: Owner, key: LineupKey, formationId: number): void {
  const main = structuredClone(lineupOf(owner));
  save(owner, nameOf(key), main.formationId === formationId ? main : rearranged(owner, main, formationId));
}

export function setAutoPlay(owner: Owner, key: LineupKey, aiParam: string): void {
  demand(/^[12],[12]$/.test(aiParam), '战术设置有误');
  save(owner, nameOf(key), { ...structuredClone(lineupOf(owner, key)), aiParam });
}

/** Others take their places on the pitch; for lack of them, players of the first eleven come. */
function sendHome(owner: Owner, images: readonly Readonly<Card>[]): void {
  const staying = () => playableCards(owner).filter(card => images.every(({ id }) => id !== card.id));
  const players = new Set(staying().map(({ memberId }) => memberId));
  const missing = Math.max(0, FIRST_ELEVEN.length - players.size);
  for (const memberId of FIRST_ELEVEN.filter(id => !players.has(id)).slice(0, missing)) addCard(owner, memberId);
  for (const [name, lineup] of Object.entries(lineups(owner))) {
    const ids = lineup.ids.map(id => (images.some(image => image.id === id) ? EMPTY : id));
    if (ids.includes(EMPTY)) save(owner, name, filled(owner, { ...lineup, ids }, staying()));
  }
  dropImages(owner, images);
}

/** Ends all rentals. */
export function returnImages(owner: Owner): void {
  const standIns = standInsOf(owner);
  sendHome(
    owner,
    playableCards(owner).filter(card => card.isImage && !standIns.includes(card)),
  );
}

/** These players join in the story, and the neighbours who have stood in for them go home. Later it does nothing. */
export function joinTeam(owner: Owner, memberIds: readonly number[]): void {
  const standIns = standInsOf(owner).filter(({ id }) => memberIds.includes(FIRST_ELEVEN[id - 1]!));
  if (standIns.length === 0) return;
  const owned = ownedMemberIds(owner);
  for (const id of memberIds) if (!owned.has(id)) addCard(owner, id);
  sendHome(owner, standIns);
}

// Clients know only the main line-up's players as starters, so those of the others can be spent.
defineCardTie({
  holds: (owner, { id }) => Object.values(lineups(owner)).some(({ ids }) => ids.includes(id)),
  refusal: (owner, { id }) => (isStarter(owner, id) ? '上阵中的球员不能被消耗' : undefined),
  release(owner, { id }) {
    for (const [name, lineup] of Object.entries(lineups(owner))) {
      if (!lineup.ids.includes(id)) continue;
      const ids = lineup.ids.map(other => (other === id ? EMPTY : other));
      const starters = lineupOf(owner).ids.map(starter => cardOf(owner, starter));
      // A starter, as any other card may be about to be spent as well.
      save(owner, name, filled(owner, { ...lineup, ids }, starters));
    }
  },
  record: (owner, { id }) => ({ group: isStarter(owner, id) ? 1 : 0 }),
});

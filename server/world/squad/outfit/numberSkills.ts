/*
 * Keeps the jersey numbers of each club in a slice of its owner and lets cards wear them. The link
 * is stored on the number alone, as `pmId`, so finding what a card wears means searching the
 * owner's list. `improveNumber` pays with pieces to make a number or raise its star, and
 * `wearNumber` moves the link. The registrations at the end carry this outward: a bonus for
 * strength, a tie for the life of cards, and a holding through which numbers arrive as rewards.
 */
import { numberReward, type Reward } from '../../../../content/catalogue/rewards';
import { fitsPosition } from '../../../../content/catalogue/squad/equipment';
import { type JerseyNumber, jerseyNumberById, jerseyNumbers } from '../../../../content/catalogue/squad/numberSkills';
import { DropTypes } from '../../../../src/names/DropTypes';
import { demand, refuse } from '../../../net/Refusal';
import { defineSlice, type Owner } from '../../Owner';
import { defineHolding, give, take } from '../../rewards';
import { type Card, playerOn } from '../cards/Card';
import { cardOf, defineCardTie } from '../roster';
import { defineBonus } from '../strength';
import { veteranStarters } from '../veteran';
import { type Legend, veteranLegend } from './Legend';

/** A jersey number that has been made. */
export interface OwnNumber {
  skillId: number;
  star: number;
  /** The card that wears it; 0 for none. */
  pmId: number;
  /** Absent until its chain has been opened. */
  legend?: Legend;
}

/** The level from which a card wears a number. */
export const NUMBER_LEVEL = 20;
const MAX_NUMBER_STAR = 5;
const PIECES_TO_MAKE = 20;
const PIECES_A_STAR = 10;
const VETERAN_NUMBERS = 6;

/** What a number adds to its attribute, in percent. */
export const numberPercent = (star: number): number => 5 + 2 * star;

function veteranNumbers(): OwnNumber[] {
  // A copy, because a starter is cut out of it once he has a number; so none gets two, and the
  // shared list stays whole.
  const free = [...veteranStarters];
  return jerseyNumbers.slice(0, VETERAN_NUMBERS).map(({ skillId, condition }, index) => {
    const wearer = free.findIndex(card => fitsPosition(condition, playerOn(card).type));
    // The sixth number stays unworn even when a starter would suit it. Stars run 3, 2, 1, 0, 0, 0.
    const isWorn = wearer >= 0 && index < VETERAN_NUMBERS - 1;
    const pmId = isWorn ? free.splice(wearer, 1)[0].id : 0;
    return { skillId, star: Math.max(0, 3 - index), pmId, ...(index === 1 && { legend: veteranLegend() }) };
  });
}

const numbers = defineSlice('numberSkills', ({ start }) => ({ owned: start === 'veteran' ? veteranNumbers() : [] }));

export const numbersOf = (owner: Owner): readonly OwnNumber[] => numbers(owner).owned;

/**
 * Answers the stored entry itself, so a change to it changes the club; `improveNumber` and
 * `wearNumber` rely on that.
 */
export const findNumber = (owner: Owner, skillId: number): OwnNumber | undefined =>
  numbersOf(owner).find(own => own.skillId === skillId);

export const numberOn = (owner: Owner, card: Card): OwnNumber | undefined =>
  numbersOf(owner).find(({ pmId }) => pmId === card.id);

export const jerseyOf = ({ skillId }: Pick<OwnNumber, 'skillId'>): JerseyNumber =>
  jerseyNumberById(skillId) ?? refuse('没有这个号码');

export const canWearNumber = (card: Card, own: OwnNumber): boolean =>
  card.lv >= NUMBER_LEVEL && fitsPosition(jerseyOf(own).condition, playerOn(card).type);

/** What making a number takes, or its next star. Nothing at the last star. */
export function nextNumberCost(owner: Owner, skillId: number): Reward | undefined {
  const own = findNumber(owner, skillId);
  if (own?.star === MAX_NUMBER_STAR) return undefined;
  // 20 pieces make it, then the stars cost 10, 20, 30, 40 and 50. `jerseyOf` refuses an id that
  // the catalogue lacks.
  return numberReward(jerseyOf({ skillId }).skillId, own ? PIECES_A_STAR * (own.star + 1) : PIECES_TO_MAKE);
}

/** Makes a number from its pieces, or gives it its next star. */
export function improveNumber(owner: Owner, skillId: number): void {
  // The price depends on the present star, so it is taken before the star rises.
  take(owner, [nextNumberCost(owner, skillId) ?? refuse('已达到最高星级')]);
  const own = findNumber(owner, skillId);
  if (own) own.star += 1;
  else numbers(owner).owned.push({ skillId, star: 0, pmId: 0 });
}

export function takeOffNumber(owner: Owner, card: Card): void {
  const own = numberOn(owner, card);
  if (own) own.pmId = 0;
}

/** Its former wearer loses it, and this one's former number goes back. */
export function wearNumber(owner: Owner, pmId: number, skillId: number): void {
  const card = cardOf(owner, pmId);
  const own = findNumber(owner, skillId) ?? refuse('尚未拥有该号码');
  // `canWearNumber` tests the level too; asking here first gives a low level its own message.
  demand(card.lv >= NUMBER_LEVEL, `球员达到${NUMBER_LEVEL}级才能穿上号码`);
  demand(canWearNumber(card, own), '该球员的位置不适合这个号码');
  // Must come before the link is set: for a card that already wears this very number, the other
  // order would take it off again.
  takeOffNumber(owner, card);
  own.pmId = pmId;
}

defineBonus('attrNumberSkill', (owner, card, attrs) => {
  const own = numberOn(owner, card);
  if (!own) return undefined;
  const { attr } = jerseyOf(own);
  // A share of the card's own attributes, so bonuses don't compound. At star 3 it is 11%: 200
  // points add 22.
  return { [attr]: (attrs[attr] * numberPercent(own.star)) / 100 };
});

// There is no `refusal`, so a wearer can be spent and the number just comes free. Being held also
// keeps the card from stacking with untouched copies.
defineCardTie({
  holds: (owner, card) => numberOn(owner, card) !== undefined,
  release: takeOffNumber,
  minLv: NUMBER_LEVEL,
  record: (owner, card) => ({ numberSkill: numberOn(owner, card)!.skillId }),
  member(owner, card) {
    const own = numberOn(owner, card)!;
    return {
      numberSkill: { skillId: own.skillId, number: jerseyOf(own).number, star: own.star, branch: own.legend?.branch },
    };
  },
});

defineHolding(DropTypes.Cloth, {
  count: (owner, { id }) => (findNumber(owner, id) ? 1 : 0),
  // Nobody has a number twice.
  settle: (owner, thing) => (findNumber(owner, thing.id) ? numberReward(thing.id, PIECES_TO_MAKE * thing.num) : thing),
  change(owner, { id }, by) {
    if (by < 0) throw new Error('Numbers cannot be spent.');
    // Doesn't look for an existing entry; it relies on `settle` having turned a number already
    // owned into pieces. Of three new ones, one is kept and two become 40 pieces.
    numbers(owner).owned.push({ skillId: id, star: 0, pmId: 0 });
    if (by > 1) give(owner, [numberReward(id, PIECES_TO_MAKE * (by - 1))]);
  },
});

/*
 * Spreads a table of suits into the single pieces that players wear. Each row becomes a suit, and
 * each suit gives three pieces, one per slot, which keep a reference to it. The ids of suits and
 * pieces come from their places in the table, so a new row belongs at its end: one put in between
 * would renumber all that follow.
 */
import type { AttrKey } from '../../../src/names/squad/attrs';

/** Three pieces of equipment that belong together. */
export interface Suit {
  suitId: number;
  name: string;
  quality: number;
  /** Positions that may wear it, joined by ",". */
  memberType: string;
  /** What its pieces raise, by slot. */
  attrs: readonly [AttrKey, AttrKey, AttrKey];
}

/** A piece of equipment; its picture is `texture/equip/<pic>`. */
export interface Equipment {
  id: number;
  name: string;
  pic: string;
  /** Its slot, 1 to 3. */
  type: number;
  quality: number;
  attr: AttrKey;
  suit: Suit;
  intro: string;
}

export const EQUIP_SLOTS: readonly number[] = [1, 2, 3];

const ALL = '0,1,2,3,4';
/**
 * `kindsOf` compares the whole string, so a suit has gloves instead of shoes only if it lists this
 * position and no other.
 */
const GOAL = '0';

const rows: [name: string, quality: number, memberType: string, ...attrs: Suit['attrs']][] = [
  ['新秀', 2, ALL, 'hp', 'def', 'att'],
  ['疾风', 3, '3,4', 'hp', 'att', 'kick'],
  ['坚盾', 3, '1,2', 'hp', 'def', 'intercept'],
  ['灵猫', 3, GOAL, 'hp', 'def', 'keep'],
  ['猎影', 4, '3,4', 'hp', 'att', 'kick'],
  ['烈阳', 5, '4', 'hp', 'att', 'kick'],
  ['磐石', 4, '1,2', 'hp', 'def', 'intercept'],
  ['天网', 4, GOAL, 'hp', 'def', 'keep'],
  ['星轨', 4, '2,3', 'hp', 'att', 'pass'],
  ['苍穹', 5, '4', 'hp', 'att', 'resist'],
  ['幻术', 5, '3', 'hp', 'att', 'pass'],
  ['铁壁', 5, '1,2', 'hp', 'def', 'intercept'],
  ['守护', 5, GOAL, 'hp', 'def', 'keep'],
  ['王者', 6, '3,4', 'att', 'pass', 'kick'],
  ['不朽', 6, '1,2', 'hp', 'def', 'intercept'],
  ['神域', 6, GOAL, 'hp', 'def', 'keep'],
];

export const suits: readonly Suit[] = rows.map(([name, quality, memberType, ...attrs], i) => ({
  suitId: i + 1,
  name,
  quality,
  memberType,
  attrs,
}));

/** Picture and name of what is worn in each slot. */
const kindsOf = ({ memberType }: Suit): [pic: string, name: string][] => [
  ['shirt', '战袍'],
  ['short', '球裤'],
  memberType === GOAL ? ['glove', '手套'] : ['shoe', '战靴'],
];

/**
 * The second suit's third piece has row 1 and column 2: id 3001 + 10 + 2 = 3013, slot 3, picture
 * `shoe_2`, attribute `kick`. Slot and attribute both follow the column, so the order in `kindsOf`
 * must match that of `attrs`.
 */
export const equipment: readonly Equipment[] = suits.flatMap((suit, row) =>
  kindsOf(suit).map(([pic, name], column) => ({
    id: 3001 + row * 10 + column,
    name: `${suit.name}${name}`,
    pic: `${pic}_${suit.suitId}`,
    type: column + 1,
    quality: suit.quality,
    attr: suit.attrs[column]!,
    suit,
    intro: `${suit.name}套装的一部分，集齐三件可以激活套装效果。`,
  })),
);

const byId = new Map(equipment.map(piece => [piece.id, piece]));

export const equipmentById = (id: number): Equipment | undefined => byId.get(id);

export { fitsPosition } from '../../../src/names/squad/equip';

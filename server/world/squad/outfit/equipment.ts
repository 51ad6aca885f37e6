import { EQUIP_SLOTS, equipment, fitsPosition, type Suit, suits } from '../../../../content/catalogue/squad/equipment';
import { jerseyNumbers } from '../../../../content/catalogue/squad/numberSkills';
import { DropTypes } from '../../../../src/names/DropTypes';
import { demand, refuse } from '../../../net/Refusal';
import { pick } from '../../chance';
import { defineSlice, type Owner } from '../../Owner';
import { count } from '../../progress/counters';
import { defineHolding, take } from '../../rewards';
import { type Card, playerOn } from '../cards/Card';
import { cardOf, defineCardTie } from '../roster';
import { battlePointOf, defineBonus, scaleAttrs, sumAttrs } from '../strength';
import { veteranStarters } from '../veteran';
import { jerseyOf, numberOn } from './numberSkills';
import { equipmentOf, newPiece, type Piece, pieceAttrs, pieceCaps, pieceLevelCost } from './Piece';

/** The level from which a card wears equipment. */
export const EQUIP_LEVEL = 10;
/** Pieces with the wearer's number that make it count. */
export const NUMBER_PIECES = 2;
/** Stars that the three pieces need together for each level of their suit. */
export const SUIT_STARS = [0, 3, 6, 9, 12];
/** What a whole suit adds to all attributes for each level, and the number's pieces do, in percent. */
export const SUIT_PERCENT = 2;
export const NUMBER_PERCENT = 3;

const numberAt = (index: number) => jerseyNumbers[index % jerseyNumbers.length].number;

function veteranPieces(): Piece[] {
  const worn = veteranStarters.flatMap(card => {
    const quality = card.id % 3 === 0 ? 4 : 5;
    const suit = suits.find(one => one.quality === quality && fitsPosition(one.memberType, playerOn(card).type));
    const star = quality === 5 ? card.id % 3 : 0;
    const pieces = equipment.filter(piece => piece.suit === suit);
    return pieces.map(({ id, type }) =>
      newPiece(id, { pmId: card.id, lv: 26 + card.id, star, numFlag: numberAt(card.id + (type >> 1)) }),
    );
  });
  const spare = equipment.filter((_, i) => i % 3 !== Math.floor(i / 3) % 3);
  return [...worn, ...spare.map(({ id }, i) => newPiece(id, { numFlag: numberAt(i) }))];
}

const store = defineSlice('equipment', ({ start }) => {
  const first = start === 'veteran' ? veteranPieces() : [];
  return { pieces: first.map((piece, index) => ({ ...piece, id: index + 1 })), lastId: first.length };
});

export const piecesOf = (owner: Owner): readonly Piece[] => store(owner).pieces;

/** Change it in place. Refuses an id that the player doesn't have. */
export const pieceOf = (owner: Owner, id: number): Piece =>
  piecesOf(owner).find(piece => piece.id === id) ?? refuse('找不到该装备');

export const wornBy = (owner: Owner, card: Card): Piece[] => piecesOf(owner).filter(({ pmId }) => pmId === card.id);

export const wornIn = (owner: Owner, card: Card, slot: number): Piece | undefined =>
  wornBy(owner, card).find(piece => equipmentOf(piece).type === slot);

export const scoreOf = (piece: Piece): number => battlePointOf(pieceAttrs(piece));

const suitsHim = (piece: Piece, card: Card) => fitsPosition(equipmentOf(piece).suit.memberType, playerOn(card).type);

/** The suit of which he wears all pieces, with its level. */
export function suitOn(owner: Owner, card: Card): { suit: Suit; lv: number } | undefined {
  const worn = wornBy(owner, card);
  const [suit, other] = new Set(worn.map(piece => equipmentOf(piece).suit));
  if (worn.length < EQUIP_SLOTS.length || other) return undefined;
  const stars = worn.reduce((sum, { star }) => sum + star, 0);
  return { suit, lv: SUIT_STARS.filter(needed => stars >= needed).length };
}

/** His pieces that bear the number which he wears. */
export function piecesWithHisNumber(owner: Owner, card: Card): Piece[] {
  const own = numberOn(owner, card);
  return own ? wornBy(owner, card).filter(({ numFlag }) => numFlag === jerseyOf(own).number) : [];
}

/** Its former wearer loses it, and what was in its slot goes back. */
export function wearPiece(owner: Owner, pmId: number, id: number): void {
  const card = cardOf(owner, pmId);
  const piece = pieceOf(owner, id);
  demand(card.lv >= EQUIP_LEVEL, `球员达到${EQUIP_LEVEL}级才能穿戴装备`);
  demand(suitsHim(piece, card), '该球员的位置不适合这件装备');
  const former = wornIn(owner, card, equipmentOf(piece).type);
  if (former) former.pmId = 0;
  piece.pmId = pmId;
}

export function takeOffPieces(owner: Owner, card: Card): void {
  for (const piece of wornBy(owner, card)) piece.pmId = 0;
}

/** The best piece that nobody wears, if it beats what he has in that slot. */
export function betterPiece(owner: Owner, card: Card, slot: number): Piece | undefined {
  if (card.lv < EQUIP_LEVEL) return undefined;
  const worn = wornIn(owner, card, slot);
  const free = piecesOf(owner).filter(one => !one.pmId && equipmentOf(one).type === slot && suitsHim(one, card));
  const [best] = free.sort((a, b) => scoreOf(b) - scoreOf(a));
  return best && (!worn || scoreOf(best) > scoreOf(worn)) ? best : undefined;
}

export function levelUpPiece(owner: Owner, id: number): void {
  const piece = pieceOf(owner, id);
  demand(piece.lv < pieceCaps(piece).currMaxLv, '已达到等级上限');
  take(owner, [pieceLevelCost(piece)]);
  piece.lv += 1;
  count(owner, 'equipmentLevelUp');
}

/** Refuses worn ones. Answers them. */
export const consumePieces = (owner: Owner, ids: readonly number[]): Piece[] =>
  ids.map(id => {
    const piece = pieceOf(owner, id);
    demand(!piece.pmId, '穿戴中的装备不能被消耗');
    store(owner).pieces = piecesOf(owner).filter(other => other !== piece);
    return piece;
  });

defineBonus('attrEquip', (owner, card, own) => {
  const worn = wornBy(owner, card);
  if (worn.length === 0) return undefined;
  const ofNumber = piecesWithHisNumber(owner, card).length >= NUMBER_PIECES ? NUMBER_PERCENT : 0;
  const percent = ofNumber + SUIT_PERCENT * (suitOn(owner, card)?.lv ?? 0);
  return sumAttrs([...worn.map(pieceAttrs), scaleAttrs(own, percent / 100)]);
});

defineCardTie({
  holds: (owner, card) => wornBy(owner, card).length > 0,
  release: takeOffPieces,
  minLv: EQUIP_LEVEL,
  member(owner, card) {
    const worn = suitOn(owner, card);
    return worn ? { suit: { suitId: worn.suit.suitId, lv: worn.lv } } : {};
  },
});

defineHolding(DropTypes.Equip, {
  count: (owner, { equipId }) => piecesOf(owner).filter(piece => piece.equipId === equipId).length,
  settle: ({ world }, thing) =>
    Number(thing.numFlag) >= 0 ? thing : { ...thing, numFlag: pick(world.random, jerseyNumbers).number },
  change(owner, { equipId, numFlag }, by) {
    if (by < 0) throw new Error('Equipment is spent by its ids, with consumePieces.');
    const data = store(owner);
    for (let n = 0; n < by; n++)
      data.pieces.push(newPiece(Number(equipId), { id: ++data.lastId, numFlag: Number(numFlag) }));
  },
});

/*
 * Builds the records in which clients see pieces of equipment, jersey numbers and a card's whole
 * outfit. Nothing here changes the club: worn state, suits, caps and prices are read from the
 * neighbouring modules and turned into texts, flags and costs. `outfitOf` goes through the slots
 * of a card and its number, and relies on `equipRecord` and `numberRecord`, which also serve
 * things that nobody wears or owns yet. Both of them describe the effect of matching numbers
 * through `numberEffect`.
 */
import { skillOfNumber, skillOfSuit } from '../../../../content/catalogue/skills';
import { attrNames } from '../../../../content/catalogue/squad/attributes';
import { EQUIP_SLOTS, type Suit } from '../../../../content/catalogue/squad/equipment';
import type { CardOutfit } from '../../../../src/model/records/squad/CardRecord';
import type { EquipRecord, EquipSlot, SuitEffect } from '../../../../src/model/records/squad/EquipRecord';
import type { NumberSkillRecord } from '../../../../src/model/records/squad/NumberSkillRecord';
import type { Owner } from '../../Owner';
import { showReward } from '../../rewards';
import { type Card, playerOn } from '../cards/Card';
import { cardRecord } from '../cards/cardRecords';
import { cardOf } from '../roster';
import {
  betterPiece,
  EQUIP_LEVEL,
  NUMBER_PERCENT,
  NUMBER_PIECES,
  piecesWithHisNumber,
  SUIT_PERCENT,
  SUIT_STARS,
  scoreOf,
  suitOn,
  wornIn,
} from './equipment';
import { legendOf, legendSummary } from './legends';
import {
  canWearNumber,
  findNumber,
  jerseyOf,
  NUMBER_LEVEL,
  nextNumberCost,
  numberOn,
  numberPercent,
  numbersOf,
} from './numberSkills';
import { equipmentOf, type Piece, pieceAttrs, pieceCaps, pieceLevelCost, pieceStarCost } from './Piece';

/**
 * Both 0 and a missing id mean nobody. They must not reach `cardOf`, which refuses an id that the
 * roster lacks.
 */
const wearerOf = (owner: Owner, pmId = 0) => (pmId ? cardOf(owner, pmId) : undefined);

/** `pieces` is how many with the number are worn. */
const numberEffect = (suitName: string, pieces: number): SuitEffect => ({
  suitName,
  suitNum: NUMBER_PIECES,
  state: pieces >= NUMBER_PIECES ? 1 : 0,
  suitIntro: `穿戴${NUMBER_PIECES}件与球衣同号的装备即可生效。`,
  skillInfo: { intro: `全属性提高${NUMBER_PERCENT}%。`, star: 0 },
});

/** `lv` is 0 while the suit is not whole. Clients read the steps between "到" and "时". */
function suitEffect({ suitId, name }: Suit, lv: number): SuitEffect {
  const skill = skillOfSuit(suitId);
  const played = skill ? `${skill.name}：${skill.intro}` : '';
  // With `lv` 0 the text still promises the first step, while `state` is 0 and `star` falls back
  // to 0 because `SUIT_STARS[-1]` is undefined. With `lv` 2 it shows twice `SUIT_PERCENT` and the
  // second entry of `SUIT_STARS`.
  return {
    suitName: name,
    suitNum: EQUIP_SLOTS.length,
    state: lv > 0 ? 1 : 0,
    suitIntro: `三件装备的总星级达到${SUIT_STARS.slice(1).join('/')}时，套装效果提升。`,
    skillInfo: { intro: `全属性提高${SUIT_PERCENT * Math.max(lv, 1)}%。${played}`, star: SUIT_STARS[lv - 1] ?? 0 },
  };
}

/** A piece for any list or dialog; `equipRecord(owner, newPiece(equipId))` is the catalogue's. */
export function equipRecord(owner: Owner, piece: Piece): EquipRecord {
  const { name, pic, type, quality, attr, suit, intro } = equipmentOf(piece);
  const wearer = wearerOf(owner, piece.pmId);
  // Empty for a piece that nobody wears, which leaves its number effect off.
  const numbered = wearer ? piecesWithHisNumber(owner, wearer) : [];
  const hasHisNumber = numbered.some(({ id }) => id === piece.id);
  // Ends at 0 in both cases: without a wearer, and with one whose suit isn't whole.
  const suitLv = (wearer && suitOn(owner, wearer)?.lv) ?? 0;
  const caps = pieceCaps(piece);
  // The shown price also carries what the owner has in `currNum`; the flags below compare that
  // with `num`.
  const cost = showReward(owner, pieceLevelCost(piece));
  const starCost = showReward(owner, pieceStarCost(piece));
  const ofSuit = suitEffect(suit, suitLv);
  // The cap is that of the present break level. A piece without a positive id can't be levelled,
  // so it gets no `upLvCost`, though `upNextLvCost` still tells the price.
  const isBelowCap = piece.id > 0 && piece.lv < caps.currMaxLv;
  // `canUpLv` and `canBreak` exclude each other: the first needs a level below the cap, the second
  // one exactly at it, with a break still left.
  return {
    ...piece,
    ...caps,
    memberName: wearer && playerOn(wearer).name,
    name,
    pic,
    type,
    quality,
    memberType: suit.memberType,
    score: scoreOf(piece),
    intro: `${attrNames[attr]}+${pieceAttrs(piece)[attr]}`,
    entryIntro: intro,
    numState: hasHisNumber ? 1 : 0,
    suitState: suitLv > 0 ? 1 : 0,
    // A piece of the catalogue has no number yet, and so no effect of it.
    suitInfo: piece.numFlag < 0 ? [ofSuit] : [numberEffect(suit.name, hasHisNumber ? numbered.length : 0), ofSuit],
    upLvCost: isBelowCap ? [cost] : undefined,
    upNextLvCost: [cost],
    upStarCost: [starCost],
    canUpLv: isBelowCap && cost.currNum >= cost.num,
    canUpStar: piece.star < caps.maxStar && starCost.currNum >= starCost.num,
    canBreak: piece.lv === caps.currMaxLv && piece.breakLv < caps.maxBreakLv,
    canReplace: wearer !== undefined && betterPiece(owner, wearer, type) !== undefined,
  };
}

/** A number of the catalogue, made or not. */
export function numberRecord(owner: Owner, skillId: number): NumberSkillRecord & { star: number } {
  const { name, pic, number, condition, attr } = jerseyOf({ skillId });
  const own = findNumber(owner, skillId);
  // A number not yet made is shown as one of star 0, so its text already promises 5%; `have` tells
  // the two apart.
  const star = own?.star ?? 0;
  const wearer = wearerOf(owner, own?.pmId);
  // The price of making it, of its next star, or nothing at the last star, which becomes an empty
  // list below.
  const cost = nextNumberCost(owner, skillId);
  return {
    skillId,
    skillName: name,
    pic,
    intro: `${skillOfNumber(number, legendOf(owner, skillId)?.branch)?.intro ?? ''}${attrNames[attr]}提高${numberPercent(star)}%。`,
    have: own !== undefined,
    state: wearer ? 1 : 0,
    equipMemberId: wearer?.id ?? 0,
    memberInfo: wearer && cardRecord(owner, wearer),
    currStar: star,
    star,
    condition,
    skillNextCost: cost ? [showReward(owner, cost)] : [],
    numFlag: number,
    suitInfo: numberEffect(name, wearer ? piecesWithHisNumber(owner, wearer).length : 0),
    ...legendSummary(owner, skillId),
  };
}

function slotRecord(owner: Owner, card: Card, type: number): EquipSlot {
  const piece = wornIn(owner, card, type);
  // An empty slot gives a hint as soon as the owner has something to put in.
  if (!piece) return { isEmpty: true, type, hasTips: betterPiece(owner, card, type) !== undefined };
  const record = equipRecord(owner, piece);
  // Only a better piece or an affordable level gives a hint; a possible star or break doesn't.
  return { ...record, hasTips: Boolean(record.canReplace || record.canUpLv) };
}

/** What a card wears, for its dialog. */
export function outfitOf(owner: Owner, card: Card): CardOutfit {
  const worn = numberOn(owner, card);
  // The flag for a wearable number is raised only if the card has none and a number without a
  // wearer suits it. Numbers that would have to be taken from another card don't count.
  return {
    equipLimitLv: EQUIP_LEVEL,
    equipInfo: EQUIP_SLOTS.map(type => slotRecord(owner, card, type)),
    limitNumberSkillLv: NUMBER_LEVEL,
    canWearNumberSkill: !worn && numbersOf(owner).some(own => !own.pmId && canWearNumber(card, own)),
    numSkillInfo: worn && numberRecord(owner, worn.skillId),
  };
}

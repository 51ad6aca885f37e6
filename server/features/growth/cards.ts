/*
 * Serves the requests about single cards: lists and details, where their attributes come from, and
 * levels, breaks, stars, resets and skins. An owned card goes by its own id, sent as
 * playerMemberId or pmId, while memberId names the player in the catalogue, which several cards
 * can share. Changes that strengthen a card run inside withRise, and the card is read again
 * afterwards for the reply. Resets and spent cards give back materials, always counted before the
 * reward is given. Cards with no account behind them get an estimated breakdown in place of a real
 * one.
 */
import { playerById } from '../../../content/catalogue/players';
import { skinReward } from '../../../content/catalogue/rewards';
import { makeAttrs } from '../../../content/catalogue/squad/attributes';
import { skinById } from '../../../content/catalogue/squad/skins';
import type { RosterEntry } from '../../../src/model/records/squad/CardRecord';
import type { OwnCardDetail } from '../../../src/model/records/squad/GrowthRecord';
import { FuncId } from '../../../src/names/FuncId';
import { ATTR_SOURCES, type AttrBreakdown, type AttrSource, type Attrs } from '../../../src/names/squad/attrs';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { defineCommand } from '../../world/commands';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { mainTaskId } from '../../world/mainTask';
import { give, showRewards } from '../../world/rewards';
import { type Card, levelCapOf, newCard, ownAttrs, playerOn } from '../../world/squad/cards/Card';
import { breakCard, levelInfo, levelUp, reachableLevel } from '../../world/squad/cards/cardLevels';
import { cardRecords, cardView, memberView, plainView } from '../../world/squad/cards/cardRecords';
import { withRise } from '../../world/squad/cards/cardRise';
import { skillLevelOf } from '../../world/squad/cards/cardSkills';
import { canPay, levelRefund, nextStep, refundOf, resetCard, starUp } from '../../world/squad/cards/cardStars';
import { markSeen, skinsOf, wearSkin } from '../../world/squad/cards/skins';
import { canEquipVideo, unlockVideo, VIDEO_LEVEL, videoOn } from '../../world/squad/cards/videos';
import { partnerOf } from '../../world/squad/greatMembers';
import { lineupOf } from '../../world/squad/lineups';
import { NUMBER_LEVEL } from '../../world/squad/outfit/numberSkills';
import { outfitOf } from '../../world/squad/outfit/outfitRecords';
import { cardOf, cardsOf } from '../../world/squad/roster';
import { attrsOf, breakdownOf, scaleAttrs } from '../../world/squad/strength';
import { teamOf } from '../../world/squad/teams';
import { keepingStores } from '../../world/structures/stores';
import { defineTip } from '../../world/tips';
import { lentCard } from '../club/rentals';

/**
 * A card without a next step cannot rise, whatever the owner holds.
 */
function canStarUp(account: Account, card: Card): boolean {
  const step = nextStep(card);
  return !!step && canPay(account, step.costs, card.memberId, card.id);
}

function detailOf(account: Account, card: Card): OwnCardDetail {
  // At the last step there is none, so the detail shows an empty cost and the card's present
  // quality as the next one.
  const step = nextStep(card);
  const partner = partnerOf(account, card);
  return {
    ...cardView(account, card),
    ...levelInfo(account, card),
    ...outfitOf(account, card),
    upStarCost: step?.costs ?? [],
    nextStarQuality: step?.quality ?? card.quality,
    canUpStar: canStarUp(account, card),
    avatarList: skinsOf(account, card),
    greatMemberInfo: partner && { pic: partner.pic },
    limitVideoSkillLv: VIDEO_LEVEL,
    videoSkill: videoOn(account, card),
    canEquipVideoSkill: canEquipVideo(account, card),
  };
}

/**
 * An unknown id is refused before memberId is read. The card serves for display and joins no
 * roster here, so callers may change it.
 */
const catalogueCard = (memberId: number): Card => newCard((playerById(memberId) ?? refuse('找不到该球员')).memberId);

/** How the bonuses of a bot's card divide among their sources. His equipment has the rest. */
const BOT_SHARES: Partial<Record<AttrSource, number>> = {
  attrSkill: 0.15,
  attrFormation: 0.1,
  attrCoach: 0.2,
  attrFifa: 0.1,
  attrCollection: 0.05,
};

/** For cards of which no more is known than what they are worth alone and in all. */
function plainBreakdown(own: Attrs, all = own): AttrBreakdown {
  // The smaller of the two, so that no bonus falls below zero: own 120 with 100 in all gives 100
  // and a bonus of 0.
  const attrSmall = makeAttrs(key => Math.min(own[key], all[key]));
  const bonus = makeAttrs(key => all[key] - attrSmall[key]);
  const parts = ATTR_SOURCES.map(source => [source, scaleAttrs(bonus, BOT_SHARES[source] ?? 0)] as const);
  // Equipment gets what is left and has no share of its own, so the parts add up to the whole even
  // if scaling rounds. Own 100 and 200 in all leave a bonus of 100: 15 for skill, 10 formation, 20
  // coach, 10 fifa, 5 collection, and 40 for equipment.
  const attrEquip = makeAttrs(key => parts.reduce((left, [, part]) => left - part[key], bonus[key]));
  // The named parts follow the spread so that they replace any entry of the same name from the
  // sources.
  return { ...(Object.fromEntries(parts) as AttrBreakdown), attrSmall, attrEquip, attrAll: all };
}

/** The last main task whose lesson has the best player of a position trained. */
const LAST_LESSON = 4014;

/** The strongest starter first. Of equally good players the lessons take the last one, so until they are over he comes last. */
function rosterOf(account: Account): RosterEntry[] {
  const cards = cardRecords(account);
  // While the task LAST_LESSON itself is still the current one, the order stays reversed.
  return mainTaskId(account) > LAST_LESSON ? cards : cards.reverse();
}

register('member@getList', ({ account }) => ({ memberList: rosterOf(account), limitNumberSkillLv: NUMBER_LEVEL }));

register('member@getMemberInfo', ({ account, args }) => detailOf(account, cardOf(account, args.int('playerMemberId'))));

register('member@getNpcMemberInfo', ({ args }) => {
  const card = catalogueCard(args.int('memberId'));
  // Without the argument the card keeps the quality that newCard gave it.
  if (args.has('quality')) card.quality = args.int('quality', { min: 1, max: 6 });
  return plainView(card);
});

register('member@getMemberAttr', ({ account, args }) => {
  // Negative ids belong to lent cards, so the lower bound has to be opened wide for them.
  const id = args.int('playerMemberId', { min: Number.MIN_SAFE_INTEGER });
  if (id >= 0) return breakdownOf(account, cardOf(account, id));
  const { lender, card, attrs } = lentCard(account, id);
  // Bonuses depend on the account that owns the card, so a lent card is broken down for its
  // lender. Without one, only its own attributes and its total are known, and the split is
  // estimated.
  return lender ? breakdownOf(lender, card) : plainBreakdown(ownAttrs(card), attrs);
});

// With no total given, it equals the card's own attributes, and every bonus comes out as zero.
register('member@getNpcMemberAttr', ({ args }) => plainBreakdown(ownAttrs(catalogueCard(args.int('memberId')))));

register('member@getOtherMemberAttr', ({ world, args }) => {
  const [playerId, id] = [args.text('friendId'), args.int('playerMemberId')];
  // Looked up in the team first, so only cards that play in it can be shown, for accounts and bots
  // alike.
  const member = teamOf(world, playerId).members.find(one => one.playerMemberId === id) ?? refuse('找不到该球员');
  const other = world.account(playerId);
  return other ? breakdownOf(other, cardOf(other, id)) : plainBreakdown(memberView(member).attrs, member.attrs);
});

register('member@upMemberLv', ({ account, args }) => {
  const id = args.int('playerMemberId');
  withRise(account, id, () => levelUp(account, id, args.int('lv')));
  return {};
});

register('member@memberBreak', ({ account, args }) => {
  const id = args.int('playerMemberId');
  withRise(account, id, () => breakCard(account, id));
  // Read after the break, so the reply carries the new level cap and skill level.
  return { maxLv: levelCapOf(cardOf(account, id)), skillLv: skillLevelOf(cardOf(account, id)) };
});

register('member@upMemberStar', ({ account, args }) => {
  const id = args.int('playerMemberId');
  // A copy, so that the quality before the rise is still there to report if starUp changes the
  // card in place.
  const before = { ...cardOf(account, id) };
  // Has to be worked out before starUp, as the reply compares it with the attributes afterwards.
  const attrsBefore = attrsOf(account, before);
  // starUp returns what was consumed, and the levels put into those cards are paid back with the
  // reply.
  const spent = withRise(account, id, () => starUp(account, id, args.text('consumerIds')));
  const card = cardOf(account, id);
  // Quality decides, and stars only between equals: next to a card of quality 4 with 2 stars, one
  // of quality 5 with none is as far, one of quality 4 with 1 star is not. The handbook entry is
  // new only if no other card of the same player has come as far.
  const isAsFar = (other: Card) =>
    other.quality > card.quality || (other.quality === card.quality && other.star >= card.star);
  return {
    attrsBefore,
    attrsAfter: attrsOf(account, card),
    beforeQuality: before.quality,
    afterQuality: card.quality,
    sp: playerOn(card).sp,
    newHandbook: !cardsOf(account).some(other => other.id !== id && other.memberId === card.memberId && isAsFar(other)),
    videoSkill: isFunctionOpen(account, FuncId.SkillVideo) ? unlockVideo(account, card) : undefined,
    reward: give(account, levelRefund(spent)),
  };
});

register('member@previewResetMember', ({ account, args }) => ({
  reward: showRewards(account, refundOf(account, cardOf(account, args.int('playerMemberId')))),
}));

register('member@resetMember', ({ account, args }) => {
  demandOpen(account, FuncId.ReBuild);
  const card = cardOf(account, args.int('playerMemberId'));
  // Counted while the card still has its levels and stars; after resetCard there would be nothing
  // left to count from. An empty refund means the card was never grown, and is refused.
  const refund = refundOf(account, card);
  demand(refund.length > 0, '该球员无需重置');
  keepingStores(account, () => resetCard(account, card.id));
  return { reward: give(account, refund) };
});

register('member@saveAvatar', ({ account, args }) => {
  const id = args.int('pmId');
  // Two ids are in play: pmId is the card, and id is the skin it puts on.
  withRise(account, id, () => wearSkin(account, id, args.int('id')));
  return {};
});

register('member@markMemberAvatar', ({ account, args }) => {
  markSeen(account, args.int('id'));
  return {};
});

// Starters who can gain a level or a star, by their ids in the catalogue.
defineTip('groupMember', account => {
  const starters = lineupOf(account).ids.map(id => cardOf(account, id));
  // Either kind of growth is enough: a reachable level above the present one, or a next star that
  // can be paid for.
  const growing = starters.filter(card => reachableLevel(account, card) > card.lv || canStarUp(account, card));
  // Each starter becomes an object of its own with a single key, so memberId 1001 gives { 1001: 1
  // }.
  return { groupMemberList: growing.map(({ memberId }) => ({ [memberId]: 1 })) };
});

defineCommand('skin', (account, _world, param) => {
  // The catalogue is asked first, so a number with no skin behind it ends with a hint and not with
  // a reward for nothing.
  demand(skinById(Number(param)), '请输入皮肤编号，如 9001');
  return give(account, [skinReward(Number(param))]);
});

/*
 * Lets club members lend players to one another for the day. Requests go through boardOf, which
 * checks the function and the club and brings the lenders' attrs up to date; a rentId then picks
 * the listing. Renting adds an image of the card to the renter's roster and pays the lender
 * through lend, which visits also use when a bot takes a listing that has stayed free for five
 * minutes. On a new day the borrowed images go back.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import { FuncId } from '../../../src/names/FuncId';
import { LEAST_RENT_QUALITY } from '../../../src/names/society/club';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { onEveryVisit, onNewDay } from '../../world/accounts/visits';
import { findBot } from '../../world/bots/bots';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { count } from '../../world/progress/counters';
import { type Limit, left, use, used } from '../../world/progress/limits';
import { showReward } from '../../world/rewards';
import { clubOf } from '../../world/society/clubs';
import { sendMail } from '../../world/society/mail';
import { plainView } from '../../world/squad/cards/cardRecords';
import { partnerOf } from '../../world/squad/greatMembers';
import { isStarter, returnImages } from '../../world/squad/lineups';
import { outfitOf } from '../../world/squad/outfit/outfitRecords';
import { addImage, playableCards, singleCard } from '../../world/squad/roster';
import { attrsOf, battlePointOf } from '../../world/squad/strength';
import { defineTip } from '../../world/tips';
import type { World } from '../../world/World';
import { nameOf, ownClub } from './membership';
import { type Listing, lineOf, listingsOf, newListing, PLACES } from './rentBoard';

const MOST_LISTED = 3;
const REWARD = itemReward('icon_union', 100);
/** Milliseconds after which a bot of the club rents a player's listing. */
const BOT_RENTS_AFTER = 5 * 60_000;

const rentals: Limit = { key: 'rent', period: 'day', max: 1, refusal: '每天只能租借一名球员' };
const rewards: Limit = { key: 'rentReward', period: 'day', max: 3 };

/** The players on it are as strong as their managers have made the rest of their teams by now. */
function boardOf(account: Account): Listing[] {
  const { world } = account;
  demandOpen(account, FuncId.UnionRent);
  const board = listingsOf(world, ownClub(account));
  // Only lenders with an account are refreshed; a bot's listing keeps the attrs it was put up
  // with.
  for (const listing of board) {
    const lender = world.account(listing.playerId);
    if (lender) listing.attrs = attrsOf(lender, listing.card);
  }
  return board;
}

const listingOf = (board: Listing[], rentId: number): Listing =>
  board.find(listing => listing.rentId === rentId) ?? refuse('该球员已下架');

/** A full line makes room for a better player, at the cost of its weakest one that is free. */
function canReplace({ playerId }: Account, board: Listing[], listing: Listing): boolean {
  const line = board.filter(other => lineOf(other) === lineOf(listing));
  // The filter gives a new array, so sorting leaves the board's order alone. With no free listing
  // weakest is undefined, and nothing can be replaced.
  const [weakest] = line
    .filter(({ renter }) => !renter)
    .sort((a, b) => battlePointOf(a.attrs) - battlePointOf(b.attrs));
  return line.length >= PLACES[lineOf(listing)] && listing === weakest && listing.playerId !== playerId;
}

register('clubRent@getInfo', ({ account, world }) => {
  const board = boardOf(account);
  const playing = playableCards(account).filter(({ id, isImage }) => isImage && isStarter(account, id));
  // rentUseTimes holds three numbers: rentals used today, borrowed cards among the starters, and
  // own listings now rented. The maximum of rewards is worked out as left plus used, so it follows
  // the limit: 2 left and 1 used give 3.
  return {
    list: board.map(listing => ({
      ...plainView(listing.card, listing.attrs),
      rentId: listing.rentId,
      playerId: listing.playerId,
      playerName: nameOf(world, listing.playerId),
      state: Number(listing.renter !== ''),
      rentPlayerId: listing.renter,
      canReplace: canReplace(account, board, listing),
    })),
    limitInfo: PLACES,
    maxRentNum: MOST_LISTED,
    rentUseTimes: [
      used(account, rentals),
      playing.length,
      board.filter(one => one.playerId === account.playerId && one.renter).length,
    ],
    rentReward: [showReward(account, REWARD)],
    rentRewardNum: left(account, rewards),
    rentRewardMaxNum: left(account, rewards) + used(account, rewards),
  };
});

/** A lent card by the id that its record has: a negative one, which no card of a player's own has. */
export function lentCard(account: Account, id: number): Listing & { lender?: Account } {
  // The sign is turned back to find the listing: card id -7 is rentId 7.
  const listing = listingOf(boardOf(account), -id);
  return { ...listing, lender: account.world.account(listing.playerId) };
}

register('clubRent@getMemberInfo', ({ account, args }) => {
  const playerMemberId = -args.int('id');
  const { card, attrs, lender } = lentCard(account, playerMemberId);
  const view = { ...plainView(card, attrs), playerMemberId };
  if (!lender) return view;
  const partner = partnerOf(lender, card);
  return {
    ...view,
    ...outfitOf(lender, card),
    greatMember: partner?.id ?? 0,
    greatMemberInfo: partner && { pic: partner.pic },
  };
});

register('clubRent@putOnMember', ({ account, world, args }) => {
  const board = boardOf(account);
  const card = singleCard(account, args.int('id'));
  const listing = newListing(world, account.playerId, card, attrsOf(account, card));
  const old = args.int('targetId') > 0 ? listingOf(board, args.int('targetId')) : undefined;
  // The counts below are taken as if the replaced listing had gone, so in a full line of 4 the
  // other 3 leave room for the new one.
  const others = board.filter(other => other !== old);
  const line = others.filter(other => lineOf(other) === lineOf(listing));
  demand(card.quality >= LEAST_RENT_QUALITY, '该球员的品质不足以外租');
  demand(!old || lineOf(old) === lineOf(listing), '只能替换同一位置的球员');
  // One's own listing may be replaced whatever its standing in the line; another member's must be
  // the weakest free one of a full line.
  demand(!old || old.playerId === account.playerId || canReplace(account, board, old), '无法替换该球员');
  demand(!old || battlePointOf(listing.attrs) >= battlePointOf(old.attrs), '战力低于被替换的球员');
  demand(line.length < PLACES[lineOf(listing)], '该位置已满');
  demand(
    line.every(other => other.card.memberId !== card.memberId),
    '该位置已有同名球员',
  );
  demand(others.filter(({ playerId }) => playerId === account.playerId).length < MOST_LISTED, '上架数量已达上限');
  // The new listing takes the index of the old one. All checks stand above this write, so a
  // refusal leaves the listings on the board as they were.
  if (old) board[board.indexOf(old)] = listing;
  else board.push(listing);
  return {};
});

register('clubRent@putOffMember', ({ account, args }) => {
  const board = boardOf(account);
  const listing = listingOf(board, args.int('id'));
  demand(listing.playerId === account.playerId, '只能下架自己的球员');
  board.splice(board.indexOf(listing), 1);
  return {};
});

/**
 * Marks the listing as rented and pays its lender by mail. The rental stands even when the lender
 * is a bot or has had all his rewards for the day; only the pay is left out then.
 */
function lend(world: World, listing: Listing, renter: string): void {
  listing.renter = renter;
  const lender = world.account(listing.playerId);
  if (!lender || !left(lender, rewards)) return;
  use(lender, rewards);
  sendMail(lender, { title: '球员外租奖励', content: '俱乐部成员租借了你的球员，这是你的报酬。', items: [REWARD] });
}

register('clubRent@rentMember', ({ account, world, args }) => {
  const listing = listingOf(boardOf(account), args.int('id'));
  // These checks come before the limit is charged, so a request refused here does not cost the
  // day's rental.
  demand(listing.playerId !== account.playerId, '不能租借自己的球员');
  demand(!listing.renter, '该球员已被租走');
  use(account, rentals);
  count(account, 'playerRented');
  addImage(account, listing.card);
  lend(world, listing, account.playerId);
  return {};
});

onNewDay(account => {
  // A borrowed card is held until the day changes, which is also when the board frees its
  // listings.
  if (playableCards(account).some(({ isImage }) => isImage)) returnImages(account);
});

/**
 * Answers undefined where boardOf would refuse, since visits and tips also run for players without
 * a club or without the function.
 */
const rentsIn = (account: Account) =>
  isFunctionOpen(account, FuncId.UnionRent) ? clubOf(account.world, account.playerId) : undefined;

onEveryVisit((account, world) => {
  const club = rentsIn(account);
  if (!club) return;
  const board = listingsOf(world, club);
  for (const listing of board) {
    // A listing put up at 12:00 can go to a bot from 12:05 on, at the next visit of its owner.
    if (listing.playerId !== account.playerId || listing.renter || listing.since + BOT_RENTS_AFTER > world.clock.now())
      continue;
    // A bot rents one listing of the board at a time. As lend sets the renter at once, the next
    // turn of the loop passes over this bot.
    const bot = club.members.find(
      ({ playerId }) => findBot(playerId) && board.every(({ renter }) => renter !== playerId),
    );
    if (bot) lend(world, listing, bot.playerId);
  }
});

defineTip('clubRent', (account, world) => {
  const club = left(account, rentals) > 0 ? rentsIn(account) : undefined;
  const isOffered = ({ playerId, renter }: Listing) => playerId !== account.playerId && !renter;
  return { hasRentTips: !!club && listingsOf(world, club).some(isOffered) };
});

/*
 * Drives a manager through sales and through investments that can be undone, to show the best
 * offers and to find gains that should not be there. `askBestPrices` works by asking alone: each
 * reply that succeeds goes to the manager's `onDone` callback. `tryRoundTrips` prepares each trip,
 * compares the account's possessions before and after, and reports any surplus. The trips run in
 * turn on the same club, so each finds what the earlier ones have left.
 */
import type { Account } from '../../../server/world/Account';
import { cardsOf } from '../../../server/world/squad/roster';
import { BEST_SOLD_QUALITY } from '../../../src/names/shop';
import { FORGED_QUALITY } from '../../../src/names/squad/equip';
import { piecesOf } from '../habits/equipment';
import { raiseStar, rosterOf, startersIn } from '../habits/squad';
import type { Manager } from '../Manager';
import { type Holdings, holdingsOf } from './Ledger';

const WAIT_FOR_OFFER = 10 * 60;
const MOST_REFUSALS = 40;

/** Has him look at the odds, and list a player of each quality that is bought until the highest offer comes. */
export function askBestPrices(manager: Manager): void {
  manager.ask('cardShop@getProb');
  const listing = () => manager.ask('sell@getInfo').sellInfo.at(0);
  // With nothing listed the id is 0, and `attempt` lets the refusal pass.
  const takeBack = () =>
    manager.attempt('sell@cancelSell', { playerMemberId: listing()?.memberInfo.playerMemberId ?? 0 });
  takeBack();
  const plain = rosterOf(manager).filter(({ star, quality }) => star === 0 && quality <= BEST_SOLD_QUALITY);
  // The map keeps the last card of each quality, so each quality is listed once.
  for (const { playerMemberId } of new Map(plain.map(card => [card.quality, card])).values()) {
    manager.ask('sell@sell', { playerMemberId });
    // At most 40 waits of ten minutes, 400 minutes in all, for one card. After that it is taken
    // back even if the highest offer has not come.
    for (let refusals = 0; refusals < MOST_REFUSALS; refusals++) {
      manager.wait(WAIT_FOR_OFFER);
      const { isHighestPrice, playerSellId } = listing()!;
      if (isHighestPrice) break;
      manager.ask('sell@refuseTransaction', { playerSellId });
    }
    takeBack();
  }
}

/** Something is put in, and taken out again. What it would have brought without that is `due`. */
interface RoundTrip {
  putIn(): void;
  takeOut(): void;
  due?: { pic: string; num: number }[];
}

/** Each makes ready what it needs. They take his club apart. */
const ROUND_TRIPS: Record<string, (manager: Manager) => RoundTrip> = {
  'levels and breaks of a card, passed on to another and reset'(manager) {
    // Both cards are reset first, so that levels they already had are not counted as a gain when
    // the trip ends with a reset.
    const [fromId, toId] = startersIn(rosterOf(manager)).map(card => card.playerMemberId);
    const reset = (playerMemberId: number) => manager.ask('member@resetMember', { playerMemberId });
    for (const id of [fromId, toId]) reset(id);
    const grow = (playerMemberId = fromId) => {
      const lv = manager.ask('member@getMemberInfo', { playerMemberId }).targetUpLv;
      return (
        manager.attempt('member@upMemberLv', { playerMemberId, lv }) &&
        manager.attempt('member@memberBreak', { playerMemberId })
      );
    };
    return {
      putIn() {
        // Goes on until a level or a break is refused, for instance for want of material.
        while (grow());
        manager.ask('member@exchangeMember', { fromId, toId });
      },
      takeOut: () => reset(toId),
    };
  },
  'a star of a card, reset'(manager) {
    const { playerMemberId } = rosterOf(manager).find(({ star }) => star > 0)!;
    const takeOut = () => manager.ask('member@resetMember', { playerMemberId });
    takeOut();
    // Read again, because the reset has changed the cards.
    const roster = rosterOf(manager);
    return {
      putIn: () => raiseStar(manager, roster, roster.find(card => card.playerMemberId === playerMemberId)!),
      takeOut,
    };
  },
  'levels, a star and a break with the least material on a piece, taken apart'(manager) {
    const [{ id }, ...others] = piecesOf(manager)
      .filter(({ quality }) => quality === FORGED_QUALITY)
      .sort((a, b) => a.breakLv + a.star - b.breakLv - b.star);
    // The least developed piece is kept for the trip, and the others are taken apart to supply
    // material.
    manager.ask('equip@decompose', { ids: others.map(other => other.id).join() });
    return {
      due: manager.ask('equip@previewDecompose', { ids: id }).reward,
      putIn() {
        // `ask` throws on a refusal, so the loop ends either with a successful break or with an
        // error.
        while (!manager.ask('equip@break', { id, consumeIds: -1 }).breakFlag);
        manager.ask('equip@upStar', { id });
        manager.repeat('equip@upLv', { id });
      },
      takeOut: () => manager.ask('equip@decompose', { ids: id }),
    };
  },
  'levels of a coach, reset'(manager) {
    const { id, lv } = manager.ask('coach@getList').coachList.find(coach => coach.lv > 1)!;
    const takeOut = () => manager.ask('coach@reset', { id });
    takeOut();
    return { putIn: () => manager.ask('coach@upLv', { id, lv }), takeOut };
  },
  'talents, reset'(manager) {
    const takeOut = () => manager.ask('coachHb@resetTalent');
    takeOut();
    return { putIn: () => manager.ask('coachHb@upTalent', { param: '1,2;2,1' }), takeOut };
  },
};

/** Worth the same, and changed one for one when levels pass to a card of another position. */
const BY_POSITION = ['item_glove', 'item_bandage', 'item_board', 'item_boots'];

/** Cards count too; energy, which comes by itself, does not. */
function possessionsOf(account: Account): Holdings {
  // `holdingsOf` builds a new map on each call, so it can be changed here without touching the
  // account.
  const held = holdingsOf(account);
  held.delete('icon_energy');
  // Added up under one name, so 5 `item_glove` that come back as 5 `item_boots` are no gain.
  held.set(
    'break material',
    BY_POSITION.reduce((sum, pic) => sum + (held.get(pic) ?? 0), 0),
  );
  for (const pic of BY_POSITION) held.delete(pic);
  for (const { quality, copies } of cardsOf(account)) {
    const key = `player of quality ${quality}`;
    held.set(key, (held.get(key) ?? 0) + copies);
  }
  return held;
}

/** What `now` has more of than `before`. */
const surplus = (now: Holdings, before: Holdings): string[] =>
  [...now].flatMap(([what, num]) => (num > (before.get(what) ?? 0) ? `${num - (before.get(what) ?? 0)} ${what}` : []));

/** Has him make all round trips. Answers what is wrong with them. */
export function tryRoundTrips(manager: Manager, account: Account): string[] {
  return Object.entries(ROUND_TRIPS).flatMap(([name, prepare]) => {
    const { putIn, takeOut, due = [] } = prepare(manager);
    // Taken after `prepare`, whose resets and dismantling change the possessions too.
    const before = possessionsOf(account);
    putIn();
    // The arguments are swapped here to find what has been used up. If nothing has, the trip would
    // prove nothing, and that is reported as well.
    if (surplus(before, possessionsOf(account)).length === 0) return `${name}: nothing could be put in`;
    takeOut();
    // Added only now, since it is owed for the taking out and would pass for something used up in
    // the check above.
    for (const { pic, num } of due) before.set(pic, (before.get(pic) ?? 0) + num);
    // Losses go unreported: 100 that become 105 give a gain of 5, and 100 that become 90 give
    // nothing.
    return surplus(possessionsOf(account), before).map(gain => `${name}: ${gain} gained`);
  });
}

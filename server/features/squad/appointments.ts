/*
 * Puts an account's players, and its friends, to work in posts at its structures, where stamina
 * sets how large a bonus a player brings. Requests check their conditions first, then change the
 * `staff` slice inside `keepingStores`, and the list replies are built anew from that slice. Own
 * cards sit in `seated`, friends in `friends`; each entry names its post by type. The visit hooks
 * seat the first shop assistants and announce bonus levels that rose since the last visit.
 * `acceptInvite` differs from the rest in writing to another account, the inviter's.
 */
import { invitePosts, type PlayerPost, posts, YIELDS } from '../../../content/catalogue/squad/posts';
import { structureNames } from '../../../content/catalogue/structures';
import type { AppointRise, PostRecord } from '../../../src/squad/appoint/records';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { onEveryVisit, onFirstVisit } from '../../world/accounts/visits';
import type { Owner } from '../../world/Owner';
import { playerOf } from '../../world/player';
import { type Card, playerOn } from '../../world/squad/cards/Card';
import { cardOf, cardsOf, singleCard } from '../../world/squad/roster';
import { structureLevel } from '../../world/structures/levels';
import {
  bonusLevelOf,
  cardsIn,
  dismiss,
  openSeats,
  PERCENT_A_FRIEND,
  PERCENT_A_LEVEL,
  percentOf,
  SEAT_LEVELS,
  STAMINA_STEPS,
  seatOf,
  staff,
  staminaOf,
} from '../../world/structures/posts';
import { keepingStores } from '../../world/structures/stores';
import { defineTip } from '../../world/tips';

const SEATS = 3;
const SHOP_ASSISTANT = 3;

/**
 * An unknown type ends in a refusal, so callers can use the result without checking it.
 */
const postOf = (type: number): PlayerPost => posts.find(post => post.type === type) ?? refuse('没有这个岗位');
/**
 * Pads the list to three entries with empty objects and drops whatever is beyond the third, so one
 * holder gives `[holder, {}, {}]`.
 */
const inSeats = <T>(holders: T[]) => Array.from({ length: SEATS }, (_, seat) => holders[seat] ?? {});
const hasRoom = (owner: Owner, post: PlayerPost) => cardsIn(owner, post).length < openSeats(owner, post);

/** Two cards of one player don't share a post. */
const isNewTo = (owner: Owner, post: PlayerPost, card: Card) =>
  cardsIn(owner, post).every(({ memberId }) => memberId !== card.memberId);

/**
 * Each effect is a percentage, while `allEffect` is their sum as a fraction: holders with 5 and 7
 * give 0.12. A post without holders gives 0 and three empty seats.
 */
function recordOf(owner: Owner, post: PlayerPost): PostRecord {
  const { type, name, pic, raises, structure, teamLevel } = post;
  const seated = cardsIn(owner, post).map(card => ({
    name: playerOn(card).name,
    pic: playerOn(card).pic,
    quality: card.quality,
    effect: percentOf(card),
    effectLv: bonusLevelOf(card),
    attributeValue: staminaOf(card),
  }));
  return {
    type,
    name,
    pic,
    intro: `提高${YIELDS[raises]}。任职球员的基础体力越高，加成越多。`,
    unlock: [teamLevel, ...SEAT_LEVELS].join(','),
    structureLv: structureLevel(owner, structure),
    structureName: structureNames[structure],
    allEffect: seated.reduce((sum, { effect }) => sum + effect, 0) / 100,
    indexInfo: inSeats(seated),
  };
}

/**
 * Checks neither room nor duplicates; callers do that. `toldLv` starts at the bonus level of the
 * moment, so the next visit announces only what the player has gained since he was seated.
 */
function seat(owner: Owner, post: PlayerPost, cardId: number): void {
  const card = singleCard(owner, cardId);
  staff(owner).seated.push({ cardId, post: post.type, toldLv: bonusLevelOf(card) });
}

register('structure@getAppointInfo', ({ account }) => ({
  playerLv: playerOf(account).playerLv,
  appointInfo: posts.map(post => recordOf(account, post)),
}));

register('structure@appoint', ({ account, args }) => {
  const post = postOf(args.int('type'));
  const card = cardOf(account, args.int('playerMemberId'));
  // Both demands look at the seats as they are before anything moves. A player who already sits in
  // this very post is therefore refused too, by one message or the other, and not reseated.
  demand(hasRoom(account, post), '该岗位没有空位');
  demand(isNewTo(account, post, card), '该球员已在这个岗位任职');
  keepingStores(account, () => {
    // Leaves his former post first, so that a player who moves never holds two seats.
    dismiss(account, card);
    seat(account, post, card.id);
  });
  return {};
});

register('structure@removeAppoint', ({ account, args }) => {
  const card = cardOf(account, args.int('playerMemberId'));
  // A player without a seat has no post to compare, so he is refused like one who sits elsewhere.
  demand(seatOf(account, card)?.post === args.int('type'), '该球员不在这个岗位');
  keepingStores(account, () => dismiss(account, card));
  return {};
});

// Fills the empty seats, and leaves those who sit where they are.
register('structure@autoAppoint', ({ account }) => {
  // Kept to tell at the end whether anybody was seated at all.
  const before = staff(account).seated.length;
  // Sorts a copy, strongest first, because sorting in place would reorder the list that `cardsOf`
  // returned.
  const byStamina = [...cardsOf(account)].sort((a, b) => staminaOf(b) - staminaOf(a));
  keepingStores(account, () => {
    // Posts are served in catalogue order, so an earlier post gets the stronger idle players. Room
    // and seat are asked again for each card, since every `seat` call changes both answers: a card
    // placed in one post is passed over by the next.
    for (const post of posts)
      for (const card of byStamina) {
        if (!hasRoom(account, post)) break;
        if (!seatOf(account, card) && isNewTo(account, post, card)) seat(account, post, card.id);
      }
  });
  // Can stand after the work, because an unchanged count means that the loop has seated nobody and
  // there is nothing to undo.
  demand(staff(account).seated.length > before, '没有空位或空闲的球员');
  return {};
});

register('structure@autoRemoveAppoint', ({ account }) => {
  demand(staff(account).seated.length > 0, '还没有球员任职');
  keepingStores(account, () => {
    staff(account).seated = [];
  });
  return {};
});

// The first stamina step is worth one `PERCENT_A_LEVEL`, the second two, and so on up the list.
register('structure@getAppointEffect', () => ({
  attribute: 'hp',
  effectInfo: STAMINA_STEPS.map((attributeValue, index) => ({ attributeValue, effect: (index + 1) * PERCENT_A_LEVEL })),
}));

// The veteran's fan shop has two of his starters behind its counter.
onFirstVisit('posts', account => {
  // Takes the second and third cards of the roster. They are seated directly, without the checks
  // for room and duplicates that the requests make.
  if (account.start === 'veteran')
    for (const card of cardsOf(account).slice(1, 3)) seat(account, postOf(SHOP_ASSISTANT), card.id);
});

onEveryVisit((account, world) => {
  for (const seated of staff(account).seated) {
    const card = cardOf(account, seated.cardId);
    const lv = bonusLevelOf(card);
    const hasRisen = lv > seated.toldLv;
    // Stored even when the level has fallen, so that a later climb counts as a rise again. Told 4,
    // then found at 2, the record becomes 2, and reaching 3 is announced.
    seated.toldLv = lv;
    if (!hasRisen) continue;
    const { name, pic, raises } = postOf(seated.post);
    const upgradeIntro = `${name}${playerOn(card).name}让${YIELDS[raises]}提高${percentOf(card)}%`;
    world.push(account, 'push@tips', { tips: { appointLv: { lv, pic, upgradeIntro } satisfies AppointRise } });
  }
});

defineTip('appoint', account => {
  const { seated, hasNewFriend } = staff(account);
  // A card holds one seat at most, so fewer seats taken than cards owned means that somebody is
  // idle.
  const hasIdle = seated.length < cardsOf(account).length;
  return { hasTips: hasIdle && posts.some(post => hasRoom(account, post)), hasInviteTips: hasNewFriend };
});

register('structure@getInviteAppointInfo', ({ account }) => {
  // Looking at the friends' posts is what puts out the `hasInviteTips` mark of the `appoint` tip.
  staff(account).hasNewFriend = false;
  const appointInfo = invitePosts.map(({ type, name, pic }) => {
    const friends = staff(account).friends.filter(({ post }) => post === type);
    const seated = friends.map(friend => ({ name: friend.name, effect: PERCENT_A_FRIEND, extInfo: friend.picture }));
    return { type, name, pic, allEffect: (friends.length * PERCENT_A_FRIEND) / 100, indexInfo: inSeats(seated) };
  });
  return { appointInfo };
});

register('structure@acceptInvite', ({ account, args, world }) => {
  const inviter = world.account(args.text('invitePlayerId'));
  const post = args.int('type');
  const address = args.text('extInfo', { max: 500 });
  demand(inviter && inviter !== account && invitePosts.some(({ type }) => type === post), '该邀请已失效');
  const { friends } = staff(inviter);
  // One friend holds one seat with the same inviter, whichever post it is in; the next check
  // limits each post to three friends.
  demand(!friends.some(({ playerId }) => playerId === account.playerId), '你已经在这位好友的球队任职');
  demand(friends.filter(friend => friend.post === post).length < SEATS, '该岗位没有空位');
  // The inviter's host fetches it.
  const picture = /^https:\/\/\S+$/.test(address) ? address : '';
  // Name and picture are copied as they are now, and an empty player name is replaced by the
  // general word for a friend.
  const friend = { post, playerId: account.playerId, name: playerOf(account).playerName || '好友', picture };
  keepingStores(inviter, () => friends.push(friend));
  staff(inviter).hasNewFriend = true;
  return {};
});

/*
 * Lets players give each other pets, in two activities. In the first, buying a pack unlocks one
 * free gift; in the second, each of three pets can be bought for oneself or paid for as a present.
 * Both choose the receiver through `receiverOf` and deliver through `present`, which keeps the
 * records and sends the mail. The world's shared `presented` list remembers what has been sent, so
 * a pet counts as owned while it still lies in a mailbox.
 */
import { type AvatarLook, avatarReward } from '../../../../content/catalogue/looks';
import type { Reward } from '../../../../content/catalogue/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { SendGiftState } from '../../../../src/names/activities/activity';
import { atPlace } from '../../../net/Arguments';
import { demand, refuse } from '../../../net/Refusal';
import {
  defineActivity,
  defineRunState,
  listedRun,
  PackShelf,
  type Run,
  runOf,
  sell,
  shown,
  things,
} from '../../../world/activities';
import { bots } from '../../../world/bots/bots';
import { avatars } from '../../../world/looks/wardrobe';
import { defineProduct, type Purchase, payInfo } from '../../../world/money/orders';
import { defineSlice } from '../../../world/Owner';
import { everybody, friendEntry, type Person, personOf } from '../../../world/people';
import { give } from '../../../world/rewards';
import { sendMail } from '../../../world/society/mail';
import type { World } from '../../../world/World';
import { relation } from '../../friends';

/** So many of the server's own managers can be given something besides the player's friends. */
const NEIGHBOURS = 12;

/** By the pet's picture, to whom it has been sent. */
const presented = defineSlice<Record<string, string[]>>('presented', () => ({}));

/**
 * `sent` counts outgoing gifts, while `record` also takes entries written by other players' gifts,
 * so the two can differ.
 */
const gifts = defineRunState('gifts', () => ({
  sent: 0,
  /** Sent and received. */
  record: [] as { sendPlayerName: string; receivePlayerName: string; time: number; optionId: number }[],
}));

/**
 * The picture has to be in the catalogue, because the result is used without a check while the
 * module loads.
 */
const petOf = (pic: string): AvatarLook => avatars.withPic(pic)!;

/**
 * Expects a look with a bonus, since its parts at index 1 and 2 go straight into the text.
 */
const buffIntro = ({ bonus }: AvatarLook) => `全队${bonus?.[1]}+${bonus?.[2]}`;

/**
 * A receiver may have no account, as a bot can. For him the shared list is the sole evidence,
 * which is why it is asked as well as the wardrobe.
 */
function hasPet(world: World, playerId: string, pet: AvatarLook): boolean {
  const account = world.account(playerId);
  return !!presented(world.shared)[pet.pic]?.includes(playerId) || (!!account && avatars.has(account, pet));
}

/**
 * Bots are compared by identity, so `everybody` has to yield the very objects that `bots` holds.
 */
const candidates = ({ account }: Run): Person[] =>
  everybody(account.world).filter(
    person => relation(account, person.playerId) !== 0 || bots.slice(0, NEIGHBOURS).includes(person),
  );

function receiverList(run: Run, pet: AvatarLook) {
  const { world } = run.account;
  const friendList = candidates(run).map(person => {
    const { playerId, name, lv, state, lastLoginTime = 0 } = friendEntry(world, person);
    const hasAvatar = hasPet(world, playerId, pet);
    // `lastLoginTime` is multiplied by 1000 for the window. A person without one counts as 0 and
    // stays at 0.
    return {
      playerId,
      lv,
      hasAvatar,
      playerName: name,
      avatar: person.avatar,
      onlineState: state,
      lastLoginTime: lastLoginTime * 1000,
    };
  });
  return { friendList };
}

/**
 * Looks the id up among the same candidates that the window lists, so a missing id, or that of a
 * stranger, is refused.
 */
function receiverOf(run: Run, playerId: string | undefined, pet: AvatarLook): Person {
  const person = candidates(run).find(one => one.playerId === playerId) ?? refuse('请选择要赠送的好友');
  demand(!hasPet(run.account.world, person.playerId, pet), '对方已经拥有这份礼物了');
  return person;
}

/** The gift goes by mail, and into the records of both. */
function present(run: Run, to: Person, pet: AvatarLook, extras: readonly Reward[], optionId = 0): void {
  const { world } = run.account;
  const from = personOf(run.account).name;
  const entry = { sendPlayerName: from, receivePlayerName: to.name, time: run.now, optionId };
  const receiver = world.account(to.playerId);
  // Stays empty when the receiver has no account or doesn't have this activity running. Then the
  // sender alone gets a record.
  const receiverRun = receiver && runOf(receiver, run.id);
  // Done before the early return below, so that a receiver without an account can't be given the
  // same pet twice.
  presented(world.shared)[pet.pic] = [...(presented(world.shared)[pet.pic] ?? []), to.playerId];
  gifts(run).sent++;
  // Each side gets its own copy of the entry, so the two records share no object.
  for (const party of [run, receiverRun]) if (party) gifts(party).record.push({ ...entry });
  // Without an account there is nobody to mail to, but the gift has been counted and recorded all
  // the same.
  if (!receiver) return;
  const content = `好友送给你一只${pet.name}，快带它去小镇上走走吧！`;
  sendMail(receiver, { title: `${from}的礼物`, content, items: [avatarReward(pet.pic), ...extras] });
}

const swan = petOf('pet_swan');
const SWAN_EXTRAS = things({ icon_diam: 52, icon_draw: 2 });

const sweetheart = new PackShelf(ActivityId.ValentineSendGift, [
  {
    id: 1,
    name: '爱的礼物',
    price: { money: 52 },
    reward: [avatarReward(swan.pic), ...things({ icon_diam: 520, icon_draw: 5 })],
  },
]);

/**
 * `sent` is tested first, because the purchase still stands after the gift has gone. One gift ends
 * it for this run.
 */
function sendGiftState(run: Run): SendGiftState {
  if (gifts(run).sent > 0) return SendGiftState.sent;
  return sweetheart.bought(run, 1) ? SendGiftState.ready : SendGiftState.locked;
}

defineActivity(ActivityId.ValentineSendGift, {
  info: run => ({
    packList: [
      sweetheart.list(run)[0]!,
      { reward: shown(run, [avatarReward(swan.pic), ...SWAN_EXTRAS]), sendGiftState: sendGiftState(run) },
    ] as const,
    skillInfo: { pic: 'attr_pass', skillName: '心有灵犀', intro: `带着${swan.name}时，${buffIntro(swan)}。` },
    record: gifts(run).record,
  }),
  // The dot also shows before the purchase and goes out once the gift is sent.
  hasTip: run => sendGiftState(run) !== SendGiftState.sent,
  getPlayerList: run => receiverList(run, swan),
  getReward(run, playerId) {
    demand(sendGiftState(run) !== SendGiftState.locked, '购买礼包后才能赠送');
    demand(sendGiftState(run) === SendGiftState.ready, '礼物已经送出了');
    // `receiverOf` runs before `present` begins, so a refused receiver leaves the counter and the
    // records as they were.
    present(run, receiverOf(run, playerId, swan), swan, SWAN_EXTRAS);
    return {};
  },
});

/**
 * `mostSent` holds for the three pets together, as `gifts(run).sent` doesn't tell them apart.
 */
const NEW_YEAR = { price: 30, extras: things({ icon_diam: 300, icon_draw: 5 }), mostSent: 10 };

const bought = defineRunState('options', () => ({ optionIds: [] as number[] }));

/**
 * Makes two products of each pet. The player's own goes through `sell`; the present needs a
 * receiver and is therefore defined as a product directly.
 */
const options = ['pet_tiger', 'pet_bear', 'pet_fox'].map(petOf).map((pet, index) => {
  const [id, optionId] = [ActivityId.yuandan_gift, index + 1];
  const { price, extras, mostSent } = NEW_YEAR;
  const own = sell(id, optionId, {
    name: pet.name,
    price,
    check({ account }) {
      demand(!avatars.has(account, pet), '你已经拥有它了');
      // `hasPet` is also true for a pet in the wardrobe. The demand above has to come first, or
      // its owner would be sent to the mailbox.
      demand(!hasPet(account.world, account.playerId, pet), '好友已经送给你了，请到邮箱领取');
    },
    grant(run) {
      bought(run).optionIds.push(optionId);
      return give(run.account, [avatarReward(pet.pic), ...extras]);
    },
  });
  // The prefix 'gift' keeps this id apart from that of the player's own purchase, which ends in
  // the bare option number.
  const goodsId = `activity_${id}_gift${optionId}`;
  const check = ({ account, friend }: Purchase) => {
    const run = listedRun(account, id);
    demand(gifts(run).sent < mostSent, '赠送次数已用完');
    // Called for its refusals; the person it returns isn't needed here.
    receiverOf(run, friend?.playerId, pet);
  };
  // Relies on the check having refused an order without a friend. The list is empty because the
  // payer himself receives nothing.
  const grant = ({ account, friend }: Purchase) => {
    present(listedRun(account, id), friend!, pet, extras, optionId);
    return [];
  };
  defineProduct(goodsId, price, grant, { name: pet.name, isGift: true, check });
  return { optionId, pet, own, gift: payInfo(goodsId) };
});

/**
 * `hasAvatar` is about the player himself in both packs. Whether a friend has the pet is told by
 * the receiver list.
 */
const optionPack = (run: Run, offer: 'own' | 'gift') => ({
  cost: NEW_YEAR.price,
  reward: shown(run, NEW_YEAR.extras),
  optionPack: options.map(({ optionId, pet, ...offers }) => ({
    optionId,
    payInfo: offers[offer],
    reward: shown(run, [avatarReward(pet.pic)]),
    buffIntro: buffIntro(pet),
    hasAvatar: hasPet(run.account.world, run.account.playerId, pet),
  })),
});

/**
 * Counts the wardrobe alone. A pet that waits in the mailbox is not in this number, though
 * `hasAvatar` is already true for it.
 */
const petsOwned = ({ account }: Run) => options.filter(({ pet }) => avatars.has(account, pet)).length;

defineActivity(ActivityId.yuandan_gift, {
  // `lastBuyOptionId` is undefined until the first purchase for oneself.
  info: run => ({
    packList: [
      {
        ...optionPack(run, 'own'),
        max: options.length,
        buyTimes: petsOwned(run),
        lastBuyOptionId: bought(run).optionIds.at(-1),
      },
      { ...optionPack(run, 'gift'), max: NEW_YEAR.mostSent, buyTimes: gifts(run).sent },
    ] as const,
    record: gifts(run).record,
  }),
  hasTip: run => petsOwned(run) < options.length,
  getPlayerList: (run, optionId) => receiverList(run, atPlace(options, optionId).pet),
});

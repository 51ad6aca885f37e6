/*
 * Runs three cards that give a reward at once and a share by mail each day they are in force. The
 * luxury card is bought directly; the others become ready once enough money has been recharged,
 * and the player then activates them. Both ways end in `activate`, which extends the card, starts
 * its recharge count afresh and sends the first share. The ledger keeps what has been counted and
 * sent, while the time left is kept with the month cards of the world.
 */
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { MonthCard, MonthCardState } from '../../../src/names/shop';
import { BAD_ARGUMENT } from '../../net/Arguments';
import { demand, refuse } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import { onNewDay } from '../../world/accounts/visits';
import { defineActivity, sell, shown, things } from '../../world/activities';
import { dayNumber } from '../../world/days';
import { defineAdvertPass } from '../../world/money/adverts';
import { cardTimeLeft, extendMonthCard, hasMonthCard } from '../../world/money/monthCards';
import { defineSlice } from '../../world/Owner';
import { counted } from '../../world/progress/counters';
import { give, showRewards } from '../../world/rewards';
import { sendMail } from '../../world/society/mail';

/** `payNum` is the luxury card's price, and what has to be recharged for each of the others. */
const cards = [
  {
    type: MonthCard.normal,
    name: '普通月卡',
    days: 30,
    payNum: 30,
    intro: '开启位置招募;转会市场每天多刷新2次',
    daily: things({ icon_diam: 60 }),
    atOnce: things({ icon_diam: 300 }),
  },
  {
    type: MonthCard.luxury,
    name: '至尊月卡',
    days: 30,
    payNum: 68,
    intro: '跳过所有广告;开启位置招募',
    daily: things({ icon_diam: 150, icon_energy: 60 }),
    atOnce: things({ icon_diam: 680, icon_draw: 3 }),
  },
  {
    type: MonthCard.season,
    name: '赛季卡',
    days: 90,
    payNum: 198,
    intro: '签约成功率提高5%;出售球员的报价提高10%',
    daily: things({ icon_draw: 1 }),
    atOnce: things({ box_gold: 2 }),
  },
];
type Card = (typeof cards)[number];

/** By card: all money paid until it was last activated, and the last day whose share was sent. */
const ledger = defineSlice('monthCardLedger', ({ world }) => ({
  paidBefore: {} as Partial<Record<MonthCard, number>>,
  sharedOn: { [MonthCard.normal]: dayNumber(world.clock.now()) } as Partial<Record<MonthCard, number>>,
}));

/**
 * If 50 was paid in all and the card was last activated at 30, this gives 20. Each card has its
 * own mark, so the same payment counts towards several cards.
 */
const rechargedFor = (account: Account, { type }: Card) =>
  counted(account, 'paid') - (ledger(account).paidBefore[type] ?? 0);

function stateOf(account: Account, card: Card): MonthCardState {
  // A card in force comes first, even if enough has been recharged for the next one; it becomes
  // ready when the present one runs out.
  if (hasMonthCard(account, card.type)) return MonthCardState.inForce;
  const isEarned = card.type !== MonthCard.luxury && rechargedFor(account, card) >= card.payNum;
  return isEarned ? MonthCardState.ready : MonthCardState.unreached;
}

function sendShares(account: Account): void {
  const today = dayNumber(account.world.clock.now());
  const { sharedOn } = ledger(account);
  for (const { type, name, daily } of cards) {
    // The mark keeps a second call on the same day from sending the share again. Only today's
    // share is sent, so days without a call are not made up for.
    if (!hasMonthCard(account, type) || sharedOn[type] === today) continue;
    sharedOn[type] = today;
    sendMail(account, { title: `${name}每日奖励`, content: `这是你今天的${name}奖励，请查收。`, items: daily });
  }
}

function activate(account: Account, { type, days, atOnce }: Card) {
  const { paidBefore, sharedOn } = ledger(account);
  // The card has to be extended before `sendShares`, which passes over cards not in force.
  // Deleting the mark lets today's share go out at once.
  extendMonthCard(account, type, days);
  // Takes the whole sum paid so far, so anything recharged beyond the price is not carried over:
  // 50 paid for a card of 30 leaves 0.
  paidBefore[type] = counted(account, 'paid');
  delete sharedOn[type];
  sendShares(account);
  return give(account, atOnce);
}

const luxury = cards.find(({ type }) => type === MonthCard.luxury)!;
const luxuryOffer = sell(ActivityId.Tequan, luxury.type, {
  name: luxury.name,
  price: luxury.payNum,
  check: ({ account }) => demand(!hasMonthCard(account, luxury.type), '该月卡仍在生效中'),
  grant: ({ account }) => activate(account, luxury),
});

/** The luxury card, with what it gives at once. */
export const luxuryGoods = (account: Account) => ({
  ...luxuryOffer,
  reward: showRewards(account, luxury.atOnce),
});

defineActivity(ActivityId.Tequan, {
  info: run => ({
    monthCard: cards.map(card => ({
      type: card.type,
      state: stateOf(run.account, card),
      leftTime: cardTimeLeft(run.account, card.type),
      dayReward: shown(run, card.daily),
      buyReward: shown(run, card.atOnce),
      intro: card.intro,
      process: Math.min(card.payNum, rechargedFor(run.account, card)),
      payNum: card.payNum,
      payInfo: card === luxury ? luxuryOffer : undefined,
      monthCardDays: card.days,
    })),
  }),
  hasTip: ({ account }) => cards.some(card => stateOf(account, card) === MonthCardState.ready),
  getReward({ account }, type) {
    const card = cards.find(one => one.type === Number(type)) ?? refuse(BAD_ARGUMENT);
    // The luxury card is never in the ready state, so this also keeps it from being activated
    // without its purchase.
    demand(stateOf(account, card) === MonthCardState.ready, '现在不能激活该月卡');
    return activate(account, card);
  },
});

onNewDay(sendShares);
defineAdvertPass(owner => hasMonthCard(owner, MonthCard.luxury));

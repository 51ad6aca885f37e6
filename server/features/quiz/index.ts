import { itemReward } from '../../../content/catalogue/rewards';
import { MatchReward, TicketStatus } from '../../../src/names/competitions/quiz';
import { FuncId } from '../../../src/names/FuncId';
import { ShareType } from '../../../src/names/society/chat';
import type { Arguments } from '../../net/Arguments';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { onEveryVisit, onFirstVisit } from '../../world/accounts/visits';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { defineSlice } from '../../world/Owner';
import { give } from '../../world/rewards';
import { defineShare } from '../../world/society/shares';
import { matchOf, openMatches } from './matches';
import './shop';
import * as tickets from './tickets';

/** Every so many matches, one is in the spotlight and brings coupons to whoever looks in. */
const SPOTLIGHT_EVERY = 6;
const SPOTLIGHT_GIFT = [itemReward(tickets.COUPONS, 200)];
const OPEN_SHARE = 1;
const SETTLED_SHARE = 2;

const gifts = defineSlice('quizGifts', () => ({ claimed: [] as number[] }));

function rewardStateOf(account: Account, id: number): MatchReward {
  if (id % SPOTLIGHT_EVERY !== 0) return MatchReward.none;
  return gifts(account).claimed.includes(id) ? MatchReward.claimed : MatchReward.waiting;
}

function readTicket(args: Arguments<'quizId' | 'bwinId' | 'points'>): [tickets.Pick[], points: number] {
  const [ids, outcomes] = [args.text('quizId').split(','), args.text('bwinId').split(',')];
  const picks = ids.map((id, i) => ({ id: Number(id), bwinId: Number(outcomes[i]) }));
  const isSound = ids.length === outcomes.length && outcomes.every(outcome => /^[012]$/.test(outcome));
  demand(isSound && new Set(picks.map(({ id }) => id)).size === picks.length, '请选择比赛结果');
  return [picks, args.int('points', { min: 1 })];
}

onFirstVisit('quiz', account => {
  if (account.start === 'veteran') tickets.giveOldTickets(account);
});

onEveryVisit(account => {
  if (isFunctionOpen(account, FuncId.Guess)) tickets.settleTickets(account);
});

register('quiz@getInfo', ({ account, world }) => {
  demandOpen(account, FuncId.Guess);
  return {
    quiz: openMatches(world.clock.now()).map(id => ({ ...matchOf(id), rewardState: rewardStateOf(account, id) })),
    quizPoints1: tickets.balanceOf(account, tickets.COUPONS),
    quizPoints2: tickets.balanceOf(account, tickets.POINTS),
    dailyQuizPoints: tickets.stakedToday(account),
    dailyQuizPointsLimit: tickets.DAILY_LIMIT,
  };
});

register('quiz@getRecord', ({ account }) => ({ quizRecords: tickets.ticketRecords(account) }));

register('quiz@play', ({ account, args }) => {
  demandOpen(account, FuncId.Guess);
  tickets.placeTicket(account, ...readTicket(args));
  return {};
});

register('quiz@modify', ({ account, args }) => {
  tickets.changeTicket(account, args.int('recordId'), ...readTicket(args));
  return {};
});

register('quiz@cancel', ({ account, args }) => {
  tickets.cancelTicket(account, args.int('recordId'));
  return {};
});

register('quiz@getReward', ({ account, world, args }) => {
  demandOpen(account, FuncId.Guess);
  const [id, open] = [args.int('id'), openMatches(world.clock.now())];
  demand(open.includes(id) && rewardStateOf(account, id) === MatchReward.waiting, '没有可领取的奖励');
  gifts(account).claimed = [...gifts(account).claimed.filter(other => open.includes(other)), id];
  return { reward: give(account, SPOTLIGHT_GIFT) };
});

defineShare(ShareType.guess, {
  build(account, id) {
    const { status, rewardPoints, info } = tickets.ticketRecord(account, Number(id));
    return { quizShareType: status === TicketStatus.pending ? OPEN_SHARE : SETTLED_SHARE, status, rewardPoints, info };
  },
});

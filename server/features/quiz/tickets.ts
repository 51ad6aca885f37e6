import { itemReward } from '../../../content/catalogue/rewards';
import type { Ticket } from '../../../src/features/guess/records';
import { combinedOdds, TicketStatus, winnings } from '../../../src/names/competitions/quiz';
import { demand, refuse } from '../../net/Refusal';
import { dayNumber } from '../../world/days';
import { defineSlice, type Owner } from '../../world/Owner';
import { countHeld, give, take } from '../../world/rewards';
import { spanOf } from '../../world/time/periods';
import { kickoffOf, matchOf, openMatches, outcomeOf } from './matches';

/** Both can be staked, coupons first. Winnings are points. */
export const COUPONS = 'icon_lotteryticket1';
export const POINTS = 'icon_lotteryticket2';
export const DAILY_LIMIT = 10_000;
const SETTLED_KEPT = 30;
const MOST_PENDING = 30;

export interface Pick {
  id: number;
  bwinId: number;
}

interface KeptTicket {
  id: number;
  status: TicketStatus;
  picks: Pick[];
  points: number;
  /** The part of the stake that was paid in coupons. */
  coupons: number;
  day: number;
}

const book = defineSlice('quiz', () => ({
  tickets: [] as KeptTicket[],
  lastId: 0,
  staked: { day: 0, points: 0 },
  won: { season: 0, points: 0 },
}));

const nowOf = (owner: Owner) => owner.world.clock.now();
const seasonOf = (owner: Owner) => spanOf('season', nowOf(owner)).start;

export const balanceOf = (owner: Owner, item: string): number => countHeld(owner, itemReward(item, 0));

export function stakedToday(owner: Owner): number {
  const { day, points } = book(owner).staked;
  return day === dayNumber(nowOf(owner)) ? points : 0;
}

export function wonThisSeason(owner: Owner): number {
  const { season, points } = book(owner).won;
  return season === seasonOf(owner) ? points : 0;
}

/** What is taken back counts only on the day on which the ticket was placed. */
function countStake(owner: Owner, ticket: KeptTicket, change: number): void {
  const day = dayNumber(nowOf(owner));
  if (change < 0 && ticket.day !== day) return;
  demand(stakedToday(owner) + change <= DAILY_LIMIT, '已达到今日竞猜上限');
  book(owner).staked = { day, points: Math.max(0, stakedToday(owner) + change) };
}

const stakeOf = ({ points, coupons }: KeptTicket) =>
  [itemReward(COUPONS, coupons), itemReward(POINTS, points - coupons)].filter(({ num }) => num > 0);

/** Gives the old stake back in what it was paid with, and takes the new one. */
function restake(owner: Owner, ticket: KeptTicket, points: number): void {
  countStake(owner, ticket, points - ticket.points);
  give(owner, stakeOf(ticket));
  demand(points <= balanceOf(owner, COUPONS) + balanceOf(owner, POINTS), '竞猜券不足');
  Object.assign(ticket, { points, coupons: Math.min(points, balanceOf(owner, COUPONS)) });
  take(owner, stakeOf(ticket));
}

const ticketOf = (owner: Owner, id: number): KeptTicket =>
  book(owner).tickets.find(ticket => ticket.id === id) ?? refuse('该竞猜单不存在');

function changeable(owner: Owner, id: number): KeptTicket {
  const ticket = ticketOf(owner, id);
  demand(
    ticket.picks.every(pick => kickoffOf(pick.id) > nowOf(owner)),
    '比赛已经开始，不能修改',
  );
  return ticket;
}

function addTicket(owner: Owner, picks: Pick[], points = 0): KeptTicket {
  const [id, day] = [++book(owner).lastId, dayNumber(nowOf(owner))];
  const ticket = { id, status: TicketStatus.pending, picks, points, coupons: points, day };
  book(owner).tickets.push(ticket);
  return ticket;
}

const isPending = ({ status }: KeptTicket) => status === TicketStatus.pending;

export function placeTicket(owner: Owner, picks: Pick[], points: number): void {
  const open = openMatches(nowOf(owner));
  demand(
    picks.every(({ id }) => open.includes(id)),
    '比赛已经开始，不能竞猜',
  );
  demand(book(owner).tickets.filter(isPending).length < MOST_PENDING, '待开奖的竞猜单太多了');
  restake(owner, addTicket(owner, picks), points);
}

export function changeTicket(owner: Owner, id: number, picks: Pick[], points: number): void {
  const ticket = changeable(owner, id);
  demand(
    picks.every(pick => ticket.picks.some(old => old.id === pick.id)),
    '不能加入其他比赛',
  );
  ticket.picks = picks;
  restake(owner, ticket, points);
}

export function cancelTicket(owner: Owner, id: number): void {
  const ticket = changeable(owner, id);
  restake(owner, ticket, 0);
  book(owner).tickets = book(owner).tickets.filter(other => other !== ticket);
}

const prizeOf = ({ picks, points }: KeptTicket) =>
  winnings(combinedOdds(picks.map(({ id, bwinId }) => matchOf(id).bwins[bwinId])), points);

function statusOf({ picks }: KeptTicket, now: number): TicketStatus {
  const outcomes = picks.map(({ id }) => outcomeOf(id, now));
  if (outcomes.some((outcome, i) => outcome !== undefined && outcome !== picks[i].bwinId)) return TicketStatus.lost;
  return outcomes.includes(undefined) ? TicketStatus.pending : TicketStatus.won;
}

/** One wrong pick loses a ticket at once; it is paid when all have come true. */
export function settleTickets(owner: Owner): void {
  const data = book(owner);
  for (const ticket of data.tickets.filter(isPending)) {
    ticket.status = statusOf(ticket, nowOf(owner));
    if (ticket.status !== TicketStatus.won) continue;
    give(owner, [itemReward(POINTS, prizeOf(ticket))]);
    data.won = { season: seasonOf(owner), points: wonThisSeason(owner) + prizeOf(ticket) };
  }
  const old = data.tickets.filter(ticket => !isPending(ticket)).slice(0, -SETTLED_KEPT);
  data.tickets = data.tickets.filter(ticket => !old.includes(ticket));
}

export function ticketRecord(owner: Owner, id: number): Ticket {
  const ticket = ticketOf(owner, id);
  const info = ticket.picks.map(pick => ({
    ...matchOf(pick.id),
    bwinId: pick.bwinId,
    correctBwinId: outcomeOf(pick.id, nowOf(owner)),
  }));
  return { id, status: ticket.status, points: ticket.points, rewardPoints: prizeOf(ticket), info };
}

export const ticketRecords = (owner: Owner): Ticket[] => book(owner).tickets.map(({ id }) => ticketRecord(owner, id));

/** A past for the veteran: one ticket that he has lost, and one that he has won. */
export function giveOldTickets(owner: Owner): void {
  const [next] = openMatches(nowOf(owner));
  const pickOf = (ago: number, miss = 0) => ({
    id: next - ago,
    bwinId: (outcomeOf(next - ago, nowOf(owner))! + miss) % 3,
  });
  addTicket(owner, [pickOf(12), pickOf(11, 1), pickOf(10)], 200);
  addTicket(owner, [pickOf(6), pickOf(5)], 800);
}

import { FuncId } from '../../../../src/names/FuncId';
import { COFFEE_RECIPES, stationOf } from '../../../../src/names/society/plazaScenes';
import type { Account } from '../../../world/Account';
import { bots } from '../../../world/bots/bots';
import { between, pick } from '../../../world/chance';
import { isFunctionOpen } from '../../../world/functions';
import { type Person, personOf } from '../../../world/people';
import { Rooms } from '../../../world/society/Rooms';
import { MINUTE } from '../../../world/time/periods';
import type { World } from '../../../world/World';
import { Order } from './Order';
import { newRoomId } from './pastOrders';

/** In milliseconds: a bot's time to answer, to walk to a station and to work there, and how long he waits for his drink. */
const BOT = { answers: [2000, 5000], walks: 1200, works: 1500, waits: 180_000 } as const;
/** So long an order waits for an orderer who has lost his connection. */
const KEPT_FOR = 10 * MINUTE;
/** Tells an orderer that his invitation is accepted. */
const ACCEPTED = 2;

const orders = new WeakMap<Account, Order>();
const invitations = new WeakMap<Account, Order[]>();
/** Only to hear of closed sockets. */
const guests = new Rooms(account => cutOff(account));

/** The running order in which a player has a part. */
export function orderOf(account: Account): Order | undefined {
  const order = orders.get(account);
  return order && !order.isOver && order.players.some(({ playerId }) => playerId === account.playerId)
    ? order
    : undefined;
}

function seat(account: Account, order: Order): Order {
  orders.set(account, order);
  guests.join(account, 'house');
  return order;
}

/** The room that he is in, or a new one in which he is to order. */
export const enterRoom = (account: Account, isGuide: boolean): Order =>
  seat(account, orderOf(account) ?? new Order(account.world, newRoomId(account.world), personOf(account), isGuide));

/** A maker leaves the order behind; an orderer takes it with him. */
export function depart(account: Account): void {
  const order = orderOf(account);
  if (order?.orderer.playerId === account.playerId) order.destroy();
  else order?.loseMaker();
  if (order) withdrawInvitations(account.world);
}

/** Nobody has to wait for one whose socket has closed, but what he has ordered is still there when he comes back. */
function cutOff(account: Account): void {
  const { world } = account;
  const order = orderOf(account);
  if (order?.orderer.playerId !== account.playerId || order.coffeeType === 0 || order.isGuide) return depart(account);
  order.putAside();
  withdrawInvitations(world);
  world.at(world.clock.now() + KEPT_FOR, () => account.link || order.destroy());
}

export const invitationsOf = (account: Account): Order[] =>
  (invitations.get(account) ?? []).filter(order => order.wantsMaker && order.invited.has(account.playerId));

function setInvitations(account: Account, waiting: Order[]): void {
  invitations.set(account, waiting);
  account.world.push(account, 'push@coffeeInvite', { invite: { num: waiting.length } });
}

/** His client may still count those from before a restart of the server. */
export const recountInvitations = (account: Account): void => setInvitations(account, invitationsOf(account));

/** Tells all whose invitations have lapsed. */
export function withdrawInvitations(world: World): void {
  for (const account of world.allAccounts()) {
    const waiting = invitationsOf(account);
    if (waiting.length !== (invitations.get(account)?.length ?? 0)) setInvitations(account, waiting);
  }
}

export function invite(order: Order, person: Person): void {
  const { world } = order;
  const account = world.account(person.playerId);
  if (order.invited.has(person.playerId)) return;
  const others = account ? invitationsOf(account).filter(other => other !== order) : [];
  order.invited.add(person.playerId);
  if (account) setInvitations(account, [...others, order]);
  else
    world.at(
      world.clock.now() + between(world.random, ...BOT.answers),
      () => order.wantsMaker && order.invited.has(person.playerId) && hireBot(order, person),
    );
}

export function accept(account: Account, order: Order): void {
  depart(account);
  begin(seat(account, order), personOf(account));
  // His client forgets the other invitations, too.
  for (const other of invitationsOf(account)) other.invited.delete(account.playerId);
  withdrawInvitations(account.world);
}

function begin(order: Order, maker: Person): void {
  const orderer = order.world.account(order.orderer.playerId);
  const event = { event: { eventType: ACCEPTED, playerName: maker.name } };
  if (orderer && !order.isGuide) order.world.push(orderer, 'push@coffeeInvite', { event });
  order.takeMaker(maker);
}

/** He walks the recipe and serves it. In the tutorial, the client acts out his steps by itself. */
function hireBot(order: Order, bot: Person): void {
  const { world } = order;
  const recipe = COFFEE_RECIPES[order.coffeeType] ?? '';
  const maker = { ...bot };
  let time = world.clock.now();
  const then = (ms: number, step: () => void) => {
    time += ms;
    world.at(time, () => order.maker === maker && !order.isOver && step());
  };
  begin(order, maker);
  withdrawInvitations(world);
  if (order.isGuide) return then(BOT.walks, () => order.serve(recipe));
  for (const station of recipe.split(',').map(part => stationOf(Number(part)) ?? '')) {
    then(BOT.walks, () => order.operate(station, 'move'));
    then(BOT.walks + BOT.works, () => order.operate(station, 'leave'));
    then(0, () => order.operate(station, 'get'));
  }
  then(BOT.walks, () => order.operate('table', 'move'));
  then(BOT.walks + BOT.works, () => order.serve(recipe));
}

/** A bot orders a drink and asks the player to make it. He does not wait for ever. */
export function inviteByBot(account: Account): void {
  const { world } = account;
  if (!isFunctionOpen(account, FuncId.Coffee) || orderOf(account) || invitationsOf(account).length > 0) return;
  const order = new Order(world, newRoomId(world), pick(world.random, bots));
  order.coffeeType = Number(pick(world.random, Object.keys(COFFEE_RECIPES)));
  invite(order, personOf(account));
  world.at(world.clock.now() + BOT.waits, () => {
    if (order.maker) return world.at(world.clock.now() + BOT.waits, () => order.destroy());
    order.destroy();
    withdrawInvitations(world);
  });
}

/*
 * Answers the client's coffee house requests: it checks who asks and what is allowed, then hands
 * over to the order and the house. An order runs from entering a room through choosing a drink,
 * inviting, accepting and the maker's steps to serving, and ownOrder and orderToMake keep the two
 * roles apart on the way. Invitations are looked up afresh for each request, so one that has
 * lapsed is not found.
 */
import type { PlazaRank } from '../../../../src/features/plaza/records';
import { FuncId } from '../../../../src/names/FuncId';
import { COFFEE_RECIPES, COFFEE_SPOTS, CoffeeOp, CoffeeRole } from '../../../../src/names/society/plazaScenes';
import { demand, refuse } from '../../../net/Refusal';
import { register } from '../../../net/registry';
import type { Account } from '../../../world/Account';
import { bots } from '../../../world/bots/bots';
import { shuffled } from '../../../world/chance';
import { defineCommand } from '../../../world/commands';
import { demandOpen, isFunctionOpen } from '../../../world/functions';
import { everybody, findPerson, type Person } from '../../../world/people';
import { left } from '../../../world/progress/limits';
import type { World } from '../../../world/World';
import { relation } from '../../friends';
import { coffeeLvOf, coffeeRanking, drinks, levelInfoOf } from './barista';
import {
  accept,
  depart,
  enterRoom,
  invitationsOf,
  invite,
  inviteByBot,
  orderOf,
  recountInvitations,
  withdrawInvitations,
} from './house';
import type { Order } from './Order';
import { nextPastOrder, playerRecord } from './pastOrders';

const FRIENDS = 2;
const RECOMMENDED_BOTS = 8;
const ACTIONS = ['move', 'get', 'leave'];

/** The order that a player has given, or is about to give. */
function ownOrder(account: Account): Order {
  // A player without a running order fails the same test as one who is the maker.
  const order = orderOf(account);
  demand(order?.orderer.playerId === account.playerId, '你不在点单的位置上');
  return order;
}

/**
 * Gives nothing once the order is over or the maker has been sent away, and the callers decide
 * whether that is a refusal or simply ignored.
 */
function orderToMake(account: Account): Order | undefined {
  const order = orderOf(account);
  return order?.maker?.playerId === account.playerId ? order : undefined;
}

/**
 * A bot can always come. A player has to be connected and to have the function open.
 */
const isFree = (world: World, { playerId, isBot }: Person) => {
  const account = world.account(playerId);
  return isBot || (account?.link !== undefined && isFunctionOpen(account, FuncId.Coffee));
};

register('fifaCoffee@enterRoom', ({ account, args }) => {
  demandOpen(account, FuncId.Coffee);
  // The flag counts only for a new room: who already has a part in a running order gets that one
  // back.
  return enterRoom(account, args.text('guideFlag') === '1').record();
});

register('fifaCoffee@createOrder', ({ account, args }) => {
  const order = ownOrder(account);
  const type = args.int('type');
  demand(COFFEE_RECIPES[type], '菜单上没有这一款');
  demand(order.coffeeType === 0, '已经点过单了');
  // The limit is only tested here and is used up when the drink is served. A tutorial order passes
  // without the test.
  demand(order.isGuide || left(account, drinks) > 0, drinks.refusal ?? '');
  order.coffeeType = type;
  return {};
});

register('fifaCoffee@getRecommendList', ({ account, world, args }) => {
  const others = everybody(world).filter(({ playerId }) => playerId !== account.playerId);
  const users = orderOf(account)?.isGuide ? [] : others.filter(person => !person.isBot && isFree(world, person));
  // Clients list the most skilled first: no bot is to stand before a player.
  const skill = Math.min(...users.map(({ playerId }) => coffeeLvOf(world, playerId)));
  const helpers = bots.filter(({ playerId }) => coffeeLvOf(world, playerId) <= skill);
  // Friends are listed even when they can't come, and onlineState then shows 0.
  const people =
    args.int('type') === FRIENDS
      ? others.filter(({ playerId }) => relation(account, playerId) > 0)
      : [...users, ...shuffled(world.random, helpers).slice(0, RECOMMENDED_BOTS)];
  return {
    recommendList: people.map(person => ({
      ...playerRecord(world, person, CoffeeRole.maker),
      onlineState: Number(isFree(world, person)),
    })),
  };
});

register('fifaCoffee@invite', ({ account, world, args }) => {
  const order = ownOrder(account);
  const person = findPerson(world, args.text('targetId')) ?? refuse('找不到该玩家');
  // A drink must be chosen and the maker's place empty.
  demand(order.wantsMaker, '现在不需要邀请');
  demand(person.playerId !== account.playerId, '不能邀请自己');
  demand(isFree(world, person), '对方现在来不了');
  invite(order, person);
  return {};
});

register('fifaCoffee@getInviteList', ({ account }) => {
  recountInvitations(account);
  return { inviteList: invitationsOf(account).map(({ roomId, orderer }) => ({ roomId, playerName: orderer.name })) };
});

const invitationTo = (account: Account, roomId: number) =>
  invitationsOf(account).find(order => order.roomId === roomId);

register('fifaCoffee@accept', ({ account, args }) => {
  // The lookup comes first, as accept makes the player leave his present order: a lapsed
  // invitation is refused before anything is lost.
  accept(account, invitationTo(account, args.int('roomId')) ?? refuse('邀请已经失效'));
  return {};
});

register('fifaCoffee@refuse', ({ account, world, args }) => {
  // The name has to go before withdrawInvitations, which compares the lists and pushes the new
  // count.
  invitationTo(account, args.int('roomId'))?.invited.delete(account.playerId);
  withdrawInvitations(world);
  return {};
});

// Steps that come after the order's end are of no account.
register('fifaCoffee@sendCommand', ({ account, args }) => {
  const [command, action] = [args.text('command'), args.text('args')];
  demand(Object.keys(COFFEE_SPOTS).includes(command) && ACTIONS.includes(action), '没有这种操作');
  orderToMake(account)?.operate(command, action);
  return {};
});

register('fifaCoffee@makeCoffee', ({ account, args }) => {
  const order = orderToMake(account) ?? refuse('这一单已经结束了');
  const recipe = args.text('recipe');
  // Called for its range alone, which admits nothing but serving.
  args.int('opType', { min: CoffeeOp.served, max: CoffeeOp.served });
  // The client's text must equal the plate kept on the server, and one without a comma is refused
  // even then. A wrong drink that really is on the plate passes: serve records it, and the order
  // goes on.
  demand(recipe.includes(',') && recipe === order.recipe, '托盘上没有这杯饮品');
  order.serve(recipe);
  return {};
});

register('fifaCoffee@cancelOrder', ({ account }) => {
  const order = ownOrder(account);
  // The countdown is 0 without a maker, so an order nobody has taken can be cancelled at once.
  demand(order.kickCd === 0, '再给对方一点时间吧');
  // With a maker, only he goes and the drink stays ordered. Without one, the whole order ends.
  if (order.maker) order.loseMaker();
  else depart(account);
  return {};
});

register('fifaCoffee@quit', ({ account }) => {
  depart(account);
  return {};
});

// Empty pieces are removed before the conversion, as Number would turn them into 0: "1,,3" becomes
// 1 and 3.
register('fifaCoffee@getHistoryOrder', ({ account, args }) => ({
  orderInfo: nextPastOrder(account, args.text('filterStr').split(',').filter(Boolean).map(Number)),
}));

register('fifaCoffee@getRankInfo', ({ account, world }) => {
  const { rankInfo, myRank } = coffeeRanking.show(account);
  // The weekly ranking knows nothing of coffee levels, so they are added here, for bots as well.
  const withLevel = (entry: PlazaRank) => ({ ...entry, coffeeLv: coffeeLvOf(world, entry.playerId) });
  return { rankInfo: rankInfo.map(withLevel), myRank: withLevel(myRank), lvInfo: levelInfoOf(account) };
});

// Does nothing for a player who has a running order or an open invitation.
defineCommand('coffee', inviteByBot);

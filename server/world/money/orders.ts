import type { PayConfirmation, PayInfo } from '../../../src/model/records/money/PayInfo';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { demand, Refusal, refuse } from '../../net/Refusal';
import type { Account } from '../Account';
import { defineSlice } from '../Owner';
import { findPerson, type Person } from '../people';
import { pay, playerOf } from '../player';
import { count } from '../progress/counters';
import { sendMail } from '../society/mail';
import type { World } from '../World';
import { gainVipPoints, VIP_POINTS_PER_UNIT } from './vip';

/** Who buys, and for whom when it is a gift. */
export interface Purchase {
  account: Account;
  world: World;
  friend?: Person;
}

/** Hands out what was bought, and answers what the buyer is shown. It may refuse: nothing is then paid. */
type Grant = (purchase: Purchase) => RewardRecord[] | { reward: RewardRecord[]; bigPackReward: RewardRecord[] };

interface ProductOptions {
  name?: string;
  /** Pay points are not taken. */
  mustRmb?: boolean;
  /** It is bought for a friend. */
  isGift?: boolean;
  /** Refuses what can't be bought now. Asked when the order is made, and again when it is paid. */
  check?: (purchase: Purchase) => void;
}

interface Order {
  orderId: string;
  goodsId: string;
  friendId: string;
  state: 'open' | 'paid' | 'void';
  /** The confirmation, while the buyer has not been there to hear it. */
  untold?: PayConfirmation;
}

/** Nobody is charged here: an order counts as paid so many milliseconds after it was made. */
const PAYING_TIME = 1000;
const KEPT_ORDERS = 50;

const products = new Map<string, ProductOptions & { price: number; grant: Grant }>();
const orderData = defineSlice('orders', () => ({ made: 0, orders: [] as Order[] }));

/** Puts something on sale for money or pay points. Begin its id with the feature's name: "monthCard_1". */
export function defineProduct(goodsId: string, price: number, grant: Grant, options: ProductOptions = {}): void {
  if (products.has(goodsId)) throw new Error(`Two products are named ${goodsId}.`);
  products.set(goodsId, { ...options, price, grant });
}

const productOf = (goodsId: string) => products.get(goodsId) ?? refuse('该商品不存在或已下架');

/** What an offer carries so that the client can buy it. */
export function payInfo(goodsId: string): PayInfo {
  const { price, name, mustRmb } = productOf(goodsId);
  return { goodsId, productId: goodsId, costNum: price, mustRmb: mustRmb ? 1 : 0, type: 0, name };
}

export const allProducts = (): PayInfo[] => [...products.keys()].map(payInfo);

/** Makes an order for money, which is paid a moment later. Answers its id. */
export function orderForMoney(account: Account, world: World, goodsId: string, friendId: string): string {
  const { orderId } = open(account, world, goodsId, friendId);
  payLater(account, world, orderId);
  return orderId;
}

/** Buys at once; points that run out go first. Answers the order's id. */
export function buyWithPayPoints(account: Account, world: World, goodsId: string, friendId: string): string {
  const order = open(account, world, goodsId, friendId);
  const { price, mustRmb } = productOf(goodsId);
  demand(!mustRmb, '该商品不能使用点券购买');
  const player = playerOf(account);
  const limited = Math.min(price, player.limitPayPoint);
  player.limitPayPoint -= limited;
  pay(account, { payPoint: price - limited });
  deliver(account, world, order);
  return order.orderId;
}

/** Also makes up for what a restart or a lost connection has left undone. */
export function isOrderPaid(account: Account, world: World, orderId: string): boolean {
  const order = findOrder(account, orderId);
  if (order?.state === 'open') payLater(account, world, orderId);
  if (order?.untold) tell(account, world, order, order.untold);
  return order?.state === 'paid';
}

const findOrder = (account: Account, orderId: string) =>
  orderData(account).orders.find(order => order.orderId === orderId);

function checkedPurchase(account: Account, world: World, { goodsId, friendId }: Order): Purchase {
  const { isGift = false, check } = productOf(goodsId);
  const friend = friendId === account.playerId ? undefined : findPerson(world, friendId);
  demand(isGift ? friend : !friendId, isGift ? '请选择要赠送的好友' : '该商品不能赠送');
  const purchase = { account, world, friend };
  check?.(purchase);
  return purchase;
}

function open(account: Account, world: World, goodsId: string, friendId: string): Order {
  const data = orderData(account);
  const order: Order = { orderId: `${account.playerId}_${++data.made}`, goodsId, friendId, state: 'open' };
  checkedPurchase(account, world, order);
  data.orders = [...data.orders, order].slice(-KEPT_ORDERS);
  return order;
}

function payLater(account: Account, world: World, orderId: string): void {
  const whileOpen = (change: (order: Order) => void) =>
    world.run(() => {
      const order = findOrder(account, orderId);
      if (order?.state === 'open') change(order);
    });
  const settle = () => {
    try {
      whileOpen(order => deliverForMoney(account, world, order));
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      // Another order has taken the last one meanwhile.
      whileOpen(order => {
        order.state = 'void';
        sendMail(account, { title: '订单已取消', content: `${error.message}。本次购买没有扣款。` });
      });
    }
  };
  world.whenKept(() => world.clock.at(world.clock.now() + PAYING_TIME, settle));
}

function deliver(account: Account, world: World, order: Order): void {
  const granted = productOf(order.goodsId).grant(checkedPurchase(account, world, order));
  const reward = Array.isArray(granted) ? { reward: granted } : granted;
  order.state = 'paid';
  tell(account, world, order, { pay: { orderId: order.orderId }, reward });
}

/** Only money counts as paid: pay points have counted when they were bought. */
function deliverForMoney(account: Account, world: World, order: Order): void {
  const { price } = productOf(order.goodsId);
  deliver(account, world, order);
  count(account, 'paid', price);
  gainVipPoints(account, world, price * VIP_POINTS_PER_UNIT);
}

function tell(account: Account, world: World, order: Order, confirmation: PayConfirmation): void {
  order.untold = account.link ? undefined : confirmation;
  world.push(account, 'push@pay', confirmation);
}

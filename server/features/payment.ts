/*
 * Connects payment and advert requests to the order and advert functions of the world. An order is
 * made either for money or with pay points, and both ways answer with its id. Whether it is paid
 * can be asked through the gateway or through a drop, and both rest on isOrderPaid. Adverts and
 * other drops are passed on with their arguments read.
 */
import { ORDER_PAID, ORDER_QUERY } from '../../src/names/hosts/orders';
import { registerGateway } from '../http/gateway';
import { refuse } from '../net/Refusal';
import { register } from '../net/registry';
import { advertInfo, viewAdvert } from '../world/money/adverts';
import { allProducts, buyWithPayPoints, isOrderPaid, orderForMoney } from '../world/money/orders';
import { answerDrop, defineDrop } from '../world/things/drops';

register('pay@createPayOrder', ({ account, world, args }) => ({
  orderId: orderForMoney(account, world, args.text('itemId'), args.has('param') ? args.text('param') : ''),
}));

register('pay@payTest', ({ account, world, args }) => ({
  orderId: buyWithPayPoints(account, world, args.text('itemId'), args.has('param') ? args.text('param') : ''),
}));

register('pay@getProductIdList', () => {
  // The price is given both as text for display and as a plain number, and the ids are also joined
  // into one comma-separated string.
  const productList = allProducts().map(({ productId, costNum }) => ({
    productId,
    price: `¥${costNum}`,
    priceNumber: costNum,
    currency: 'CNY',
  }));
  return { productIds: productList.map(({ productId }) => productId).join(','), productList };
});

// An overseas client tells of a payment that its store has taken. Every order here is paid without that, too.
registerGateway('voskPay', ({ world, query }) => {
  const account = world.account(query.get('playerId') ?? '') ?? refuse('玩家不存在');
  return { payState: isOrderPaid(account, world, query.get('orderId') ?? '') ? ORDER_PAID : 0 };
});

// The query arrives as a drop whose text carries the order id, and an unpaid order answers 0 as at
// the gateway.
defineDrop(ORDER_QUERY, (account, world, orderId) => ({
  payState: isOrderPaid(account, world, orderId) ? ORDER_PAID : 0,
}));

register('guide@drop', ({ account, world, args }) => answerDrop(account, world, args.text('dropStr')));

// A request without an id is treated as id 0, here and when an advert is viewed.
register('advert@getInfo', ({ account, world, args }) =>
  advertInfo({ account, world, id: args.has('id') ? args.int('id') : 0 }, args.int('type')),
);

register('advert@viewAdvert', ({ account, world, args }) => {
  const viewing = { account, world, id: args.has('id') ? args.int('id') : 0 };
  // Only a skip of exactly 1 counts as skipping.
  return { reward: viewAdvert(viewing, args.int('type'), args.int('skip', { max: 1 }) === 1) };
});

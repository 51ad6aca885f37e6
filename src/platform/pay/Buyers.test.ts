import { expect, it } from 'vitest';
import { Buyers } from './Buyers';

/** What "one" and "two" hear, who have bought in this order; `orders` are their orders so far, and "old" one of an earlier run. */
function heard(orders: (string | undefined)[], confirmed: (string | undefined)[]): string[] {
  const buyers = new Buyers();
  const calls: string[] = [];
  for (const [index, name] of ['one', 'two'].slice(0, orders.length).entries())
    buyers.add(() => calls.push(name)).orderId = orders[index];
  for (const orderId of confirmed) buyers.confirm({ pay: orderId ? { orderId } : null }, id => id === 'old');
  return calls;
}

it.each([
  ['each his own', ['a', 'b'], ['a', 'b', 'a'], ['one', 'two']],
  ['his own before the order has its id', ['a', undefined], ['b', 'a'], ['two', 'one']],
  ['one that names no order', ['a'], [undefined, undefined], ['one']],
  ['one that comes before the id, and names no order', [undefined], [undefined], ['one']],
  ['one of an order that nobody has heard of', ['a'], ['x'], ['one']],
  ['one of an unknown order, after a purchase that the server has refused', [undefined, 'b'], ['x'], ['two']],
  ['not one of an earlier run', ['a'], ['old', 'a'], ['one']],
  ['not one of an earlier run, also before the order has its id', [undefined], ['old'], []],
])('buyers hear of a confirmation: %s', (_case, orders, confirmed, calls) => {
  expect(heard(orders, confirmed)).toEqual(calls);
});

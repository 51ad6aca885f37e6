import type { CoffeePlayer, PastOrder } from '../../../../src/features/plaza/coffee/records';
import { COFFEE_RECIPES, CoffeeOp, CoffeeRole } from '../../../../src/names/society/plazaScenes';
import type { Account } from '../../../world/Account';
import { bots } from '../../../world/bots/bots';
import { pick, shuffled } from '../../../world/chance';
import { defineSlice } from '../../../world/Owner';
import type { Person } from '../../../world/people';
import type { World } from '../../../world/World';
import { coffeeLvOf } from './barista';

/** So many real orders are kept, with so many of their last drinks; and a visit is shown so many in all. */
const KEPT = { orders: 5, drinks: 3 };
const SHOWN = 12;

const history = defineSlice('coffeeOrders', () => ({ lastRoomId: 0, orders: [] as PastOrder[] }));

export const newRoomId = (world: World): number => ++history(world.shared).lastRoomId;

export const playerRecord = (
  world: World,
  { playerId, name, avatar, role, serverName }: Person,
  coffeeRole: CoffeeRole,
): CoffeePlayer => ({
  playerId,
  playerName: name,
  avatar,
  pic: role,
  serverName,
  coffeeRole,
  coffeeLv: coffeeLvOf(world, playerId),
});

export function rememberOrder(world: World, order: PastOrder): void {
  const kept = history(world.shared);
  kept.orders = [{ ...order, recipeList: order.recipeList.slice(-KEPT.drinks) }, ...kept.orders].slice(0, KEPT.orders);
}

/** An order among bots, at which now and then something went wrong first. */
function madeUpOrder(world: World, roomId: number): PastOrder {
  const [orderer, maker] = shuffled(world.random, bots);
  const [right = '', wrong = ''] = shuffled(world.random, Object.values(COFFEE_RECIPES));
  const mishaps = [[], [], [{ recipe: wrong, opType: CoffeeOp.thrown }], [{ recipe: wrong, opType: CoffeeOp.served }]];
  return {
    roomId,
    players: [playerRecord(world, orderer, CoffeeRole.orderer), playerRecord(world, maker, CoffeeRole.maker)],
    recipeList: [...pick(world.random, mishaps), { recipe: right, opType: CoffeeOp.served }],
  };
}

/** The next order to act out for a player who has seen these: those of other players first. */
export function nextPastOrder({ world, playerId }: Account, seen: readonly number[]): PastOrder | undefined {
  if (seen.length >= SHOWN) return undefined;
  const isNew = ({ roomId, players }: PastOrder) =>
    !seen.includes(roomId) && players.every(player => player.playerId !== playerId);
  return history(world.shared).orders.find(isNew) ?? madeUpOrder(world, -1 - seen.length);
}

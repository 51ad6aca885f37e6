/*
 * Plays the coffee house through client requests, with a veteran who orders and a new player who
 * makes the drink. The tests start mostly from pair, which leaves the two in one room with an
 * accepted order, and then check refusals, pushed events, and the energy and points given. Time
 * passes only through the world's clock, so waits and expiries are reached by moving it.
 */
import { expect, it } from 'vitest';
import { FuncId } from '../../../../src/names/FuncId';
import { CoffeeEventType } from '../../../../src/names/society/plazaScenes';
import { TestPlayer, testServer } from '../../../testing/TestPlayer';
import { openFunction } from '../../../world/functions';
import { playerOf } from '../../../world/player';
import { HOUR } from '../../../world/time/periods';

/** An order of iced milk with a player as its maker. */
async function pair() {
  const server = testServer();
  const [orderer, maker] = [await TestPlayer.enter(server, 'veteran'), await TestPlayer.enter(server, 'new')];
  const [drinker, barista] = [server.world.accountNamed('veteran')!, server.world.accountNamed('new')!];
  // An invitation is refused unless the invited player has the coffee function open, so it is
  // opened before the orderer asks.
  server.world.run(() => openFunction(barista, FuncId.Coffee));
  orderer.ask('fifaCoffee@enterRoom');
  orderer.ask('fifaCoffee@createOrder', { type: 3 });
  orderer.ask('fifaCoffee@invite', { targetId: barista.playerId });
  // The maker learns the room from his invitation list, as a client would.
  const { roomId } = maker.ask('fifaCoffee@getInviteList').inviteList[0];
  maker.ask('fifaCoffee@accept', { roomId });
  const take = (...stations: string[]) => {
    for (const command of stations) maker.ask('fifaCoffee@sendCommand', { command, args: 'get' });
  };
  return { server, orderer, maker, drinker, barista, roomId, take };
}

/**
 * The recipe of order type 3. It is claimed by the client, and is accepted only when the plate
 * holds the same.
 */
const RIGHT = { recipe: '2,4,5', opType: 1 };
const eventsOf = (player: TestPlayer) => player.pushed('push@coffee').map(push => push.event.event.eventType);

// An empty plate, a cup that comes too late, a plate emptied into the trash and one ingredient too
// many.
it.each([[[]], [['ice', 'milk', 'cup']], [['cup', 'ice', 'milk', 'trash']], [['cup', 'coffee', 'ice', 'milk']]])(
  'does not take the right drink from a maker whose steps were %j',
  async stations => {
    const { maker, take } = await pair();
    take(...stations);
    expect(maker.refusal('fifaCoffee@makeCoffee', RIGHT)).toBe('托盘上没有这杯饮品');
  },
);

it('gives for a drink once', async () => {
  const { maker, drinker, take } = await pair();
  const { energy } = playerOf(drinker);
  take('cup', 'milk', 'ice');
  maker.ask('fifaCoffee@makeCoffee', RIGHT);
  // The order is over, so these steps are ignored and the second serving finds no order to make.
  take('cup', 'milk', 'ice');
  expect(maker.refusal('fifaCoffee@makeCoffee', RIGHT)).toBe('这一单已经结束了');
  // A new maker is at level 1 and adds no energy, so 60 is the plain amount, given once.
  expect(playerOf(drinker).energy).toBe(energy + 60);
});

it('sends a maker away only after his time, and not back in on the old invitation', async () => {
  const { server, orderer, maker, roomId } = await pair();
  expect(orderer.refusal('fifaCoffee@cancelOrder')).toContain('一点时间');
  // Exactly the maker's protected time: the countdown reaches 0 and the same request now passes.
  server.world.moveClock(30_000);
  orderer.ask('fifaCoffee@cancelOrder');
  expect(eventsOf(maker)).toEqual([CoffeeEventType.role_kick]);
  // Taking a maker clears the order's invitations, so the old room number leads nowhere.
  expect(maker.refusal('fifaCoffee@accept', { roomId })).toBe('邀请已经失效');
});

it('corrects the count of a client that asks for invitations which are no more', async () => {
  const player = await TestPlayer.enter(testServer(), 'veteran');
  expect(player.ask('fifaCoffee@getInviteList').inviteList).toEqual([]);
  // The count is pushed although nothing changed, because the client's own number may be stale.
  expect(player.pushed('push@coffeeInvite')).toEqual([{ invite: { num: 0 } }]);
});

it("tells the maker that the orderer's socket has closed, and keeps the order for a while", async () => {
  const { server, maker, drinker, take } = await pair();
  take('cup', 'milk', 'ice');
  drinker.link!.close();
  expect(eventsOf(maker)).toEqual([CoffeeEventType.role_kick]);
  expect(maker.refusal('fifaCoffee@makeCoffee', RIGHT)).toBe('这一单已经结束了');
  const back = await TestPlayer.enter(server, 'veteran');
  expect(back.ask('player@getPlayerInfo').hasCoffeeRoom).toBe(true);
  // The drink is still chosen, but only the orderer is left in the room.
  expect(back.ask('fifaCoffee@enterRoom')).toMatchObject({ coffeeType: 3, players: [{ coffeeRole: 1 }] });
  drinker.link!.close();
  // An hour is well past the ten minutes for which an order is kept.
  server.world.moveClock(HOUR);
  expect((await TestPlayer.enter(server, 'veteran')).ask('player@getPlayerInfo').hasCoffeeRoom).toBe(false);
});

const STEPS = ['cup', 'ice', 'milk', 'serve'];
/**
 * Sixteen cases: either player, leaving by request or by a closed socket, before any step, with a
 * cup, with a full plate, and after serving.
 */
const departures = [0, 1, 3, 4].flatMap(steps =>
  (['orderer', 'maker'] as const).flatMap(who => ['quits', 'is cut off'].map(how => [who, how, steps] as const)),
);

it.each(departures)('frees the other when the %s %s after %i steps', async (who, how, steps) => {
  const { orderer, maker, drinker, barista, take } = await pair();
  const [energy, points] = [playerOf(drinker).energy, playerOf(barista).fifaPoint];
  const [leaver, account, other] = who === 'orderer' ? [orderer, drinker, maker] : [maker, barista, orderer];
  const isServed = steps === STEPS.length;
  for (const step of STEPS.slice(0, steps))
    if (step === 'serve') maker.ask('fifaCoffee@makeCoffee', RIGHT);
    else take(step);
  if (how === 'quits') leaver.ask('fifaCoffee@quit');
  else account.link!.close();
  // Leaving a finished order sends nothing more, so the serving remains the last event. In an
  // unfinished one the other side hears of the dismissal.
  expect(eventsOf(other).at(-1)).toBe(isServed ? CoffeeEventType.make_coffee : CoffeeEventType.role_kick);
  expect(other.ask('fifaCoffee@enterRoom').players).toHaveLength(1);
  // Nothing is given before the end: only a served drink brings 60 energy and 30 points.
  expect([playerOf(drinker).energy - energy, playerOf(barista).fifaPoint - points]).toEqual(
    isServed ? [60, 30] : [0, 0],
  );
});

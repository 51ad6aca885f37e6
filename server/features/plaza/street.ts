import { FuncId } from '../../../src/names/FuncId';
import { FLOAT_EVENT, PLAZA_STREET } from '../../../src/names/society/plaza';
import { refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { bots } from '../../world/bots/bots';
import { pick, pickWeighted } from '../../world/chance';
import { defineCommand } from '../../world/commands';
import { demandOpen } from '../../world/functions';
import type { World } from '../../world/World';
import { addChests, chestCost, FLOATS, type FloatKind } from './chests';
import { inviteByBot } from './coffee/house';
import { dressedUp } from './dressedUp';
import { BEAT, Gathering, readSpot } from './Gathering';

const STREET = 'street';
/** On average, a bot sends a float every so many milliseconds. */
const BOT_FLOATS_EVERY = 100_000;
/** The same for a bot who asks a player to make him a coffee. */
const BOT_ORDERS_EVERY = 300_000;

const area = {
  left: -PLAZA_STREET.limit,
  right: PLAZA_STREET.limit,
  bottom: PLAZA_STREET.bottom,
  top: PLAZA_STREET.top,
};

const plaza: Gathering = new Gathering({
  area,
  crowd: 15,
  bots: bots.map(dressedUp),
  crowdArea: { left: area.left + 200, right: area.right - 200, bottom: area.bottom, top: area.top - 40 },
  push: (account, events) => account.world.push(account, 'push@fifa', { event: { events } }),
  onBeat(world) {
    for (const account of peopleInPlaza(world)) {
      if (world.random() < BEAT / BOT_ORDERS_EVERY) inviteByBot(account);
    }
    if (world.random() >= BEAT / BOT_FLOATS_EVERY) return;
    const sender = pick(world.random, plaza.botsIn(world, STREET));
    sendFloat(world, pickWeighted(world.random, FLOATS), sender.playerName);
  },
});

export const peopleInPlaza = (world: World): Account[] => plaza.rooms.present(world, STREET);

/** Sets a float going: its chests are there for everybody who sees it, as far as he has room for them. */
export function sendFloat(world: World, { type, grade, chests }: FloatKind, playerName: string): void {
  for (const account of peopleInPlaza(world)) {
    const chestNum = addChests(account, grade, chests);
    const float = { playerName, carQuality: type, chestNum, chestQuality: grade, cost: chestCost(grade) };
    world.push(account, 'push@fifa', { event: { events: [{ eventType: FLOAT_EVENT, carList: [float] }] } });
  }
}

for (const command of ['move@enter', 'move@refresh'] as const)
  register(command, ({ account, args }) => {
    demandOpen(account, FuncId.Union);
    plaza.enter(account, STREET, readSpot(args));
    return {};
  });

register('move@move', ({ account, args }) => {
  plaza.move(account, readSpot(args));
  return {};
});

register('move@leave', ({ account }) => {
  plaza.rooms.leave(account);
  return {};
});

defineCommand('float', (_account, world, type) =>
  sendFloat(world, FLOATS[Number(type || 1) - 1] ?? refuse('花车种类为1至7'), pick(world.random, bots).name),
);

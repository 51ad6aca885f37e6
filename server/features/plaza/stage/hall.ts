import { itemReward } from '../../../../content/catalogue/rewards';
import type { ShowRecord, StageEvent, StepRecord } from '../../../../src/features/plaza/stage/records';
import { AUDIENCE, LaolunsiHandlerType, LaolunsiStep } from '../../../../src/names/society/plazaScenes';
import type { Account } from '../../../world/Account';
import { bots } from '../../../world/bots/bots';
import { pick, pickWeighted } from '../../../world/chance';
import { allowed, type Limit, left, use, used } from '../../../world/progress/limits';
import { give } from '../../../world/rewards';
import type { World } from '../../../world/World';
import type { Spot } from '../Crowd';
import { Gathering } from '../Gathering';
import { performersOf } from './performers';
import { phaseOf, publicShow, type Show } from './programme';

const PUBLIC_HALL = 'public';
/** More flowers of one player in one round are not counted. */
const MOST_FLOWERS = 99;

const boxes: Limit = { key: 'stage boxes', period: 'day', max: 5 };
const BOX_CONTENTS = [
  { weight: 4, reward: itemReward('icon_diam', 20) },
  { weight: 4, reward: itemReward('icon_FApoint', 40) },
  { weight: 2, reward: itemReward('icon_draw', 1) },
];

/** What a spectator has been told and has done. It outlasts his leaving, so that coming back fills no second box. */
interface Seat {
  /** The tutorial's show, while he has one. */
  ownShow?: Show;
  /** The one that he was let into: he sees it to its end, even when the next has begun. */
  show?: Show;
  toldStep: string;
  flowerRound: string;
  flowers: number;
}

const seats = new WeakMap<Account, Seat>();

export function seatOf(account: Account): Seat {
  const seat = seats.get(account) ?? { toldStep: '', flowerRound: '', flowers: 0 };
  seats.set(account, seat);
  return seat;
}

const push = (account: Account, events: StageEvent[]) =>
  account.world.push(account, 'push@laurens', { event: { events } });

export const audience: Gathering = new Gathering({
  area: { left: -360, right: 360, bottom: -670, top: -400 },
  crowd: 7,
  bots,
  crowdArea: { ...AUDIENCE, left: -220, right: 220 },
  push,
  onBeat(world, room) {
    const present = audience.rooms.present(world, room);
    for (const account of present) tellStep(account);
    if (!present.some(account => standing(account).step === LaolunsiStep.praise)) return;
    const { playerId } = pick(world.random, audience.botsIn(world, room));
    tellRoom(world, room, { eventType: LaolunsiHandlerType.flower, data: { playerId, myFlowerNum: 1 } });
  },
});

const tellRoom = (world: World, room: string | number, event: StageEvent) =>
  audience.rooms.tell(world, room, 'push@laurens', { event: { events: [event] } });

/** The show that a spectator sees and where it stands, with names for its round and its step. */
function standing(account: Account) {
  const show = seatOf(account).show ?? publicShow(account.world);
  const phase = phaseOf(show, account.world.clock.now());
  const roundKey = `${show.start} ${phase.round}`;
  return { show, ...phase, roundKey, stepKey: `${roundKey} ${phase.step}` };
}

function stepRecord(account: Account): StepRecord {
  const { show, step, round } = standing(account);
  return round === 0
    ? { step }
    : { step, leftNum: show.script.rounds - round + 1, ...performersOf(account.world, show, round) };
}

function tellStep(account: Account): void {
  const { step, stepKey } = standing(account);
  if (seatOf(account).toldStep === stepKey) return;
  seatOf(account).toldStep = stepKey;
  push(account, [{ eventType: LaolunsiHandlerType.step, data: stepRecord(account) }]);
  if (step === LaolunsiStep.quit) audience.rooms.leave(account);
}

/** Lets a player into the public show, or into one of his own. One that is over tells him so by its step. */
export function admit(account: Account, spot: Spot, ownShow?: Show): ShowRecord {
  const seat = Object.assign(seatOf(account), { ownShow, show: ownShow ?? publicShow(account.world) });
  const { show, step, cd, stepKey, roundKey } = standing(account);
  seat.toldStep = stepKey;
  if (step !== LaolunsiStep.quit) audience.enter(account, ownShow ? account.playerId : PUBLIC_HALL, spot);
  return {
    ...stepRecord(account),
    cd: step === LaolunsiStep.comming ? cd : 0,
    myFlowerNum: seat.flowerRound === roundKey ? seat.flowers : 0,
    boxFlowerNum: show.script.boxFlowerNum,
    currBoxNum: used(account, boxes),
    boxLimitNum: allowed(account, boxes),
  };
}

/** Has all who are in the public hall see the show that runs now. */
export function reseat(world: World): void {
  for (const account of audience.rooms.present(world, PUBLIC_HALL)) seatOf(account).show = publicShow(world);
}

/** A flower that comes when the praise is over falls to the floor. */
export function throwFlower(account: Account): void {
  const { world, playerId } = account;
  const [seat, room] = [seatOf(account), audience.rooms.roomOf(account)];
  const { show, step, roundKey } = standing(account);
  if (seat.flowerRound !== roundKey) Object.assign(seat, { flowerRound: roundKey, flowers: 0 });
  if (room === undefined || step !== LaolunsiStep.praise || seat.flowers === MOST_FLOWERS) return;
  tellRoom(world, room, { eventType: LaolunsiHandlerType.flower, data: { playerId, myFlowerNum: ++seat.flowers } });
  if (seat.flowers !== show.script.boxFlowerNum || left(account, boxes) === 0) return;
  use(account, boxes);
  const [reward] = give(account, [pickWeighted(world.random, BOX_CONTENTS).reward]);
  push(account, [{ eventType: LaolunsiHandlerType.box, data: { reward } }]);
}

import { DropTypes } from '../../../src/names/DropTypes';
import { FuncId } from '../../../src/names/FuncId';
import { BRAZIL } from '../../../src/names/town';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { onEveryVisit } from '../../world/accounts/visits';
import { defineCommand, readAmount } from '../../world/commands';
import { isFunctionOpen } from '../../world/functions';
import { defineSlice } from '../../world/Owner';
import { playerOf } from '../../world/player';
import { give } from '../../world/rewards';
import { BEST_BOX, giveStreetBoxes, openStreetBoxes, streetBoxesOf } from '../../world/things/streetBoxes';

const BOX_EVERY = 20 * 60_000;
/** No more are brought while so many lie in the street. */
const MOST_LYING = 5;
/** The grades of the boxes that time brings, in turn. */
const GRADES = [1, 2, 1, 3, 1, 2, 1, 4, 2, 1, 3, 5];

const deliveryData = defineSlice('boxDelivery', () => ({ nextTime: 0, count: 0 }));

// One box for each wait, however long the player was away.
onEveryVisit((account, world) => {
  const delivery = deliveryData(account);
  const now = world.clock.now();
  if (now < delivery.nextTime) return;
  const lying = streetBoxesOf(account).reduce((sum, { num }) => sum + num, 0);
  if (delivery.nextTime && lying < MOST_LYING && isFunctionOpen(account, FuncId.Delivery))
    giveStreetBoxes(account, GRADES[delivery.count++ % GRADES.length]);
  delivery.nextTime = now + BOX_EVERY;
});

register('structure@getGroundChestInfo', ({ account }) => ({
  chestInfo: streetBoxesOf(account).map(heap => ({ ...heap, dropType: DropTypes.streetBox })),
}));

register('structure@receiveGroundChest', ({ account, args }) => ({
  reward: give(account, openStreetBoxes(account, args.int('type', { min: 1 }), args.int('num', { min: 1, max: 99 }))),
}));

defineCommand('streetbox', (account, _world, param) => {
  const grade = readAmount(param);
  demand(grade >= 1 && grade <= BEST_BOX, `请输入1到${BEST_BOX}的品质`);
  giveStreetBoxes(account, grade);
});

const STREETS = new Map([
  ['home', { dlcVersion: 0, useStreetAvatar: '0' }],
  ['spring', { dlcVersion: 0, useStreetAvatar: '1' }],
  ['brazil', { dlcVersion: BRAZIL, useStreetAvatar: '0' }],
]);

// Seen from the next login on.
defineCommand('street', (account, _world, param) => {
  demand(STREETS.has(param), `可选街道：${[...STREETS.keys()].join('、')}`);
  Object.assign(playerOf(account), STREETS.get(param));
});

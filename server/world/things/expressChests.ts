import { DropTypes } from '../../../src/names/DropTypes';
import { defineSlice } from '../Owner';
import { defineHolding } from '../rewards';

/** How many express chests wait, by grade from the lowest. They are given and taken as `chestReward`s. */
export const waitingChests = defineSlice('expressChests', ({ start }) => ({
  counts: start === 'veteran' ? [136, 42, 17, 6, 4] : [3, 0, 0, 0, 0],
}));

defineHolding(DropTypes.streetBox, {
  count: (owner, { id }) => waitingChests(owner).counts[id - 1],
  change(owner, { id }, by) {
    waitingChests(owner).counts[id - 1] += by;
  },
});

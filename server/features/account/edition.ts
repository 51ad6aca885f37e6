import { demand } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import { defineCommand } from '../../world/commands';
import { defineSlice } from '../../world/Owner';

const editionData = defineSlice('edition', () => ({ isReviewer: false }));

/** A store's reviewer sees no list of activities, fewer goods, and stand-ins for some characters. */
export const isReviewer = (account: Account): boolean => editionData(account).isReviewer;

/** What the player's record says of it. */
export function editionSwitches(account: Account) {
  const isInReview = isReviewer(account);
  return { cidOpen: !isInReview, reviewMode: isInReview ? '1' : '0', greenCopyRight: isInReview };
}

// It counts from the next login on; only the list of activities comes back at once.
defineCommand('edition', (account, world, param) => {
  demand(param === 'review' || param === 'full', '请输入 review 或 full');
  editionData(account).isReviewer = param === 'review';
  if (param === 'full') world.push(account, 'push@tips', { tips: { cid: {} } });
});

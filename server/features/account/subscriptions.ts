import { itemReward } from '../../../content/catalogue/rewards';
import { TaskState } from '../../../src/names/TaskState';
import { register } from '../../net/registry';
import { defineSlice } from '../../world/Owner';
import { give, showRewards } from '../../world/rewards';

const FIRST_REWARD = [itemReward('icon_diam', 50), itemReward('icon_energy', 30)];
const KINDS = [1, 2, 3, 4, 5, 6, 7];

/** Kinds of the host's messages that the player has agreed to. */
const subscriptions = defineSlice('subscriptions', () => ({ kinds: [] as number[], isRewarded: false }));

register('scribe@getInfo', ({ account }) => ({
  reward: showRewards(account, FIRST_REWARD),
  rewardState: subscriptions(account).isRewarded ? TaskState.claimed : TaskState.running,
  subscribeList: KINDS.map(subType => ({
    subType,
    subFlag: subscriptions(account).kinds.includes(subType) ? 1 : 0,
    templateId: `local-${subType}`,
  })),
}));

register('scribe@subscribe', ({ account, args }) => {
  const kind = args.int('subTypes', { min: 1, max: KINDS.length });
  const { kinds, isRewarded } = subscriptions(account);
  if (!kinds.includes(kind)) kinds.push(kind);
  subscriptions(account).isRewarded = true;
  return { reward: isRewarded ? [] : give(account, FIRST_REWARD) };
});

register('scribe@cancel', ({ account, args }) => {
  const kind = args.int('subTypes', { min: 1, max: KINDS.length });
  const data = subscriptions(account);
  data.kinds = data.kinds.filter(other => other !== kind);
  return {};
});

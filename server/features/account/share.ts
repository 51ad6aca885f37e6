import { itemReward } from '../../../content/catalogue/rewards';
import { register } from '../../net/registry';
import { type Limit, left, use, used } from '../../world/progress/limits';
import { give, showRewards } from '../../world/rewards';

const REWARDED_SHARES = 3;
const shares: Limit = { key: 'share', period: 'day', max: REWARDED_SHARES };
const REWARD = [itemReward('icon_diam', 20), itemReward('icon_money', 10_000)];

register('player@getShareInfo', ({ account }) => ({
  shareNum: used(account, shares),
  maxShareNum: REWARDED_SHARES,
  reward: showRewards(account, REWARD),
}));

// Further shares are welcome, and earn nothing.
register('player@getShareReward', ({ account }) => {
  if (!left(account, shares)) return {};
  use(account, shares);
  return { reward: give(account, REWARD) };
});

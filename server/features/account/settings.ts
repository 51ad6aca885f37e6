import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { defineSlice } from '../../world/Owner';
import { give } from '../../world/rewards';

/** Each may be redeemed once by every player. */
const GIFTS = new Map<string, Reward[]>([
  ['KICKOFF', [itemReward('icon_diam', 200), itemReward('icon_money', 100_000)]],
  ['HATTRICK', [itemReward('icon_draw', 3)]],
]);

const redeemed = defineSlice('giftCodes', () => ({ codes: [] as string[] }));

register('gift@getGiftByCode', ({ account, args }) => {
  const code = args.text('code', { max: 100 }).trim().toUpperCase();
  const gift = GIFTS.get(code) ?? refuse('兑换码无效');
  const { codes } = redeemed(account);
  demand(!codes.includes(code), '该兑换码已使用');
  codes.push(code);
  return { reward: give(account, gift) };
});

// The player's record says so, too: `canDeletePlayer`.
register('player@deletePlayer', () => refuse('本服务器不支持注销账号'));

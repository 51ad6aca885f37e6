/*
 * Describes a small gift dialog with up to three rewards and one claim button, offered for a
 * top-up of any amount.
 */
import { button, dialog, rewardRow } from '../../kit';

export default dialog(
  'prefab_firstChargeGift',
  {
    view: 'FirstChargeGift',
    size: [660, 580],
    title: '首充赠礼',
    tone: 'pink',
    header: ['wrapped-gift', 'gem-stone', 'ribbon'],
    slogan: '感谢你的支持',
    note: '充值任意金额即可领取',
  },
  rewardRow('rewards', 3, { at: [0, -30] }),
  button('btnBuy', '领取', { at: [0, -186], tone: 'yellow' }),
);

/*
 * Lays out a small one-time offer with a line of text, three rewards and a buy button. The plate
 * and the glow come before the text and the rewards they share a centre with, so that they lie
 * behind them. The text and the button caption start empty.
 */
import { button, dialog, rewardRow, richText, sprite } from '../../kit';

export default dialog(
  'prefab_yyth',
  {
    view: 'YiYuanTeHui',
    size: [680, 680],
    title: '一元特惠',
    tone: 'yellow',
    header: ['coin', 'wrapped-gift', 'glowing-star'],
    slogan: '一元超值礼包',
    note: '每支球队仅此一次',
  },
  sprite('sprite_plate', 'ui/panel/deep', { at: [0, 70], size: [620, 64] }),
  richText('txtNum', '', { at: [0, 70], size: [590, 36], align: 'center', color: '#ffffff' }),
  sprite('glow', 'ui/glow', { at: [0, -70], size: [560, 240] }),
  rewardRow('rewards', 3, { at: [0, -70], side: 140 }),
  button('btnBuy', '', { at: [0, -236], size: [280, 92], tone: 'orange' }),
);

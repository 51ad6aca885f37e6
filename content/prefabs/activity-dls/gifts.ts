import { upTo } from '../../../src/names/upTo';
import { helpButton, itemCell, label, node, rulesWindow, SHOP_CELL, sprite, tabRow } from '../../kit';
import { EVENT_TOP, eventWindow, listBetween } from '../../kit/activities/event';
import { tokenAmount } from '../../kit/activities/summer';

const [WIDTH, HEIGHT] = [158, 174];

/** A week takes two lines, and its last day two places. */
function dayCell(day: number) {
  const place = ((day - 1) % 7) + 8 * Math.floor((day - 1) / 7);
  const isBig = day % 7 === 0;
  const at: [number, number] = [((place % 4) - (isBig ? 1 : 1.5)) * (WIDTH + 4), -Math.floor(place / 4) * (HEIGHT + 4)];
  return node(
    `day${day}`,
    { at, hidden: true },
    sprite('sprite_bg', 'ui/row/green', { size: [isBig ? 2 * WIDTH + 4 : WIDTH, HEIGHT] }),
    isBig &&
      [-1, 1].map(side => sprite(`sparkle${side}`, 'ui/icon/sparkles', { at: [side * 104, -14], size: [64, 64] })),
    label('label_day', '', { at: [0, 60], style: 'strong', fontSize: 25 }),
    itemCell('card', { at: [0, -18], scale: 0.9 }),
  );
}

export const prefabs = {
  'summergift/prefab_summergift': eventWindow(
    'prefab_summergift',
    {
      view: 'SummerGift',
      title: '夏日好礼',
      tone: 'pink',
      header: ['beach-with-umbrella', 'wrapped-gift', 'tropical-drink'],
      slogan: '天天有好礼',
      note: '',
    },
    tabRow(
      'btngroup',
      [
        ['btn_low', ''],
        ['btn_mid', ''],
        ['btn_high', ''],
      ],
      { at: [-34, EVENT_TOP - 44], tab: [184, 66] },
    ),
    helpButton([292, EVENT_TOP - 44], 'btn_tip'),
    node('days', { at: [0, EVENT_TOP - 180] }, upTo(14).map(dayCell)),
  ),
  'summergift/prefab_summergift_tip': rulesWindow(
    'prefab_summergift_tip',
    { tone: 'pink', size: [640, 560] },
    '好礼分为三档。一天之内充值达到某一档的金额，就能领取该档下一天的好礼。',
    '达到较高一档时，较低的档位同时达成。',
    '天数不必连续，每档最多领取14天，请在活动结束前领取。',
  ),
  'shop/prefab_dlsshop': eventWindow(
    'prefab_dlsshop',
    {
      view: 'DLSShop',
      title: '盛夏商店',
      tone: 'blue',
      header: ['convenience-store', 'watermelon', 'soft-ice-cream'],
      slogan: '代币换好礼',
      note: '参加盛夏的各项活动获得代币',
      isTimed: false,
    },
    label('label_held', '我的代币', { at: [70, EVENT_TOP - 32], style: 'strong', fontSize: 26 }),
    tokenAmount('res', { at: [230, EVENT_TOP - 32] }),
    listBetween('tableview', [EVENT_TOP - 62], SHOP_CELL, { perLine: 3, gap: [0, 4] }),
  ),
};

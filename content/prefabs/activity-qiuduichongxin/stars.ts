/*
 * Builds a track window with a free column and a paid column, and the row that repeats under those
 * headings. A row has one free item, two gift items and a buy button. The name item1 occurs under
 * both 'reward' and 'gift', so look it up through its parent.
 */
import { itemCell, label, moneyButton, node } from '../../kit';
import { TRACK_ROW, trackRow } from '../../kit/activities/activity';
import { EVENT_TOP, eventWindow, listBetween } from '../../kit/activities/event';
import { tag } from '../../kit/competitions/competition';

/**
 * The heading tags reach down to EVENT_TOP - 46, and the list starts 6 below that.
 */
const HEADING = EVENT_TOP - 24;

/**
 * The free tag and the free item share x -164, so move them together. Gift items fall at x -30 and
 * 82. The claimed label has the buy button's centre and starts hidden, ready to take its place.
 */
export const prefabs = {
  prefab_qiuduichongxin: eventWindow(
    'prefab_qiuduichongxin',
    {
      view: 'QiuDuiChongXin',
      title: '球队冲星',
      tone: 'yellow',
      header: ['glowing-star', 'chart-increasing', 'soccer-ball'],
      slogan: '群星闪耀',
      note: '首发球员星级越高，奖励越多',
    },
    tag('title_reward', '免费', 'green', { at: [-164, HEADING], size: [112, 44] }),
    tag('title_gift', '冲星礼包', 'orange', { at: [110, HEADING], size: [410, 44] }),
    listBetween('tableview', [EVENT_TOP - 52], TRACK_ROW, { gap: [0, 0] }),
  ),
  prefab_lineNode: trackRow(
    'prefab_lineNode',
    'yellow',
    node('reward', {}, itemCell('item1', { at: [-164, 0], scale: 0.88 })),
    node(
      'gift',
      {},
      [1, 2].map(n => itemCell(`item${n}`, { at: [112 * n - 142, 0], scale: 0.88 })),
    ),
    moneyButton('btn_buy', { at: [228, 0], size: [152, 72], textName: 'label_btn' }),
    label('lb_use', '已领取', { at: [228, 0], style: 'hint', fontSize: 28, hidden: true }),
  ),
};

/*
 * Builds a purple event window with three tabs over three panes, and the row for its point lists.
 * The recruiting pane starts visible and the other two hidden. Both point lists are named
 * 'tableview', so they can only be told apart through their parent pane.
 */
import { label, node, tabRow } from '../../kit';
import { EVENT_TOP, eventWindow, linkedPacks } from '../../kit/activities/event';
import { pointList, pointRow } from '../../kit/activities/points';

/**
 * Tabs are 64 high and centred at EVENT_TOP - 36, so they end at EVENT_TOP - 68 and the panes
 * begin 8 below. The score label lies outside the panes, so switching them leaves it in place.
 */
const TOP = EVENT_TOP - 76;
const icon = (name: string) => `activity-mingrentangzhuli:${name}`;

export const prefabs = {
  prefab_mingrentangzhuliView: eventWindow(
    'prefab_mingrentangzhuliView',
    {
      view: 'MingRenTangZhuLiView',
      title: '名人堂助力',
      tone: 'purple',
      header: ['classical-building', 'crown', 'crystal-ball'],
      slogan: '致敬传奇',
      note: '招募与洗炼名宿，积分换好礼',
      timeCaption: '剩余时间',
    },
    tabRow(
      'tabGroup',
      [
        ['btn_zhaomu', '招募积分'],
        ['btn_xilian', '洗炼积分'],
        ['btn_gift', '助力礼包'],
      ],
      { at: [0, EVENT_TOP - 36], tab: [206, 64] },
    ),
    label('txt_score', '', { at: [140, TOP - 26], size: [350, 32], style: 'hint', align: 'right' }),
    node('zhaomuView', {}, pointList('tableview', TOP, icon('sprite_zhaomujifen'))),
    node('xilianView', { hidden: true }, pointList('tableview', TOP, icon('sprite_xiliajifen'))),
    node('giftView', { hidden: true }, linkedPacks(TOP)),
  ),
  prefab_lineNode: pointRow('purple', icon('sprite_zhaomujifen')),
};

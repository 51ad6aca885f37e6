/*
 * Builds the windows of a women's festival: packs, a seven-day login, a star goal and rewards for
 * accumulated top-ups. The first three come whole from festival builders, while the last is an
 * event window filled with a list. Rows are exported as prefabs of their own next to their
 * windows.
 */
import { TASK_ROW, taskRow } from '../../kit';
import { EVENT_TOP, eventWindow, listBetween } from '../../kit/activities/event';
import { loginWindow, packWindow, starGoalRow, starGoalWindow } from '../../kit/activities/festival';

/**
 * The accumulated top-up list takes TASK_ROW as its row size and its row prefab is made by
 * taskRow, so the two belong together. The tones are repeated by hand as well: red for the star
 * goal and its row, pink for the top-up window and its row.
 */
export const prefabs = {
  'charge/prefab_women_charge': packWindow('prefab_women_charge', {
    view: 'WomenCharge',
    title: '女神礼包',
    tone: 'pink',
    header: ['shopping-bags', 'tulip', 'ribbon'],
    slogan: '宠爱自己',
    note: '节日限定，售完即止',
  }),
  'login/prefab_women_login': loginWindow('prefab_women_login', {
    view: 'WomenLogin',
    title: '女神登录',
    tone: 'purple',
    header: ['bouquet', 'spiral-calendar', 'butterfly'],
    slogan: '每天一束花',
    note: '登录七天，橙卡球员来报到',
  }),
  'upstar/prefab_women_upstar': starGoalWindow('prefab_women_upstar', {
    view: 'WomenStar',
    title: '铿锵玫瑰',
    tone: 'red',
    header: ['rose', 'glowing-star', 'soccer-ball'],
    slogan: '绽放在绿茵场',
    note: '培养指定球员，领取好礼',
  }),
  'upstar/prefab_lineNode': starGoalRow('prefab_lineNode', 'red'),
  'leichong/prefab_women_accumulatecharge': eventWindow(
    'prefab_women_accumulatecharge',
    {
      view: 'WomenLeiChong',
      title: '女神累充',
      tone: 'pink',
      header: ['crown', 'gem-stone', 'ring'],
      slogan: '加冕时刻',
      note: '累计充值，赢取传奇套装',
    },
    listBetween('tableview', [EVENT_TOP], TASK_ROW),
  ),
  'leichong/prefab_women_accumulatecharge_node': taskRow('prefab_women_accumulatecharge_node', { tone: 'pink' }),
};

import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { Actions } from '../../../../src/net/Network';
import type { Move } from '../../harness/moves';
import { type ActivityCase, byList, FIRST_SLOT, hud, rewards } from '../ActivityCase';

/** Looks at the preview, and takes the first pack. */
const chain = (id: ActivityId, window: string, preview: string, way: Move[]): ActivityCase => ({
  id,
  way,
  window,
  hasDot: true,
  take: [
    `${window}/window/btnDetail`,
    game => game.advance(3),
    `${preview}/window/btn_close`,
    `${window}/window/tbview/view/content/prefab_lineNode/btn`,
  ],
  afterwards: ['window/tbview', /^[^免]*¥6/],
  again: 1,
});

const own = (name: string) => [hud(`left_top/btn_list_horizontal/btn_${name}`)];

export const cases: ActivityCase[] = [
  {
    ...chain(ActivityId.HaoLi, 'prefab_haoli', 'prefab_haoliPreview', byList(ActivityId.HaoLi)),
    with: [ActivityId.Moren],
  },
  chain(ActivityId.HaoLi2, 'prefab_haoli2', 'prefab_haoliPreview', own('haoli2')),
  chain(ActivityId.MagicMan, 'prefab_magicman', 'prefab_magicmanPreview', own('magicman')),
  ...[ActivityId.DLS_lianhuangou, ActivityId.GongFangDuiJue, ActivityId.JinXueJiuShu].map(id =>
    chain(id, 'prefab_lianhuangou', 'prefab_lianhuangouPreview', [FIRST_SLOT]),
  ),
  {
    id: ActivityId.SaiYaRen,
    way: [hud('left_top/btn_list/btn_saiyaren'), game => game.advance(1), 'prefab_saiyaren/window/btnGet', rewards],
    window: 'prefab_saiyaren_2',
    hasDot: false,
    take: ['prefab_saiyaren_2/window/btnGet'],
    afterwards: ['window/btnGet', '已领取'],
    again: [Actions.PayCreateOrder, `activity_${ActivityId.SaiYaRen}_2`, '', ''],
  },
  {
    id: ActivityId.WordQiuWang,
    way: [FIRST_SLOT],
    window: 'prefab_wordqiuwang',
    hasDot: false,
    take: ['prefab_wordqiuwang/window/btnGet'],
    afterwards: ['window/btnGet', '已购买'],
    again: [Actions.PayCreateOrder, `activity_${ActivityId.WordQiuWang}_1`, '', ''],
  },
];

import { count, type Deed } from '../../../../server/world/progress/counters';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import type { Move } from '../../harness/moves';
import { type ActivityCase, FIRST_SLOT, festivalBanner, hud, rewards } from '../ActivityCase';

const claimIn =
  (path: string): Move =>
  game =>
    game.tapText(path, '领取');

/** A task brings the points for the first level. */
const scoreEvent = (id: ActivityId, window: string, button: string, deed: Deed): ActivityCase => ({
  id,
  way: [button],
  window,
  progress: account => count(account, deed, 10),
  hasDot: true,
  take: [
    `${window}/window/tabGroup/btn_task`,
    claimIn(`${window}/window/taskView`),
    rewards,
    `${window}/window/tabGroup/btn_reward`,
    claimIn(`${window}/window/progressView`),
  ],
  afterwards: ['window/progressView/scoreNode/lb_score', /100$/],
  again: 2,
});

const RUSH = 'prefab_activity_droprush/window';
const KITS = 'prefab_baqiangrongyaoView/window';

export const cases: ActivityCase[] = [
  scoreEvent(ActivityId.CQZX, 'prefab_cqzx', FIRST_SLOT, 'matchWon'),
  scoreEvent(ActivityId.EquipGo, 'prefab_equipGo', hud('left_top/btn_list/btn_equipGo'), 'equipmentDrawn'),
  {
    id: ActivityId.droprush,
    way: [FIRST_SLOT],
    window: 'prefab_activity_droprush',
    progress: account => count(account, 'playerDrawn', 30),
    hasDot: true,
    take: [
      ...[1, 2, 3].flatMap(() => [claimIn(`${RUSH}/task`), rewards]),
      game => game.waitForText(`${RUSH}/task/label_round`, '2/5'),
      `${RUSH}/tags/tag2`,
      game => game.tapText(`${RUSH}/gift`, '免费'),
    ],
    afterwards: ['window/gift', '剩余 3/3'],
    again: 0,
  },
  {
    id: ActivityId.Empress,
    with: [ActivityId.ValentinePack],
    way: [FIRST_SLOT, festivalBanner(ActivityId.Empress)],
    window: 'prefab_empressOrder',
    progress: account => count(account, 'matchPlayed', 40),
    hasDot: true,
    take: [
      game => game.waitFor('prefab_empressOrder/window/sprite_blame'),
      'prefab_empressOrder/window/progressView/btn_getLow',
    ],
    afterwards: ['window/lvIcon', /^2$/],
    again: 1,
  },
  {
    id: ActivityId.BaQiangRongYao,
    way: [FIRST_SLOT],
    window: 'prefab_baqiangrongyaoView',
    hasDot: true,
    take: [
      `${KITS}/tableview/view/content/prefab_libao_node/btn_buy`,
      game => game.tapText('prefab_tip_window', '确认'),
      rewards,
      `${KITS}/liangou/rewardNode/item1/card`,
    ],
    afterwards: ['window/tableview', '¥30'],
    again: 2,
  },
  {
    id: ActivityId.QiuDuiChongXin,
    way: [FIRST_SLOT],
    window: 'prefab_qiuduichongxin',
    hasDot: true,
    take: ['prefab_qiuduichongxin/window/tableview/view/content/prefab_lineNode/reward/item1'],
    afterwards: ['window/tableview', '¥128'],
    again: '',
  },
];

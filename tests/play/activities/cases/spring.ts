import { itemReward } from '../../../../content/catalogue/rewards';
import { count } from '../../../../server/world/progress/counters';
import { countHeld, take } from '../../../../server/world/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { type ActivityCase, FIRST_SLOT, festivalBanner, rewards } from '../ActivityCase';

const HUB = 'prefab_peaksummer/window';

const inList = (id: ActivityId) => ({
  id,
  with: [ActivityId.CNYbianPao],
  way: [FIRST_SLOT, `${HUB}/btn_more`, festivalBanner(id)],
});

export const cases: ActivityCase[] = [
  {
    id: ActivityId.CNYbianPao,
    way: [FIRST_SLOT],
    window: 'prefab_peaksummer',
    progress(account) {
      const held = countHeld(account, itemReward('icon_firecracker', 1));
      if (held > 0) take(account, [itemReward('icon_firecracker', held)]);
    },
    hasDot: true,
    take: [
      `${HUB}/btn_Pack`,
      game => game.tapText('prefab_pack/window/tableview', '免费'),
      rewards,
      'prefab_pack/window/btn_close',
      `${HUB}/btnUse`,
    ],
    afterwards: ['window/btnUse', '抽1次'],
    again: '',
  },
  {
    ...inList(ActivityId.CNYSign),
    window: 'prefab_CNYSign',
    hasDot: true,
    take: [],
    afterwards: ['window/content/day9', '第9天'],
    again: -1,
  },
  {
    ...inList(ActivityId.CNYshop),
    window: 'prefab_CNYShop',
    progress: account => count(account, 'paid', 30),
    hasDot: true,
    take: [
      game => game.tapText('prefab_CNYShop/window/tableview', '免费'),
      rewards,
      'prefab_CNYShop/window/node_reward/reward1',
    ],
    afterwards: ['window/lb_value', '30'],
    again: '',
  },
  {
    ...inList(ActivityId.CNYbaiNian),
    window: 'prefab_CNYbainian',
    hasDot: true,
    take: [
      ...[1, 2, 3].flatMap(place => [`prefab_CNYbainian/window/greetings/btn_bainian${place}`, rewards]),
      'prefab_CNYbainian/window/content/btn_rank',
      game => game.waitFor(() => game.textOf('prefab_rankRedbag/window/node_myRank/score') === '24'),
      'prefab_rankRedbag/window/btn_close',
      'prefab_CNYbainian/window/content/btn_exchange',
    ],
    afterwards: ['window/greetings/btn_bainian2', '已拜年'],
    again: 2,
  },
];

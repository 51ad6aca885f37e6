/*
 * Lists the node paths that activity prefabs must contain, by module and prefab; numbered rows are
 * sampled, such as members 1, 9 and 11.
 */
import type { Contracts } from '.';

export const contracts: Contracts = {
  'activity-mix': { prefab_activityMix: ['mask', 'content', 'btnLast', 'btnNext'] },
  'activity-buildteam': {
    prefab_buildteam: [...[1, 9, 11].map(n => `window/content/member${n}`), 'window/reward/intro/btnGet'],
  },
  'activity-leagueopen': { prefab_leagueopen: ['window/content1', 'window/content2', 'window/reward/intro/btnGet'] },
  'activity-sign': { prefab_sign: ['mask', 'window/content/day1/cardNode', 'window/content/day7/roleNode/role'] },
};

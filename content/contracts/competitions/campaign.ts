/*
 * Lists the node paths needed in the campaign's map, stage detail and star collection prefabs. The
 * paths of the numbered missions are generated and spread into the fixed list.
 */
import type { Contracts } from '..';

/**
 * Each number gives two paths, eighteen in all: 3 gives Mission/mission3/starGroup/star3/blank and
 * MissionVice/mission3.
 */
const stages = [1, 2, 3, 4, 5, 6, 7, 8, 9].flatMap(i => [
  `Mission/mission${i}/starGroup/star3/blank`,
  `MissionVice/mission${i}`,
]);

/** Nodes of the campaign's screens that tutorials point at, and those that code takes without asking. */
export const contracts: Contracts = {
  mission: {
    prefab_mission: [
      ...stages,
      'btn_collect/bg',
      'btn_leagueopen',
      'btn_drop',
      'task/btn_task',
      'task/sprite_light',
      'swipe',
      'hand',
      'repairStar/tableview/view/content',
    ],
    prefab_missionDetail: [
      'bottom/btnGroup/btn_league',
      'bottom/label_cost',
      'bottom/costHp',
      'bottom/label_require',
      'bottom/rewardList/Node5',
      'bottom/advert',
      'top/tag',
      'top/label_require',
    ],
    prefab_collectStar: ['bg', 'carParent/car', 'airParent/air', 'rolePosGroup/rolePos5', 'roleGroup/role5', 'role'],
  },
};

import type { Contracts } from '..';

/** Tutorials point at these. */
export const contracts: Contracts = {
  bisaienter: {
    prefab_bisaiEnter: [
      ...['btnMatch', 'btnArena', 'btnChallenge', 'btnRank', 'btnHot'].map(name => `pages/page1/${name}`),
      'pages/page2/btnTeam',
    ],
  },
  match: {
    match: [
      ...['top/btn_challenge', 'top/btn_back', 'middle/grid'].map(path => `main/${path}`),
      ...['btn_cangpin', 'btn_sale', 'btn_market'].map(name => `main/bottom/${name}`),
    ],
  },
  arena: {
    prefab_arenaView: [
      'bg/sprite_ground_bg/common',
      'bg/sprite_ground_bg/content/prefab_competitorView/ItemList/view/content/competitor3/btn_league',
    ],
  },
  bisaichallenge: {
    prefab_challengeEnter: [
      'content/prefab_week/scroll/view/content/btnCard1',
      'content/prefab_week/detail/prefab_weekDetail/window/tbview',
    ],
  },
  matchrank: {
    prefab_rankMain: ['bg/common/btnReward', 'bg/match/btnFormat', 'bg/match/btnMatch'],
    prefab_rewardView: ['window/btnGroup/lv'],
  },
  teambattle: {
    prefab_teambattle: ['formations', 'infos', 'missions/tableview/view/content'].map(
      path => `mission/prefab_teambattle_mission/${path}`,
    ),
    prefab_teambattle_join: ['window/btn_create'],
    prefab_teambattle_create: ['window/btn_create'],
    prefab_teambattle_team: ['window/btn_share'],
  },
};

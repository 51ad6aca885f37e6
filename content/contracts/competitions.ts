import type { Contracts } from '.';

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
};

/** Prefab paths of the screens that are opened from many places. A path is opened together with the module that holds it. */
export const UI = {
  login: 'login',
  main: 'main',
  team: 'team',
  role: 'role',
  embattle: 'embattle',
  battle: 'battle',
  match: 'match',
  market: 'market',
  socialize: 'socialize',
  pay: 'pay',
  question: 'prefab_question',
  union: 'prefab_union_canvas',
  scene: 'prefab_scene_canvas',
  huache: 'prefab_huache',
  userAgreement: 'prefab_useragreement',
  teambattle: 'prefab_teambattle',
  guess: 'prefab_guess',
  privilegeOpen: 'prefab_privilege_open', // Pay
  activity_firstcharge: 'prefab_activity_firstcharge',
  activity_coach: 'prefab_coach',
  activity_list: 'prefab_activity_list',
  activity_rushMatch: 'prefab_activity_rushmatch',
  activity_supply: 'prefab_activity_supply',
  activity_warOrder: 'prefab_warorder',
  activity_moren: 'prefab_moren',
  activity_sevenrush: 'prefab_sevenrush',
  activity_leagueOpen: 'prefab_leagueopen',
  activity_buildteam: 'prefab_buildteam',
  activity_dailygift: 'prefab_dailygift',
  activity_accumulatecharge: 'prefab_activity_accumulatecharge',
  activity_leichong: 'prefab_leichong',
  activity_EquipGo: 'prefab_equipGo',
  activity_firstchargegift: 'prefab_firstChargeGift',
  activity_dailycharge: 'prefab_dailyCharge',
  activity_weekcharge: 'prefab_weekCharge',
  share_guess: 'prefab_share_guess',
  share_drop: 'prefab_share_drop',
  share_equip: 'prefab_share_equip',
  douyin_sidebar: 'prefab_douyinsidebar', // Douyin
  goodreview: 'prefab_goodreview',
  douyin_addtodesk: 'prefab_douyinaddtodesk', // Douyin
  douyin_subscribe: 'prefab_douyinSubscribe', // Douyin
  rank_unionteam: 'prefab_rank_unionteam',
  zfb_pcImport: 'prefab_zfbpc_import', // GameClub
  qualifiersListView: 'prefab_qualifiersList', // SPCup_Ruwei
  entryListView: 'prefab_entryList', // SPCup_Ruwei
  jingcai_record: 'prefab_jingcai_record', // SPCup_Cup
  worldcup_jingcai_record: 'prefab_worldcup_jingcai_record', // WorldCup_Cup
} as const;

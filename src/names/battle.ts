/** Kind of a match in the match records; the last two are bets on matches. */
export enum BattleType {
  Fuben = 1, // campaign stage
  Match = 2, // league
  Arena = 3,
  TiaoZhan = 4, // weekly challenge
  Rank = 5, // ranked ladder
  Team = 6, // team battle
  Tanhe = 7, // impeachment of a club's captain
  Hot = 8,
  KFMatch = 9, // cross-server club league
  SpCup = 10, // cross-server cup
  SPCup_xiaozu = 11, // its group stage
  SPCup_taotai = 12, // its knockout stage
  WorldCup = 13,
  WorldCup_xiaozu = 14,
  WorldCup_taotai = 15,
  Pipei = 16, // matchmaking ladder
  KFMatch2 = 17, // second generation of the club league and the cup
  SpCup2 = 18,
  SPCup_xiaozu2 = 19,
  SPCup_taotai2 = 20,
  Guess_SPCup = 1000,
  Guess_WorldCup = 1001,
}

/** Kind of a match inside an activity. */
export enum ActivityBattleType {
  Dianqiu = 1,
}

/** The scripted matches of the tutorial. */
export enum GuideBattle {
  partice = 1,
  skill = 2,
  upLevel = 3,
  countrySide = 4,
  guestFight = 5,
}

/*
 * Describes matches played against the game server and the modes that create them. The match
 * commands mirror the rtmatch ones of the live matches, with the same slots for startRound,
 * doUpdate and getCd, but add ways to end or skip a match. League, arena and clubArmy each have
 * their own command to create one. MatchCreateArenaMatch and CreateArenaMatch send the same
 * request.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * Not every question starts with get: arena@rankInfo, arena@shopInfo and arena@fightRecord pass
 * isQuestion by their endings. The reverse happens as well, as NewLeagueInfo sends
 * league@beginNewSeason, which is no question. MatchEnd and MatchEnd2 are different commands,
 * match@end and match@endMatch, and can't stand in for each other.
 */
const game = toServer(ServerType.GameServer);

/** Matches that the game server decides: league, arena, rankings and hot matches. */
export const matchesActions = {
  MatchStartRound: game('match@startRound', 'round={}&frameNum={}'),
  MatchDoUpdate: game('match@doUpdate', 'arg={}&frameNum={}'),
  MatchDoWaitUpdate: game('match@doWaitUpdate', 'arg={}&frameNum={}'),
  MatchGetStat: game('match@getMatchStat'),
  MatchEnd: game('match@end'),
  MatchEnd2: game('match@endMatch'),
  MatchJump: game('match@oneKeyOver'),
  MatchHalfReady: game('match@halfReady'),
  MatchGetQteCd: game('match@getCd', 'frameNum={}'),
  MatchReenter: game('match@reEnterMatch'),

  LeagueInfo: game('league@getInfo'),
  NewLeagueInfo: game('league@beginNewSeason'),
  LastResultLeagueInfo: game('league@getLastRoundResult'),
  IndexResultLeagueInfo: game('league@getRoundResult', 'round={}'),
  BuyLeagueTimes: game('league@buyTimes', 'times={}'),
  LeagueCreateMatch: game('league@createMatch'),
  LeagueTalkEvent: game('league@getEvent'),
  UpdateBuffResult: game('league@updateEventBuff', 'eventId={}'),
  LeagueGetChooseCoachSkill: game('league@getCoachEvent'),
  LeagueChooseCoachSkill: game('league@updateCoachEvent', 'id={}'),
  LeagueGetAllCoachSkill: game('league@getCoachEventInfo'),
  test: game('league@simulateNext'),

  MatchCreateArenaMatch: game('arena@createArenaMatch', 'arenaId={}'),
  GetArenaInfo: game('arena@getInfo'),
  CreateArenaMatch: game('arena@createArenaMatch', 'arenaId={}'),
  RefreshArenaOpponent: game('arena@refreshOpponent'),
  ClearArenaFightCD: game('arena@clearFightCD'),
  BuyArenaFightTimes: game('arena@buyFightTimes', 'num={}'),
  GetArenaRankInfo: game('arena@rankInfo'),
  GetArenaFightRecord: game('arena@fightRecord'),
  GetArenaShopInfo: game('arena@shopInfo'),
  BuyArenaShopItem: game('arena@buyShop', 'id={}&num={}'),
  RefreshArenaShopItem: game('arena@refreshShop'),
  PreviewBuyFightTimes: game('arena@previewBuyFightTimes', 'num={}'),

  GetRankInfo: game('rank@getRankInfo', 'type={}'),

  HotGetPowerInfo: game('clubArmy@getPowerInfo', 'powerId={}'),
  HotGetPowerList: game('clubArmy@getPowerList'),
  HotGetArmyInfo: game('clubArmy@getArmyInfo', 'armyId={}'),
  HotCreateMatch: game('clubArmy@createMatch', 'armyId={}'),
  HotGetPointReward: game('clubArmy@getPointReward', 'id={}'),
};

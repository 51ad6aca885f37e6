/*
 * Holds two parallel sets of records, in which the prefixes cl and clm of one set answer to kl and
 * klm of the other. Within a set, sign-up, formations and support go to the game server, while
 * standings, results and schedules go to the match server. A change to one set usually has a
 * counterpart in the other, with the same slots.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * These commands carry no matchId. The reward overview cl@getLeagueRewardInfo is a question for
 * isQuestion, because Reward rules a command out only at its very end.
 */
const game = toServer(ServerType.GameServer);
/**
 * Here clubId and matchId come first, then leagueLv or round where needed. Breakers builds its key
 * from command and args, so clm@getRoundResult&7&42&3 and klm@getRoundResult&7&42&3 rest
 * independently.
 */
const match = toServer(ServerType.KFMatchServer);

/** Both generations of the cross-server club league. */
export const clubLeagueActions = {
  ClGetTeamResultInfo: game('cl@getTeamResultInfo'),
  ClGetHistoryChampionInfo: game('cl@getHistoryChampionInfo'),
  ClGetLeagueRewardInfo: game('cl@getLeagueRewardInfo'),
  KFMatchGetBannerInfo: game('cl@getBannerInfo'),
  KFMatchGetInfo: game('cl@getInfo'),
  KFMatchSignUp: game('cl@signUp'),
  KFMatchSetCoachPlayer: game('cl@setCoachPlayer', 'targetId={}'),
  KFMatchSaveFormation: game('cl@saveFormation'),
  KFMatchSaveHalfFormation: game('cl@saveHalfFormation', 'id={}'),
  KFMatchBattleGetFormation: game('cl@getHalfFormation', 'id={}'),
  KFMatchSupport: game('cl@support', 'id={}'),

  ClmGetScoreRankInfo: match('clm@getScoreRankInfo', 'clubId={}&matchId={}&leagueLv={}'),
  KFMatchGetMatchInfo: match('clm@getMatchInfo', 'clubId={}&matchId={}'),
  KFMatchGetRoundResult: match('clm@getRoundResult', 'clubId={}&matchId={}&round={}'),
  KFMatchGetLastRoundResult: match('clm@getLastRoundResult', 'clubId={}&matchId={}'),
  KFMatchGetMatchSchedule: match('clm@getMatchSchedule', 'clubId={}&matchId={}'),

  KlGetTeamResultInfo: game('kl@getTeamResultInfo'),
  KlGetHistoryChampionInfo: game('kl@getHistoryChampionInfo'),
  KlGetLeagueRewardInfo: game('kl@getLeagueRewardInfo'),
  KKFMatchGetBannerInfo: game('kl@getBannerInfo'),
  KKFMatchGetInfo: game('kl@getInfo'),
  KKFMatchSignUp: game('kl@signUp'),
  KKFMatchSetCoachPlayer: game('kl@setCoachPlayer', 'targetId={}'),
  KKFMatchSaveFormation: game('kl@saveFormation'),
  KKFMatchSaveHalfFormation: game('kl@saveHalfFormation', 'id={}'),
  KKFMatchBattleGetFormation: game('kl@getHalfFormation', 'id={}'),
  KKFMatchSupport: game('kl@support', 'id={}'),

  KlmGetScoreRankInfo: match('klm@getScoreRankInfo', 'clubId={}&matchId={}&leagueLv={}'),
  KKFMatchGetMatchInfo: match('klm@getMatchInfo', 'clubId={}&matchId={}'),
  KKFMatchGetRoundResult: match('klm@getRoundResult', 'clubId={}&matchId={}&round={}'),
  KKFMatchGetLastRoundResult: match('klm@getLastRoundResult', 'clubId={}&matchId={}'),
  KKFMatchGetMatchSchedule: match('klm@getMatchSchedule', 'clubId={}&matchId={}'),
};

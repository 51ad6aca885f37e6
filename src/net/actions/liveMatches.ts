/*
 * Addresses the same live-match and chat commands to three servers, so a record's server matters
 * as much as its command. A match is joined with matchId and matchType, then played with commands
 * that carry a frameNum where timing counts. The KF and KKF twins are separate objects on purpose
 * of the re-pointing: were one an alias of the other, it would move along.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * The prefix of a property is part of its behaviour here, so renaming KFMatchBattleChat would take
 * it out of the re-pointing.
 */
const match = toServer(ServerType.KFMatchServer);
/**
 * Joining and leaving use the same commands and slots as on the other two servers.
 */
const cup = toServer(ServerType.KFSPCup);
/**
 * Breakers leaves the server out of its key: matchChat@getInfo with one chatType is the same
 * question here and on the cup server, and a rest for one holds for both.
 */
const world = toServer(ServerType.WorldCup);

/** Live matches between servers, and the chat over them. */
export const liveMatchesActions = {
  KFMatchJoin: match('rtmatch@joinMatch', 'matchId={}&matchType={}'),
  KFMatchLeave: match('rtmatch@leaveMatch'),
  // Records that begin "KFMatchBattle" are re-pointed to the server of each live match; their "KKFMatch" twins stay.
  KFMatchBattleStartRound: match('rtmatch@startRound', 'round={}&frameNum={}'),
  KFMatchBattleDoUpdate: match('rtmatch@doUpdate', 'arg={}&frameNum={}'),
  KFMatchBattleDoWaitUpdate: match('rtmatch@doWaitUpdate', 'arg={}&frameNum={}'),
  KFMatchBattleGetCD: match('rtmatch@getCd', 'frameNum={}'),
  KFMatchBattleGetHalfCD: match('rtmatch@getHalfCd'),
  KFMatchBattleGetHalfTimeInfo: match('rtmatch@getHalfTimeInfo'),
  KFMatchBattleHalfReady: match('rtmatch@halfReady'),
  KFMatchBattleReenter: match('rtmatch@reEnterMatch'),
  KFMatchBattlePing: match('rtmatch@ping', 'frameNum={}'),
  KFMatchBattleGetResult: match('rtmatch@getMatchResult', 'matchId={}'),
  KKFMatchJoin: match('rtmatch@joinMatch', 'matchId={}&matchType={}'),
  KKFMatchLeave: match('rtmatch@leaveMatch'),
  KKFMatchBattleStartRound: match('rtmatch@startRound', 'round={}&frameNum={}'),
  KKFMatchBattleDoUpdate: match('rtmatch@doUpdate', 'arg={}&frameNum={}'),
  KKFMatchBattleDoWaitUpdate: match('rtmatch@doWaitUpdate', 'arg={}&frameNum={}'),
  KKFMatchBattleGetCD: match('rtmatch@getCd', 'frameNum={}'),
  KKFMatchBattleGetHalfCD: match('rtmatch@getHalfCd'),
  KKFMatchBattleGetHalfTimeInfo: match('rtmatch@getHalfTimeInfo'),
  KKFMatchBattleHalfReady: match('rtmatch@halfReady'),
  KKFMatchBattleReenter: match('rtmatch@reEnterMatch'),
  KKFMatchBattlePing: match('rtmatch@ping', 'frameNum={}'),
  KKFMatchBattleGetResult: match('rtmatch@getMatchResult', 'matchId={}'),
  WorldMatchJoin: world('rtmatch@joinMatch', 'matchId={}&matchType={}'),
  WorldMatchLeave: world('rtmatch@leaveMatch'),
  SPCupMatchJoin: cup('rtmatch@joinMatch', 'matchId={}&matchType={}'),
  SPCupMatchLeave: cup('rtmatch@leaveMatch'),

  KFMatchBattleChat: match('matchChat@send', 'chatType={}&msg={}'),
  KKFMatchBattleChat: match('matchChat@send', 'chatType={}&msg={}'),
  WorldMatchJingcaiGetChatInfo: world('matchChat@getInfo', 'chatType={}'),
  WorldMatchJingcaiChatSend: world('matchChat@send', 'chatType={}&msg={}'),
  SPCupJingcaiChatSend: cup('matchChat@send', 'chatType={}&msg={}'),
  SPCupJingcaiGetChatInfo: cup('matchChat@getInfo', 'chatType={}'),
};

/*
 * Splits the event between two servers and two modules. Signing up, saving formations and placing
 * a guess go to the game server as worldCup commands, without a matchId. Standings, schedules and
 * the guess views come from the event's own server as wcup commands, which take matchId first.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * worldCup@getRewardInfo may be asked again, but worldCup@getGuessReward may not, as it ends in
 * Reward. A guess needs id, winSide and coinNum in this order.
 */
const game = toServer(ServerType.GameServer);
/**
 * WorldMatchRefreshGuessInfo counts as a question through its ending, info, though it starts with
 * refresh; joinGuess and leaveGuess don't. A second value makes a separate question in Breakers,
 * so wcup@getGuessResult&5&9 can rest while wcup@getGuessResult&5&8 goes out.
 */
const world = toServer(ServerType.WorldCup);

/** The world event. */
export const worldCupActions = {
  WorldCupGetBannerInfo: game('worldCup@getBannerInfo'),
  WorldCupGetInfo: game('worldCup@getInfo'),
  WorldCupSignUp: game('worldCup@signUp', 'country={}'),
  WorldCupGetHistoryChampionInfo: game('worldCup@getHistoryChampionInfo'),
  WorldCupGetRewardInfo: game('worldCup@getRewardInfo'),
  WorldCupGetResultInfo: game('worldCup@getResultInfo'),
  WorldCupSaveQualifyFormation: game('worldCup@saveQualifyFormation'),
  WorldCupSaveFormation: game('worldCup@saveFormation'),
  WorldCupGetHalfFormation: game('worldCup@getHalfFormation', 'id={}'),
  WorldCupSaveHalfFormation: game('worldCup@saveHalfFormation', 'id={}'),
  WorldCupGuess: game('worldCup@guess', 'id={}&winSide={}&coinNum={}'),
  WorldCupGetGuessReward: game('worldCup@getGuessReward', 'id={}'),
  WorldCupGuwu: game('worldCup@guwu', 'id={}'),

  WorldMatchGetInfo: world('wcup@getInfo', 'matchId={}'),
  WorldMatchGetSignUpInfo: world('wcup@getSignUpInfo', 'matchId={}'),
  WorldMatchGetQualifyInfo: world('wcup@getQualifyInfo', 'matchId={}'),
  WorldMatchGetQualifyFinalInfo: world('wcup@getQualifyFinalInfo', 'matchId={}'),
  WorldMatchGetMatchInfo: world('wcup@getMatchInfo', 'matchId={}'),
  WorldMatchGetScoreRankInfo: world('wcup@getScoreRankInfo', 'matchId={}&group={}'),
  WorldMatchGetRoundResult: world('wcup@getRoundResult', 'matchId={}&round={}'),
  WorldMatchGetMatchSchedule: world('wcup@getMatchSchedule', 'matchId={}'),
  WorldMatchGetCFinalInfo: world('wcup@getCFinalInfo', 'matchId={}&type={}'),
  WorldMatchGetCSchedule: world('wcup@getCSchedule', 'matchId={}'),
  WorldMatchGetGuessInfo: world('wcup@getGuessInfo', 'matchId={}'),
  WorldMatchRefreshGuessInfo: world('wcup@refreshGuessInfo', 'matchId={}'),
  WorldMatchGetGuessRecord: world('wcup@getGuessRecord', 'matchId={}'),
  WorldMatchGetGuessResult: world('wcup@getGuessResult', 'matchId={}&id={}'),
  WorldMatchGetGuessFormation: world('wcup@getGuessFormation', 'matchId={}&id={}'),
  WorldMatchJoinGuess: world('wcup@joinGuess', 'matchId={}'),
  WorldMatchLeaveGuess: world('wcup@leaveGuess', 'matchId={}'),
};

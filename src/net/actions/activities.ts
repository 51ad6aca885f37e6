/*
 * Turns command names and query templates into request records for the game server. Apart from the
 * plain list, the activity commands take activityId first, and what follows depends on the
 * command. A request carries its args as a bare list, so callers have to keep the order of the
 * slots.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * The slots of related commands don't line up: advert@getInfo takes type and id, but
 * advert@viewAdvert has skip between them, so one argument list can't serve both.
 */
const game = toServer(ServerType.GameServer);

/** Activities, adverts, subscriptions, shares and likes. */
export const activitiesActions = {
  ActivityGetList: game('activity@getList'),
  ActivityGetReward: game('activity@getReward', 'activityId={}&param={}'),
  ActivityGetInfo: game('activity@getInfo', 'activityId={}&param={}'),
  ActivityBuyDiamGift: game('activity@buyDiamGift', 'activityId={}&id={}'),
  ActivityDraw: game('activity@draw', 'activityId={}&times={}'),
  ActivityChooseCoach: game('activity@chooseCoach', 'activityId={}&coachId={}&param={}'),
  ActivityMarkFinish: game('activity@markFinish', 'activityId={}&param={}'),
  ActivityGetProb: game('activity@getProb', 'activityId={}'),
  ActivityGetExploreRecord: game('activity@getExploreRecord', 'activityId={}'),
  ActivityGetPlayerList: game('activity@getPlayerList', 'activityId={}&param={}'),
  ActivityBuy: game('activity@buy', 'activityId={}&param={}'),

  advert_getInfo: game('advert@getInfo', 'type={}&id={}'),
  advert_viewAdvert: game('advert@viewAdvert', 'type={}&skip={}&id={}'),

  scribe_getInfo: game('scribe@getInfo', 'platform={}'),
  scribe_cancel: game('scribe@cancel', 'platform={}&subTypes={}'),
  scribe_subscribe: game('scribe@subscribe', 'platform={}&subTypes={}'),

  ShareShare: game('share@share', 'chatType={}&shareType={}&param={}'),
  ShareLook: game('share@look', 'chatType={}&shareType={}&param={}'),

  Like_mark: game('like@mark', 'type={}'),
};

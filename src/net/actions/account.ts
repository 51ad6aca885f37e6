/*
 * Builds a table of request records once, when the module loads. A factory bound to one server
 * gets a command, usually module@method, and, where the command takes values, a query template
 * with a {} slot for each. Callers pick a record by its property name, while isQuestion and
 * Breakers go by the command inside it. So two properties can lead to one command: SaveGuide and
 * guide_savePlayerGuide_log differ only in the argument they fill.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * The command's wording decides whether a request may be held back after a broken connection.
 * isQuestion accepts player@getHandupInfo, as get follows the @, but refuses
 * player@getHandupReward, as it ends in Reward. The property name has no say: pay_queryPayState2
 * sends guide@drop and is no question. Check a new command against that pattern before adding it.
 */
const game = toServer(ServerType.GameServer);
/**
 * Resuming a session is addressed to the gateway; the other records here go to the game server.
 */
const gateway = toServer(ServerType.Gateway);

/** Session, player record, tutorial progress and appearance. */
export const accountActions = {
  Reconnect: gateway('reconnect', 'sessionId={}'),
  MatchReport: game('uploadReport', 'report={}'),
  GetReport: game('getReport', 'id={}'),

  GameHeartbeat: game('game@heartbeat'),

  gm: game('gm@gmcommand', 'cmd={}&param={}'),

  GetPlayerInfo: game('player@getPlayerInfo', 'instantPlay={}'),
  SetName: game('player@setName', 'name={}'),
  RandomName: game('player@getRandomName', 'male={}'),
  TeamInfo: game('player@getTeamInfo'),
  BreakLv: game('player@breakPlayerLv'),
  GetPlayerDetail: game('player@getRemotePlayerInfo', 'friendId={}'),
  SetAlipaySource: game('player@setAlipaySource', 'source={}'),
  DeletePlayer: game('player@deletePlayer'),
  GetHangupInfo: game('player@getHandupInfo'),
  GetHangupReward: game('player@getHandupReward', 'output={}'),
  SignGetGuideReward: game('player@guideLeagueReward'),
  PickChest: game('player@pickChest'),
  PlayerGetTitleInfo: game('player@getTitleInfo'),
  PlayerUseTitle: game('player@useTitle', 'titleId={}'),
  PlayerViewTitle: game('player@viewTitle', 'titleId={}'),
  getHeadInfo: game('player@getHeadPicInfo'),
  moveHeadTip: game('player@clickHeadPic', 'headPicId={}'),
  setHead: game('player@setRole', 'headPicId={}&headFrameId={}&reputationId={}'),
  GetShelvesFoodInfo: game('player@getShelvesFoodInfo'),
  PutFoods: game('player@shelvesFood', 'itemId={}&itemNum={}&index={}'),
  GetSomeMemberExp: game('player@guideMemberExp'),
  GetguideExploreReward: game('player@guideExploreReward'),
  GuideChestBox: game('player@guideExpressChest'),
  LoginFriend: game('player@loginFriend'),
  LoginChat: game('player@loginChat'),
  GetPlayerIp: game('player@getRemotePlayerIp', 'playerId={}'),
  player_parseWxData: game('player@parseWxData', 'sessionKey={}&iv={}&encryptedData={}'),
  player_getShareInfo: game('player@getShareInfo'),
  player_getShareReward: game('player@getShareReward'),
  PlayerUpdateDlcVersion: game('player@updateDlcVersion', 'dlcVersion={}'),
  PlayerGetViewDlcState: game('player@getViewDlcState'),
  PlayerGetDlcInfo: game('player@getDlcInfo', 'dlcVersion={}'),

  SaveGuide: game('guide@savePlayerGuide', 'guide={}'),
  GuideDrop: game('guide@drop', 'dropStr={}'),
  // The blank is part of the command.
  GuideUpLv: game(' guide@upLv', 'num={}'),
  pay_queryPayState2: game('guide@drop', 'dropStr={}'),
  guide_savePlayerGuide_log: game('guide@savePlayerGuide', 'log={}'),

  AvatarGetInfo: game('avatar@getInfo'),
  AvatarSave: game('avatar@save', 'str={}'),
  AvatarClear: game('avatar@mark', 'id={}'),

  teamdress_getInfo: game('teamdress@getInfo'),
  teamdress_save: game('teamdress@save', 'id={}'),
  teamdress_mark: game('teamdress@mark', 'id={}'),

  teamfield_getInfo: game('teamfield@getInfo'),
  teamfield_save: game('teamfield@save', 'id={}'),
  teamfield_mark: game('teamfield@mark', 'id={}'),
};

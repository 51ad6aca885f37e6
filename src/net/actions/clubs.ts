/*
 * Lists the club requests as records for the game server, in the modules club and clubRent. The id
 * slots mean different things from command to command: applications are settled by targetId,
 * invitations by id, and clubRent@putOnMember takes both, id first. Since args travel as a bare
 * list, a mix-up of the two isn't caught by the template.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * Settings can be changed singly or together. club@changeSetting takes name, pic, autoJoinFlag and
 * condition at once but no notice, which has club@setNotice for itself; club@create does take the
 * notice, as its third value. Args for one therefore don't fit the other. None of these matches
 * isQuestion, so Breakers never delays them, unlike club@getLog.
 */
const game = toServer(ServerType.GameServer);

/** The club and the players that its members lend. */
export const clubsActions = {
  ClubGetInfo: game('club@getInfo'),
  ClubGetClubInfo: game('club@getClubInfo', 'clubId={}'),
  ClubGetCreateInfo: game('club@getCreateInfo', 'continent={}'),
  ClubCreate: game('club@create', 'name={}&pic={}&notice={}&autoJoinFlag={}&condition={}'),
  ClubGetMemberInfo: game('club@getMemberInfo'),
  ClubGetClubList: game('club@getClubList', 'continent={}'),
  ClubApply: game('club@apply', 'clubId={}'),
  ClubquickJoin: game('club@quickJoin'),
  ClubgetApplyList: game('club@getApplyList'),
  ClubAcceptApply: game('club@acceptApply', 'targetId={}'),
  ClubRefuseApply: game('club@refuseApply', 'targetId={}'),
  ClubquitClub: game('club@quitClub'),
  Clubkickout: game('club@kickout', 'targetId={}'),
  ClubSetName: game('club@setName', 'name={}'),
  ClubSetPic: game('club@setPic', 'pic={}'),
  ClubSetNotice: game('club@setNotice', 'notice={}'),
  // The blank is part of the key.
  ClubSetCondition: game('club@setCondition', 'autoJoinFlag ={}&condition={}'),
  ClubTransfer: game('club@transfer', 'targetId={}'),
  ClubSetPosition: game('club@setPosition', 'targetId={}&position={}'),
  ClubGetImpeachFormationInfo: game('club@getImpeachFormationInfo', 'targetId={}'),
  ClubCreateImpeachMatch: game('club@createImpeachMatch', 'targetId={}'),
  ClubGetRankInfo: game('club@getRankInfo'),
  ClubGetLog: game('club@getLog'),
  ClubGetTaskInfo: game('club@getTaskInfo', 'type={}'),
  ClubDoneTask: game('club@doneTask', 'taskId={}'),
  ClubChange: game('club@changeSetting', 'name={}&pic={}&autoJoinFlag={}&condition={}'),
  ClubGetRecommendList: game('club@getRecommendList', 'type={}'),
  ClubInvite: game('club@invite', 'targetId={}'),
  ClubGetInviteList: game('club@getInviteList'),
  ClubAcceptInvite: game('club@acceptInvite', 'id={}'),
  ClubRefuseInvite: game('club@refuseInvite', 'id={}'),
  ClubGetContinentInfo: game('club@getContinentInfo'),
  ClubRandomName: game('club@getRandomName', 'male={}'),
  club_updateClubQrCodeUrl: game('club@updateClubQrCodeUrl', 'qrCodeUrl={}'),
  club_viewClubQrCode: game('club@viewClubQrCode'),

  ClubRentGetInfo: game('clubRent@getInfo'),
  ClubRentPutOnMember: game('clubRent@putOnMember', 'id={}&targetId={}'),
  ClubRentGetMemberInfo: game('clubRent@getMemberInfo', 'id={}'),
  ClubRentPutOffMember: game('clubRent@putOffMember', 'id={}'),
  ClubRentRentMember: game('clubRent@rentMember', 'id={}'),
};

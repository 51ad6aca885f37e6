/*
 * Gathers the records for several game-server modules, from power and task to bag and gift. In the
 * campaign, powerId and armyId are different slots: power@getPowerInfo wants the former,
 * power@getArmyInfo and the commands that create a match the latter. Some pairs share a template
 * but not an effect, as bag@previewProp and bag@useProp both take prop. Only the preview counts as
 * a question.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * Two endings keep a get from being a question: structure@getHomeReward stops at Reward and
 * gift@getGiftByCode at ByCode. A real question can be made to rest by Breakers, separately for
 * each set of args, so bag@getInfo&1 and bag@getInfo&2 don't affect each other. Once found to
 * break the connection, one rests 5 seconds, then 10, 20 and at most 40 if it goes on doing so.
 * Answers halve that: 5000, 2500, 1250, and at 625 it is below the shortest rest and forgotten.
 */
const game = toServer(ServerType.GameServer);

/** Campaign, tasks, town buildings and the bag. */
export const homeActions = {
  BattleEnter: game('power@enterArmy'),
  BattleUpdateFightResult: game('power@updateFightResult', 'result={}'),
  MatchCreatePowerMatch: game('power@createPowerMatch', 'armyId={}'),
  getMissionInfo: game('power@getPowerInfo', 'powerId={}'),
  getMissionList: game('power@getPowerList'),
  getArmyInfo: game('power@getArmyInfo', 'armyId={}'),
  getMissionReward: game('power@getStarReward', 'powerId={}'),
  quickAtt: game('power@quickAtt', 'armyId={}&num={}'),
  GetWeekPowerInfo: game('power@getWeekPowerInfo'),
  PowerBuyWeekTimes: game('power@buyTimes', 'num={}'),
  PowerPreViewBuyTimes: game('power@previewBuyTimes', 'num={}'),
  GetWeekPower: game('power@getWeekPower', 'powerId={}'),
  CreatePowerWeekMatch: game('power@createPowerWeekMatch', 'armyId={}'),
  QuickPowerWeekAtt: game('power@quickPowerWeekAtt', 'armyId={}&num={}'),
  StormPowerAtt: game('power@stormAtt', 'armyId={}&num={}'),
  PowerSweep: game('power@sweep', 'armyId={}'),

  TaskGetDailyInfo: game('task@getDailyTaskInfo'),
  TaskGetWeekInfo: game('task@getWeekTaskInfo'),
  TaskGetInfo: game('task@getInfo'),
  TaskDone: game('task@doneTask', 'taskId={}'),
  TaskUpdateProgress: game('task@updateProgress', 'key={}&value={}'),

  getAchieveInfo: game('achievement@getInfo'),
  getAchieveReward: game('achievement@doneTask', 'taskId={}'),

  GetStructureInfo: game('structure@getInfo'),
  StructureUpGrade: game('structure@upgrade', 'type={}'),
  GetTicketReward: game('structure@getHomeReward'),
  GetFanShopReward: game('structure@getFanReward'),
  GetAppointInfo: game('structure@getAppointInfo'),
  AppointToMember: game('structure@appoint', 'type={}&playerMemberId={}'),
  OffAppointMember: game('structure@removeAppoint', 'type={}&playerMemberId={}'),
  AutoAppoint: game('structure@autoAppoint'),
  AutoRemoveAppoint: game('structure@autoRemoveAppoint'),
  AppointGetEffect: game('structure@getAppointEffect', 'type={}'),
  StructureGetInviteAppointInfo: game('structure@getInviteAppointInfo'),
  StructureAcceptInvite: game('structure@acceptInvite', 'invitePlayerId={}&type={}&extInfo={}'),
  GetChestInfo: game('structure@getChestInfo'),
  OpenChestBox: game('structure@openChestExpress', 'type={}&num={}'),
  ReceiveChestBox: game('structure@receiveChestExpress'),
  GroundBoxInfo: game('structure@getGroundChestInfo'),
  GetRoundChestBox: game('structure@receiveGroundChest', 'type={}&num={}'),

  GetBoxItemInfo: game('bag@getBoxItemInfo', 'id={}'),
  GetBoxItem: game('bag@receiveBoxItem', 'id={}&index={}&num={}'),
  PreviewItemInfo: game('bag@previewProp', 'prop={}'),
  UseCasualItem: game('bag@useProp', 'prop={}'),
  bagInfo: game('bag@getInfo', 'tab={}'),
  bagGetBreakItemInfo: game('bag@getBreakItemInfo', 'id={}'),
  MergeMemberPiece: game('bag@mergeMemberPiece', 'id={}&num={}&memberId={}'),
  getItemInfo: game('bag@getItemInfo', 'id={}'),

  PopBagGetInfo: game('popBag@getInfo'),
  PopBagGetBag: game('popBag@getBag', 'id={}'),
  PopBagCloseShop: game('popBag@closeShop'),

  Collection: game('collection@getInfo'),

  QuestionGetInfo: game('question@getInfo'),
  QuestionRead: game('question@read', 'wjId={}'),
  QuestionGetReward: game('question@getReward', 'wjId={}'),

  GiftGet: game('gift@getGiftByCode', 'code={}'),
};

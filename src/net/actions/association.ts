/*
 * Describes the requests of several game-server modules, told apart by the part of the command
 * before the @: move, fifa, fifaCard, fifaCoffee and laurens. Position commands take x before y.
 * The two leave commands differ: laurens@leave still wants a position, while move@leave takes
 * nothing. Accepting or refusing a coffee invitation needs both roomId and matchKey, in that
 * order.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * Property names can mislead about what may be asked again. UnionGetChest sends
 * fifaCard@recvChest, which isQuestion refuses, and fifa@getTechReward is refused for its ending.
 * move@refresh and laurens@checkEnter match nothing in the pattern either, so Breakers never makes
 * them rest. fifaCoffee@getInviteList does count as a question.
 */
const game = toServer(ServerType.GameServer);

/** The association plaza, its floats, coffee house and stage show. */
export const associationActions = {
  UnionEnter: game('move@enter', 'x={}&y={}'),
  UnionMove: game('move@move', 'x={}&y={}'),
  UnionLeave: game('move@leave'),
  UnionRefresh: game('move@refresh', 'x={}&y={}'),

  UnionGetInfo: game('fifa@getInfo'),
  UnionGetPicInfo: game('fifa@getPicInfo'),
  UnionSign: game('fifa@sign'),
  UnionDonate: game('fifa@donate', 'times={}'),
  UnionSetName: game('fifa@setName', 'name={}'),
  UnionSetNotice: game('fifa@setNotice', 'notice={}'),
  UnionSetPic: game('fifa@setPic', 'id={}'),
  UnionGetShopInfo: game('fifa@getShopInfo', 'shopType={}'),
  UnionBuy: game('fifa@buy', 'id={}&num={}'),
  UnionScienecGetInfo: game('fifa@getTechInfo'),
  UnionScienecGetReward: game('fifa@getTechReward', 'lv={}'),

  UnionGetCarInfo: game('fifaCard@getInfo'),
  UnionSendCard: game('fifaCard@send', 'id={}'),
  UnionGetChestInfo: game('fifaCard@getChestInfo'),
  UnionGetChest: game('fifaCard@recvChest', 'type={}&num={}'),
  UnionGetHuacheRank: game('fifaCard@getRankInfo'),

  CoffeeEnterRoom: game('fifaCoffee@enterRoom', 'guideFlag={}'),
  CoffeeCreateOrder: game('fifaCoffee@createOrder', 'type={}'),
  CoffeeGetRecommend: game('fifaCoffee@getRecommendList', 'type={}&guideFlag={}'),
  CoffeeInvite: game('fifaCoffee@invite', 'targetId={}'),
  CoffeeAccept: game('fifaCoffee@accept', 'roomId={}&matchKey={}'),
  CoffeeRefuse: game('fifaCoffee@refuse', 'roomId={}&matchKey={}'),
  CoffeeGetInviteList: game('fifaCoffee@getInviteList'),
  CoffeeMakeCoffee: game('fifaCoffee@makeCoffee', 'recipe={}&opType={}'),
  CoffeeCancelOrder: game('fifaCoffee@cancelOrder'),
  CoffeeGetRankInfo: game('fifaCoffee@getRankInfo'),
  CoffeeGetHistoryOrder: game('fifaCoffee@getHistoryOrder', 'filterStr={}'),
  CoffeeQuit: game('fifaCoffee@quit'),
  CoffeeSendCommand: game('fifaCoffee@sendCommand', 'command={}&args={}'),

  LaolunsiGuideCreate: game('laurens@createGuideLaurens', 'x={}&y={}'),
  LaolunsiGuideSendFlower: game('laurens@guideSendFlower'),
  LaolunsiGuideRefresh: game('laurens@guideRefreshView', 'x={}&y={}'),
  LaolunsiEnter: game('laurens@enter', 'x={}&y={}'),
  LaolunsiRefresh: game('laurens@refresh', 'x={}&y={}'),
  LaolunsiMove: game('laurens@move', 'x={}&y={}'),
  LaolunsiLeave: game('laurens@leave', 'x={}&y={}'),
  LaolunsiSendFlower: game('laurens@sendFlower'),
  LaolunsiReceiveBox: game('laurens@receiveBox'),
  LaolunsiCheckEnter: game('laurens@checkEnter'),
};

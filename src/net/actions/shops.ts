/*
 * Describes buying, selling and paying as records for the game server. A sale is named in two
 * ways: its owner starts or cancels it by playerMemberId, but agreeing or refusing takes
 * playerSellId. The market has a third kind, marketShopId.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * Reading and paying are kept apart by isQuestion: pay@info and pay@queryPayState pass, while
 * pay@createPayOrder and shop@buy don't. Breakers therefore never puts off an order, but may let
 * the query of its state rest.
 */
const game = toServer(ServerType.GameServer);

/** Shops, the transfer market and payment. */
export const shopsActions = {
  GetShopDailyInfo: game('shop@getDailyInfo'),
  BuyDailyItem: game('shop@buy', 'id={}&num={}'),
  RefreshShop: game('shop@refresh', 'type={}'),
  GetShopInfo: game('shop@getInfo', 'type={}'),
  PayGetPackInfo: game('shop@getPackInfo'),
  PayFreePack: game('shop@buyPackShop', 'id={}&num={}'),

  BrickShopGetInfo: game('brickShop@getInfo'),
  BrickShopBuy: game('brickShop@buy', 'id={}&num={}'),

  TransportGetTransportList: game('transport@getTransportList'),
  TransportUpTransport: game('transport@upTransport', 'id={}'),

  SignRole: game('market@marketSign', 'marketShopId={}&useSignProp={}'),
  SignAdd: game('market@markUp', 'marketShopId={}'),
  SignPie: game('market@skyPie', 'marketShopId={}'),
  MarketMemberInfo: game('market@getMarketMemberList'),
  RefreshMarket: game('market@refreshMarketMemberList'),
  MarketGetSignMemberInfo: game('market@getSignMemberInfo'),

  sellRole: game('sell@sell', 'playerMemberId={}'),
  getSellInfo: game('sell@getInfo'),
  agreeSale: game('sell@agreeTransaction', 'playerSellId={}'),
  refuseSale: game('sell@refuseTransaction', 'playerSellId={}'),
  cancelSale: game('sell@cancelSell', 'playerMemberId={}'),

  PayGetInfo: game('pay@info'),
  Pay_payPointInfo: game('pay@payPointInfo'),
  PayCreateOrder: game('pay@createPayOrder', 'itemId={}&type={}&param={}'),
  PayTest: game('pay@payTest', 'itemId={}&useType={}&param={}'),
  PayGetProductIdList: game('pay@getProductIdList'),
  pay_queryPayState: game('pay@queryPayState', 'orderId={}'),

  GetVipInfo: game('vip@getVipInfo'),
  GetVipReward: game('vip@receiveVipReward', 'vipLv={}'),
};

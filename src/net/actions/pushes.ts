/*
 * Names the commands under which messages arrive, so the records have no query template. Several
 * properties stand for one command: five of them share push@matchRoom, and PushCoffee and
 * CoffeePush share push@coffee.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * The server can't tell the sharers apart either, as all are made with this factory. A message on
 * push@matchRoom doesn't show by its command whether KFMatchPush or WorldCupMatchPush is meant.
 */
const game = toServer(ServerType.GameServer);

/** Messages that the server sends unasked. Records of one command share its one listener. */
export const pushActions = {
  PushUpdate: game('push@update'),
  MatchPush: game('push@match'),
  PushPlayerLvUp: game('push@player'),
  PushOpenFunction: game('push@openFunction'),
  PushTips: game('push@tips'),
  PushChat: game('push@chat'),
  PushCoffee: game('push@coffee'),
  PushCoffeeInvite: game('push@coffeeInvite'),
  PushFriend: game('push@friend'),
  PushPay: game('push@pay'),
  PushActivity: game('push@activities'),
  PushModule: game('push@module'),
  PushUnion: game('push@fifa'),
  PushLLsTip: game('push@laurensInvite'),
  PushLike: game('push@like'),
  PushClub: game('push@club'),
  PushPopBag: game('push@popbag'),
  PushDLC: game('push@dlc'),
  PushMember: game('push@member'),
  CoffeePush: game('push@coffee'),
  TeamBattlePush: game('push@fcmatch'),
  PushTeamBattleInvite: game('push@fcmatchInvite'),
  LaolunsiPush: game('push@laurens'),
  ShareCard: game('push@laurensShare'),
  KFMatchPush: game('push@matchRoom'),
  KKFMatchPush: game('push@matchRoom'),
  SPCupMatchPush: game('push@matchRoom'),
  SPCupGetGuessPoint: game('push@guessPoint'),
  SSPCupMatchPush: game('push@matchRoom'),
  SSPCupGetGuessPoint: game('push@guessPoint'),
  WorldCupMatchPush: game('push@matchRoom'),
  WorldCupPushRefresh: game('push@worldCup'),
  SPCupPushRefresh: game('push@matchCup'),
  KFPvpPush: game('push@kfpvp'),
};

import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { slots } from '../../core/slots';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { ServerType } from '../../names/ServerType';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../sdk/SdkManager';

const FIRST_STEP = 'Guide_Step1';

/** What follows on a player's arrival: the host hears of it, and friends and chats are joined. */
export function greetHost(): void {
  const sdk = SdkManager.Instance;
  sdk.reportCustomEvent('成功进服', 1007);
  reportSDKCreateRole();
  sdk.enterServer(() => {});
  if (User.Instance.isFuncOpen(FuncId.Socail)) joinSocial();
  if (Config.Instance.platform === Platform.Ali) handleAliSource();
}

/** A player without any progress has been made just now, and begins the tutorial. */
function reportSDKCreateRole(): void {
  const user = User.Instance;
  if (user.guide !== '') return;
  const sdk = SdkManager.Instance;
  user.saveGuide(FIRST_STEP);
  sdk.reportCustomEvent('成功创角', 1008);
  sdk.reportCustomEvent('新手引导开始', 1009);
  sdk.startGuideScene();
  Network.Instance.send(Actions.SaveGuide, null, user.guide);
  sdk.createRole(() => {});
}

function joinSocial(): void {
  const network = Network.Instance;
  const { connMgr } = network;
  network.sendWithoutModal(Actions.LoginFriend, ({ data }) => connMgr.setServerInfo(ServerType.FriendServer, data));
  network.sendWithoutModal(Actions.LoginChat, ({ data }) => connMgr.setServerInfo(ServerType.ChatServer, data));
}

/** Tells the server through which of the host's entrances a player has first come. */
function handleAliSource(): void {
  const user = User.Instance;
  if (user.alipaySource) return;
  const { gameCenterBackFlow, channelId } = (slots.host?.launchOptions?.()?.query ?? {}) as Record<string, string>;
  user.gameCenterBackFlow = gameCenterBackFlow;
  if (channelId) Network.Instance.send(Actions.SetAlipaySource, null, channelId);
}

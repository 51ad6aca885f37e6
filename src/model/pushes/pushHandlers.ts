import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { Events } from '../../names/Events';
import { ServerType } from '../../names/ServerType';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Actions, Network } from '../../net/Network';
import type { Replies } from '../../net/Replies';
import { modelSlots } from '../modelSlots';
import type { ChatPayload } from '../records/society/ChatPayload';
import type { FriendPush } from '../records/society/FriendEntry';
import type { User } from '../User';
import { takeCoffeeInvitation, takeStageInvitation, takeTeamInvitation } from './invitations';
import { takeOpenFunctions } from './openFunctions';
import { applyPlayerUpdate } from './playerUpdate';
import { takeTips } from './tips';

// biome-ignore lint/suspicious/noExplicitAny: each push has a form of its own
type Handler = (user: User, data: any) => void;

/** What is done with the pushes that concern the whole game. Features hear their own ones themselves. */
export const pushHandlers: readonly [ActionRecord, Handler][] = [
  [Actions.PushUpdate, (user, { update, isRepeat }) => applyPlayerUpdate(user, update, isRepeat)],
  [Actions.PushOpenFunction, takeOpenFunctions],
  [Actions.PushTips, (user, { tips }) => takeTips(user, tips)],
  [Actions.PushChat, takeChat],
  [Actions.PushCoffeeInvite, takeCoffeeInvitation],
  [Actions.PushLLsTip, takeStageInvitation],
  [Actions.PushTeamBattleInvite, takeTeamInvitation],
  [Actions.PushFriend, takeFriends],
  [Actions.PushActivity, takeActivities],
  [Actions.PushPlayerLvUp, reportLevel],
  [Actions.PushModule, takeServers],
  [
    Actions.PushLike,
    user => {
      user.isNeedShowGoodReview = true;
    },
  ],
  [Actions.PushClub, (_user, data) => core.message.dispatchEvent(Events.Event_ClubTeam, data)],
  [Actions.PushPopBag, user => user.updatePopBagList()],
  [Actions.PushDLC, () => core.message.dispatchEvent(Events.Event_DLC_Update)],
];

function takeChat(user: User, { chatSend }: { chatSend: ChatPayload }): void {
  user.handleChatTip(chatSend);
  core.message.dispatchEvent(Events.Event_Chat, chatSend);
}

function takeFriends(user: User, push: FriendPush): void {
  user.handleNewFriend(push.friend);
  if (push.friend) user.social?.getFriendData();
  core.message.dispatchEvent(Events.Event_Friend, push);
}

function takeActivities(_user: User, data: { activities?: { hasTip?: unknown; update?: boolean } }): void {
  const { activities } = data;
  if (!activities) return core.message.dispatchEvent(Events.Event_Activity, data);
  if (activities.hasTip != null) core.message.dispatchEvent(Events.Event_Activity_ManagerUpdateTip, activities.hasTip);
  if (activities.update) core.message.dispatchEventDelay(Events.Event_Activity_ManagerRefresh);
}

function reportLevel(_user: User, { lvUp }: { lvUp?: { currLv: number } }): void {
  if (!lvUp) return;
  core.log.info('汇报升级 lv:{}', lvUp.currLv);
  if (Config.Instance.platform !== Platform.Editor) modelSlots.hostSdk?.reportLevel(lvUp.currLv);
}

function takeServers(_user: User, { module }: Replies['push@module']): void {
  const { friend, chat } = module?.servers ?? {};
  if (friend) Network.Instance.connMgr.setServerInfo(ServerType.FriendServer, friend);
  if (chat) Network.Instance.connMgr.setServerInfo(ServerType.ChatServer, chat);
}

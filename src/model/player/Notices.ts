import { core } from '../../core/core';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { ChatType, ShareType } from '../../names/society/chat';
import type { ChatPayload } from '../records/society/ChatPayload';
import type { FriendRequest } from '../records/society/FriendEntry';
import type { Invitation } from '../records/society/InvitationPush';
import { isFrom } from '../social/partner';
import type { User } from '../User';

const NEW_REQUEST = 1;

/** What other players want of this one: to talk, to be friends, to have company. */
export class Notices {
  constructor(private readonly user: User) {}

  reset(): void {
    const { user } = this;
    user.systeamDialogTip = false;
    user.selfDialogData = [];
    user.newFriendData = [];
    user.coffeeBubble = 0;
    user.teamBattleInviteNum = 0;
  }

  readonly handleChatTip = (message: ChatPayload): void => {
    const { user } = this;
    if (isFrom(message, user.playerId)) return;
    if (message.type === ChatType.privat) user.selfDialogData.push({ ...message, isNew: true });
    if (message.type === ChatType.local)
      user.systeamDialogTip = message.shareType !== ShareType.team || user.isFuncOpen(FuncId.TeamBattle);
    announce();
  };

  readonly handleNewFriend = (request?: FriendRequest): void => {
    if (!request) return;
    if (request.friendState === NEW_REQUEST) {
      const isKnown = this.user.newFriendData.some(({ friendId }) => friendId === request.friendId);
      if (isKnown) return;
      this.user.newFriendData.push(request);
    }
    announce();
  };

  readonly removeNewFriend = (friendId: string): void => {
    const { newFriendData } = this.user;
    const index = newFriendData.findIndex(request => request.friendId === friendId);
    if (index >= 0) newFriendData.splice(index, 1);
    announce();
  };

  readonly removeAllNewFrien = (): void => {
    this.user.newFriendData = [];
  };

  readonly handleCoffeeTip = ({ invite }: { invite: Invitation }): void => {
    const { user } = this;
    if (invite.clearAllInvite) user.coffeeInviteMap.clear();
    user.coffeeBubble = invite.clearAllInvite ? 0 : total(user.coffeeInviteMap, invite);
    core.message.dispatchEvent(Events.Event_TopAround_updateCoffeeBuble);
  };

  readonly handleTeamBattleTip = ({ invite }: { invite: Invitation }): void => {
    this.user.teamBattleInviteNum = total(this.user.teamInviteMap, invite);
  };
}

const announce = (): void => core.message.dispatchEvent(Events.Event_UpdateDialogTips);

/** Notes the invitations of one room, and answers those of all. A count that names no room is the total itself. */
function total(rooms: Map<string, number>, { matchKey, num }: Invitation): number {
  if (!matchKey) return num;
  rooms.set(matchKey, num);
  return [...rooms.values()].reduce((sum, count) => sum + count, 0);
}

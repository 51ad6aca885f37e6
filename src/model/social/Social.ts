import { core } from '../../core/core';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { ChatType, ShareType } from '../../names/society/chat';
import { Actions, Network } from '../../net/Network';
import type { ChatHistory, ChatPayload } from '../records/society/ChatPayload';
import type { ChatPartner, FriendEntry, FriendPush } from '../records/society/FriendEntry';
import type { User } from '../User';
import { type ChatMsg, toChatMsg } from './ChatMsg';
import { channels, passingChannels } from './channels';
import { PeopleList } from './PeopleList';
import { isFrom, partnerEntry, partnerId } from './partner';
import { SocialPlayer } from './SocialPlayer';

/** Seconds in which the list of friends only brings those that are known up to date. */
const REFRESH_TIME = 1;

const keyOf = ({ fromId, currTime, msg }: ChatMsg | ChatPayload) => `${fromId} ${currTime} ${msg}`;

/** What was said in the chats, and whom the player knows. */
export class Social {
  msg = new Map<ChatType, ChatMsg[]>();
  /** The servers' time at the last message, in milliseconds. */
  currTime = 0;
  hasNewTeamMsg = false;
  refreshingFriend = false;
  /** Chats to load before the friends, and how many are there. */
  needInitNum = 0;
  initNum = 0;
  initEndCallback?: () => void;
  /** The first chats as long as they have not come. */
  private readonly missing = new Set<ChatType>();
  private friends = new PeopleList();
  private strangers = new PeopleList();
  private refreshTaskId?: number;
  /** The club whose talk has been loaded. */
  private clubName = '';

  constructor(private readonly user: User) {}

  get friend(): ReadonlyMap<string, SocialPlayer> {
    return this.friends.map;
  }

  /** Screens may order it in place. */
  get friendList(): SocialPlayer[] {
    return this.friends.list;
  }

  get stranger(): ReadonlyMap<string, SocialPlayer> {
    return this.strangers.map;
  }

  get strangerList(): readonly SocialPlayer[] {
    return this.strangers.list;
  }

  /** Begins to listen. The callback runs once, when the first list of friends is there. */
  init(onEnd?: () => void): void {
    const kept = [ChatType.privat, ChatType.team, ...Object.keys(channels).map(Number)];
    this.msg = new Map(kept.map(type => [type, []]));
    for (const type of this.firstChats()) this.missing.add(type);
    this.needInitNum = this.missing.size;
    this.initEndCallback = onEnd;
    this.clubName = this.user.clubName;
    // For the run, not for the scene: `destroy` ends it together with the player.
    core.message.keepOn(Events.Event_Friend, this.handleFriendData, this);
    core.message.keepOn(Events.Event_Chat, this.handleChatData, this);
    core.message.keepOn(Events.Event_Reconnect, this.handleReconnect, this);
  }

  destroy(): void {
    core.message.off(Events.Event_Friend, this.handleFriendData, this);
    core.message.off(Events.Event_Chat, this.handleChatData, this);
    core.message.off(Events.Event_Reconnect, this.handleReconnect, this);
    core.scheduler.removeTask(this.refreshTaskId);
  }

  loadChats(): void {
    for (const type of this.missing) {
      const take = ({ data }: { data: ChatHistory }) => this.missing.delete(type) && this.setMsgData(type, data);
      Network.Instance.sendWithoutModal(Actions.ChatGetInfo, take, type);
    }
  }

  /** Takes in what was said in one chat before. After the last chat, the friends are asked for. */
  setMsgData(type: ChatType, { currTime, msgs }: ChatHistory): void {
    core.log.info('[social] setMsgData start type:{}', type);
    this.currTime = currTime;
    for (const payload of this.unknown(type, msgs))
      this.keep(payload.shareType === ShareType.team ? ChatType.team : type, toChatMsg(payload));
    // What was said while the chat loaded is there already.
    this.getTypeMsgs(type).sort((a, b) => a.currTime - b.currTime);
    core.log.info('[social] setMsgData end type:{}', type);
    if (++this.initNum === this.needInitNum) this.getFriendData();
  }

  /** The answer comes as a push. */
  getFriendData(): void {
    Network.Instance.send(Actions.FriendGetList);
  }

  refreshFriendData(): void {
    core.scheduler.removeTask(this.refreshTaskId);
    this.refreshingFriend = true;
    this.getFriendData();
    this.refreshTaskId = core.scheduler.delayTask(() => {
      this.refreshingFriend = false;
    }, REFRESH_TIME);
  }

  getMsg(type: ChatType, index: number): ChatMsg | undefined {
    return this.getTypeMsgs(type)[index];
  }

  getTypeMsgs(type: ChatType): ChatMsg[] {
    return this.msg.get(type) ?? [];
  }

  hasNewFriendMsg(): boolean {
    return this.friends.hasNewMessage();
  }

  hasNewStrangerMsg(): boolean {
    return this.strangers.hasNewMessage();
  }

  recordLastFriendMsg(playerId: string): void {
    this.markRead(this.friends.get(playerId));
  }

  recordLastStrangerMsg(playerId: string): void {
    this.markRead(this.strangers.get(playerId));
  }

  getFriend(playerId: string): SocialPlayer | undefined {
    return this.friends.get(playerId);
  }

  isFriend(playerId: string): boolean {
    return this.friends.get(playerId) !== undefined;
  }

  getFriendIndex(playerId: string): number | undefined {
    return this.friends.indexOf(playerId);
  }

  getStrangeIndex(playerId: string): number | undefined {
    return this.strangers.indexOf(playerId);
  }

  /** The record of somebody who is no friend, made when there is none. */
  getStrangar(summary: ChatPartner): SocialPlayer {
    const known = this.strangers.get(summary.playerId);
    return known ?? this.strangers.add(new SocialPlayer({ ...summary, state: 0, combatPower: 0 }));
  }

  private markRead(player?: SocialPlayer): void {
    player?.recordLastMsg();
    this.user.selfDialogData = this.user.selfDialogData.filter(line => !isFrom(line, player?.playerId));
    core.message.dispatchEvent(Events.Event_UpdateDialogTips);
  }

  /** For whoever looks at the channel of the club: it may be another club by now. */
  refreshClubChat(): void {
    const { clubName } = this.user;
    if (clubName === this.clubName) return;
    const { unionTeam } = ChatType;
    const take = ({ data }: { data: ChatHistory }) => {
      this.clubName = clubName;
      // Whoever looks for a team is listed in a channel of its own.
      const lines = data.msgs.filter(({ shareType }) => shareType !== ShareType.team);
      this.msg.set(unionTeam, lines.map(toChatMsg));
      core.message.dispatchEvent(channels[unionTeam]!.event);
    };
    Network.Instance.sendWithoutModal(Actions.ChatGetInfo, take, unionTeam);
  }

  /** What was on its way got lost with the old connection. */
  private handleReconnect(): void {
    for (const type of this.firstChats()) if (!this.missing.has(type)) this.fetchMissed(type);
    if (this.missing.size > 0) this.loadChats();
    else this.getFriendData();
  }

  /** They arrive as if they were said now. */
  private fetchMissed(type: ChatType): void {
    const take = ({ data }: { data: ChatHistory }) => {
      for (const payload of this.unknown(type, data.msgs)) {
        this.user.handleChatTip(payload);
        core.message.dispatchEvent(Events.Event_Chat, payload);
      }
    };
    Network.Instance.sendWithoutModal(Actions.ChatGetInfo, take, type);
  }

  /** What is said while a chat loads comes twice: by itself, and with all that was said before. */
  private unknown(type: ChatType, msgs: ChatPayload[]): ChatPayload[] {
    const lists = [type, ChatType.team].map(kept => this.getTypeMsgs(kept));
    const isKept = (said: ChatPayload) =>
      lists.some(list => list.some(one => one.currTime === said.currTime && keyOf(one) === keyOf(said)));
    return msgs.filter(one => !isKept(one));
  }

  private firstChats(): ChatType[] {
    const chats = [ChatType.local, ChatType.privat, ChatType.system];
    return this.user.isFuncOpen(FuncId.UnionTeam) ? [...chats, ChatType.unionTeam] : chats;
  }

  private handleChatData(_event: string, payload: ChatPayload): void {
    if (passingChannels.includes(payload.type))
      return core.message.dispatchEvent(Events.Event_Social_KFMatchMsg, payload);
    if (!this.unknown(payload.type, [payload]).length) return;
    this.currTime = payload.currTime;
    const message = toChatMsg(payload);
    if (message.shareType === ShareType.team) return this.takeTeamShare(message);
    if (message.type === ChatType.privat) return this.takePrivate(message);
    const channel = channels[message.type];
    if (!channel) return;
    this.keep(message.type, message);
    core.message.dispatchEvent(channel.event, channel.tellsMessage ? message : undefined);
    if (message.type === ChatType.system) core.message.dispatchEvent(Events.Event_SocialGetNewSystemMsg);
  }

  private takeTeamShare(message: ChatMsg): void {
    this.keep(ChatType.team, message);
    if (!isFrom(message, this.user.playerId)) this.hasNewTeamMsg = true;
    core.message.dispatchEvent(Events.Event_SocialGetNewTeamMsg);
    core.message.dispatchEvent(Events.Event_UpdateDialogTips);
  }

  private takePrivate(message: ChatMsg): void {
    const { playerId } = this.user;
    message.isUser = isFrom(message, playerId);
    this.sortPrivate(message);
    const partner = partnerId(message, playerId);
    const isFriend = this.isFriend(partner);
    core.message.dispatchEvent(
      isFriend ? Events.Event_SocialGetNewFriendMsg : Events.Event_SocialGetNewStrangerMsg,
      isFriend ? this.getFriendIndex(partner) : this.getStrangeIndex(partner),
    );
    this.keep(ChatType.privat, message);
    core.message.dispatchEvent(Events.Event_UpdateDialogTips);
  }

  /** Gives a private message to the person it was exchanged with. */
  private sortPrivate(message: ChatMsg): void {
    const entry = partnerEntry(message, this.user.playerId);
    const person = this.getFriend(entry.playerId) ?? this.getStrangar(entry);
    person.addMsg(message);
  }

  private handleFriendData(_event: string, { info, search }: FriendPush): void {
    core.log.info('[social] handleFriendData start');
    // A push without the list is about something else, such as a request.
    if (search || !info) return;
    if (this.refreshingFriend) return this.refreshFriends(info.info);
    this.friends = new PeopleList();
    this.strangers = new PeopleList();
    for (const entry of info.info) this.friends.add(new SocialPlayer(entry));
    for (const message of this.getTypeMsgs(ChatType.privat)) this.sortPrivate(message);
    const onEnd = this.initEndCallback;
    this.initEndCallback = undefined;
    onEnd?.();
    core.log.info('[social] handleFriendData end');
    core.message.dispatchEvent(Events.Event_SocialUpdateFriendList);
    core.message.dispatchEvent(Events.Event_UpdateDialogTips);
  }

  private refreshFriends(entries: readonly FriendEntry[]): void {
    // This is the answer. Another list, however soon, tells of a change.
    this.refreshingFriend = false;
    for (const entry of entries) {
      const friend = this.getFriend(entry.playerId);
      if (!friend) continue;
      this.user.removeNewFriend(entry.playerId);
      friend.refresh(entry);
    }
  }

  private keep(type: ChatType, message: ChatMsg): void {
    this.msg.get(type)?.push(message);
  }
}

import { core } from '../../core/core';
import { platform } from '../../engine/platform/current';
import { parseRole } from '../records/roleString';
import type { FriendEntry } from '../records/society/FriendEntry';
import type { ChatMsg } from './ChatMsg';

/** A friend or a stranger, with what was said in private. */
export class SocialPlayer {
  readonly playerId: string;
  lv: number;
  name: string;
  badge: string;
  star: number;
  vipLv: number;
  state: number;
  combatPower: number;
  serverName: string;
  /** Seconds. */
  lastLoginTime: number;
  hasNewMessage = false;
  /** When the last message came that was read, in milliseconds. Kept on the device. */
  lastMessageTime: number;
  readonly msgs: ChatMsg[] = [];

  constructor(entry: FriendEntry) {
    const { badge, badgeStar } = parseRole(entry.role);
    this.playerId = String(entry.playerId);
    this.lv = entry.lv;
    this.name = entry.name;
    this.badge = badge;
    this.star = badgeStar || 0;
    this.vipLv = entry.vipLv;
    this.state = entry.state;
    this.combatPower = entry.combatPower;
    this.serverName = entry.serverName;
    this.lastLoginTime = loginTime(entry);
    this.lastMessageTime = core.storage.getNumber(this.storageKey);
  }

  addMsg(message: ChatMsg): void {
    this.msgs.push(message);
    if (message.currTime > this.lastMessageTime) this.hasNewMessage = true;
  }

  /** Everything has been read. */
  recordLastMsg(): void {
    this.hasNewMessage = false;
    const last = this.msgs.at(-1);
    if (!last) return;
    this.lastMessageTime = last.currTime;
    core.storage.set(this.storageKey, last.currTime);
  }

  /** Takes what may have changed since the list was loaded. */
  refresh(entry: FriendEntry): void {
    const { lv, name, vipLv, state, combatPower } = entry;
    const { badge } = parseRole(entry.role);
    Object.assign(this, { lv, name, badge, vipLv, state, combatPower, lastLoginTime: loginTime(entry) });
  }

  private get storageKey(): string {
    return `lastMessageTime_${this.playerId}`;
  }
}

const loginTime = ({ lastLoginTime }: FriendEntry): number =>
  lastLoginTime ?? Math.floor(platform().clock.now() / 1000);

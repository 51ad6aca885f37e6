import type { FriendEntry } from '../records/society/FriendEntry';
import type { ChatMsg } from './ChatMsg';

/** Whom a private message was exchanged with. */
export const partnerId = (message: ChatMsg, ownId: string): string =>
  (message.fromId === ownId ? message.toId : message.fromId) ?? '';

/** What a private message tells about that person. */
export function partnerEntry(message: ChatMsg, ownId: string): FriendEntry {
  const { fromServerName: serverName } = message;
  const unknown = { playerId: partnerId(message, ownId), state: 0, combatPower: 0, serverName };
  if (message.fromId !== ownId)
    return { ...unknown, name: message.from, lv: message.lv, vipLv: message.vip, role: message.role };
  return { ...unknown, name: message.to ?? '', lv: 0, vipLv: 0, role: message.toRole || message.toBadge || '' };
}

import type { ChatPayload } from '../records/society/ChatPayload';
import type { FriendEntry } from '../records/society/FriendEntry';
import type { ChatMsg } from './ChatMsg';

/** Whether a player has said it. Servers send ids as texts or as numbers. */
export const isFrom = ({ fromId }: ChatPayload, playerId?: string): boolean => String(fromId) === String(playerId);

/** Whom a private message was exchanged with. */
export const partnerId = (message: ChatMsg, ownId: string): string =>
  (isFrom(message, ownId) ? message.toId : message.fromId) ?? '';

/** What a private message tells about that person. */
export function partnerEntry(message: ChatMsg, ownId: string): FriendEntry {
  const { fromServerName: serverName } = message;
  const unknown = { playerId: partnerId(message, ownId), state: 0, combatPower: 0, serverName };
  if (!isFrom(message, ownId))
    return { ...unknown, name: message.from, lv: message.lv, vipLv: message.vip, role: message.role };
  return { ...unknown, name: message.to ?? '', lv: 0, vipLv: 0, role: message.toRole || message.toBadge || '' };
}

import type { ChatPayload } from '../../../src/model/records/ChatPayload';
import type { ChatType } from '../../../src/names/chat';
import { defineSlice } from '../Owner';
import type { Person } from '../people';
import type { World } from '../World';

const KEPT_MESSAGES = 100;

/** Channels that everybody reads. */
export const publicChat = defineSlice('chat', () => ({ messages: [] as ChatPayload[] }));

/** Keeps a message among the last ones of a list. */
export function note(list: { messages: ChatPayload[] }, message: ChatPayload): void {
  list.messages.push(message);
  if (list.messages.length > KEPT_MESSAGES) list.messages.shift();
}

/** The fields of a message that tell who wrote it. */
export const senderOf = ({ name, playerId, role, lv, vipLv, serverName }: Person) => ({
  from: name,
  fromId: playerId,
  role,
  lv,
  vip: vipLv,
  fromServerName: serverName,
});

/** Says something in a public channel; shares of other features come this way too. */
export function sayToAll(
  world: World,
  from: Person,
  type: ChatType,
  msg: string,
  share?: Pick<ChatPayload, 'shareType' | 'shareData'>,
): void {
  const message = { type, msg, ...senderOf(from), currTime: world.clock.now(), ...share };
  note(publicChat(world.shared), message);
  for (const account of world.allAccounts()) world.push(account, 'push@chat', { chatSend: message });
}

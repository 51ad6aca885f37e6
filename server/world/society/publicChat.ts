import type { ChatPayload } from '../../../src/model/records/society/ChatPayload';
import type { ChatType } from '../../../src/names/society/chat';
import { demand } from '../../net/Refusal';
import { defineSlice } from '../Owner';
import type { Person } from '../people';
import type { World } from '../World';

const KEPT_MESSAGES = 100;
const LONGEST_MESSAGE = 200;

/** The sender of what the game itself says. */
export const SYSTEM_VOICE = {
  from: '系统',
  fromId: '0',
  role: 'sprite_badge_10,,,0,0',
  roleType: 'official',
  lv: 0,
  vip: 0,
  fromServerName: '',
};

/** What a player has typed, on one line. Refuses what is empty or too long. */
export function readMessage(typed: string): string {
  const msg = typed.replace(/\s+/g, ' ').trim();
  demand(msg.length > 0, '请输入聊天内容');
  demand(msg.length <= LONGEST_MESSAGE, `聊天内容不能超过${LONGEST_MESSAGE}个字`);
  return msg;
}

/** Channels that everybody reads. */
export const publicChat = defineSlice('chat', () => ({ messages: [] as ChatPayload[] }));

/** A channel, or what two people say to each other. */
const talkOf = ({ type, fromId, toId }: ChatPayload) => (toId ? [fromId, toId].sort().join() : type);

/** Keeps a message among the last ones of its talk. */
export function note(list: { messages: ChatPayload[] }, message: ChatPayload): void {
  list.messages.push(message);
  const talk = list.messages.filter(one => talkOf(one) === talkOf(message));
  if (talk.length > KEPT_MESSAGES) list.messages.splice(list.messages.indexOf(talk[0]), 1);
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
  publish(world, { type, msg, ...senderOf(from), currTime: world.clock.now(), ...share });
}

/** Keeps a message of a public channel, and shows it to all who are there. */
export function publish(world: World, message: ChatPayload): void {
  note(publicChat(world.shared), message);
  for (const account of world.allAccounts()) world.push(account, 'push@chat', { chatSend: message });
}

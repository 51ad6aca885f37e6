import type { ChatPayload } from '../../../src/model/records/society/ChatPayload';
import { ChatType } from '../../../src/names/society/chat';
import { defineSlice } from '../Owner';
import type { Person } from '../people';
import type { World } from '../World';
import { note, senderOf } from './publicChat';

/** What a player has said to single people, and they to him. */
export const privateChat = defineSlice('privateChat', () => ({ messages: [] as ChatPayload[] }));

/** Says something to one person. Both sides that are players keep it and are shown it. */
export function sayTo(world: World, from: Person, to: Person, msg: string): void {
  const message: ChatPayload = {
    type: ChatType.privat,
    msg,
    ...senderOf(from),
    to: to.name,
    toId: to.playerId,
    toRole: to.role,
    toBadge: to.role.split(',')[0],
    currTime: world.clock.now(),
  };
  for (const { playerId } of [from, to]) {
    const account = world.account(playerId);
    if (!account) continue;
    note(privateChat(account), message);
    world.push(account, 'push@chat', { chatSend: message });
  }
}

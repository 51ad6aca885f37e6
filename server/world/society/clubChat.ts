import type { ChatPayload } from '../../../src/model/records/society/ChatPayload';
import { ChatType } from '../../../src/names/society/chat';
import { defineSlice } from '../Owner';
import type { Person } from '../people';
import type { World } from '../World';
import type { Club } from './Club';
import { note, senderOf } from './publicChat';

const clubChats = defineSlice('clubChats', () => ({}) as Record<number, { messages: ChatPayload[] }>);

export const clubMessages = (world: World, club: Club): ChatPayload[] =>
  clubChats(world.shared)[club.id]?.messages ?? [];

/** Says something to the members of a club, and to nobody else. */
export function sayToClub(world: World, club: Club, from: Person, msg: string): void {
  const message = { type: ChatType.unionTeam, msg, ...senderOf(from), currTime: world.clock.now() };
  const chats = clubChats(world.shared);
  chats[club.id] ??= { messages: [] };
  note(chats[club.id], message);
  for (const { playerId } of club.members) {
    const account = world.account(playerId);
    if (account) world.push(account, 'push@chat', { chatSend: message });
  }
}

import { parseRole } from '../records/roleString';
import type { ChatPayload } from '../records/society/ChatPayload';

/** One chat message, as the screens show it. */
export interface ChatMsg extends ChatPayload {
  /** Key of the sender's badge. */
  badge: string;
  /** The stars of that badge. */
  star: number;
  /** The player's own private message, sent since the login. */
  isUser: boolean;
}

export const toChatMsg = (payload: ChatPayload): ChatMsg => ({
  ...payload,
  badge: parseRole(payload.role ?? '').badge,
  star: parseRole(payload.role ?? '').badgeStar || 0,
  isUser: false,
});

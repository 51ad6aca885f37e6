import type { ChatType, ShareType } from '../../../names/society/chat';

/** One chat message as the servers send it. */
export interface ChatPayload {
  type: ChatType;
  msg: string;
  /** Milliseconds. */
  currTime: number;
  from: string;
  fromId: string;
  /** Role string of the sender. */
  role: string;
  lv: number;
  vip: number;
  fromServerName: string;
  /** "official" for the game's own voice. */
  roleType?: string;

  to?: string;
  toId?: string;
  toRole?: string;
  toBadge?: string;

  /** Absent for plain text. */
  shareType?: ShareType;
  shareData?: unknown;
}

/** The answer to "chat@getInfo". */
export interface ChatHistory {
  currTime: number;
  msgs: ChatPayload[];
}

/** The channel of a match tells only who says what. */
export type GlobalMessage = Pick<ChatPayload, 'msg' | 'currTime' | 'from' | 'fromId' | 'fromServerName'>;

declare module '../../../net/Replies' {
  interface Replies {
    'chat@getInfo': ChatHistory;
    'chat@getGlobalInfo': { msgs: GlobalMessage[] };
    'push@chat': { chatSend: ChatPayload };
  }
}

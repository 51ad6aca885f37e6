// biome-ignore lint/suspicious/noExplicitAny: each command has its own data, typed where it is read
export interface Reply<Data = any> {
  /** 1 is success. */
  state: number;
  data: Data;
}

/**
 * States of a reply that the connection itself acts on. Any other is a failure with a message. No server sends `Dropped`:
 * there is no answer, and the player no longer waits for one.
 */
export const ReplyState = { Dropped: -1, Failed: 0, Success: 1, ErrorCode: 2, LoggedOut: 4 } as const;

// biome-ignore lint/suspicious/noExplicitAny: see Reply
export type ReplyCallback = (reply: Reply<any>) => void;

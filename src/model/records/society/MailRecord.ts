import type { RewardRecord } from '../RewardRecord';

/** One mail. */
export interface MailRecord {
  id: number;
  title: string;
  /** A backslash and "n" stand for a line break. */
  content: string;
  /** Milliseconds. */
  sendTime: number;
  items: RewardRecord[];
  /** 1 once the attachments have been taken. */
  rewardState: number;
  isRead: number;
}

/** All mails, and the server's time in milliseconds. */
export interface Mailbox {
  currentTime: number;
  mails: MailRecord[];
}

declare module '../../../net/Replies' {
  interface Replies {
    'mail@get': Mailbox;
  }
}

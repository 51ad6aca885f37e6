import type { FriendEntry } from '../../model/records/society/FriendEntry';
import type { Mailbox, MailRecord } from '../../model/records/society/MailRecord';

/** Its attachments are taken, or it has none and is read. */
export const isFinished = ({ items, rewardState, isRead }: MailRecord): boolean =>
  (items?.length ? rewardState : isRead) === 1;

/** The friend requests and the mails, in the order in which they are shown. */
export class SocializeModel {
  applyData: { info: FriendEntry[] } = { info: [] };
  mailData: Mailbox = { currentTime: 0, mails: [] };

  /** The server's time when the mails were fetched. */
  get currTime(): number {
    return this.mailData.currentTime;
  }

  setMailData({ currentTime, mails }: Mailbox): void {
    const byUrgency = (a: MailRecord, b: MailRecord) =>
      Number(isFinished(a)) - Number(isFinished(b)) || b.sendTime - a.sendTime;
    this.mailData = { currentTime, mails: [...(mails ?? [])].sort(byUrgency) };
  }
}

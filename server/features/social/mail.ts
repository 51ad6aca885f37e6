import { register } from '../../net/registry';
import {
  deleteFinishedMails,
  deleteMail,
  hasOpenMail,
  mailsOf,
  readMail,
  takeAttachments,
} from '../../world/society/mail';
import { defineTip } from '../../world/tips';

defineTip('mail', account => ({ hasTips: hasOpenMail(account) }));

register('mail@get', ({ account, world }) => ({ currentTime: world.clock.now(), mails: mailsOf(account) }));

register('mail@read', ({ account, args }) => {
  readMail(account, args.int('mailId'));
  return {};
});

register('mail@recieveItem', ({ account, args }) => ({ reward: takeAttachments(account, args.int('mailId')) }));

register('mail@recieveAll', ({ account }) => ({ drop: takeAttachments(account) }));

register('mail@delete', ({ account, args }) => {
  deleteMail(account, args.int('mailId'));
  return {};
});

register('mail@deleteRead', ({ account }) => {
  deleteFinishedMails(account);
  return {};
});

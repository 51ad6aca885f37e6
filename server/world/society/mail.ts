import { equipmentReward, itemReward, playerReward, type Reward } from '../../../content/catalogue/rewards';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import type { MailRecord } from '../../../src/model/records/society/MailRecord';
import { demand, refuse } from '../../net/Refusal';
import { defineSlice, type Owner } from '../Owner';
import { give, heaped, showRewards } from '../rewards';
import { HOUR } from '../time/periods';

/** What is sent. Clients show `content` as rich text: names of players in it must be escaped. */
export interface Letter {
  title: string;
  content: string;
  items?: readonly Reward[];
}

type Mail = Omit<MailRecord, 'items'> & { items: Reward[] };

/** Beyond these, the oldest mails go, but never one whose attachments are still there. */
const MOST_MAILS = 100;

const WELCOME: Letter = {
  title: '欢迎来到绿茵小镇',
  content: '亲爱的经理：\n球场虽然破旧，球迷们却从未离开。这份薄礼请收下，祝您早日捧起冠军奖杯！',
  items: [itemReward('icon_diam', 100), itemReward('icon_money', 50_000), itemReward('icon_draw', 1)],
};

/** The oldest first. */
const VETERAN: Letter[] = [
  { title: '公平竞赛公告', content: '请勿使用任何第三方工具。\n让我们一起维护干净的赛场。' },
  { title: '球迷来信', content: '教练您好！\n上周那记绝杀我到现在还在回味，我们全家都会继续支持球队。' },
  {
    title: '场地维护补偿',
    content: '草皮养护已经完成，感谢您的耐心等待。',
    items: [itemReward('icon_diam', 200), itemReward('icon_energy', 60)],
  },
  { title: '青训营的好消息', content: '青训营推荐了一名年轻球员，他已经在更衣室等您了。', items: [playerReward(1006)] },
  {
    title: '赞助商的礼物',
    content: '赞助商对球队的表现非常满意，送来了新款装备。',
    items: [equipmentReward(3041), itemReward('item_polish', 30)],
  },
  {
    title: '联赛赛季奖励',
    content: '恭喜球队在上赛季名列前茅！\n以下是联赛组委会颁发的奖励。',
    items: [
      itemReward('icon_diam', 500),
      itemReward('icon_money', 800_000),
      itemReward('icon_memberexp', 60_000),
      itemReward('icon_coachexp', 8000),
      itemReward('icon_draw', 5),
      itemReward('box_gold', 2),
    ],
  },
];
const VETERAN_GAP = 9 * HOUR;

const toMail = ({ title, content, items = [] }: Letter, id: number, sendTime: number): Mail => ({
  id,
  title,
  content: content.replaceAll('\n', '\\n'),
  sendTime,
  items: [...items],
  rewardState: 0,
  isRead: 0,
});

/** The oldest first. */
const mailbox = defineSlice('mail', ({ start, world }) => {
  const letters = start === 'veteran' ? VETERAN : [WELCOME];
  const sent = (index: number) => world.clock.now() - (letters.length - 1 - index) * VETERAN_GAP;
  return { mails: letters.map((letter, index) => toMail(letter, index + 1, sent(index))), lastId: letters.length };
});

const hasAttachments = ({ items, rewardState }: Mail) => items.length > 0 && !rewardState;
const isFinished = (mail: Mail) => (mail.items.length > 0 ? mail.rewardState : mail.isRead) === 1;

const mailOf = (owner: Owner, id: number): Mail =>
  mailbox(owner).mails.find(mail => mail.id === id) ?? refuse('该邮件不存在');

function remove(owner: Owner, gone: readonly Mail[]): void {
  const box = mailbox(owner);
  box.mails = box.mails.filter(mail => !gone.includes(mail));
}

/** For news, and for prizes that fall due unasked. */
export function sendMail(to: Owner, letter: Letter): void {
  const box = mailbox(to);
  const surplus = Math.max(0, box.mails.length + 1 - MOST_MAILS);
  remove(to, box.mails.filter(mail => !hasAttachments(mail)).slice(0, surplus));
  box.mails.push(toMail(letter, ++box.lastId, to.world.clock.now()));
}

/** The newest first. */
export const mailsOf = (owner: Owner): MailRecord[] =>
  mailbox(owner)
    .mails.map(mail => ({ ...mail, items: showRewards(owner, mail.items) }))
    .reverse();

/** For the red dot. */
export const hasOpenMail = (owner: Owner): boolean => !mailbox(owner).mails.every(isFinished);

export function readMail(owner: Owner, id: number): void {
  mailOf(owner, id).isRead = 1;
}

/** Takes the attachments of one mail, or of all. Refuses when there are none. */
export function takeAttachments(owner: Owner, id?: number): RewardRecord[] {
  const mails = (id === undefined ? mailbox(owner).mails : [mailOf(owner, id)]).filter(hasAttachments);
  demand(mails.length > 0, '没有可领取的附件');
  for (const mail of mails) Object.assign(mail, { rewardState: 1, isRead: 1 });
  return give(owner, heaped(mails.flatMap(({ items }) => items)));
}

export function deleteMail(owner: Owner, id: number): void {
  const mail = mailOf(owner, id);
  demand(!hasAttachments(mail), '请先领取附件');
  remove(owner, [mail]);
}

export const deleteFinishedMails = (owner: Owner): void => remove(owner, mailbox(owner).mails.filter(isFinished));

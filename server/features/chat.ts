/*
 * Answers chat requests: one reads the messages of a channel, the other sends one to everybody or
 * to a single person. Private messages lie in a slice of each account, public ones in the state
 * that the world shares. Delivery works from the two persons rather than from the request, so the
 * delayed answer of a bot goes the same way as the player's own words.
 */
import type { ChatPayload } from '../../src/model/records/ChatPayload';
import { ChatType } from '../../src/names/chat';
import { demand, refuse } from '../net/Refusal';
import { register } from '../net/registry';
import type { Account } from '../world/Account';
import { bots } from '../world/bots/bots';
import { defineSlice } from '../world/Owner';
import { findPerson, type Person, personOf } from '../world/people';
import { note, publicChat, sayToAll, senderOf } from '../world/society/publicChat';
import type { World } from '../world/World';

const LONGEST_MESSAGE = 200;
const BOT_TYPES = 3000;
const MINUTE = 60_000;

const GREETINGS = [
  '有人一起踢联赛吗？',
  '刚抽到一个好前锋！',
  '新手求带，阵型怎么摆？',
  '今晚的比赛太精彩了',
  '俱乐部招人，活跃就行',
];
const ANSWERS = ['哈哈，说得对！', '等我踢完这场再聊。', '下次一起组队吧！', '你的阵容很强啊。', '好的，没问题。'];

const privateChat = defineSlice('privateChat', () => ({ messages: [] as ChatPayload[] }));

/** Says something to one person. Both sides that are players keep it and are shown it. */
function sayTo(world: World, from: Person, to: Person, msg: string): void {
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

/** A quiet world channel has a few words of the managers that the server plays. */
function breakSilence(world: World): void {
  const chat = publicChat(world.shared);
  // A message of whatever type keeps the greetings out, so they go in at the first read of an
  // empty chat and are not repeated after it.
  if (chat.messages.length > 0) return;
  for (const [index, msg] of GREETINGS.entries()) {
    // Oldest first: of the five greetings the first is dated 35 minutes back and the last 7, so
    // the list stays in order of time.
    const currTime = world.clock.now() - (GREETINGS.length - index) * 7 * MINUTE;
    // Takes bots 0, 3, 6, 9 and 12, so the list of bots must hold at least 13.
    note(chat, { type: ChatType.local, msg, ...senderOf(bots[index * 3]), currTime });
  }
}

function messagesFor(world: World, account: Account, type: number): ChatPayload[] {
  if (type === ChatType.privat) return privateChat(account).messages;
  breakSilence(world);
  return publicChat(world.shared).messages.filter(message => message.type === type);
}

register('chat@getInfo', ({ account, world, args }) => ({
  currTime: world.clock.now(),
  msgs: messagesFor(world, account, args.int('chatType')),
}));

register('chat@send', ({ account, world, args }) => {
  // Trimmed before both checks: blanks alone count as empty, and blanks at the ends do not count
  // towards the limit.
  const msg = args.text('msg').trim();
  const type = args.int('chatType');
  demand(msg.length > 0, '请输入聊天内容');
  demand(msg.length <= LONGEST_MESSAGE, `聊天内容不能超过${LONGEST_MESSAGE}个字`);
  const from = personOf(account);
  if (type === ChatType.local) sayToAll(world, from, type, msg);
  else if (type === ChatType.privat) whisper(world, from, args.text('target'), msg);
  else refuse('暂时无法在该频道发言');
  return {};
});

function whisper(world: World, from: Person, target: string, msg: string): void {
  const to = findPerson(world, target) ?? refuse('找不到该玩家');
  demand(to.playerId !== from.playerId, '不能和自己聊天');
  sayTo(world, from, to, msg);
  if (!to.isBot) return;
  // A draw of 0.5 gives 2.5, rounded down to index 2, the third answer.
  const answer = ANSWERS[Math.floor(world.random() * ANSWERS.length)];
  // The answer is chosen now but dated when it is said, because sayTo reads the clock as it runs.
  world.at(world.clock.now() + BOT_TYPES, () => sayTo(world, to, from, answer));
}

import type { ChatPayload } from '../../../src/model/records/society/ChatPayload';
import { ChatType } from '../../../src/names/society/chat';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { findPerson, personOf } from '../../world/people';
import { clubMessages, sayToClub } from '../../world/society/clubChat';
import { clubOf } from '../../world/society/clubs';
import { privateChat, sayTo } from '../../world/society/privateChat';
import { publicChat, readMessage, sayToAll } from '../../world/society/publicChat';
import { lookAtShare, share } from '../../world/society/shares';
import { answerInClub, answerInPrivate } from './botTalk';

function messagesFor(account: Account, type: number): ChatPayload[] {
  const { world, playerId } = account;
  if (type === ChatType.privat) return privateChat(account).messages;
  if (type !== ChatType.unionTeam) return publicChat(world.shared).messages.filter(message => message.type === type);
  const club = clubOf(world, playerId);
  return club ? clubMessages(world, club) : [];
}

register('chat@getInfo', ({ account, world, args }) => ({
  currTime: world.clock.now(),
  msgs: messagesFor(account, args.int('chatType')),
}));

function whisper(account: Account, msg: string, target: string): void {
  const { world } = account;
  const to = findPerson(world, target) ?? refuse('找不到该玩家');
  demand(to.playerId !== account.playerId, '不能和自己聊天');
  sayTo(world, personOf(account), to, msg);
  if (to.isBot) answerInPrivate(account, to);
}

function tellClub(account: Account, msg: string): void {
  const club = clubOf(account.world, account.playerId) ?? refuse('尚未加入俱乐部');
  sayToClub(account.world, club, personOf(account), msg);
  answerInClub(account);
}

/** The channels in which players may write. */
const speakers: Partial<Record<number, typeof whisper>> = {
  [ChatType.local]: (account, msg) => sayToAll(account.world, personOf(account), ChatType.local, msg),
  [ChatType.privat]: whisper,
  [ChatType.unionTeam]: tellClub,
};

register('chat@send', ({ account, args }) => {
  const speak = speakers[args.int('chatType')] ?? refuse('暂时无法在该频道发言');
  speak(account, readMessage(args.text('msg')), args.text('target'));
  return {};
});

register('share@share', ({ account, args }) => {
  share(account, args.int('shareType'), args.text('param'));
  return {};
});

register('share@look', ({ account, args }) => lookAtShare(account, args.int('shareType'), args.text('param')));

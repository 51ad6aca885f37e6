import type { ChatPayload } from '../../../src/model/records/society/ChatPayload';
import { ChatType } from '../../../src/names/society/chat';
import type { Arguments } from '../../net/Arguments';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { onEveryVisit } from '../../world/accounts/visits';
import { bots } from '../../world/bots/bots';
import { pick, seeded } from '../../world/chance';
import { defineSlice } from '../../world/Owner';
import { personOf } from '../../world/people';
import { note, readMessage, SYSTEM_VOICE, senderOf } from '../../world/society/publicChat';
import { Rooms } from '../../world/society/Rooms';
import type { World } from '../../world/World';

/** The one channel that only those read who have joined its group. */
const GROUP = ChatType.dls_jdss;
const PAUSE = 60_000;
const MOST_AT_ONCE = 12;
const NOTICE = '欢迎来到焦点赛事聊天室，请文明观赛。';
const CHEERS = [
  '今天我看好主队！',
  '客队的反击很犀利，不好说',
  '昨天猜中了，代币到手',
  '这两队踢平也不奇怪',
  '支持率高的不一定赢，上一场就爆冷了，我的代币全没了',
  '有没有人一起熬夜看球？',
  '门将状态好，我押客队',
  '再攒一点就能去商店换奖励了',
  '开球前别忘了点支持',
  '不管谁赢，多进几个球就行',
  '加油加油！',
];

const present = new Rooms();
const group = defineSlice('chatGroup', () => ({ turn: 0, messages: [] as ChatPayload[] }));

const checkGroup = (args: Arguments<'chatType'>) => demand(args.int('chatType') === GROUP, '没有这个聊天频道');

function say(world: World, message: ChatPayload): void {
  note(group(world.shared), message);
  present.tell(world, GROUP, 'push@chat', { chatSend: message });
}

/** Other managers talk while anybody is there to read it. */
function letBotsTalk(world: World): void {
  const now = Math.floor(world.clock.now() / PAUSE);
  const said = group(world.shared);
  for (let turn = Math.max(said.turn, now - MOST_AT_ONCE) + 1; turn <= now; turn++) {
    const cheer = CHEERS[turn % (CHEERS.length + 1)];
    const sender = cheer ? senderOf(pick(seeded(`cheer${turn}`), bots)) : SYSTEM_VOICE;
    say(world, { ...sender, type: GROUP, msg: cheer ?? NOTICE, currTime: turn * PAUSE });
    said.turn = turn;
  }
}

onEveryVisit((account, world) => {
  if (present.roomOf(account) === GROUP) letBotsTalk(world);
});

register('chat@addChatGroup', ({ account, world, args }) => {
  checkGroup(args);
  letBotsTalk(world);
  present.join(account, GROUP);
  return {};
});

register('chat@removeChatGroup', ({ account, args }) => {
  checkGroup(args);
  present.leave(account);
  return {};
});

register('chat@getGlobalInfo', ({ world, args }) => {
  checkGroup(args);
  return { currTime: world.clock.now(), msgs: group(world.shared).messages };
});

register('chat@sendGlobal', ({ account, world, args }) => {
  checkGroup(args);
  demand(present.roomOf(account) === GROUP, '尚未加入聊天室');
  say(world, {
    ...senderOf(personOf(account)),
    type: GROUP,
    msg: readMessage(args.text('msg')),
    currTime: world.clock.now(),
  });
  return {};
});

register('chat@heartbeat', () => ({}));

import { ChatType } from '../../../src/names/society/chat';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { saveHalfTimeFormation } from '../../world/match';
import { closeBreakLineup } from '../../world/match/running/breakLineup';
import { sayInMatch } from '../../world/match/running/liveChat';
import { enterLiveMatch, joinLiveMatch, leave, visitedMatch } from '../../world/match/running/liveMatches';
import {
  endLiveBreak,
  liveCountdown,
  liveResult,
  serveLiveFrame,
  watcherOf,
} from '../../world/match/running/liveRequests';
import { personOf } from '../../world/people';
import { publicChat, sayToAll } from '../../world/society/publicChat';
import { choiceOf, frameNumOf, replyOf } from './requests';

const LONGEST_LINE = 60;
/** The channels of the betting rooms; the others of "matchChat@" fly over a pitch. */
const ROOM_CHANNELS = [ChatType.spCup_jingcai, ChatType.worldcup_jingcai, ChatType.spCup_jingcai2];

register('rtmatch@joinMatch', ({ account, args }) => {
  joinLiveMatch(account, args.int('matchType'), args.text('matchId'));
  return {};
});

register('rtmatch@leaveMatch', ({ account }) => {
  leave(account);
  return {};
});

register('rtmatch@reEnterMatch', ({ account }) => enterLiveMatch(account));

register('rtmatch@startRound', ({ account, args }) => {
  const watcher = watcherOf(account);
  return replyOf(watcher && serveLiveFrame(watcher, { frameNum: frameNumOf(args), opens: true }));
});

// What a spectator sends as his choice counts for no side.
for (const command of ['rtmatch@doUpdate', 'rtmatch@doWaitUpdate'] as const)
  register(command, ({ account, args }) => {
    const watcher = watcherOf(account);
    return replyOf(watcher && serveLiveFrame(watcher, { frameNum: frameNumOf(args), opens: false }, choiceOf(args)));
  });

function countdown(account: Account) {
  const watcher = watcherOf(account);
  return { cd: watcher ? liveCountdown(watcher) : 0 };
}

register('rtmatch@getCd', ({ account }) => countdown(account));
register('rtmatch@getHalfCd', ({ account }) => countdown(account));

register('rtmatch@halfReady', ({ account }) => {
  saveHalfTimeFormation(account);
  closeBreakLineup(account);
  endLiveBreak(watcherOf(account) ?? refuse('比赛已经结束'));
  return {};
});

register('rtmatch@getMatchResult', ({ account, args }) => {
  const watcher = watcherOf(account);
  const isMeant = watcher && String(watcher.match.fixture.id) === args.text('matchId');
  return (isMeant ? liveResult(watcher) : undefined) ?? { succ: 0 as const };
});

register('matchChat@send', ({ account, world, args }) => {
  const msg = args.text('msg').trim();
  demand(msg.length > 0, '请输入聊天内容');
  demand(msg.length <= LONGEST_LINE, `聊天内容不能超过${LONGEST_LINE}个字`);
  const type = args.int('chatType');
  if (ROOM_CHANNELS.includes(type)) sayToAll(world, personOf(account), type, msg);
  else sayInMatch(world, visitedMatch(account) ?? refuse('比赛已经结束'), personOf(account), msg);
  return {};
});

register('matchChat@getInfo', ({ world, args }) => {
  const type = args.int('chatType');
  demand(ROOM_CHANNELS.includes(type), '没有这个频道');
  return {
    currTime: world.clock.now(),
    msgs: publicChat(world.shared).messages.filter(message => message.type === type),
  };
});

import { MatchForm } from '../../../src/names/match/battle';
import { ServerType } from '../../../src/names/ServerType';
import { refuse } from '../../net/Refusal';
import { serverInfo } from '../../net/serverKinds';
import type { Account } from '../../world/Account';
import { ConsoleReply, defineCommand } from '../../world/commands';
import { type Friendly, friendlyReplay, startFriendly, startLiveFriendly } from '../../world/match';
import { findSight } from '../../world/match/staging';

const WORDS: Record<string, Friendly> = {
  attack: { form: MatchForm.untilGoal },
  defence: { form: MatchForm.attacks },
  full: { form: MatchForm.full },
  timed: { form: MatchForm.timed },
  cup: { shootout: true },
  defending: { defending: true },
};

const USAGE = `可用参数：${Object.keys(WORDS).join('、')}，或技能代码、corner、penalty、freeKick、shootout 等`;

const SEED = /\bseed=(\d+)/;

/** "timed cup", "corner defending", "SJK": the form of the match, or what it is to show. "seed=3" is the same match each time. */
function readFriendly(param: string): Friendly {
  const seed = SEED.exec(param)?.[1];
  const words = param.replace(SEED, '').split(/\s+/).filter(Boolean);
  const show = words.filter(word => !Object.hasOwn(WORDS, word)).map(word => findSight(word) ?? refuse(USAGE));
  const base = seed ? { show, seed: Number(seed) } : { show };
  return Object.assign(base, ...words.filter(word => Object.hasOwn(WORDS, word)).map(word => WORDS[word]));
}

function joinLive(account: Account, friendly: Friendly & { watching?: boolean }): ConsoleReply {
  const { fixture } = startLiveFriendly(account, friendly);
  return new ConsoleReply({ live: { server: serverInfo(ServerType.KFMatchServer), coachPlayerId: fixture.host.id } });
}

defineCommand(
  'match',
  (account, _world, param) => new ConsoleReply({ match: startFriendly(account, readFriendly(param)) }),
);
defineCommand('replay', (account, _world, param) => new ConsoleReply(friendlyReplay(account, readFriendly(param))));
defineCommand('live', (account, _world, param) => joinLive(account, readFriendly(param)));
defineCommand('watch', (account, _world, param) => joinLive(account, { ...readFriendly(param), watching: true }));

import type { MatchRecord, Replay } from '../../../src/model/records/match/MatchRecord';
import { AttSide } from '../../../src/names/match/BattleConst';
import { BattleType } from '../../../src/names/match/battle';
import { refuse } from '../../net/Refusal';
import { SERVER_NAME } from '../../net/serverKinds';
import type { Account } from '../Account';
import { bots } from '../bots/bots';
import { botTeam, teamOfBot } from '../bots/botTeam';
import { pick } from '../chance';
import { ownTeam } from '../squad/teams';
import { type Fixture, undecided } from './Fixture';
import type { Sight } from './Play';
import { playOut, report } from './results';
import type { LiveMatch } from './running/LiveMatch';
import { beginLiveMatch, join } from './running/liveMatches';
import { beginOwnMatch, fixtureFor } from './running/ownMatch';
import type { Running } from './running/Running';
import { castTeam, stage } from './staging';

/** A match that costs and pays nothing, against a team as strong as the user's: for developers and tests. */
export interface Friendly extends Partial<Omit<Fixture, 'id'>> {
  /** It is made to show these, whatever is chosen at the panels. The teams are then picked for it, too, unless a `host` is given. */
  show?: Sight[];
  /** With `show`: the user's opponents are the ones who attack. */
  defending?: boolean;
}

/** What the user may change his line-up after. */
const BREAKS: Sight[] = ['halfTime', 'redCard'];

function arrange(account: Account, { show = [], defending, ...wishes }: Friendly): Running {
  const own = ownTeam(account);
  const guest = botTeam(wishes.seed ?? account.world.random(), own.battlePoint);
  const fixture = fixtureFor(account, { type: BattleType.instance, guest, ...wishes });
  if (show.length === 0) return { fixture, decisions: undecided() };
  // In a break the user is shown players of his own.
  const host = wishes.host ?? (show.some(sight => BREAKS.includes(sight)) ? own : castTeam('host'));
  const cast = { host: { ...host, id: own.id, name: own.name }, guest: castTeam('guest') };
  const staged = stage({ ...fixture, ...cast }, show, defending ? AttSide.right : AttSide.left);
  return staged ?? refuse(`无法安排：${show.join('、')}`);
}

/** Starts one, and answers the record that the client opens it with. */
export const startFriendly = (account: Account, friendly: Friendly = {}): MatchRecord =>
  beginOwnMatch(account, arrange(account, friendly));

/** The same as a replay. */
export function friendlyReplay(account: Account, friendly: Friendly = {}): Replay {
  const { fixture, decisions } = arrange(account, friendly);
  return report(playOut(fixture, decisions));
}

/** The same on the server's clock, joined but not entered. A spectator's teams are both the server's. */
export function startLiveFriendly(account: Account, friendly: Friendly & { watching?: boolean } = {}): LiveMatch {
  const { world } = account;
  const { watching, type = BattleType.kfMatch, ...wishes } = friendly;
  const { fixture } = arrange(account, wishes);
  const { noHalfTime: _, ...plan } = fixture;
  const other = watching && teamOfBot(pick(world.random, bots));
  const teams = other && { host: other, guest: botTeam(fixture.seed, other.battlePoint) };
  const info = { serverName: SERVER_NAME, guwuFlag: 0 };
  const metaData = { hostInfo: info, guestInfo: info };
  const match = beginLiveMatch(world, type, { metaData, ...plan, ...teams, kickoff: world.clock.now() });
  join(account, match);
  return match;
}

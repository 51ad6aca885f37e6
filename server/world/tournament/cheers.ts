import type { CheerInfo } from '../../../src/model/records/competitions/tournament';
import { demand } from '../../net/Refusal';
import type { Account } from '../Account';
import { seeded } from '../chance';
import { defineSlice } from '../Owner';
import { type Entrant, type Meeting, meetingId } from './meetings';

const CHEERS_AN_EDITION = 3;
const BONUS = 0.05;
/** The share of their matches for which bots cheer. */
const BOT_SHARE = 0.25;
const CHEERS_KEPT = 60;

/** The ids of the matches that a user has cheered for, the latest last. */
const cheers = defineSlice('cheers', () => ({ ids: [] as string[] }));

export const hasCheeredFor = (account: Account, { id }: Meeting): boolean => cheers(account).ids.includes(id);

/** Notes a user's cheer: one a match, before its kickoff. */
export function noteCheer(account: Account, meeting: Meeting): void {
  demand(account.world.clock.now() < meeting.kickoff, '比赛已经开始');
  demand(!hasCheeredFor(account, meeting), '本场已经鼓舞过了');
  cheers(account).ids = [...cheers(account).ids, meeting.id].slice(-CHEERS_KEPT);
}

const accountOf = ({ rules }: Meeting, { playerId }: Entrant) => rules.edition.owner.world.account(playerId);

const hasCheersLeft = (account: Account, { rules }: Meeting) =>
  cheers(account).ids.filter(id => id.startsWith(meetingId(rules.edition, ''))).length < CHEERS_AN_EDITION;

/** The `bonus` of a cup's rules. */
export function cheerBonus(meeting: Meeting, entrant: Entrant): number {
  const account = accountOf(meeting, entrant);
  const hasCheered = account ? hasCheeredFor(account, meeting) : seeded(meeting.id + entrant.id)() < BOT_SHARE;
  return hasCheered ? BONUS : 0;
}

export function cheerInfo(meeting: Meeting, entrant: Entrant): CheerInfo {
  const account = accountOf(meeting, entrant);
  const guwuFlag = Number(cheerBonus(meeting, entrant) > 0);
  return {
    guwuFlag,
    canGuwu: Number(!guwuFlag && !!account && hasCheersLeft(account, meeting)),
    guwuEffect: `all=${BONUS}`,
  };
}

/** A user cheers for his own team in a cup match. */
export function cheer(account: Account, meeting: Meeting | undefined): void {
  demand(
    meeting && [meeting.host, meeting.guest].some(({ playerId }) => playerId === account.playerId),
    '这不是你的比赛',
  );
  demand(hasCheersLeft(account, meeting), '本届比赛的鼓舞次数已用完');
  noteCheer(account, meeting);
}

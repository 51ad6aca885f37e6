import { coachEditions } from '../../../content/catalogue/coachEvents';
import { coachReward } from '../../../content/catalogue/rewards';
import type { LeaderboardEntry } from '../../../src/activities/coachevent/records';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { COACH_EDITIONS } from '../../../src/names/activities/activity';
import type { Account } from '../../world/Account';
import { onEveryVisit } from '../../world/accounts/visits';
import { defineActivity, pointTrack, type Run, runOf, type Step, shown, things } from '../../world/activities';
import { calendar } from '../../world/activities/calendar';
import { seeded } from '../../world/chance';
import { defineSlice } from '../../world/Owner';
import { badgeOf, type Person, personOf } from '../../world/people';
import { countedIn } from '../../world/progress/counters';
import { sendMail } from '../../world/society/mail';
import { type Ranking, top } from '../../world/society/rankings';
import { type Span, spanOf } from '../../world/time/periods';
import type { World } from '../../world/World';

const MILESTONES = [500, 1000, 2000, 3500, 5000, 7000, 9500];
const LAST_MILESTONE = 12_000;
const TIERS = [
  [1, 20_000, 30],
  [2, 15_000, 20],
  [3, 12_000, 15],
  [10, 6000, 8],
  [30, 2000, 3],
].map(([rankNo, needScore, num]) => ({
  rankNo,
  needScore,
  reward: things({ icon_invitation: num, icon_coachexp: 3000 * num }),
}));
const PLACES = TIERS.at(-1)!.rankNo;

const tierOf = (rank: number) => TIERS.find(({ rankNo }) => rank <= rankNo)!;
const scoreOf = (run: Run) => run.counted('coachPersuaded');

const tracks = coachEditions.map(({ prize }) =>
  pointTrack('milestones', scoreOf, [
    ...MILESTONES.map(
      (target, index): Step => [target, things({ icon_invitation: 1 + index, icon_coachexp: 2 * target })],
    ),
    [LAST_MILESTONE, [coachReward(prize.coachId)]],
  ]),
);
const trackOf = ({ account }: Run) => tracks[COACH_EDITIONS.findIndex(id => runOf(account, id))] ?? tracks[0];
/** That of a run which is over. */
const pastTrackOf = ({ span }: Run) =>
  tracks[COACH_EDITIONS.findIndex(id => calendar.get(id)?.runAt(span.start, span.start))] ?? tracks[0];

const rankingOf = (span: Span): Ranking => ({
  scoreOf: account => countedIn(account, 'coachPersuaded', span),
  botScore: ({ playerId, vipLv }, now) =>
    Math.floor(
      2400 *
        vipLv *
        seeded(`${playerId} ${span.start}`)() ** 3 *
        Math.min(1, (now - span.start) / (span.end - span.start)),
    ),
});

const entryOf = (person: Person, rank: number, rankValue: number): LeaderboardEntry => ({
  rank,
  rankValue,
  playerId: person.playerId,
  playerName: person.name,
  badge: badgeOf(person).badge,
});

/** A place stays vacant while the next best manager lacks the score that it needs. */
function boardOf(world: World, span: Span): LeaderboardEntry[] {
  const waiting = top(world, rankingOf(span), PLACES);
  return Array.from({ length: PLACES }, (_, index) => {
    const [rank, { needScore }] = [index + 1, tierOf(index + 1)];
    const next = (waiting[0]?.score ?? 0) >= needScore && waiting.shift();
    return next ? entryOf(next.person, rank, next.score) : { rank, needRankValue: needScore };
  });
}

const placeOn = (board: LeaderboardEntry[], account: Account) =>
  board.find(({ playerId }) => playerId === account.playerId);

defineActivity(ActivityId.CoachTanPanLeader, {
  info(run) {
    const rankInfo = boardOf(run.account.world, run.span);
    return {
      taskList: trackOf(run).list(run),
      rankInfo,
      myRank: placeOn(rankInfo, run.account) ?? entryOf(personOf(run.account), -1, 0),
      rankReward: TIERS.map(tier => ({ ...tier, reward: shown(run, tier.reward) })),
      minNeedScore: TIERS.at(-1)!.needScore,
    };
  },
  entry: () => ({ isOpenRank: true }),
  hasTip: tracks[0].hasClaimable,
  getReward: run => trackOf(run).claimAll(run),
  owed: run => pastTrackOf(run).settleDue(run),
});

/** The week whose places are paid next. */
const unpaid = defineSlice('negotiationWeek', ({ world }) => spanOf('week', world.clock.now()));

onEveryVisit((account, world) => {
  const week = unpaid(account);
  if (world.clock.now() < week.end) return;
  const place = countedIn(account, 'coachPersuaded', week) > 0 && placeOn(boardOf(world, week), account);
  if (place)
    sendMail(account, {
      title: '谈判排行奖励',
      content: `你在上期的名帅谈判中名列第${place.rank}。`,
      items: tierOf(place.rank).reward,
    });
  Object.assign(week, spanOf('week', world.clock.now()));
});

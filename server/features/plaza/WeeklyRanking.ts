/*
 * Keeps a weekly points list for players, ranks them against bots and mails diamonds for a
 * finished week. Points enter through add, and show and payPrize both rank through rankingOf, so
 * the list on display and the prize rest on the same scores. The constructor registers payPrize
 * for the first visit of a day, which needs to run before add opens a new week, as it looks at the
 * newest entry alone.
 */
import type { Reward } from '../../../content/catalogue/rewards';
import { itemReward } from '../../../content/catalogue/rewards';
import type { PlazaRank } from '../../../src/features/plaza/records';
import type { Account } from '../../world/Account';
import { onNewDay } from '../../world/accounts/visits';
import { type Random, seeded } from '../../world/chance';
import { defineSlice, type Owner } from '../../world/Owner';
import type { Person } from '../../world/people';
import { showRewards } from '../../world/rewards';
import { sendMail } from '../../world/society/mail';
import { type Place, placeOf, type Ranking, top } from '../../world/society/rankings';
import { spanOf } from '../../world/time/periods';

const LISTED = 50;
const EARLIER_WEEKS = 10;
/** Diamonds for the places up to each of these. */
const PRIZES = [
  [1, 500],
  [3, 300],
  [10, 150],
  [LISTED, 50],
];

function prizeOf(rank: number): Reward[] {
  // The first row that reaches the rank wins, so rows must stay in ascending order: rank 2 passes
  // over 1, stops at 3 and gets 300, and rank 51 gets nothing.
  const prize = PRIZES.find(([last]) => rank <= last);
  return prize ? [itemReward('icon_diam', prize[1])] : [];
}

export interface WeeklySettings {
  /** Of the letter that brings the prize. */
  title: string;
  botScore(bot: Person, random: Random): number;
}

interface Score {
  /** Start of the week that the points belong to. */
  week: number;
  points: number;
}

const weekOf = (now: number) => spanOf('week', now).start;

/** A ranking by points that lapse with each week. Who had a place is sent its prize at his next visit. */
export class WeeklyRanking {
  /**
   * Weeks run from oldest to newest. The start of the last settled week is kept in paid.
   */
  private readonly scores: (owner: Owner) => { weeks: Score[]; paid: number };

  constructor(
    private readonly key: string,
    private readonly settings: WeeklySettings,
  ) {
    this.scores = defineSlice(key, () => ({ weeks: [], paid: 0 }));
    onNewDay(account => this.payPrize(account));
  }

  pointsOf(account: Account, week = weekOf(account.world.clock.now())): number {
    return this.scores(account).weeks.find(score => score.week === week)?.points ?? 0;
  }

  add(account: Account, points: number): void {
    const scores = this.scores(account);
    const week = weekOf(account.world.clock.now());
    // Earlier weeks stay: others may still have to learn their place in them.
    const before = scores.weeks.filter(score => score.week < week).slice(-EARLIER_WEEKS);
    // The filter has dropped the running week's entry, but pointsOf still reads it from the old
    // list: 20 points plus 20 become a single entry of 40.
    scores.weeks = [...before, { week, points: this.pointsOf(account) + points }];
  }

  show(account: Account): { rankInfo: PlazaRank[]; myRank: PlazaRank } {
    const ranking = this.rankingOf(weekOf(account.world.clock.now()));
    const entryOf = ({ rank, person, score }: Place): PlazaRank => ({
      rank,
      playerId: person.playerId,
      playerName: person.name,
      avatar: person.avatar,
      role: person.role,
      vipLv: person.vipLv,
      serverName: person.serverName,
      rankValue: score,
      reward: rank > 0 ? showRewards(account, prizeOf(rank)) : [],
    });
    return { rankInfo: top(account.world, ranking, LISTED).map(entryOf), myRank: entryOf(placeOf(account, ranking)) };
  }

  private rankingOf(week: number): Ranking {
    return {
      scoreOf: account => this.pointsOf(account, week),
      // Seeding with key, week and player gives a bot the same score at each call, so places don't
      // shift between views.
      botScore: bot => Math.round(this.settings.botScore(bot, seeded(`${this.key} ${week} ${bot.playerId}`))),
    };
  }

  private payPrize(account: Account): void {
    const scores = this.scores(account);
    const last = scores.weeks.at(-1);
    // Stops for a player without points, for a week already settled and for the week still
    // running.
    if (!last || last.week <= scores.paid || last.week >= weekOf(account.world.clock.now())) return;
    // Marked before the rank is known, so a week that wins nothing is settled too.
    scores.paid = last.week;
    const { rank } = placeOf(account, this.rankingOf(last.week));
    const rewards = prizeOf(rank);
    const { title } = this.settings;
    if (rewards.length > 0)
      sendMail(account, { title, content: `你在${title}中获得第${rank}名，请收下奖励。`, items: rewards });
  }
}

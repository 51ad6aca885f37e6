/*
 * Keeps the score of one ladder: points and streak for each user, his last matches, his place
 * among users and bots, and the turn of the season. The settings tell one ladder from another.
 * `book` enters a finished match and answers what the result screen shows. Visits drive the
 * season: the first visitor whose data is of an older season closes it for all accounts that are
 * behind. Bots have no stored data; their points are worked out from level and id whenever they
 * are needed.
 */
import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import type { LadderMatch, LadderPlayer } from '../../../src/features/ladders/records';
import type { LadderProgress, RankInfo } from '../../../src/model/records/match/MatchResult';
import { Outcome } from '../../../src/names/match/battle';
import type { Account } from '../../world/Account';
import { onEveryVisit } from '../../world/accounts/visits';
import { botsNear } from '../../world/bots/bots';
import { pick, seeded } from '../../world/chance';
import type { Finished } from '../../world/match';
import { defineSlice, type Owner } from '../../world/Owner';
import { type Person, personOf } from '../../world/people';
import { sendMail } from '../../world/society/mail';
import { placeOf, type Ranking } from '../../world/society/rankings';
import { HOUR, spanOf } from '../../world/time/periods';

export interface Division extends RankInfo {
  /** The points at which it begins. */
  from: number;
}

/** How one ladder differs from the other. */
export interface LadderSettings {
  /**
   * Names the stored slice and is also part of the seed for the bots' luck, so a new key loses
   * sight of the saved data and reorders the bots.
   */
  key: string;
  name: string;
  /** The item that it pays in. */
  coin: string;
  /**
   * Must rise by `from` and begin at 0: `divisionAt` takes the last one reached, `nextAfter` the
   * first one beyond, and the bots' points are measured by the last of all.
   */
  divisions: readonly Division[];
  veteranPoints: number;
}

/**
 * Stores the opponent's id in place of his data.
 */
type KeptMatch = Omit<LadderMatch, 'target'> & { targetId: string };

interface LadderData {
  /** The start of the season that the points are of. */
  since: number;
  point: number;
  bestPoint: number;
  streak: number;
  stats: { win_num: number; match_num: number; goal_num: number; loss_goal_num: number };
  /** The latest first. */
  matches: KeptMatch[];
}

const POINTS = { [Outcome.won]: 30, [Outcome.draw]: 5, [Outcome.lost]: -12 };
/**
 * Counts the wins before this one: the first win adds nothing, the fifth 12, and from the sixth on
 * it stays at 15.
 */
const STREAK_BONUS = { each: 3, most: 15 };
const KEPT_MATCHES = 20;
const BOT_OPPONENTS = 30;
/** The level of the bots that stand at the top. */
const TOP_LEVEL = 85;
/** The last place of each band, and its diamonds. */
const BANDS = [
  [1, 2000],
  [2, 1500],
  [3, 1200],
  [10, 800],
  [50, 500],
  [100, 300],
  [200, 150],
];
const VETERAN_SCORES = ['2:0', '1:3', '3:2', '4:1'];

export const ladderPlayer = ({ playerId, name, lv, combatPower, serverName, role }: Person): LadderPlayer => ({
  playerId,
  name,
  lv,
  battlePoint: combatPower,
  serverName,
  role,
});

const veteranMatches = (now: number): KeptMatch[] =>
  botsNear(115_000, VETERAN_SCORES.length).map(({ playerId }, index) => {
    // Goals are compared as single characters, so the scores above need one digit on each side.
    // '1:3' reads as a lost match with -12 points. The matches lie one hour apart, the latest
    // first.
    const score = VETERAN_SCORES[index];
    const hasWon = score[0] > score[2];
    const diff = POINTS[hasWon ? Outcome.won : Outcome.lost];
    const fightTime = now - (index + 1) * HOUR;
    return { targetId: playerId, score, spotScore: '0:0', isHost: true, diff, winSide: hasWon ? 1 : 2, fightTime };
  });

/** Points won in matches, divisions by points, and a season a month, at whose end places are paid and points halved. */
export class Ladder {
  readonly dataOf: (owner: Owner) => LadderData;
  /**
   * The functions look up `dataOf` when they are called; the constructor sets it after this field
   * is made.
   */
  readonly ranking: Ranking = {
    scoreOf: account => this.dataOf(account).point,
    botScore: bot => this.botPoints(bot),
  };

  constructor(readonly settings: LadderSettings) {
    this.dataOf = defineSlice(settings.key, owner => this.firstData(owner));
    // There is no timer for the season's end; it is noticed when somebody visits.
    onEveryVisit(account => this.endSeason(account));
  }

  /**
   * With divisions from 0, 100 and 300, 250 points give the second, and exactly 300 the third.
   */
  divisionAt(point: number): Division {
    return this.settings.divisions.filter(({ from }) => point >= from).at(-1)!;
  }

  /** The points at which the next division begins; 0 at the top. */
  nextAfter(point: number): number {
    return this.settings.divisions.find(({ from }) => from > point)?.from ?? 0;
  }

  /**
   * An id without an account is taken for a bot's.
   */
  pointsOf({ world }: Owner, person: Person): number {
    const account = world.account(person.playerId);
    return account ? this.dataOf(account).point : this.botPoints(person);
  }

  /** The prizes of a season's end. */
  bands(): { rankNo: number; reward: Reward[] }[] {
    // First place gets 2000 diamonds and 6000 coins. The bands go from the best place down, which
    // `payPlace` relies on.
    return BANDS.map(([rankNo, diamonds]) => ({
      rankNo,
      reward: [itemReward('icon_diam', diamonds), itemReward(this.settings.coin, 3 * diamonds)],
    }));
  }

  /** A bot of about the user's strength. */
  botFor(account: Account): Person {
    return pick(account.world.random, botsNear(personOf(account).combatPower, BOT_OPPONENTS));
  }

  /** Notes a match for one of its users. Answers his outcome, and what the result screen shows him. */
  book(account: Account, match: Finished): { outcome: Outcome; progress: LadderProgress } {
    const { fixture, score, spotScore = [0, 0] } = match;
    const isHost = fixture.host.id === account.playerId;
    const isDraw = match.outcome === Outcome.draw;
    // `match.outcome` is told from the host's side. A guest has won when it is neither a draw nor
    // `won`, so the comparison with `isHost` turns it round for him.
    const hasWon = !isDraw && (match.outcome === Outcome.won) === isHost;
    const outcome = isDraw ? Outcome.draw : hasWon ? Outcome.won : Outcome.lost;
    const data = this.dataOf(account);
    // Points and place have to be read before the data changes below.
    const [beforePoint, beforeRankNo] = [data.point, placeOf(account, this.ranking).rank];

    const bonus = hasWon ? Math.min(STREAK_BONUS.most, data.streak * STREAK_BONUS.each) : 0;
    // Points do not fall below 0. A loss at 8 points leaves 0, and `diff` then says -8 and not
    // -12.
    data.point = Math.max(0, beforePoint + POINTS[outcome] + bonus);
    data.bestPoint = Math.max(data.bestPoint, data.point);
    data.streak = hasWon ? data.streak + 1 : 0;
    data.stats.match_num++;
    data.stats.win_num += Number(hasWon);
    data.stats.goal_num += score[isHost ? 0 : 1];
    data.stats.loss_goal_num += score[isHost ? 1 : 0];
    const diff = data.point - beforePoint;
    const kept = {
      targetId: (isHost ? fixture.guest : fixture.host).id,
      score: score.join(':'),
      spotScore: spotScore.join(':'),
      isHost,
      diff,
      winSide: hasWon ? 1 : 2,
      fightTime: account.world.clock.now(),
    };
    // Puts the new match in front and drops the oldest beyond 20.
    data.matches = [kept, ...data.matches].slice(0, KEPT_MATCHES);

    const progress = {
      repeatWinTimes: data.streak,
      point: diff,
      beforePoint,
      afterPoint: data.point,
      needPoint: this.nextAfter(beforePoint),
      nextNeedPoint: this.nextAfter(data.point),
      maxRank: this.settings.divisions.length,
      beforeRankNo,
      afterRankNo: placeOf(account, this.ranking).rank,
      beforeRankInfo: this.divisionAt(beforePoint),
      afterRankInfo: this.divisionAt(data.point),
    };
    return { outcome, progress };
  }

  /** The stronger half of the bots takes part. */
  private botPoints({ playerId, lv }: Person): number {
    const share = (lv - 25) / (TOP_LEVEL - 25);
    // The same bot gets the same luck, from 0.8 to 1.1, at each call, so his place does not jump
    // about. Level 25 gives a share of 0 and level 55 a half: if the top division began at 1000,
    // that bot would have 400 to 550 points. Lower levels come out negative and are raised to 0.
    const luck = 0.8 + 0.3 * seeded(this.settings.key + playerId)();
    return Math.max(0, Math.round(this.settings.divisions.at(-1)!.from * share * luck));
  }

  private firstData({ start, world }: Owner): LadderData {
    const now = world.clock.now();
    const stats = { win_num: 0, match_num: 0, goal_num: 0, loss_goal_num: 0 };
    // A new user starts in the running season, so he is not paid for one that ended before he
    // came.
    const fresh = { since: spanOf('season', now).start, point: 0, bestPoint: 0, streak: 0, stats, matches: [] };
    if (start !== 'veteran') return fresh;
    const point = this.settings.veteranPoints;
    const record = { win_num: 41, match_num: 63, goal_num: 118, loss_goal_num: 74 };
    return { ...fresh, point, bestPoint: point, stats: record, matches: veteranMatches(now) };
  }

  /** For all users at once: nobody's place may rise because others have had their points halved. */
  private endSeason(visitor: Account): void {
    const { world } = visitor;
    const { start } = spanOf('season', world.clock.now());
    if (this.dataOf(visitor).since === start) return;
    // The list with all places is complete before the first account is paid. Joined into one loop,
    // each halving would already shift the places of those who follow.
    const ended = world
      .allAccounts()
      .filter(account => this.dataOf(account).since !== start)
      .map(account => ({ account, rank: placeOf(account, this.ranking).rank }));
    for (const { account, rank } of ended) this.payPlace(account, rank, start);
  }

  private payPlace(account: Account, rank: number, since: number): void {
    const data = this.dataOf(account);
    // Takes the first band whose last place is not above the rank: place 7 falls into the band up
    // to 10. Rank 0 and places beyond 200 get no mail.
    const band = rank > 0 && this.bands().find(({ rankNo }) => rank <= rankNo);
    const { name } = this.settings;
    if (band) sendMail(account, { title: `${name}赛季奖励`, content: `你在上赛季排名第${rank}。`, items: band.reward });
    // Done for all who are behind, with or without a prize. 45 points become 22, while best
    // points, statistics and matches stay. The new `since` keeps the season from being paid twice.
    Object.assign(data, { since, point: Math.floor(data.point / 2), streak: 0 });
  }
}

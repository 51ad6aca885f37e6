/*
 * Turns experience into levels, and levels into one reward for each open track. Experience is what
 * the rules count plus what claimed tasks added to the saved state, less the rounds already
 * finished; the level is worked out from it at each call and never stored. Buying a paid track
 * only opens it at 0, and its levels are then claimed like the free ones. A player's claim and the
 * settling of what is owed share one method, which marks levels as claimed and returns their
 * rewards.
 */
import type { Reward } from '../../../content/catalogue/rewards';
import type { PassDetail, PassLevel } from '../../../src/model/records/activities/PassDetail';
import type { PayInfo } from '../../../src/model/records/money/PayInfo';
import type { ActivityId } from '../../../src/names/activities/ActivityId';
import { PassTab, PassTaskKind, type Track, TrackState } from '../../../src/names/activities/activity';
import { demand } from '../../net/Refusal';
import { give, heaped } from '../rewards';
import type { Activity } from './Activity';
import type { Goals } from './goals';
import { defineRunState, type Run } from './Run';
import { sell } from './sales';
import { shown, things } from './things';

/** The reward of a track, by the level. */
type Rewards = (level: number) => Reward;

/** A track that goes through these items again and again, but for the levels that have a reward of their own. */
export function trackOf(amounts: Record<string, number>, special: Record<number, Reward> = {}): Rewards {
  const usual = things(amounts);
  // The place in the cycle comes from the level itself, so a special level uses up its turn: with
  // two items and a special at 2, level 3 gives the first item and level 4 the second. Unless
  // every level is special, `amounts` needs at least one entry.
  return level => special[level] ?? usual[(level - 1) % usual.length]!;
}

export interface PassRules {
  name: string;
  levels: number;
  /** Of each level. */
  needExp: number;
  /** What the run has brought besides the `points` of claimed tasks. */
  exp?(run: Run): number;
  low: Rewards;
  mid?: { price: number; reward: Rewards };
  high: { price: number; reward: Rewards };
  tasks?: Goals;
  dailyTasks?: Goals;
  /** Once its top level is claimed it begins again, and its tracks are for sale again. */
  hasRounds?: boolean;
}

type PaidTrack = Exclude<Track, 'low'>;

/** `claimed` has, for each track that is open, the level up to which it is claimed. */
const passState = defineRunState('pass', () => ({
  round: 1,
  gained: 0,
  claimed: { low: 0 } as Partial<Record<Track, number>>,
}));

/** Levels with a free track and one or two paid ones. It is a whole activity: `defineActivity(id, new Pass(id, rules))`. */
export class Pass implements Activity<PassDetail> {
  private readonly offers: Partial<Record<PaidTrack, PayInfo>>;

  constructor(
    id: ActivityId,
    readonly rules: PassRules,
  ) {
    const offer = (track: PaidTrack, price: number) =>
      sell(id, track, {
        name: `${rules.name}${track === 'mid' ? '进阶' : '豪华'}奖励`,
        price,
        check: run => demand(!this.isOpen(run, track), '已经解锁过了'),
        grant(run) {
          // Zero means open with nothing claimed, so a purchase at level 5 makes levels 1 to 5 of
          // this track due at once. The purchase itself hands out nothing, hence the empty list.
          passState(run).claimed[track] = 0;
          return [];
        },
      });
    this.offers = { mid: rules.mid && offer('mid', rules.mid.price), high: offer('high', rules.high.price) };
  }

  readonly info = (run: Run): Omit<PassDetail, 'leftTime' | 'orderList'> & { orderList: PassLevel[] } => {
    const { needExp, tasks, dailyTasks, hasRounds } = this.rules;
    const lv = this.levelOf(run);
    const typed = (goals: Goals | undefined, type: number) => goals?.list(run).map(task => ({ ...task, type })) ?? [];
    // Below the top, `exp` is the part of the next level already earned: 250 at 100 a level shows
    // level 2 and 50.
    return {
      lv,
      exp: lv < this.rules.levels ? this.expOf(run) % needExp : 0,
      round: hasRounds ? passState(run).round : undefined,
      orderList: this.between(0, this.rules.levels).map(level => this.recordOf(run, level, lv)),
      taskList: [...typed(dailyTasks, PassTaskKind.daily), ...typed(tasks, PassTaskKind.oneOff)],
      ...this.salesOf(run),
    };
  };

  readonly hasTip = (run: Run): boolean =>
    this.dueTracks(run).length > 0 || [this.rules.tasks, this.rules.dailyTasks].some(goals => goals?.hasClaimable(run));

  /** By the tab of its window; the levels when none is named. */
  readonly getReward = (run: Run, param: string) => {
    const { tasks, dailyTasks } = this.rules;
    const tab = Number(param) || PassTab.progressReward;
    if (tab === PassTab.progressReward) return this.claimLevels(run);
    const goals = tab === PassTab.taskRewardDay ? dailyTasks : tasks;
    demand(goals, '没有可领取的奖励');
    return this.finish(run, goals, goals.claimAll);
  };

  /** Its tasks can bring further levels, and these further rounds. */
  readonly owed = (run: Run): Reward[] => {
    const { tasks } = this.rules;
    const rewards = tasks ? this.finish(run, tasks, tasks.settleDue) : [];
    // Each turn either claims up to the present level or, at the top of a pass with rounds, moves
    // on by a round and so takes that round's experience away. It ends once less than a level is
    // left.
    while (this.dueTracks(run).length > 0) rewards.push(...this.settleLevels(run));
    return rewards;
  };

  levelOf(run: Run): number {
    // With rounds, experience beyond the top is not lost by this cap: it counts in the next round.
    return Math.min(this.rules.levels, Math.floor(this.expOf(run) / this.rules.needExp));
  }

  gain(run: Run, exp: number): void {
    passState(run).gained += exp;
  }

  private finish<T>(run: Run, tasks: Goals, take: (run: Run) => T): T {
    // The gain is the difference in claimed points, so `take` must run between the two readings.
    // It is kept in `gained` because the claims of daily tasks begin anew each day, and their
    // points with them.
    const before = tasks.points(run);
    const taken = take(run);
    this.gain(run, tasks.points(run) - before);
    return taken;
  }

  private expOf(run: Run): number {
    const { exp, levels, needExp } = this.rules;
    const { gained, round } = passState(run);
    // Nothing earned is reset between rounds. With 30 levels of 100, a total of 3250 in round 2
    // leaves 250, which is level 2.
    return gained + (exp?.(run) ?? 0) - (round - 1) * levels * needExp;
  }

  private isOpen(run: Run, track: Track): boolean {
    return passState(run).claimed[track] !== undefined;
  }

  private dueTracks(run: Run): [Track, number][] {
    const lv = this.levelOf(run);
    return (Object.entries(passState(run).claimed) as [Track, number][]).filter(([, claimed]) => claimed < lv);
  }

  /** The levels above `from`, up to `to`. */
  private between(from: number, to: number): number[] {
    return Array.from({ length: to - from }, (_, index) => from + index + 1);
  }

  private rewardsOf(track: Track, from = 0, to = this.rules.levels): Reward[] {
    return this.between(from, to).map(track === 'low' ? this.rules.low : this.rules[track]!.reward);
  }

  private claimLevels(run: Run) {
    demand(this.dueTracks(run).length > 0, '没有可领取的奖励');
    return give(run.account, heaped(this.settleLevels(run)));
  }

  private settleLevels(run: Run): Reward[] {
    const state = passState(run);
    const lv = this.levelOf(run);
    // Taken before the state changes, as its pairs hold the old claimed levels from which the
    // rewards are reckoned below.
    const due = this.dueTracks(run);
    for (const [track] of due) state.claimed[track] = lv;
    // The new round keeps only the free track, at 0, so paid tracks are locked until they are
    // bought again.
    if (this.rules.hasRounds && lv === this.rules.levels)
      Object.assign(state, { round: state.round + 1, claimed: { low: 0 } });
    // With low claimed to 3, high to 0 and `lv` at 5, this gives levels 4 and 5 of low and 1 to 5
    // of high.
    return due.flatMap(([track, claimed]) => this.rewardsOf(track, claimed, lv));
  }

  private recordOf(run: Run, level: number, lv: number): PassLevel {
    const reward = (track: Track) => shown(run, this.rewardsOf(track, level - 1, level));
    const lock = (track: Track) => {
      const claimed = passState(run).claimed[track];
      if (claimed === undefined) return TrackState.locked;
      if (level <= claimed) return TrackState.claimed;
      return level <= lv ? TrackState.claimable : TrackState.ahead;
    };
    return {
      level,
      needExp: this.rules.needExp,
      lowLock: lock('low'),
      lowReward: reward('low'),
      ...(this.rules.mid && { midLock: lock('mid'), midReward: reward('mid') }),
      highLock: lock('high'),
      highReward: reward('high'),
    };
  }

  private salesOf(run: Run): Partial<Omit<PassDetail, 'orderList'>> {
    const all = (track: Track) => shown(run, heaped(this.rewardsOf(track)));
    const open = (track: Track) => Number(this.isOpen(run, track));
    const { mid, high } = this.offers;
    // A pass with one paid track is told under other field names than a pass with two.
    if (!mid) return { open: open('high'), payInfo: high, highAllReward: all('high') };
    return {
      openSmall: open('mid'),
      smallPayInfo: mid,
      smallReward: all('mid'),
      openBig: open('high'),
      bigPayInfo: high,
      bigReward: all('high'),
    };
  }
}

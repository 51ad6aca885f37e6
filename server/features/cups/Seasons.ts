import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import type { BannerRecord } from '../../../src/model/records/activities/BannerRecord';
import type { Generation, SeasonNotice } from '../../../src/model/records/zone';
import { FINAL_CALL } from '../../../src/names/competitions/tournament';
import type { FuncId } from '../../../src/names/FuncId';
import { demand } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import { demandOpen } from '../../world/functions';
import { defineSlice } from '../../world/Owner';
import { sendMail } from '../../world/society/mail';
import {
  type Calendar,
  type Edition,
  type Entrant,
  involves,
  isToldOf,
  type Meeting,
  noteLook,
  outcomeOf,
  resultOfMeeting,
} from '../../world/tournament';
import type { World } from '../../world/World';
import { gameSeasonOf, interestOf, stageOf } from './zone';

/** An entrant with the strength that seeds it. */
export interface Seeded extends Entrant {
  power: number;
  serverId: number;
}

/** How a season has ended for a user: `level` is his league, or the kind of his result in the cup. */
export interface Finish {
  season: number;
  level: number;
  rank: number;
}

/** What is saved of a season: the users' entrants, and its champions once they have been asked for. */
interface Saved {
  entrants: Seeded[];
  isSettled: boolean;
  champions?: Seeded[];
}

const SEASONS_KEPT = 6;
/** Of the second generation. Finding them plays whole seasons. */
const CHAMPIONS_SHOWN = 4;
const FINISHES_KEPT = 10;

/** By competition and season. */
const saved = defineSlice<Record<string, Record<number, Saved>>>('cupSeasons', () => ({}));

/** By competition, the latest first. */
const finishes = defineSlice<Record<string, Finish[]>>('cupFinishes', ({ start }): Record<string, Finish[]> => {
  if (start !== 'veteran') return {};
  const first = (level: number, rank: number) => [{ season: 1, level, rank }];
  return { kl: first(8, 3), cl: first(2, 4), cup2: first(2, 8), cup: first(2, 16) };
});

export const byPower = (a: Seeded, b: Seeded): number => b.power - a.power;

/** The seasons of one generation of a competition: who has signed up, what is owed to him, and who has won. */
export abstract class Seasons<Step extends string> {
  abstract readonly calendar: Calendar<Step>;
  protected abstract readonly gate: FuncId;
  /** The steps in which matches are played, and each step's number on the wire. */
  protected abstract readonly playing: Step[];
  protected abstract readonly stepNumbers: Record<Step, number>;
  /** What a win pays. */
  abstract readonly winReward: Reward;

  constructor(
    readonly name: string,
    readonly generation: Generation,
  ) {}

  /** Pays the users of a season that is over. */
  protected abstract settle(world: World, season: number): void;

  /** Of a season that is over: two of them, the best first. */
  protected abstract findChampions(world: World, season: number): Seeded[];

  season(world: World): number {
    return this.calendar.phase(world).season;
  }

  edition(world: World, season: number): Edition {
    return { owner: world.shared, name: this.name, season };
  }

  signedUp(world: World, season: number): Seeded[] {
    return saved(world.shared)[this.name]?.[season]?.entrants ?? [];
  }

  signUp(account: Account, entrant: Seeded): void {
    const { world } = account;
    const { season, step } = this.calendar.phase(world);
    demandOpen(account, this.gate);
    demand(step === 'signUp', '现在不是报名时间');
    demand(!this.signedUp(world, season).some(({ id }) => id === entrant.id), '已经报过名了');
    this.savedOf(world, season).entrants.push(entrant);
  }

  /** Users have signed up for a season that is not over. Asking does not start the calendar. */
  hasOpenSeason(world: World): boolean {
    return Object.values(saved(world.shared)[this.name] ?? {}).some(({ isSettled }) => !isSettled);
  }

  /** Settles what has ended, before anybody asks about a later season. */
  catchUp(world: World): void {
    for (const [key, season] of Object.entries(saved(world.shared)[this.name] ?? {})) {
      if (season.isSettled || Number(key) > this.calendar.lastPlayed(world)) continue;
      season.isSettled = true;
      this.champions(world, Number(key));
      this.settle(world, Number(key));
    }
  }

  champions(world: World, season: number): Seeded[] {
    const data = this.savedOf(world, season);
    data.champions ??= this.findChampions(world, season);
    return data.champions;
  }

  /** The champions of the stages up to the latest one that is over; in the second generation those of the latest seasons. */
  history(world: World): { champion: Seeded; round: number; matchGroup: number; season?: number }[] {
    const last = this.calendar.lastPlayed(world);
    const hasStages = this.generation === 1;
    const count = hasStages ? stageOf(last) : Math.min(last, CHAMPIONS_SHOWN);
    const seasons = Array.from({ length: count }, (_, i) => last - count + 1 + i);
    return seasons.flatMap((season, i) =>
      this.champions(world, season).map((champion, place) => ({
        champion,
        round: i + 1,
        matchGroup: place + 1,
        season: hasStages ? undefined : season,
      })),
    );
  }

  /** The first generation lists the latest finish in each of its stages. */
  finishesOf(account: Account): (Finish & { matchRound: number })[] {
    const all = (finishes(account)[this.name] ?? []).map(finish => ({ ...finish, matchRound: stageOf(finish.season) }));
    if (this.generation === 2) return all;
    return [1, 2, 3, 4].map(
      stage =>
        all.find(({ matchRound }) => matchRound === stage) ?? { season: 0, level: 0, rank: 0, matchRound: stage },
    );
  }

  /** What the hub tells, and what every entry record begins with. */
  banner(world: World): BannerRecord & { nextRoundInfo: BannerRecord['nextMatchInfo'] } {
    const { calendar, playing } = this;
    const { season, step, cd } = calendar.phase(world);
    const next = calendar.dates(world, season + 1, ...playing);
    const dates = calendar.dates(world, season, ...playing);
    return { step: this.stepNumbers[step], cd, season, ...dates, nextMatchInfo: next, nextRoundInfo: next };
  }

  /** He has opened the entry. */
  follow(account: Account): void {
    demandOpen(account, this.gate);
    noteLook(account, this.gate);
  }

  isFollowedBy(account: Account): boolean {
    return interestOf(account).generation === this.generation && isToldOf(account, this.gate);
  }

  /** Nothing in the rest. */
  notice(world: World, entrantId?: string): SeasonNotice | null {
    const { season, step, cd } = this.calendar.phase(world);
    if (step === 'rest') return null;
    return {
      step: this.stepNumbers[step],
      cd,
      hasSignUp: this.signedUp(world, season).some(({ id }) => id === entrantId),
      ...this.noticeFields(season),
    };
  }

  noticeFields(season: number) {
    return { gameSeason: gameSeasonOf(this.generation), round: stageOf(season), matchRound: stageOf(season) };
  }

  /** Notes a user's finish, and mails his prize with what his wins have earned. */
  protected award(account: Account, finish: Finish, title: string, prize: Reward[], wins: number): void {
    const { pic, num } = this.winReward;
    const all = finishes(account);
    all[this.name] = [finish, ...(all[this.name] ?? [])].slice(0, FINISHES_KEPT);
    sendMail(account, {
      title: `${title}奖励`,
      content: `第${finish.season}赛季的${title}已经结束。\n你的球队获得第${finish.rank}名，赢下${wins}场比赛，请查收奖励。`,
      items: wins > 0 ? [...prize, itemReward(pic, num * wins)] : prize,
    });
  }

  private savedOf(world: World, season: number): Saved {
    const all = saved(world.shared);
    all[this.name] ??= {};
    const seasons = all[this.name];
    for (const old of Object.keys(seasons).map(Number))
      if (old <= season - SEASONS_KEPT && seasons[old].isSettled) delete seasons[old];
    // One that nobody has signed up for by its end owes nothing.
    seasons[season] ??= { entrants: [], isSettled: season <= this.calendar.lastPlayed(world) };
    return seasons[season];
  }
}

/** In matches that can't be drawn. */
export const winsIn = (meetings: Meeting[], id: string): number =>
  meetings.filter(meeting => involves(meeting, id) && outcomeOf(meeting)?.winner.id === id).length;

/** Its room is open, or it is being played. */
export const isImminent = (world: World, meeting?: Meeting): meeting is Meeting =>
  !!meeting && meeting.kickoff - world.clock.now() <= FINAL_CALL && !resultOfMeeting(meeting);

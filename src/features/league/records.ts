import type { ItemRecord } from '../../model/records/ItemRecord';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { ChoiceStage, SeasonState } from '../../names/competitions/league';
import type { Lacking } from '../../net/Replies';

/** A club with its badge. */
export interface LeagueClub {
  name: string;
  pic?: string | null;
  star: number;
}

/** A club's line of the table. */
export interface LeagueStanding extends LeagueClub {
  rank: number;
  wins: number;
  evens: number;
  fails: number;
  goals: number;
  fumbles: number;
  points: number;
  isSelf: boolean;
}

export type Opponent = LeagueClub & Pick<LeagueStanding, 'rank' | 'wins' | 'evens' | 'fails'>;

/** The league as it stands. Times are milliseconds. */
export interface LeagueRecord {
  state: SeasonState;
  season: number;
  currRound: number;
  lv: number;
  fightTimes: number;
  maxFightTimes: number;
  /** Until the next fight time comes back, and until the next match may be played. */
  leftMilSec: number;
  cd: number;
  /** Of a win; the second one is shown. */
  reward: RewardRecord[];
  /** What the journey does to the team, as a signed fraction. */
  transportEffect: (number | string)[];
  eventStage: ChoiceStage;
  coachEventStage: ChoiceStage;
  buyTimes: number;
  maxBuyTimes: number;
  buyCost: number;
  /** By rank. */
  teamRankList: Lacking<LeagueStanding, 'rank' | 'star'>[];
  /** The next fixture, while the season runs. */
  attTeam?: Opponent;
  defTeam?: Opponent & Pick<LeagueStanding, 'isSelf'>;
  /** The report, once it is over. */
  myTeam?: Pick<LeagueStanding, 'name' | 'pic' | 'rank'> & { rankReward: RewardRecord[]; lvChange: number };
  bestPlayer?: ItemRecord & { name: string; goals: number; rounds: number; goalPerRound: number };
}

export interface RoundMatch {
  attTeam: LeagueClub & { score: number };
  defTeam: LeagueClub & { score: number };
}

/** What a coach may propose; `intro` is a label, "+" and a value. */
export interface CoachSkillEntry {
  pic: string;
  name: string;
  intro: string;
  isMaxLv: boolean;
}

declare module '../../net/Replies' {
  interface Replies {
    'league@getInfo': LeagueRecord;
    'league@beginNewSeason': { lv: number; season: number };
    'league@getLastRoundResult': { round: number; results: RoundMatch[] };
    'league@getRoundResult': { results: RoundMatch[] };
    'league@getCoachEventInfo': { buffList: CoachSkillEntry[] };
  }
}

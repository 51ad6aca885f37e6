import type { RewardRecord } from '../RewardRecord';
import type { CoachDetailRecord, CoachRecord, CoachView } from './CoachRecord';
import type { Refund, StarUpRecord } from './GrowthRecord';

/** A formation as far as it has been trained. */
export interface FormationLevel {
  id: number;
  name: string;
  pic: string;
  have: boolean;
  unlockLv: number;
  currLv: number;
  maxLv: number;
  /** Empty at the last level. */
  nextLvCost: RewardRecord[];
  /** One or two bonuses joined by "&", each like "kick_per=0.035". */
  effect: string;
  skillList: { skillUnlockLv: number; skillIntro: string }[];
}

/** All formations, and what their levels add up to. `intro` is a name, "+" and a value, or empty. */
export interface FormationLevels {
  buffInfo: { lv: number; intro: string };
  fmList: FormationLevel[];
}

/** A bonus that talent points raise. */
export interface Talent {
  id: number;
  pic: string;
  /** A key, "=" and the bonus; `effectAdd` has that of one level. */
  effect: string;
  effectAdd: string;
  /** Rich text, whose first run between tags is the bonus. */
  intro: string;
  lv: number;
  /** Absent or 0: it has no end. */
  maxLv?: number;
}

export interface TalentInfo {
  /** `currNum` counts the points that are not spent. */
  item: RewardRecord;
  totalTalentPoint: number;
  totalTalentLv: number;
  list: Talent[];
}

/** What the coach proposes before a league match. `intro` is an effect, "+" and a value, which `ratio` multiplies. */
export interface CoachOption {
  id: number;
  name: string;
  pic: string;
  intro: string;
  ratio: number;
}

/** An answer to the question of a player before a league match. */
export interface TalkAnswer {
  id: number;
  questionIntro: string;
  questionPic: string;
  questionName: string;
  answer: string;
  eventBuff: { intro: string; buffName: string };
}

export interface TalkEvent {
  pic: string;
  name: string;
  randomEventList: TalkAnswer[];
}

declare module '../../../net/Replies' {
  interface Replies {
    'coach@getList': { coachList: CoachRecord[] };
    'coach@getInfo': CoachDetailRecord;
    'coach@getNpcInfo': CoachView;
    'coach@upStar': StarUpRecord & Partial<Refund>;
    'fm@getList': FormationLevels;
    'coachHb@getTalentInfo': TalentInfo;
    'league@getCoachEvent': { coachPic?: string; randomEventList: CoachOption[] };
    'league@getEvent': TalkEvent;
  }
}

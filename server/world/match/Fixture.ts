import type { SkillCode } from '../../../content/catalogue/skills';
import type { MatchId, MatchRecord, TurnEntry } from '../../../src/model/records/match/MatchRecord';
import type { AttSide } from '../../../src/names/match/BattleConst';
import type { BattleType, Choice, MatchForm, ShotCode } from '../../../src/names/match/battle';
import type { LineupKey } from '../squad/lineups';
import type { Team } from '../squad/Team';

/** Something of the host (`AttSide.left`) and of the guest. */
export type PerSide<T> = Record<AttSide, T>;

/** How one attack goes. What is left out is left to chance. Players are named by their ids in the match. */
export interface AttackScript {
  /** The skills that act, or are chosen, by themselves: each whenever it can, and no others. */
  skills?: SkillCode[];
  carrier?: number;
  receiver?: number;
  lofted?: boolean;
  /** Whether the midfielder on the ball, and the forward whom he looks for, have a marker. */
  midfieldMarked?: boolean;
  forwardMarked?: boolean;
  /** How a duel ends. Chance then has no part in what it costs, either. */
  midfield?: 'won' | 'lost';
  dribble?: 'won' | 'lost';
  /** No pass goes across the pitch, and none is intercepted. */
  direct?: boolean;
  /** Whether the shot is on target. What then comes of it follows from the strengths, in which chance has no part. */
  onTarget?: boolean;
  /** The result of the shot, whatever the strengths. */
  shot?: ShotCode;
}

/** Takes the place of chance. Ids count from 1 through the host's members, and on through the guest's. */
export interface Script {
  turns?: TurnEntry[];
  /** One for each attack; a counter-attack and a throw-in count as attacks of their own. */
  attacks?: AttackScript[];
  /** For the attacks after those. */
  otherwise?: AttackScript;
  /** Skills for all who could use them, on both sides. Of several that one player can't have together, his line takes turns. */
  grants?: SkillCode[];
}

/** All that a match follows from, but for what its sides decide on the way. Plain data. */
export interface Fixture extends Pick<MatchRecord, 'bg' | 'metaData'> {
  id: MatchId;
  type: BattleType;
  seed: string | number;
  host: Team;
  guest: Team;
  /** A full match when absent. In `untilGoal` only the host attacks, in `attacks` only the guest. */
  form?: MatchForm;
  /** How many attacks those two forms have. */
  attacks?: number;
  /** The goals that a host who only defends may concede, and still win. None when absent. */
  mayConcede?: number;
  /** A draw goes to penalties. */
  shootout?: boolean;
  /** The goals of host and guest at the start. */
  score?: [host: number, guest: number];
  /** A full match that is played through without a rest. */
  noHalfTime?: boolean;
  /** The line-ups that sides who play by themselves have planned for the second half. */
  secondHalf?: Partial<PerSide<Team>>;
  /** Raises all attributes of a side by its ratio. */
  buffs?: Partial<PerSide<{ ratio: number }>>;
  /** The line-up of the competition in whose next match the cards of users' players still count. */
  cardsCountIn?: LineupKey;
  script?: Script;
}

/** What the sides have decided, by the number of the play that it leads to. The rest they decide by themselves. */
export interface Decisions {
  choices: Record<number, Partial<PerSide<Choice>>>;
  lineups: Record<number, Partial<PerSide<Team>>>;
}

export const undecided = (): Decisions => ({ choices: {}, lineups: {} });

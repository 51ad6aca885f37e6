import type { Attrs } from '../../../names/squad/attrs';
import type { LegendState, RefineState } from '../../../names/squad/legend';
import type { PayInfo } from '../money/PayInfo';
import type { RewardRecord } from '../RewardRecord';
import type { Refund } from './GrowthRecord';
import type { LegendBranch, NumberSkillRecord } from './NumberSkillRecord';

export interface LegendTask {
  intro: string;
  process: number;
  request: number;
  /** 1 when it is done. */
  state: number;
}

/** A number's legend, with what each of its steps shows. */
export interface LegendRecord {
  state: LegendState;
  canOpenLegend: boolean;
  /** Empowering has opened, and has not been looked at. */
  isNew: boolean;
  branchInfo: LegendBranch[];

  /** The present question, counted from 1. */
  index: number;
  maxIndex: number;
  title: string;
  options: string[];
  correctAnswer: number;
  storyContext: string;

  taskInfo: LegendTask[];
  /** Two texts about the purchase that skips the tasks, joined by ";". */
  legendCardIntro: string;
  cost: number;
  payInfo: PayInfo;

  refineAttr: Attrs;
  maxAttr: number;
  /** How many rounds of refining have ended. */
  round: number;
  refineCost: RewardRecord[];

  /** In percent. The last result counts only once it is saved. */
  empowerAttr: Attrs;
  tempEmpowerAttr?: Attrs | null;
  empowerLv: number;
  maxEmpowerLv: number;
  empowerCost: RewardRecord[];
  resetCost: RewardRecord[];
  resetReward: RewardRecord[];
}

export type LegendNumber = NumberSkillRecord & { legend: LegendRecord };

export interface RefineResult {
  refineState: RefineState;
  /** The branch that the end of a round has unlocked. */
  branch?: LegendBranch;
  round: number;
  maxAttr: number;
}

declare module '../../../net/Replies' {
  interface Replies {
    'member@getNumberSkill': { numberSkillInfo: { numSkillInfo: NumberSkillRecord }[] };
    'member@getNumberSkillInfo': { numSkillInfo: LegendNumber };
    'member@mergeNumberSkill': Refund;
    'member@legendCoronation': { refineAttr: Attrs };
    'member@refineLegendSkill': RefineResult;
    'push@member': { update?: { legendCardBuy?: boolean } | null };
  }
}

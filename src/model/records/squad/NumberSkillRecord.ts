import type { BranchState, LegendState } from '../../../names/squad/legend';
import type { RewardRecord } from '../RewardRecord';
import type { CardRecord } from './CardRecord';
import type { SuitEffect } from './EquipRecord';

/** One of the legends that a number can become. */
export interface LegendBranch {
  branchId: number;
  name: string;
  /** Three parts or more, joined by "_". */
  pic: string;
  intro: string;
  state: BranchState;
}

/** A jersey number with its skill. */
export interface NumberSkillRecord {
  skillId: number;
  skillName: string;
  pic: string;
  intro: string;
  have: boolean;
  /** 1 while it is worn. */
  state: number;
  equipMemberId: number;
  memberInfo?: CardRecord;
  currStar: number;
  /** Positions that may wear it, joined by ",". */
  condition: string;
  /** Making it, or its next star; empty at the last star. */
  skillNextCost: RewardRecord[];
  /** The number. */
  numFlag: number;
  suitInfo: Omit<SuitEffect, 'suitName' | 'skillInfo'> & { skillInfo: { intro: string } };
  branchInfo: LegendBranch[];
  hasLegendTips: boolean;
  legend: { state: LegendState; canOpenLegend: boolean };
}

import { skillOfNumber } from '../../../../content/catalogue/skills';
import { attrNames, makeAttrs } from '../../../../content/catalogue/squad/attributes';
import { legendStories } from '../../../../content/catalogue/squad/legends';
import type { LegendBranch, NumberSkillRecord } from '../../../../src/model/records/squad/NumberSkillRecord';
import { FuncId } from '../../../../src/names/FuncId';
import { BranchState, LegendState } from '../../../../src/names/squad/legend';
import { isFunctionOpen } from '../../functions';
import type { Owner } from '../../Owner';
import { defineBonus } from '../strength';
import type { Legend } from './Legend';
import { findNumber, jerseyOf, numberOn } from './numberSkills';

/** The stars from which a number's chain can be opened. */
const LEGEND_STARS = 2;

export const legendOf = (owner: Owner, skillId: number): Legend | undefined => findNumber(owner, skillId)?.legend;

export function canOpenLegend(owner: Owner, skillId: number): boolean {
  const own = findNumber(owner, skillId);
  const isReady = own !== undefined && !own.legend && own.star >= LEGEND_STARS;
  return isReady && skillId in legendStories && isFunctionOpen(owner, FuncId.ChuanQiQiuYi);
}

function stateOfBranch(branchId: number, legend?: Legend): BranchState {
  if (!legend || branchId >= legend.round) return BranchState.locked;
  return branchId === legend.branch ? BranchState.inUse : BranchState.open;
}

export function branchesOf(owner: Owner, skillId: number): LegendBranch[] {
  const { number } = jerseyOf({ skillId });
  return (legendStories[skillId]?.branches ?? []).map(([name, attr, percent], index) => ({
    branchId: index + 1,
    name,
    pic: `icon_number${number}_${index + 1}`,
    intro: `${skillOfNumber(number, index + 1)?.intro ?? ''}${attrNames[attr]}额外提高${percent}%。`,
    state: stateOfBranch(index + 1, legendOf(owner, skillId)),
  }));
}

/** Something waits that costs nothing. */
export function hasLegendTips(owner: Owner, skillId: number): boolean {
  const legend = legendOf(owner, skillId);
  if (!legend) return canOpenLegend(owner, skillId);
  return legend.isNew || legend.state === LegendState.questions || legend.state === LegendState.coronation;
}

/** What every record of a number tells of its legend. */
export const legendSummary = (
  owner: Owner,
  skillId: number,
): Pick<NumberSkillRecord, 'branchInfo' | 'hasLegendTips' | 'legend'> => ({
  branchInfo: branchesOf(owner, skillId),
  hasLegendTips: hasLegendTips(owner, skillId),
  legend: {
    state: legendOf(owner, skillId)?.state ?? LegendState.closed,
    canOpenLegend: canOpenLegend(owner, skillId),
  },
});

defineBonus('attrNumberSkill', (owner, card, own) => {
  const worn = numberOn(owner, card);
  if (!worn?.legend) return undefined;
  const { refineAttr, empowerAttr, branch } = worn.legend;
  const [, attr, percent = 0] = legendStories[worn.skillId]?.branches[branch - 1] ?? [];
  return makeAttrs(key => refineAttr[key] + (own[key] * (empowerAttr[key] + (key === attr ? percent : 0))) / 100);
});

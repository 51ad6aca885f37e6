import { type BranchGuide, type MainGuide, modelSlots } from './modelSlots';
import { GUIDE_FINISHED } from './PlayerState';
import { User } from './User';

/** An action or a check of a guide step. It gets the step's argument; a check answers whether it holds. */
export type GuideFunc<Arg = never> = (arg: Arg) => unknown;

/** What open screens offer to the steps of one engine, by name. */
function funcTable() {
  const funcs = new Map<string, GuideFunc>();
  return {
    funcs: funcs as ReadonlyMap<string, GuideFunc>,
    addGuideFunc: <Arg>(name: string, func: GuideFunc<Arg>): void => void funcs.set(name, func),
    removeGuideFunc: (name: string): void => void funcs.delete(name),
  };
}

const main = () => modelSlots.guides?.main;
const branch = () => modelSlots.guides?.branch;
const isSavedAsFinished = () => User.Instance.guide === GUIDE_FINISHED;

/** The main guide, for the layers below its engine. Until that is loaded, the saved progress answers. */
export const mainGuide: MainGuide & ReturnType<typeof funcTable> = {
  ...funcTable(),
  finish: () => main()?.finish() ?? isSavedAsFinished(),
  guideEnd: () => main()?.guideEnd() ?? isSavedAsFinished(),
  currGuideEqual: step => main()?.currGuideEqual(step) ?? User.Instance.guide === step,
  currSmallGuideEqual: index => main()?.currSmallGuideEqual(index) ?? false,
  handlePreStep: () => main()?.handlePreStep(),
  stopCheckInBug: () => main()?.stopCheckInBug(),
};

/** The branch guides, for the layers below their engine. Until that is loaded, none runs and none waits. */
export const branchGuide: BranchGuide & ReturnType<typeof funcTable> = {
  ...funcTable(),
  isGuiding: () => branch()?.isGuiding() ?? false,
  checkGuideDown: id => branch()?.checkGuideDown(id) ?? true,
  isCurrGuideEqual: id => branch()?.isCurrGuideEqual(id) ?? false,
  isCurrGuideSmallStepEqual: id => branch()?.isCurrGuideSmallStepEqual(id) ?? false,
  insertNextGuide: id => branch()?.insertNextGuide(id),
  directFinishBranchGuide: id => branch()?.directFinishBranchGuide(id),
  jump: index => branch()?.jump(index),
  checkNeedBattleEndBackMain: () => branch()?.checkNeedBattleEndBackMain(),
  closeHighLight: () => branch()?.closeHighLight(),
  closeMask: () => branch()?.closeMask(),
};

const ALTERNATIVE_GUIDE = 1;

/** The player's tutorial begins with matches, and comes to the town later. */
export const hasAlternativeGuide = (): boolean => User.Instance.guideType === ALTERNATIVE_GUIDE;

/**
 * In this big step, the tutorial has come to the small one that points at a screen's button. Its player may skip that and press
 * the button later, or leave the screen too soon.
 */
export function isLedTo(bigStep: string, pointing: number): boolean {
  const isAhead = Array.from({ length: pointing }, (_, index) => index).some(mainGuide.currSmallGuideEqual);
  return mainGuide.currGuideEqual(bigStep) && !isAhead;
}

import { makeAttrs } from '../../../../content/catalogue/squad/attributes';
import type { Attrs } from '../../../../src/names/squad/attrs';
import { LegendState } from '../../../../src/names/squad/legend';

/** How far a number has come on its way to a legend. */
export interface Legend {
  state: LegendState;
  /** Questions that have been answered. */
  answered: number;
  /** The day from which its tasks count. */
  tasksSince: number;
  /** Of refining, from 1. Each one that has ended has unlocked a branch. */
  round: number;
  refineAttr: Attrs;
  /** The branch in use, from 1; 0 for none. */
  branch: number;
  /** In percent, as what has been rolled and not yet saved. */
  empowerAttr: Attrs;
  pending?: Attrs;
  empowerLv: number;
  isNew: boolean;
}

export const newLegend = (): Legend => ({
  state: LegendState.questions,
  answered: 0,
  tasksSince: 0,
  round: 1,
  refineAttr: makeAttrs(() => 0),
  branch: 0,
  empowerAttr: makeAttrs(() => 0),
  empowerLv: 0,
  isNew: false,
});

/** Well into its first round. */
export const veteranLegend = (): Legend => ({
  ...newLegend(),
  state: LegendState.refining,
  refineAttr: { hp: 28, att: 33, keep: 24, intercept: 27, def: 30, kick: 35, resist: 26, pass: 31 },
});

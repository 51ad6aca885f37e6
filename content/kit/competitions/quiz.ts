import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { type Child, node } from '../node';
import { listRow, ROW_WIDTH } from '../rows';
import { slot, sprite } from '../sprite';
import { label, leftLabel } from '../text';

export const QUIZ_ROW: [number, number] = [ROW_WIDTH, 214];
export const OUTCOME: [number, number] = [196, 62];

/** The three outcomes of a match, with the middles of their columns. */
export const OUTCOMES = [
  ['left', -206],
  ['mid', 0],
  ['right', 206],
] as const;

/** `host` and `guest`, who face each other around `at`; `reach` is the distance of their badges from there. */
export const quizTeams = (at: [number, number], reach: number): NodeData[] => [
  ...Object.entries({ host: -1, guest: 1 }).map(([name, side]) =>
    node(
      name,
      { at },
      slot('sprite_team', [72, 72], { at: [side * reach, 0] }),
      label('label_name', '', {
        at: [(side * (reach - 6)) / 2, 0],
        size: [reach - 74, 38],
        style: 'strong',
        fontSize: 28,
      }),
    ),
  ),
  label('label_vs', 'VS', { at, style: 'gold', fontSize: 26 }),
];

/** A match of the quiz; its outcomes stand at y -62. */
export const quizRow = (name: string, ...children: Child[]): NodeData =>
  listRow(
    name,
    { size: QUIZ_ROW },
    leftLabel('label_title', '', { at: [-298, 78], size: [440, 30], style: 'hint', fontSize: 23 }),
    quizTeams([0, 16], 262),
    ...children,
  );

/** A match of a ticket with its pick and its result. */
export const quizResultRow = (name: string): NodeData =>
  quizRow(
    name,
    slot('sprite_state', [124, 40], { at: [244, 78] }),
    OUTCOMES.map(([side, x]) => [
      sprite(`ground_${side}`, 'ui/panel/inset', { at: [x, -62], size: OUTCOME }),
      slot(`bg_${side}`, OUTCOME, { at: [x, -62], hidden: true }),
      label(`label_${side}`, '', { at: [x, -60], size: [170, 36], style: 'strong', fontSize: 26 }),
    ]),
    slot('sprite_result', [44, 44], { at: [154, 78], hidden: true }),
  );

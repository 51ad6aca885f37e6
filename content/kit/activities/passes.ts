import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { button } from '../button';
import { row } from '../list';
import type { Child } from '../node';
import { tab } from '../tabs';
import { type PassOptions, passWindow } from './activity';

const BAR = {
  btnOrder: '赛季战令',
  btnChallenge: '挑战通行证',
  btnRank: '排位通行证',
  btnRankMix: '排位通行证',
  btnTiLi: '体力通行证',
};

/** The button at the right end of a pass's level bar. */
export const passButton = (name: string, text: string): NodeData =>
  button(name, text, { at: [242, 284], size: [160, 62], tone: 'blue' });

/** A `passWindow` with the tabs below it that lead to the other passes. */
export const linkedPassWindow = (name: string, options: PassOptions, ...children: Child[]): NodeData =>
  passWindow(
    name,
    { ...options, at: [0, 30], claimsAll: 'btnGetLowAll', isTimeless: true },
    row(
      'tagGroup',
      { at: [0, -592], gap: 6 },
      Object.entries(BAR).map(([child, text]) => tab(child, text, { size: [172, 72] })),
    ),
    ...children,
  );

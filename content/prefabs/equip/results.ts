/*
 * Builds the three screens that show a success after equipment was improved or renumbered. All go
 * through one builder, which adds the enlarged card, the ribbon and the view's name, then the step
 * from old to new and the details below it.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { type Child, itemCard, label, node, slot } from '../../kit';
import { changeLine, suitBlock } from '../../kit/squad/equip';
import { growthStep, resultScreen, resultTitle, starStep } from '../../kit/squad/growth';
import type { ToneName } from '../../paint/palette';

const STEP = { at: [0, 40] as [number, number] };

/**
 * Further arguments are gathered under a node named mid, while the step stays outside it, so
 * lookups for details go through mid.
 */
const result = (name: string, view: string, [title, tone]: [string, ToneName], step: NodeData, ...mid: Child[]) =>
  resultScreen(
    name,
    { view, titles: [resultTitle('ribbon', title, tone)], hero: itemCard('card', { scale: 2 }) },
    step,
    node('mid', {}, ...mid),
  );

/**
 * Used by the break and star screens alike; a change here alters both.
 */
const attr = changeLine('attr', '', { at: [0, -80], size: [600, 76] });
/**
 * Old and new differ only in name and side, at x -150 and 150.
 */
const number = (name: string, x: number) => label(name, '', { at: [x, 0], style: 'gold', fontSize: 80 });

export const prefabs = {
  prefab_equipBreakResult: result(
    'prefab_equipBreakResult',
    'EquipBreakResult',
    ['突破成功', 'purple'],
    growthStep(
      'step',
      STEP,
      slot('old', [88, 88], { at: [-150, 0] }),
      node('new', { at: [150, 0] }, slot('badge', [88, 88])),
    ),
    attr,
    label('label_cap', '', { at: [0, -170], style: 'gold', fontSize: 34 }),
  ),
  prefab_equipStarResult: result(
    'prefab_equipStarResult',
    'EquipUpStarResult',
    ['升星成功', 'yellow'],
    starStep('step', 'old', 'new', STEP),
    attr,
    suitBlock('suit', { at: [0, -270], size: [608, 260] }),
  ),
  prefab_equipNumResult: result(
    'prefab_equipNumResult',
    'EquipNumResult',
    ['换号成功', 'blue'],
    growthStep('step', STEP, number('old', -150), number('new', 150)),
    suitBlock('suit', { at: [0, -120], size: [608, 140] }),
  ),
};

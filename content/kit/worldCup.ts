import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { WORLD_ROUNDS } from '../../src/names/worldCup';
import { avatarHead } from './card';
import { upTo } from './match';
import { type NodeOptions, use } from './node';
import { masked, sprite } from './sprite';
import { tabRow } from './tabs';

/** The tabs of the four rounds, `btn_round1` and on. */
export const roundTabs = (name: string, options: NodeOptions): NodeData =>
  tabRow(
    name,
    upTo(WORLD_ROUNDS).map(round => [`btn_round${round}`, `第${'一二三四'[round - 1]}轮`]),
    { tab: [156, 68], ...options },
  );

/** A manager's portrait in a frame: `head/view/pic`. */
export const framedHead = (at: [number, number], side: number): NodeData =>
  sprite(
    'head',
    'ui/panel/inset',
    { at, size: [side, side], components: [use('Button', { press: 'none' })] },
    masked('view', { size: [side - 6, side - 6] }, avatarHead('pic', side * 1.12, { at: [0, -side * 0.09] })),
  );

import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { WORLD_ROUNDS } from '../../../src/names/competitions/worldCup';
import { upTo } from '../../../src/names/upTo';
import { type NodeOptions, tabRow } from '..';

/** The tabs of the world event's four rounds, `btn_round1` and on. */
export const roundTabs = (name: string, options: NodeOptions): NodeData =>
  tabRow(
    name,
    upTo(WORLD_ROUNDS).map(round => [`btn_round${round}`, `第${'一二三四'[round - 1]}轮`]),
    { tab: [156, 68], ...options },
  );

import type { Contracts } from '..';

/** Nodes of the draw screen that tutorials point at. */
export const contracts: Contracts = {
  drop: { prefab_drop: ['btn_back', 'btns/left/btn_get', 'btns/right/btn_get'] },
};

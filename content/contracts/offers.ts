/*
 * Lists the back button and two draw buttons expected in one activity prefab.
 */
import type { Contracts } from '.';

export const contracts: Contracts = {
  'activity-mingrentang': {
    prefab_activity_mingrentang: ['top/btn_back', 'mid/btns/left/btn_get', 'mid/btns/right/btn_get'],
  },
};

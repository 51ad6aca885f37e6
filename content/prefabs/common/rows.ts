import { packRow, rankRow, shopCell, taskRow } from '../../kit';

/** The cells that lists take unless their screen has one of its own. */
export const prefabs = {
  'cardNode/prefab_shop_item': shopCell('prefab_shop_item'),
  'list/prefab_task_row': taskRow('prefab_task_row'),
  'list/prefab_pack_row': packRow('prefab_pack_row'),
  'list/prefab_rank_row': rankRow('prefab_rank_row'),
};

/*
 * Lists the node paths of the tutorial's hand, arrow, circle, mask, light and dialog prefabs.
 */
import type { Contracts } from './index';

/**
 * Shared by the light and the first dialog. The second dialog is listed with dialog/label_dialog
 * and does not take these.
 */
const bubble = ['dialog/rich_dialog', 'dialog/sprite_head_icon'];

/** Nodes that the tutorial's widgets look up. */
export const contracts: Contracts = {
  common: {
    'guide/prefab_common_guide_hand': ['sprite_hand', 'sprite_bo1', 'sprite_bo2', 'sprite_bo3'],
    'guide/prefab_common_guide_arrow': ['sprite_arrow'],
    'guide/prefab_common_guide_circle': ['sprite_circle'],
    'guide/prefab_common_guide_mask': ['btn'],
    'guide/prefab_common_guide_light': ['sprite_mask', 'btn_fullscreen', 'light', 'arrow', ...bubble],
    'guide/prefab_common_guide_dialog': ['btn_mask', ...bubble, 'dialog/name/label_name', 'dialog/next'],
    'guide/prefab_common_guide_dialog2': ['btn_mask', 'dialog/label_dialog'],
  },
};

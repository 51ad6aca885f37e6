/*
 * Lists the node paths of the item detail dialogs and of the chest, hot, task and cook prefabs.
 * The module common also appears in other contract files; allContracts keeps them as separate
 * entries and does not merge them, so neither overwrites the other.
 */
import type { Contracts } from '..';

/**
 * Four item dialogs need these three nodes. The manual one also needs window/use/drag and
 * therefore spreads the list into its own.
 */
const use = ['window/use/btn_use', 'window/use/count/slider/sprite_progress', 'window/item/card'];

/** Nodes of the home features that tutorials point at, and those that code takes without asking. */
export const contracts: Contracts = {
  common: {
    'item/prefab_itemBreakDetail': ['handPos', 'rewards', 'advert'].map(
      name => `window/taskGroup/view/content/line1/${name}`,
    ),
    'item/prefab_itemCasualDetail': use,
    'item/prefab_itemManualDetail': [...use, 'window/use/drag'],
    'item/prefab_itemManualMixDetail': use,
    'item/prefab_itemSliderDetail': use,
  },
  chest: {
    prefab_chest: [
      'bg/btn_open',
      'bg/openAnimNode',
      'bg/progressReward/box',
      'bg/green/box100',
      'bg/blue/box30',
      'bg/purple/box20',
      'bg/yellow/box10',
      'bg/red/box3',
    ],
  },
  hot: {
    prefab_hot: ['tableview/view/content', 'pageTag', 'reward/bar/sprite_slider'],
    prefab_hot_node: ['btn_fight'],
  },
  task: { prefab_task: ['daily', 'week'].map(page => `window/${page}/active/bar/sprite_progress_slide`) },
  cook: { prefab_fridge: ['sprite_fridge/top/18/item/slider/progress', 'sprite_fridge/bottom/rawGrid10', 'hand'] },
};

/*
 * Describes a purple chain-offer window, its row and a preview that sets a footballer beside a
 * match effect. The effect is picked through the game's own Effect names, so a renamed member
 * fails at compile time here.
 */
import { Effect } from '../../../src/names/match/Effect';
import { skeleton } from '../../kit';
import { previewWindow } from '../../kit/activities/event';
import { chainRow, chainWindow, FOOTBALLER, matchEffect } from '../../kit/activities/outfitOffers';

/**
 * The preview's view is MagicManPreview2 although the prefab's name has no 2, so keep the two
 * strings apart when renaming. Player and effect both start on their idle animation.
 */
export const prefabs = {
  prefab_magicman: chainWindow('prefab_magicman', {
    view: 'MagicMan',
    title: '绿茵魔术师',
    tone: 'purple',
    header: ['top-hat', 'magic-wand', 'joker'],
    slogan: '见证奇迹的时刻',
    note: '一路领到魔术师皮肤',
  }),
  prefab_lineNode: chainRow('purple'),
  prefab_magicmanPreview: previewWindow(
    'prefab_magicmanPreview',
    { view: 'MagicManPreview2', title: '绿茵魔术师', tone: 'purple', caption: '比赛内效果展示' },
    skeleton('player', FOOTBALLER, { at: [-70, -190], scale: 1.8, animation: 'idle' }),
    matchEffect(Effect.link_bianshen, { at: [150, -120], animation: 'idle' }),
  ),
};

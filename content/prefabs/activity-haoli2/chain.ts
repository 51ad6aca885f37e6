/*
 * Describes a second gift chain in red, built like the green one but with its own views and ball
 * effect.
 */
import { Effect } from '../../../src/names/match/Effect';
import { skeleton } from '../../kit';
import { previewWindow } from '../../kit/activities/event';
import { chainRow, chainWindow, FOOTBALLER, matchEffect } from '../../kit/activities/outfitOffers';

/**
 * The row and preview keys are the same as in the other chain, so they are told apart by their
 * bundle, while the view names carry a 2.
 */
export const prefabs = {
  prefab_haoli2: chainWindow('prefab_haoli2', {
    view: 'HaoLi2',
    title: '彗星好礼',
    tone: 'red',
    header: ['comet', 'wrapped-gift', 'running-shoe'],
    slogan: '划破夜空的射门',
    note: '一路领到划空彗星皮肤',
  }),
  prefab_lineNode: chainRow('red'),
  prefab_haoliPreview: previewWindow(
    'prefab_haoliPreview',
    { view: 'HaoLiPreview2', title: '划空彗星', tone: 'red', caption: '比赛内效果展示' },
    skeleton('player', FOOTBALLER, { at: [-70, -190], scale: 1.8, animation: 'line4_skill_shoot' }),
    matchEffect(Effect.ball_rxcs, { at: [170, -60], animation: 'idle' }),
  ),
};

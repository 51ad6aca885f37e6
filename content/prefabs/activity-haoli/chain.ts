/*
 * Describes a chain of gifts claimed one after another, its row, and a preview of the skin at its
 * end.
 */
import { Effect } from '../../../src/names/match/Effect';
import { skeleton } from '../../kit';
import { previewWindow } from '../../kit/activities/event';
import { chainRow, chainWindow, FOOTBALLER, matchEffect } from '../../kit/activities/outfitOffers';

/**
 * The preview sets the shooting player to the left and the ball's effect to the right, in front of
 * the player as a later sibling.
 */
export const prefabs = {
  prefab_haoli: chainWindow('prefab_haoli', {
    view: 'HaoLi',
    title: '好礼连连',
    tone: 'green',
    header: ['party-popper', 'wrapped-gift', 'balloon'],
    slogan: '一份接着一份领',
    note: '一路领到黄金战靴皮肤',
  }),
  prefab_lineNode: chainRow('green'),
  prefab_haoliPreview: previewWindow(
    'prefab_haoliPreview',
    { view: 'HaoLiPreview', title: '黄金战靴', tone: 'green', caption: '比赛内效果展示' },
    skeleton('player', FOOTBALLER, { at: [-70, -190], scale: 1.8, animation: 'line4_skill_shoot' }),
    matchEffect(Effect.ball_gwzy, { at: [170, -60], animation: 'idle' }),
  ),
};

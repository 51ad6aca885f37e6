/*
 * Describes a chain-offer window, its row and a preview window with figures. Window, row and
 * preview are each passed the orange tone separately, so a recolour has to touch all three.
 */
import { node, skeleton, slot } from '../../kit';
import { previewWindow } from '../../kit/activities/event';
import { chainRow, chainWindow, MANAGER } from '../../kit/activities/outfitOffers';

/**
 * The three preview skeletons start hidden, and two are given null instead of an asset, so they
 * show nothing until code fills and reveals them. The manager's position and scale sit on its
 * wrapper node.
 */
export const prefabs = {
  prefab_lianhuangou: chainWindow(
    'prefab_lianhuangou',
    { view: 'LianHuanGou', tone: 'orange' },
    slot('bg', [652, 186], { at: [0, 413] }),
  ),
  prefab_lineNode: chainRow('orange'),
  prefab_lianhuangouPreview: previewWindow(
    'prefab_lianhuangouPreview',
    { view: 'LianHuanGouPreview', title: '效果预览', tone: 'orange', caption: '比赛内效果展示' },
    // Its wings go behind all its siblings.
    node('manager', { at: [0, -190], scale: 1.8 }, skeleton('player', MANAGER, { hidden: true })),
    skeleton('spEffect', null, { scale: 1.6, hidden: true }),
    skeleton('playerrole', null, { at: [0, -116], scale: 1.7, hidden: true }),
  ),
};

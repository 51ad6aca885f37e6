/*
 * Builds two group standings dialogs with the same layout and different names and views. Below the
 * rows, hidden arrows flank the group label.
 */
import { dialog, label, node, pictureButton, sprite } from '../../kit';
import { byName, standingRows, standingsHead } from '../../kit/tournament';

/**
 * This is a whole dialog, not the kit's table. The view is passed in full because the two view
 * names differ in capitals as well as in the final 2.
 */
const table = (name: string, view: string) =>
  dialog(
    name,
    { size: [714, 840], title: '各组排名', tone: 'blue', view },
    sprite('plate', 'ui/panel/note', { at: [0, 46], size: [680, 610] }),
    standingsHead(310, 'blue'),
    standingRows('content', 8, 278, 65),
    node(
      'group',
      { at: [0, -326] },
      pictureButton('btnLast', 'ui/round/blue/left', { at: [-180, 0], size: [76, 80], hidden: true }),
      label('txt', '', { size: [250, 50], style: 'strong', fontSize: 36 }),
      pictureButton('btnNext', 'ui/round/blue/right', { at: [180, 0], size: [76, 80], hidden: true }),
    ),
  );

export const prefabs = byName(table('prefab_score', 'KfMatchScore'), table('prefab_score2', 'KFMatchScore2'));

/*
 * Builds a dialog with one main reward row above three task rows. The glow is listed before the
 * card at the same point so that it lies behind it.
 */
import { claimButton, dialog, itemCard, leftLabel, listRow, node, progressBar, sprite, taskRow } from '../../kit';

/**
 * Tasks step down by 168 from the row above: n = 1, 2 and 3 give y -18, -186 and -354.
 */
export default dialog(
  'prefab_moren',
  {
    view: 'MorenActivity',
    size: [700, 960],
    title: '锋线魔人',
    tone: 'purple',
    header: ['fire', 'soccer-ball', 'running-shoe'],
    slogan: '红卡前锋等你',
    note: '完成三项任务，他就加盟',
  },
  listRow(
    'mid',
    { at: [0, 164], size: [640, 170], tone: 'purple' },
    sprite('glow', 'ui/glow', { at: [-236, 0], size: [200, 200] }),
    itemCard('card', { at: [-236, 0], scale: 1.1 }),
    leftLabel('label_name', '', { at: [-150, 32], size: [260, 44], style: 'strong' }),
    progressBar('slider', { at: [-14, -26], size: [276, 34], tone: 'purple', textName: 'txt' }),
    claimButton('btn_get', { at: [220, 0] }),
  ),
  node(
    'taskGroup',
    {},
    [1, 2, 3].map(n => taskRow(`task${n}`, { at: [0, 150 - n * 168] })),
  ),
);

import { dialog, itemCard, label, node, table } from '../../../kit';

const CELL: [number, number] = [130, 166];

export const prefabs = {
  prefab_previewPrp: dialog(
    'prefab_previewPrp',
    { size: [660, 640], title: '', tone: 'blue', view: 'PreviewPrp' },
    table('odds', { at: [0, -16], size: [590, 520], cell: CELL, perLine: 4, gap: [16, 12], margin: { top: 8 } }),
  ),
  prefab_card_nodePrp: node(
    'prefab_card_nodePrp',
    { size: CELL },
    itemCard('item', { at: [0, 20] }),
    label('label_prob', '', { at: [0, -62], size: [126, 34], style: 'strong', fontSize: 25 }),
  ),
};

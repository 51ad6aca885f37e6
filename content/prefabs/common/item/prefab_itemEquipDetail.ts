import { button, caption, dialog, getWays, leftLabel, node, richText, slot, sprite } from '../../../kit';
import { equipHead, suitBlock } from '../../../kit/squad/equip';

export default dialog(
  'prefab_itemEquipDetail',
  { size: [660, 1060], title: '装备详情', tone: 'blue', view: 'itemEquipDetail' },
  node(
    'body',
    { hidden: true },
    equipHead('head', { at: [0, 396] }),
    sprite(
      'attr',
      'ui/panel/inset',
      { at: [0, 278], size: [580, 68] },
      slot('icon', [46, 46], { at: [-250, 0] }),
      richText('rich_attr', '', { at: [-216, 0], anchor: [0, 0.5], fontSize: 30 }),
    ),
    button('btn_decompose', '分解', { at: [212, 278], size: [140, 58], tone: 'red' }),
    leftLabel('label_intro', '', { at: [-284, 218], size: [570, 32], style: 'hint' }),
    suitBlock('suit', { at: [0, 0], size: [588, 380] }),
    caption('waysTitle', '获取途径', { at: [0, -222] }),
    getWays('taskGroup', 240, { at: [0, -372] }),
  ),
);

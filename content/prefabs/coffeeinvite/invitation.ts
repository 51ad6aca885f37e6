import {
  button,
  type Child,
  dialog,
  label,
  leftLabel,
  listRow,
  node,
  ROW_WIDTH,
  richText,
  table,
  tabRow,
} from '../../kit';

const ROW: [number, number] = [ROW_WIDTH, 124];

const page = (name: string, empty: string, ...children: Child[]) =>
  node(name, {}, table('tableview', { at: [0, -6], size: [660, 680], cell: ROW, gap: [0, 8], empty }), ...children);

export const prefabs = {
  prefab_coffeeInvite: dialog(
    'prefab_coffeeInvite',
    { view: 'CoffeeInvite', size: [700, 980], title: '请人来做', tone: 'brown' },
    tabRow(
      'tags',
      [
        ['union', '足协成员', 'classical-building'],
        ['friend', '我的好友', 'handshake'],
      ],
      { at: [0, 386], tab: [250, 70] },
    ),
    page('union', '暂时没有人', button('btnRefresh', '换一批', { at: [0, -410], tone: 'blue' })),
    page(
      'friend',
      '还没有好友',
      label('hint', '咖啡等级越高，做出的咖啡恢复体力越多', { at: [0, -410], style: 'hint' }),
    ),
  ),
  prefab_lineNode: listRow(
    'prefab_lineNode',
    { size: ROW },
    node('head', { at: [-252, 0], scale: 0.9 }, node('spr')),
    richText('rich_name', '', { at: [-186, 22], anchor: [0, 0.5], align: 'left', fontSize: 28 }),
    leftLabel('txtLv', '', { at: [-186, -24], style: 'hint' }),
    leftLabel('label_server', '', { at: [-60, -24], size: [110, 28], style: 'hint' }),
    label('on', '在线', { at: [94, -24], style: 'good', fontSize: 22 }),
    label('off', '离线', { at: [94, -24], style: 'hint' }),
    button('btnInvite', '', { at: [222, 0], size: [156, 70] }),
  ),
};

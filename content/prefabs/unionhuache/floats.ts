import {
  button,
  type Child,
  dialog,
  emptyNote,
  leftLabel,
  listRow,
  node,
  ROW_WIDTH,
  rewardSlot,
  richText,
  slot,
  sprite,
  table,
} from '../../kit';

const CELL: [number, number] = [ROW_WIDTH, 176];

const way = (name: string, y: number, icon: string, text: string, ...children: Child[]) =>
  listRow(
    name,
    { at: [0, y], size: [ROW_WIDTH, 110] },
    sprite('icon', `ui/icon/${icon}`, { at: [-256, 0], size: [70, 70] }),
    leftLabel('txt', text, { at: [-204, 0], size: [320, 40], style: 'strong', fontSize: 27 }),
    ...children,
  );

export const prefabs = {
  prefab_huache: dialog(
    'prefab_huache',
    {
      view: 'HuacheView',
      size: [700, 1060],
      title: '花车巡游',
      tone: 'pink',
      header: ['bus', 'party-popper', 'balloon'],
      slogan: '请全城开宝箱',
      note: '广场上的每个人都有份',
    },
    richText('rich_title', '', { at: [0, 282], align: 'center' }),
    sprite('sprite_bg2', 'ui/panel/inset', { at: [0, -122], size: [664, 756] }),
    table('tableview', { at: [0, -122], size: [652, 736], cell: CELL, gap: [0, 8] }),
    node(
      'ScrollView',
      { hidden: true },
      node(
        'view',
        {},
        node(
          'content',
          {},
          emptyNote('empty', '还没有花车', 'bus', { at: [0, 80], hidden: false }),
          way('path1', -160, 'spiral-calendar', '签到可得，钻石商店有售'),
          way(
            'path2',
            -286,
            'wrapped-gift',
            '去商城补充钻石',
            button('btn_goto', '前往', { at: [220, 0], size: [150, 66] }),
          ),
        ),
      ),
    ),
  ),
  prefab_huache_node: listRow(
    'prefab_huache_node',
    { size: CELL },
    slot('sprite_bg', [144, 144], { at: [-230, 0] }),
    slot('sprite_type', [120, 120], { at: [-230, 0] }),
    leftLabel('label_name', '', { at: [-144, 46], size: [190, 40], style: 'strong' }),
    richText('rich_point', '', { at: [-144, -2], anchor: [0, 0.5], align: 'left', fontSize: 23 }),
    leftLabel('label_num', '', { at: [-144, -48], style: 'hint' }),
    rewardSlot('reward', { at: [112, 0], scale: 0.8 }),
    button('btn_send', '发车', { at: [240, 0], size: [132, 72], tone: 'yellow' }),
  ),
};

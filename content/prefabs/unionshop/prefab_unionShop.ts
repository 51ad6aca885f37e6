import { board, fill, looseTitleBar, node, PANEL_HEADER, panel, SCREEN, SHOP_CELL, tab, table } from '../../kit';

const TABS = [
  ['btn_union', '足协', 'shopping-bags', 'normalList'],
  ['btn_diam', '钻石', 'gem-stone', 'diamList'],
  ['btn_club', '俱乐部', 'shield', 'clubList'],
];

export default panel(
  'prefab_unionShop',
  {
    view: 'UnionShop',
    tone: 'orange',
    header: ['shopping-bags', 'gem-stone', 'trophy'],
    slogan: '足协商店',
    note: '足协等级越高，好货越多',
  },
  node(
    'shop_content',
    { size: SCREEN, pin: fill },
    board(
      'bg',
      { top: PANEL_HEADER },
      TABS.map(([name, text, icon, list], i) => [
        tab(name, text, { icon, size: [210, 70], at: [(i - 1) * 220, 430], pin: { top: 24 } }),
        table(list, {
          size: [680, 860],
          pin: { top: 104, bottom: 24 },
          cell: SHOP_CELL,
          perLine: 3,
          gap: [6, 4],
          hidden: true,
        }),
      ]),
    ),
  ),
  looseTitleBar('', 'orange'),
);

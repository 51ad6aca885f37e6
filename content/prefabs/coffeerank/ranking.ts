import {
  dialog,
  fill,
  helpButton,
  label,
  leftLabel,
  mask,
  node,
  podium,
  RANK_ROW,
  rankRow,
  SCREEN,
  sprite,
  table,
  windowFrame,
} from '../../kit';
import { tapToGoOn } from '../../kit/dialogs/celebration';

const ROW = { rewards: 2 };

const levelLine = (index: number) =>
  node(
    `line${index + 1}`,
    { at: [0, 130 - index * 46] },
    index % 2 === 0 && sprite('bg', 'ui/panel/inset', { size: [460, 44] }),
    label('txtLv', '', { at: [-120, 0] }),
    label('txtAdd', '', { at: [120, 0], style: 'good' }),
  );

export const prefabs = {
  prefab_coffeerank: dialog(
    'prefab_coffeerank',
    { view: 'CoffeeRank', size: [700, 1140], title: '咖啡师排行', tone: 'brown' },
    podium('top', { at: [0, 330] }),
    table('tableview', { at: [0, -136], size: [660, 556], cell: RANK_ROW, gap: [0, 6] }),
    rankRow('self', { ...ROW, at: [0, -482], tone: 'yellow', hidden: true }),
    helpButton([-296, 496], 'btnDetail'),
  ),
  prefab_lineNode: rankRow('prefab_lineNode', ROW),
  prefab_coffeeDetail: node(
    'prefab_coffeeDetail',
    { size: SCREEN, pin: fill },
    mask(),
    windowFrame('window', { size: [560, 740], title: '咖啡等级', tone: 'brown', close: false }),
    leftLabel('title', '当前等级', { at: [-224, 262] }),
    label('txtLv', '', { at: [-84, 262], style: 'gold', fontSize: 38 }),
    leftLabel('exp', '经验', { at: [20, 262] }),
    node(
      'ratio',
      { at: [144, 262] },
      label('txtCur', '', { anchor: [1, 0.5], align: 'right', style: 'good' }),
      leftLabel('txtNeed'),
    ),
    label('max', '已满级', { at: [120, 262], style: 'good', hidden: true }),
    node(
      'addGroup',
      {},
      label('headLv', '等级', { at: [-120, 186], style: 'hint' }),
      label('headAdd', '顾客额外恢复体力', { at: [120, 186], style: 'hint' }),
      Array.from({ length: 10 }, (_, i) => levelLine(i)),
    ),
    tapToGoOn(-420),
  ),
};

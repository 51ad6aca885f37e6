import { fill, helpButton, label, leftLabel, mask, node, SCREEN, sprite, windowFrame } from '../../kit';
import { tapToGoOn } from '../../kit/dialogs/celebration';
import { weeklyRanking } from '../../kit/society/weeklyRanking';

const levelLine = (index: number) =>
  node(
    `line${index + 1}`,
    { at: [0, 130 - index * 46] },
    index % 2 === 0 && sprite('bg', 'ui/panel/inset', { size: [460, 44] }),
    label('txtLv', '', { at: [-120, 0] }),
    label('txtAdd', '', { at: [120, 0], style: 'good' }),
  );

export const prefabs = {
  ...weeklyRanking(
    'prefab_coffeerank',
    { view: 'CoffeeRank', title: '咖啡师排行', tone: 'brown', list: 'tableview', own: 'self', rewards: 2 },
    helpButton([-296, 496], 'btnDetail'),
  ),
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

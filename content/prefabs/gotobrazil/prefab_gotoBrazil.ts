/*
 * Builds the dialog for moving the club to Brazil: a list of four task rows, hidden at first,
 * above the button to set off.
 */
import { upTo } from '../../../src/names/upTo';
import { button, dialog, leftLabel, node, sprite } from '../../kit';

/**
 * Rows are 100 apart and 92 high. The check mark and `btn_go` share one place, so a row should
 * show one of them.
 */
const task = (i: number) =>
  sprite(
    `task${i}`,
    'ui/panel/field',
    { at: [0, 250 - i * 100], size: [620, 92], hidden: true },
    leftLabel('lb_info', '', { at: [-284, 0], size: [430, 42], style: 'strong', fontSize: 30 }),
    sprite('img_get', 'ui/round/green/check', { at: [226, 0], size: [56, 58] }),
    button('btn_go', '前往', { at: [226, 0], size: [136, 64], tone: 'blue' }),
  );

export default dialog(
  'prefab_gotoBrazil',
  {
    size: [690, 820],
    title: '远航巴西',
    tone: 'blue',
    view: 'GotoBrazil',
    header: ['passenger-ship', 'palm-tree', 'parrot'],
    slogan: '新的主场在等你',
    note: '出发后球队搬到巴西，不能再搬回来',
  },
  node('node_task', { at: [0, -20] }, upTo(4).map(task)),
  button('btn_goto', '出发', { at: [0, -312], size: [280, 92], tone: 'yellow' }),
);

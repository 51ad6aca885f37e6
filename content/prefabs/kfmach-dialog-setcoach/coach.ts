/*
 * Builds the dialog for choosing the coach who plays and the member row its table repeats. Both
 * use ROW, so cell and row keep one size.
 */
import {
  button,
  dialog,
  label,
  leftLabel,
  listRow,
  type Pair,
  ROW_WIDTH,
  sprite,
  table,
  touchArea,
  use,
} from '../../kit';
import { byName, emblem, line } from '../../kit/tournament';

const ROW: Pair = [ROW_WIDTH, 124];

/**
 * The hidden btn_closeset spans the whole dialog and comes after the table but before setcoach, so
 * it lies over the list and under that button; keep this order. In the row, label_job is a sibling
 * of sprite_job at the same position, so they must be moved together, whereas the tag on the badge
 * carries its own text.
 */
export const prefabs = byName(
  dialog(
    'prefab_kfmatch_setcoach',
    { size: [700, 1040], title: '出战教练', tone: 'blue', view: 'KFMatchSetCoach' },
    label('label_note', '俱乐部以出战教练的球队参赛，点击成员即可更换', { at: [0, 432], style: 'hint', fontSize: 25 }),
    table('tableview', { at: [0, -36], size: [660, 860], cell: ROW, gap: [0, 8] }),
    touchArea('btn_closeset', { size: [700, 1040], hidden: true }),
    button('setcoach', '设为出战教练', { size: [260, 76], tone: 'yellow', hidden: true }),
  ),
  listRow(
    'prefab_kfmatch_setcoach_node',
    { size: ROW, components: [use('Button', { press: 'none' })] },
    touchArea(
      'player',
      { at: [-250, 0], size: [100, 100] },
      emblem('sprite_badge', [0, 4], 88),
      sprite('sprite_coach', 'ui/tag/green', { at: [0, -42], size: [84, 34] }, line('txt', '出战', [0, 1], 70, 21)),
    ),
    leftLabel('label_name', '', { at: [-180, 22], size: [280, 38], style: 'strong', fontSize: 28 }),
    leftLabel('label_lv', '', { at: [-180, -22], size: [110, 32] }),
    sprite('sprite_job', 'ui/tag/gray', { at: [-10, -22], size: [110, 38], color: '#3a3028' }),
    line('label_job', '', [-10, -22], 100, 23),
    sprite('icon', 'ui/icon/fire', { at: [146, 2], size: [44, 44] }),
    leftLabel('label_power', '', { at: [172, 0], size: [130, 38], style: 'strong', fontSize: 28 }),
  ),
);

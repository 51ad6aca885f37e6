/*
 * Builds the dialog for choosing a country, the tile of a country and the row of a manager. The
 * dialog has two views in the same space, a grid of countries and a list for one country; both
 * start hidden, so one has to be shown. Each view has a node called table, which must therefore be
 * looked up below its view.
 */
import {
  button,
  dialog,
  label,
  leftLabel,
  listRow,
  node,
  RANK_ROW,
  rankRow,
  slot,
  sprite,
  table,
  use,
  withChildren,
} from '../../kit';
import { roundTabs } from '../../kit/tournament';

/**
 * Size of a tile, its select frame and the grid's cell alike. Three tiles and two gaps of 8 take
 * 634 of the table's 650; four lines take 784 of its 790.
 */
const COUNTRY: [number, number] = [206, 190];

/**
 * The tabs are taken out of their row so that each can be given a time label, then the row is put
 * together again around them.
 */
const { children: tabs = [], ...row } = roundTabs('tabs', { at: [0, 456] });
/**
 * One description serves every tab, so a change here shows on all of them.
 */
const time = label('label_time', '', { at: [0, -52], size: [154, 28], fontSize: 20 });

export const prefabs = {
  prefab_worldcup_sign: dialog(
    'prefab_worldcup_sign',
    { view: 'WorldCupSign', size: [700, 1100], at: [0, -20], title: '选择国家', tone: 'red' },
    { ...row, children: tabs.map(tab => withChildren(tab, time)) },
    node(
      'grid',
      { hidden: true },
      table('table', { at: [0, -16], size: [650, 790], cell: COUNTRY, perLine: 3, gap: [8, 8] }),
      button('btn_sign', '', { at: [0, -472], size: [280, 84], tone: 'yellow' }),
    ),
    node(
      'list',
      { hidden: true },
      sprite('sprite_plate', 'ui/panel/night', { at: [0, 326], size: [640, 100] }),
      slot('sprite_country', [80, 80], { at: [-256, 326] }),
      leftLabel('label_title', '', { at: [-196, 326], size: [490, 48], style: 'gold', fontSize: 34 }),
      table('table', { at: [0, -16], size: [650, 560], cell: RANK_ROW, gap: [0, 8] }),
      rankRow('own', { at: [0, -362], tone: 'yellow', icon: 'fire' }),
      button('btn_change', '', { at: [0, -472], size: [280, 84], tone: 'blue' }),
    ),
  ),
  prefab_worldcup_sign_country: listRow(
    'prefab_worldcup_sign_country',
    { size: COUNTRY, components: [use('Button', { press: 'none' })] },
    slot('sprite_country', [96, 96], { at: [0, 36] }),
    label('label_name', '', { at: [0, -32], size: [180, 36], style: 'strong', fontSize: 27 }),
    node(
      'signed',
      { at: [0, -66] },
      label('txt', '已报名', { at: [-18, 0], style: 'hint' }),
      label('label_num', '', { at: [38, 0], size: [40, 28], color: '#d8691a', fontSize: 24 }),
    ),
    sprite(
      'sprite_choose',
      'ui/select',
      { size: COUNTRY, hidden: true },
      sprite('tick', 'ui/round/green/check', { at: [70, 62], size: [46, 48] }),
    ),
  ),
  prefab_worldcup_sign_role: rankRow('prefab_worldcup_sign_role', { icon: 'fire' }),
};

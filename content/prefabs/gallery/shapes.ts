/*
 * Composes three sample windows: a panel with tabs over several lists, a ranking with a podium,
 * and a window of rules. The sizes of the cells come from the kit, next to the factories of the
 * rows, so the tables here don't repeat them.
 */
import {
  board,
  dialog,
  edge,
  helpButton,
  PACK_ROW,
  PANEL_HEADER,
  panel,
  podium,
  RANK_ROW,
  rankRow,
  rulesWindow,
  SHOP_CELL,
  TASK_ROW,
  type TableOptions,
  table,
  tabRow,
} from '../../kit';

/**
 * Also used by the ranking's list, so a change moves both.
 */
const margin = { top: 4, bottom: 4 };
/**
 * The three tables of the board share this and lie on top of each other, one for a tab. `cell` is
 * left out of the type so that each table has to give its own. Spread it first: `goods` then
 * overrides the gap with [4, 4].
 */
const list: Omit<TableOptions, 'cell'> = {
  at: [0, -38],
  size: [680, 860],
  pin: { top: 100, bottom: 24 },
  gap: [8, 10],
  margin,
};

/** The shapes that most screens are composed of, filled with made-up records. */
export const prefabs = {
  shapes: panel(
    'shapes',
    {
      view: 'ShapeShow',
      title: '夏日庆典',
      tone: 'purple',
      header: ['trophy', 'party-popper', 'soccer-ball'],
      slogan: '冠军之路',
      note: '完成任务，赢取丰厚奖励',
    },
    board(
      'board',
      { top: PANEL_HEADER },
      tabRow(
        'tabs',
        [
          ['tasks', '任务', 'clipboard'],
          ['shop', '商店', 'shopping-cart'],
          ['packs', '礼包', 'wrapped-gift'],
          ['nothing', '记录', 'scroll'],
        ],
        { pin: { top: 22 }, tab: [162, 70] },
      ),
      table('tasks', { ...list, cell: TASK_ROW, empty: '暂时没有任务' }),
      table('goods', { ...list, cell: SHOP_CELL, perLine: 3, gap: [4, 4] }),
      table('packs', { ...list, cell: PACK_ROW }),
    ),
    edge('corner', 'top', { size: [750, 334] }, helpButton([320, 0])),
  ),

  ranks: dialog(
    'ranks',
    { view: 'RankShow', size: [700, 1140], title: '战力排行', tone: 'blue' },
    podium('podium', { at: [0, 326] }),
    table('list', { at: [0, -140], size: [660, 552], cell: RANK_ROW, gap: [0, 8], margin, empty: '还没有人上榜' }),
    rankRow('own', { at: [0, -482], tone: 'yellow' }),
  ),

  rules: rulesWindow(
    'rules',
    {},
    '活动期间，每天完成任务即可领取奖励，任务在每天0点刷新。',
    '商店中的商品数量有限，<color=#d12020>售完即止</color>，部分商品需要提升等级后才能购买。',
    '活动结束后，未领取的奖励将通过邮件发放。',
  ),
};

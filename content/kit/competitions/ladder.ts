import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import { claimButton } from '../button';
import { table } from '../list';
import { fill, node } from '../node';
import { RANK_ROW, rankRow } from '../rank';
import { claimedCover, listRow, ROW_WIDTH, type RowOptions, rewardRow, TASK_ROW } from '../rows';
import { slot, sprite } from '../sprite';
import { tabRow } from '../tabs';
import { label, leftLabel } from '../text';
import { board, dialog, SCREEN } from '../window';
import { goodsTable, matchTable, rankTable } from './competition';

const REWARD_ROW: [number, number] = [ROW_WIDTH, 128];

/** The icon of a division, with its number `lv`. */
export const divisionIcon = (name: string, side: number, at: [number, number]): NodeData =>
  slot(name, [side, side], { at }, slot('lv', [0.38 * side, 0.28 * side], { at: [0, -0.32 * side], hidden: true }));

const placeRow = (name: string, options: RowOptions = {}) =>
  rankRow(
    name,
    { ...options, icon: 'star' },
    divisionIcon('rankIcon', 66, [148, 2]),
    sprite(
      'label_norank',
      'ui/tag/blue',
      { at: [150, 0], size: [78, 40], hidden: true },
      label('txt', '无段位', { style: 'light', fontSize: 20 }),
    ),
  );

/** The pages of shop, ranking and past matches, from `top` down to the tabs. */
export function sidePages(name: string, top: number): NodeData {
  const page = (pageName: string, ...children: NodeData[]): NodeData => ({
    ...board(pageName, { top, bottom: 108 }, children),
    active: false,
  });
  return node(
    name,
    { size: SCREEN, pin: fill },
    page('shopView', goodsTable('ItemList', 28)),
    page(
      'sortView',
      placeRow('userinfo', { tone: 'yellow', size: RANK_ROW, pin: { top: 28 } }),
      rankTable('ItemList', 148),
    ),
    page('recordView', matchTable('ItemList', 28)),
  );
}

/** The tabs at a ladder's foot, by the names of match, shop, ranking and past matches. */
export const ladderTabs = (name: string, [match, shop, rank, record]: string[]): NodeData =>
  tabRow(
    name,
    [
      [match, '比赛', 'soccer-ball'],
      [shop, '商店', 'shopping-cart'],
      [rank, '排行', 'trophy'],
      [record, '战报', 'scroll'],
    ],
    { at: [0, -612], tab: [174, 78], pin: { bottom: 18 } },
  );

/** A ladder's reward dialog, and the rows of its lists. */
export function ladderLists(dialogName: string, view: string, tone: ToneName): Record<string, NodeData> {
  const list = (name: string, cell: [number, number]) =>
    table(name, { at: [0, -140], size: [650, 730], cell, gap: [0, 8] });
  return {
    [dialogName]: dialog(
      dialogName,
      {
        view,
        tone,
        size: [700, 1080],
        title: '奖励',
        header: ['wrapped-gift', 'trophy'],
        slogan: '越战越勇',
        note: '赛季奖励在月底通过邮件发放',
      },
      tabRow(
        'btnGroup',
        [
          ['daily', '每日任务'],
          ['lv', '段位奖励'],
          ['sort', '赛季奖励'],
        ],
        { at: [0, 274], tab: [206, 68] },
      ),
      list('daily', TASK_ROW),
      list('lv', REWARD_ROW),
      list('sort', REWARD_ROW),
    ),
    'node/prefab_rankNode': placeRow('prefab_rankNode'),
    'node/prefab_rewardLvNode': listRow(
      'prefab_rewardLvNode',
      { size: REWARD_ROW },
      divisionIcon('sprIcon', 100, [-252, 2]),
      label('txtPoint', '', { at: [-140, 0], size: [116, 40], style: 'strong' }),
      rewardRow('rewards', 2, { at: [24, 0], side: 90 }),
      claimButton('btnGet', { at: [220, 0] }),
      claimedCover(REWARD_ROW, [220, 0]),
    ),
    'node/prefab_rewardSortNode': listRow(
      'prefab_rewardSortNode',
      { size: REWARD_ROW },
      sprite('icon', 'ui/icon/sports-medal', { at: [-256, 0], size: [76, 76] }),
      leftLabel('txtSort', '', { at: [-200, 0], style: 'strong' }),
      rewardRow('rewards', 2, { at: [296, 0], anchor: [1, 0.5], side: 96 }),
    ),
  };
}

/*
 * Builds the parts of a league page, its present goal above a foot with rewards and a claim
 * button, and the separate list of all goals. In `leagueGoal` everything follows from `side`: at
 * 200 the glow is 300 wide and the words stand at -124, 24 below the badge. `leagueGoalList`
 * returns two trees keyed by their own node names, the dialog under the caller's name and its line
 * under `prefab_lineNode`, because the table takes only a cell size.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import { claimButton } from '../button';
import { itemCard } from '../card';
import { row, table } from '../list';
import { node } from '../node';
import { claimedCover, listRow, ROW_WIDTH } from '../rows';
import { slot, sprite } from '../sprite';
import { label, leftLabel } from '../text';
import { dialog } from '../window';

/**
 * Table cell, line and claimed cover all use this size, so a claimed line is covered exactly. With
 * the gap of 8 a line takes 148, and the table's 930 shows a little over six.
 */
const LINE: [number, number] = [ROW_WIDTH, 140];

/** The present goal of a league page: its badge, `side` long, with its words below. */
export const leagueGoal = (y: number, side: number): NodeData =>
  node(
    'intro',
    { at: [0, y] },
    sprite('glow', 'ui/glow', { size: [side * 1.5, side * 1.5] }),
    slot('match', [side, side]),
    label('label_goal', '', { at: [0, -side / 2 - 24], size: [560, 44], style: 'strong', fontSize: 33 }),
  );

/** Its rewards and its button. */
export const leagueFoot = (): NodeData =>
  listRow(
    'bot',
    { at: [0, -408], size: [610, 146], tone: 'yellow' },
    row(
      'grid',
      { at: [-286, 0], anchor: [0, 0.5], size: [380, 120], scale: 0.9, gap: 6 },
      itemCard('reward'),
      sprite('add', 'ui/round/green/plus', { size: [36, 38], hidden: true }),
      slot('match', [221, 68], { hidden: true }),
    ),
    claimButton('btnGet', { at: [198, 0], size: [184, 76] }),
  );

/** The list of all goals, and its line. */
export const leagueGoalList = (name: string, tone: ToneName): Record<string, NodeData> => ({
  [name]: dialog(
    name,
    { size: [700, 1040], title: '联赛目标', tone },
    table('tableview', { at: [0, -12], size: [650, 930], cell: LINE, gap: [0, 8] }),
  ),
  prefab_lineNode: listRow(
    'prefab_lineNode',
    { size: LINE },
    slot('sprite_match', [104, 104], { at: [-252, 0] }),
    sprite('special', 'ui/icon/trophy', { at: [-214, -32], size: [52, 52], hidden: true }),
    leftLabel('label_goal', '', { at: [-186, 0], size: [216, 76], style: 'strong', fontSize: 26 }),
    itemCard('cardParent', { at: [82, 0], scale: 0.8 }),
    claimButton('btnGet', { at: [222, 0] }),
    claimedCover(LINE, [222, 0]),
  ),
});

import type { ComponentData, NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import {
  dialog,
  label,
  leftLabel,
  listRow,
  node,
  pictureButton,
  prefabRef,
  ROW_WIDTH,
  rewardRow,
  script,
  slot,
  sprite,
  table,
} from '..';
import type { Pair } from '../node';
import { emblem, line, versus } from './parts';

const SCHEDULE_ROW: Pair = [ROW_WIDTH, 176];
const BET_ROW: Pair = [ROW_WIDTH, 230];
export const QUALIFIER_ROW: Pair = [ROW_WIDTH, 236];

const SIDES = [
  ['attTeam', -1],
  ['defTeam', 1],
] as const;

const listDialog = (
  name: string,
  view: string | ComponentData,
  title: string,
  tone: ToneName,
  list: NodeData,
): NodeData => dialog(name, { size: [700, 1040], title, tone, view }, list);

const LIST = { at: [0, -10] as Pair, size: [660, 910] as Pair, gap: [0, 10] as Pair };

/** The window of a `ScheduleDialog`. */
export const scheduleDialog = (name: string, view: string, tone: ToneName): NodeData =>
  listDialog(
    name,
    view,
    '赛程',
    tone,
    table('tableview', { ...LIST, cell: SCHEDULE_ROW, empty: ['对阵尚未产生', 'spiral-calendar'] }),
  );

export const scheduleRow = (name: string): NodeData =>
  listRow(
    name,
    { size: SCHEDULE_ROW },
    label('txtRound', '', { at: [0, 60], size: [290, 34], style: 'strong', fontSize: 24 }),
    SIDES.map(([side, sign]) =>
      node(
        side,
        { at: [sign * 214, 0] },
        emblem('icon', [0, 34], 80),
        label('txtName', '', { at: [0, -30], size: [196, 32], style: 'strong', fontSize: 25 }),
        label('txtServer', '', { at: [0, -60], size: [196, 26], style: 'hint', fontSize: 20 }),
      ),
    ),
    versus('iconVs', [0, 6], 72),
    label('txtPoint', '', { at: [0, 6], size: [210, 56], style: 'gold', fontSize: 44 }),
    sprite('next', 'ui/tag/green', { at: [0, -54], size: [200, 42], hidden: true }),
    node(
      'time',
      { at: [0, -53] },
      label('txtDate', '', { at: [-42, 0], size: [80, 30], fontSize: 23 }),
      label('txtTime', '', { at: [44, 0], size: [80, 30], fontSize: 23 }),
    ),
  );

/** The window of a `BetRecordDialog`; `row` is a `betRecordRow` of that module. */
export const betRecordDialog = (name: string, view: string, tone: ToneName, module: string, row: string): NodeData =>
  listDialog(
    name,
    script(view, { itemNodePrefab: prefabRef(module, row) }),
    '竞猜记录',
    tone,
    table('ItemList', { ...LIST, cell: BET_ROW, empty: ['还没有参与过竞猜', 'admission-tickets'] }),
  );

export const betRecordRow = (name: string): NodeData =>
  node(
    name,
    { size: BET_ROW },
    listRow(
      'content',
      { size: BET_ROW },
      label('lb_title', '', { at: [0, 84], size: [240, 36], style: 'strong', fontSize: 27 }),
      SIDES.map(([side, sign]) =>
        node(
          side,
          { at: [sign * 214, 0] },
          emblem('sprite_badge', [0, 46], 96),
          label('lb_playerName', '', { at: [0, -32], size: [196, 32], style: 'strong', fontSize: 25 }),
          label('lb_server', '', { at: [0, -64], size: [196, 26], style: 'hint', fontSize: 20 }),
          sprite(
            'sprtie_supportted',
            'ui/tag/red',
            { at: [-58, 88], size: [84, 36] },
            line('txt', '支持', [0, 1], 70, 21),
          ),
        ),
      ),
      sprite('sprite_right', 'ui/stamp/green/猜中', { at: [0, 22], size: [140, 76], angle: 8 }),
      sprite('sprite_wrong', 'ui/stamp/red/猜错', { at: [0, 22], size: [140, 76], angle: 8 }),
      label('lb_state', '等待赛果', { at: [0, 16], style: 'hint', fontSize: 28 }),
      label('lb_ratio', '', { at: [0, -36], size: [200, 30], fontSize: 22 }),
      sprite(
        'reward',
        'ui/panel/inset',
        { at: [0, -78], size: [220, 44] },
        label('label', '', { at: [-68, 0], size: [64, 30], fontSize: 23 }),
        sprite('icon', 'texture/res/sprite_icon_lotteryticket1', { at: [-12, 1], size: [44, 44] }),
        leftLabel('lb_value', '', { at: [14, 0], size: [90, 30], style: 'strong', fontSize: 24 }),
      ),
    ),
  );

/** A match of a ladder; `fillQualifierMatch` and `fillQualifierStep` fill it. `sprite_arrow` leads to the next row. */
export const qualifierRow = (name: string): NodeData =>
  node(
    name,
    { size: QUALIFIER_ROW },
    slot('sprite_bg', [ROW_WIDTH, 204], { at: [0, 16] }),
    sprite('sprite_title', 'ui/panel/note', { at: [0, 92], size: [250, 48] }),
    line('label_title', '', [0, 92], 226, 24),
    (['host', 'guest'] as const).map((side, i) =>
      node(
        side,
        { at: [i ? 218 : -218, 16] },
        node(
          'player',
          {},
          emblem('sprite_badge', [0, 50], 76),
          label('label_name', '', { at: [0, -10], size: [186, 32], fontSize: 25 }),
          label('label_server', '', { at: [0, -38], size: [186, 24], style: 'hint', fontSize: 19 }),
          label('label_rank', '', { at: [0, -68], size: [186, 30], fontSize: 23 }),
        ),
        label('label_none', '', { size: [180, 44], style: 'strong', hidden: true }),
        label('label_empty', '轮空', { style: 'hint', fontSize: 32, hidden: true }),
      ),
    ),
    versus('sprite_vs', [0, 10], 84),
    label('label_score', '', { at: [0, 26], size: [230, 56], fontSize: 44 }),
    label('label_nomatch', '对手待定', { at: [0, -54], style: 'hint', hidden: true }),
    pictureButton('btn_vedio', 'ui/round/blue/play', { at: [0, -42], size: [60, 63] }),
    sprite('sprite_arrow', 'ui/round/green/down', { at: [0, -98], size: [38, 40] }),
  );

const PRIZE_ROW: Pair = [ROW_WIDTH, 136];

/** The table that `prizeList` fills, and its row. */
export const prizeTable = (y: number, height: number): NodeData =>
  table('tbList', { at: [0, y], size: [660, height], cell: PRIZE_ROW, gap: [0, 8] });

export const prizeRow = (): NodeData =>
  listRow(
    'prefab_itemNode',
    { size: PRIZE_ROW },
    slot('iconSort', [78, 91], { at: [-226, 0] }),
    label('txtSort', '', { at: [-226, 0], size: [150, 42], style: 'strong' }),
    rewardRow('rewards', 3, { at: [296, 0], anchor: [1, 0.5], side: 104 }),
  );

import { fill, label, leftLabel, mask, node, pressable, SCREEN, sprite, table, windowFrame } from '../../kit';

/** What the lamp of each state of a server means. */
const LAMPS = [
  [2, '流畅'],
  [4, '火爆'],
  [5, '维护中'],
  [1, '未开放'],
] as const;

/** Choice of a game server: zones on the left, their servers on the right. */
export default node(
  'prefab_server_window',
  { size: SCREEN, pin: fill },
  mask('sprite_mask'),
  windowFrame(
    'window',
    { size: [710, 940], title: '选择服务器' },
    sprite('bg_left', 'ui/panel/inset', { at: [-234, 8], size: [196, 782] }),
    sprite('bg_right', 'ui/panel/inset', { at: [104, 8], size: [464, 782] }),
    LAMPS.map(([state, meaning], i) =>
      sprite(
        `lamp${state}`,
        `loginsdk:server/icon_point${state}`,
        { at: [-270 + i * 150, -414], size: [28, 28] },
        leftLabel('txt', meaning, { at: [22, 0], style: 'hint', fontSize: 24 }),
      ),
    ),
    node('left', { at: [-234, 8] }, table('tableview', { size: [184, 758], cell: [184, 78] })),
    node(
      'right',
      { at: [104, 8] },
      table('tableview', { size: [450, 758], cell: [450, 91], type: 'TableView', settings: { isAutoHeight: true } }),
    ),
  ),
  // Copied for each server of a merged group.
  sprite(
    'serverItem',
    'ui/panel/field',
    { size: [216, 55], hidden: true, components: pressable },
    sprite('sprite_point', 'loginsdk:server/icon_point2', { at: [-88, 0], size: [24, 24] }),
    label('label_name', '', { at: [8, 0], size: [150, 34], fontSize: 22 }),
    sprite('sprite_recommend', 'ui/word/red/荐', { at: [94, 18], size: [40, 28], hidden: true }),
  ),
);

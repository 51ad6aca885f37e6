import { fill, label, mask, node, SCREEN, sprite, table, use, windowFrame } from '../../kit';

/** Choice of a game server: zones on the left, their servers on the right. */
export default node(
  'prefab_server_window',
  { size: SCREEN, pin: fill },
  mask('sprite_mask'),
  windowFrame(
    'window',
    { size: [710, 940], title: '选择服务器' },
    sprite('bg_left', 'ui/panel/inset', { at: [-234, -16], size: [196, 830] }),
    sprite('bg_right', 'ui/panel/inset', { at: [104, -16], size: [464, 830] }),
    node('left', { at: [-234, -16] }, table('tableview', { size: [184, 806], cell: [184, 78] })),
    node(
      'right',
      { at: [104, -16] },
      table('tableview', { size: [450, 806], cell: [450, 91], type: 'TableView', settings: { isAutoHeight: true } }),
    ),
  ),
  // Copied for each server of a merged group.
  sprite(
    'serverItem',
    'ui/panel/field',
    { size: [216, 55], hidden: true, components: [use('Button')] },
    sprite('sprite_point', 'loginsdk:server/icon_point2', { at: [-88, 0], size: [24, 24] }),
    label('label_name', '', { at: [8, 0], size: [150, 34], fontSize: 22 }),
    sprite('sprite_recommend', 'ui/word/red/荐', { at: [94, 18], size: [40, 28], hidden: true }),
  ),
);

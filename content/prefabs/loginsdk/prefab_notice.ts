import { fill, mask, node, richText, SCREEN, scrollArea, sprite, table, windowFrame } from '../../kit';

/** Notices of the game: titles on the left, the chosen one on the right. */
export default node(
  'prefab_notice',
  { size: SCREEN, pin: fill },
  mask('sprite_mask'),
  windowFrame(
    'window',
    { size: [710, 940], title: '游戏公告' },
    sprite('bg_left', 'ui/panel/inset', { at: [-234, -16], size: [196, 830] }),
    sprite('bg_right', 'ui/panel/row', { at: [104, -16], size: [464, 830] }),
    node('left', { at: [-234, -16] }, table('tableview', { size: [184, 806], cell: [184, 78] })),
    node(
      'right',
      { at: [104, -16] },
      scrollArea(
        'scrollview',
        { size: [440, 806] },
        richText('rich_notice', '', { at: [10, -10], size: [420, 40], anchor: [0, 1], fontSize: 25, lineHeight: 38 }),
      ),
    ),
  ),
);

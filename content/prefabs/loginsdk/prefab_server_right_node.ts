/*
 * Builds one server row that can unfold to show the servers of a merged group beneath it.
 */
import { label, node, sprite, use } from '../../kit';

/** Height of a folded row; members of a merged group hang below it. */
const ROW = 91;

/**
 * The anchor is the top left corner, so y runs downward from 0 and -ROW / 2 is the middle of the
 * folded row. childServers hangs from -ROW by its top edge and grows down: two cells of 216 and a
 * gap of 6 fill its 438, so three servers take two lines and 113 of height. The tick and both
 * arrows share one spot, so show one at a time.
 */
export default node(
  'prefab_server_right_node',
  { size: [450, ROW], anchor: [0, 1], components: [use('Button', { press: 'none' })] },
  sprite('sprite_bg', 'ui/panel/row', { at: [225, -ROW / 2], size: [438, 84] }),
  sprite('sprite_point', 'loginsdk:server/icon_point2', { at: [38, -ROW / 2], size: [32, 32] }),
  label('label_name', '', { at: [66, -ROW / 2], anchor: [0, 0.5], size: [200, 44], align: 'left', fontSize: 27 }),
  // The names of these two are the wrong way round; code fills them so.
  label('label_rolelv', '', { at: [398, -31], anchor: [1, 0.5], size: [130, 30], align: 'right', fontSize: 22 }),
  label('label_rolename', '', { at: [398, -60], anchor: [1, 0.5], size: [130, 28], align: 'right', style: 'hint' }),
  sprite('sprite_recommend', 'ui/word/red/推荐', { at: [34, -14], size: [54, 27], hidden: true }),
  sprite('icon_cur', 'ui/tick', { at: [418, -ROW / 2], size: [34, 34], hidden: true }),
  sprite('icon_arrow_unfold', 'ui/glyph/down', { at: [418, -ROW / 2], size: [34, 34], hidden: true }),
  sprite('icon_arrow_hide', 'ui/glyph/right', { at: [418, -ROW / 2], size: [34, 34], hidden: true }),
  node('childServers', {
    at: [225, -ROW],
    size: [438, 55],
    anchor: [0.5, 1],
    hidden: true,
    components: [
      use('Layout', { flow: 'grid', cellWidth: 216, cellHeight: 55, spacingX: 6, spacingY: 3, resize: true }),
    ],
  }),
);

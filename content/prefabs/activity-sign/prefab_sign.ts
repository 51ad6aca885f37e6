/*
 * Builds a sign-in dialog of six small day cells in two rows, with a wide seventh cell for the
 * player reward.
 */
import { dialog, label, node, slot, sprite, touchArea } from '../../kit';
import { dayCell } from '../../kit/activities/activity';

/**
 * Index i runs from 0 while days count from 1: i = 4 is day 5, at x 0 and y -60. The last cell's
 * width of 632 equals two steps of 214 plus one cell of 204, so its edges line up with the rows.
 * It asks for no cards and holds a touchable player picture instead.
 */
export default dialog(
  'prefab_sign',
  {
    view: 'Sign',
    size: [700, 960],
    title: '七日签到',
    tone: 'orange',
    header: ['spiral-calendar', 'wrapped-gift', 'glowing-star'],
    slogan: '天天来，天天领',
    note: '累计登录七天，橙卡球员带回家',
  },
  node(
    'content',
    {},
    [0, 1, 2, 3, 4, 5].map(i => dayCell(i + 1, { at: [((i % 3) - 1) * 214, i < 3 ? 152 : -60], size: [204, 200] })),
    dayCell(
      7,
      { at: [0, -304], size: [632, 264], tone: 'purple', cards: 0 },
      touchArea(
        'roleNode',
        { size: [632, 264] },
        sprite('glow', 'ui/glow', { at: [-180, 0], size: [260, 260] }),
        slot('role', [136, 208], { at: [-180, 0] }),
        sprite('sprite_tag', 'texture/membertag/tag4_1', { at: [60, -66] }),
        sprite('sprite_type', 'texture/card/sprite_card_type_3', { at: [160, -66] }),
        label('label_name', '神秘球星', { at: [110, 8], size: [360, 64], style: 'gold', fontSize: 50 }),
      ),
    ),
  ),
);

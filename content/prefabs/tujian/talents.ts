/*
 * Builds the coach talent window and the row for one talent. The window shows level and points in
 * a strip at the top, the talents in a table and two buttons below it. Each row carries its own
 * minus and plus buttons around a level label.
 */
import { button, dialog, label, leftLabel, listRow, pictureButton, richText, slot, sprite, table } from '../../kit';

/**
 * Shared by the table's cell and the row prefab; with the gap of 10, rows repeat every 114 units.
 */
const ROW: [number, number] = [640, 104];

/**
 * The row is tightly packed: the intro runs from -208 to 82, and the minus button starts at 92.
 * Widening the text would put it under the button.
 */
export const prefabs = {
  'tuJian/prefab_coachTalent': dialog(
    'prefab_coachTalent',
    { size: [700, 1040], title: '教练天赋', tone: 'purple', view: 'CoachTalent' },
    sprite('sprite_summary', 'ui/panel/inset', { at: [0, 422], size: [640, 68] }),
    leftLabel('label_level', '', { at: [-298, 422], size: [300, 40], style: 'strong', fontSize: 28 }),
    sprite('sprite_point', 'texture/res/sprite_item_talent', { at: [140, 422], size: [54, 54] }),
    leftLabel('label_points', '', { at: [176, 422], size: [130, 40], style: 'strong', fontSize: 28 }),
    table('ItemList', { at: [0, -4], size: [660, 760], cell: ROW, gap: [0, 10] }),
    button('btnReset', '重置', { at: [-140, -444], tone: 'blue' }),
    button('btnConfirm', '确定', { at: [140, -444] }),
  ),
  'tuJian/prefab_talentNode': listRow(
    'prefab_talentNode',
    { size: ROW },
    slot('sprite_icon', [80, 80], { at: [-264, 2] }),
    richText('rich_intro', '', { at: [-208, 2], anchor: [0, 0.5], size: [290, 40], align: 'left', fontSize: 27 }),
    sprite('sprite_lv', 'ui/panel/inset', { at: [200, 2], size: [110, 48] }),
    label('label_lv', '', { at: [200, 2], size: [92, 36], style: 'strong', fontSize: 26 }),
    pictureButton('btnMinus', 'ui/round/blue/minus', { at: [120, 2], size: [56, 58] }),
    pictureButton('btnAdd', 'ui/round/green/plus', { at: [280, 2], size: [56, 58] }),
  ),
};

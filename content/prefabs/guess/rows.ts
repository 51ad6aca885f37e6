/*
 * Builds the rows for matches and for guess tickets. Match rows in the dialog and in a ticket
 * under change use the same outcome buttons, and the former adds a hidden gift area. TICKET_ROW is
 * also the cell size of the dialog's ticket table, so row and table change together.
 */
import { button, label, leftLabel, listRow, pictureButton, ROW_WIDTH, slot, sprite, touchArea, use } from '../../kit';
import { OUTCOME, OUTCOMES, quizResultRow, quizRow, quizTeams } from '../../kit/competitions/quiz';
import { color } from '../../paint/palette';

export const TICKET_ROW: [number, number] = [ROW_WIDTH, 156];

/**
 * One button per outcome, with the side going into both node name and picture name. The array is
 * built once and handed to two rows, so an edit here changes both.
 */
const outcomeButtons = OUTCOMES.map(([side, x]) =>
  pictureButton(
    `btn_${side}`,
    `guess:match/sprite_btn_${side}1`,
    { at: [x, -62], size: OUTCOME },
    label('txt', '', { at: [0, 3], size: [170, 36], outlineColor: color.ink }),
  ),
);

export const prefabs = {
  prefab_guess_match_node: quizRow(
    'prefab_guess_match_node',
    outcomeButtons,
    touchArea(
      'btn_reward',
      { at: [170, 74], size: [72, 56], hidden: true },
      sprite('icon', 'ui/icon/wrapped-gift', { size: [54, 54] }),
    ),
  ),
  prefab_guess_caipiao_change_node: quizRow('prefab_guess_caipiao_change_node', outcomeButtons),
  prefab_guess_caipiao_open_node: quizResultRow('prefab_guess_caipiao_open_node'),
  prefab_guess_caipiao_list_node: listRow(
    'prefab_guess_caipiao_list_node',
    { size: TICKET_ROW, components: [use('Button', { press: 'none' })] },
    quizTeams([0, 30], 262),
    slot('sprite_state', [124, 40], { at: [-238, -40] }),
    leftLabel('label_win', '', { at: [-162, -40], size: [220, 34], color: '#d8691a' }),
    label('label_count', '', { at: [116, -40], size: [110, 30], style: 'hint' }),
    button('btn_share', '分享', { at: [242, -40], size: [120, 54], tone: 'blue' }),
  ),
};

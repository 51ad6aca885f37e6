/*
 * Describes the node paths of the chat, friend and mail views and of the two share dialogs.
 * Message rows have a left and a right half with the same children, so most of their paths are
 * produced in mirrored pairs and then nested again under the kind of share.
 */
import type { Contracts } from '..';
import { below } from '../below';

/**
 * Repeats the names for both halves, all the left ones first: sides('label_type', 'label_content')
 * yields two paths under left, then the same two under right.
 */
const sides = (...names: string[]) => [...below('left', ...names), ...below('right', ...names)];
/**
 * The world dialog uses these paths as they are, while people nests them one level deeper under
 * msg.
 */
const input = below('input', 'list_view', 'editor_box', 'label_test_x', 'label_test_y', 'btn_send');
/**
 * Serves the friend and the unfriend view; the friend view adds its delete and add buttons.
 */
const people = ['list/table_view/empty', ...below('msg', 'btn_back', 'label_name', ...input)];
/**
 * The request row prefab_socialize_friend_add_node lacks several of these nodes, so it keeps its
 * own list.
 */
const person = ['sprite_bg', 'headframe/sprite_team', 'label_name', 'label_info', 'sprite_tip'];
/**
 * Already holds both halves, so it is spread straight into below, giving
 * share/guess/left/label_type and the like.
 */
const shareTexts = sides('label_type', 'label_content');

/** Nodes that the social dialog and the offers to share a draw look up. */
export const contracts: Contracts = {
  socialize: {
    prefab_socialize_world_dialog: input,
    prefab_socialize_dialog_node: [
      ...sides('label_content', 'sprite_bg', 'label_name', 'label_time'),
      ...['headframe/sprite_team', 'headframe/sprite_bg', 'left/sprite_tag_gm'],
      ...below('share/guess', 'btn_goto', ...shareTexts),
      ...below('share/union', 'btn_goto', ...shareTexts, ...sides('sprite_country')),
      ...below('share/card', 'btn_goto3/label_btn', ...shareTexts),
      ...below('share/equip', 'btn_goto3/label_btn', ...shareTexts),
    ],
    prefab_socialize_team_node: [
      'headframe/sprite_team',
      ...sides('label_name', 'label_type', 'label_power', 'label_time', 'btn_goto'),
    ],
    prefab_socialize_system: ['list_view', 'label_test_x', 'label_test_y'],
    prefab_socialize_system_node: below('left', 'label_content', 'sprite_bg', 'label_time'),
    prefab_socialize_friend: [...people, 'list/btn_del/label_send', 'list/btn_add/sprite_tip'],
    prefab_socialize_friend_node: [...person, 'label_status', 'sprite_status', 'label_logintime', 'btn_del'],
    prefab_socialize_unfriend: people,
    prefab_socialize_unfriend_node: [...person, 'label_time'],
    prefab_socialize_friend_add_node: [
      'headframe/sprite_team',
      'label_name',
      'label_power',
      'btn_refuse',
      'btn_accept',
    ],
    prefab_socialize_mail_node: ['sprite_bg', 'sprite_mask', 'label_name', 'label_time', 'label_plain', 'rewards/5'],
  },
  sharedrop: {
    prefab_share_drop: ['tip/label_tip', ...below('role/3', 'mask/sprite_role', 'sprite_line', 'label_name')],
  },
  shareequip: { prefab_share_equip: ['tip/label_tip', 'equip/3/sprite_equip', 'equip/3/effect'] },
};

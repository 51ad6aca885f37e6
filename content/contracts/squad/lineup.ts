/*
 * Describes the node paths of the line-up editor, its player and coach nodes and the windows for
 * changing them. The main prefab is split into top, mid and bot, and shared lists are placed under
 * top and bot by nested calls to below. Buttons and places with equal children are expanded with
 * flatMap: three menu buttons with three parts each give nine paths, among them
 * bot/menu/btn_auto/tip. The auto choices keep their number pairs in the name, as in
 * choose_line4_1.
 */
import type { Contracts } from '..';
import { below } from '../below';

/**
 * Used for the enemy's panel at the top and the user's at the bottom; label_change_times is added
 * for the user alone.
 */
const side = ['badge', 'label_name', 'label_info', 'sprite_arrow'];
/**
 * Carries its coach/coach3 prefix already, so spreading it into the top and bot groups gives
 * top/coach/coach3/label_lv and bot/coach/coach3/label_lv. Just the third coach is named, so the
 * entry says nothing of the others.
 */
const coach = below('coach/coach3', 'sprite_bg', 'sprite_head', 'sprite_tag', 'label_lv', 'stars/star5');
/**
 * The player and the coach pickers have the same frame and share this array; their rows are
 * separate prefabs with lists of their own.
 */
const list = ['sprite_mask', 'btn_close', 'table_view/view/content', 'table_view/label_none'];

/** Nodes that the line-up editor and the tutorials look up. */
export const contracts: Contracts = {
  embattle: {
    prefab_embattle: [
      'mid',
      ...below('top', 'btn_back', 'label_title', 'time/label_time', ...below('enemy_info', ...side), ...coach),
      ...below('bot', 'btn_AllOn/tip', 'status/btn_detail', ...coach),
      ...below('bot/user_info', ...side, 'label_change_times'),
      ...below('bot/menu', 'btn_start/sprite_icon', 'btn_save', 'btn_next'),
      ...['btn_formation', 'btn_coachGroup', 'btn_auto'].flatMap(name =>
        below(`bot/menu/${name}`, 'sprite_icon', 'sprite_lock', 'tip'),
      ),
      ...below(
        'bot/menu/btn_propertyGroup',
        'sprite_health',
        'sprite_skill',
        'sprite_property',
        'sprite_role',
        'sprite_skillVideo',
      ),
      ...below('bot/changeHalf', 'btn_first/sprite_btn', 'btn_second/sprite_btn'),
      ...['4_1', '4_2', '0_1', '0_2'].map(choice => `bot/auto/choose_line${choice}/btn_choose/sprite_choose`),
      ...below('bot/statusWindow', 'button', 'status1/rich_status', 'status4/rich_status'),
      ...['front', 'back'].flatMap(place => below(`bot/team/${place}`, 'sprite_bg', 'sprite_ready', 'label_formation')),
    ],
    prefab_embattle_node: [
      ...['add', 'upgrade', 'stars/sprite_star5', 'label_name', 'label_skill', 'label_number', 'label_link'],
      ...['sprite_aim', 'sprite_bg', 'sprite_tip', 'sprite_card', 'sprite_mask', 'sprite_status'],
      ...['energy', 'attr'].flatMap(name => below(name, 'label_name', 'label_num')),
      ...below('hp', 'label_hp', 'sprite_slider', 'sprite_white'),
      ...below('role', 'btn_changrole', 'label_lv', 'sprite_role', 'sprite_type'),
    ],
    prefab_embattle_change: list,
    prefab_embattle_change_RoleNode: [
      ...['card', 'info/label_attr', 'info/label_num', 'foot/txt', 'rent', 'rentTxt', 'mask', 'left_times'],
      ...['sprite_card', 'sprite_status'],
    ],
    prefab_embattle_changeFormation: ['btn_close', 'itemList/view/content'],
    prefab_formation_node: below('btn_formation', 'sprite_selected', 'sprite_bot_lock', 'label_name'),
    prefab_embattle_exchangeMember: below('window', 'card1', 'card2', 'btn_change', 'btn_specChange'),
    prefab_embattle_coachgroup: [
      ...['sprite_mask', 'btn_close', 'group/attrs/attr8/label_num'],
      ...below('group/coach1', 'btn_add', 'btn_change', 'lock/label_lock', 'info/label_lv', 'info/sprite_bg_lv'),
      ...below('group/coach1/head', 'btn_del', 'label_name', 'sprite_bg', 'sprite_tag', 'sprite_head', 'stars/star5'),
      ...below('group/coach1/skills/skill4', 'label_name', 'sprite_bg', 'sprite_skill', 'sprite_lock'),
    ],
    prefab_embattle_coach_change: list,
    prefab_embattle_coach_change_node: [
      ...['sprite_bg', 'sprite_role', 'sprite_tag', 'sprite_mask', 'stars/sprite_star5'],
      ...['label_lv', 'label_contry', 'label_style', 'label_name', 'label_mask'],
    ],
  },
};

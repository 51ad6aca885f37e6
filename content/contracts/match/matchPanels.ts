/*
 * Lists the node paths that the prefabs of a match must contain. Most lists are built by a helper
 * that pairs parents with parts, keeping the paths of one parent together: two parents and three
 * parts give six paths, the first three below the first parent. Its result is itself a list of
 * paths and can serve as the parents of another call, which adds a further level. Inside an array
 * literal a call has to be spread, since a list of paths must stay flat; where one call makes up
 * the whole list, it is assigned directly.
 */
import type { Contracts } from '../index';

/** Every path of `parts` below each of `parents`. */
const each = (parents: string[], ...parts: string[]): string[] =>
  parents.flatMap(parent => parts.map(part => `${parent}/${part}`));

/**
 * In prefab_battle_skill each card has two paths below fly and three below scale, twenty in all.
 * In prefab_battle_number_skill the inner call first makes user_left/fly, user_right/fly and so
 * on, and the outer call adds the parts to those: five below fly and four below scale, thirty-six
 * in all. A fifth card added here would be demanded of both prefabs.
 */
const cards = ['user_left', 'user_right', 'enemy_left', 'enemy_right'];
/**
 * Relative to a button, and required below both mid and mingrentang in prefab_battle_qte. With
 * label_skill_name, which is passed beside them, that makes six parts for two parents, so twelve
 * paths from mid/effect to mingrentang/label_skill_name. A name added here is demanded of both
 * buttons, so a node that just one of them has needs a call of its own.
 */
const skillButton = ['effect', 'sprite_skill_icon', 'sprite_wujineng', 'sprite_skill_used_red', 'sprite_name_bg'];
/**
 * Relative to a row of prefab_battle_result, and shared by rank and dsls: progress/label_member
 * becomes rank/progress/label_member and dsls/progress/label_member. What only one row has is
 * passed at its own call. A part may begin with the name of its parent: rank/rich_to below rank
 * gives rank/rank/rich_to, a node rank inside the node rank, so the doubled name must not be
 * shortened.
 */
const bar = ['label_change', 'progress/sprite_progress_slide', 'progress/label_member'];

/** Nodes that the panels of a match look up, and that tutorials point at. Of numbered rows the last one is listed. */
export const contracts: Contracts = {
  battle: {
    prefab_battle_info: [
      ...each(['score'], 'label_name_left', 'label_name_right', 'label_score', 'sprite_bg'),
      ...each(['buff'], 'left/buff1/sprite_buff', 'right/buff1/sprite_buff', 'detail/label_name', 'detail/label_intro'),
      'time/label_time',
      'round/label_round',
    ],
    prefab_battle_qte2: each(
      ['left_info_user', 'right_info_user', 'left_info_enemy', 'right_info_enemy'],
      ...['head/sprite_head', 'hp/sprite_hp', 'hp/label_hp', 'info1/label_info', 'support/node5/sprite_head'],
    ),
    prefab_battle_scale: each(['btn_scale'], 'sprite_bg', 'label_scale'),
    prefab_battle_auto: ['btn_auto/sprite_bg'],
    prefab_battle_cheer: each(['host', 'guest'], 'sprite_bg', 'sprite_cheer', 'label_cheer', 'label_attrnum'),
    prefab_battle_dianqiu: [
      ...['label_score', 'label_tip', 'label_ing'],
      ...each(['left_points/point5', 'right_points/point5'], 'label_point', 'sprite_point'),
    ],
    prefab_battle_qte: [
      ...each(['left', 'right'], 'sprite_name_skill', 'sprite_line', 'label_skill_add'),
      ...each(['mid', 'mingrentang'], ...skillButton, 'label_skill_name'),
      ...each(['attackInfo'], 'sprite_team', 'sprite_attacker_head', 'dam/label_info', 'rate/label_info'),
      ...each(['attackInfo'], 'label_effect1', 'label_effect2'),
      ...each(['keepInfo'], 'label_keep_name', 'sprite_hp_slide', 'sprite_hp_white', 'label_hp', 'sprite_keep_head'),
      ...each(['leftSkillInfo', 'rightSkillInfo'], 'sprite_skill_bg', 'sprite_skill_icon', 'label_skill_name'),
      ...each(['countdown'], 'sprite_bg', 'label_tip', 'sprite_time', 'label_time'),
    ],
    prefab_battle_viewer: [
      ...['msgs', 'btn_quit_top', 'countdown/label_time', 'operate/label_tip'],
      ...each(['dialogs'], 'input_dialog/editbox', 'btn_forbid', 'btn_quit'),
    ],
    prefab_battle_msg: ['label_msg'],
    prefab_battle_skill: [
      ...each(cards, 'fly/sprite_head', 'fly/mask/sprite_bg'),
      ...each(cards, 'scale/sprite_bg', 'scale/label_name', 'scale/label_skilladd'),
    ],
    prefab_battle_number_skill: [
      ...each(each(cards, 'fly'), 'mask/sprite_bg', 'sprite_head', 'label_number', 'sprite_cq', 'sprite_cq_effect'),
      ...each(each(cards, 'scale'), 'sprite_hao', 'label_number', 'cq/label_number', 'label_intro'),
    ],
    prefab_battle_mrt_skill: ['sprite_skill', 'label_intro', 'role'],
    prefab_battle_coach: each(['host', 'guest'], 'sprite_head', 'label_name', 'label_name_skill', 'rich_intro'),
    prefab_battle_referee: ['sprite_result', 'sprite_dialog', 'sprite_skill_dialog', 'sprite_shensu'],
    prefab_battle_interlude: ['sprite_bg', 'sprite_anim'],
    prefab_battle_interluderank: [
      ...each(['host', 'guest'], 'label_name', 'label_power', 'label_rank', 'label_server'),
      ...each(['host', 'guest'], 'sprite_bg', 'sprite_rank', 'sprite_rankfont', 'head'),
    ],
    prefab_battle_turn_change: ['sprite_mask', 'turn/sprite_turn_type'],
    prefab_battle_zhanshu: [
      ...['sprite_mask', 'bot/btn_jump', 'mid/info/label_time', 'mid/tip/sprite_tip'],
      ...each(['top'], 'left/label_name', 'right/label_name', 'label_score'),
      ...each(['mid/sandbox'], 'points', 'sprite_arrow_left', 'sprite_arrow_right', 'att', 'def'),
      ...each(['mid/control'], 'sprite_bg_left', 'sprite_bg_right', 'left/label_info', 'right/label_info'),
      ...each(['mid/middlerest'], 'btn_changerole/label_time', 'btn_xiabanchang/label_time'),
      ...each(
        ['mid/coachleft/coach3', 'mid/coachright/coach3'],
        ...['sprite_bg', 'sprite_head', 'sprite_tag', 'label_lv', 'stars/star5'],
      ),
    ],
    prefab_battle_zhanshu_node: ['sprite_node', 'sprite_card'],
    prefab_battle_changerole: each(
      ['left/node5', 'right/node5'],
      'sprite_bg',
      ...['from', 'to'].flatMap(role => [`sprite_role_${role}`, `sprite_tag_${role}`, `label_name_${role}`]),
    ),
    prefab_battle_result: [
      ...['sprite_mask', 'sprite_result', 'sprite_score_bg', 'rich_score_left', 'rich_score_right', 'label_score_mid'],
      ...['label_name_left_user', 'label_name_left_guest', 'label_name_right_user', 'label_name_right_guest'],
      ...['label_dianqiudazhan', 'label_close', 'stars/sprite_star3', 'condition/label_condition', 'txtWin'],
      ...each(['xunlian/line0', 'xunlian/line2'], 'label_tip', 'sprite_line', 'btn_goto'),
      ...each(['hot'], 'mission/label_score', 'score/label_score'),
      ...each(['hot/point'], 'label_before', 'label_after', 'sprite_arrow'),
      ...each(['kfmatch'], 'left_badge', 'label_host_name', 'label_host_server'),
      ...each(['kfmatch'], 'right_badge', 'label_guest_name', 'label_guest_server'),
      ...each(['rank'], ...bar, 'rank/label_from', 'rank/rich_to', 'label_rank', 'sprite_rank', 'sprite_rankfont'),
      ...each(['dsls'], ...bar, 'label_lv', 'sprite_arrow', 'btn_goto'),
      'reward/rewards/5',
    ],
  },
};

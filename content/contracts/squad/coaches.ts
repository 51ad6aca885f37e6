/*
 * Collects node paths for the coach, formation, talent and team talk prefabs, each under its own
 * module. Calls to below are nested: the inner one groups names under a part of the screen, and
 * the outer one puts the whole group under window, so lock ends up as
 * window/skillGroup/skill4/lock. A node that lies outside window therefore has to be listed
 * outside the outer call. The inner array literals that are spread at once merely group the lines
 * and do not alter the result.
 */
import type { Contracts } from '..';
import { below } from '../below';

/**
 * Holds just the seven keys that both coach prefabs show. The detail screen adds feed and ends
 * each path in txtNum, while the drop view adds pass and ends in num, so hp becomes
 * window/attrGroup/hp/txtNum in one and attrGroup/hp/num in the other. A key added here is
 * expected in both.
 */
const attrs = ['hp', 'resist', 'kick', 'intercept', 'def', 'att', 'keep'];

/** Nodes that the screens of coaches, formations, talents and team talks look up, and tutorials in them. */
export const contracts: Contracts = {
  coachplayer: {
    prefab_coachDetail: below(
      'window',
      ...['preview', 'btnLv/redTip', 'btnStar/redTip', 'upStar/cost1/txt_num', 'upStar/btn/btn_upStar/intro'],
      ...below('card', 'txtName', 'starGroup', 'role'),
      ...below('intro', 'tag/icon', 'lv/txt', 'style/txt', 'home/txt'),
      ...[...attrs, 'feed'].map(key => `attrGroup/${key}/txtNum`),
      ...below('skillGroup/skill4', 'txtName', 'txtLv', 'lock', 'sprite_skill'),
      ...below('upLevel', 'starTip', 'label_tip', 'cost/richText_num', 'btnUpLv/txt', 'btnRebuild'),
    ),
  },
  coachcommon: {
    prefab_drop_coach: [
      ...[
        'sprite_mask',
        'btn_skip',
        'sprite_coach',
        'sprite_tag',
        'label_name',
        'country/label_country',
        'style/label_country',
      ],
      ...[...attrs, 'pass'].map(key => `attrGroup/${key}/num`),
    ],
  },
  coach: {
    prefab_coachFormat: below(
      'window',
      ...[
        'btnLv/txt',
        'txtCost',
        'bot/lock/txt',
        'top/formatGroup/view/content',
        'top/line/txtLv/num',
        'top/line/txtBuff/num',
      ],
      ...below('bot/detail', 'formatNode/sprite_bg', 'formatNode/sprite_card', 'txtFormat/txt', 'txtLv/txt', 'intro'),
      ...below('bot/detail', 'txtBuff1/txt', 'txtBuff1/upEffect', 'txtBuff2/txt', 'txtBuff2/upEffect'),
    ),
    prefab_formatNode: ['sprite_bg', 'sprite_card', 'txt_name', 'lock', 'selected'],
  },
  role: {
    prefab_roleCoachCard: [
      ...[
        'sprite_quality',
        'roleMask/sprite_role',
        'superStar',
        'starGroup',
        'tagGroup/main',
        'tagGroup/vice',
        'redTip',
      ],
      ...['txt_name', 'txt_lv', 'txt_num'],
    ],
  },
  buff: {
    prefab_coachskill_window: [
      ...['btn_choose', 'btn_miji', 'btn_skip', 'dialog/sprite_role'],
      ...below('choose3', 'sprite_bg', 'sprite_skill', 'sprite_times', 'sprite_choose'),
      ...below('choose3', 'label_skill', 'label_skilleffect', 'label_skillnum'),
    ],
    prefab_buffView: [
      ...['top/btnBack', 'sprite_bg', 'role/sprite_role', 'role/name/label_name'],
      ...below('choice', 'label_question', 'selectGroup', 'btnConfirm'),
      ...below('result', 'halfRole', 'intro', 'name', 'btnMatch'),
    ],
    lineNode: ['intro', 'sprite_selected'],
  },
  tujian: {
    'tuJian/prefab_coachTalent': below('window', 'label_level', 'label_points', 'ItemList', 'btnReset', 'btnConfirm'),
    'tuJian/prefab_talentNode': ['sprite_icon', 'rich_intro', 'label_lv', 'btnMinus', 'btnAdd'],
  },
};

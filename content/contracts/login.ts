/*
 * Lists the node paths needed in the login, server choice, notice, version update and user
 * agreement prefabs, and in the joystick of the module main. Two constants hold pieces that recur:
 * one is the tail of a path below the side panels of a window, the other a group of paths that is
 * put below a window node. The order within a list does not matter, as each path is looked up on
 * its own, but the module and prefab keys have to match the bundle and the path of the prefab
 * exactly.
 */
import type { Contracts } from '.';

/**
 * Completed where it is used: below window/left it gives window/left/tableview/view/content. The
 * right side of the notice has a scrollview instead and is spelled out there.
 */
const table = 'tableview/view/content';
/**
 * These are relative to the agreement window, which is a node inside the loginsdk prefab, so
 * userAgreementWindow/ is put in front of each. The module common lists four of them again for a
 * prefab of its own, and a change here does not reach that list.
 */
const agreement = ['window/btn_close', 'window/btn_user', 'window/btn_zhengce', 'window/btn_no', 'window/btn_yes'];

/** Nodes that the screens before the game look up, by module and prefab. */
export const contracts: Contracts = {
  login: {
    login: [
      'input_username/input',
      'input_password/input',
      'input_yx/input',
      'btn_server/label_btn',
      'server/label_url',
      'server/btn_server_1/label_btn',
      'server/server_list/view/content',
      'server/mask',
      'server/bg/btn_close',
      'btn_login',
      'btn_regist',
    ],
  },
  loginsdk: {
    loginsdk: [
      'bg_cn',
      'bg_br',
      'sprite_agelimit',
      'btn_notice',
      'label_tip',
      'btn_beian',
      'btn_login',
      'btn_server/label_servername',
      'btn_server/sprite_point',
      'label_logintips',
      'userAgreement/btn_user',
      'userAgreement/btn_zhengce',
      'userAgreement/btn_choose/sprite_choose',
      'userAgreementApp/btn_user',
      'userAgreementApp/btn_zhengce',
      ...agreement.map(path => `userAgreementWindow/${path}`),
      'notice',
      'remind',
      'serverList',
    ],
    prefab_server_window: [
      'sprite_mask',
      'window/btn_close',
      `window/left/${table}`,
      `window/right/${table}`,
      'serverItem/label_name',
      'serverItem/sprite_point',
      'serverItem/sprite_recommend',
    ],
    prefab_server_left_node: ['label_name', 'sprite_bg', 'sprite_line'],
    prefab_notice_left_node: ['label_name', 'sprite_bg', 'sprite_line'],
    prefab_server_right_node: [
      'label_name',
      'sprite_point',
      'sprite_recommend',
      'label_rolename',
      'label_rolelv',
      'icon_cur',
      'icon_arrow_unfold',
      'icon_arrow_hide',
      'childServers',
    ],
    prefab_notice: [
      'sprite_mask',
      'window/btn_close',
      `window/left/${table}`,
      'window/right/scrollview/view/content/rich_notice',
    ],
    prefab_remind: ['sprite_mask', 'window/btn_close', 'window/label_time'],
  },
  versionupdate: {
    versionupdate: [
      'bot/label_tip',
      'bot/progress/label_progress',
      'bot/progress/label_file',
      'bot/progress/sprite_progress_slide/sprite_football',
      'bot/label_beianTip',
      'mid/tip/window/label_tip',
      'mid/tip/window/btn_left/label_tip',
      'mid/tip/window/btn_right/label_tip',
    ],
  },
  useragreement: {
    prefab_useragreement: ['mask', 'window/btn_close', 'window/label_tip', 'window/ScrollView/view/content'],
  },
  main: { 'city/prefab_city_joystick': ['bg/touch'] },
};

/*
 * Lists, by prefab, the node paths that must be present in the shared dialogs, toasts and cards of
 * one module. The plain object is wrapped under the module's name in the exported constant, which
 * allContracts picks up by that export's name. Paths start below the prefab's root, and a prefab
 * in a subfolder is keyed with its folder, as in dialog/prefab_introDetail.
 */
import type { Contracts } from '.';

/** Nodes that code of the module `common` looks up, by prefab. */
const common = {
  Modal: ['bg/lab_content', 'mask', 'btn_retry'],
  LoadModal: ['bg/lab_content', 'mask'],
  Toast: ['lab_content'],
  Console: ['stats', 'bg/input', 'bg/btn_send', 'bg/btn_close', 'bg/main/view/content'],
  prefab_notice: [
    'window/label_tip',
    'window/btn_left/label_tip',
    'window/btn_right/label_tip',
    'window/notice/btn_notice/sprite_tick',
  ],
  prefab_confirm_sp: ['mask', 'window/input', 'window/cardParent', 'window/btn_close', 'window/btn_ok'],
  prefab_tip_window: [
    'sprite_mask',
    'window/btn_close',
    'window/label_tip',
    'window/btn_left/label_tip',
    'window/btn_right/label_tip',
  ],
  prefab_tip_deleteID: [
    'sprite_mask',
    'window/btn_close',
    'window/label_tip',
    'window/btn_left/label_tip',
    'window/btn_right/label_tip',
    'window/label_title',
    'window/input',
  ],
  prefab_card_node2: [
    ...['light', 'mask', 'tick', 'hasGet', 'lock', 'sprite_none', 'redTip', 'starGroup'],
    ...['slider/intro', 'slider/progress'],
  ],
  prefab_show_openfunc: ['sprite_mask', 'sprite_bg_func', 'sprite_func_icon', 'sprite_bg_intro', 'label_intro'],
  prefab_show_newrole: ['sprite_mask', 'sprite_bg_light', 'sprite_newrole', 'label_line', 'label_intro'],
  prefab_rename: ['input', 'sprite_sz', 'btn_ok', 'mask', 'block', 'richtext_cd', 'btn_riskcontrolmode'],
  prefab_rename_union: ['input', 'btn_ok', 'mask', 'block', 'richtext_cd'],
  'dialog/prefab_introDetail': ['txt', 'bg'],
  'userAgreement/prefab_userAgreementWindow': [
    'window/btn_user',
    'window/btn_zhengce',
    'window/btn_no',
    'window/btn_yes',
  ],
};

/**
 * The shorthand makes the constant's name the module key, so renaming the constant would send the
 * lookup to another module.
 */
export const contracts: Contracts = { common };

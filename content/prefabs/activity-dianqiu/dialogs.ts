import {
  caption,
  column,
  dialog,
  label,
  mask,
  moneyButton,
  node,
  overlay,
  rewardRow,
  slot,
  sprite,
  table,
  tabRow,
  viewComponents,
} from '../../kit';
import { banner, confetti, tapToGoOn, turningGlow } from '../../kit/dialogs/celebration';

const CARD: [number, number] = [520, 220];
const LINE: [number, number] = [528, 57];

const glow = (y: number) => turningGlow([0, y], 640);

export const prefabs = {
  prefab_dianqiu_tequan: dialog(
    'prefab_dianqiu_tequan',
    { view: 'DianqiuTequanView', size: [660, 860], title: '点球特权', tone: 'purple' },
    tabRow(
      'btngroup',
      [
        ['btn_exp_tequan', '经验特权'],
        ['btn_tequan', '射手特权'],
      ],
      { at: [0, 326], tab: [240, 68] },
    ),
    slot('sprite_card', CARD, { at: [0, 162] }),
    label('label_intro', '', { at: [0, 8], size: [570, 44], style: 'strong', fontSize: 28 }),
    caption('caption', '购买即得', { at: [0, -66] }),
    rewardRow('rewards', 3, { at: [0, -170] }),
    moneyButton('btn_buy', { at: [0, -324], size: [260, 88], textName: 'label_btn' }),
  ),
  prefab_privilege_get_dianqiu: overlay(
    'prefab_privilege_get_dianqiu',
    { components: viewComponents({ view: 'DianqiuPrivilegePopView' }) },
    mask('sprite_mask', 244),
    glow(150),
    banner('特权已激活', 380, 'purple'),
    slot('sprite_privilege_icon', CARD, { at: [0, 150] }),
    sprite('plate', 'ui/panel/night', { at: [0, -20], size: [620, 64] }),
    label('label_intro', '', { at: [0, -20], size: [580, 44], style: 'gold' }),
    rewardRow('rewards', 3, { at: [0, -160] }),
    confetti([0, 300]),
    tapToGoOn(-400),
  ),
  'dianqiuuplv/prefab_dianqiu_uplv': overlay(
    'prefab_dianqiu_uplv',
    { components: viewComponents({ view: 'DianQiuUpLv' }) },
    mask('mask', 220),
    node(
      'window',
      {},
      glow(320),
      banner('点球等级提升', 480),
      sprite(
        'top',
        'ui/burst/orange',
        { at: [0, 310], size: [190, 190] },
        label('label_lv', '', { style: 'title', fontSize: 76 }),
      ),
      column(
        'mid',
        { at: [0, 194], anchor: [0.5, 1], gap: 12 },
        sprite(
          'txt',
          'ui/panel/card',
          { size: [600, 228] },
          caption('caption', '内容解锁', { pin: { top: 24 }, size: [520, 36] }),
          // Its edges decide how tall it is; it has rows for this many lines.
          table('tableview', { pin: { top: 73, bottom: 25 }, size: [528, 10 * LINE[1]], cell: LINE }),
        ),
        sprite(
          'role',
          'ui/panel/card',
          { size: [600, 390] },
          caption('caption', '球员进度达成', { at: [0, 156], size: [520, 36] }),
          table('tableview', { at: [0, -34], size: [540, 320], cell: [200, 312], gap: [12, 0], horizontal: true }),
        ),
      ),
      confetti([0, 400]),
    ),
    tapToGoOn(-520),
  ),
  'dianqiuuplv/prefab_upLv_txt': node(
    'prefab_upLv_txt',
    { size: LINE },
    label('txt', '', { size: [510, 40], style: 'good', fontSize: 28 }),
  ),
};

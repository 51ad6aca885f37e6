/*
 * Builds the Valentine windows: gift packs, a goal of raising the stars of two players, and a gift
 * that is bought for oneself and sent to a friend. Most of the layout comes from the shared
 * festival and gift builders, which get the texts, tones and view names from here. Rows are
 * separate prefabs beside the windows they belong to, so a change of tone has to be made in both
 * places.
 */
import { dialog, label, leftLabel, listRow, ROW_WIDTH, richText, slot, sprite, touchArea } from '../../kit';
import { type EventOptions, eventWindow } from '../../kit/activities/event';
import { linkedPackWindow, packWindow, starGoalRow, starGoalWindow } from '../../kit/activities/festival';
import {
  giftButtons,
  giftHalf,
  giftRecordRow,
  giftRecordWindow,
  receiverRow,
  receiverWindow,
} from '../../kit/activities/gift';

/**
 * Used by both charge windows, the plain and the linked one, so they keep the same view and the
 * same texts.
 */
const PACKS: EventOptions = {
  view: 'ValentineCharge',
  title: '甜蜜礼包',
  tone: 'red',
  header: ['heart-with-ribbon', 'chocolate-bar', 'candy'],
  slogan: '甜到心里',
  note: '节日限定，售完即止',
};

/**
 * In the gift window the two halves are centred at 178 and -88, and the couple strip below them
 * runs from -226 to -398. The numbers 1060 and 1019 pick the portrait textures, while the node
 * names come from the index: member1 lands at x 114 and member2 at 238, 8 apart at a width of 116.
 * Changing the pair therefore means changing the numbers and leaves the node names alone. The
 * skill dialog at the end is where an icon, a name and an introduction are filled in; both texts
 * start empty.
 */
export const prefabs = {
  'charge/prefab_valentine_charge': packWindow('prefab_valentine_charge', PACKS),
  'charge/prefab_valentine_charge_new': linkedPackWindow('prefab_valentine_charge_new', PACKS),
  'upstar/prefab_valentine_upstar': starGoalWindow('prefab_valentine_upstar', {
    view: 'ValentineStar',
    title: '心动球星',
    tone: 'purple',
    header: ['sparkling-heart', 'glowing-star', 'soccer-ball'],
    slogan: '最佳拍档',
    note: '两位球员一起升星，领取好礼',
  }),
  'upstar/prefab_lineNode': starGoalRow('prefab_lineNode', 'purple'),
  'gift/prefab_valentine': eventWindow(
    'prefab_valentine',
    {
      view: 'Valentine',
      title: '爱的礼物',
      tone: 'pink',
      header: ['love-letter', 'rose', 'red-heart'],
      slogan: '成双成对',
      note: '买一份，再免费送好友一份',
    },
    giftHalf('buy', { title: '送给自己', tone: 'pink', y: 178 }),
    giftHalf('send', { title: '购买后免费送好友', tone: 'red', y: -88 }),
    listRow(
      'couple',
      { at: [0, -312], size: [ROW_WIDTH, 172] },
      sprite('icon', 'ui/icon/two-hearts', { at: [-244, 0], size: [96, 96] }),
      leftLabel('txt', '本期心动拍档', { at: [-180, 20], style: 'strong' }),
      leftLabel('note', '点击头像查看球员', { at: [-180, -24], style: 'hint' }),
      [1060, 1019].map((member, i) =>
        touchArea(
          `member${i + 1}`,
          { at: [114 + 124 * i, 0], size: [116, 116] },
          sprite('bg', 'ui/panel/card', { size: [116, 116] }),
          sprite('role', `playerrolehead:textures/player_head/sprite_portrait_head_m${member}`, { size: [96, 96] }),
        ),
      ),
    ),
    giftButtons('宠物技能'),
  ),
  'gift/prefab_valentine_send': receiverWindow('prefab_valentine_send', 'ValentineSend', 'pink'),
  'gift/prefab_valentine_list_node': receiverRow('prefab_valentine_list_node'),
  'gift/prefab_valentine_gift_record': giftRecordWindow('prefab_valentine_gift_record', 'ValentineGiftRecord', 'pink'),
  'gift/prefab_valentine_gift_record_node': giftRecordRow('prefab_valentine_gift_record_node'),
  'gift/prefab_valentine_skill': dialog(
    'prefab_valentine_skill',
    { view: 'ValentineSkill', title: '宠物技能', tone: 'pink', size: [600, 400] },
    sprite('glow', 'ui/glow', { at: [0, 56], size: [220, 220] }),
    slot('icon', [120, 120], { at: [0, 60] }),
    label('txtName', '', { at: [0, -34], style: 'strong', fontSize: 34 }),
    richText('txtIntro', '', { at: [0, -106], size: [500, 80], align: 'center' }),
  ),
};

/*
 * Builds the New Year windows: a seven-day login, rewards for accumulated top-ups, and a gift of a
 * pet that is bought for oneself or sent to a friend. The gift window places the choice of a pet
 * over its own content as a hidden layer, while preview, receivers and records are separate
 * prefabs. PETS drives the pets shown in the gift window and in the preview, and the preview also
 * reads names and bonuses from the avatarLooks catalogue as the module loads.
 */
import { avatarLooks } from '../../catalogue/looks';
import {
  area,
  button,
  closeButton,
  itemCell,
  label,
  node,
  richText,
  skeleton,
  sprite,
  TASK_ROW,
  taskRow,
  use,
} from '../../kit';
import { EVENT_TOP, eventWindow, listBetween, previewWindow } from '../../kit/activities/event';
import { headerButton, loginWindow } from '../../kit/activities/festival';
import {
  giftButtons,
  giftHalf,
  giftRecordRow,
  giftRecordWindow,
  receiverRow,
  receiverWindow,
} from '../../kit/activities/gift';

/**
 * Each name goes into the path of a skeleton and, with pet_ in front, into the catalogue lookup.
 * The order gives the places from left to right; three names are assumed, since (i - 1) centres
 * just that many.
 */
const PETS = ['tiger', 'bear', 'fox'];

/** The marks on the first card of a half. */
const marks = [
  sprite('sprite_add', 'ui/round/green/plus', { at: [-238, -4], size: [64, 67] }),
  sprite('sprite_change', 'ui/round/blue/swap', { at: [-190, 44], size: [42, 44] }),
];

/**
 * Kept hidden until a pet has to be picked, and placed last in the gift window so that it lies
 * above the halves and buttons. The shade is larger than the paper and darkens what is around it,
 * and the paper carries an InputBlocker of its own. The three cells are named 1, 2 and 3 and land
 * at x -190, 0 and 190; they are empty cells and take nothing from PETS.
 */
const choice = node(
  'choose',
  { hidden: true },
  area('shade', '#0b1a12', { size: [800, 2000], alpha: 130 }),
  sprite('paper', 'ui/window/red', { size: [640, 370], components: [use('InputBlocker')] }),
  label('txt', '选择一只宠物', { at: [0, 136], style: 'strong' }),
  node(
    'rewards',
    {},
    [1, 2, 3].map(n =>
      node(
        `${n}`,
        { at: [190 * (n - 2), 40] },
        itemCell('reward'),
        richText('rich_effect', '', { at: [0, -84], align: 'center', fontSize: 23 }),
      ),
    ),
  ),
  button('btn_choose', '确定', { at: [0, -118], size: [200, 72] }),
  closeButton([302, 168]),
);

/**
 * Both gift halves get the same marks value, but the limit label is added to the buying half
 * alone. The top-up list uses TASK_ROW for its rows, and the matching row prefab from taskRow has
 * the window's yellow tone.
 */
export const prefabs = {
  'login/prefab_yuandan_login': loginWindow('prefab_yuandan_login', {
    view: 'YuanDanLogin',
    title: '新年登录',
    tone: 'blue',
    header: ['snowman', 'spiral-calendar', 'snowflake'],
    slogan: '新年第一份礼',
    note: '登录七天，把小骆驼带回家',
  }),
  'charge/prefab_yuandan_accumulatecharge': eventWindow(
    'prefab_yuandan_accumulatecharge',
    {
      view: 'YuanDanCharge',
      title: '新年累充',
      tone: 'yellow',
      header: ['money-bag', 'fireworks', 'coin'],
      slogan: '新年红红火火',
      note: '累计充值，赢取红卡前锋',
    },
    headerButton('btn_detail', '球星详情'),
    headerButton('btn_more', '新年活动', 1),
    listBetween('tableview', [EVENT_TOP], TASK_ROW),
  ),
  'charge/prefab_yuandan_accumulatecharge_node': taskRow('prefab_yuandan_accumulatecharge_node', { tone: 'yellow' }),
  'gift/prefab_yuandan_gift': eventWindow(
    'prefab_yuandan_gift',
    {
      view: 'YuanDanGift',
      title: '新年贺礼',
      tone: 'red',
      header: ['wrapped-gift', 'bell', 'confetti-ball'],
      slogan: '萌宠贺新年',
      note: '三只宠物任你选，还能送好友',
    },
    giftHalf(
      'buy',
      { title: '送给自己', tone: 'red', y: 178 },
      marks,
      label('label_limit', '', { at: [208, 58], fontSize: 23 }),
    ),
    giftHalf('send', { title: '送给好友', tone: 'orange', y: -88 }, marks),
    node(
      'pets',
      { at: [0, -380] },
      PETS.map((pet, i) =>
        skeleton(pet, `pet:spine/${pet}/spine`, { at: [190 * (i - 1), 0], scale: 1.2, animation: 'dance1' }),
      ),
    ),
    giftButtons('宠物预览'),
    choice,
  ),
  'gift/prefab_yuandan_gift_preview': previewWindow(
    'prefab_yuandan_gift_preview',
    { view: 'YuanDanGiftPreview', title: '宠物预览', tone: 'red', caption: '带上它们逛小镇，全队获得属性加成' },
    PETS.map((pet, i) => {
      // Every name in PETS needs a catalogue entry whose pic is pet_ plus the name, for example
      // pet_tiger. The exclamation mark merely quiets the type checker: with no match, find
      // returns undefined and the destructuring throws while the module loads. The entry should
      // also have a bonus, whose items at index 1 and 2 are printed with a plus between them.
      const { name, bonus } = avatarLooks.find(({ pic }) => pic === `pet_${pet}`)!;
      // The pets land at x -194, 0 and 194. Name and bonus are children of the pet's node, so they
      // move with it and stay 50 and 94 below its origin.
      return node(
        pet,
        { at: [194 * (i - 1), -120] },
        skeleton('spine', `pet:spine/${pet}/spine`, { scale: 1.5, animation: 'dance1' }),
        label('name', name, { at: [0, -50], style: 'gold' }),
        label('bonus', `${bonus?.[1]}+${bonus?.[2]}`, { at: [0, -94], style: 'light' }),
      );
    }),
  ),
  'gift/prefab_yuandan_gift_choose': receiverWindow('prefab_yuandan_gift_choose', 'YuanDanGiftChoose', 'red'),
  'gift/prefab_yuandan_gift_choose_node': receiverRow('prefab_yuandan_gift_choose_node'),
  'gift/prefab_yuandan_gift_record': giftRecordWindow('prefab_yuandan_gift_record', 'YuanDanGiftRecord', 'red'),
  'gift/prefab_yuandan_gift_record_node': giftRecordRow('prefab_yuandan_gift_record_node'),
};

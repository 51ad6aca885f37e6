import { AdType } from '../../../src/names/hosts/AdType';
import {
  advertButton,
  board,
  button,
  closeButton,
  equipmentShopCell,
  fill,
  headerPicture,
  label,
  leftLabel,
  looseTitleBar,
  mask,
  node,
  panel,
  pictureButton,
  redDot,
  richText,
  SCREEN,
  SHOP_CELL,
  script,
  scrollArea,
  slot,
  sprite,
  TOP_BAR,
  tab,
  table,
  touchArea,
  use,
  windowFrame,
} from '../../kit';

const HEAD = { at: [0, 414], size: [726, 270], pin: { top: TOP_BAR + 8 } } satisfies Parameters<typeof node>[1];
const LIST = { at: [0, -40], size: [680, 796], pin: { top: 102, bottom: 24 } } satisfies Parameters<typeof node>[1];
const TABS = [
  ['btn_daily', '每日商店', 'shopping-cart'],
  ['btn_transport', '交通工具', 'bus'],
  ['btn_kf', '跨服商店', 'globe-with-meridians'],
] as const;
/** The tutorial's frame is laid out for a cell that hangs from its upper left corner. */
const VEHICLE: [number, number] = [200, 290];
const mid = (y: number, x = 0): [number, number] => [VEHICLE[0] / 2 + x, y - VEHICLE[1] / 2];

const dailyHead = node(
  'daily_head',
  { ...HEAD, hidden: true },
  headerPicture('picture', { size: HEAD.size, tone: 'orange', header: ['convenience-store'] }),
  leftLabel('label_slogan', '好货天天有', { at: [-334, 76], style: 'gold', fontSize: 44 }),
  richText('richText_times', '', { at: [-334, -4], anchor: [0, 0.5], align: 'left', color: '#ffffff', fontSize: 25 }),
  pictureButton(
    'btn_refresh',
    'ui/btn/green',
    { at: [-238, -76], size: [196, 76] },
    richText('richText_txt', '', { at: [0, 4], align: 'center', color: '#ffffff', fontSize: 28 }),
    redDot([88, 30], 'sprite_tip'),
  ),
  advertButton('prefab_advert', AdType.Shop_refresh, { at: [-24, -76], size: [210, 76] }),
  sprite(
    'sprite_talk',
    'ui/bubble',
    { at: [-150, -46], size: [390, 120], hidden: true },
    label('txt', '赛季就要结束了，\n记得把跨服币用掉！', { at: [0, 10], size: [350, 76], fontSize: 25 }),
  ),
);

const transportHead = node(
  'transport_head',
  { ...HEAD, hidden: true },
  sprite('head_bg', 'shop:texture/head_bg_transport', { size: HEAD.size }, slot('card', [230, 230], { at: [0, 20] })),
  sprite(
    'lb_bg',
    'ui/panel/dark',
    { at: [0, -106], size: [560, 40] },
    label('lb_card_intro', '', { size: [530, 34], style: 'light', fontSize: 23 }),
  ),
);

const grid = use('Layout', { flow: 'grid', spacingX: 24, spacingY: 16, paddingLeft: 16, paddingTop: 6, resize: true });

export const prefabs = {
  Shop: panel(
    'Shop',
    { view: 'ShopView', tone: 'orange' },
    dailyHead,
    transportHead,
    node(
      'shop_content',
      { size: SCREEN, pin: fill },
      board(
        'bg',
        { top: 396 },
        leftLabel('label_hint', '买一辆车，载着全队去比赛', {
          at: [-320, 404],
          pin: { top: 40 },
          style: 'hint',
          fontSize: 25,
        }),
        TABS.map(([name, text, icon], i) =>
          tab(name, text, { icon, at: [224 * (i - 1), 404], size: [216, 70], pin: { top: 22 } }),
        ),
        table('dailyList', { ...LIST, cell: SHOP_CELL, perLine: 3, gap: [8, 0] }),
        scrollArea('transportList', { ...LIST, contentComponents: [grid] }),
      ),
    ),
    looseTitleBar('商店', 'orange'),
  ),
  prefab_shop_item: equipmentShopCell('prefab_shop_item'),
  prefab_shop_vehicle: touchArea(
    'prefab_shop_vehicle',
    { size: VEHICLE, anchor: [0, 1] },
    slot('bg', VEHICLE, { at: mid(0) }),
    label('label_name', '', { at: mid(110), size: [170, 36], style: 'strong', fontSize: 26 }),
    slot('sprite_frame', [140, 140], { at: mid(14) }),
    slot('sprite_car', [116, 116], { at: mid(14) }),
    label('label_state', '', { at: mid(-96), size: [170, 40], style: 'strong', fontSize: 28 }),
    sprite(
      'cost',
      'ui/btn/yellow',
      { at: mid(-96), size: [176, 64] },
      sprite('sprite_res', 'texture/res/sprite_icon_money', { at: [-54, 4], size: [42, 42] }),
      label('label_num', '', { at: [22, 4], size: [106, 44], style: 'button', fontSize: 27 }),
    ),
    sprite(
      'lock',
      'ui/panel/dark',
      { at: mid(14), size: [176, 144], hidden: true },
      sprite('icon', 'ui/mark/lock', { at: [0, 20], size: [60, 60] }),
      label('intro', '', { at: [0, -40], size: [164, 34], style: 'light', fontSize: 23 }),
    ),
    redDot(mid(132, 86), 'tip'),
  ),
  prefab_shopCardDetail: node(
    'prefab_shopCardDetail',
    { size: SCREEN, pin: fill, components: [script('ShopCardDetail')] },
    mask(),
    windowFrame('window', { size: [620, 580], title: '交通工具', tone: 'orange', close: false }),
    node(
      'top',
      { at: [0, 136] },
      slot('sprite_frame', [150, 150], { at: [-180, 0] }),
      slot('sprite_car', [124, 124], { at: [-180, 0] }),
      leftLabel('label_name', '', { at: [-80, 48], size: [330, 48], style: 'strong', fontSize: 36 }),
      leftLabel('label_require', '', { at: [-80, -2], size: [330, 36] }),
    ),
    // Clear of the arrow that a lesson puts above the button.
    richText('richText_num', '', { at: [-80, 88], anchor: [0, 0.5], size: [330, 40], align: 'left', fontSize: 30 }),
    sprite('sprite_paper', 'ui/panel/inset', { at: [0, -18], size: [530, 116] }),
    label('label_detail', '', { at: [0, -18], size: [490, 90] }),
    button('btn_buy', '购买', { at: [0, -204], tone: 'yellow' }),
    closeButton([292, 272]),
  ),
};

import { AdType } from '../../../../src/names/hosts/AdType';
import {
  button,
  caption,
  countChooser,
  dialog,
  ITEM_CARD,
  itemHeading,
  label,
  leftLabel,
  moneyButton,
  priceLine,
  richText,
  row,
  sprite,
  table,
} from '../../../kit';
import { advertButton } from '../../../kit/dialogs/advert';

const look = { title: '购买', tone: 'orange' } as const;

/** The dialogs that confirm a purchase. */
export const prefabs = {
  'buy/prefab_buyDetail': dialog(
    'prefab_buyDetail',
    { ...look, size: [660, 640], view: 'BuyDetail' },
    itemHeading(
      'item',
      { at: [0, 184] },
      leftLabel('label_amount', '', { at: [-124, -46], size: [340, 30], style: 'hint' }),
    ),
    sprite('sprite_count', 'ui/panel/inset', { at: [0, 10], size: [580, 160] }),
    countChooser('count', { at: [0, 30] }),
    label('label_limit', '', { at: [0, -32], size: [480, 32], fontSize: 24 }),
    priceLine('cost', '总价', { at: [0, -120] }),
    row(
      'buttons',
      { at: [0, -222], size: [520, 84], gap: 28 },
      advertButton('prefab_advert', AdType.Week_power_num),
      button('btn_buy', '购买', { tone: 'yellow', size: [240, 84] }),
    ),
  ),

  'buy/prefab_buyDetail2': dialog(
    'prefab_buyDetail2',
    { ...look, size: [660, 600], view: 'BuyDetailView2' },
    itemHeading('item', { at: [0, 164] }),
    sprite('sprite_tip', 'ui/panel/inset', { at: [0, 14], size: [580, 128] }),
    label('label_tip', '', { at: [0, 14], size: [536, 104], fontSize: 25, lineHeight: 34 }),
    priceLine('cost', '价格', { at: [0, -100] }),
    button('btn_buy', '购买', { at: [0, -202], tone: 'yellow', size: [240, 84] }),
  ),

  'buy/prefab_commonList_buyWindow': dialog(
    'prefab_commonList_buyWindow',
    {
      ...look,
      size: [660, 900],
      view: 'BuyCommonList',
      header: ['wrapped-gift', 'gem-stone', 'money-bag'],
      slogan: '超值好礼',
    },
    richText('rich_tip', '', { at: [0, 178], size: [560, 76], align: 'center', fontSize: 26, lineHeight: 36 }),
    caption('caption', '可获得', { at: [0, 110] }),
    sprite('sprite_items', 'ui/panel/inset', { at: [0, -100], size: [580, 360] }),
    table('ItemList', {
      at: [0, -100],
      size: [564, 344],
      cell: [ITEM_CARD, ITEM_CARD],
      perLine: 4,
      gap: [16, 16],
      margin: { top: 12, bottom: 12 },
    }),
    moneyButton('btn_buy', { at: [0, -354], size: [260, 88] }),
  ),
};

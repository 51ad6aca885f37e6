import {
  button,
  type Child,
  caption,
  closeButton,
  fill,
  label,
  leftLabel,
  listRow,
  mask,
  node,
  pressable,
  richText,
  SCREEN,
  script,
  sprite,
  touchArea,
  windowFrame,
} from '../../kit';
import { tapToGoOn } from '../../kit/dialogs/celebration';

const DRINKS = [
  ['拿铁', 'coffeecup_coffeemilk', '奶香顺滑，传球更从容'],
  ['冰美式', 'cup_coffeeice', '提神醒脑，射门更果断'],
  ['冰牛奶', 'cup_icemilk', '清凉解暑，防守更冷静'],
];

const menuLine = ([name, picture, note]: string[], index: number) =>
  node(
    `line${index + 1}`,
    { at: [0, 110 - index * 146] },
    listRow(
      'btnGrid',
      { size: [560, 134], components: pressable },
      sprite('cup', `scene-coffee:order/sprite_${picture}`, { at: [-204, 4], size: [104, 104] }),
      leftLabel('name', name, { at: [-130, 24], style: 'strong' }),
      leftLabel('note', note, { at: [-130, -24], style: 'hint', fontSize: 24 }),
      sprite('selected', 'ui/select', { size: [568, 142], hidden: true }),
    ),
  );

const partner = (heading: string) => [
  caption('label_title', heading, { at: [0, -36], size: [540, 36] }),
  sprite('ground', 'ui/panel/row', { at: [0, -146], size: [560, 140] }),
  node('head', { at: [-206, -146] }, node('sprite_badge')),
  leftLabel('label_name', '', { at: [-138, -112], size: [220, 38], style: 'strong', fontSize: 28 }),
  leftLabel('label_lv', '', { at: [-138, -150], style: 'hint' }),
  leftLabel('label_server', '', { at: [-138, -180], style: 'hint' }),
  touchArea(
    'btn_add',
    { at: [184, -146], size: [164, 70] },
    sprite('sprite_bg', 'ui/btn/green', { size: [164, 70] }),
    label('label_btn', '', { at: [0, 4], size: [134, 44], style: 'button', fontSize: 28 }),
  ),
];

const line = (name: string, y: number) => richText(name, '', { at: [0, y], align: 'center', fontSize: 28 });

const roundButton = (name: string, text: string, left: number, ...children: Child[]) =>
  touchArea(
    name,
    { size: [104, 116], pin: { top: 24, left } },
    sprite('bg', 'ui/round/brown', { at: [0, 12], size: [88, 92] }),
    ...children,
    label('txt', text, { at: [0, -42], style: 'light', fontSize: 23 }),
  );

export const prefabs = {
  prefab_coffee_btns: node(
    'prefab_coffee_btns',
    { size: SCREEN, pin: fill },
    roundButton('btn_rank', '排行榜', 14, sprite('sprite_icon', 'ui/icon/trophy', { at: [0, 16], size: [56, 56] })),
    {
      ...roundButton(
        'btn_stoporder',
        '中止订单',
        130,
        sprite('sprite_icon', 'ui/icon/stop-sign', { at: [0, 16], size: [56, 56] }),
        label('label_time', '', { at: [0, 16], style: 'button' }),
      ),
      active: false as const,
    },
  ),
  'ui/prefab_menu': node(
    'prefab_menu',
    { size: SCREEN, pin: fill, components: [script('CoffeeMenu')] },
    mask(),
    windowFrame(
      'window',
      {
        size: [640, 820],
        title: '今日菜单',
        tone: 'brown',
        header: ['hot-beverage', 'croissant'],
        slogan: '来一杯吧',
        note: '每天三杯，恢复体力',
        close: false,
      },
      DRINKS.map(menuLine),
      button('btnPick', '点单', { at: [0, -326] }),
    ),
    closeButton([302, 392]),
  ),
  'ui/prefab_finishcoffee': node(
    'prefab_finishcoffee',
    { size: SCREEN, pin: fill },
    mask(),
    windowFrame(
      'window',
      {
        size: [640, 720],
        title: '订单完成',
        tone: 'brown',
        header: ['hot-beverage', 'sparkles'],
        slogan: '就是这个味',
        close: false,
      },
      node(
        'order',
        { at: [0, -60], hidden: true },
        line('rich_energy', 136),
        line('rich_buff', 64),
        partner('为你制作'),
      ),
      node(
        'maker',
        { at: [0, -60], hidden: true },
        label('label_title2', '获得报酬', { at: [-80, 136], fontSize: 28 }),
        richText('rich_reward', '', { at: [56, 136], align: 'center', fontSize: 28 }),
        line('rich_record', 64),
        partner('你的顾客'),
      ),
      tapToGoOn(-410),
    ),
  ),
};

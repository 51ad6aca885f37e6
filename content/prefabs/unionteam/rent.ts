import {
  area,
  board,
  button,
  fill,
  label,
  leftLabel,
  node,
  panel,
  pictureButton,
  ROLE_CARD,
  richText,
  roleCard,
  row,
  SCREEN,
  scrollArea,
  sprite,
  table,
  use,
  withChildren,
} from '../../kit';
import { clubDialog, tag } from '../../kit/society/club';

const LINE: [number, number] = [690, 324];
const CARD_SCALE = 0.55;

const place = (k: number) =>
  node(
    `place${k}`,
    { size: [130, 270], hidden: true },
    pictureButton(
      'btnAdd',
      'ui/socket',
      { at: [0, 40], size: [126, 187] },
      sprite('plus', 'ui/round/green/plus', { size: [56, 58] }),
    ),
    node(
      'listing',
      {},
      roleCard('card', { at: [0, 40], scale: CARD_SCALE }),
      tag('replace', '可替换', 'orange', { at: [0, 50] }),
      label('owner', '', { at: [0, -68], size: [128, 26], style: 'hint', fontSize: 20 }),
      button('btn', '', { at: [0, -108], size: [120, 52] }),
      sprite('cancel', 'ui/round/red/close', { at: [50, -126], size: [40, 42] }),
    ),
  );

const COUNTERS = ['今日租借的球员', '正在上阵的租借球员', '今日被租走的球员'];

const details = area(
  'detail',
  '#0b1a12',
  { size: SCREEN, pin: fill, alpha: 150, hidden: true, components: [use('Button', { press: 'none' })] },
  sprite(
    'note',
    'ui/panel/night',
    { size: [600, 340] },
    COUNTERS.map((text, i) => [
      leftLabel(`title${i + 1}`, text, { at: [-250, 110 - 56 * i], style: 'light' }),
      richText(`times${i + 1}`, '', { at: [220, 110 - 56 * i], color: '#ffffff' }),
    ]),
    label('rule', '每天可以租借一名球员，在布阵中换他上场。\n第二天他会回到自己的球队。', {
      at: [0, -96],
      size: [530, 80],
      style: 'light',
      fontSize: 23,
      lineHeight: 36,
    }),
  ),
);

const rentCard = roleCard('prefab_roleCard_rent', { scale: 0.94 });
const marks = [
  label('foot', '', { at: [-70, -54], style: 'light', fontSize: 24 }),
  sprite('mask', 'ui/panel/dark', { size: ROLE_CARD, hidden: true }),
  tag('same', '已有同名球员', 'red', { size: [180, 48] }),
  tag('weaker', '战力不足', 'red', { size: [180, 48] }),
  tag('listed', '上架中', 'green', { size: [180, 48] }),
];

export const prefabs = {
  'view/prefab_rent': panel(
    'prefab_rent',
    { view: 'UnionRentView', title: '球员租借', tone: 'orange' },
    board(
      'board',
      {},
      scrollArea('scroll', {
        size: [690, 1030],
        pin: { top: 24, bottom: 140 },
        contentComponents: [use('Layout', { flow: 'column', spacingY: 8, resize: true })],
      }),
      sprite('foot', 'ui/panel/night', { size: [690, 108], pin: { bottom: 24 } }),
      leftLabel('count', '', { at: [-322, 0], size: [300, 34], style: 'light', pin: { bottom: 84 } }),
      richText('reward', '', {
        at: [-322, 0],
        anchor: [0, 0.5],
        size: [280, 36],
        align: 'left',
        color: '#ffffff',
        fontSize: 23,
        pin: { bottom: 40 },
      }),
      richText('limit', '', {
        at: [-40, 0],
        anchor: [0, 0.5],
        size: [230, 36],
        align: 'left',
        color: '#ffffff',
        fontSize: 23,
        pin: { bottom: 40 },
      }),
      button('btnDetail', '详情', { at: [260, 0], size: [130, 64], tone: 'blue', pin: { bottom: 46 } }),
    ),
    details,
  ),
  'node/prefab_rentLine': node(
    'prefab_rentLine',
    { at: [LINE[0] / 2, 0], size: LINE },
    sprite('ground', 'ui/panel/inset', { at: [0, -10], size: [690, 304] }),
    tag('title', '', 'orange', { at: [-280, 143], size: [120, 38] }),
    row('places', { at: [-336, -14], anchor: [0, 0.5], size: [674, 270], gap: 6 }, [1, 2, 3, 4, 5].map(place)),
  ),
  'view/prefab_rent_select': clubDialog(
    'prefab_rent_select',
    { size: [740, 980], title: '选择球员', tone: 'orange', view: 'UnionRentSelect' },
    table('table', {
      at: [0, -14],
      size: [700, 880],
      cell: ROLE_CARD,
      perLine: 3,
      gap: [0, 0],
      empty: ['这个位置没有橙色品质以上的球员', 'magnifying-glass-tilted-left'],
    }),
  ),
  'node/prefab_roleCard_rent': withChildren(rentCard, ...marks),
};

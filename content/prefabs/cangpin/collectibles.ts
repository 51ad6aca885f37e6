import { ATTR_KEYS } from '../../../src/names/squad/attrs';
import { attrNames } from '../../catalogue/squad/attributes';
import { BALL, TREASURES } from '../../catalogue/squad/collectibles';
import { dialog, label, leftLabel, node, richText, slot, sprite, tabRow, use } from '../../kit';
import { sparkles, turningGlow } from '../../kit/dialogs/celebration';
import { attrIcon } from '../../kit/squad/coach';
import { resultNote, resultScreen, resultTitle } from '../../kit/squad/growth';

const pictureOf = (pic: string) => `cangpin:texture/collect/${pic}`;

const effectLine = (name: string, heading: string, y: number) => [
  leftLabel(`${name}Title`, heading, { at: [-280, y], style: 'gold', fontSize: 25 }),
  richText(name, '', { at: [-160, y], anchor: [0, 0.5], size: [410, 34], align: 'left', fontSize: 24 }),
];

const story = (y: number) => label('label_intro', '', { at: [0, y], size: [600, 40], fontSize: 24 });

const cabinet = (name: string, view: string) =>
  dialog(
    name,
    { size: [690, 960], title: '藏品', tone: 'red', view },
    tabRow(
      'tags',
      [
        ['tag1', ''],
        ['tag2', ''],
      ],
      { at: [0, -514], tab: [230, 72], hidden: true },
    ),
  );

export const prefabs = {
  prefab_cangPinDetail: cabinet('prefab_cangPinDetail', 'CangPin'),
  prefab_cangPinFHLX: cabinet('prefab_cangPinFHLX', 'CangPinFHLX'),

  prefab_fhlx: node(
    'prefab_fhlx',
    {},
    turningGlow([0, 250], 400),
    sprite('picture', pictureOf(BALL.pic), { at: [0, 250] }),
    sparkles([0, 250], 200),
    story(50),
    sprite(
      'passive',
      'ui/panel/night',
      { at: [0, -216], size: [624, 450] },
      effectLine('rich_base', '基础效果', 174),
      effectLine('rich_passive', '被动效果', 122),
      node(
        'attrs',
        { at: [0, -62], size: [575, 275] },
        ATTR_KEYS.map((key, k) =>
          sprite(
            `attr_${key}`,
            'ui/panel/dark',
            { at: [k % 2 ? 144 : -144, 102 - 68 * Math.floor(k / 2)], size: [276, 58] },
            attrIcon(key, [-102, 0], 44),
            leftLabel('txt', attrNames[key], { at: [-68, 0], style: 'light' }),
            label('num', '', { at: [80, 0], style: 'gold' }),
          ),
        ),
      ),
    ),
  ),

  prefab_jbcx: node(
    'prefab_jbcx',
    {},
    sprite('header', 'ui/header/yellow/624x220/trophy/crown/sparkles', { at: [0, 310] }),
    leftLabel('label_slogan', '球队的四件珍宝', { at: [-286, 326], style: 'gold', fontSize: 36 }),
    leftLabel('label_note', '在图鉴中用收藏积分解锁', { at: [-286, 278], style: 'light', fontSize: 23 }),
    node(
      'pieces',
      { at: [0, 66] },
      TREASURES.pieces.map(({ pic }, k) =>
        sprite(
          `piece${k + 1}`,
          'ui/panel/card',
          { at: [158 * k - 237, 0], size: [150, 210], components: [use('Button', { press: 'none' })] },
          sprite('picture', pictureOf(pic), { at: [0, 24], size: [128, 128] }),
          label('label_name', '', { at: [0, -66], size: [134, 32], style: 'strong', fontSize: 25 }),
          sprite(
            'mask',
            'ui/panel/dark',
            { at: [0, 24], size: [134, 138] },
            label('txt', '未拥有', { style: 'light' }),
          ),
        ),
      ),
      sprite('selected', 'ui/select', { size: [158, 218] }),
    ),
    story(-96),
    sprite(
      'effects',
      'ui/panel/night',
      { at: [0, -292], size: [624, 290] },
      effectLine('rich_base', '基础效果', 84),
      effectLine('rich_passive', '被动效果', 4),
      effectLine('rich_suit', '套装效果', -76),
      sprite('lock', 'ui/mark/lock', { at: [272, -76], size: [40, 40] }),
    ),
  ),

  prefab_dropCollect: resultScreen(
    'prefab_dropCollect',
    { view: 'DropCollect', titles: [resultTitle('ribbon', '获得藏品')], hero: slot('picture', [300, 300]) },
    node(
      'mid',
      {},
      label('label_name', '', { at: [0, 50], style: 'gold', fontSize: 48 }),
      resultNote('base', '基础效果', 'rich_txt', { at: [0, -100] }),
      resultNote('passive', '被动效果', 'rich_txt', { at: [0, -290] }),
    ),
  ),
};

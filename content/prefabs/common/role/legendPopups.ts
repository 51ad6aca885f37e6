/*
 * Describes the popups around a legend jersey: the rules, the paid pass over the tasks, the choice
 * of a form, and the result screen for crowning and for a refining breakthrough. The last two keep
 * two faces in one prefab, of which at most one is visible at the start. Small builders draw the
 * parts that repeat across the faces and lines.
 */
import { button, dialog, label, leftLabel, moneyButton, node, richText, rulesWindow, slot, sprite } from '../../../kit';
import { turningGlow } from '../../../kit/dialogs/celebration';
import { changeLine } from '../../../kit/squad/equip';
import { resultScreen, resultTitle } from '../../../kit/squad/growth';
import { wordTag } from '../../../kit/squad/jersey';

const FOLDER = 'role/clothchuanqi';

/**
 * Returns two siblings without a node around them, so both are placed in the receiver's own
 * coordinates and the lock has to add `x` and `y` itself. Its offset follows the picture's side
 * while its size stays 52: a face at (0, 66) with side 150 puts the lock at (51, 111).
 */
const branchFace = (x: number, y: number, side: number) => [
  slot('sprite_cloth', [side, side], { at: [x, y] }),
  sprite('lock', 'ui/mark/lock', { at: [x + side * 0.34, y + side * 0.3], size: [52, 52] }),
];

/**
 * One attribute gained by crowning. Two boxes at -152 and 152 leave a gap of 14, and four lines of
 * them make room for eight attributes. The names `left` and `right` repeat in every line, so a box
 * can be told apart just by its `line` parent.
 */
const crownedAttr = (name: string, x: number) =>
  sprite(
    name,
    'ui/panel/inset',
    { at: [x, 0], size: [290, 68] },
    slot('icon', [46, 46], { at: [-106, 0] }),
    leftLabel('txtName', '', { at: [-70, 0], fontSize: 28 }),
    label('txtNum', '', { at: [80, 0], style: 'good', fontSize: 30 }),
  );

/**
 * The rules are plain text and enforce nothing; their counts of eight attributes, three stages and
 * two bonuses have to be kept in step with the legend panels by hand. On the form cards
 * `label_txt` and `btn_off` share a place, as a form is either in use or can be chosen. The result
 * screen's `jiamian` and `break` start hidden, and each has its own `content` with a `line1`, so a
 * lookup has to begin at the right face.
 */
export const prefabs = {
  [`${FOLDER}/prefab_clothchuanqi_detail_tip`]: rulesWindow(
    'prefab_clothchuanqi_detail_tip',
    { title: '传奇球衣', tone: 'purple' },
    '精炼消耗金丝线，随机提升球衣的属性。金丝线可在球衣工坊和图鉴奖励中获得。',
    '八项属性全部达到上限时完成一阶精炼，并解锁一种传奇形态。已解锁的形态可以随时切换。',
    '三阶精炼全部完成后开启赋能。每次赋能随机获得两项百分比加成，保存后才会生效。',
    '重置赋能时，返还已保存部分的赋能石。',
  ),

  [`${FOLDER}/prefab_clothskipTask`]: dialog(
    'prefab_clothskipTask',
    { size: [620, 700], title: '传奇直通卡', tone: 'orange', view: 'ClothChuanQiSkipTask' },
    turningGlow([0, 160], 320),
    slot('sprite_cloth', [200, 200], { at: [0, 160] }),
    [1, 2].map(k =>
      sprite(
        `text${k}`,
        'ui/panel/night',
        { at: [0, 60 - 84 * k], size: [480, 72] },
        sprite('tick', 'ui/tick', { at: [-186, 3], size: [44, 44] }),
        richText('rich_txt', '', { at: [-144, 3], anchor: [0, 0.5], align: 'left', fontSize: 29, color: '#fff3b0' }),
      ),
    ),
    moneyButton('btn_buy', { at: [0, -250], size: [260, 88] }),
  ),

  [`${FOLDER}/prefab_chuanqitanchuang`]: dialog(
    'prefab_chuanqitanchuang',
    { size: [680, 440], title: '传奇形态', tone: 'purple', view: 'ClothChuanQiTanChuang' },
    node(
      'fengzhi',
      {},
      [1, 2, 3].map(k =>
        sprite(
          `qiuyi${k}`,
          'ui/panel/card',
          { at: [(k - 2) * 208, -16], size: [200, 320] },
          branchFace(0, 66, 150),
          label('label_name', '', { at: [0, -36], size: [180, 36], style: 'strong', fontSize: 27 }),
          label('label_txt', '使用中', { at: [0, -100], style: 'good', fontSize: 28 }),
          button('btn_off', '', { at: [0, -100], size: [150, 64], tone: 'blue' }),
        ),
      ),
    ),
    node(
      'xiangqin',
      { hidden: true },
      sprite('glow', 'ui/glow', { at: [-196, -10], size: [280, 280] }),
      branchFace(-196, -10, 210),
      leftLabel('label_name', '', { at: [-60, 100], size: [240, 46], style: 'strong', fontSize: 35 }),
      node(
        'info',
        {},
        wordTag('use', '使用中', 'green', [240, 100]),
        richText('rich_intro', '', {
          at: [-60, 56],
          anchor: [0, 1],
          size: [350, 160],
          align: 'left',
          lineHeight: 38,
          color: '#363636',
        }),
      ),
    ),
  ),

  [`${FOLDER}/prefab_clothupbreak`]: resultScreen(
    'prefab_clothupbreak',
    {
      view: 'ClothChuanQiBreak',
      titles: [resultTitle('jiamian', '传奇加冕'), resultTitle('break', '精炼突破', 'purple')],
      hero: slot('sprite_cloth', [280, 280]),
    },
    node(
      'jiamian',
      { hidden: true },
      label('txt', '球衣获得了最初的传奇之力', { at: [0, 60], style: 'gold', fontSize: 34 }),
      node(
        'content',
        {},
        [1, 2, 3, 4].map(k =>
          node(`line${k}`, { at: [0, 50 - 84 * k] }, crownedAttr('left', -152), crownedAttr('right', 152)),
        ),
      ),
    ),
    node(
      'break',
      { hidden: true },
      label('label_title', '', { at: [0, 60], style: 'gold', fontSize: 36 }),
      node(
        'content',
        {},
        changeLine('line1', '精炼阶数', { at: [0, -34] }),
        changeLine('line2', '属性上限', { at: [0, -116] }),
      ),
      sprite(
        'fenzhi',
        'ui/panel/night',
        { at: [0, -260], size: [590, 150] },
        richText('rich_txt', '', { size: [530, 110], align: 'center', lineHeight: 38, color: '#ffffff' }),
      ),
    ),
  ),
};

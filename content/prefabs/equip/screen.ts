/*
 * Builds the equipment shop screen: a blue panel with an empty `content` overlay, tabs along the
 * bottom edge and an odds window that starts hidden. The rows of that window come from mapping the
 * quality names through a small row builder, so the list of names decides how many rows there are
 * and in what order.
 */
import { column, edge, label, leftLabel, mask, overlay, panel, sprite, tabRow, titleBar, windowFrame } from '../../kit';
import { pinnedBack } from '../../kit/competitions/stage';
import { qualityTones } from '../../paint/palette';

/**
 * The position here plus 2 picks the node name, tone and background of the row, so reordering the
 * names changes which quality gets which picture.
 */
const QUALITIES = ['蓝色', '紫色', '橙色', '红色', '粉色'];

/**
 * For 橙色 at index 2 this gives node `prp4`, tone `qualityTones[4]` and background
 * `sprite_item_bg4`, with the text 橙色装备. `txtPrp` starts empty.
 */
const oddsRow = (name: string, index: number) =>
  sprite(
    `prp${index + 2}`,
    `ui/row/${qualityTones[index + 2]}`,
    { size: [480, 72] },
    sprite('frame', `texture/bg/sprite_item_bg${index + 2}`, { at: [-196, 2], scale: 0.42 }),
    leftLabel('txtName', `${name}装备`, { at: [-156, 2], style: 'strong', fontSize: 28 }),
    label('txtPrp', '', { at: [160, 2], size: [120, 40], style: 'strong' }),
  );

/**
 * `btnBack` is set after the spread of `pinnedBack()`, so it replaces any name the spread brings.
 */
export const prefabs = {
  'equipShop/equipShopMain': panel(
    'equipShopMain',
    { view: 'EquipShopMain', tone: 'blue' },
    overlay('content', {}),
    titleBar('', { back: false, tone: 'blue' }),
    leftLabel('label_title', '装备', { at: [-264, 622], size: [200, 60], style: 'title', pin: { top: 15 } }),
    { ...pinnedBack(), name: 'btnBack' },
    edge(
      'bottom',
      'bottom',
      { size: [750, 112] },
      sprite('bg', 'ui/panel/bottom', { size: [750, 112] }),
      tabRow(
        'tabs',
        [
          ['btnDrop', '抽取', 'wrapped-gift'],
          ['btnBreak', '突破', 'hammer'],
          ['btnStar', '升星', 'glowing-star'],
          ['btnDecompose', '分解', 'recycling-symbol'],
          ['btnNum', '换号', 'running-shirt'],
        ],
        { at: [0, -4], tab: [142, 80], gap: 4 },
      ),
    ),
    overlay(
      'odds',
      { hidden: true },
      mask(),
      windowFrame(
        'window',
        { size: [580, 540], title: '', tone: 'purple', close: false },
        column('rows', { at: [0, 22], size: [480, 340], gap: 10 }, QUALITIES.map(oddsRow)),
        label('label_note', '保底触发时，必得对应品质或更好的装备', { at: [0, -208], style: 'hint' }),
      ),
    ),
  ),
};

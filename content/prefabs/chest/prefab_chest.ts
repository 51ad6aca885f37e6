import { AdType } from '../../../src/names/hosts/AdType';
import {
  advertButton,
  blocker,
  button,
  fill,
  label,
  NAV_BAR,
  node,
  redDot,
  richText,
  SCREEN,
  script,
  skeleton,
  slot,
  sprite,
  titleBar,
  touchArea,
  use,
} from '../../kit';

/** Each colour with its skin, the places of its pile, and the size of its boxes. */
const COLOURS = [
  ['green', 'lv', 100, 0.42],
  ['blue', 'lan', 30, 0.7],
  ['purple', 'zi', 20, 0.85],
  ['yellow', 'huang', 10, 1.15],
  ['red', 'hong', 3, 1.7],
] as const;

const PILE_AT: [number, number] = [60, -130];
const BOX = { width: 92, height: 76 };

/** Columns from the middle and levels from the ground, in an order in which any number of boxes makes a heap. */
function heap(count: number): [column: number, level: number][] {
  const places: [number, number][] = [];
  for (let size = 1; places.length < count; size++)
    for (let level = 0; level < size; level++) {
      const side = size % 2 ? -1 : 1;
      const edge = side < 0 ? -(size - 1) / 2 : size / 2;
      places.push([edge - (side * level) / 2, level]);
    }
  return places.slice(0, count);
}

const piles = COLOURS.flatMap(([colour, skin, count, scale]) => {
  const places = heap(count).map(([column, level]): [number, number] => [
    (column - 0.25) * BOX.width * scale,
    level * BOX.height * scale,
  ]);
  return [
    node(
      `${colour}Shadow`,
      { at: PILE_AT, hidden: true },
      places.map(
        (at, i) => at[1] === 0 && sprite(`shadow${i + 1}`, 'chest:textures/sprite_shadow', { at, scale, hidden: true }),
      ),
    ),
    node(
      colour,
      { at: PILE_AT, hidden: true },
      places.map((at, i) => skeleton(`box${i + 1}`, 'chest:spine/express/box', { at, scale, skin, hidden: true })),
    ),
  ];
});

const tag = ([colour]: (typeof COLOURS)[number], i: number) =>
  touchArea(
    `${colour}Btn`,
    { at: [(i - 2) * 142, 0], size: [132, 150] },
    sprite('sprite_bg', 'ui/panel/card', { size: [132, 150] }),
    sprite('selected', 'ui/select', { size: [140, 158], hidden: true }),
    sprite('icon', `chest:textures/sprite_icon_expressbox0${i + 1}`, { at: [0, 24], size: [112, 112] }),
    label('txt_num', '', { at: [0, -44], size: [116, 36], style: 'strong', fontSize: 28 }),
    redDot([54, 62]),
  );

const bonus = touchArea(
  'progressReward',
  { at: [282, 462], size: [150, 160] },
  sprite('sprite_bg', 'ui/panel/card', { size: [150, 160] }),
  skeleton('box', 'chest:spine/express/box', { at: [0, -6], scale: 0.9 }),
  label('txt', '额外赠送', { at: [0, -24], style: 'hint', fontSize: 21 }),
  label('txt_num', '', { at: [0, -52], size: [130, 32], style: 'strong', fontSize: 26 }),
  redDot([64, 68], 'tip'),
);

export const prefabs = {
  prefab_chest: node(
    'prefab_chest',
    { size: SCREEN, pin: fill, components: [script('Chest')] },
    sprite(
      'bg',
      'chest:textures/sprite_depot',
      { size: [750, 1670], components: [use('InputBlocker')] },
      piles,
      sprite(
        'intro',
        'ui/panel/dark',
        { at: [0, -186], size: [560, 50] },
        richText('txt', '', { align: 'center', color: '#ffffff' }),
      ),
      skeleton(
        'openAnimNode',
        'playerspine:spine/football_body/player',
        { at: [-270, -270], scale: 1.3, hidden: true },
        sprite('ball', 'ui/icon/soccer-ball', { at: [44, 14], size: [34, 34] }),
      ),
      button('btn_open', '', { at: [0, -278], size: [280, 96], tone: 'yellow', hidden: true }),
      bonus,
    ),
    advertButton('advert', AdType.Chest_num, { at: [-256, 506], size: [210, 72] }),
    node('botBg', { at: [0, -446], size: [750, 150], pin: { bottom: NAV_BAR + 16 } }, COLOURS.map(tag)),
    titleBar('快递站', { back: false, tone: 'orange' }),
    blocker(),
  ),
  prefab_fly: slot('prefab_fly', [112, 112]),
};

import {
  area,
  button,
  dialog,
  label,
  listRow,
  node,
  pressable,
  redDot,
  rewardRow,
  richText,
  slot,
  sprite,
  tabRow,
  use,
} from '../../kit';
import { closingUp } from '../../kit/activities/activity';
import { claimedCover } from '../../kit/rows';

const CELL: [number, number] = [314, 250];
const price = { components: [use('PayCostCompt')] };

const pack = (index: number) =>
  listRow(
    `pack${index + 1}`,
    { at: [index % 2 ? 163 : -163, index < 2 ? 130 : -130], size: CELL, tone: 'pink', components: pressable },
    rewardRow('rewards', 2, { at: [0, 38], side: 112 }),
    sprite(
      'price',
      'ui/btn/orange',
      { at: [0, -72], size: [200, 72] },
      label('txtPrice', '', { at: [0, 4], size: [160, 46], style: 'button', ...price }),
    ),
    sprite(
      'count',
      'ui/mark/discount',
      { at: [-128, 100], size: [68, 68], hidden: true },
      label('num', '', { at: [-9, 3], size: [34, 34], style: 'light' }),
    ),
    redDot([96, -44]),
    claimedCover(CELL),
  );

const tags = tabRow(
  'tags',
  [
    ['tag1', '每日礼包', 'wrapped-gift'],
    ['tag2', '装备补给', 'running-shoe'],
  ],
  { at: [0, 270], tab: [230, 66], components: [closingUp] },
);

export default dialog(
  'prefab_dailygift',
  { view: 'DailtGift', size: [700, 1060], tone: 'pink' },
  slot('sprite_banner', [652, 186], { at: [0, 413] }),
  { ...tags, children: tags.children!.map(tag => ({ ...tag, active: false as const })) },
  node('content', { at: [0, -30] }, [0, 1, 2, 3].map(pack)),
  sprite(
    'dialog',
    'ui/row/yellow',
    { at: [0, -336], size: [640, 76], hidden: true },
    richText('txt', '', { align: 'center', fontSize: 27 }),
  ),
  label('txt', '', { at: [0, -336], style: 'strong', hidden: true }),
  label(
    'txtPrice0',
    '',
    { at: [-230, -436], style: 'hint', fontSize: 32, hidden: true, ...price },
    area('strike', '#c93a32', { size: [76, 3], angle: 8 }),
  ),
  label('txtPrice1', '', { at: [230, -436], style: 'gold', fontSize: 44, hidden: true, ...price }),
  button('btnGet', '', { at: [0, -436], size: [280, 88], tone: 'yellow', hidden: true }, redDot([130, 34])),
);

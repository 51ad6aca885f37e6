import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { itemCard } from '../card';
import { scrollArea } from '../list';
import { type NodeOptions, node, use } from '../node';
import { sprite } from '../sprite';
import { label, leftLabel, richText } from '../text';

const WIDTH = 580;

/** A piece's card with its name, slot, luck, positions and score; `showEquipHead` fills it. */
export const equipHead = (name: string, options: NodeOptions): NodeData =>
  node(
    name,
    { size: [WIDTH, 150], ...options },
    sprite('glow', 'ui/glow', { at: [-218, 0], size: [200, 200], opacity: 200 }),
    itemCard('card', { at: [-218, 0], scale: 1.1 }),
    leftLabel('label_name', '', { at: [-132, 44], size: [260, 46], style: 'strong', fontSize: 35 }),
    leftLabel('label_type', '', { at: [-132, -2], size: [120, 32], fontSize: 24 }),
    leftLabel('label_lucky', '', { at: [-6, -2], size: [150, 32], fontSize: 24 }),
    leftLabel('label_position', '', { at: [-132, -42], size: [420, 32], fontSize: 24 }),
    sprite(
      'score',
      'ui/tag/orange',
      { at: [220, 32], size: [136, 76] },
      label('txt', '评分', { at: [0, 19], style: 'light', fontSize: 20 }),
      label('label_score', '', { at: [0, -11], size: [112, 36], style: 'gold' }),
    ),
  );

/** The effects of a suit on a dark sheet, which scroll when they are long; `showSuitBlock` fills it. */
export function suitBlock(name: string, options: NodeOptions & { size: [number, number] }): NodeData {
  const size: [number, number] = [options.size[0] - 48, options.size[1] - 36];
  const line = (part: string, fontSize: number, color: string) =>
    richText(part, '', {
      anchor: [0, 1],
      size: [size[0], 32],
      align: 'left',
      fontSize,
      lineHeight: fontSize + 8,
      color,
    });
  return sprite(
    name,
    'ui/panel/deep',
    options,
    scrollArea(
      'lines',
      { size, contentComponents: [use('Layout', { flow: 'column', spacingY: 5, resize: true })] },
      line('title', 28, '#ffe26b'),
      [1, 2].map(k => [
        line(`name${k}`, 25, '#ffffff'),
        line(`effect${k}`, 23, '#ffffff'),
        line(`stars${k}`, 21, '#bfe3c8'),
      ]),
    ),
  );
}

/** `txtName`, `txtOldNum`, an arrow and `txtNewNum` on a sheet, with the place of an `icon`. */
export const changeLine = (name: string, text: string, options: NodeOptions = {}): NodeData => {
  const [width] = options.size ?? [WIDTH];
  const at = (share: number): [number, number] => [Math.round(width * share), 0];
  return sprite(
    name,
    'ui/panel/inset',
    { size: [WIDTH, 68], ...options },
    sprite('icon', null, { at: at(-0.42), size: [46, 46] }),
    label('txtName', text, { at: at(-0.26), size: [width * 0.26, 36], fontSize: 27 }),
    label('txtOldNum', '', { at: at(0), size: [width * 0.2, 36], style: 'strong', fontSize: 28 }),
    sprite('arrow', 'texture/res/sprite_right_arrow', { at: at(0.165), size: [36, 36] }),
    label('txtNewNum', '', { at: at(0.33), size: [width * 0.2, 36], style: 'good', fontSize: 30 }),
  );
};

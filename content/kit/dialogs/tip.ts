import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { button } from '../button';
import { type Child, fill, node } from '../node';
import { richText } from '../text';
import { type DialogOptions, mask, SCREEN, viewComponents, windowFrame } from '../window';

/** Where the code puts the two buttons of the tip windows. */
const BUTTON_Y = -139.5;

interface TipOptions extends DialogOptions {
  /** Middle and height of the place for the text. */
  text?: { y: number; height: number };
}

/** A question with two buttons: `window/label_tip`, `btn_left`, `btn_right`, and `sprite_mask` behind it. */
export const tipWindow = (
  name: string,
  { text = { y: 42, height: 200 }, ...options }: TipOptions,
  ...children: Child[]
): NodeData =>
  node(
    name,
    { size: SCREEN, pin: fill, components: viewComponents(options) },
    mask('sprite_mask'),
    windowFrame(
      'window',
      options,
      richText('label_tip', '', {
        at: [0, text.y],
        size: [options.size[0] - 110, text.height],
        align: 'center',
        fontSize: 29,
        lineHeight: 42,
      }),
      ...children,
      button('btn_left', '确定', { at: [-161, BUTTON_Y], textName: 'label_tip' }),
      button('btn_right', '取消', { at: [148, BUTTON_Y], textName: 'label_tip', tone: 'red' }),
    ),
  );

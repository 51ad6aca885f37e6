import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { type Child, type NodeOptions, node } from '../node';
import { sprite } from '../sprite';
import { leftLabel } from '../text';
import { type PanelOptions, panel } from '../window';

/** A dialog of the summer event that takes the whole screen; "top/btn_close" closes it. */
export const summerScreen = (name: string, options: PanelOptions, ...children: Child[]): NodeData =>
  panel(name, { ...options, back: 'btn_close' }, ...children);

/** The summer's currency with the amount `label_num`. */
export const tokenAmount = (name: string, options: NodeOptions): NodeData =>
  node(
    name,
    options,
    sprite('plate', 'ui/panel/dark', { size: [170, 46] }),
    sprite('sprite_res', 'texture/res/sprite_icon_cur', { at: [-60, 1], size: [54, 54] }),
    leftLabel('label_num', '', { at: [-26, 0], size: [104, 36], style: 'gold', fontSize: 28 }),
  );

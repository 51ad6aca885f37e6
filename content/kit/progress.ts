import type { NodeData } from '../../src/engine/prefab/PrefabData';
import type { ToneName } from '../paint/palette';
import type { NodeOptions } from './node';
import { sprite } from './sprite';
import { label } from './text';

interface ProgressOptions extends NodeOptions {
  size?: [width: number, height: number];
  tone?: ToneName;
  /** Names of the filling and of its text, where code looks them up. */
  barName?: string;
  textName?: string | false;
  value?: number;
}

/** A progress bar that fills from the left: code sets the filling's `fillRange`. */
export function progressBar(name: string, options: ProgressOptions = {}): NodeData {
  const {
    size = [300, 32],
    tone = 'green',
    barName = 'sprite_progress',
    textName = 'label_progress',
    value = 0,
    ...place
  } = options;
  const inner: [number, number] = [size[0] - 10, size[1] - 10];
  return sprite(
    name,
    'ui/bar/back',
    { ...place, size },
    // Drawn at its real size: a filled picture can't keep its borders.
    sprite(barName, `ui/bar/${tone}/${inner.join('x')}`, {
      at: [-inner[0] / 2, 0],
      anchor: [0, 0.5],
      size: inner,
      mode: 'filled',
      fill: 'horizontal',
      fillRange: value,
    }),
    textName !== false &&
      label(textName, '', { size: [size[0] - 30, size[1]], style: 'light', fontSize: Math.min(24, size[1] - 8) }),
  );
}

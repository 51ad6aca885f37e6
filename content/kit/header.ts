import type { NodeData } from '../../src/engine/prefab/PrefabData';
import type { ToneName } from '../paint/palette';
import type { Child, NodeOptions } from './node';
import { sprite } from './sprite';
import { type LabelOptions, leftLabel } from './text';

/** What makes a window or a panel differ from its sisters. */
export interface Look {
  /** Green when absent. */
  tone?: ToneName;
  /** One to three icons, the largest first: a picture of them stands at the top. 'none' leaves its room to buttons. */
  header?: string[];
  /** Words on that picture: a large line, `label_slogan`, and a small one, `label_note`. Give '' for one that code writes. */
  slogan?: string;
  note?: string;
}

/** A picture of things in a burst of light, with words on its left half. */
export function headerPicture(
  name: string,
  { tone = 'green', header = ['soccer-ball'], slogan, note, ...place }: Look & NodeOptions & { size: [number, number] },
  ...children: Child[]
): NodeData {
  const [width, height] = place.size;
  const words = (y: number, room: number): LabelOptions => ({ at: [28 - width / 2, y], size: [width * 0.52, room] });
  return sprite(
    name,
    `ui/header/${tone}/${width}x${height}/${header.join('/')}`,
    place,
    slogan !== undefined &&
      leftLabel('label_slogan', slogan, { ...words(note === undefined ? -2 : 14, 54), style: 'gold', fontSize: 40 }),
    note !== undefined && leftLabel('label_note', note, { ...words(-32, 34), style: 'light', fontSize: 23 }),
    ...children,
  );
}

import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import { button } from '../button';
import { itemCell } from '../card';
import { row } from '../list';
import { node } from '../node';
import { sprite } from '../sprite';
import { label, leftLabel } from '../text';
import { TRACK_ROW, trackRow } from './activity';
import { listBetween } from './event';

/** A step of a `PointTrack`; `icon` is the picture of its points. */
export const pointRow = (tone: ToneName, icon: string): NodeData =>
  trackRow(
    'prefab_lineNode',
    tone,
    sprite('sprite_score', icon, { at: [-278, 4], size: [44, 44] }),
    label('label_score', '', { at: [-166, 0], size: [112, 44], style: 'strong' }),
    row(
      'reward',
      { at: [-96, 0], anchor: [0, 0.5], size: [252, 120], scale: 0.86 },
      [1, 2].map(n => itemCell(`item${n}`)),
    ),
    button('btn_use', '领取', { at: [226, 0], size: [150, 68], tone: 'yellow' }),
    sprite('lb_use', 'ui/stamp/got', { at: [226, 0], size: [140, 76], angle: 10, hidden: true }),
  );

/** The score "scoreNode/lb_score", and below it the table of a `PointTrack`; they hang from `top`. */
export const pointList = (tableName: string, top: number, icon: string): NodeData[] => [
  node(
    'scoreNode',
    { at: [0, top - 26] },
    sprite('icon', icon, { at: [-296, 0], size: [44, 44] }),
    leftLabel('lb_score', '', { at: [-266, 0], size: [230, 38], style: 'strong', fontSize: 27 }),
  ),
  listBetween(tableName, [top - 56], TRACK_ROW, { gap: [0, 0] }),
];

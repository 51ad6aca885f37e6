import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { touchArea } from './button';
import { avatarHead } from './card';
import { type Child, type NodeOptions, node } from './node';
import { listRow, ROW_WIDTH, type RowOptions, rewardRow } from './rows';
import { masked, skeleton, slot, sprite } from './sprite';
import { label, leftLabel } from './text';

export const RANK_ROW: [number, number] = [ROW_WIDTH, 108];
const PODIUM: [number, number] = [ROW_WIDTH, 360];

interface RankRowOptions extends RowOptions {
  /** The icon beside the score. */
  icon?: string;
  /** So many slots for the prizes of the place stand where the score would. */
  rewards?: number;
}

/** A place of a ranking, with the manager's head or the club's badge; `fillRankRow` fills it. The player's own has a `tone`. */
export function rankRow(name: string, options: RankRowOptions = {}, ...children: Child[]): NodeData {
  const { icon = 'trophy', rewards = 0, size = RANK_ROW, ...look } = options;
  const left = -size[0] / 2;
  const right = size[0] / 2 - 18;
  return listRow(
    name,
    { ...look, size },
    label('label_sort', '', { at: [left + 54, 0], size: [88, 44], style: 'strong', fontSize: 34 }),
    slot('sprite_rank', [66, 77], { at: [left + 54, 0], hidden: true }),
    touchArea(
      'head',
      { at: [left + 148, 0], size: [86, 86] },
      sprite(
        'avatar',
        'ui/panel/inset',
        { size: [86, 86] },
        masked('view', { size: [80, 80] }, avatarHead('pic', 96, { at: [0, -8] })),
      ),
      node('club', { size: [86, 86] }),
      sprite('vacant', 'ui/icon/white-question-mark', { size: [64, 64], hidden: true }),
    ),
    leftLabel('label_name', '', { at: [left + 204, 18], size: [size[0] - 410, 38], style: 'strong', fontSize: 27 }),
    leftLabel('label_detail', '', { at: [left + 204, -20], size: [size[0] - 410, 30], style: 'hint' }),
    rewards
      ? rewardRow('rewards', rewards, { at: [right, 0], anchor: [1, 0.5], side: 82 })
      : sprite(
          'score',
          'ui/panel/inset',
          { at: [right - 84, 0], size: [168, 48] },
          sprite('icon', `ui/icon/${icon}`, { at: [-72, 2], size: [56, 56] }),
          label('label_score', '', { at: [16, 0], size: [120, 36], style: 'strong', fontSize: 26 }),
        ),
    ...children,
  );
}

const STEPS = [
  { place: 2, x: -204, height: 118 },
  { place: 3, x: 204, height: 100 },
  { place: 1, x: 0, height: 146 },
];

/** The three steps of a podium in their glow, each with what stands on its `top`. */
export const podiumSteps = (
  winner: (step: { place: number; x: number; top: number; height: number }) => NodeData,
): Child => {
  const floor = -PODIUM[1] / 2;
  return [
    sprite('glow', 'ui/glow', { at: [0, 40], size: [340, 340] }),
    STEPS.map(({ place, x, height }) => [
      sprite(`step${place}`, `ui/podium/${place}/${height}`, { at: [x, floor], anchor: [0.5, 0], size: [200, height] }),
      winner({ place, x, top: floor + height, height }),
    ]),
  ];
};

/** The first three of a ranking as figures on steps, `role1` to `role3`; `Podium` fills it. */
export const podium = (name: string, options: NodeOptions = {}): NodeData =>
  node(
    name,
    { size: PODIUM, ...options },
    podiumSteps(({ place, x, top, height }) =>
      touchArea(
        `role${place}`,
        { at: [x, top - 12], anchor: [0.5, 0], size: [170, 210], hidden: true },
        skeleton('player', 'playerspine:spine/user_body_avatar/player', { scale: 1.02 }),
        label('label_name', '', {
          at: [0, 196],
          size: [196, 34],
          style: place === 1 ? 'gold' : 'light',
          fontSize: 25,
        }),
        label('label_score', '', { at: [0, 40 - height], size: [170, 30], style: 'light', fontSize: 23 }),
      ),
    ),
  );

/*
 * Shows the match effects and the skill poses as two walls of small running skeletons. Both lists
 * are derived from the design tables, so a new effect or skill appears here without a change.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { effectPath } from '../../../src/names/match/Effect';
import { effectDesigns } from '../../effects/designs';
import { area, label, node, SCREEN, skeleton } from '../../kit';
import { color } from '../../paint/palette';
import { skills } from '../../puppet/poses/skills';

/**
 * The walls subtract 3, the middle one of seven columns; change both together.
 */
const COLUMNS = 7;
/**
 * Seven cells take 749 of the width. Entry 9 stands in column 2 of row 1, at [-107, 498].
 */
const CELL = { width: 107, height: 92 };

/** Many small things at work on the grass, each over its name. */
const wall = (name: string, shown: [caption: string, figure: NodeData][]): NodeData =>
  node(
    name,
    {},
    area('grass', color.pitch, { size: SCREEN }),
    shown.map(([caption, figure], i) =>
      node(
        `${i}`,
        { at: [((i % COLUMNS) - 3) * CELL.width, 590 - Math.floor(i / COLUMNS) * CELL.height] },
        figure,
        label('name', caption, { at: [0, -16], size: [CELL.width, 14], fontSize: 11, color: color.white }),
      ),
    ),
  );

/**
 * One entry for each animation of each design, captioned with the last part of the effect's name.
 */
const effects = [...effectDesigns].flatMap(([name, design]) =>
  Object.keys(design).map((animation): [string, NodeData] => [
    `${name.split('_').at(-1)} ${animation}`,
    skeleton('effect', `battle:${effectPath(name)}`, { animation, scale: 0.38, at: [10, 12] }),
  ]),
);

/**
 * The skins repeat after four, from `tou/m1001` to `tou/m1004`.
 */
const poses = Object.keys(skills).map((animation, i): [string, NodeData] => [
  animation.replace(/^.*skill_/, ''),
  skeleton('figure', 'playerspine:spine/football_body_a/player', {
    animation,
    skin: `tou/m${1001 + (i % 4)}`,
    scale: 0.55,
  }),
]);

export const prefabs = { matchEffects: wall('matchEffects', effects), matchPoses: wall('matchPoses', poses) };

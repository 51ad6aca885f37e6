import { chapterById, type Land } from '../../catalogue/chapters';
import { hash } from '../hash';
import { icon } from '../icon';
import { color } from '../palette';
import { ellipse, path, rect, svg } from '../svg';
import { PAGE, STAGE_PLACES } from './places';

const LANDS: Record<Land, { ground: string; patch: string; edge: string; things: string[] }> = {
  meadow: {
    ground: '#7fd071',
    patch: '#69bf60',
    edge: '#4fa852',
    things: ['deciduous-tree', 'tulip', 'evergreen-tree', 'sheaf-of-rice'],
  },
  town: {
    ground: '#a5d483',
    patch: '#93c673',
    edge: '#c9bfae',
    things: ['house', 'deciduous-tree', 'convenience-store', 'bus'],
  },
  coast: {
    ground: '#f7e3a8',
    patch: '#eed48c',
    edge: '#5cc3ee',
    things: ['palm-tree', 'spiral-shell', 'crab', 'palm-tree'],
  },
  desert: { ground: '#f0c078', patch: '#e5ad60', edge: '#cf8f48', things: ['cactus', 'rock', 'cactus', 'scorpion'] },
  snow: {
    ground: '#eef7fc',
    patch: '#d6e9f5',
    edge: '#a9d4ee',
    things: ['evergreen-tree', 'snowflake', 'evergreen-tree', 'hut'],
  },
  night: {
    ground: '#33527a',
    patch: '#2b466b',
    edge: '#1d3150',
    things: ['office-building', 'sparkles', 'deciduous-tree', 'taxi'],
  },
};

/** Places of the screen that neither the road nor a button takes. */
const FREE_SPOTS = [
  [70, 250],
  [680, 240],
  [250, 200],
  [60, 620],
  [700, 760],
  [48, 1010],
  [705, 1040],
  [470, 1270],
  [660, 1230],
  [200, 1320],
  [90, 1470],
  [380, 1440],
  [650, 1500],
  [520, 150],
];

/** The land of a chapter, behind the whole screen. */
export async function chapterMap(chapter: number): Promise<string> {
  const { land, sight } = chapterById(chapter);
  const { ground, patch, edge, things } = LANDS[land];
  const patches = Array.from({ length: 34 }, (_, i) => {
    const seed = hash(`${chapter} ${i}`);
    return ellipse(seed % 750, i * 50, 36 + ((seed >>> 10) % 70), 14 + ((seed >>> 18) % 18), { fill: patch });
  });
  const banks = path('M0 0H26Q-10 300 30 560T14 1100 40 1670H0ZM750 0H716Q760 360 722 700T738 1250 712 1670H750Z', {
    fill: edge,
  });
  const stand = async (name: string, x: number, y: number, side: number) =>
    ellipse(x, y + side * 0.44, side * 0.42, side * 0.1, { fill: color.shade, opacity: 0.13 }) +
    (await icon(name, x, y, side, 3));
  const scenery = FREE_SPOTS.map(([x, y], i) => stand(things[(i + chapter) % things.length], x, y, 72 + (i % 3) * 12));
  const all = await Promise.all([...scenery, stand(sight, 345, 470, 170)]);
  return svg(750, 1670, rect(0, 0, 750, 1670, 0, { fill: ground }) + patches.join('') + banks + all.join(''));
}

/** The road from stage to stage, bent so that it has no corners. */
export function road(): string {
  const points = STAGE_PLACES.map(([x, y]) => [PAGE[0] / 2 + x, PAGE[1] / 2 - y + 30]);
  const near = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))];
  const handle = (i: number, way: number) =>
    near(i).map((value, axis) => value + (way * (near(i + 1)[axis] - near(i - 1)[axis])) / 4);
  const line = `M${points[0]}${points
    .slice(1)
    .map((point, i) => `C${handle(i, 1)} ${handle(i + 1, -1)} ${point}`)
    .join('')}`;
  const marks = `<path d="${line}" fill="none" stroke="${color.sand}" stroke-width="6" stroke-dasharray="4 20" stroke-linecap="round"/>`;
  return svg(
    ...PAGE,
    path(line, { line: color.ink, width: 58 }) + path(line, { line: color.cream, width: 50 }) + marks,
  );
}

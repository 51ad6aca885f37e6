import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../src/names/upTo';
import type { ToneName } from '../../paint/palette';
import { area, type Child, node, pictureButton, slot, sprite, tabRow, touchArea } from '..';
import type { Pair } from '../node';
import { overlay } from '../window';
import { actionButton, emblem, HALVES, line, scheduleButton, versus } from './parts';

const HEIGHT = 944;
const PLATE = 184;
/** The middles of the three columns, and the places between them where two ways meet. */
const COLUMNS = [-270, 0, 270];
const JOINT = 135;
const LINE = { color: '#9fb8c9', width: 4 };
const WAY = { color: '#ffc93c', width: 8 };

const ground = (): NodeData => sprite('ground', 'ui/panel/note', { size: [744, HEIGHT + 28] });

const replay = (name: string, at: Pair): NodeData =>
  pictureButton(name, 'ui/round/blue/play', { at, size: [54, 57], hidden: true });

const ownMatch = (): NodeData =>
  actionButton(
    'btn_match',
    '',
    { size: [88, 58], tone: 'yellow', hidden: true, text: { size: [72, 40], fontSize: 26 } },
    sprite('sprite_bg_time', 'ui/panel/dark', { at: [0, -46], size: [88, 30] }),
    line('label_time', '', [0, -46], 82, 20),
  );

/** From a plate to the joint, up or down by `rise`, and on to the next plate. */
function way(name: string, at: Pair, rise: number, { color, width }: typeof LINE, hidden = false): NodeData {
  const length = JOINT - PLATE / 2 + width;
  const middle = (JOINT + PLATE / 2) / 2;
  return node(
    name,
    { at, hidden },
    area('out', color, { at: [middle, 0], size: [length, width] }),
    area('over', color, { at: [JOINT, rise / 2], size: [width, Math.abs(rise) + width] }),
    area('on', color, { at: [2 * JOINT - middle, rise], size: [length, width] }),
  );
}

/** Three columns of plates, of which the first has `count`, with the lines between them. */
function roundsPage(name: string, count: number, prefix: string, height: number, plate: () => Child): NodeData {
  const places = COLUMNS.flatMap((x, column) => {
    const pitch = HEIGHT / (count >> column);
    return upTo(count >> column).map(row => ({
      id: `${column + 1}_${row}`,
      at: [x, HEIGHT / 2 - (row - 0.5) * pitch] as Pair,
      rise: column < 2 ? ((row % 2 ? -1 : 1) * pitch) / 2 : 0,
      match: column < 2 && row % 2 ? `${column + 1}_${(row + 1) / 2}` : undefined,
    }));
  });
  return node(
    name,
    {},
    ground(),
    node(
      'lines',
      {},
      places.map(({ id, at, rise }) => rise !== 0 && way(`line${id}`, at, rise, LINE)),
    ),
    node(
      'nodes',
      {},
      places.map(({ id, at, rise }) =>
        touchArea(
          prefix + id,
          { at, size: [PLATE, height] },
          rise !== 0 && way('way', [0, 0], rise, WAY, true),
          plate(),
        ),
      ),
    ),
    node(
      'vedios',
      {},
      places.map(
        ({ match, at: [x, y], rise }) => match !== undefined && replay(`btn_vedioR${match}`, [x + JOINT, y + rise]),
      ),
    ),
    ownMatch(),
  );
}

const unknown = (at: Pair, side: number): NodeData =>
  sprite('sprite_empty', 'ui/icon/white-question-mark', { at, size: [side, side], opacity: 150 });

const halfPage = (name: string, module: string): NodeData =>
  roundsPage(name, 16, 'nodeR', 56, () => [
    sprite('sprite_bg', `${module}:taotai/sprite_bg_node2`, { size: [PLATE, 56] }),
    unknown([-66, 0], 34),
    emblem('sprite_head', [-66, 1], 42),
    line('label_name', '待定', [22, 11], 130, 20, { style: 'body', color: '#8b9094', size: [130, 26] }),
    line('label_server', '', [22, -12], 130, 15, { style: 'body', size: [130, 20] }),
  ]);

const last8Page = (name: string): NodeData =>
  roundsPage(name, 8, 'node_R', 108, () => [
    sprite('sprite_bg', 'ui/panel/night', { size: [PLATE, 108] }),
    unknown([-52, 20], 48),
    emblem('sprite_head', [-52, 21], 56),
    line('label_server', '', [32, 20], 104, 17),
    line('label_name', '待定', [0, -26], 168, 24),
  ]);

const FINALS: [title: string, y: number, tone: ToneName][] = [
  ['决赛', 220, 'yellow'],
  ['季军赛', -256, 'blue'],
];

function finalPage(name: string): NodeData {
  const seats = FINALS.flatMap(([, y]) => HALVES.map(([, sign]): Pair => [sign * 220, y]));
  return node(
    name,
    {},
    ground(),
    node(
      'lines',
      {},
      FINALS.map(([title, y, tone], i) => [
        sprite(
          `ribbon${i + 1}`,
          `ui/ribbon/${tone}`,
          { at: [0, y + 190], size: [380, 84] },
          line('txt', title, [0, 8], 200, 34),
        ),
        area(`line${i + 1}`, LINE.color, { at: [0, y], size: [240, LINE.width] }),
        i === 0
          ? sprite('cup', 'ui/prize/trophy', { at: [0, y + 30], size: [170, 170] })
          : versus('sprite_vs', [0, y + 10]),
        line(`label_matchtime${i + 1}`, '', [0, y - 84], 200, 25),
      ]),
    ),
    node(
      'nodes',
      {},
      seats.map((at, i) =>
        touchArea(
          `node_${i + 1}`,
          { at, size: [210, 240] },
          sprite('sprite_bg', 'ui/panel/night', { size: [210, 240] }),
          unknown([0, 40], 100),
          emblem('sprite_head', [0, 40], 128),
          line('label_name', '待定', [0, -54], 190, 27),
          line('label_server', '', [0, -88], 190, 20),
        ),
      ),
    ),
    node(
      'titles',
      {},
      seats.map(([x, y], i) => slot(`sprite_title${i + 1}`, [72, 84], { at: [x - 88, y + 100] })),
    ),
    node(
      'vedios',
      {},
      FINALS.map(([, y], i) => replay(`btn_vedio${i + 1}`, [0, y - 144])),
    ),
    ownMatch(),
  );
}

const PAGES = [
  ['32_up', '上半区'],
  ['32_bot', '下半区'],
  ['8', '八强'],
  ['champion', '决赛'],
];

/** A `Bracket` and its pages, by their names. Each of `halves` ends the names of a pair of halves. */
export const bracketPrefabs = (name: string, module: string, halves: string[]): NodeData[] => [
  overlay(
    name,
    {},
    PAGES.map(([page]) => node(`group_${page}`, { at: [0, -34] })),
    node(
      'top',
      { at: [0, 506] },
      tabRow(
        'tags',
        PAGES.map(([page, text]) => [`btn_${page}`, text]),
        { tab: [174, 70] },
      ),
    ),
    scheduleButton(),
  ),
  ...halves.flatMap(suffix => ['up', 'bot'].map(half => halfPage(`${name}_32${half}${suffix}`, module))),
  last8Page(`${name}_8`),
  finalPage(`${name}_champion`),
];

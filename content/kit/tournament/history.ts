import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import {
  avatarHead,
  type Child,
  dialog,
  label,
  leftLabel,
  listRow,
  masked,
  type NodeOptions,
  node,
  pictureButton,
  richText,
  sprite,
  table,
} from '..';
import type { Pair } from '../node';
import { line } from './parts';

/** A manager's head in a frame: `view/pic`. */
export const framedHead = (name: string, side: number, options: NodeOptions, ...children: Child[]): NodeData =>
  sprite(
    name,
    'ui/panel/inset',
    { size: [side, side], ...options },
    masked('view', { size: [side - 8, side - 8] }, avatarHead('pic', side * 1.1, { at: [0, -side * 0.1] })),
    ...children,
  );

/** The window of a `ChampionsDialog`; `picture` stands in the middle of each champion's slot. */
export const championsDialog = (view: string, tone: ToneName, note: string, picture: () => Child): NodeData =>
  dialog(
    'prefab_champion',
    { size: [700, 800], title: '历届冠军', tone, view },
    sprite('shadow', 'ui/glow', { at: [0, 50], size: [300, 300] }),
    sprite('cup', 'ui/prize/trophy', { at: [0, 50], size: [190, 190] }),
    sprite(
      'finals',
      'ui/ribbon/yellow',
      { at: [0, 270], size: [420, 88], hidden: true },
      line('txt', '总冠军', [0, 8], 240, 36),
    ),
    sprite('saiduan', `ui/tag/${tone}`, { at: [0, 270], size: [260, 62] }, line('txt', '', [0, 1], 230, 32)),
    label('tip', '冠军', { at: [0, -70], style: 'gold', fontSize: 38 }),
    label('intro', note, { at: [0, -210], style: 'hint', fontSize: 25 }),
    node(
      'teams',
      {},
      [-212.7, 212.7].map((x, i) =>
        listRow(
          `team${i + 1}`,
          { at: [x, 5.9], size: [220, 320], tone: 'yellow' },
          picture(),
          label('txtName', '', { at: [0, -44], size: [196, 38], style: 'strong', fontSize: 28 }),
          label('txtTeam', '', { at: [0, -84], size: [196, 30], fontSize: 23 }),
          label('txtServer', '', { at: [0, -118], size: [196, 28], style: 'hint' }),
        ),
      ),
    ),
    pictureButton('btnLast', 'ui/round/blue/left', { at: [-110, -300], size: [80, 84], hidden: true }),
    pictureButton('btnNext', 'ui/round/blue/right', { at: [110, -300], size: [80, 84], hidden: true }),
  );

const RESULT_LINE: Pair = [580, 68];

/** The window of a `ResultsDialog`: `picture` stands at the left of its head. */
export const resultsDialog = (suffix: string, view: string, tone: ToneName, picture: NodeData): NodeData =>
  dialog(
    `prefab_matchResult${suffix}`,
    { size: [660, 740], title: '我的战绩', tone, view: view + suffix },
    listRow(
      'team',
      { at: [0, 206], size: [580, 170], tone },
      { ...picture, x: -200 },
      leftLabel('txtName', '', { at: [-110, 44], size: [370, 42], style: 'strong' }),
      leftLabel('txtServer', '', { at: [-110, -4], size: [370, 32] }),
      leftLabel('txtFifa', '', { at: [-110, -44], size: [370, 32] }),
    ),
    table('content', {
      at: [0, -112],
      size: [590, 436],
      cell: RESULT_LINE,
      gap: [0, 8],
      empty: ['还没有参加过比赛', 'trophy'],
    }),
  );

/** One of its lines. */
export const resultLine = (...cells: Child[]): NodeData =>
  listRow(
    'prefab_lineNode',
    { size: RESULT_LINE },
    leftLabel('txtMatch', '', { at: [-264, 0], size: [210, 36], style: 'strong', fontSize: 27 }),
    ...cells,
  );

/** A line with a place in a cup. */
export const placeLine = (): NodeData =>
  resultLine(richText('txtSort', '', { at: [150, 0], align: 'center', fontSize: 28 }));

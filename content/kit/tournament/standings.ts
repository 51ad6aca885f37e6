import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../src/names/upTo';
import type { ToneName } from '../../paint/palette';
import { type Child, node, richText, sprite } from '..';
import { actionButton, line, teams } from './parts';

const COLUMNS: [name: string, heading: string, x: number, width: number][] = [
  ['label_rank', '排名', -300, 56],
  ['label_name', '球队', -180, 176],
  ['label_server', '区服', -56, 56],
  ['label_win', '胜', 4, 48],
  ['label_draw', '平', 58, 48],
  ['label_lose', '负', 112, 48],
  ['label_winball', '进球', 172, 56],
  ['label_loseball', '失球', 236, 56],
  ['label_score', '积分', 300, 56],
];

/** The headings of a table, 660 wide. */
export const standingsHead = (y: number, tone: ToneName): NodeData =>
  sprite(
    'head',
    `ui/tag/${tone}`,
    { at: [0, y], size: [668, 48] },
    COLUMNS.map(([name, heading, x, width]) => line(name, heading, [x, 1], width, 22)),
  );

/** Its rows `team1`, `team2` …, downwards from `top`; `showStandings` fills them. */
export const standingRows = (name: string, count: number, top: number, pitch: number): NodeData =>
  node(
    name,
    {},
    upTo(count).map(n =>
      node(
        `team${n}`,
        { at: [0, top - (n - 0.5) * pitch] },
        sprite('bg', 'ui/panel/soft', { size: [660, pitch - 6], opacity: n % 2 ? 110 : 50 }),
        COLUMNS.map(([column, , x, width]) => line(column, '', [x, 0], width, 25)),
      ),
    ),
  );

/** `mid`, the table below a `fixturePanel`; the children stand around its middle. */
export const standingsPanel = (rows: number, height: number, tone: ToneName, ...children: Child[]): NodeData =>
  sprite(
    'mid',
    'ui/panel/note',
    { at: [0, -25 - height / 2], size: [710, height] },
    standingsHead(height / 2 - 42, tone),
    node('teams', {}, node('view', {}, standingRows('content', rows, height / 2 - 72, rows > 4 ? 54 : 76))),
    ...children,
  );

/** `top`, the user's next match with its buttons; `showFixture` fills it. */
export const fixturePanel = (tone: ToneName, ...children: Child[]): NodeData =>
  sprite(
    'top',
    'ui/panel/note',
    { at: [0, 252], size: [710, 530] },
    sprite('sprite_round', `ui/ribbon/${tone}`, { at: [0, 246], size: [640, 84] }),
    line('label_round', '', [0, 254], 430, 30),
    teams(80),
    line('label_time', '', [0, 22], 180, 23),
    node('reward', { at: [0, -98] }, richText('rich_reward', '', { align: 'center', color: '#ffffff', fontSize: 25 })),
    line('label_countdown', '', [0, -142], 400, 26, { style: 'gold' }),
    actionButton('btn_format', '调整阵容', { at: [0, -206], size: [250, 80], tone: 'blue', hidden: true }),
    actionButton('btn_enter', '', { at: [0, -206], size: [250, 80], tone: 'yellow', hidden: true }),
    ...children,
  );

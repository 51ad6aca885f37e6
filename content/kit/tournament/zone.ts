import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import {
  avatarHead,
  type Child,
  dialog,
  emptyNote,
  iconButton,
  label,
  leftLabel,
  listRow,
  masked,
  type NodeOptions,
  node,
  panel,
  pictureButton,
  richText,
  row,
  scrollArea,
  slot,
  sprite,
  titleBar,
} from '..';
import { moving } from '../celebration';
import { upTo } from '../match';
import { actionButton, HALVES, line, type Pair, tapNote } from './parts';

/** The endings of the two generations' names. */
export const GENERATIONS = ['', '2'];

/** The middle of the panel of a step. */
export const STEP_Y = -310;

const CORNERS: Record<string, [icon: string, text: string]> = {
  btn_reward: ['wrapped-gift', '赛事奖励'],
  btn_result: ['bar-chart', '我的战绩'],
  btn_champion: ['crown', '历届冠军'],
};

interface EntryLook {
  view: string;
  title: string;
  tone: ToneName;
  background: string;
  corners: string[];
  rules: string[];
}

/** The screen of an `EntryPanel`; the children go into `mid`. */
export const entryScreen = (
  name: string,
  { view, title, tone, background, corners, rules }: EntryLook,
  ...children: Child[]
): NodeData =>
  panel(
    name,
    { view, background },
    node('mid', {}, ...children),
    row(
      'corners',
      { at: [0, -596], size: [600, 116], gap: 70, pin: { bottom: 12 }, hidden: true },
      corners.map(corner => iconButton(corner, `ui/icon/${CORNERS[corner][0]}`, CORNERS[corner][1])),
    ),
    titleBar(title, { tone }),
    pictureButton('btn_tip', 'ui/round/blue/help', { at: [322, 622], size: [68, 71], pin: { top: 10 }, hidden: true }),
    tapNote(
      'tip',
      '赛事说明',
      tone,
      620,
      rules.map((rule, i) => leftLabel(`rule${i + 1}`, rule, { at: [-270, 210 - i * 56], size: [540, 40] })),
      sprite('paper', 'ui/panel/inset', { at: [0, -180], size: [540, 150] }),
      label('label_region', '参赛区服', { at: [0, -146], size: [480, 40], style: 'strong' }),
      label('label_servers', '', { at: [0, -206], size: [500, 60], fontSize: 24 }),
    ),
  );

/** The ribbon with the season, `label_match`, or with words of its own. */
export const seasonRibbon = (tone: ToneName, text = ''): NodeData[] => [
  sprite('sprite_title', `ui/ribbon/${tone}`, { at: [0, 470], size: [560, 100] }),
  line('label_match', text, [0, 480], 340, 40, { style: 'title' }),
];

/** The prize of a competition in its light. */
export const trophy = (icon: string, y: number, side: number): NodeData[] => [
  sprite('sprite_bg_cup', 'ui/glow', { at: [0, y], size: [side * 2.1, side * 2.1], components: moving('turn') }),
  sprite('sprite_cup', `ui/prize/${icon}`, { at: [0, y], size: [side, side] }),
];

const serverSlot = (name: string, at: Pair): NodeData =>
  sprite(
    name,
    'ui/panel/note',
    { at, size: [190, 220] },
    slot('sprite_badge', [124, 124], { at: [0, 36] }),
    line('label_name', '', [0, -46], 170, 27, { style: 'gold' }),
    line('label_server', '', [0, -80], 170, 21),
  );

export const twoServers = (): NodeData =>
  node(
    'team',
    { hidden: true },
    HALVES.map(([side, sign]) => serverSlot(side, [sign * 256, 130])),
  );

/** The servers of the finals around the middle, named by a prefix and their number, and their crown. */
export const fourServers = (name: string, prefix: string): NodeData =>
  node(
    name,
    { hidden: true },
    upTo(4).map(n => serverSlot(`${prefix}${n}`, [n % 2 ? -266 : 266, n > 2 ? -50 : 270])),
    sprite('sprite_final', 'ui/icon/crown', { size: [110, 110], hidden: true }),
  );

export const stepPlate = (height = 240): NodeData =>
  sprite('plate', 'ui/panel/note', { at: [0, STEP_Y], size: [660, height] });

export const datesLine = (y: number, look = {}): NodeData =>
  line('label_time', '', [0, y], 610, 27, { color: '#77FE3C', ...look });

export const signPanel = (...children: Child[]): NodeData =>
  node(
    'sign',
    { hidden: true },
    stepPlate(),
    richText('rich_time', '', { at: [0, STEP_Y + 76], align: 'center', color: '#ffffff', fontSize: 30 }),
    actionButton('btn_sign', '', { at: [0, STEP_Y - 4], size: [290, 90], tone: 'yellow' }),
    ...children,
  );

/** A word on a plate, for a competition that rests or has ended. */
export const restNote = (name: string, text: string, y: number, textName = 'txt'): NodeData =>
  sprite(
    name,
    'ui/panel/note',
    { at: [0, y], size: [400, 84], hidden: true },
    sprite('icon', 'ui/icon/zzz', { at: [-156, 4], size: [56, 56] }),
    line(textName, text, [24, 0], 290, 30),
  );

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

const LINE_HEIGHT = 75.2;

/** The window of a `ResultsDialog`: `picture` stands at the left of its head, and `cells` in each line. */
export function resultsDialog(
  suffix: string,
  view: string,
  tone: ToneName,
  picture: NodeData,
  cells: () => Child,
): NodeData {
  const result = (name: string, x: number, n: number) =>
    listRow(
      name,
      { at: [x, (0.5 - n) * LINE_HEIGHT], size: [580, 68], hidden: true },
      leftLabel('txtMatch', '', { at: [-264, 0], size: [170, 36], style: 'strong', fontSize: 27 }),
      cells(),
    );
  const height = 5 * LINE_HEIGHT;
  return dialog(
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
    node(
      'content',
      { at: [0, 104] },
      suffix
        ? scrollArea(
            'list',
            { at: [0, -height / 2], size: [590, height] },
            upTo(10).map(n => result(`${n}`, 295, n)),
          )
        : upTo(4).map(n => result(`lineNode${n}`, 0, n)),
    ),
    emptyNote('empty', '还没有参加过比赛', 'trophy', { at: [0, -100] }),
  );
}

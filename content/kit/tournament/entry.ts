import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../src/names/upTo';
import type { ToneName } from '../../paint/palette';
import {
  type Child,
  iconButton,
  label,
  leftLabel,
  node,
  panel,
  pictureButton,
  richText,
  row,
  slot,
  sprite,
  titleBar,
} from '..';
import { turningGlow } from '../dialogs/celebration';
import type { Pair } from '../node';
import { actionButton, HALVES, line, tapNote } from './parts';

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
  // It hangs below its anchor, and so clears the top bar when the cup's finals lift it.
  sprite('sprite_title', `ui/ribbon/${tone}`, { at: [0, 500], anchor: [0.5, 0.8], size: [560, 100] }),
  line('label_match', text, [0, 480], 340, 40, { style: 'title' }),
];

/** The prize of a competition in its light. */
export const trophy = (icon: string, y: number, side: number): NodeData[] => [
  turningGlow([0, y], side * 2.1, 'sprite_bg_cup'),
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

/** The panel of a step that has dates and one way in, `btn_enter`. */
export const enterPanel = (name: string, text: string): NodeData =>
  node(
    name,
    { hidden: true },
    stepPlate(),
    datesLine(STEP_Y + 66),
    actionButton('btn_enter', text, { at: [0, STEP_Y - 34], size: [290, 94], tone: 'yellow' }),
  );

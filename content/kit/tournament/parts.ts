import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { ToneName } from '../../paint/palette';
import {
  type ButtonOptions,
  button,
  type Child,
  closeButton,
  fill,
  label,
  mask,
  node,
  pictureButton,
  redDot,
  SCREEN,
  sprite,
  touchArea,
  use,
  viewComponents,
  windowFrame,
} from '..';
import type { Pair } from '../node';
import type { LabelOptions } from '../text';
import { overlay } from '../window';

/** The host stands on the left. */
export const HALVES = [
  ['left', -1],
  ['right', 1],
] as const;

/** A line of light letters that fits its width. */
export const line = (
  name: string,
  text: string,
  at: Pair,
  width: number,
  fontSize = 26,
  look: LabelOptions = {},
): NodeData => label(name, text, { at, size: [width, fontSize + 12], style: 'light', fontSize, ...look });

/** The place of a badge or a flag; `showEmblem` fills it. */
export const emblem = (name: string, at: Pair, side: number): NodeData => node(name, { at, size: [side, side] });

export const versus = (name: string, at: Pair, side = 110): NodeData =>
  sprite(
    name,
    'ui/burst/red',
    { at, size: [side, side] },
    line('txt', 'VS', [0, 0], side * 0.7, Math.round(side * 0.36), { style: 'gold' }),
  );

/** A button with the text `label_btn` and the red dot `sprite_tip`. */
export function actionButton(name: string, text: string, options: ButtonOptions = {}, ...children: Child[]): NodeData {
  const [width, height] = options.size ?? [220, 84];
  const dot = redDot([width / 2 - 10, height / 2 - 8], 'sprite_tip');
  return button(name, text, { textName: 'label_btn', ...options }, dot, ...children);
}

/** A team with its emblem, name, association and server, 260 wide; `updateTeam` fills it. */
const teamPanel = (name: string, at: Pair, ...children: Child[]): NodeData =>
  node(
    name,
    { at },
    sprite('glow', 'ui/glow', { at: [0, 40], size: [230, 230], opacity: 150 }),
    emblem('sprite_team', [0, 40], 136),
    line('label_teamname', '', [0, -58], 250, 30, { style: 'gold' }),
    line('label_unionname', '', [0, -94], 250, 22),
    line('label_server', '', [0, -124], 250, 22),
    ...children,
  );

/** Both teams of a match, as `team/left` and `team/right`. */
export const teams = (y: number, more: () => Child = () => []): NodeData =>
  node(
    'team',
    { at: [0, y] },
    HALVES.map(([side, sign]) => teamPanel(side, [sign * 218, 0], more())),
    versus('sprite_vs', [0, 36]),
  );

/** The way to the schedule in the title bar, with the bubble that `updateMatchBtn` writes. */
export const scheduleButton = (): NodeData =>
  pictureButton(
    'btn_matchinfo',
    'ui/icon/spiral-calendar',
    { at: [322, 622], size: [76, 76], pin: { top: 6 } },
    line('txt', '赛程', [0, -30], 70, 21),
    sprite(
      'tip',
      'ui/panel/dark',
      { at: [-176, 0], size: [264, 42], hidden: true },
      line('label_tip', '', [0, 0], 248, 21),
    ),
  );

/** A note over the screen that a tap on `sprite_btn`, anywhere, takes away. */
export const tapNote = (name: string, title: string, tone: ToneName, height: number, ...children: Child[]): NodeData =>
  overlay(
    name,
    { hidden: true },
    mask('shade'),
    windowFrame('window', { size: [620, height], title, tone, close: false }),
    ...children,
    line('label_close', '点击任意位置关闭', [0, -height / 2 - 40], 400),
    touchArea('sprite_btn', { size: SCREEN, pin: fill }),
  );

/** The question of a `SubWindow`. */
export function question(name: string, title: string, tone: ToneName, height: number, ...children: Child[]): NodeData {
  const y = 84 - height / 2;
  return overlay(
    name,
    {},
    mask('sprite_bg'),
    windowFrame(
      'window',
      { size: [620, height], title, tone },
      ...children,
      button('btn_cancel', '取消', { at: [-140, y], tone: 'gray' }),
      button('btn_ok', '确定', { at: [140, y] }),
    ),
  );
}

/** The popup that announces a competition: its picture `window/bg`, the line `window/txt` and the way in, `window/btn`. */
export const announcement = (name: string, view: string, title: string, tone: ToneName, picture: string): NodeData =>
  overlay(
    name,
    { components: viewComponents({ view }) },
    mask(),
    sprite(
      'window',
      `ui/window/${tone}`,
      { size: [640, 620], components: [use('InputBlocker')] },
      sprite('bg', picture, { at: [0, 100], size: [580, 300] }),
      sprite('sprite_title', `ui/ribbon/${tone}`, { at: [0, 306], size: [460, 92] }),
      line('label_title', title, [0, 314], 280, 38, { style: 'title' }),
      sprite('plate', 'ui/panel/dark', { at: [0, -104], size: [500, 62] }),
      line('txt', '本赛季已结束', [0, -104], 470, 30),
      button('btn', '前往', { at: [0, -214], size: [260, 90], tone: 'yellow' }),
      closeButton([302, 292]),
    ),
  );

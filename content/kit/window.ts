import type { ComponentData, NodeData } from '../../src/engine/prefab/PrefabData';
import type { ToneName } from '../paint/palette';
import { backButton, closeButton, pictureButton } from './button';
import { headerPicture, type Look } from './header';
import { type Child, fill, type NodeOptions, node, script, use } from './node';
import { area, sprite } from './sprite';
import { label, leftLabel } from './text';

/** Further right, the close button of a wide window would leave the screen. */
const LAST_CLOSE_X = 336;

/** The screen that everything is laid out for; higher ones get more room between top and bottom. */
export const SCREEN: [number, number] = [750, 1334];
/** Size and pins of what covers the screen, however high that is. */
export const WHOLE = { size: SCREEN, pin: fill };

/** Heights of what stands at a screen's edges: the title bar with the currencies, and the navigation bar. */
export const TOP_BAR = 110;
export const NAV_BAR = 130;

/** With a header picture, a window's content begins so far below its upper edge, and a panel's below the screen's. */
export const WINDOW_HEADER = 222;
export const PANEL_HEADER = 334;

export interface ViewOptions {
  /** The view's component, by name or with settings. */
  view?: string | ComponentData;
}

export const viewComponents = ({ view }: ViewOptions): ComponentData[] =>
  view ? [typeof view === 'string' ? script(view) : view] : [];

/** A holder as large as the screen. */
export const overlay = (name: string, options: NodeOptions, ...children: Child[]): NodeData =>
  node(name, { size: SCREEN, pin: fill, ...options }, ...children);

/** The dark cover behind dialogs; a tap on it closes them. */
export const mask = (name = 'mask', alpha = 170): NodeData =>
  area(name, '#0b1a12', { size: SCREEN, pin: fill, alpha, components: [use('Button', { press: 'none' })] });

export interface DialogOptions extends ViewOptions, Look {
  size: [width: number, height: number];
  /** Place of the window's middle. */
  at?: [number, number];
  title?: string;
  titleName?: string;
  close?: boolean;
  /** A surface `ui/panel/...` in place of the frame. */
  panel?: string;
}

/** The window of a dialog with its ribbon, header picture and close button. */
export function windowFrame(name: string, options: DialogOptions, ...children: Child[]): NodeData {
  const { size, at, title, titleName = 'label_title', close = true, panel } = options;
  const { tone = 'green', header, slogan, note } = options;
  const [width, height] = size;
  return sprite(
    name,
    panel ? `ui/panel/${panel}` : `ui/window/${tone}`,
    // Taps beside the buttons must not reach the mask, which closes the dialog.
    { size, at, components: [use('InputBlocker')] },
    header &&
      headerPicture('sprite_header', {
        tone,
        header,
        slogan,
        note,
        at: [0, height / 2 - 117],
        size: [width - 48, 186],
      }),
    title !== undefined && [
      sprite('sprite_title', `ui/ribbon/${tone}`, { at: [0, height / 2 - 4], size: [Math.min(width - 100, 460), 92] }),
      label(titleName, title, {
        at: [0, height / 2 + 4],
        size: [Math.min(width - 290, 270), 56],
        style: 'title',
        fontSize: 38,
      }),
    ],
    ...children,
    close && closeButton([Math.min(width / 2 - 18, LAST_CLOSE_X), height / 2 - 18]),
  );
}

/** A dialog: `mask` and `window`, both of which the opening animation needs. */
export const dialog = (name: string, options: DialogOptions, ...children: Child[]): NodeData =>
  node(
    name,
    { size: SCREEN, pin: fill, components: viewComponents(options) },
    mask(),
    windowFrame('window', options, ...children),
  );

export interface PanelOptions extends ViewOptions, Look {
  title?: string;
  /** Name of a picture `ui/bg/...`; the wall of the tone when absent. */
  background?: string | false;
  back?: string | false;
}

interface TitleBarOptions {
  name?: string;
  titleName?: string;
  back?: string | false;
  tone?: ToneName;
}

/** The bar at the top of a full-screen panel with its title and the way back. Its right half is left to the currencies. */
export const titleBar = (title: string, options: TitleBarOptions = {}) => {
  const { name = 'top', titleName = 'label_title', back = 'btn_back', tone = 'green' } = options;
  return sprite(
    name,
    `ui/top/${tone}`,
    { at: [0, 612], size: [750, TOP_BAR], pin: { top: 0, left: 0, right: 0 } },
    leftLabel(titleName, title, { at: [back === false ? -346 : -264, 10], size: [264, 60], style: 'title' }),
    back !== false && backButton([-320, 8], back),
  );
};

/** A full-screen panel: `bg` and the header picture, then the children, then the title bar over them. */
export const panel = (name: string, options: PanelOptions, ...children: Child[]): NodeData => {
  const { title, tone, background = tone ?? 'pitch', back, header, slogan, note } = options;
  return node(
    name,
    { size: SCREEN, pin: fill, components: viewComponents(options) },
    background !== false && screenBackground(background),
    header &&
      headerPicture('sprite_header', {
        tone,
        header,
        slogan,
        note,
        at: [0, 444],
        size: [726, 210],
        pin: { top: TOP_BAR + 8 },
      }),
    ...children,
    title !== undefined && titleBar(title, { back, tone }),
  );
};

/** The sheet on which a panel's content lies, from `top` below the screen's upper edge to `bottom` above its lower one. */
export function board(name: string, margins: { top?: number; bottom?: number }, ...children: Child[]): NodeData {
  const { top = TOP_BAR + 12, bottom = 16 } = margins;
  const size: [number, number] = [726, SCREEN[1] - top - bottom];
  return sprite(name, 'ui/panel/window', { at: [0, (bottom - top) / 2], size, pin: { top, bottom } }, ...children);
}

/** A picture behind a whole screen. It is taller than the lowest screen, so that high ones are covered too. */
export const screenBackground = (picture: string, name = 'bg'): NodeData =>
  sprite(name, `ui/bg/${picture}`, { size: [750, 1670], components: [use('InputBlocker')] });

/** A holder at an edge of the screen whose children stay there on every screen. */
export const edge = (name: string, side: 'top' | 'bottom', options: NodeOptions, ...children: Child[]): NodeData => {
  const [, height = 0] = options.size ?? [];
  const y = (SCREEN[1] - height) / 2;
  return node(name, { at: [0, side === 'top' ? y : -y], ...options, pin: { [side]: 0, ...options.pin } }, ...children);
};

/** A title bar whose `btn_back` stands beside it, below the panel's root, where tutorials look for it. */
export const looseTitleBar = (title: string, tone: ToneName): NodeData[] => [
  sprite(
    'top',
    `ui/top/${tone}`,
    { at: [0, 612], size: [750, TOP_BAR], pin: { top: 0, left: 0, right: 0 } },
    leftLabel('label_title', title, { at: [-264, 10], size: [264, 60], style: 'title' }),
  ),
  pictureButton('btn_back', 'ui/round/yellow/back', { at: [-320, 620], size: [80, 84], pin: { top: 5 } }),
];

import type { ComponentData, NodeData } from '../../src/engine/prefab/PrefabData';
import { backButton, closeButton } from './button';
import { type Child, fill, type NodeOptions, node, script, use } from './node';
import { area, sprite } from './sprite';
import { label } from './text';

/** The screen that everything is laid out for; higher ones get more room between top and bottom. */
export const SCREEN: [number, number] = [750, 1334];

export interface ViewOptions {
  /** The view's component, by name or with settings. */
  view?: string | ComponentData;
}

export const viewComponents = ({ view }: ViewOptions): ComponentData[] =>
  view ? [typeof view === 'string' ? script(view) : view] : [];

/** The dark cover behind dialogs; a tap on it closes them. */
export const mask = (name = 'mask', alpha = 170): NodeData =>
  area(name, '#0b1a12', { size: SCREEN, pin: fill, alpha, components: [use('Button', { press: 'none' })] });

export interface DialogOptions extends ViewOptions {
  size: [width: number, height: number];
  /** Place of the window's middle. */
  at?: [number, number];
  title?: string;
  titleName?: string;
  close?: boolean;
  panel?: string;
}

/** The window of a dialog with its ribbon and close button. */
export function windowFrame(name: string, options: DialogOptions, ...children: Child[]): NodeData {
  const { size, at, title, titleName = 'label_title', close = true, panel = 'window' } = options;
  const [width, height] = size;
  return sprite(
    name,
    `ui/panel/${panel}`,
    // Taps beside the buttons must not reach the mask, which closes the dialog.
    { size, at, components: [use('InputBlocker')] },
    title !== undefined && [
      sprite('sprite_title', 'ui/ribbon/green', { at: [0, height / 2 - 4], size: [Math.min(width - 100, 460), 92] }),
      label(titleName, title, {
        at: [0, height / 2 + 4],
        size: [Math.min(width - 290, 270), 56],
        style: 'title',
        fontSize: 38,
      }),
    ],
    ...children,
    close && closeButton([width / 2 - 18, height / 2 - 18]),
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

export interface PanelOptions extends ViewOptions {
  title?: string;
  /** Name of a picture `ui/bg/...`. */
  background?: string | false;
  back?: string | false;
}

/** The bar at the top of a full-screen panel with its title and the way back. */
export const titleBar = (title: string, options: { name?: string; titleName?: string; back?: string | false } = {}) => {
  const { name = 'top', titleName = 'label_title', back = 'btn_back' } = options;
  return sprite(
    name,
    'ui/panel/top',
    { at: [0, 612], size: [750, 110], pin: { top: 0, left: 0, right: 0 } },
    label(titleName, title, { at: [0, 8], size: [420, 60], style: 'title' }),
    back !== false && backButton([-318, 4], back),
  );
};

/** A full-screen panel: `bg`, then the children, then the title bar over them. */
export const panel = (name: string, options: PanelOptions, ...children: Child[]): NodeData => {
  const { title, background = 'pitch', back } = options;
  return node(
    name,
    { size: SCREEN, pin: fill, components: viewComponents(options) },
    background !== false && screenBackground(background),
    ...children,
    title !== undefined && titleBar(title, { back }),
  );
};

/** A picture behind a whole screen. It is taller than the lowest screen, so that high ones are covered too. */
export const screenBackground = (picture: string, name = 'bg'): NodeData =>
  sprite(name, `ui/bg/${picture}`, { size: [750, 1670], components: [use('InputBlocker')] });

/** A holder at an edge of the screen whose children stay there on every screen. */
export const edge = (name: string, side: 'top' | 'bottom', options: NodeOptions, ...children: Child[]): NodeData => {
  const [, height = 0] = options.size ?? [];
  const y = (SCREEN[1] - height) / 2;
  return node(name, { at: [0, side === 'top' ? y : -y], ...options, pin: { [side]: 0, ...options.pin } }, ...children);
};

/*
 * Lays out a window that leads the player through numbered steps to a reward, and a page of club
 * tasks. The steps, rewards and button have fixed heights chosen for the one size that
 * `hostWindow` gives, and the caller passes them in as its children.
 */
import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../src/names/upTo';
import { button } from '../button';
import { type Child, type NodeOptions, node } from '../node';
import { rewardRow, taskRow } from '../rows';
import { sprite } from '../sprite';
import { label, leftLabel } from '../text';
import { type DialogOptions, dialog } from '../window';

/** What the player has to do in the host, step by step. */
export const hostSteps = (name: string, steps: string[], options: NodeOptions = {}): NodeData =>
  sprite(
    name,
    'ui/panel/inset',
    { at: [0, 72], size: [590, 220], ...options },
    steps.map((step, i) => {
      // Centres the steps on the panel, 66 apart: three stand at 66, 0 and -66, a single one at 0.
      // Four would reach 124 from the middle, beyond the panel's half height of 110, so they need
      // a larger `size` in `options`.
      const y = 33 * (steps.length - 1) - 66 * i;
      // Names count from 1, so the first step gives `mark1` and `step1`.
      return [
        sprite(
          `mark${i + 1}`,
          'ui/round/blue',
          { at: [-248, y], size: [48, 50] },
          label('txt', String(i + 1), { at: [0, 3], style: 'light' }),
        ),
        leftLabel(`step${i + 1}`, step, { at: [-210, y], size: [490, 40], fontSize: 27 }),
      ];
    }),
  );

/**
 * Stands between the steps, whose panel ends at -38, and the button, which begins at -272.
 */
export const hostRewards = (): NodeData => rewardRow('rewards', 3, { at: [0, -132] });

/** The button at the foot of a `hostWindow`; its text is `text`. */
export const hostButton = (name: string, text = '', hidden = false): NodeData =>
  button(name, text, { at: [0, -316], size: [290, 88], tone: 'yellow', textName: 'text', hidden });

/**
 * `size` comes after the spread and is left out of the type, so callers can't change it.
 */
export const hostWindow = (name: string, options: Omit<DialogOptions, 'size'>, ...children: Child[]): NodeData =>
  dialog(name, { ...options, size: [660, 820] }, ...children);

/** The page of a `GameClubTaskPanel`, hanging from `top`. */
export const clubTasks = (cells: number, top: number): NodeData =>
  node(
    'content_day',
    { hidden: true },
    upTo(cells).map(n =>
      taskRow(
        `taskItem${n}`,
        { at: [0, top + 84 - 162 * n], hidden: true },
        button('btn_go', '前往', { at: [214, -22], size: [168, 72], tone: 'blue' }),
      ),
    ),
  );

import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { below, type Child, fill, use } from '../node';
import { area, sprite } from '../sprite';
import { label } from '../text';
import { SCREEN } from '../window';

/** A ring that turns as long as something is on its way. */
export const spinner = (name: string, at: [number, number], side = 64): NodeData =>
  sprite(
    name,
    null,
    { at, size: [side, side], components: [use('LoadingIndicator', { loading: below('ring') })] },
    sprite('ring', 'ui/spinner', { size: [side, side] }),
  );

/** The box with a waiting text that is changed while it is shown: `bg/lab_content`. */
export const waitingBox = (text: string): NodeData =>
  sprite(
    'bg',
    'ui/panel/note',
    { size: [380, 110], hidden: true },
    spinner('loading', [-126, 0]),
    // Dots come and go at its end: the words must stand still.
    label('lab_content', text, { at: [46, 0], size: [230, 40], style: 'light', fontSize: 28, align: 'left' }),
  );

/** Dims the screen and takes its touches. */
export const blockingMask = (...children: Child[]): NodeData =>
  area(
    'mask',
    '#0b1a12',
    { size: SCREEN, pin: fill, alpha: 110, hidden: true, components: [use('Button', { press: 'none' })] },
    ...children,
  );

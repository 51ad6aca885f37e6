import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { pictureButton } from '../button';
import { withChildren } from '../node';
import { sprite } from '../sprite';
import { label } from '../text';
import { tapNote } from '../tournament/parts';

/** Adds to a window the note that `openTipDetail` shows over it. */
export const withNote = (window: NodeData): NodeData =>
  withChildren(
    window,
    tapNote(
      'introDetail',
      '',
      'blue',
      340,
      label('txtTittle', '', { at: [0, 174], size: [270, 56], style: 'title', fontSize: 36 }),
      label('txtIntro', '', { at: [0, -16], size: [530, 230], fontSize: 28, lineHeight: 44 }),
    ),
  );

/** The name of a pool, which can be tapped; `showPool` fills it. */
export const poolLabel = (at: [number, number]): NodeData =>
  pictureButton(
    'kachi',
    'ui/panel/field',
    { at, size: [250, 54] },
    label('txt', '', { at: [-18, 0], size: [190, 40], style: 'strong', fontSize: 27 }),
    sprite('icon', 'ui/round/blue/search', { at: [100, 0], size: [38, 40] }),
  );

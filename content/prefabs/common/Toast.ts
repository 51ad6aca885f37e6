import type { ClipData } from '../../../src/engine/prefab/ClipData';
import { clipRef, label, node, script, sprite, use } from '../../kit';

const SHOWN = 1.9;

export const clips: Record<string, ClipData> = {
  toast: {
    tracks: [
      {
        property: 'y',
        keys: [
          { time: 0, value: 60, easing: 'backOut' },
          { time: 0.25, value: 130 },
          { time: SHOWN - 0.3, value: 150 },
          { time: SHOWN, value: 210 },
        ],
      },
      {
        property: 'opacity',
        keys: [
          { time: 0, value: 0 },
          { time: 0.15, value: 255 },
          { time: SHOWN - 0.3, value: 255 },
          { time: SHOWN, value: 0 },
        ],
      },
    ],
  },
};

/** A short text that comes up, stays a moment and goes away by itself. */
export default node(
  'Toast',
  {
    at: [0, 60],
    size: [640, 84],
    components: [
      script('Toast'),
      use('ClipPlayer', { clips: [clipRef('common', 'toast')], defaultClip: 'toast', playOnLoad: true }),
    ],
  },
  sprite('bg', 'ui/panel/dark', { size: [640, 84] }),
  label('lab_content', '', { size: [600, 68], style: 'light', fontSize: 29 }),
);

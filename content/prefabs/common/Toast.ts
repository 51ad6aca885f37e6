import type { ClipData } from '../../../src/engine/prefab/ClipData';
import { clipRef, label, script, sprite, use } from '../../kit';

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
export default sprite(
  'Toast',
  'ui/panel/note',
  {
    at: [0, 60],
    size: [640, 84],
    components: [
      script('Toast'),
      use('ClipPlayer', { clips: [clipRef('common', 'toast')] }),
      // Long messages of the server get more lines.
      use('Layout', { flow: 'column', paddingTop: 22, paddingBottom: 22, resize: true }),
    ],
  },
  label('lab_content', '', { size: [570, 40], style: 'light', fontSize: 29, overflow: 'grow' }),
);

import type { ClipData } from '../../../../src/engine/prefab/ClipData';
import { clipRef, fill, mask, masked, node, SCREEN, script, sprite, use } from '../../../kit';
import { banner, confetti, sparkles, tapToGoOn, turningGlow } from '../../../kit/dialogs/celebration';

const VIEW: [number, number] = [740, 390];

const grows = (property: string) => ({
  node: 'window/sprite_light',
  property,
  keys: [
    { time: 0, value: 0.2, easing: 'backOut' },
    { time: 0.3, value: 1 },
  ],
});

export const clips: Record<string, ClipData> = { dropCommonOpen: { tracks: [grows('scaleX'), grows('scaleY')] } };

/** All rewards at once. Up to five stand in one row, more in a grid that scrolls. */
export default node(
  'prefab_drop_common',
  {
    size: SCREEN,
    pin: fill,
    components: [
      script('DropComm'),
      use('ClipPlayer', {
        clips: [clipRef('common', 'dropCommonOpen')],
        defaultClip: 'dropCommonOpen',
        playOnLoad: true,
      }),
    ],
  },
  mask('mask', 205),
  node(
    'window',
    { size: [750, 700] },
    turningGlow([0, 250], 760, 'sprite_light'),
    sparkles([0, 300], 300),
    sprite(
      'sprite_bg',
      'ui/panel/night',
      { size: [780, 490] },
      node(
        'ScrollView',
        { size: VIEW, components: [use('ScrollView', { vertical: false, horizontal: false })] },
        masked(
          'view',
          { size: VIEW },
          node('content', {
            at: [0, 76],
            size: [740, 130],
            anchor: [0.5, 1],
            // Code switches from the row to the grid when there are many.
            components: [
              use('Layout', { flow: 'row', spacingX: 14, align: 'center', resize: true }),
              use('Layout', {
                flow: 'grid',
                spacingX: 14,
                spacingY: 46,
                paddingLeft: 17,
                paddingTop: 38,
                paddingBottom: 46,
                resize: true,
                enabled: false,
              }),
            ],
          }),
        ),
      ),
    ),
    banner('恭喜获得', 240),
    tapToGoOn(-218),
  ),
  confetti([0, 240]),
);

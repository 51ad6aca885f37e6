import type { ClipData } from '../../../../src/engine/prefab/ClipData';
import { clipRef, fill, label, mask, masked, node, SCREEN, script, sprite, use } from '../../../kit';

const VIEW: [number, number] = [740, 460];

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
    sprite('sprite_light', 'ui/glow', { at: [0, 250], size: [620, 620] }),
    sprite(
      'sprite_bg',
      'ui/panel/night',
      { size: [780, 500] },
      node(
        'ScrollView',
        { size: VIEW, components: [use('ScrollView', { vertical: false, horizontal: false })] },
        masked(
          'view',
          { size: VIEW },
          node('content', {
            at: [0, VIEW[1] / 2 - 130],
            size: [740, 130],
            anchor: [0.5, 1],
            // Code switches from the row to the grid when there are many.
            components: [
              use('Layout', { flow: 'row', spacingX: 14, align: 'center', resize: true }),
              use('Layout', {
                flow: 'grid',
                spacingX: 14,
                spacingY: 26,
                paddingLeft: 17,
                paddingTop: 14,
                paddingBottom: 14,
                resize: true,
                enabled: false,
              }),
            ],
          }),
        ),
      ),
    ),
    sprite('sprite_ribbon', 'ui/ribbon/yellow', { at: [0, 262], size: [560, 116] }),
    label('label_title', '恭喜获得', { at: [0, 272], style: 'title', fontSize: 50 }),
    label('label_close', '点击空白处继续', { at: [0, -300], style: 'light', fontSize: 26 }),
  ),
);

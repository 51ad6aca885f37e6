import type { ClipData } from '../../../../src/engine/prefab/ClipData';
import type { NodeData } from '../../../../src/engine/prefab/PrefabData';
import { type Child, clipRef, label, mask, node, richText, slot, sprite, touchArea, use, WHOLE } from '../../../kit';

const BUBBLE: [number, number] = [700, 200];

const swing = (node: string, property: string, from: number, to: number): ClipData => ({
  loop: true,
  tracks: [
    {
      node,
      property,
      keys: [
        { time: 0, value: from, easing: 'sineInOut' },
        { time: 0.4, value: to, easing: 'sineInOut' },
        { time: 0.8, value: from },
      ],
    },
  ],
});

export const clips: Record<string, ClipData> = {
  guideBob: swing('sprite_arrow', 'y', 104, 80),
  guidePulse: swing('', 'opacity', 255, 130),
};

const playing = (clip: string) => [use('ClipPlayer', { clips: [clipRef('common', clip)], playOnLoad: true })];

/** A speaker at the left, who looks over the bubble's upper edge. */
const bubble = (hidden: boolean, ...children: Child[]): NodeData =>
  sprite(
    'dialog',
    'ui/panel/window',
    { size: BUBBLE, hidden },
    slot('sprite_head_icon', [220, 220], { at: [-232, 26], hidden: true }),
    richText('rich_dialog', '', { at: [104, 4], size: [430, 150], fontSize: 28, lineHeight: 38, align: 'left' }),
    ...children,
  );

const ring = (name: string) => sprite(name, 'guide/ring', { size: [130, 130], scale: 0 });

export const prefabs = {
  'guide/prefab_common_guide_hand': node(
    'prefab_common_guide_hand',
    {},
    ['sprite_bo1', 'sprite_bo2', 'sprite_bo3'].map(ring),
    sprite('sprite_hand', 'guide/hand', { at: [54, -41] }),
  ),
  'guide/prefab_common_guide_arrow': node('prefab_common_guide_arrow', {}, sprite('sprite_arrow', 'guide/arrow')),
  'guide/prefab_common_guide_circle': node(
    'prefab_common_guide_circle',
    { components: playing('guidePulse') },
    sprite('sprite_circle', 'guide/ring', { size: [300, 150] }),
  ),
  'guide/prefab_common_guide_mask': node('prefab_common_guide_mask', WHOLE, touchArea('btn', WHOLE)),
  'guide/prefab_common_guide_light': node(
    'prefab_common_guide_light',
    WHOLE,
    mask('sprite_mask'),
    touchArea('btn_fullscreen', { ...WHOLE, hidden: true }),
    sprite('light', 'guide/frame', { size: [200, 120], hidden: true, components: playing('guidePulse') }),
    bubble(true),
    node('arrow', { hidden: true, components: playing('guideBob') }, sprite('sprite_arrow', 'guide/arrow')),
  ),
  'guide/prefab_common_guide_dialog': node(
    'prefab_common_guide_dialog',
    WHOLE,
    mask('btn_mask', 0),
    bubble(
      false,
      sprite(
        'name',
        'ui/tag/green',
        { at: [0, 100], size: [220, 52] },
        label('label_name', '', { size: [200, 44], style: 'light', fontSize: 28 }),
      ),
      sprite('next', 'ui/glyph/down', { at: [308, -58], size: [40, 40], components: playing('guidePulse') }),
    ),
  ),
  'guide/prefab_common_guide_dialog2': node(
    'prefab_common_guide_dialog2',
    WHOLE,
    mask('btn_mask', 0),
    sprite(
      'dialog',
      'ui/panel/window',
      { size: BUBBLE },
      label('label_dialog', '', { size: [620, 140], fontSize: 28 }),
    ),
  ),
};

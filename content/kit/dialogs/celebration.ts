import type { ComponentData, NodeData } from '../../../src/engine/prefab/PrefabData';
import { tones } from '../../paint/palette';
import { clipRef, node, use } from '../node';
import { area, sprite } from '../sprite';
import { label } from '../text';

/** Ways to come in (`pop`, `popLate`, `rise`, `fade`, `unroll`) and to stay alive (`turn`, `blink`, `pulse`, `beckon`). */
export type Motion =
  'pop' | 'popLate' | 'rise' | 'fade' | 'unroll' | 'turn' | 'blink' | 'pulse' | 'beckon' | 'confetti';

/** The components of a node that moves by itself as soon as it shows. Its scale must be 1. */
export const moving = (motion: Motion): ComponentData[] => [
  use('ClipPlayer', { clips: [clipRef('common', `motion_${motion}`)], playOnLoad: true }),
];

/** The rays that turn behind a prize. */
export const turningGlow = (at: [number, number], side: number, name = 'glow'): NodeData =>
  sprite(name, 'ui/glow', { at, size: [side, side], components: moving('turn') });

export const CONFETTI_BITS = 26;
const COLORS = [tones.yellow, tones.red, tones.blue, tones.green, tones.pink].map(({ main }) => main);

/** Bits of paper that burst from a place and sink. */
export const confetti = (at: [number, number]): NodeData =>
  node(
    'confetti',
    { at, components: moving('confetti') },
    Array.from({ length: CONFETTI_BITS }, (_, i) =>
      area(`bit${i}`, COLORS[i % COLORS.length]!, { size: [14 + (i % 3) * 4, 24 - (i % 4) * 3], opacity: 0 }),
    ),
  );

/** Small stars that twinkle on a ring around a place. */
export const sparkles = (at: [number, number], radius: number): NodeData =>
  node(
    'sparkles',
    { at },
    [20, 75, 140, 165, 215, 330].map((degrees, i) => {
      const [angle, far] = [(degrees * Math.PI) / 180, radius * (i % 2 ? 1 : 0.82)];
      const place: [number, number] = [Math.round(Math.cos(angle) * far), Math.round(Math.sin(angle) * far)];
      const side = 40 + (i % 3) * 14;
      return sprite(`star${i}`, 'ui/sparkle', {
        at: place,
        size: [side, side],
        components: moving(i % 2 ? 'pulse' : 'blink'),
      });
    }),
  );

/** A ribbon with a few big words, which unrolls. */
export const banner = (title: string, y: number, tone = 'yellow'): NodeData =>
  sprite(
    'sprite_ribbon',
    `ui/ribbon/${tone}`,
    { at: [0, y], size: [600, 116], components: moving('unroll') },
    label('label_head', title, { at: [0, 10], style: 'title', fontSize: 48 }),
  );

export const tapToGoOn = (y: number): NodeData =>
  label('label_close', '点击空白处继续', { at: [0, y], style: 'light', fontSize: 26, components: moving('blink') });

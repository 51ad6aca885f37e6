import type { ClipData, ClipTrack } from '../../../src/engine/prefab/ClipData';
import { CONFETTI_BITS, type Motion } from '../../kit/dialogs/celebration';

type Key = [time: number, value: number, easing?: string];

const track = (property: string, keys: Key[], node = ''): ClipTrack => ({
  node,
  property,
  keys: keys.map(([time, value, easing]) => ({ time, value, ...(easing && { easing }) })),
});

/** From one value to another, after a delay. */
const change = (property: string, from: number, to: number, delay: number, seconds: number, easing?: string) =>
  track(property, [
    [delay, from, easing],
    [delay + seconds, to],
  ]);

const swing = (property: string, from: number, to: number, seconds: number): ClipData => ({
  loop: true,
  tracks: [
    track(property, [
      [0, from, 'sineInOut'],
      [seconds / 2, to, 'sineInOut'],
      [seconds, from],
    ]),
  ],
});

/** Each bit has a flight of its own, the same on every run. */
function flight(i: number): ClipTrack[] {
  const [x, top] = [((i * 137) % 720) - 360, 140 + ((i * 71) % 280)];
  const [bit, end] = [`bit${i}`, 1.5 + (i % 5) * 0.15];
  const height: Key[] = [
    [0, 0, 'quadOut'],
    [0.4, top, 'sineIn'],
    [end, top - 620],
  ];
  return [
    { ...change('x', 0, x, 0, end, 'quartOut'), node: bit },
    track('y', height, bit),
    { ...change('angle', i * 40, i * 40 + (i % 2 ? 620 : -540), 0, end), node: bit },
    { ...change('opacity', 255, 0, end - 0.4, 0.4), node: bit },
  ];
}

const motions: Record<Motion, ClipData> = {
  pop: { tracks: [change('scale', 0, 1, 0, 0.35, 'backOut')] },
  popLate: { tracks: [change('scale', 0, 1, 0.2, 0.3, 'backOut')] },
  rise: { tracks: [change('scale', 0.6, 1, 0, 0.4, 'backOut'), change('opacity', 0, 255, 0, 0.2)] },
  fade: { tracks: [change('opacity', 0, 255, 0.1, 0.25)] },
  unroll: { tracks: [change('scaleX', 0, 1, 0, 0.3, 'backOut')] },
  turn: { loop: true, tracks: [change('angle', 0, -360, 0, 10)] },
  blink: swing('opacity', 255, 90, 1.6),
  beckon: swing('scale', 0.88, 1.1, 0.7),
  pulse: swing('scale', 0.3, 1, 1.1),
  confetti: { tracks: Array.from({ length: CONFETTI_BITS }, (_, i) => flight(i)).flat() },
};

/** What `moving` of the kit plays. */
export const clips = Object.fromEntries(Object.entries(motions).map(([name, clip]) => [`motion_${name}`, clip]));

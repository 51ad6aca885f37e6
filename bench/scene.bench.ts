/*
 * Runs the scene page in Chromium and turns its four pairs of times into ratios with limits; below
 * 1, ours is faster than the plain one.
 */
import { inChromium } from './inChromium';

type Pair = { ours: number; plain: number };

export async function run() {
  const { frame, moving, making, placing } =
    await inChromium<Record<'frame' | 'moving' | 'making' | 'placing', Pair>>('bench/page/sceneFrames.ts');
  const figure = (name: string, { ours, plain }: Pair, limit: number) => ({ name, ratio: ours / plain, limit });
  return [
    figure('frame of 3,000 nodes, against PixiJS', frame, 1.25),
    figure('the same frame without text changes', moving, 1.25),
    figure('prefab of 200 nodes, made and ended', making, 2),
    figure('30 siblings placed again, against a frame', placing, 0.01),
  ];
}

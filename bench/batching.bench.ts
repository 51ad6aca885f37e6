import { inChromium } from './inChromium';

type Pair = { ours: number; plain: number };

export async function run() {
  const { whole, small } = await inChromium<Record<'whole' | 'small', Pair>>('bench/page/batchedFrames.ts');
  return [
    { name: 'screen of many pictures, against PixiJS batches', ratio: whole.ours / whole.plain, limit: 1 },
    { name: 'the same with few pixels', ratio: small.ours / small.plain, limit: 1.1 },
  ];
}

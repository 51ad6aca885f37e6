import { inChromium } from './inChromium';

type Held = { memory: number; textures: number; running: number };

/** What screens leave behind that were drawn and closed: nothing. */
export async function run() {
  const { before, after } = await inChromium<Record<'before' | 'after', Held>>('bench/page/screenMemory.ts');
  return [
    { name: 'memory, 500 drawn screens against 250', ratio: after.memory / before.memory, limit: 1.05 },
    { name: 'textures, 500 drawn screens against 250', ratio: after.textures / before.textures, limit: 1 },
    { name: 'assets and tweens left by 500 drawn screens', ratio: after.running, limit: 0 },
  ];
}

import { expect, it } from 'vitest';
import { waveLength } from '../../src/engine/audio/waveLength';
import { MusicRes } from '../../src/names/MusicRes';
import { pitch } from './score';
import { sound } from './sound';
import { tunes } from './tunes';

/** How loud it gets, from 0 to 7 doublings. The upper bits of each sample tell its size, turned over. */
const loudest = (file: Uint8Array): number => Math.max(...file.slice(44).map(code => (~code >> 4) & 7));

it('has a sound for every name of the game, each heard and none too long', () => {
  let bytes = 0;
  for (const path of new Set(Object.values(MusicRes))) {
    const file = sound(path)!;
    expect(file, path).toBeDefined();
    bytes += file.length;
    if (path.startsWith('bgm')) continue;
    expect(waveLength(file), path).toBeLessThan(3);
    expect(loudest(file), path).toBeGreaterThanOrEqual(5);
  }
  expect(bytes).toBeLessThan(2_500_000);
  expect(sound('sfx/unknown')).toBeUndefined();
});

it.each(Object.entries(tunes))('fills every bar of %s', (_, { chords, melody, drums }) => {
  expect(melody.split(' ').length).toBe(chords.split(' ').length * drums.length);
});

it.each([
  ['A4', 440],
  ['C5', 523.25],
  ['F#2', 92.5],
  ['1234', 1234],
])('knows the pitch %s', (name, hz) => expect(pitch(name)).toBeCloseTo(hz, 1));

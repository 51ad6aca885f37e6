/*
 * Checks the finished sound files rather than the notes: their bytes are decoded back into samples
 * to measure length, loudness and edges. Tunes and pitches are also checked as written.
 */
import { expect, it } from 'vitest';
import { waveLength } from '../../src/engine/audio/waveLength';
import { MusicRes } from '../../src/names/MusicRes';
import { pitch } from './score';
import { sound, soundPaths } from './sound';
import { tunes } from './tunes';

/** The samples of a file, from -1 to 1. */
const samplesOf = (path: string): number[] =>
  Array.from(sound(path)!.slice(44), byte => {
    // Each byte holds a sign, three bits of exponent and four of mantissa, all inverted. 255 turns
    // into zeros, and 132 - 132 is silence.
    const code = ~byte;
    const size = ((((code & 15) << 3) + 132) << ((code >> 4) & 7)) - 132;
    return (code & 128 ? -size : size) / 32768;
  });

/**
 * The root of the mean square, so that swings up and down do not cancel out.
 */
const loudness = (samples: number[]): number =>
  Math.sqrt(samples.reduce((sum, sample) => sum + sample ** 2, 0) / samples.length);

/** Of an effect's loudest twentieth of a second, or thereabouts. */
function loudest(path: string): number {
  const samples = samplesOf(path);
  // Windows start at every 1000th sample, about 0.045 seconds at the effects' rate; the last may
  // be shorter.
  return Math.max(...samples.flatMap((_, at) => (at % 1000 ? [] : loudness(samples.slice(at, at + 1000)))));
}

it('has a sound for every name of the game, none too long', () => {
  let bytes = 0;
  for (const path of new Set(Object.values(MusicRes))) {
    const file = sound(path)!;
    expect(file, path).toBeDefined();
    bytes += file.length;
    if (path.startsWith('bgm')) continue;
    expect(waveLength(file), path).toBeLessThan(3);
  }
  expect(bytes).toBeLessThan(2_500_000);
  expect(sound('sfx/unknown')).toBeUndefined();
});

it('lets every effect stand out of every tune, and begin and end without a crack', () => {
  // The loudest tune sets the bar for all effects.
  const music = Math.max(...Object.keys(tunes).map(name => loudness(samplesOf(`bgm/${name}`))));
  for (const path of soundPaths.filter(path => path.startsWith('sfx'))) {
    const samples = samplesOf(path);
    expect(loudest(path), path).toBeGreaterThan(music);
    expect(Math.abs(samples[0]!) + Math.abs(samples.at(-1)!), path).toBeLessThan(0.005);
  }
});

it.each(Object.entries(tunes))('fills every bar of %s', (_, { chords, melody, drums }) => {
  // Eight chords with eight drum steps each need 64 words, rests included.
  expect(melody.split(' ').length).toBe(chords.split(' ').length * drums.length);
});

// F#2 lies 2.25 octaves below A4: 440 / 2 ** 2.25 is about 92.5.
it.each([
  ['A4', 440],
  ['C5', 523.25],
  ['F#2', 92.5],
  ['1234', 1234],
])('knows the pitch %s', (name, hz) => expect(pitch(name)).toBeCloseTo(hz, 1));

import { type VoiceName, voices } from './voices';

/** One note on its way into a sound. */
export interface Note {
  voice: VoiceName;
  /** Seconds from the start. */
  at: number;
  hz: number;
  seconds: number;
  gain: number;
}

const steps: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** The frequency of a pitch such as 'C4' or 'F#5'; plain numbers are hertz. */
export function pitch(name: string): number {
  const [, step, sharp, octave] = /^([A-G])(#?)(\d)$/.exec(name) ?? [];
  if (!step) return Number(name);
  return 440 * 2 ** ((steps[step]! + (sharp ? 1 : 0) - 9) / 12 + Number(octave) - 4);
}

/**
 * Notes one after the other: 'C5 E5 . G5+C6'. A point is a rest, '+' sounds together. Each lasts `length` seconds and
 * the next follows after `step`.
 */
export function line(voice: VoiceName, text: string, step: number, length = step, gain = 0.5, at = 0): Note[] {
  return text
    .split(' ')
    .flatMap((word, i) =>
      word === '.'
        ? []
        : word.split('+').map(name => ({ voice, at: at + i * step, hz: pitch(name), seconds: length, gain })),
    );
}

/** Plays notes into samples. What sounds beyond the end of a loop is heard at its start. */
export function play(notes: readonly Note[], seconds: number, rate: number, loop = false): Float32Array {
  const samples = new Float32Array(Math.round(seconds * rate));
  for (const note of notes) {
    const sound = voices[note.voice](note.hz, note.seconds, rate);
    const start = Math.round(note.at * rate);
    const count = Math.round(note.seconds * rate);
    for (let i = 0; i < count; i++) {
      const at = start + i;
      const value = sound(i / rate) * note.gain;
      if (at < samples.length) samples[at]! += value;
      else if (loop) samples[at % samples.length]! += value;
    }
  }
  return samples;
}

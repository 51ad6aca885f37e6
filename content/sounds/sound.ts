import { effects, lengthOf } from './effects';
import { type Note, play } from './score';
import { arrange, tunes } from './tunes';
import { wave } from './wave';

/** `rate` is in samples a second: music is soft and long, so that fewer do. Its `level` keeps it behind the effects. */
const EFFECT = { rate: 22050, level: 0.7, loop: false };
const MUSIC = { rate: 16000, level: 0.36, loop: true };

const made = new Map<string, Uint8Array>();

/** Paths of all sounds: effects below 'sfx', endless music below 'bgm'. */
export const soundPaths: readonly string[] = [
  ...Object.keys(effects).map(name => `sfx/${name}`),
  ...Object.keys(tunes).map(name => `bgm/${name}`),
];

function record(notes: readonly Note[], seconds: number, { rate, level, loop }: typeof EFFECT): Uint8Array {
  const samples = play(notes, seconds, rate, loop).map(sample => sample * level);
  return wave(samples, rate);
}

function make(path: string): Uint8Array | undefined {
  const [folder, name = ''] = path.split('/');
  if (folder === 'sfx' && Object.hasOwn(effects, name)) {
    const notes = effects[name]!;
    return record(notes, lengthOf(notes), EFFECT);
  }
  if (folder === 'bgm' && Object.hasOwn(tunes, name)) {
    const { notes, seconds } = arrange(tunes[name]!);
    return record(notes, seconds, MUSIC);
  }
  return undefined;
}

/** A sound as a WAV file, made on first use. */
export function sound(path: string): Uint8Array | undefined {
  const file = made.get(path) ?? make(path);
  if (file) made.set(path, file);
  return file;
}

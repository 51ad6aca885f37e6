import { effects, lengthOf } from './effects';
import { play } from './score';
import { arrange, tunes } from './tunes';
import { wave } from './wave';

/** Samples a second. Music is soft and long, so that fewer do. */
const RATE = { effect: 22050, music: 16000 };

const made = new Map<string, Uint8Array>();

/** Paths of all sounds: effects below 'sfx', endless music below 'bgm'. */
export const soundPaths: readonly string[] = [
  ...Object.keys(effects).map(name => `sfx/${name}`),
  ...Object.keys(tunes).map(name => `bgm/${name}`),
];

function make(path: string): Uint8Array | undefined {
  const [folder, name = ''] = path.split('/');
  if (folder === 'sfx' && Object.hasOwn(effects, name)) {
    const notes = effects[name]!;
    return wave(play(notes, lengthOf(notes), RATE.effect), RATE.effect);
  }
  if (folder === 'bgm' && Object.hasOwn(tunes, name)) {
    const { notes, seconds } = arrange(tunes[name]!);
    return wave(play(notes, seconds, RATE.music, true), RATE.music);
  }
  return undefined;
}

/** A sound as a WAV file, made on first use. */
export function sound(path: string): Uint8Array | undefined {
  const file = made.get(path) ?? make(path);
  if (file) made.set(path, file);
  return file;
}

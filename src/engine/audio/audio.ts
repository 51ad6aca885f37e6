import { Node } from '../scene/Node';
import { AudioSource } from './AudioSource';
import type { Sound } from './Speaker';

const node = new Node('audio');
const music = node.add(AudioSource);
const effects = node.add(AudioSource);

/** One music and any number of effects, for what runs without the game's own audio manager. */
export const audio = {
  playMusic(sound: Sound | null, { loop = true, volume = 1 } = {}): void {
    music.stop();
    music.sound = sound;
    music.loop = loop;
    music.volume = volume;
    music.play();
  },

  stopMusic(): void {
    music.stop();
  },

  playEffect(sound: Sound | null, volume = 1): void {
    effects.playOneShot(sound, volume);
  },

  stopEffects(): void {
    effects.stop();
  },

  pause(): void {
    music.pause();
    effects.pause();
  },

  resume(): void {
    music.play();
    effects.play();
  },

  /** Seconds from the start of the music. */
  get currentTime(): number {
    return music.currentTime;
  },
};

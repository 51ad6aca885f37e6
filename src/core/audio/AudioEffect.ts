import { AudioSource } from '../../engine/audio/AudioSource';
import { registerComponent } from '../../engine/scene/registry';
import { ResLoader } from '../assets/ResLoader';

/** Plays short sounds over each other. */
export class AudioEffect extends AudioSource {
  private readonly resLoader = new ResLoader('AudioEffect');

  /** A sound that can't be had is silent, and `onPlayed` is not called. */
  load(path: string, word: string, onPlayed?: () => void): void {
    this.resLoader.loadAudioClip(
      path,
      word,
      sound => {
        this.playOneShot(sound);
        onPlayed?.();
      },
      this,
    );
  }
}

registerComponent('AudioEffect', AudioEffect);

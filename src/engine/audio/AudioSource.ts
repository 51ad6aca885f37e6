import { Component } from '../scene/Component';
import { registerComponent } from '../scene/registry';
import { type Sound, speaker } from './Speaker';
import { Voice } from './Voice';

/** Plays one sound that can be paused, and any number of short ones over each other. Missing sounds are silent. */
export class AudioSource extends Component {
  loop = false;
  private _sound: Sound | null = null;
  private _volume = 1;
  private voice: Voice | null = null;
  private oneShots: Voice[] = [];

  get sound(): Sound | null {
    return this._sound;
  }

  /** Another sound ends the one that plays. */
  set sound(sound: Sound | null) {
    if (sound === this._sound) return;
    this.voice?.stop();
    this.voice = null;
    this._sound = sound;
  }

  /** 0 to 1. */
  get volume(): number {
    return this._volume;
  }

  set volume(value: number) {
    this._volume = Math.max(0, Math.min(1, value));
    if (this.voice) this.voice.volume = this._volume;
  }

  /** Goes on after a pause, else begins from the start. */
  play(): void {
    for (const voice of this.oneShots) voice.resume();
    if (this.voice && !this.voice.playing && this.voice.time > 0 && this.voice.time < this.voice.duration) {
      this.voice.resume();
      return;
    }
    this.voice?.stop();
    this.voice = this._sound && new Voice(this._sound, this.loop, this._volume);
  }

  pause(): void {
    this.voice?.pause();
    for (const voice of this.oneShots) voice.pause();
  }

  /** Ends everything that this source plays. */
  stop(): void {
    this.voice?.stop();
    this.voice = null;
    for (const voice of this.oneShots) voice.stop();
    this.oneShots = [];
  }

  /** Plays a sound once, over all others; `volume` counts on top of the source's own. */
  playOneShot(sound: Sound | null, volume = 1): void {
    // What could not be heard yet must not burst out together at the first touch.
    if (!sound || speaker.isLocked) return;
    this.oneShots = this.oneShots.filter(voice => voice.playing);
    this.oneShots.push(new Voice(sound, false, volume * this._volume));
  }

  get playing(): boolean {
    return !!this.voice?.playing;
  }

  /** Seconds from the start of the sound. */
  get currentTime(): number {
    return this.voice?.time ?? 0;
  }

  get duration(): number {
    return this.voice?.duration ?? (this._sound ? speaker.lengthOf(this._sound) : 0);
  }

  override onDisable(): void {
    this.pause();
  }

  override onDestroy(): void {
    this.stop();
  }
}

registerComponent('AudioSource', AudioSource);

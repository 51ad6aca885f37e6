import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';
import { core } from '../core';
import { AudioEffect } from './AudioEffect';
import { AudioMusic } from './AudioMusic';

const STORED = 'game_audio';
const DEFAULT_WORD = 'sound';

/** As stored. The names are part of what older runs have left. */
interface AudioSettings {
  volume_music: number;
  volume_effect: number;
  switch_music: boolean;
  switch_effect: boolean;
}

const DEFAULTS: AudioSettings = { volume_music: 1, volume_effect: 1, switch_music: true, switch_effect: true };

/**
 * One music track at a time and any number of sound effects, for the whole run. A sound is a path and the word that
 * names its bundle: "music" stands for "module-music-res".
 */
export class AudioManager extends Component {
  private music!: AudioMusic;
  private effect!: AudioEffect;
  private settings = { ...DEFAULTS };
  /** Effects are silent until the player's own setting is known. */
  private isEffectOn = false;

  load(): void {
    this.music = this.node.getOrAdd(AudioMusic);
    this.effect = this.node.getOrAdd(AudioEffect);
    const stored = core.storage.getJson<Partial<AudioSettings>>(STORED);
    if (!stored) return;
    this.settings = readSettings(stored);
    this.music.volume = this.settings.volume_music;
    this.effect.volume = this.settings.volume_effect;
  }

  playMusicLoop(path: string, word = DEFAULT_WORD): void {
    this.music.loop = true;
    this.music.load(path, word);
  }

  /** The path of the present track. Callers compare it, so as not to begin the same track anew. */
  getMusicUrl(): string | null {
    return this.music.path;
  }

  playEffect(path: string, word = DEFAULT_WORD, onPlayed?: () => void): void {
    if (this.isEffectOn && this.settings.switch_effect) this.effect.load(path, word, onPlayed);
  }

  stopEffect(): void {
    this.effect.stop();
  }

  /** The track runs on in silence while music is off. */
  musicOn(): void {
    this.music.volume = 1;
  }

  musicOff(): void {
    this.music.volume = 0;
  }

  effectOn(): void {
    this.isEffectOn = true;
  }

  effectOff(): void {
    this.isEffectOn = false;
  }

  pauseAll(): void {
    this.music.waiting = true;
    this.music.pause();
    this.effect.pause();
  }

  resumeAll(): void {
    this.music.waiting = false;
    // Playing what plays would begin it anew, and so would playing what has ended.
    if (this.music.enabled && !this.music.playing) this.music.play();
    this.effect.play();
  }

  get volumeMusic(): number {
    return this.settings.volume_music;
  }

  set volumeMusic(value: number) {
    this.settings.volume_music = value;
    this.music.volume = value;
  }

  get volumeEffect(): number {
    return this.settings.volume_effect;
  }

  set volumeEffect(value: number) {
    this.settings.volume_effect = value;
    this.effect.volume = value;
  }

  get switchMusic(): boolean {
    return this.settings.switch_music;
  }

  set switchMusic(on: boolean) {
    this.settings.switch_music = on;
    if (!on) this.music.stop();
  }

  get switchEffect(): boolean {
    return this.settings.switch_effect;
  }

  set switchEffect(on: boolean) {
    this.settings.switch_effect = on;
    if (!on) this.effect.stop();
  }

  /** How far the present track has come, from 0 to 1. */
  get progressMusic(): number {
    return this.music.progress;
  }

  setMusicComplete(callback: () => void): void {
    this.music.onComplete = callback;
  }

  save(): void {
    core.storage.set(STORED, this.settings);
  }
}

/** Takes what has the right type: the store can be written by others. */
function readSettings(stored: Partial<AudioSettings>): AudioSettings {
  const known = Object.entries(DEFAULTS).map(([key, value]) => {
    const found = stored[key as keyof AudioSettings];
    return [key, typeof found === typeof value ? found : value];
  });
  return Object.fromEntries(known);
}

registerComponent('AudioManager', AudioManager);

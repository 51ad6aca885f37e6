import { AudioSource } from '../../engine/audio/AudioSource';
import { registerComponent } from '../../engine/scene/registry';
import { core } from '../core';

interface Track {
  path: string;
  bundle: string;
}

/** Plays one track at a time and lets go of the one before. */
export class AudioMusic extends AudioSource {
  /** Called when a track that does not loop has ended. */
  onComplete?: () => void;
  /** The game is in the background: a track that arrives now waits for its return. */
  waiting = false;

  private track: Track | null = null;
  private requests = 0;
  /** The request that brought the present track. An older one that comes later is dropped. */
  private played = 0;
  private started = false;

  get path(): string | null {
    return this.track?.path ?? null;
  }

  /** From 0 to 1. */
  get progress(): number {
    return this.duration > 0 ? this.currentTime / this.duration : 0;
  }

  /** The present track goes on until the new one is here, and for good if that can't be had. */
  load(path: string, word: string, onLoaded?: () => void): void {
    const request = ++this.requests;
    const next = { path, bundle: `module-${word}-res` };
    core.loader.load({
      ...next,
      type: 'sound',
      onComplete: sound => {
        if (!sound || request < this.played) return;
        this.played = request;
        this.started = false;
        this.stop();
        this.release(next);
        this.enabled = true;
        this.sound = sound;
        onLoaded?.();
        if (!this.waiting) this.play();
      },
    });
  }

  override update(): void {
    if (this.currentTime > 0) this.started = true;
    // A paused track is not playing either, but stands before its end.
    if (!this.started || this.playing || this.currentTime < this.duration) return;
    this.started = false;
    this.enabled = false;
    this.onComplete?.();
  }

  private release(next: Track): void {
    const last = this.track;
    this.track = next;
    if (last && (last.path !== next.path || last.bundle !== next.bundle))
      core.loader.release(last.path, last.bundle, 'sound');
  }
}

registerComponent('AudioMusic', AudioMusic);

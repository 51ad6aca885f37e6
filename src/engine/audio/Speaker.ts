import type { DataAsset } from '../assets/DataAsset';
import { hasPlatform, platform } from '../platform/current';
import { waveLength } from './waveLength';

/** A loaded sound: the bytes of its file. */
export type Sound = DataAsset<Uint8Array>;

const GESTURES = ['pointerdown', 'touchend', 'keydown'] as const;

/** The page's way to sound. Without one (in tests, on old browsers) everything runs on in silence. */
class Speaker {
  private context: AudioContext | null | undefined;
  private readonly buffers = new WeakMap<Sound, Promise<AudioBuffer | null>>();

  /** Seconds on the clock that sounds run by. In a page it stands still until the player's first touch. */
  now(): number {
    const context = this.open();
    if (context) return context.currentTime;
    return hasPlatform() ? platform().clock.elapsed() / 1000 : 0;
  }

  /** Nothing can be heard until the player touches the page: before his first touch, and after a call on some phones. */
  get isLocked(): boolean {
    const context = this.open();
    return context !== null && context.state !== 'running';
  }

  /** Gives null where nothing can be heard, also for files that can't be read. */
  decode(sound: Sound): Promise<AudioBuffer | null> {
    let buffer = this.buffers.get(sound);
    if (!buffer) {
      const copy = sound.value.slice().buffer;
      buffer =
        this.open()
          ?.decodeAudioData(copy as ArrayBuffer)
          .catch(() => null) ?? Promise.resolve(null);
      this.buffers.set(sound, buffer);
    }
    return buffer;
  }

  /** Seconds that the sound lasts; 0 when its file doesn't say. */
  lengthOf(sound: Sound): number {
    return waveLength(sound.value);
  }

  /** Starts to be heard; gives back the handles on it. */
  connect(buffer: AudioBuffer, loop: boolean, offset: number): { source: AudioBufferSourceNode; gain: GainNode } {
    const context = this.open()!;
    const source = context.createBufferSource();
    const gain = context.createGain();
    source.buffer = buffer;
    source.loop = loop;
    source.connect(gain).connect(context.destination);
    source.start(0, offset);
    return { source, gain };
  }

  private open(): AudioContext | null {
    if (this.context === undefined) {
      this.context = typeof AudioContext === 'function' ? new AudioContext() : null;
      if (this.context) this.unlockOnTouch(this.context);
    }
    return this.context;
  }

  private unlockOnTouch(context: AudioContext): void {
    // Some browsers lock again after a call or a long pause, so the listeners stay.
    const unlock = () => void (this.isLocked && context.resume().catch(() => {}));
    for (const gesture of GESTURES) window.addEventListener(gesture, unlock, { capture: true, passive: true });
  }
}

export const speaker = new Speaker();

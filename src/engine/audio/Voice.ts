import { type Sound, speaker } from './Speaker';

/** One sound under way. It keeps its time also where nothing can be heard. */
export class Voice {
  private length: number;
  private startedAt = speaker.now();
  /** Where it stands while it doesn't run. */
  private offset = 0;
  private running = true;
  private heard: { source: AudioBufferSourceNode; gain: GainNode } | null = null;

  constructor(
    private readonly sound: Sound,
    private readonly loop: boolean,
    private _volume: number,
  ) {
    this.length = speaker.lengthOf(sound);
    void this.sing();
  }

  set volume(value: number) {
    this._volume = value;
    if (this.heard) this.heard.gain.gain.value = value;
  }

  /** Seconds from the sound's start. */
  get time(): number {
    const time = this.running ? this.offset + speaker.now() - this.startedAt : this.offset;
    if (this.loop && this.length) return time % this.length;
    return Math.min(time, this.length);
  }

  get playing(): boolean {
    return this.running && (this.loop || this.time < this.length);
  }

  get duration(): number {
    return this.length;
  }

  pause(): void {
    if (!this.playing) return;
    this.offset = this.time;
    this.running = false;
    this.silence();
  }

  resume(): void {
    if (this.running) return;
    this.running = true;
    this.startedAt = speaker.now();
    void this.sing();
  }

  stop(): void {
    this.running = false;
    this.offset = 0;
    this.silence();
  }

  private async sing(): Promise<void> {
    const buffer = await speaker.decode(this.sound);
    if (!buffer || !this.running || this.heard) return;
    // The time that decoding took is not cut off the sound: of a click, little would be left.
    this.startedAt = speaker.now();
    this.length = buffer.duration;
    this.heard = speaker.connect(buffer, this.loop, this.offset);
    this.heard.gain.gain.value = this._volume;
  }

  private silence(): void {
    this.heard?.source.stop();
    this.heard?.gain.disconnect();
    this.heard = null;
  }
}

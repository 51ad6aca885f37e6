import type { ClipKey, ClipTrack } from '../../prefab/ClipData';
import type { Node } from '../../scene/Node';
import { mixerOf } from '../tween/colors';
import { type EasingName, easing } from '../tween/easing';
import type { Clip } from './Clip';

type Apply = (time: number) => void;

/** One clip on one node: where it stands and how it runs. */
export class ClipState {
  speed: number;
  loop: boolean;
  time = 0;
  readonly duration: number;
  readonly movesOnlyItsNode: boolean;
  private tracks: Apply[] = [];

  constructor(readonly clip: Clip) {
    this.speed = clip.data.speed ?? 1;
    this.loop = clip.data.loop ?? false;
    this.duration = clip.duration;
    this.movesOnlyItsNode = clip.data.tracks.every(track => !track.node);
  }

  /** Takes the first frame. Nodes are looked up here, so that what was added since the last time takes part. */
  rewind(node: Node): void {
    this.time = 0;
    this.tracks = this.clip.data.tracks.flatMap(track => trackOn(node, track) ?? []);
    this.apply();
  }

  /** Moves on; true when the end of a clip that does not loop is reached. */
  advance(dt: number): boolean {
    this.time += dt * this.speed;
    const ended = this.time >= this.duration;
    if (ended) this.time = this.loop && this.duration > 0 ? this.time % this.duration : this.duration;
    this.apply();
    return ended && !this.loop;
  }

  private apply(): void {
    for (const track of this.tracks) track(this.time);
  }
}

function trackOn(node: Node, track: ClipTrack): Apply | undefined {
  const place = track.node ? node.find(track.node) : node;
  const target = (track.component ? place?.get(track.component) : place) as Record<string, unknown> | undefined;
  if (!place || !target || !track.keys.length) return undefined;
  let shown: unknown;
  return time => {
    const value = valueAt(track, time);
    if (value === shown || !place.isValid) return;
    shown = value;
    if (track.property === 'scale') place.setScale(value as number);
    else target[track.property] = value;
  };
}

function valueAt(track: ClipTrack, time: number): unknown {
  const keys = track.keys;
  let at = 0;
  while (at + 1 < keys.length && keys[at + 1]!.time <= time) at++;
  const key = keys[at]!;
  const next = keys[at + 1];
  if (!next || time <= key.time || typeof key.value !== 'number' || typeof next.value !== 'number') return key.value;
  return mixerOf(track.property)(key.value, next.value, ratioBetween(key, next, time));
}

function ratioBetween(key: ClipKey, next: ClipKey, time: number): number {
  return easing(key.easing as EasingName | undefined)((time - key.time) / (next.time - key.time));
}

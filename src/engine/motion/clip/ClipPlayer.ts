import { Component } from '../../scene/Component';
import { Emitter } from '../../scene/Emitter';
import { registerComponent } from '../../scene/registry';
import { Glimpses } from '../Glimpses';
import { PlayingSet } from '../PlayingSet';
import type { Clip } from './Clip';
import { ClipState } from './ClipState';

const playing = new PlayingSet<ClipPlayer>('tween');

/**
 * Plays clips on its node and what is below, one at a time. A clip that ends comes to its end also on a node that is
 * not shown: others wait for it.
 */
export class ClipPlayer extends Component {
  readonly events = new Emitter<{ finished: [clip: string] }>();
  playOnLoad = false;
  private chosen: string | null = null;
  private readonly states = new Map<string, ClipState>();
  private current: ClipState | null = null;
  private readonly glimpses = new Glimpses();
  /** Seconds that the clip has yet to be moved on by. */
  private owed = 0;

  /** The clip that `play` takes when it is given no name: the first one, unless another is set. */
  get defaultClip(): string | null {
    return this.chosen ?? this.states.keys().next().value ?? null;
  }

  set defaultClip(name: string | null) {
    this.chosen = name;
  }

  get clips(): Clip[] {
    return [...this.states.values()].map(state => state.clip);
  }

  set clips(clips: readonly (Clip | null)[]) {
    this.clear();
    for (const clip of clips) if (clip) this.addClip(clip);
  }

  /** Makes a clip known by its name. Gives its state, whose speed and loop may be changed. */
  addClip(clip: Clip): ClipState {
    const known = this.states.get(clip.name);
    if (known?.clip === clip) return known;
    if (known) this.forget(known);
    clip.addRef();
    const state = new ClipState(clip);
    this.states.set(clip.name, state);
    return state;
  }

  /** The state of a clip by name, or of the default one. */
  state(name = this.defaultClip): ClipState | undefined {
    return name === null ? undefined : this.states.get(name);
  }

  /** Plays from the start. A name that is not known does nothing. */
  play(name = this.defaultClip): void {
    const state = this.state(name);
    if (!state) return;
    this.current = state;
    this.owed = 0;
    state.rewind(this.node);
    playing.add(this);
  }

  /** Stops where it is, without the `finished` event. */
  stop(): void {
    this.current = null;
    playing.remove(this);
  }

  isPlaying(name?: string): boolean {
    return !!this.current && (name === undefined || this.current === this.states.get(name));
  }

  override onLoad(): void {
    if (this.playOnLoad && !this.current) this.play();
  }

  override onDestroy(): void {
    this.clear();
    this.events.offAll();
  }

  /** For the frame loop only. */
  advance(dt: number): void {
    const state = this.current;
    // Nobody sees an endless clip on a hidden node, and nobody waits for it.
    if (!state || !this.enabled || (state.loop && !this.node.activeInHierarchy)) return;
    this.owed += dt;
    if (state.loop && state.movesOnlyItsNode && !this.glimpses.isDue(this.node)) return;
    const hasEnded = state.advance(this.owed);
    this.owed = 0;
    if (!hasEnded) return;
    this.stop();
    this.events.emit('finished', state.clip.name);
  }

  private clear(): void {
    for (const state of [...this.states.values()]) this.forget(state);
  }

  private forget(state: ClipState): void {
    if (this.current === state) this.stop();
    this.states.delete(state.clip.name);
    state.clip.decRef();
  }
}

registerComponent('ClipPlayer', ClipPlayer);

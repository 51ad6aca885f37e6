import { guarded, reportError } from '../errors';
import type { Node } from './Node';
import { componentName } from './registry';
import { running } from './running';
import { timers } from './timers';

/**
 * A behaviour on a node. Hooks come in this order: `onLoad` once, when the node is first active in the scene, then
 * `onEnable`; `start` before the first `update`; `onDisable` and `onDestroy` at the end. `onDestroy` runs exactly
 * once, also for a component that was never active. Code may use a component before its `onLoad`.
 * What is private here is private to the language: hundreds of screens derive from this class and choose their own names.
 */
export abstract class Component {
  /** Set by the node before anything else runs. */
  node!: Node;
  /** Components with a lower number are updated first. */
  readonly updateOrder: number = 0;

  #enabled = true;
  #destroyed = false;
  #loaded = false;
  #isRunning = false;

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  /** Once a frame, with the seconds that have passed. */
  update?(dt: number): void;
  /** Once a frame, after all updates, tweens and skeletons. */
  lateUpdate?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  get enabled(): boolean {
    return this.#enabled;
  }

  set enabled(value: boolean) {
    if (value === this.#enabled) return;
    this.#enabled = value;
    this.settleActivity();
  }

  get isValid(): boolean {
    return !this.#destroyed;
  }

  /** The name that prefabs and look-ups know this component by. */
  get registeredName(): string {
    return componentName(this);
  }

  /** Calls `fn` once after `delay` seconds of running game; 0 is the next frame. Dropped with the component. */
  scheduleOnce(fn: () => void, delay = 0): void {
    if (!this.#destroyed) timers.add(this, fn, delay);
  }

  unscheduleAll(): void {
    timers.removeOwner(this);
  }

  /** For the node only: gives the component its place, before its settings and hooks. */
  attachTo(node: Node): void {
    this.node = node;
  }

  /** Takes all settings of a prefab, or of `node.add`, in one go. Those that the component doesn't have are reported. */
  configure(settings: object): void {
    for (const name of Object.keys(settings)) {
      if (!(name in this)) reportError(this.registeredName, new Error(`There is no setting "${name}".`));
    }
    Object.assign(this, settings);
  }

  /** Ends this component at once. The node stays. Ending it twice is harmless. */
  destroy(): void {
    if (this.#destroyed) return;
    this.#destroyed = true;
    this.#halt();
    this.#hook('onDestroy');
    timers.removeOwner(this);
    this.node.forget(this);
  }

  /** For the node only: its place in the scene or its activity has changed. */
  settleActivity(): void {
    const shouldRun = this.#enabled && !this.#destroyed && this.node.activeInHierarchy;
    if (!this.#loaded && !this.#destroyed && this.node.activeInHierarchy) {
      this.#loaded = true;
      this.#hook('onLoad');
      // The hook may have changed everything: decide anew.
      return this.settleActivity();
    }
    if (shouldRun === this.#isRunning) return;
    if (!shouldRun) return this.#halt();
    this.#isRunning = true;
    running.add(this);
    this.#hook('onEnable');
  }

  #halt(): void {
    if (!this.#isRunning) return;
    this.#isRunning = false;
    running.remove(this);
    this.#hook('onDisable');
  }

  #hook(name: 'onLoad' | 'onEnable' | 'onDisable' | 'onDestroy'): void {
    if (this[name]) guarded(`${name} of ${this.registeredName}`, () => this[name]?.());
  }
}

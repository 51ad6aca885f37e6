import { reportError } from '../errors';

interface Listener {
  // biome-ignore lint/suspicious/noExplicitAny: listeners of all events lie in one list; the public methods are typed
  fn: (...args: any[]) => void;
  owner: unknown;
  once: boolean;
}

/** Named events with typed arguments. Listeners run in the order they were added; those added while an event runs wait for the next. */
export class Emitter<Events extends { [K in keyof Events]: unknown[] }> {
  /** Made with the first listener: most emitters never have one. */
  private listeners: Map<keyof Events, Listener[]> | null = null;

  on<K extends keyof Events>(event: K, fn: (...args: Events[K]) => void, owner?: unknown): void {
    this.addListener(event, { fn, owner, once: false });
  }

  once<K extends keyof Events>(event: K, fn: (...args: Events[K]) => void, owner?: unknown): void {
    this.addListener(event, { fn, owner, once: true });
  }

  /** Removes one listener, all of an owner (`fn` absent), or all of the event (both absent). */
  off<K extends keyof Events>(event: K, fn?: (...args: Events[K]) => void, owner?: unknown): void {
    const list = this.listeners?.get(event);
    if (!list) return;
    const stays = list.filter(l => (fn && l.fn !== fn) || (owner !== undefined && l.owner !== owner));
    this.setListeners(event, stays);
  }

  /** Removes every listener of the owner. */
  offOwner(owner: unknown): void {
    for (const event of [...(this.listeners?.keys() ?? [])]) this.off(event, undefined, owner);
  }

  has(event: keyof Events): boolean {
    return !!this.listeners?.has(event);
  }

  emit<K extends keyof Events>(event: K, ...args: Events[K]): void {
    const list = this.listeners?.get(event);
    if (!list) return;
    for (const listener of list) {
      // A listener that was removed by an earlier one of this event no longer counts.
      if (!this.listeners?.get(event)?.includes(listener)) continue;
      if (listener.once)
        this.setListeners(
          event,
          this.listeners.get(event)!.filter(l => l !== listener),
        );
      try {
        listener.fn.apply(listener.owner, args);
      } catch (error) {
        reportError(`listener of ${String(event)}`, error);
      }
    }
  }

  /** Drops every listener. */
  offAll(): void {
    this.listeners = null;
  }

  private addListener(event: keyof Events, listener: Listener): void {
    this.listeners ??= new Map();
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener]);
  }

  private setListeners(event: keyof Events, list: Listener[]): void {
    if (list.length) this.listeners?.set(event, list);
    else this.listeners?.delete(event);
  }
}

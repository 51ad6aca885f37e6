import { reportError } from '../errors';
import type { Component } from './Component';

/** A list that may be changed while it is walked: what is added waits for the next walk, what is removed is passed over. */
class WalkList {
  private items: (Component | null)[] = [];
  private added: Component[] = [];
  private holes = false;

  add(component: Component): void {
    this.added.push(component);
  }

  remove(component: Component): void {
    const waiting = this.added.indexOf(component);
    if (waiting >= 0) {
      this.added.splice(waiting, 1);
      return;
    }
    const at = this.items.indexOf(component);
    if (at < 0) return;
    this.items[at] = null;
    this.holes = true;
  }

  walk(visit: (component: Component) => void): void {
    this.settle();
    const items = this.items;
    for (let i = 0; i < items.length; i++) {
      const component = items[i];
      if (!component) continue;
      try {
        visit(component);
      } catch (error) {
        reportError(`update of ${component.registeredName}`, error);
      }
    }
  }

  private settle(): void {
    if (this.holes) this.items = this.items.filter(item => item !== null);
    this.holes = false;
    if (!this.added.length) return;
    // The sort is stable: components of equal order keep the order in which they came.
    this.items = [...(this.items as Component[]), ...this.added].sort((a, b) => a.updateOrder - b.updateOrder);
    this.added = [];
  }
}

/** The components that are enabled and active in the scene, for the frame loop. */
class RunningComponents {
  private starting = new Set<Component>();
  private started = new WeakSet<Component>();
  private updating = new WalkList();
  private lateUpdating = new WalkList();

  add(component: Component): void {
    if (component.start && !this.started.has(component)) this.starting.add(component);
    if (component.update) this.updating.add(component);
    if (component.lateUpdate) this.lateUpdating.add(component);
  }

  remove(component: Component): void {
    this.starting.delete(component);
    if (component.update) this.updating.remove(component);
    if (component.lateUpdate) this.lateUpdating.remove(component);
  }

  update(dt: number): void {
    this.runStarts();
    this.updating.walk(component => component.update?.(dt));
  }

  lateUpdate(dt: number): void {
    this.lateUpdating.walk(component => component.lateUpdate?.(dt));
  }

  /** Starting one component may bring in others; they start in the same frame, before any update. */
  private runStarts(): void {
    for (const component of this.starting) {
      this.starting.delete(component);
      this.started.add(component);
      try {
        component.start?.();
      } catch (error) {
        reportError(`start of ${component.registeredName}`, error);
      }
    }
  }
}

export const running = new RunningComponents();

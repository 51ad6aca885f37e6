import { core } from '../core';
import { Logger } from '../log/Logger';
import { toError } from '../log/stackText';
import type { ArgumentOf, EventName, ListenerOf } from './EventArguments';
import { ListenerMap } from './ListenerMap';
import type { Listener, ListenerRecord } from './ListenerRecord';

/** Seconds in which repeated requests for one event become one dispatch. */
const BURST = 0.2;

/**
 * The event bus. What registers with `on` belongs to the present scene and is dropped when that is replaced; what
 * registers with `keepOn` stays for the run. A listener is known by its callback together with its target.
 */
export class MessageManager {
  static readonly Instance = new MessageManager();

  private readonly tag = 'eventMgr';
  private id = 0;
  private readonly events = new ListenerMap();
  private readonly keepEvents = new ListenerMap();
  private delayTaskId = 0;
  private dispatchEventMap = new Set<EventName>();

  /** Registers for the present scene. No id comes back when there is nothing to call or it is registered already. */
  on<E extends EventName, T>(event: E, listener: ListenerOf<E, T>, target: unknown = null): number | undefined {
    return this.register(this.events, 'register#{}#{}#{}', event, listener as Listener, target);
  }

  /** Registers for the run. */
  keepOn<E extends EventName, T>(event: E, listener: ListenerOf<E, T>, target: unknown = null): number | undefined {
    return this.register(this.keepEvents, 'register#{}#{}#{}#keepOn', event, listener as Listener, target);
  }

  /** As `on`, for one call only. It can't be taken back with `off`. */
  once<E extends EventName, T>(event: E, listener: ListenerOf<E, T>, target: unknown = null): void {
    const bus = this;
    const id = this.on(
      event,
      function (this: unknown, name: string, arg: unknown) {
        // Taken back first: the listener may cause the event again.
        bus.offById(event, id);
        (listener as Listener).call(this, name, arg);
      },
      target,
    );
  }

  off<T>(event: EventName, listener: Listener<T>, target: unknown = null): void {
    this.remove(event, record => record.listener === listener && record.object === target);
  }

  offById(event: EventName, id: number | undefined): void {
    this.remove(event, record => record.id === id);
  }

  /** Drops what was registered with `on` for a target. Views and other owners end with this. */
  offOwner(target: object): void {
    for (const record of this.events.of(target)) this.drop(this.events, record);
  }

  /** Drops everything that was registered with `on`. */
  clear(): void {
    this.events.clear();
  }

  /** Calls the listeners now. One that throws is logged, and the others still run. */
  dispatchEvent<E extends EventName>(event: E, arg: NoInfer<ArgumentOf<E>> | null = null): void {
    for (const record of [...this.events.snapshot(event), ...this.keepEvents.snapshot(event)])
      if (!record.removed) this.call(record, arg);
  }

  /** Calls the listeners once, 0.2 s after the first of a burst of requests. */
  dispatchEventDelay(event: EventName): void {
    if (!this.delayTaskId) this.delayTaskId = core.scheduler.delayTask(this.dispatchWaiting, BURST, this);
    this.dispatchEventMap.add(event);
  }

  private dispatchWaiting(): void {
    const waiting = this.dispatchEventMap;
    // Emptied first: a listener that asks again starts a new burst.
    this.dispatchEventMap = new Set<EventName>();
    this.delayTaskId = 0;
    for (const event of waiting) this.dispatchEvent(event);
  }

  private register(map: ListenerMap, line: string, event: string, listener: Listener, object: unknown) {
    const name = listener?.name ?? '';
    if (!event || !listener) {
      Logger.tag(this.tag, 'register event failed. event:{}, listener:{}', event, name);
      return undefined;
    }
    const known = map.find(event, record => record.listener === listener && record.object === object);
    if (known) {
      Logger.tag(this.tag, 'register event repeated. id:{}, event:{}, listener:{}', known.id, event, name);
      return undefined;
    }
    const id = ++this.id;
    map.add({ id, event, listener, object, removed: false });
    Logger.tag(this.tag, line, event, id, name);
    return id;
  }

  private remove(event: string, matches: (record: ListenerRecord) => boolean): void {
    for (const map of [this.events, this.keepEvents]) {
      const record = map.find(event, matches);
      if (record) this.drop(map, record);
    }
  }

  private drop(map: ListenerMap, record: ListenerRecord): void {
    map.remove(record);
    Logger.tag(this.tag, 'offEvent#{}#{}', record.event, record.id);
  }

  private call(record: ListenerRecord, arg: unknown): void {
    try {
      record.listener.call(record.object, record.event, arg);
    } catch (error) {
      Logger.error(toError(error), 'dispatch event error. event:{}, args:{}', record.event, arg);
    }
  }
}

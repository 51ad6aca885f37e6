/** Called on its target with the event's name and what was dispatched, null when that was nothing. */
export type Listener<T = unknown> = (event: string, arg: T) => void;

/** One registration. */
export interface ListenerRecord {
  readonly id: number;
  readonly event: string;
  readonly listener: Listener;
  readonly object: unknown;
  /** A dispatch under way passes over what was removed meanwhile. */
  removed: boolean;
}

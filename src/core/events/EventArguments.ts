import type { Events } from '../../names/Events';
import type { EventMessage } from '../EventMessage';
import type { Listener } from './ListenerRecord';

/** Every name that travels on the event bus. */
export type EventName =
  | (typeof Events)[keyof typeof Events]
  | (typeof EventMessage)[Exclude<keyof typeof EventMessage, 'prototype'>]
  | keyof EventArguments;

/**
 * What events carry, where sender and listener are to be checked against each other. Its owner adds an event, also one of his own:
 * `declare module '…/core/events/EventArguments' { interface EventArguments { [Events.Event_GM]: string } }`.
 */
export interface EventArguments {
  /** A bundle of this name has come. */
  [loaded: `Event_load_${string}`]: unknown;
  PopMgrClear: null;
}

export type ArgumentOf<E extends EventName> = E extends keyof EventArguments ? EventArguments[E] : unknown;

/** The listener of an event whose argument is not declared says by itself what it takes. */
export type ListenerOf<E extends EventName, Said> = [E] extends [keyof EventArguments]
  ? Listener<EventArguments[E]>
  : Listener<Said>;

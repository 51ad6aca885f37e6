import { core } from '../../core/core';
import type { EventName } from '../../core/events/EventArguments';

/** Sends an event whose name and argument stand in a step table. */
export const dispatch = (event: EventName, arg?: unknown): void => core.message.dispatchEvent(event, arg);

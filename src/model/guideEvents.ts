import { core } from '../core/core';
import type { Node } from '../engine/scene/Node';
import { Events } from '../names/Events';

/** Tells the tutorial that something has happened that a step may wait for. */
export function triggerGuide(event: string, condition?: unknown): void {
  core.message.dispatchEvent(Events.Event_Guide, { event, condition });
}

/** As `triggerGuide`, with a value that the running step compares, not the list of guides that wait to start. */
export function triggerStep(event: string, arg: unknown = null): void {
  core.message.dispatchEvent(Events.Event_Guide, { event, arg });
}

/** As `triggerStep`, with the node at which the step may point. */
export function triggerStepAt(event: string, ui: Node | undefined, arg?: unknown): void {
  core.message.dispatchEvent(Events.Event_Guide, { event, arg, ui });
}

/** Tells the tutorial that an action of its running step is done. */
export function finishGuideAction(action: string, arg?: unknown): void {
  core.message.dispatchEvent(Events.Event_Guide_Finish, { action, arg });
}

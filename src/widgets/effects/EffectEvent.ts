import type { Node } from '../../engine/scene/Node';

/** With the node as its argument: an effect is over and may be used again. */
export const EffectEvent = { Put: 'EffectEvent_Put' } as const;

declare module '../../core/events/EventArguments' {
  interface EventArguments {
    [EffectEvent.Put]: Node;
  }
}

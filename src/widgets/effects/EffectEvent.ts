/** With the node as its argument: an effect is over and may be used again. */
export const EffectEvent = { Put: 'EffectEvent_Put' } as const;

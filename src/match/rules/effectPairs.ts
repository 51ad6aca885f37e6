/** The pairs of a text such as "kick=20&kicke=0.05", in their order. */
export const effectPairs = (text: string | null | undefined): [key: string, value: string][] =>
  (text ? text.split('&') : []).map(pair => {
    const [key = '', value = ''] = pair.split('=');
    return [key, value];
  });

/** What such a text adds to the strength of a shot: the whole number of its first "kick" or "resist". */
export function shotBonus(text: string | null | undefined): number {
  const [, value = ''] = effectPairs(text).find(([key]) => key === 'kick' || key === 'resist') ?? [];
  return Number.parseInt(value, 10) || 0;
}

/** The whole number of its first pair, whatever the key; 0 without one. */
export const firstAmount = (text: string | null | undefined): number =>
  Number.parseInt(effectPairs(text)[0]?.[1] ?? '', 10) || 0;
